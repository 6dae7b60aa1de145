/** Liam waits, and looks at what the park shows him. Each clip goes round until he is sent on. */
import { type ClipName, clip } from '../../../library/index.ts';
import { type Hand, hanging, onHip } from '../../cast/liam/hands.ts';
import { roaring } from '../../cast/liam/laughing.ts';
import { type BodyPose, both, type HeadPose } from '../../cast/rig/pose.ts';
import { caring } from '../../shared/concern.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { type Acting, liam, onBinoculars } from './looks.ts';

/** His first surprise plays once; the frames from `settled` to `last` loop. */
const [settled, last] = [26, 212];

/**
 * Of the body's pose only `lean` is read from `towards`; other body movement has to come in a
 * `body` track in `more`.
 */
type Gaze = readonly [eyes: Acting['eyes'][number], towards: HeadPose & BodyPose, more?: Partial<Acting>];

/** He leans after his look, cranes his neck, and nods. */
function gazing(gesture: ClipName, ...[eyes, { tilt = 0, turn, nod = 0, lean = 0 }, more]: Gaze): ClipName {
  // Offsets are added to the tilt and nod of the gaze, while the turn stays, so he keeps facing
  // what he watches. With tilt 4 and nod 0.8, frame 7 gives tilt 6 and nod 0.6.
  const head = (aside: number, down = 0): HeadPose => ({ tilt: tilt + aside, turn, nod: nod + down });
  // Head and body are the same at `settled` and `last`, so the loop closes without a jump. `more`
  // is spread last and replaces whole tracks, not single frames: a `mouth` in it needs its own
  // frame 0, and a `head` or `body` has to close the loop itself.
  const layers = liam({
    eyes: { 0: eyes },
    mouth: { 0: 'smiling' },
    head: {
      0: head(0),
      7: head(2, -0.2),
      [settled]: head(0),
      44: head(-1),
      66: head(6),
      92: head(5),
      112: head(-3),
      134: head(0),
      ...inTurn(134, 4, 7, head(1, 0.7), head(0)),
      188: head(-3),
      [last]: head(0),
    },
    body: {
      0: { lean },
      7: { lean, stretch: 1.025 },
      [settled]: { lean },
      70: { lean: lean - 1.5, stretch: 1.025 },
      108: { lean, stretch: 0.995 },
      134: { lean },
      188: { lean, stretch: 1.015 },
      [last]: { lean },
    },
    ...both({ 0: hanging }),
    ...more,
  });
  // Frames count from 0, so a clip whose last frame is 212 has 213 of them.
  return loopWithLeadIn(gesture, last + 1, settled, layers);
}

const sorry: Partial<Acting> = { mouth: { 0: 'soft' } };
/**
 * Defined once here and shared by the clips that `gazes` makes; calling `gazing` for them in there
 * would define the same names again and again. The keys are the names of the friends in the jeep's
 * layout. Rilou is at turn 2 from the seat but at −2 outside, since Liam is mirrored only in the
 * jeep.
 */
const concern = {
  baby1: gazing('liamCaresForRilou', 'concernedLow', { tilt: 4, turn: 2, nod: 0.8, lean: 1 }, sorry),
  baby3: gazing('liamCaresForRilouOutside', 'concernedLow', { tilt: -4, turn: -2, nod: 0.7, lean: -2.5 }, sorry),
  jas1: gazing('liamCaresForJas', 'concerned', { tilt: -2, turn: 2, lean: -1 }, sorry),
};

/**
 * The first name is the clip that the pages of `Mc_Liam` show, the second the plain gaze inside
 * it, which is defined before `caring` is given its name.
 */
const gazes = ([name, gesture]: readonly [ClipName, ClipName], ...gaze: Gaze) => caring(name, gazing(gesture, ...gaze), concern);

/**
 * It has no frame 0, so each user sets the first look of surprise. The laugh ends at `settled`,
 * where the loop starts, and so is seen only once.
 */
const delight: Acting['mouth'] = { 8: 'laughing', [settled]: 'smiling' };
const thrilled: Partial<Acting> = { mouth: { 0: 'open', ...delight } };
const ready = both({ 0: onBinoculars });
const akimbo = both({ 0: onHip });

const atRilou: HeadPose = { tilt: 3, turn: 1.6, nod: 0.7 };
/**
 * The null has to be in both gestures, or the binoculars he has lent would be back on him when he
 * cares for Rilou. That is also why `caring` is called directly here: `gazes` would bring in the
 * shared `concern`, whose clips know nothing of the loan.
 */
const lent: Partial<Acting> = { ...akimbo, things: { binoculars: null } };
caring(
  'liamWithoutBinoculars',
  gazing('liamHasLent', 'low', atRilou, lent),
  gazing('liamLendsToCheer', 'concernedLow', atRilou, { ...lent, ...sorry }),
);
// down: at the teacher, at Rilou, and at the eagle on its perch
gazes(
  ['Mc_Liam_lookatteacher', 'liamWatchesTeacher'],
  'down',
  { tilt: -5, turn: -1.4, nod: 1, lean: -1 },
  { mouth: { 0: 'open', 9: 'smiling' } },
);
// The same pose as in `concern.baby1`, so that only his eyes and mouth differ when Rilou needs
// comfort.
gazes(['Mc_Liam_lookatteache_rilou', 'liamWatchesRilou'], 'low', { tilt: 4, turn: 2, nod: 0.8, lean: 1 });
gazes(
  ['liamLookingAtEagle', 'liamWatchesEagle'],
  'low',
  { tilt: -6, turn: -1.9, nod: 1.1, lean: -3 },
  {
    mouth: { 0: 'startled', ...delight },
    ...ready,
  },
);
// the monkey on the bonnet, the frog, the monkey in his tree
gazes(['liamLookingAtMonkey', 'liamWatchesBonnet'], 'down', { tilt: 4, turn: 1.1, nod: 1, lean: 1 }, thrilled);
gazes(['Mc_Liamnomal', 'liamWatchesFrog'], 'low', { tilt: -6, turn: -1.8, nod: 0.9, lean: -2.5 }, thrilled);
// `thrilled` holds only a mouth and `akimbo` only hands, so neither spread overwrites the other.
gazes(['Mc_Liamnomalcopy3', 'liamWatchesTree'], 'aside', { tilt: 2, turn: -2, lean: -2.5 }, { ...thrilled, ...akimbo });
gazes(
  ['Mc_Liamnomal_look_elephant', 'liamWatchesElephant'],
  'across',
  { tilt: 4, turn: -2, nod: -0.4, lean: -2 },
  { ...thrilled, ...ready },
);
gazes(
  ['Mc_Liamnomal_look_elephantbb', 'liamWatchesBabyElephant'],
  'aside',
  { tilt: -4, turn: -2, nod: 0.5, lean: -2.5 },
  thrilled,
);
// The nods add 0.7 to −0.4 and reach just 0.3, so his head stays mostly raised.
gazes(['Mc_Liamnomal_giraf', 'liamWatchesGiraffe'], 'up', { tilt: -5, turn: 2, nod: -0.4 }, { ...thrilled, ...akimbo });
gazes(['liamLookingAtJas', 'liamWatchesJas'], 'aside', { tilt: -2, turn: 2, lean: -1 }, akimbo);

/**
 * The head track below replaces the usual one, so this pose stands at both `settled` and `last` to
 * close the loop.
 */
const atUs: HeadPose = { turn: -0.8 };

/** He looks at us, across at Jas, and out into the park. */
gazes(['Mc_Liamnomalcopy2', 'liamTakesInThePark'], 'atUs', atUs, {
  eyes: { 0: 'atUs', 108: 'aside', 176: 'atUs' },
  mouth: { 0: 'smiling' },
  head: {
    0: atUs,
    [settled]: atUs,
    60: { tilt: 3, turn: -0.8 },
    106: atUs,
    116: { tilt: -3, turn: 2 },
    136: { tilt: -4, turn: 2 },
    148: { tilt: 3, turn: -2 },
    174: { tilt: 4, turn: -2 },
    184: { tilt: 2, turn: -0.8 },
    [last]: atUs,
  },
  body: {
    0: {},
    [settled]: {},
    56: { stretch: 1.015 },
    90: {},
    126: { lean: 0.5, stretch: 1.01 },
    160: { lean: -2.5, stretch: 1.025 },
    [last]: {},
  },
  ...akimbo,
});

clip('liamLaughingAtGiraffe', { frames: 13, layers: roaring(1) });

/**
 * Out at 15 and back at 29, the last frame of a clip of 30. Both clips that use it have that
 * length; if one is changed, it needs its own timing.
 */
const sideToSide = thereAndBack(0, 15, 29);

/** He shades his eyes and keeps a lookout. */
clip('Mc_Liamwatchcopy', {
  frames: 30,
  layers: liam({
    eyes: { 0: 'roaming' },
    mouth: { 0: 'smiling' },
    head: sideToSide({ tilt: -3, turn: -1.6, nod: 0.2 }, { tilt: -1, turn: -0.6, nod: 0.2 }),
    body: sideToSide({ lean: -3, stretch: 1.03 }, { lean: -0.5, stretch: 1.015 }),
    left: sideToSide([45, -49, -124, 'shading', 1.4], [43, -50, -120, 'shading', 1.4]),
    right: { 0: onHip },
  }),
});

/** He shifts from foot to foot, and knocks his fists together. */
clip('Mc_Liamtense', {
  frames: 30,
  layers: liam({
    eyes: { 0: 'worried' },
    mouth: { 0: 'tense' },
    head: sideToSide({ tilt: 3.5, turn: -0.4, nod: 0.8 }, { tilt: -3.5, turn: -1, nod: 0.8 }),
    body: sideToSide({ lean: 1.2, stretch: 0.985 }, { lean: -1.5, stretch: 0.985 }),
    ...both({ 0: [15, 11, -115, 'fist'], ...inTurn(-1, 6, 5, [22, 9, -135, 'fist'], [15, 11, -115, 'fist']) }),
  }),
});

/**
 * The resting fist and the wiping one. The track starts from the first and takes both from here,
 * so that it comes back to exactly the same place.
 */
const wiping: readonly [Hand, Hand] = [
  [29, -27, -152, 'fist', 1.1],
  [32, -28, -136, 'fist', 1.1],
];

/** Two catches of breath and a long one out; he hangs his head and wipes an eye. */
clip('Mc_Liamsobbing', {
  frames: 20,
  layers: liam({
    eyes: { 0: 'sobbing' },
    mouth: { 0: 'sobbing' },
    head: {
      0: { tilt: -4, turn: -0.7, nod: 1 },
      3: { tilt: -1, turn: -0.7, nod: 0.4 },
      5: { tilt: -3, turn: -0.7, nod: 0.8 },
      8: { turn: -0.7, nod: 0.2 },
      19: { tilt: -4, turn: -0.7, nod: 1 },
    },
    body: { 0: { stretch: 0.98 }, 3: { stretch: 1.01 }, 5: { stretch: 0.995 }, 8: { stretch: 1.025 }, 19: { stretch: 0.98 } },
    left: { 0: wiping[0], ...inTurn(-1, 4, 5, wiping[1], wiping[0]) },
    right: { 0: hanging },
  }),
});
