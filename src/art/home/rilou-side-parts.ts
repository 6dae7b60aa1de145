/**
 * Rilou's parts as she is seen at the door and at the back table: turned to the viewer's left, the left eye far. The room
 * shows her mirrored.
 */
import { clip, cut, gone, type Keys, masked, moving, part, pictures, switching } from '../../library/index.ts';
import { toAndFro } from '../shared/motions.ts';

pictures({
  /** her body with the arms drawn in, and without them: both stand on their origin */
  Symbol22: ['_15', -82.5, -256.5, { scale: 0.5 }],
  Symbol23: ['_25', -82.5, -256.5, { scale: 0.5 }],
  baby_face_1: ['fsdfsd', -59.7, -63.4, { scale: [0.456, 0.454] }],
  /** near and far upper arm */
  barmcopy_1: ['_23', -15, -28.1, { scale: 0.3 }],
  barmcopy4_1: ['_21', -17.6, -29.3, { scale: 0.3 }],
  /** the wind behind her when she runs in */
  ssss: ['_30', 104, -245, { scale: [1.139, 0.894], flip: true }],
});

/** Her hair. The buns follow her breath a little late. */
const BREATH = 24;
const sway = (from: number, to: number) => toAndFro(BREATH, (share) => ({ turn: from + (to - from) * share }));
clip('bhair03_1', {
  frames: BREATH,
  layers: moving(
    {
      nearBun: part('rilou_near_bun', -70.1, -33.7, { scale: [0.668, 0.672], about: [84, 58] }),
      hair: part('_12', -126.2, -98.2, { scale: [0.668, 0.672] }),
      farBun: part('rilou_far_bun', 65.5, -34.4, { scale: [0.668, 0.672], about: [19, 53] }),
    },
    { nearBun: sway(3, -3), farBun: sway(2, -2) },
  ),
});

/** Her forearms: 0 and 1 the far one, 3 the near one. */
clip('bhand_1', {
  pages: [
    ['', part('_27', -10.7, -25.9, { scale: 0.3 })],
    ['', part('_20', -10.8, -25.5, { scale: 0.3 })],
    [''],
    ['', part('_22', -10.8, -25.5, { scale: 0.3 })],
  ],
});

/** Her hands, hanging from the same wrist: 0 at rest, 5 and 16 open, 6 flat on the tummy, 14 closed. */
const hands = {
  0: part('_26', -11.2, -13.1, { scale: 0.3, tint: { multiply: [0.985, 0.905, 0.85] } }),
  5: part('_19', 8, -14.3, { scale: 0.3, turn: 90 }),
  6: part('_42', -14.9, -14.4, { scale: 0.2 }),
  14: part('_28_1', -10.6, -13.1, { scale: 0.3 }),
  16: part('_24', 9.2, -14.3, { scale: 0.3, turn: 90 }),
};
clip('bpaw_1', { frames: 22, layers: switching(posed(hands, 22)) });

/** Her mouths: 0 at rest, 1 laughing, 3 unhappy, 5 overjoyed, 6 delighted. */
const mouths = {
  0: part('_14', -13, -9.7, { scale: 0.2 }),
  1: part('_16', -18, -11.4, { scale: 0.25 }),
  3: part('_17', -10.1, -6, { scale: 0.2 }),
  5: part('_18', -18.8, -11.6, { scale: 0.25 }),
  6: part('_29', -13.5, -9.7, { scale: 0.2 }),
};
clip('leaps34', { frames: 14, layers: switching(posed(mouths, 14)) });

/** One thing on each of the frames given, nothing on the others. */
function posed<Thing>(things: Readonly<Record<number, Thing>>, frames: number): Record<number, Thing | never[]> {
  return Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, things[frame] ?? []]));
}

/** Her mouth while she speaks. */
const round = part('_41_1', -10.9, -6.4, { scale: 0.3 });
clip('leaps34lipsync', {
  frames: 22,
  layers: switching({
    0: mouths[0],
    4: mouths[1].at(-17, -10, { scale: 0.24 }),
    8: round,
    12: mouths[0],
    16: mouths[1].at(-15, -9, { scale: 0.21 }),
    20: mouths[0],
  }),
});

type Point = readonly [x: number, y: number];

interface Look {
  frames?: number;
  /** from this frame on her eye is shut; half shut from 4, open again from 10 */
  shut?: 6 | 7;
  /** where the pupil stands, from where it is when she looks ahead; negative: to the way that she faces */
  pupil?: Point;
  /** and after the blink */
  afterBlink?: Point;
  glances?: Readonly<Record<number, Point>>;
  worried?: boolean;
  tears?: boolean;
}

interface Eye {
  centre: Point;
  /** half the width and height of the opening */
  size: Point;
  open: ReturnType<typeof part>;
  half: ReturnType<typeof part>;
  closed: ReturnType<typeof part>;
  pupil: ReturnType<typeof part>;
  brow: ReturnType<typeof part>;
  tear: ReturnType<typeof part>;
  /** 1 if to the right in the clip is to the right on her face */
  way: 1 | -1;
}

/** The far eye, narrower. */
const far = (): Eye => ({
  centre: [5, 0.2],
  size: [15.9, 23.7],
  open: part('e1', 27.4, -28.3, { scale: [0.533, 0.5], flip: true }),
  half: part('e2', 27.4, -28.3, { scale: [0.533, 0.5], flip: true }),
  closed: part('e3', 27.4, -28.3, { scale: [0.533, 0.5], flip: true }),
  pupil: part('_010_', 3.4, -0.6, { about: [44.5, 47], scale: 0.41, skew: [-38, 128] }),
  brow: part('_011_', -11.2, -39.5, { scale: [0.175, 0.19] }),
  tear: part('sobingdrop', 3, 25, { scale: [0.62, 1.05] }),
  way: 1,
});

/** The near eye; her clips show it mirrored. */
const near = (): Eye => ({
  centre: [1.8, 0.5],
  size: [21.3, 24.9],
  open: part('_07_', -34.7, -37.9, { scale: [0.415, 0.38] }),
  half: part('_08_', -34.7, -37.9, { scale: [0.415, 0.38] }),
  closed: part('_09_', -34.7, -37.9, { scale: [0.415, 0.38] }),
  pupil: part('_010_', 4.4, -0.4, { about: [44.5, 47], scale: 0.472, turn: 45 }),
  brow: part('_011_', -18, -40, { scale: [0.21, 0.19] }),
  tear: part('sobingdrop', 3, 26, { scale: [0.68, 1.05] }),
  way: -1,
});

const oval = ([x, y]: Point): string =>
  `M${-x} 0C${-x}${-y * 1.33} ${x}${-y * 1.33} ${x} 0 ${x} ${y * 1.33} ${-x} ${y * 1.33} ${-x} 0Z`;
const lowerHalf = ([x, y]: Point): string =>
  `M${-x} 0C${-x * 0.92} ${y * 1.33} ${x * 0.92} ${y * 1.33} ${x} 0 ${x * 0.6}${-y * 0.6} ${-x * 0.6}${-y * 0.6} ${-x} 0Z`;

type EyeName = Extract<Parameters<typeof clip>[0], `Eyeb${string}`>;

function eye(name: EyeName, { centre, size, open, half, closed, pupil, brow, tear, way }: Eye, look: Look): void {
  const { frames = 40, shut = 7, afterBlink = look.pupil ?? [0, 0], glances = {}, worried = false, tears = false } = look;
  const { x, y } = pupil.standing.pose;
  const looking = ([aside, down]: Point): { x: number; y: number; jump: true } => ({
    x: x + way * aside,
    y: y + down,
    jump: true,
  });
  const pupilKeys: Keys = {
    0: looking(look.pupil ?? [0, 0]),
    [shut]: gone,
    10: looking(afterBlink),
    ...Object.fromEntries(Object.entries(glances).map(([frame, glance]) => [frame, looking(glance)])),
  };
  const browAtRest = worried ? brow.by(-1.5, 4.5, { turn: -24 }) : brow;
  const height = browAtRest.standing.pose.y;
  const sinks = worried ? 0.5 : 1;
  const opening = cut(oval(size), ...centre);
  clip(name, {
    frames,
    layers: [
      tears ? tear : [],
      moving(
        { browAtRest },
        {
          browAtRest: {
            4: { y: height + 2.6 * sinks, jump: true },
            [shut]: { y: height + 3.8 * sinks, jump: true },
            10: { y: height, jump: true },
          },
        },
      ),
      masked(
        { 0: opening, 4: cut(lowerHalf(size), ...centre), [shut]: null, 10: opening },
        moving({ pupil }, { pupil: pupilKeys }),
      ),
      switching({ 0: open, 4: half, [shut]: closed, 10: open }),
    ],
  });
}

/** Both eyes of a look: they blink and glance together. */
function eyes(farName: EyeName, nearName: EyeName, look: Look = {}): void {
  eye(farName, far(), look);
  eye(nearName, near(), look);
}

/** First the way that she faces, then behind her. */
const aboutTheRoom: Look = {
  frames: 75,
  shut: 6,
  glances: {
    16: [-2, 0],
    19: [-3.6, 0],
    29: [-2, 0],
    32: [0, 0],
    42: [2.6, 0],
    46: [4.8, 0],
    57: [2.6, 0],
    60: [0, 0],
  },
};

/** Straight ahead. */
eyes('Eyebkink001', 'Eyeblink002');
/** At Vivo, to whom she speaks. */
eyes('Eyebkink001_wellcome01', 'Eyeblink002welcome', { shut: 6, pupil: [-2.6, 2] });
/** Down behind her, at the cookies on the table. */
eyes('Eyebkink00111', 'Eyeblink00211', { shut: 6, pupil: [4.8, 2.6] });
/** At Vivo on the floor, then up at us and back. */
eyes('Eyebkink001_01', 'Eyeblink002_01', { pupil: [-3.2, 3], afterBlink: [-1.6, 1] });
/** Glad, looking about. */
eyes('Eyebkinkwatch', 'Eyeblinkwacth1', aboutTheRoom);
/** Worried, looking about. */
eyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1', { ...aboutTheRoom, worried: true });
/** Worried, with a tear on each lid. */
eyes('Eyebkinksobbing', 'Eyeblinksobbing1', { ...aboutTheRoom, worried: true, tears: true });
