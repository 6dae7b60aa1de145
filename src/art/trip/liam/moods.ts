/** Liam waits, and looks at what the park shows him. Each clip goes round until he is sent on. */
import { type ClipName, clip } from '../../../library/index.ts';
import { roaring } from '../../cast/liam/laughing.ts';
import { lips, type Sightseeing, sightseeing } from '../../cast/liam/sightseeing.ts';
import { stance } from '../../cast/liam/standing.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import type { Look } from '../../shared/turning-head.ts';
import { HANGING, type Hand, hands, ON_BINOCULARS, ON_HIP } from './poses.ts';

const breath = thereAndBack(0, 13, 26);

/** He breathes, and leans after his look. */
function gazes(
  name: ClipName,
  eyes: Sightseeing['eyes'][number],
  [tilt, turn, nod]: Look,
  lean: number,
  more: Partial<Sightseeing> = {},
) {
  clip(name, {
    frames: 27,
    layers: sightseeing({
      eyes: { 0: eyes },
      mouth: { 0: lips('calm') },
      head: breath([tilt, turn, nod], [tilt + 1.6, turn, nod]),
      body: breath(stance(lean), stance(lean, 1.012)),
      ...hands({ 0: HANGING }),
      ...more,
    }),
  });
}

const thrilled = { mouth: { 0: lips('open') } };
const ready = hands({ 0: ON_BINOCULARS });

gazes('Mc_Liamnomalcopy2', 'Boy_eyenfront_1', [0, -0.8], 0, hands({ 0: ON_HIP }));
gazes('liamWithoutBinoculars', 'Boy_eye_teache_rilou', [3, 1.6, 0.7], 0, { ...hands({ 0: ON_HIP }), lifted: [] });
// down: at the teacher, at Rilou, and at the eagle or whoever else lands on the bonnet
gazes('Mc_Liam_lookatteacher', 'Boy_eye_teacher', [-5, -1.4, 1], -1);
gazes('Mc_Liam_lookatteache_rilou', 'Boy_eye_teache_rilou', [4, 2, 0.8], 0);
gazes('liamLookingAtEagle', 'Boy_eye_teacher', [-4, -0.8, 1.2], -1, { mouth: { 0: lips('startled') }, ...ready });
// the monkey on the bonnet, the frog, the monkey in his tree
gazes('liamLookingAtMonkey', 'Boy_eye_teacher', [4, 1.1, 1], 1, thrilled);
gazes('Mc_Liamnomal', 'Boy_eye_teache_rilou', [-6, -1.8, 0.9], -2.5, thrilled);
gazes('Mc_Liamnomalcopy3', 'Boy_eyenbabyelel', [2, -2, 0], -2.5, { ...thrilled, ...hands({ 0: ON_HIP }) });
gazes('Mc_Liamnomal_look_elephant', 'Boy_eyenteacher_1', [4, -2, -0.4], -2, { ...thrilled, ...ready });
gazes('Mc_Liamnomal_look_elephantbb', 'Boy_eyenbabyelel', [-4, -2, 0.5], -2.5, thrilled);
gazes('Mc_Liamnomal_giraf', 'Boy_eyewgiraf', [-5, 2, -0.4], 0, { ...thrilled, ...hands({ 0: ON_HIP }) });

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
    ...hands(sideToSide([-41, -49, -296, 'edgeOn', 1.4], [-39, -50, -292, 'edgeOn', 1.4]), { 0: ON_HIP }),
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
    ...hands({ 0: [-11, 11, -295, 'fist'], ...inTurn<Hand>(-1, 6, 5, [-18, 9, -315, 'fist'], [-11, 11, -295, 'fist']) }),
  }),
});

const WIPING: readonly [Hand, Hand] = [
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
    ...hands({ 0: WIPING[0], ...inTurn<Hand>(-1, 4, 5, WIPING[1], WIPING[0]) }, { 0: HANGING }),
  }),
});
