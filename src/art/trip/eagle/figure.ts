/** The eagle, worked out from a few numbers. It faces left; perched, it has its talons at the origin. */
import { clip, type Layer, type Part, part, pictures } from '../../../library/index.ts';
import { mountedOn, puppet } from '../../shared/puppet.ts';

const scale = 1 / 3;

// Each has its joint at the origin.
pictures({
  Eaglehead: ['_510', -39, -49, { scale }],
  Eaglebody: ['_514', -24, -30.5, { scale }],
  /** its body with folded wings */
  Symbol73: ['_511', -29, -30.5, { scale }],
  /** its legs */
  Eagles: ['_516', -18, -5.5, { scale }],
  /** its tail */
  Eaglesass: ['_515', -6, -19, { scale }],
  /** a wing from shoulder to wrist, and its fingers */
  Eaglesas: ['_512', -9, -34, { scale }],
  Eaglesas1: ['_513', -9, -29, { scale }],
});

/** Lids that close over its eyes now and then. */
clip('eagleBlink', { frames: 71, layers: part('eagle_lids', -25, -35.5, { scale }).on([50, 53]) });

export const perched = {
  /** where its body is, and how large it looks from here */
  x: 0,
  y: 0,
  size: 1,
  /** degrees by which its body leans into the flight, its beak lifts, its legs swing forward and its tail rises */
  lean: 0,
  nod: 0,
  legs: 0,
  tail: 0,
  /** how far its body sinks onto its legs */
  crouch: 0,
  /** its wings, from folded at 0 to spread at 1; degrees by which they are raised, and their fingers beyond that */
  spread: 0,
  wings: 0,
  fingers: 0,
  /** how long the far wing looks */
  farWing: 0.86,
};
export type Attitude = typeof perched;

/** Wings at some point of their beat, which begins at the top. The fingers trail, and the body rises with each stroke. */
export function beating(attitude: Attitude, beats: number): Attitude {
  const wave = (late: number) => Math.cos(2 * Math.PI * (beats - late));
  return {
    ...attitude,
    y: attitude.y + 5 * attitude.size * wave(0.1),
    wings: attitude.wings + 44 * wave(0) - 12,
    fingers: attitude.fingers + 26 * wave(0.25),
    tail: attitude.tail + 8 * wave(0.3),
  };
}

/** A wing on a shoulder, the far one mirrored and in shade. Folding, it sinks and shrinks behind the body. */
function wing(far: boolean) {
  const tint = far ? ({ multiply: [0.88, 0.84, 0.88] } as const) : undefined;
  const [arm, hand] = [part('Eaglesas', 0, 0, { tint }), part('Eaglesas1', 40, -24, { tint })];
  const place = (body: Part, { lean, spread, wings, fingers, farWing }: Attitude): Part[] => {
    if (spread <= 0) return [];
    const side = far ? -1 : 1;
    const length = 0.4 + 0.66 * spread;
    const shoulder = mountedOn(body, arm.at(side * 13, -15, { turn: lean * 0.85, scale: [side * (far ? farWing : 1), 1] }));
    const inner = mountedOn(shoulder, arm.at(0, 0, { turn: (1 - spread) * 95 - wings * spread, scale: length }));
    return [inner, mountedOn(inner, hand.by(0, 0, { turn: (1 - spread) * 30 - fingers }))];
  };
  return { parts: [arm, hand], place };
}

/** The eagle in an attitude for each frame. */
export function eagle(attitudeAt: (frame: number) => Attitude): Layer {
  const [near, far] = [wing(false), wing(true)];
  const [head, lids, trunk, folded, legs, tail] = [
    part('Eaglehead'),
    part('eagleBlink'),
    part('Eaglebody'),
    part('Symbol73'),
    part('Eagles'),
    part('Eaglesass'),
  ];
  return puppet([head, lids, trunk, folded, legs, tail, ...near.parts, ...far.parts], (frame) => {
    const attitude = attitudeAt(frame);
    const { x, y, size, lean, crouch, spread } = attitude;
    const upright = trunk.at(x, y - 39 * size, { scale: size, turn: -lean });
    const body = upright.by(0, crouch * size, { scale: [size * (1 + crouch / 70), size * (1 - crouch / 70)] });
    const face = mountedOn(body, head.at(-2, -19, { turn: lean * 0.9 + attitude.nod }));
    return [
      mountedOn(face, lids),
      face,
      ...(spread < 0.5 ? [mountedOn(body, folded.by(0, 0, { alpha: Math.min(1, 2 - 4 * spread) }))] : []),
      ...(spread > 0.25 ? [body] : []),
      ...near.place(body, attitude),
      mountedOn(upright, legs.at(0, 22, { turn: attitude.legs })),
      mountedOn(body, tail.at(14, 14, { turn: 14 + lean * 1.05 - attitude.tail, scale: [1.15, 0.75 + 0.4 * spread] })),
      ...far.place(body, attitude),
    ];
  });
}
