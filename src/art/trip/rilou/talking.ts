/** What Rilou tells of the animals. */
import { clip, pictures, switching } from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { hangingCamera } from '../../cast/rilou/camera.ts';
import { blink, saying } from '../../cast/rilou/expression.ts';
import { camera, type Hand, type Pose, worn } from '../../cast/rilou/person.ts';
import { withLine } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish, lineScripts } from '../../shared/scripts.ts';
import { captioned } from './captions.ts';
import { type Acting, rilou } from './face.ts';
import { dip, folded, settling, turned } from './figure.ts';

/** Her camera, while she tells something and afterwards. */
pictures({ Tween33: hangingCamera, Tween34: hangingCamera });
/**
 * The camera changes from one symbol to the other on frame `until`. `things` comes after the
 * spread, so it replaces any that `act` brings along.
 */
const telling = (until: number, act: Acting) =>
  rilou({
    ...act,
    things: worn(switching({ 0: camera('Tween33'), [until]: camera('Tween34') })),
  });

/**
 * Only the stretch and the right hand follow `up`: 1 puts the hand at -28 and 0.5 at -17. Going
 * back and forth between such values makes the raised hand pump without coming down.
 */
const soTall = (up: number): Pose => ({
  lean: -0.5,
  stretch: 1.02 + 0.035 * up,
  tilt: -7,
  turn: 0.5,
  nod: -0.6,
  left: [52, 100, -40],
  right: [106, -6 - 22 * up, 160, 'spread'],
});

/**
 * The sign of `side` picks the way she rocks. The keys go 1, -1, 0.6, which is a tilt of 6, -6 and
 * 3.6, so the rocking dies down before she comes to rest.
 */
const pleased = (side: number): Pose => ({ lean: side, tilt: 6 * side, turn: 0.3, ...folded() });

/** "Giraffe": her hand shoots up as in class, and she is pleased to know it. */
clip('Baby_saygiraffe', {
  frames: 76,
  layers: [
    captioned('giraffe', [8, 14, 67, 74]),
    telling(64, {
      poses: {
        0: turned.across,
        7: { ...dip, turn: 0.8 },
        15: soTall(1),
        21: soTall(0.5),
        27: soTall(1),
        35: soTall(0.6),
        45: pleased(1),
        54: pleased(-1),
        63: pleased(0.6),
        75: {},
      },
      eyes: { 0: 'across', 42: 'squeezed', 62: 'ahead' },
      mouth: withLine({ 0: 'smiling', 38: 'eager', 68: 'smiling' }, saying(lips.giraffeHSound, 14)),
    }),
  ],
  scripts: lineScripts(76, ['giraffeHSound', 14], 'babyAnimalName'),
});

/**
 * At 0 her hands are 96 out and 60 down; at 1 they are at 124 and 42, and she stretches to 1.035.
 * The step back to 0.8 brings them to 118.4 and 45.6, a small rebound after the wide gesture.
 */
const thisBig = (wide: number): Pose => ({
  stretch: 1 + 0.035 * wide,
  nod: -0.5 * wide,
  ...both([96 + 28 * wide, 60 - 18 * wide, 100 + 14 * wide, 'spread']),
});
/**
 * The hands work against each other: side 1 puts the left at 58 and the right at 94, and -1 swaps
 * them. Alternating the two signs therefore makes the paddling.
 */
const splashing = (side: number): Pose => ({
  lean: 1.5 * side,
  stretch: 0.98,
  tilt: 5 * side,
  left: [88, 76 - 18 * side, 100 + 30 * side, 'spread'],
  right: [88, 76 + 18 * side, 100 - 30 * side, 'spread'],
});

/** She shows how big the hippo was, and how it splashed. */
clip('Baby_say_isawhippo', {
  frames: 81,
  layers: [
    captioned('hippo', [8, 14, 72, 79]),
    telling(69, {
      poses: {
        0: {},
        8: dip,
        15: { stretch: 1.01, tilt: -4, ...both([56, 76, 190, 'open']) },
        24: { stretch: 0.96, duck: 3, ...both([52, 80, 180, 'open']) },
        32: thisBig(1),
        40: thisBig(0.8),
        ...inTurn(41, 5, 5, splashing(1), splashing(-1)),
        73: settling,
        80: {},
      },
      eyes: { 0: 'ahead', ...blink(22, 'ahead'), 52: 'squeezed', 72: 'ahead' },
      mouth: withLine({ 0: 'smiling', 57: 'laughing', 72: 'eager', 76: 'smiling' }, saying(lips.hippoHSound, 14)),
    }),
  ],
  scripts: lineScripts(81, ['hippoHSound', 14], 'babySaidHippo'),
});

/**
 * The right hand takes this place first and the left one later, so milk and eggs are offered
 * alike. The right hand sinks to 90, 80 meanwhile, which leaves the left one standing out.
 */
const offering: Hand = [104, 62, 112, 'open'];
/**
 * Her arms stay wrapped at fixed places, 80 and 86 down, and only the body rocks. The tilts of 9,
 * -9 and 5.4 let the hug settle.
 */
const snuggling = (side: number): Pose => ({
  lean: 2 * side,
  stretch: 0.975,
  tilt: 9 * side,
  duck: 5,
  left: [14, 80, -122, 'open'],
  right: [14, 86, -122, 'open'],
});

/** Milk on the one hand, eggs on the other, and she hugs herself for the wool. */
clip('Baby_say', {
  frames: 81,
  layers: [
    captioned('milkEggsWool', [6, 12, 72, 79]),
    telling(69, {
      poses: {
        0: turned.across,
        7: { ...dip, turn: 0.6 },
        16: { lean: 2, stretch: 1.02, tilt: 6, turn: 0.8, right: offering },
        28: { lean: 1.5, tilt: 3, turn: 0.6, right: [100, 68, 104, 'open'] },
        37: { lean: -2, stretch: 1.02, tilt: -6, turn: -0.2, left: offering, right: [90, 80, 90, 'open'] },
        46: { lean: -1, tilt: -3, ...both([96, 70, 100, 'open']) },
        56: snuggling(1),
        63: snuggling(-1),
        70: snuggling(0.6),
        80: {},
      },
      eyes: { 0: 'across', ...blink(30, 'ahead'), 54: 'squeezed', 73: 'ahead' },
      mouth: { 0: 'smiling', ...saying(lips.talkSound, 12) },
    }),
  ],
  scripts: {
    // The mouth's talking is also set to begin on 12; move both together, or the lips and the
    // sound part.
    12: (_, game) => game.playEffect('talk'),
    // This sound is stopped by its own script, 8 frames before the line finishes, whereas the
    // other lines here leave their sounds to `lineScripts`.
    72: (_, game) => game.stopEffect('talk'),
    80: finish('giveThings'),
  },
});

/**
 * A negative `close` opens the hands beyond the middle place: -0.5 puts them 71 out, and 1 brings
 * them in to 26 while she ducks by 5. Starting that wide makes the closing easy to see. The two
 * equal keys at 27 and 31 hold the smallest size for a moment.
 */
const soSmall = (close: number): Pose => ({
  ...turned.down,
  stretch: 1 - 0.04 * close,
  duck: 5 * close,
  nod: 0.2,
  ...both([56 - 30 * close, 76, -176, 'flat']),
});
/**
 * The sway is added to a fixed slant, so the tilt runs between 12 and 6 and the lean between 3 and
 * 1. Her head thus stays inclined to the same side throughout, and the hands keep their places.
 */
const melting = (side: number): Pose => ({
  lean: 2 + side,
  stretch: 1.02,
  tilt: 9 + 3 * side,
  turn: 0.7,
  left: [48, 46, 170, 'flat'],
  right: [72, 52, -190, 'flat'],
});

/** Her hands show how small it is, and go to her cheeks. */
clip('Babynormal_say_elephantbabay', {
  frames: 60,
  layers: [
    captioned('smallElephant', [4, 12, 51, 58]),
    rilou({
      poses: {
        0: { ...turned.down, ...folded() },
        12: soSmall(-0.5),
        27: soSmall(1),
        31: soSmall(1),
        39: melting(1),
        47: melting(-1),
        54: melting(0.5),
        59: { ...turned.across, ...folded() },
      },
      eyes: { 0: 'right', 44: 'squeezed', 56: 'right' },
      mouth: { 0: 'smiling', ...saying(lips.babyEHSound, 12) },
    }),
  ],
  scripts: lineScripts(60, ['babyEHSound', 12], 'saidBabyE'),
});
