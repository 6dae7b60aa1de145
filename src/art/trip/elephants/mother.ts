/** The grown-up elephant: she comes, trumpets, takes Liam's apple, and leaves. */
import { clip, named, standStill, switching } from '../../../library/index.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { acting, standing } from '../../cast/elephant/pose.ts';
import { elephantLayers } from '../../cast/elephant/rig.ts';
import { trunks } from '../../cast/elephant/trunk.ts';
import { walking } from '../../cast/elephant/walking.ts';
import { travel } from '../../shared/gait.ts';
import { finish } from '../../shared/scripts.ts';
import { liamsApple } from '../park/hand-over.ts';
import { elephant } from '../park/layout.ts';
import { chewing, eating } from './apple.ts';
import { entrance, motherDoes } from './layout.ts';
import { leaving } from './leaving.ts';

/** She walks in from beyond the edge, slows down, and sets her feet down one after the other. */
const coming = travel(0, 58, { stopping: 22 });
/**
 * The last key is the standing pose on the clip's last frame, so that 'normal' can follow without
 * a jump.
 */
const settling = acting({
  44: { lean: 0, trunk: trunks.hanging },
  53: { lean: 4, trunk: [1, 18, 18, 22, 70, 170] },
  59: standing,
});
// `coming` runs from 0 to 1, so x goes from -372 to 0, and halfway along the way she is at -186.
// The body arrives at frame 58, and the feet have until 59 to come to rest, when the game hears
// that she came.
clip('elecome', {
  frames: 60,
  layers: elephantLayers(
    mother,
    walking(mother, (frame) => ({ ...settling(frame), x: 372 * (coming(frame) - 1) }), {
      cycle: 20,
      swing: 9,
      firsts: [-25, -20, -15, -10],
      until: 59,
      bounce: 1,
      speed: 8,
    }),
  ),
  scripts: { 59: finish('animalCame') },
});

/** She ducks and draws breath, then flings up her trunk and trumpets, ears wide and eyes shut. */
const blaring = (flutter: number) => ({
  trunk: trunks.raised.map((value, index) => (index > 3 ? value + flutter * (index - 3) : value)),
});
// `blaring` bends only the trunk's end: 14 adds 14 to the fifth number and 28 to the sixth. Its
// sign changes from key to key, which makes the tip quiver. The sound starts at frame 14, two
// frames before the trunk is fully flung up, and the key at 32 repeats the whole pose so that she
// holds it until then.
clip('Elephant_puttrunkup_01', {
  frames: 45,
  layers: elephantLayers(mother, {
    pose: acting({
      6: { sink: 7, pitch: 2, lean: 3, nod: 9, droop: 6, ears: -8, spread: 0.82, mouth: 0, tail: -6, trunk: trunks.tucked },
      10: { trunk: trunks.swinging, lids: 0 },
      13: { trunk: [1.15, 52, 82, 112, 115, 75], lids: 1 },
      16: { sink: -3, pitch: -6, lean: -9, nod: -14, droop: -8, ears: 16, spread: 1.16, mouth: 1, tail: 70, ...blaring(14) },
      20: { ...blaring(-6), ears: 8 },
      24: { ...blaring(6), ears: 15 },
      28: { ...blaring(-4), ears: 8 },
      32: {
        sink: -2,
        pitch: -5,
        lean: -7,
        nod: -14,
        droop: -6,
        ears: 12,
        spread: 1.1,
        mouth: 1,
        tail: 50,
        lids: 1,
        ...blaring(4),
      },
      36: { trunk: [1.05, 44, 72, 105, 150, 175], lids: 0 },
      41: { sink: 3, pitch: 1, lean: 1, nod: 3, droop: 2, ears: -4, mouth: 0.5, trunk: [1, 12, 0, -2, 52, 160] },
      44: standing,
    }),
  }),
  scripts: { 14: (_, game) => game.playEffect('elephant'), 44: finish('animalSound') },
});

/**
 * One part serves both as the place from which `eating` works out where the hand is and as the
 * page below. If the two differed, her trunk would miss the hand.
 */
const takesApple = motherDoes('Elephantnormalcopy');
/**
 * `eating` replaces the trunk's shape at the hand-over, at 33 and at 36, so the one given here for
 * 33 is only where the bending starts. `chewing(38, 3, 8)` adds keys at 42, 46, 50, 54, 58 and 62.
 * A key written below it with one of these numbers would replace that bite's key altogether, so
 * 45, 53 and 63 keep clear of them.
 */
const meal = eating({
  build: mother,
  place: [elephant, takesApple],
  offered: liamsApple,
  fed: 33,
  keys: {
    5: { lean: -4, nod: -4, ears: 10, spread: 1.08, trunk: [0.95, 16, 6, 10, 80, 185] },
    12: { trunk: [0.9, 20, 30, 84, 150, 190] },
    19: { lean: 0, nod: -3, mouth: 0.7, tail: 20, trunk: [1, 18, 42, 110, 160, 115] },
    24: { lean: -5, trunk: [0.76, 8, 4, 26, 66, 70] },
    28: { trunk: [0.9, 26, 10, -16, -50, -80], ears: 0, spread: 1 },
    33: { lean: -3, pitch: -1, nod: -6, mouth: 1, trunk: trunks.curled },
    36: { mouth: 0.7, lids: 0 },
    38: { mouth: 0, jaw: 0, lids: 1 },
    ...chewing(38, 3, 8),
    45: { trunk: [1, 30, 22, 0, -20, -20] },
    53: { trunk: [1, 24, 20, 24, 80, 185], tail: 30 },
    63: { mouth: 0, lids: 1 },
    69: standing,
  },
});
// The baby is announced at frame 19, with 50 frames still to run before the game hears that the
// apple is eaten.
clip('Elephantnormalcopy', {
  frames: 70,
  layers: elephantLayers(mother, meal, { held: meal.apple }),
  scripts: { 19: (_, game) => game.babyEComing(), 69: finish('elephantAteApple') },
});

/** She waits on frame 0 until she is played on. */
const going = walking(mother, leaving(330, 32, 59), {
  cycle: 16,
  swing: 7,
  firsts: [7, 11, 15, 19],
  until: 99,
  bounce: 1,
  speed: 8,
});
// The walk is over by frame 59, so frame 60 can be empty: the game hears that she is gone when
// nothing of her is drawn any more.
clip('elegoback', {
  frames: 61,
  layers: switching({ 0: elephantLayers(mother, going), 60: [] }),
  scripts: { 0: finish(), 60: finish('animalGone') },
});

// The walks are named because others reach them by `e1` and `e11`; the one that leaves has to be
// played on from its frame 0.
clip('Mc_Elephant', {
  blend: 5,
  pages: [
    ['normal', motherDoes('Elephantnormal')],
    ['make_sound', motherDoes('Elephant_puttrunkup_01')],
    ['come_in', named({ e1: entrance(motherDoes('elecome')) })],
    ['take_apple', takesApple],
    ['go_out', named({ e11: motherDoes('elegoback') })],
    ['blank'],
  ],
  scripts: { 0: standStill },
});
