/** Rilou waits, and is happy. Each clip goes round until she is sent on, but for the cheer. */
import { clip, part } from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { blink, eyesOf } from '../../cast/rilou/expression.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { playedOnce, timedLoop } from '../../shared/gestures.ts';
import { again, inTurn } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { type Look, rilou } from './face.ts';
import { breathing, folded, round, turned } from './figure.ts';

/**
 * Both sides are starting points for breathing, which adds to their tilt: 3 becomes 5 at the left,
 * -3 becomes -1 at the right.
 */
const toTheLeft: Pose = { lean: -1.2, tilt: 3, turn: -0.7, nod: -0.4 };
const toTheRight: Pose = { lean: 1, tilt: -3, turn: 0.7, nod: -0.3 };

/** She takes in the park, one side and then the other. */
timedLoop(
  'Babynormalcopy',
  49,
  round('rilouTakesInThePark', {
    poses: {
      0: {},
      26: breathing({}, 1),
      50: {},
      62: toTheLeft,
      86: breathing(toTheLeft, 1),
      98: {},
      126: breathing({ tilt: -5 }, 1),
      150: {},
      162: toTheRight,
      186: breathing(toTheRight, 1),
      200: {},
      216: {},
    },
    eyes: {
      0: 'ahead',
      ...blink(17, 'ahead'),
      51: 'upLeft',
      ...blink(87, 'ahead'),
      151: 'across',
      ...blink(166, 'across'),
      189: 'ahead',
    },
    mouth: { 0: 'smiling', 60: 'parted', 88: 'smiling' },
  }),
);

/**
 * Up runs from 0 to 1 and takes the stretch from 0.98 to 1.03, while the folded hands rise by 5,
 * from 76 to 71. The side is -1 or 1 at the top and 0 in between, so she comes down straight each
 * time.
 */
const onTiptoe = (up: number, side: number): Pose => ({
  lean: 1.5 * side,
  stretch: 0.98 + 0.05 * up,
  tilt: 6 * side,
  ...folded(5 * up),
});

/** She can hardly wait. */
timedLoop(
  'Babyhappy',
  25,
  round('rilouCanHardlyWait', {
    poses: { 0: onTiptoe(0, 0), 7: onTiptoe(1, 1), 14: onTiptoe(0, 0), 21: onTiptoe(1, -1), 28: onTiptoe(0, 0) },
    eyes: { 0: 'happy' },
    mouth: { 0: 'laughing' },
  }),
);

/**
 * The hands move against each other: at side 1 the left is at 84 and the right at 76, at side -1
 * the other way round. The head tilts against the lean.
 */
const fretting = (side: number): Pose => ({
  lean: 0.8 * side,
  stretch: 0.98,
  tilt: -4 * side,
  duck: 5,
  turn: 0.35 * side,
  nod: 0.4,
  left: [24, 80 + 4 * side, -140],
  right: [24, 80 - 4 * side, -140],
});

/** She wrings her hands. */
timedLoop(
  'Babywatchtense',
  25,
  round('rilouFrets', {
    poses: { 0: fretting(-1), 24: fretting(1), 48: fretting(-1) },
    eyes: { 0: 'tense' },
    mouth: { 0: 'unhappy' },
  }),
);

/**
 * A heave of 0 is sunk down, 1 is a full breath: stretch goes from 0.965 to 1.005, and the nod
 * from 0.6 to -0.3, so her head comes up. The fall back from 0.7 to 0.45 parts the two catches of
 * breath.
 */
const sobbing = (heave: number): Pose => ({
  stretch: 0.965 + 0.04 * heave,
  tilt: -3 * heave,
  duck: 7 - 3 * heave,
  nod: 0.6 - 0.9 * heave,
  ...both([66, 16 - 3 * heave, 14 * heave - 156]),
});

/** Her fists at her cheeks, she catches her breath twice and lets it go. */
clip('Babysobbing', {
  frames: 19,
  layers: rilou({
    loops: true,
    poses: { 0: sobbing(0), 3: sobbing(0.7), 5: sobbing(0.45), 8: sobbing(1), 18: sobbing(0) },
    eyes: { 0: 'sobbing' },
    mouth: { 0: 'unhappy' },
  }),
});

/** Her hands meet every ten frames, and she sways from one clap to the next. */
function clapping(towards: Pose, eyes: Look) {
  // Sway is added to the pose she already has, with 0 where it gives no lean or tilt. Turned to
  // the giraffe, side 1 makes lean 2 and tilt 12.
  const swayed = (side: number): Pose => ({ ...towards, lean: (towards.lean ?? 0) + side, tilt: (towards.tilt ?? 0) + 4 * side });
  const apart: Pose = { ...swayed(0), stretch: 1.02, ...both([80, 78, -208, 'spread']) };
  const together = (side: number): Pose => ({ ...swayed(side), stretch: 0.975, ...both([10, 74, -170, 'flat']) });
  // Frames count from the start of one clap. The hands stay together for 4 and 5, so that the
  // meeting is seen, and at 7 they part with half the sway left.
  const clap = (side: number) => ({
    0: apart,
    4: together(side),
    5: together(side),
    7: { ...swayed(side / 2), ...both([48, 80, -186, 'spread']) },
  });
  // The second clap starts at 10 and sways the other way, so the hands meet at 4 and 14. Frame 20
  // repeats frame 0 to close the loop, and as the last pose it also sets the length that round
  // takes: 21 frames.
  return { poses: { ...clap(1), ...again([10], clap(-1)), 20: apart }, eyes: { 0: eyes }, mouth: { 0: 'laughing' } } as const;
}

timedLoop('Babyhappy_clap', 11, round('rilouApplauds', clapping({ nod: -0.3 }, 'merry')));
timedLoop(
  'Babyhappy_claplookgiraffe',
  11,
  round('rilouApplaudsGiraffe', clapping(turned.giraffe, eyesOf('Rilou4st4rtablebackl'))),
);

/**
 * A smaller second number is a higher hand. At side 1 and up 1 the left hand is at -4 and the
 * right at 24, so her arms tip with her lean; at side 0 they are level.
 */
const rejoicing = (side: number, up: number): Pose => ({
  lean: 2.5 * side,
  stretch: 0.97 + 0.06 * up,
  tilt: 8 * side,
  nod: -0.3 - 0.4 * up,
  left: [104, 34 - 24 * up - 14 * side, 135 + 15 * up, 'spread'],
  right: [104, 34 - 24 * up + 14 * side, 135 + 15 * up, 'spread'],
});

/** The trip is over: she sways with her arms wide, and hearts rise on both sides of her. */
timedLoop(
  'Babylaughfinal',
  11,
  round(
    'rilouRejoices',
    {
      poses: {
        0: rejoicing(0, 0),
        ...inTurn(0, 4, 7, rejoicing(1, 1), rejoicing(0, 0), rejoicing(-1, 1), rejoicing(0, 0)),
      },
      eyes: { 0: 'merry' },
      mouth: { 0: 'laughing' },
    },
    [
      part('Heart001', -90, -60, { scale: 1.7, turn: 14 }),
      part('Heart001', 104, -10, { scale: 1.1, flip: true, turn: 10 }),
      part('Heart001', -110, 60, { scale: 1.4, turn: -18 }),
    ],
  ),
);

const crouching: Pose = { stretch: 0.92, duck: 6, nod: 0.3, ...both([66, 74, 170]) };
/**
 * Hop and tilt both grow with up, so she is straight near the ground: 0.3 hops 7.8 and tilts 1.5,
 * 1 hops 26 and tilts 5.
 */
const leaping = (up: number, side: number): Pose => ({
  hop: 26 * up,
  stretch: 1.04,
  tilt: 5 * side * up,
  nod: -0.8,
  ...both([108 + 4 * up, 10 - 34 * up, 150 + 8 * up, 'spread']),
});
/**
 * Frames count from the start of one leap, with the top at 11. The second is laid 23 frames later,
 * so its top is at 34; the mouths at 2 and 25 and the squeezed eyes at 6 and 29 keep the same
 * distance and must move with it.
 */
const leap = (side: number) => ({
  0: crouching,
  3: crouching,
  6: leaping(0.3, side),
  11: leaping(1, side),
  17: leaping(0.35, side),
});

/** "Hurray! Hurray!": she leaps up on each. */
timedLoop(
  'Babynormalcopy3_hurrayanimation_step3',
  16,
  playedOnce(
    'rilouLeapsForJoy',
    48,
    rilou({
      poses: { ...leap(-1), ...again([23], leap(1)), 47: { stretch: 0.97, ...both([80, 60, 160, 'spread']) } },
      eyes: { 0: 'ahead', 6: 'squeezed', 20: 'ahead', 29: 'squeezed', 44: 'ahead' },
      mouth: { 0: 'smiling', ...again([2, 25], { 0: 'round', 4: 'laughing', 15: 'eager', 19: 'smiling' }) },
    }),
  ),
  passes(3, 'hurrayDone_Step9'),
);
