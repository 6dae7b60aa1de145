/** Rilou's eyes from the front: how they look and blink. */
import {
  type ClipName,
  clip,
  gone,
  type Keyframe,
  type Keys,
  masked,
  maskShape,
  moving,
  type Part,
  part,
  pictures,
  rest,
  switching,
} from '../../../library/index.ts';
import { mapTrack } from '../../shared/motions.ts';

/** The clips that her eyes are made of. */
export type EyeParts = Readonly<Record<'open' | 'half' | 'shut' | 'pupil' | 'brow' | 'worriedBrow' | 'tear', ClipName>>;

/** Defines those of them that show one picture. A set of calm eyes borrows the rest. */
export function eyePictures(parts: Omit<EyeParts, 'worriedBrow' | 'tear'> & Partial<EyeParts>): EyeParts {
  const { open, half, shut, pupil, brow, worriedBrow } = parts;
  pictures({
    [open]: ['_0007', -21.1, -22.4, { scale: [0.282, 0.267] }],
    [half]: ['_008', -21.2, -22.5, { scale: [0.283, 0.268] }],
    [shut]: ['_0009', -20.9, -22.4, { scale: [0.279, 0.265] }],
    [pupil]: ['_00010', -12.7, -18.9, { scale: [0.285, 0.331] }],
    [brow]: ['_00011', -8.6, -2.8, { scale: [0.115, 0.109], skew: [2, 1.5] }],
    ...(worriedBrow && { [worriedBrow]: ['_77', -7.3, -8.6, { scale: 0.2 }] }),
  });
  return { ...usual, ...parts };
}

const usual: EyeParts = {
  open: 'Symbol33_1',
  half: 'Symbol34_1',
  shut: 'Symbol49',
  pupil: 'Symbol3_1',
  brow: 'Symbol35',
  worriedBrow: 'Symbol29',
  tear: 'teardrop',
};
eyePictures(usual);

/** The openings of both eyes, the upper lids sunk by so much. */
const openings = (sunk: number): string =>
  [-40.9, 12]
    .map(
      (left) =>
        `M${left} 0.1c0-11 6.3${sunk - 15.5} 14.5${sunk - 15.5}s14.5 4.5 14.5 ${15.5 - sunk}c0 9-6.1 16.2-14.5 16.2s-14.5-7.2-14.5-16.2z`,
    )
    .join('');
const halfOutline = 'M-40.9-5.7c1.4 23 27.6 23 29 0-4-9.5-25-9.5-29 0zM12-5.9c1.4 23 27.6 23 29 0-4-9.5-25-9.5-29 0z';

interface Look {
  /** she blinks once in so many */
  frames?: number;
  /** x of the left and of the right pupil, and their height */
  pupils?: readonly [left: number, right: number, y: number];
  /** how far the pupils stand aside from there, from each frame on */
  glances?: Readonly<Record<number, number>>;
  /** how far the upper lids sink as she looks down; more than a little, and she seems sleepy */
  sunk?: number;
  /** height of the brows while the eyes are shut */
  shutBrows?: number;
  worried?: boolean;
  tears?: boolean;
  /** in place of the blink of `blinkFrames`, one of four frames from this one on */
  blinksAt?: number;
}

/** The frames of a blink, the same in every set: clips hold her eyes on one of them, or let them open from there. */
export const blinkFrames = { half: 6, shut: 7, open: 10 };
/** With tears in them her lids are heavy, and begin to fall sooner. */
const heavy = 4;

/** Both eyes with their brows. */
export function eyes(name: ClipName, look: Look = {}, parts = usual): void {
  const { frames = 80, pupils = [-28.1, 21.6, 9], glances = {}, sunk = 0, shutBrows = -20.2, worried, tears, blinksAt } = look;
  const [left, right, y] = pupils;
  const falling = tears ? heavy : blinkFrames.half;
  const blinking = <Lid>(open: Lid, half: Lid, shut: Lid): Record<number, Lid> =>
    blinksAt
      ? { 0: open, [blinksAt]: half, [blinksAt + 1]: shut, [blinksAt + 3]: half, [blinksAt + 4]: open }
      : { 0: open, [falling]: half, [blinkFrames.shut]: shut, [blinkFrames.open]: open };
  const heights = (open: number, half: number, shut: number): Keys =>
    blinking({ y: open, jump: true }, { y: half, jump: true }, { y: shut, jump: true });
  const brows = worried
    ? [
        moving(part(parts.worriedBrow, -29.1, -19.5, { about: [0, -4.3] }), heights(-19.5, -18.8, -18.3)),
        moving(part(parts.worriedBrow, 24.5, -18.6, { about: [0, -4.4], skew: [-7, 173] }), heights(-18.6, -17.8, -17.4)),
      ]
    : [
        moving(part(parts.brow, -29.1, -22), heights(-22, -20.2, shutBrows)),
        moving(part(parts.brow, 22.8, -21.9, { skew: [1, -179] }), heights(-21.9, -20.2, shutBrows)),
      ];
  const looking = (x: number): Keys => ({
    ...blinking<Keyframe>(rest, { y: tears ? y - 0.3 : y, jump: true }, gone),
    ...mapTrack(glances, (aside) => ({ x: x + aside, jump: true })),
  });
  const pair = (symbol: ClipName, ...[x1, y1, x2, y2]: [number, number, number, number]): Part[] => [
    part(symbol, x1, y1),
    part(symbol, x2, y2, { flip: true }),
  ];
  const open = pair(parts.open, -33, 0.5, 26.7, 0.3).map((eye) => eye.by(0, 22, { about: [0, 22], scale: [1, 1 - sunk / 33] }));
  const half = tears ? pair(parts.half, -33.1, 0.3, 26.5, 0.1) : pair(parts.half, -33.1, 0.6, 26.5, 0.4);
  const size = worried ? 0.86 : 1;
  clip(name, {
    frames,
    layers: [
      tears ? [part(parts.tear, -27.2, 20.5, { scale: 0.57 }), part(parts.tear, 21.1, 20.4, { scale: 0.57, flip: true })] : [],
      brows,
      masked(
        blinking(
          maskShape(openings(sunk), -3.2, 6.2),
          tears ? maskShape(halfOutline, -3.4, 11.5) : maskShape(halfOutline, -3.2, 11.6),
          null,
        ),
        moving(part(parts.pupil, left, y, { scale: size }), looking(left)),
        moving(part(parts.pupil, right, y, { scale: size }), looking(right)),
      ),
      switching(blinking(open, half, pair(parts.shut, -33.3, 0.7, 26.9, 1))),
    ],
  });
}

/** Straight ahead. */
eyes('Rilou1Eyefrontblink', { shutBrows: -18.7 });
