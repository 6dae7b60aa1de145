/** Rilou waits, and is happy. Each clip goes round until she is sent on, but for the cheer. */
import { clip, part } from '../../../library/index.ts';
import { ahead, blink, eyesOf, type Look, mouth, squeezed } from '../../cast/rilou/expression.ts';
import { acting, both, handStills, type Pose } from '../../cast/rilou/rig.ts';
import { playedOnce, timedLoop } from '../../shared/gestures.ts';
import { again, inTurn } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { look } from './face.ts';
import { breathing, folded, round, turned } from './figure.ts';

const toTheLeft: Pose = { lean: -1.2, tilt: 3, facing: -0.7, chin: 0.4 };
const toTheRight: Pose = { lean: 1, tilt: -3, facing: 0.7, chin: 0.3 };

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
      0: ahead,
      ...blink(17, ahead),
      51: look.upLeft,
      ...blink(87, ahead),
      151: look.across,
      ...blink(166, look.across),
      189: ahead,
    },
    mouth: { 0: mouth.smiling, 60: mouth.parted, 88: mouth.smiling },
  }),
);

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
    eyes: { 0: eyesOf('Rilou3st4happy') },
    mouth: { 0: mouth.laughing },
  }),
);

const fretting = (side: number): Pose => ({
  lean: 0.8 * side,
  stretch: 0.98,
  tilt: -4 * side,
  duck: 5,
  facing: 0.35 * side,
  chin: -0.4,
  left: [-24, 80 + 4 * side, -140],
  right: [24, 80 - 4 * side, 140],
});

/** She wrings her hands. */
timedLoop(
  'Babywatchtense',
  25,
  round('rilouFrets', {
    poses: { 0: fretting(-1), 24: fretting(1), 48: fretting(-1) },
    eyes: { 0: eyesOf('Rilou4st4tense') },
    mouth: { 0: mouth.unhappy },
  }),
);

const sobbing = (heave: number): Pose => ({
  stretch: 0.965 + 0.04 * heave,
  tilt: -3 * heave,
  duck: 7 - 3 * heave,
  chin: -0.6 + 0.9 * heave,
  ...both([66, 16 - 3 * heave, 156 - 14 * heave]),
});

/** Her fists at her cheeks, she catches her breath twice and lets it go. */
clip('Babysobbing', {
  frames: 19,
  layers: acting({
    loops: true,
    poses: { 0: sobbing(0), 3: sobbing(0.7), 5: sobbing(0.45), 8: sobbing(1), 18: sobbing(0) },
    eyes: { 0: eyesOf('Rilou5crysobing') },
    mouth: { 0: mouth.unhappy },
  }),
});

/** Her hands meet every ten frames, and she sways from one clap to the next. */
function clapping(towards: Pose, eyes: Look) {
  const swayed = (side: number): Pose => ({ ...towards, lean: (towards.lean ?? 0) + side, tilt: (towards.tilt ?? 0) + 4 * side });
  const apart: Pose = { ...swayed(0), stretch: 1.02, ...both([80, 78, 208, handStills.spread]) };
  const together = (side: number): Pose => ({ ...swayed(side), stretch: 0.975, ...both([10, 74, 170, handStills.flat]) });
  const clap = (side: number) => ({
    0: apart,
    4: together(side),
    5: together(side),
    7: { ...swayed(side / 2), ...both([48, 80, 186, handStills.spread]) },
  });
  return { poses: { ...clap(1), ...again([10], clap(-1)), 20: apart }, eyes: { 0: eyes }, mouth: { 0: mouth.laughing } };
}

timedLoop('Babyhappy_clap', 11, round('rilouApplauds', clapping({ chin: 0.3 }, eyesOf('rilouLaughingEyes'))));
timedLoop('Babyhappy_claplookgiraffe', 11, round('rilouApplaudsGiraffe', clapping(turned.giraffe, eyesOf(look.upLeft))));

const rejoicing = (side: number, up: number): Pose => ({
  lean: 2.5 * side,
  stretch: 0.97 + 0.06 * up,
  tilt: 8 * side,
  chin: 0.3 + 0.4 * up,
  left: [-104, 34 - 24 * up - 14 * side, 135 + 15 * up, handStills.spread],
  right: [104, 34 - 24 * up + 14 * side, -135 - 15 * up, handStills.spread],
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
      eyes: { 0: eyesOf('rilouLaughingEyes') },
      mouth: { 0: mouth.laughing },
    },
    [
      part('Heart001', -100, -60, { scale: 0.9 }),
      part('Heart001', 104, -40, { scale: 0.6, flip: true, turn: 10 }),
      part('Heart001', -90, 40, { scale: 0.7, turn: -22 }),
      part('Heart001', 84, 50, { scale: 0.5, turn: 24, flip: true }),
    ],
  ),
);

const crouching: Pose = { stretch: 0.92, duck: 6, chin: -0.3, ...both([66, 74, -170]) };
const leaping = (up: number, side: number): Pose => ({
  height: 26 * up,
  stretch: 1.04,
  tilt: 5 * side * up,
  chin: 0.8,
  ...both([108 + 4 * up, 10 - 34 * up, -150 - 8 * up, handStills.spread]),
});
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
    acting({
      poses: { ...leap(-1), ...again([23], leap(1)), 47: { stretch: 0.97, ...both([80, 60, -160, handStills.spread]) } },
      eyes: { 0: ahead, 6: squeezed, 20: ahead, 29: squeezed, 44: ahead },
      mouth: { 0: mouth.smiling, ...again([2, 25], { 0: mouth.round, 4: mouth.laughing, 15: mouth.eager, 19: mouth.smiling }) },
    }),
  ),
  passes(3, 'hurrayDone_Step9'),
);
