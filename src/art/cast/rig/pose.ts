/** How a person holds herself, in numbers that mean the same for everybody. Left and right are the viewer's, in her own clips. */

export type Side = 'left' | 'right';

/**
 * A hand, in the coordinates of the body at rest: its wrist's distance from her middle and its height, how far it is turned
 * outwards from hanging down, its shape and its size.
 */
export type Hand<Shape extends string = string> = readonly [out: number, y: number, turn: number, shape?: Shape, size?: number];

/** A leg: degrees that it is swung outwards, and how much shorter it looks, of 1. */
export type Leg = readonly [out: number, bent?: number];

/** A number for both sides, or one for each. */
export type Sides = number | readonly [left: number, right: number];

export interface BodyPose {
  /** degrees to the right */
  lean?: number;
  /** her height, of 1: the taller, the thinner */
  stretch?: number;
  /** how high she is off the ground */
  hop?: number;
  /** how far her knees give; below 0 she makes herself long */
  dip?: number;
  /** how far her hips are to the right */
  sway?: number;
  /** her skirt: its swing in degrees to the left, and how much wider it flies */
  swing?: number;
  flare?: number;
  leftLeg?: Leg;
  rightLeg?: Leg;
}

export interface HeadPose {
  /** degrees to the right */
  tilt?: number;
  /** her face, from the left (−1) to the right (1); ±2 is a look aside */
  turn?: number;
  /** from up (−1) to down (1) */
  nod?: number;
  /** how far it sinks between her shoulders */
  duck?: number;
}

/** What is left out is at rest. */
export interface Pose<Shape extends string = string> extends BodyPose, HeadPose {
  left?: Hand<Shape>;
  right?: Hand<Shape>;
  /** how far they are drawn up */
  shoulders?: Sides;
}

/** Both hands do the same, each on its side. */
export const both = <const Doing>(doing: Doing): Record<Side, Doing> => ({ left: doing, right: doing });
