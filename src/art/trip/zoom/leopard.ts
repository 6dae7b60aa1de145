/** The leopard at a trot. Body, legs and tail are drawn anew for each frame of the stride, and carry its markings along. */
import { type ClipName, clip, type Layers, moving, type Part, part, pictures, shape } from '../../../library/index.ts';
import { everyFrame } from '../../shared/motions.ts';
import { eye, looks } from './eyes.ts';
import { disc, Ribbon } from './ribbon.ts';
import { bounce, foreleg, hindLeg, type Leg, shoulderAt, strideTicks, tail, trunk, wave } from './trot.ts';

pictures({
  // the paws by their joints: near and far in front, near and far behind
  lTween1: ['_523', -34, -15],
  lTween9: ['_523', -34, -15, { tint: { multiply: [0.89, 0.8, 0.74] } }],
  lTween7: ['_524', -34, -15],
  lTween13: ['_525', -34, -15],
  // a rosette, the tip of the tail, an ear by its root, the shadow
  lTween5: ['_522', -14, -14],
  lTween11: ['_526', -10, -11],
  lTween15: ['Bitmap81', -22, -36],
  tsho: ['_7', -178, -37.5],
});

/** Defines a clip of one stride from what it shows on each frame. */
function stride(name: ClipName, layers: (frame: number) => Layers): void {
  clip(name, { pages: Array.from({ length: strideTicks }, (_, frame) => ['', layers(frame)] as const) });
}

/** A marking's place along and across a ribbon, and its size. */
type Marks = readonly (readonly [along: number, across: number, size: number])[];

const rosettes = (ribbon: Ribbon, marks: Marks): Part[] =>
  marks.map(([along, across, scale], index) => {
    const { x, y, turn } = ribbon.at(along, across);
    return part('lTween5', x, y, { scale, turn: turn + index * 77 });
  });

function spots(ribbon: Ribbon, marks: Marks): Part {
  const discs = marks.map(([along, across, radius]) => {
    const { x, y } = ribbon.at(along, across);
    return disc(x, y, radius, radius * 0.85);
  });
  return shape(discs.join(''), '#5A3036');
}

/** A ribbon in colours that run from one point to another. */
function fur(ribbon: Ribbon, from: { x: number; y: number }, to: { x: number; y: number }, colours: readonly string[]): Part {
  const stops = colours.map((colour, index) => [index / (colours.length - 1), colour] as const);
  return shape(ribbon.outline, { linear: [from.x, from.y, to.x, to.y], stops });
}

const coat = ['#FFDB7C', '#EE9E3C'];

// biome-ignore format: a table
const markings = {
  back: [[0.2, -0.62, 0.8], [0.37, -0.6, 0.85], [0.53, -0.58, 0.8], [0.69, -0.66, 0.7], [0.43, 0.04, 0.9], [0.59, 0.08, 0.8]],
  flank: [[0.28, -0.86, 2.4], [0.44, -0.88, 2.2], [0.59, -0.86, 2.2], [0.76, -0.84, 2.6], [0.38, 0.46, 3], [0.52, 0.55, 2.6], [0.06, -0.5, 3]],
  shoulder: [[0, 0.1, 0.8], [0.36, -0.1, 0.62]],
  foreleg: [[0.2, 0.65, 2.6], [0.52, 0.35, 3], [0.6, -0.4, 2.6], [0.7, 0.25, 2.6], [0.82, -0.25, 2.2]],
  haunch: [[0, -0.5, 0.85], [0.04, 0.42, 0.9], [0.27, -0.25, 0.8], [0.38, 0.4, 0.6]],
  hindLeg: [[0.45, -0.35, 3], [0.54, 0.3, 2.8], [0.62, -0.25, 2.5], [0.76, 0.2, 2.3]],
  tail: [[0.16, -0.2, 4.4], [0.26, 0.3, 4], [0.35, -0.3, 4.4], [0.44, 0.3, 4.2], [0.53, -0.25, 4.6], [0.62, 0.25, 4.8], [0.71, -0.1, 5.4], [0.8, 0, 5.8]],
} as const satisfies Record<string, Marks>;

/** The body, with its pale belly and the neck. */
stride('lTween6', (frame) => {
  const body = trunk(frame);
  const { x, y } = headAt(frame);
  const neck = new Ribbon([
    [x + 8, y + 12, 30],
    [...shoulderAt(frame), 36],
  ]);
  return [
    rosettes(body, markings.back),
    spots(body, markings.flank),
    shape(body.stripe(0.2, 0.85, -0.72, 0.12).outline, 'rgba(255,255,255,0.25)'),
    fur(body.stripe(0.02, 0.8, 0.6, 0.42), body.at(0.5, 0.2), body.at(0.5, 0.9), ['rgba(253,233,194,0)', '#FDE9C2']),
    fur(body, body.at(0.5, -1), body.at(0.5, 1.3), coat),
    shape(neck.stripe(0, 1, 0.62, 0.4).outline, '#FDE9C2'),
    shape(neck.outline, '#F7B94E'),
  ];
});

/** A near leg grows out of the body's fur; a far one is in its shade. */
function leg(name: ClipName, pawName: ClipName, legAt: (frame: number, far: boolean) => Leg, small: Marks, large?: Marks): void {
  const colours = large ? ['rgba(255,219,124,0)', '#FDCF68', '#F5B048', '#F5B048', '#FAC35A'] : ['#CE8136', '#DE9A42'];
  stride(name, (frame) => {
    const { ribbon, paw } = legAt(frame, !large);
    const [root, end] = [ribbon.at(0), ribbon.at(1)];
    return [
      rosettes(ribbon, large ?? []),
      spots(ribbon, small),
      part(pawName, paw[0], paw[1], { turn: paw[2] }),
      fur(ribbon, { x: root.x - (end.x - root.x) * 0.3, y: root.y - (end.y - root.y) * 0.3 }, end, colours),
    ];
  });
}

leg('lTween2', 'lTween1', foreleg, markings.foreleg, markings.shoulder);
leg('lTween10', 'lTween9', foreleg, markings.foreleg);
leg('lTween8', 'lTween7', hindLeg, markings.hindLeg, markings.haunch);
leg('lTween14', 'lTween13', hindLeg, markings.hindLeg);

/** The tail. */
stride('lTween12', (frame) => {
  const ribbon = tail(frame);
  const tip = ribbon.at(1);
  return [
    part('lTween11', tip.x, tip.y, { turn: tip.turn, about: [6, 0] }),
    spots(ribbon, markings.tail),
    shape(ribbon.stripe(0, 1, -0.45, 0.35).outline, '#FFDB7C'),
    shape(ribbon.outline, '#F7B94E'),
  ];
});

const blink = (frame: number) => ({ [frame]: { pose: looks.shut }, [frame + 3]: { pose: looks.open } });
const glances = { ...blink(26), 62: { pose: looks.happy }, 76: { pose: looks.open } };

/** The face: it blinks, and beams for a stride. */
clip('lTween3', {
  frames: 111,
  layers: {
    near: moving(eye(13, -7, 0.52), glances),
    far: moving(eye(-37, -8, 0.5, true), glances),
    face: part('_521', -84, -54),
  },
});

/** An ear, which flops with each step. */
stride('lTween16', (frame) => part('lTween15', 0, 0, { turn: 4 + 6 * bounce(frame, 1.6) }));

/** The head stays steadier than the shoulders, and follows them a little late. */
function headAt(frame: number) {
  return { x: shoulderAt(frame)[0] - 44, y: -156 - 3 * bounce(frame, 0.6), turn: 4 + 2.5 * wave(frame, 2.5) };
}

const inStep = { inStep: 0 };

/** The head with its ears. */
clip('lTween4', {
  frames: strideTicks,
  layers: [
    part('lTween3'),
    part('lTween16', 38, -35, { ...inStep, turn: 24 }),
    part('lTween16', -36, -37, { ...inStep, turn: -32, scale: [0.85, 0.95] }),
  ],
});

clip('leopard', {
  frames: strideTicks,
  layers: {
    head: moving(part('lTween4', 0, 0, inStep), everyFrame(strideTicks, headAt)),
    nearForeleg: part('lTween2', 0, 0, inStep),
    nearHindLeg: part('lTween8', 0, 0, inStep),
    body: part('lTween6', 0, 0, inStep),
    tail: part('lTween12', 0, 0, inStep),
    farForeleg: part('lTween10', 0, 0, inStep),
    farHindLeg: part('lTween14', 0, 0, inStep),
    shadow: moving(
      part('tsho'),
      everyFrame(strideTicks, (frame) => ({
        scale: [0.8, 0.45] as const,
        alpha: 0.7 - 0.05 * bounce(frame, 0),
      })),
    ),
  },
});
