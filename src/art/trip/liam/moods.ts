/** Liam waits, and looks at what the park shows him. Each clip goes round until he is sent on. */
import { type ClipName, clip } from '../../../library/index.ts';
import { roaring } from '../../cast/liam/laughing.ts';
import { lips, type Sightseeing, sightseeing } from '../../cast/liam/sightseeing.ts';
import { stance } from '../../cast/liam/standing.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import type { Look } from '../../shared/turning-head.ts';
import { type Hand, hands, hanging, onBinoculars, onHip } from './poses.ts';

/** His first surprise plays once; the frames from `settled` to `last` loop. */
const [settled, last] = [26, 212];

/** He leans after his look, cranes his neck, and nods. He laughs at first sight only: later a friend may be crying. */
function gazes(
  [name, gesture]: readonly [ClipName, ClipName],
  eyes: Sightseeing['eyes'][number],
  [tilt, turn, nod = 0]: Look,
  lean: number,
  more: Partial<Sightseeing> = {},
) {
  const head = (aside: number, down = 0): Look => [tilt + aside, turn, nod + down];
  const layers = sightseeing({
    eyes: { 0: eyes },
    mouth: { 0: lips('calm') },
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
      0: stance(lean),
      7: stance(lean, 1.025),
      [settled]: stance(lean),
      70: stance(lean - 1.5, 1.025),
      108: stance(lean, 0.995),
      134: stance(lean),
      188: stance(lean, 1.015),
      [last]: stance(lean),
    },
    ...hands({ 0: hanging }),
    ...more,
  });
  timedLoop(name, 27, loopWithLeadIn(gesture, last + 1, settled, layers));
}

const delight = { 8: lips('laughing'), [settled]: lips('calm') };
const thrilled = { mouth: { 0: lips('open'), ...delight } };
const ready = hands({ 0: onBinoculars });
const akimbo = hands({ 0: onHip });

gazes(['liamWithoutBinoculars', 'liamHasLent'], 'Boy_eye_teache_rilou', [3, 1.6, 0.7], 0, { ...akimbo, lifted: [] });
// down: at the teacher, at Rilou, and at the eagle on its perch
gazes(['Mc_Liam_lookatteacher', 'liamWatchesTeacher'], 'Boy_eye_teacher', [-5, -1.4, 1], -1);
gazes(['Mc_Liam_lookatteache_rilou', 'liamWatchesRilou'], 'Boy_eye_teache_rilou', [4, 2, 0.8], 1);
gazes(['liamLookingAtEagle', 'liamWatchesEagle'], 'Boy_eye_teache_rilou', [-6, -1.9, 1.1], -3, {
  mouth: { 0: lips('startled'), ...delight },
  ...ready,
});
// the monkey on the bonnet, the frog, the monkey in his tree
gazes(['liamLookingAtMonkey', 'liamWatchesBonnet'], 'Boy_eye_teacher', [4, 1.1, 1], 1, thrilled);
gazes(['Mc_Liamnomal', 'liamWatchesFrog'], 'Boy_eye_teache_rilou', [-6, -1.8, 0.9], -2.5, thrilled);
gazes(['Mc_Liamnomalcopy3', 'liamWatchesTree'], 'Boy_eyenbabyelel', [2, -2, 0], -2.5, { ...thrilled, ...akimbo });
gazes(['Mc_Liamnomal_look_elephant', 'liamWatchesElephant'], 'Boy_eyenteacher_1', [4, -2, -0.4], -2, { ...thrilled, ...ready });
gazes(['Mc_Liamnomal_look_elephantbb', 'liamWatchesBabyElephant'], 'Boy_eyenbabyelel', [-4, -2, 0.5], -2.5, thrilled);
gazes(['Mc_Liamnomal_giraf', 'liamWatchesGiraffe'], 'Boy_eyewgiraf', [-5, 2, -0.4], 0, { ...thrilled, ...akimbo });
gazes(['liamLookingAtJas', 'liamWatchesJas'], 'Boy_eyenbabyelel', [-2, 2, 0], -1, akimbo);

const atUs: Look = [0, -0.8];

/** He looks at us, across at Jas, and out into the park. */
gazes(['Mc_Liamnomalcopy2', 'liamTakesInThePark'], 'Boy_eyenfront_1', atUs, 0, {
  eyes: { 0: 'Boy_eyenfront_1', 108: 'Boy_eyenbabyelel', 176: 'Boy_eyenfront_1' },
  mouth: { 0: lips('calm') },
  head: {
    0: atUs,
    [settled]: atUs,
    60: [3, -0.8],
    106: atUs,
    116: [-3, 2],
    136: [-4, 2],
    148: [3, -2],
    174: [4, -2],
    184: [2, -0.8],
    [last]: atUs,
  },
  body: {
    0: stance(0),
    [settled]: stance(0),
    56: stance(0, 1.015),
    90: stance(0),
    126: stance(0.5, 1.01),
    160: stance(-2.5, 1.025),
    [last]: stance(0),
  },
  ...akimbo,
});

clip('liamLaughingAtGiraffe', { frames: 13, layers: roaring(1) });

const sideToSide = thereAndBack(0, 15, 29);

/** He shades his eyes and keeps a lookout. */
clip('Mc_Liamwatchcopy', {
  frames: 30,
  layers: sightseeing({
    eyes: { 0: 'Boy_eyew_1' },
    mouth: { 0: lips('calm') },
    head: sideToSide([-3, -1.6, 0.2], [-1, -0.6, 0.2]),
    body: sideToSide(stance(-3, 1.03), stance(-0.5, 1.015)),
    ...hands(sideToSide([-41, -49, -304, 'shading', 1.4], [-39, -50, -300, 'shading', 1.4]), { 0: onHip }),
  }),
});

/** He shifts from foot to foot, and knocks his fists together. */
clip('Mc_Liamtense', {
  frames: 30,
  layers: sightseeing({
    eyes: { 0: 'Boy_eyetw_1' },
    mouth: { 0: lips('tense') },
    head: sideToSide([3.5, -0.4, 0.8], [-3.5, -1, 0.8]),
    body: sideToSide(stance(1.2, 0.985), stance(-1.5, 0.985)),
    ...hands({ 0: [-11, 11, -295, 'fist'], ...inTurn(-1, 6, 5, [-18, 9, -315, 'fist'], [-11, 11, -295, 'fist']) }),
  }),
});

const wiping: readonly [Hand, Hand] = [
  [-25, -27, -332, 'fist', 1.1],
  [-28, -28, -316, 'fist', 1.1],
];

/** Two catches of breath and a long one out; he hangs his head and wipes an eye. */
clip('Mc_Liamsobbing', {
  frames: 20,
  layers: sightseeing({
    eyes: { 0: 'Boy_eyeso_1' },
    mouth: { 0: lips('sobbing') },
    head: { 0: [-4, -0.7, 1], 3: [-1, -0.7, 0.4], 5: [-3, -0.7, 0.8], 8: [0, -0.7, 0.2], 19: [-4, -0.7, 1] },
    body: { 0: stance(0, 0.98), 3: stance(0, 1.01), 5: stance(0, 0.995), 8: stance(0, 1.025), 19: stance(0, 0.98) },
    ...hands({ 0: wiping[0], ...inTurn(-1, 4, 5, wiping[1], wiping[0]) }, { 0: hanging }),
  }),
});
