/** Rilou's face from the front: head, eyes that look and blink, mouths, her tear and her hearts. */
import {
  clip,
  gone,
  type Keys,
  masked,
  maskShape,
  moving,
  type Part,
  part,
  pictures,
  rest,
  shape,
  still,
  switching,
} from '../../../library/index.ts';

pictures({
  Symbol33_1: ['_0007', -21.1, -22.4, { scale: [0.282, 0.267] }],
  Symbol34_1: ['_008', -21.2, -22.5, { scale: [0.283, 0.268] }],
  Symbol49: ['_0009', -20.9, -22.4, { scale: [0.279, 0.265] }],
  Symbol3_1: ['_00010', -12.7, -18.9, { scale: [0.285, 0.331] }],
  Symbol35: ['_00011', -8.6, -2.8, { scale: [0.115, 0.109], skew: [2, 1.5] }],
  Symbol29: ['_77', -7.3, -8.6, { scale: 0.2 }],
  eyedropshspe01: ['_78', -16.5, -10.3, { scale: 0.3 }],
  Mc_Baloon11: ['_74_1', -145.4, -101.2, { scale: 2.679, turn: -11.7 }],
});

/** Her two buns, where they sit on her head. */
clip('rilouBuns', {
  layers: [
    part('rilou_left_bun', -130.1, -85.5, { scale: [0.775, 0.771] }),
    part('rilou_right_bun', 71.4, -85.5, { scale: [0.775, 0.771] }),
  ],
});

/** Her head with the hair: the same on every frame, but the last leaves out the buns, for clips in which they swing. */
clip('Babyface1_1', {
  frames: 9,
  layers: [part('rilou2123k1o', -130.9, -117.1, { scale: [0.775, 0.771] }), part('rilouBuns').on([0, 7])],
});

/** Her mouths: 0 unhappy, 1 at rest, 3 a little open, 7 laughing, 8 round and open. */
clip('Babymouth01_1', {
  pages: [
    ['', part('_48', -22.2, -11.9, { scale: 0.3 })],
    ['', part('_45', -30.1, -13.4, { scale: 0.3 })],
    [''],
    ['', part('_56', -28.2, -12.5, { scale: 0.3 })],
    [''],
    [''],
    [''],
    ['', part('_47', -42.2, -18.1, { scale: 0.3 })],
    ['', part('_41_1', -21.2, -8.3, { scale: [0.449, 0.485], skew: [-9, -14.4] })],
    [''],
    [''],
    [''],
    [''],
    [''],
    [''],
    [''],
  ],
});

/** Her mouth while she speaks. */
clip('Babymouth01lipsyn', {
  frames: 21,
  layers: moving(
    { mouth: part('Babymouth01_1', -0.3, 0.3, { scale: 0.966, pose: 1 }) },
    {
      mouth: {
        4: { pose: 3, jump: true },
        8: { pose: 8, scale: [1.1, 0.87], jump: true },
        12: { pose: 1, scale: 0.97, jump: true },
        16: { pose: 8, jump: true },
        20: { pose: 1, jump: true },
      },
    },
  ),
});

/** A tear that wells on the lower lid and never falls. */
clip('teardrop', {
  frames: 13,
  layers: moving(
    { tear: part('eyedropshspe01', 0.1, 0.7) },
    { tear: { 6: { y: -0.5, scale: [1, 0.69] }, 12: { y: 0.7, scale: 1 } } },
  ),
});

/** The same tear, still. */
clip('sobingdrop', { layers: part('eyedropshspe01', 0.1, 0.7) });

/** The openings of both eyes, the upper lids sunk by so much. */
const openings = (sunk: number): string =>
  [-40.9, 12]
    .map(
      (left) =>
        `M${left} 0.1c0-11 6.3${sunk - 15.5} 14.5${sunk - 15.5}s14.5 4.5 14.5 ${15.5 - sunk}c0 9-6.1 16.2-14.5 16.2s-14.5-7.2-14.5-16.2z`,
    )
    .join('');
const HALF = 'M-40.9-5.7c1.4 23 27.6 23 29 0-4-9.5-25-9.5-29 0zM12-5.9c1.4 23 27.6 23 29 0-4-9.5-25-9.5-29 0z';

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
}

type EyeSet = Parameters<typeof clip>[0];

/** The frames of a blink, the same in every set: clips hold her eyes on one of them, or let them open from there. */
const BLINK = { half: 6, shut: 7, open: 10 };
/** With tears in them her lids are heavy, and begin to fall sooner. */
const HEAVY = 4;

/** Both eyes with their brows. */
function eyes(name: EyeSet, look: Look = {}): void {
  const { frames = 80, pupils = [-28.1, 21.6, 9], glances = {}, sunk = 0, shutBrows = -20.2, worried, tears } = look;
  const [left, right, y] = pupils;
  const falling = tears ? HEAVY : BLINK.half;
  const blinking = <Lid>(open: Lid, half: Lid, shut: Lid): Record<number, Lid> => ({
    0: open,
    [falling]: half,
    [BLINK.shut]: shut,
    [BLINK.open]: open,
  });
  const heights = (open: number, half: number, shut: number): Keys =>
    blinking({ y: open, jump: true }, { y: half, jump: true }, { y: shut, jump: true });
  const brows = worried
    ? moving(
        {
          left: part('Symbol29', -29.1, -19.5, { about: [0, -4.3] }),
          right: part('Symbol29', 24.5, -18.6, { about: [0, -4.4], skew: [-7, 173] }),
        },
        { left: heights(-19.5, -18.8, -18.3), right: heights(-18.6, -17.8, -17.4) },
      )
    : moving(
        { left: part('Symbol35', -29.1, -22), right: part('Symbol35', 22.8, -21.9, { skew: [1, -179] }) },
        { left: heights(-22, -20.2, shutBrows), right: heights(-21.9, -20.2, shutBrows) },
      );
  const looking = (x: number): Keys => ({
    ...blinking<Keys[number]>(rest, { y: tears ? y - 0.3 : y, jump: true }, gone),
    ...Object.fromEntries(Object.entries(glances).map(([frame, aside]) => [frame, { x: x + aside, jump: true }])),
  });
  const pair = (
    symbol: 'Symbol33_1' | 'Symbol34_1' | 'Symbol49',
    ...[x1, y1, x2, y2]: [number, number, number, number]
  ): Part[] => [part(symbol, x1, y1), part(symbol, x2, y2, { flip: true })];
  const open = pair('Symbol33_1', -33, 0.5, 26.7, 0.3).map((eye) => eye.by(0, 22, { about: [0, 22], scale: [1, 1 - sunk / 33] }));
  const half = tears ? pair('Symbol34_1', -33.1, 0.3, 26.5, 0.1) : pair('Symbol34_1', -33.1, 0.6, 26.5, 0.4);
  const size = worried ? 0.86 : 1;
  clip(name, {
    frames,
    layers: [
      tears ? [part('teardrop', -27.2, 20.5, { scale: 0.57 }), part('teardrop', 21.1, 20.4, { scale: 0.57, flip: true })] : [],
      brows,
      masked(
        blinking(maskShape(openings(sunk), -3.2, 6.2), tears ? maskShape(HALF, -3.4, 11.5) : maskShape(HALF, -3.2, 11.6), null),
        moving(
          { left: part('Symbol3_1', left, y, { scale: size }), right: part('Symbol3_1', right, y, { scale: size }) },
          { left: looking(left), right: looking(right) },
        ),
      ),
      switching(blinking(open, half, pair('Symbol49', -33.3, 0.7, 26.9, 1))),
    ],
  });
}

const aboutTheRoom = { 16: -1.9, 19: -3.4, 29: -1.5, 32: 0, 42: 1.8, 46: 3.6, 57: 1.2, 60: -0.3 };

/** Straight ahead. */
eyes('Rilou1Eyefrontblink', { shutBrows: -18.7 });
/** At the table in front of her. */
eyes('Rilou4st4rtable', { pupils: [-28.1, 21.6, 11.6] });
/** Down at her hands. */
eyes('Rilou4st4rtabledo', { pupils: [-28.1, 21.6, 14.3], sunk: 2.5 });
/** Down and to the left. */
eyes('Rilou4st4rtableclay_002', { pupils: [-31.5, 18.2, 12.7], sunk: 1 });
/** Up and to the left, at mom. */
eyes('Rilou4st4rtablebackl', { pupils: [-33.8, 15.9, 6.4], shutBrows: -19.2 });
/** To the right, at Vivo and the toys. */
eyes('Rilou4st4rtableback', { pupils: [-22.8, 26.9, 10.8] });
/** To the right, thinking. */
eyes('Rilou4st4rtable_side', { pupils: [-22.3, 27.4, 8.2] });
/** To the right, at what she puts down. */
eyes('Rilou1Eyeegle', { pupils: [-22.7, 27, 9.4], shutBrows: -19.7 });
/** Glad, looking about. */
eyes('Rilou3st4happy', { frames: 73, glances: aboutTheRoom, shutBrows: -19.4 });
/** Worried, looking about. */
eyes('Rilou4st4tense', { frames: 73, glances: aboutTheRoom, worried: true });
/** Worried, with a tear on each lid. */
eyes('Rilou5crysobing', { frames: 25, worried: true, tears: true });

const awake = part('Rilou1Eyefrontblink', 0, 0, { pose: 0 });
const closing = awake.by(0, 0, { pose: BLINK.half });
const squeezed = [-29.9, 23.5].map((x) =>
  shape('M-15 5C-11-11 11-11 15 5', { stroke: { colour: '#4A241A', width: 4.2, caps: 'round' } }, x, 6),
);
const raised = [part('Symbol35', -29.1, -26), part('Symbol35', 22.8, -25.9, { skew: [1, -179] })];
/** She squeezes her eyes with laughter, and peeps out in between. */
clip('rilouLaughingEyes', {
  frames: 80,
  layers: switching({
    0: awake,
    6: closing,
    7: [squeezed, raised],
    38: awake,
    51: closing,
    52: [squeezed, raised],
    73: awake,
  }),
});

/** Two hearts that rise to the upper left, tilt to and fro, and fade. */
clip('Heart001', {
  frames: 83,
  layers: moving(
    {
      later: part('Mc_Baloon11', -1, 0.7, { scale: [0.145, 0.111], skew: [-21, -30.4] }),
      first: part('Mc_Baloon11', -1, 0.7, { scale: [0.145, 0.111], skew: [-21, -30.4] }),
    },
    {
      later: {
        0: gone,
        10: still,
        31: { x: -30.9, y: -42.1, scale: [0.26, 0.2], skew: [-2, -8] },
        51: { x: -100.3, y: -81, scale: [0.28, 0.22], skew: [-34, -38] },
        69: { x: -96.8, y: -167.8, skew: [-8, -12], alpha: 0.512 },
        82: { x: -161, y: -243.3, scale: [0.14, 0.11], skew: [-51, -49.1], alpha: 0 },
      },
      first: {
        20: { x: -50.3, y: -50.6, scale: [0.26, 0.2], skew: [-38, -42] },
        43: { x: -106.6, y: -116.7, scale: [0.42, 0.33], skew: [-6, -10] },
        62: { x: -101.5, y: -193.4, scale: [0.28, 0.22], skew: [-30, -34], alpha: 0.512 },
        82: { x: -161, y: -243.3, scale: [0.14, 0.11], skew: [-51, -49.1], alpha: 0 },
      },
    },
  ),
});
