/** Rilou seen from the front: how she stands, and how her arms follow her hands. Her clips everywhere are changes from this. */
import {
  figure,
  gone,
  type Keys,
  type Part,
  type PartOptions,
  part,
  rest,
  still,
  type switching,
} from '../../../library/index.ts';

type Layer = ReturnType<typeof switching>;
export type Point = readonly [x: number, y: number];
export type Eyes = Extract<Parameters<typeof part>[0], `${'R' | 'r'}ilou${string}`>;

/** Her head without the buns, which `trailing` adds. */
const head = {
  eyes: part('Rilou1Eyefrontblink', 4.3, -56.9, { scale: 1.387 }),
  mouth: part('Babymouth01_1', -1.9, -4.3, { scale: 0.966, pose: 1 }),
  face: part('Babyface1_1', 0, -81.5, { scale: 0.966, pose: 8 }),
};
const onTheFace = { eyes: 'face', mouth: 'face' } as const;

/** How much each of her head's last places, the newest first, counts for that of her buns: they come late and swing past. */
const SWING = [0.1, 0.4, 0.5, 0.25, -0.05, -0.2];

/** Her buns, which trail behind her head. */
function trailing(face: Layer): Layer {
  const buns = part('rilouBuns');
  const { lastFrame } = face;
  return {
    instances: buns.instances,
    lastFrame,
    list(frame) {
      const heads = SWING.map((_, age) => face.list(lastFrame && (frame - age + lastFrame) % lastFrame)[0]?.transform);
      const mean = (name: 'x' | 'y' | 'scaleX' | 'scaleY' | 'skewX' | 'skewY' | 'regX' | 'regY') =>
        SWING.reduce((sum, share, age) => sum + share * (heads[age]?.[name] ?? 0), 0);
      return buns
        .at(mean('x'), mean('y'), {
          scale: [mean('scaleX'), mean('scaleY')],
          skew: [mean('skewX'), mean('skewY')],
          about: [mean('regX'), mean('regY')],
        })
        .list(frame);
    },
  };
}

const armsDown = figure({ ...head, body: part('Symbol26', 0.8, 255.2) }, onTheFace);

/** She stands with her arms down, front to back; arms and body are one picture. `look` gives her other eyes, or another mouth. */
export function standing(changes: Parameters<typeof armsDown.smooth>[0], look: Partial<typeof head> = {}): Layer[] {
  const { eyes, mouth, face, body } = armsDown.with(look as typeof head).smooth(changes);
  return [eyes, mouth, face, trailing(face), body];
}

const WRIST: Point = [6.2, -14.2];

/** A hand by the place of its wrist. */
export function hand(
  x: number,
  y: number,
  pose: number,
  placement: { turn?: number; flip?: boolean; scale?: number } = {},
): Part {
  return part('c_finger', x, y, { about: WRIST, pose, ...placement });
}

/** Her hands, hanging. */
export const hanging = { leftHand: hand(-57, 118.1, 0, { flip: true }), rightHand: hand(55.3, 112.9, 0) };

/** She stands with free hands and whatever they handle, front to back. `withArms` adds the arms. */
export function handling<Things extends typeof hanging>(
  things: Things,
  glue: { readonly [Name in keyof Things & string]?: keyof Things & string } = {},
) {
  return figure({ ...things, ...head, body: part('Symbol28', 0.7, 255.4) }, { ...onTheFace, ...glue } as typeof onTheFace);
}

interface Arm {
  /** −1 on the left, 1 on the right */
  side: -1 | 1;
  /** on the body, from its feet */
  shoulder: Point;
  upper: Part;
  /** from shoulder to elbow, as drawn */
  upperReach: Point;
  fore: Part;
  /** from elbow to wrist, as drawn */
  foreReach: Point;
}

const forearm = part('handwww', 0, 0, { about: [1.1, -16.8], pose: 1 });
const foreReach: Point = [10.1, 33];

const left: Arm = {
  side: -1,
  shoulder: [-34.7, -224.4],
  upper: part('babyhand02copy', 0, 0, { about: [9.7, -27.9] }),
  upperReach: [-13.6, 49.5],
  fore: forearm,
  foreReach,
};
const right: Arm = {
  side: 1,
  shoulder: [34.6, -218.6],
  upper: part('Babyhand01copy', 0, 0, { about: [-8, -25.7] }),
  upperReach: [13.2, 44.8],
  fore: part('handwww', 0, 0, { about: [1.1, -16.8], pose: 1 }),
  foreReach,
};

/** Elbows point outwards, down, and towards us, so that a bent arm looks short and stays close to her. */
const ELBOW_WAY = { out: 1, down: 1.8, near: 0.9 };

/** Where the elbow lies when the hand is at the wrist. An arm that would not reach grows a little. */
function elbowOf({ side, upperReach, foreReach }: Arm, [shoulderX, shoulderY]: Point, [wristX, wristY]: Point): Point {
  const upper = Math.hypot(...upperReach);
  const fore = Math.hypot(...foreReach);
  const distance = Math.max(upper - fore, Math.hypot(wristX - shoulderX, wristY - shoulderY));
  const [x, y] = [(wristX - shoulderX) / distance, (wristY - shoulderY) / distance];
  const stretch = Math.max(1, distance / (upper + fore));
  const along = ((upper ** 2 - fore ** 2) * stretch ** 2 + distance ** 2) / (2 * distance);
  const way = side * ELBOW_WAY.out * y - ELBOW_WAY.down * x;
  const aside = (Math.sqrt(Math.max(0, (upper * stretch) ** 2 - along ** 2)) * way) / Math.hypot(way, ELBOW_WAY.near);
  return [shoulderX + along * x + aside * y, shoulderY + along * y - aside * x];
}

/** Lays half an arm between two joints: as thick as drawn, and as long as it looks from here. `side` −1 mirrors it. */
function laid(limb: Part, reach: Point, side: -1 | 1, [fromX, fromY]: Point, [toX, toY]: Point): Part {
  const drawn = Math.hypot(...reach);
  const seen = Math.hypot(toX - fromX, toY - fromY);
  const [x, y] = [reach[0] / drawn, reach[1] / drawn];
  const along: Point = [(toX - fromX) / drawn, (toY - fromY) / drawn];
  const across: Point = [(-side * along[1] * drawn) / seen, (side * along[0] * drawn) / seen];
  const horizontal: Point = [x * along[0] - y * across[0], x * along[1] - y * across[1]];
  const vertical: Point = [y * along[0] + x * across[0], y * along[1] + x * across[1]];
  return limb.at(fromX, fromY, {
    scale: [Math.hypot(...horizontal), Math.hypot(...vertical)],
    skew: [angle([vertical[1], -vertical[0]]), angle(horizontal)],
  });
}

const angle = ([x, y]: Point): number => (Math.atan2(y, x) * 180) / Math.PI;

/** Lays an arm between a hand and its shoulder, wherever both are. */
function armTo(arm: Arm, hand: Layer, body: Layer): { forearm: Layer; upperArm: Layer } {
  const at = (layer: Layer, frame: number, [x, y]: Point): Point => {
    const [a, b, c, d, e, f] = layer.list(frame)[0]?.transform.matrix ?? [1, 0, 0, 1, 0, 0];
    return [a * x + c * y + e, b * x + d * y + f];
  };
  const joints = (frame: number) => {
    const shoulder = at(body, frame, arm.shoulder);
    const wrist = at(hand, frame, WRIST);
    return { shoulder, elbow: elbowOf(arm, shoulder, wrist), wrist };
  };
  const lastFrame = Math.max(hand.lastFrame, body.lastFrame);
  return {
    forearm: {
      instances: arm.fore.instances,
      lastFrame,
      list(frame) {
        const { elbow, wrist } = joints(frame);
        return laid(arm.fore, arm.foreReach, -arm.side as -1 | 1, elbow, wrist).list(frame);
      },
    },
    upperArm: {
      instances: arm.upper.instances,
      lastFrame,
      list(frame) {
        const { shoulder, elbow } = joints(frame);
        return laid(arm.upper, arm.upperReach, 1, shoulder, elbow).list(frame);
      },
    },
  };
}

type Body = Record<'leftHand' | 'rightHand' | 'eyes' | 'mouth' | 'face' | 'body', Layer>;
type Arms = Record<'leftForearm' | 'rightForearm' | 'buns' | 'leftUpperArm' | 'rightUpperArm', Layer>;

/** The figure with its arms and buns, front to back: hands, forearms, head, buns, upper arms, body. */
export function withArms<Layers extends Body>(her: Layers): Layers & Arms {
  const { eyes, mouth, face, body, ...inFront } = her;
  const one = armTo(left, her.leftHand, body);
  const other = armTo(right, her.rightHand, body);
  return {
    ...inFront,
    leftForearm: one.forearm,
    rightForearm: other.forearm,
    eyes,
    mouth,
    face,
    buns: trailing(face),
    rightUpperArm: other.upperArm,
    leftUpperArm: one.upperArm,
    body,
  } as unknown as Layers & Arms;
}

/** Her eyes, with another look. */
export const eyes = (look: Eyes, placement: PartOptions = {}): { eyes: Part } => ({
  eyes: part(look, 4.3, -56.9, { scale: 1.387, ...placement }),
});
/** Her mouth, in another pose. */
export const mouth = (pose: number): { mouth: Part } => ({ mouth: part('Babymouth01_1', -1.9, -4.3, { scale: 0.966, pose }) });

/** Her mouth while she speaks: it takes the place of the resting one from a frame until another. */
export const lips = { lips: part('Babymouth01lipsyn', -1.6, -4.6, { inStep: 0 }) };
export const speaking = (from: number, until: number): { mouth: Keys; lips: Keys } => ({
  mouth: { [from]: gone, [until]: rest },
  lips: { 0: gone, [from]: still, [until]: gone },
});
