/** The giraffe stands beside the jeep, and lets Rilou stroke her. */
import { type ClipName, clip, stepOf, still } from '../../../library/index.ts';
import { giraffe, type Stance, upright } from '../../cast/animals/giraffe-figure.ts';
import { caring } from '../../shared/concern.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { curves } from '../../shared/puppet.ts';
import { finish } from '../../shared/scripts.ts';
import { giraffesCheek } from '../park/hand-over.ts';
import { giraffe as place } from '../park/layout.ts';

/** She looks at whoever cries. */
function cares(name: ClipName, stance: Stance): ClipName {
  const breathing = curves(stance, { nod: { 24: stance.nod + 2, 48: stance.nod } });
  clip(name, { frames: 48, layers: giraffe(breathing, { awake: 'giraffeConcernedHead' }) });
  return name;
}

/** She stands and nods. */
clip('giraffeneckanicopy', {
  frames: 20,
  layers: giraffe(
    curves(upright, {
      headX: { 10: upright.headX - 2, 20: upright.headX },
      nod: { 10: -2.5, 20: 0 },
      ears: { 12: 4, 20: 0 },
      tail: { 10: -8, 20: 0 },
    }),
  ),
});

caring('giraffeStands', 'giraffeneckanicopy', cares('giraffeCares', { ...upright, nod: -10, ears: 16 }));

const [handX, handY] = localSpace(place).point(giraffesCheek.x, giraffesCheek.y);
/** The side of her muzzle lies against Rilou's hand. */
const lowered: Stance = {
  ...upright,
  headX: handX + 57,
  headY: handY - 37,
  arch: 36,
  nod: 3,
  ears: 26,
  dip: 5,
  pitch: -6,
  eyesShut: 1,
};

/** She bows her neck, and then rubs her muzzle against the hand, over and over. */
clip('giraffeneckani', {
  frames: 28,
  labels: { playA: 15, b1: 16 },
  layers: giraffe(
    curves(upright, {
      headX: { 8: lowered.headX + 2, 11: lowered.headX - 6, 15: lowered.headX, 21: lowered.headX - 2, 27: lowered.headX },
      headY: { 8: -70, 15: lowered.headY, 21: lowered.headY - 2, 27: lowered.headY },
      arch: { 15: lowered.arch },
      nod: { 8: -15, 15: lowered.nod, 21: lowered.nod + 4, 27: lowered.nod },
      ears: { 8: -14, 15: lowered.ears, 21: 12, 27: lowered.ears },
      tail: { 8: -18, 15: 0, 21: -24, 27: 0 },
      dip: { 15: lowered.dip },
      pitch: { 15: lowered.pitch },
      eyesShut: { 14: still, 15: 1 },
    }),
  ),
  scripts: { 27: (clip) => clip.playFrom('playA') },
});

caring('giraffeIsStroked', 'giraffeneckani', cares('giraffeCaresAtHand', { ...lowered, eyesShut: 0 }));

/** She opens her eyes and raises her neck again; head and ears trail behind it. */
clip('giraffeneckaniBACK', {
  frames: 20,
  layers: giraffe(
    curves(lowered, {
      headX: { 5: lowered.headX - 6, 8: lowered.headX + 6, 16: upright.headX + 5, 19: upright.headX },
      headY: { 1: still, 8: -78, 15: upright.headY },
      arch: { 2: still, 16: upright.arch - 3, 19: upright.arch },
      nod: { 7: -13, 15: 4, 19: 0 },
      ears: { 8: 36, 15: -12, 19: 0 },
      tail: { 9: -16, 19: 0 },
      dip: { 14: 0 },
      pitch: { 14: 0 },
      eyesShut: { 2: still, 3: 0 },
    }),
  ),
  scripts: { 19: finish((game) => stepOf<'Level9'>(game)?.child('giraffe').goTo('normal')) },
});
