/** The bee, in flight. */
import { centred, clip, figure, part, rest, still } from '../../../library/index.ts';
import { inTurn } from '../../shared/motions.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, blink, eyes, onFood } from '../eaters/drawing.ts';
import { act, call, ground } from './giver.ts';

const scale = 0.4;

eyes('beeEyes', 'brown', [-19.7, -8.9], [-43.4, -12.6], 0.272, 0.82);

const wing = (x: number, y: number, turn: number) => part('beeWing', x, y, { scale: 0.42, turn, about: [36, 92] });

/**
 * The eyes and both wings hang on the body and are carried through the loop with it. The shadow
 * hangs on nothing, so it stays on the ground and needs keys of its own.
 */
const bee = figure(
  {
    eyes: part('beeEyes', 0, 0, ahead),
    body: centred('_385__', 0, -8, { scale: scale, turn: 9 }),
    nearWing: wing(10, -9.5, 51),
    farWing: wing(5.3, -11, 6),
    shadow: shadow(0, ground, 70),
  },
  { eyes: 'body', nearWing: 'body', farWing: 'body' },
);

clip('Hangingtoybee', { layers: bee.parts });

/** Round a circle from its foot, nose first, and a little farther off than she was. */
const loop = Array.from({ length: 9 }, (_, eighth) => {
  // Eighth 0 is the foot of the circle, at (-10, 12) on frame 19; eighth 2 is at (-39, -13),
  // turned by 90, on frame 25; eighth 8 is back at the foot on frame 43, turned by 360. The turn
  // then ends at 369, which looks like the resting 9 but doesn't spin her backwards.
  const angle = (eighth * Math.PI) / 4;
  const place = { x: -10 - 29 * Math.sin(angle), y: -13 + 25 * Math.cos(angle), turn: 45 * eighth, scale: scale * 0.7 };
  return [call + 5 + 3 * eighth, place] as const;
});

/**
 * The wing swaps between its two turns until it rests at 58, one frame before the act's last.
 */
const whirr = (up: number, down: number) => ({ ...inTurn(1, 56, 1, { turn: down }, { turn: up }), 58: rest });

/** She backs off, loops the loop and hovers by her honey again. */
act(
  'beeLoops',
  bee.smooth({
    body: {
      1: still,
      6: { y: -4, turn: 3 },
      13: { x: 10, y: -14, turn: -10, scale: scale * 0.85 },
      ...Object.fromEntries(loop),
      49: { x: -12, y: -8, turn: 376, scale: scale * 0.92 },
      58: { x: 0, turn: 369, scale: scale },
    },
    eyes: { 3: onFood, 14: ahead, ...blink(46) },
    nearWing: whirr(42, 64),
    farWing: whirr(-4, 22),
    shadow: { 13: { x: 10 }, 25: { x: -30, alpha: 0.4 }, 37: { x: 16 }, 46: { x: -14, alpha: 0.8 }, 58: rest },
  }),
);
