/** How to play, shown to those who don't read yet: Rilou thinks of her ball, a hand taps on it, then on her, and she is happy. */
import { clip, gone, type Keys, moving, part, rest, shape, smooth, still } from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { type Hand, hanging, rilou } from '../../cast/rilou/at-home.ts';
import { eyesOf } from '../../cast/rilou/expression.ts';
import { inTurn } from '../../shared/motions.ts';

const ball = (x: number, y: number, scale: number) => part('Bitmap22_1', x, y, { about: [66, 58], scale });

/** The ball in a thought cloud, whose smallest puff is the clip's origin. */
clip('ballThought', { layers: [ball(-170, -165, 0.92), part('_102_1', -335, -264)] });

const onTheFrame = [237, 226] as const;
const inHerHands = [0, 58] as const;
const handled = {
  finger: smooth(part('handCursor11', 300, 300, { about: [38, -7.6], scale: 1.1, flip: true, alpha: 0, inStep: 0 }), {
    0: gone,
    44: rest,
    52: { x: onTheFrame[0] + 8, y: onTheFrame[1] + 6, alpha: 1, ease: 1 },
    53: { inStep: 0 },
    80: { pose: 8 },
    104: { x: 22, y: 66 },
    105: { inStep: 0 },
    118: still,
    126: { x: 110, y: 130, alpha: 0 },
    127: gone,
  }),
  ball: smooth(ball(...onTheFrame, 0.62), {
    80: still,
    104: ball(...inHerHands, 0.62),
    200: still,
    208: { x: 130, y: -6, turn: 120, ease: 1 },
    218: { x: onTheFrame[0], y: onTheFrame[1], turn: 300, ease: -1 },
    223: { y: onTheFrame[1] - 26, turn: 330, ease: 1 },
    228: { y: onTheFrame[1], turn: 360, ease: -1 },
    229: rest,
  }),
};

/** Her eyes are squeezed as soon as she has it. */
const laughing = eyesOf('rilouLaughingEyes').by(0, 0, { inStep: 0 });
const left: Hand = [40, 72, -32, 'cupped'];
const right: Hand = [40, 70, -14];

clip('rilouWithBall', {
  frames: 240,
  layers: [
    moving(part('ballThought', 92, -190, { scale: 0.12, alpha: 0 }), {
      0: gone,
      20: rest,
      27: { scale: 0.68, alpha: 1 },
      30: { scale: 0.63 },
      112: still,
      117: { scale: 0.12, alpha: 0 },
      118: gone,
    }),
    part('Heart001', 60, -150, { flip: true }).on([114, 196]),
    handled.finger,
    rilou({
      head: {
        20: {},
        32: { tilt: 4 },
        88: { tilt: 4 },
        104: { duck: 3 },
        ...inTurn(104, 5, 14, { tilt: -4 }, { tilt: 4 }),
        196: {},
      },
      left: { 0: hanging, 92: hanging, 104: left, 200: left, 212: hanging },
      right: { 0: hanging, 92: hanging, 104: right, 200: right, 204: [92, 20, 60], 216: hanging },
      on: both('ground'),
      eyes: { 0: 'ahead', 20: 'right', 104: 'ahead', 112: laughing, 196: 'ahead' },
      mouth: { 0: 'smiling', 112: 'laughing', 210: 'smiling' },
      things: { ball: { shows: handled.ball, on: 'ground', behind: 'rightHand' } },
    }),
  ],
});

/** She hops with joy while she has it; her shadow on the ground grows smaller meanwhile. */
const hop = (at: number): Keys => ({
  [at]: { y: 255 },
  [at + 2]: { scale: [1.03, 0.96] },
  [at + 7]: { y: 225, scale: [0.98, 1.02], ease: 1 },
  [at + 12]: { y: 255, scale: [1.03, 0.96], ease: -1 },
  [at + 15]: { scale: 1 },
});
const shrinking = (at: number): Keys => ({ [at + 2]: still, [at + 7]: { scale: 1.1 }, [at + 12]: rest });

clip('howToPlayRilou', {
  frames: 240,
  layers: {
    her: moving(part('rilouWithBall', 0, 255, { about: [0, 255], inStep: 0 }), { ...hop(118), ...hop(140), ...hop(170) }),
    shadow: moving(shape('M-46 0a46 10 0 1 0 92 0a46 10 0 1 0-92 0Z', 'rgba(59,42,85,0.16)', 0, 258, { scale: 1.5 }), {
      ...shrinking(118),
      ...shrinking(140),
      ...shrinking(170),
    }),
  },
});
