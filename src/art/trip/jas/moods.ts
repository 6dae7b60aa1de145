/** Jas waits, and looks at what the park shows her. Each clip goes round until she is sent on. */
import { type ClipName, clip } from '../../../library/index.ts';
import { DOWN, type Hand, type Stance } from '../../cast/jas/posture.ts';
import { type Sightseeing, sightseeing } from '../../cast/jas/sightseeing.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import type { Look } from '../../shared/turning-head.ts';
import { MOUTH } from './looks.ts';
import { CLASPED, FOLDED, ON_CAMERA } from './poses.ts';

const breath = thereAndBack(0, 12, 25);

/** She breathes, and leans after her look. */
function gazes(name: ClipName, eyes: ClipName, [tilt, turn, nod]: Look, lean: number, more: Partial<Sightseeing> = {}): void {
  clip(name, {
    frames: 26,
    layers: sightseeing({
      eyes: { 0: eyes },
      mouth: { 0: MOUTH.smiling },
      head: breath([tilt, turn, nod], [tilt + 1.6, turn, nod]),
      body: breath({ lean }, { lean, dip: -1.6 }),
      near: { 0: ON_CAMERA },
      far: { 0: ON_CAMERA },
      ...more,
    }),
  });
}

const clasped = { near: { 0: CLASPED }, far: { 0: CLASPED } };
const pleased = { mouth: { 0: MOUTH.open } };
const amazed = { mouth: { 0: MOUTH.round } };

gazes('J_normal04copy4', 'jaseye01_leftcopy', [-1, -0.7], 0);
gazes('J_normal04copy3', 'jaseye01_left', [2, -1.3], 0, { camera: null, near: { 0: FOLDED }, far: { 0: FOLDED } });
gazes('J_normal0lookatteacher', 'jaseye01_lookteacher01', [3, 1.7, 0.7], 0);
gazes('jasLookingAtRilou', 'jaseye01_rilou', [-5, -1.5, 1], -3);
// to her right: Liam or the elephant, the baby elephant, the monkey in its tree, and whatever is on the bonnet or the ground
gazes('J_normal_lookelephant', 'jaseye_lookelephant', [-3, 2, -0.1], 1);
gazes('J_normal_lookelephantcopy', 'jaseye01_lookteacher01', [3, 2, 0.4], 0, { ...clasped, ...pleased });
gazes('J_normal04copy5', 'jaseye01_03', [-4, 2, -0.1], 1, { ...amazed, far: { 0: [33, 5, 180, 'offering'] } });
gazes('J_normal04copy2', 'jaseye01_rilou', [2, 1, 1.2], 1, pleased);
// up to her left: the giraffe, and the frog on the teacher's hand
gazes('J_normal04_giraf', 'jaseye01_giraf', [5, -2, -0.5], -2, pleased);
gazes('J_lookup', 'jaseye01_lookup', [6, -1.8, -0.7], -3, { ...clasped, ...amazed });

/** She goes up on her toes and peers about: is nobody coming? */
gazes('J_watch_01', 'jaseye01_WATCH', [0, -1], 0, {
  ...amazed,
  head: breath([-4, -0.5, -0.3], [3, -1, -0.3]),
  body: breath({ lean: 1, dip: -3, swing: 2 }, { lean: -4, dip: -6, swing: -2 }),
  near: { 0: DOWN },
  far: { 0: [18, 14, 196, 'tapping'] },
});

/** She hunches up and wrings her hands. */
gazes('J_tence', 'jaseye01_tence', [0, -1], 0, {
  mouth: { 0: MOUTH.sad },
  head: breath([-4, -0.4, 0.6], [3, -0.9, 0.6]),
  body: breath({ dip: 2, lean: 1.5, swing: 2 }, { dip: 2, lean: -1.5, swing: -2 }),
  shoulders: breath(3, 5),
  near: breath([10, 25, 226, 'cupped'], [8, 21, 246]),
  far: breath([9, 22, 222, 'fist'], [8, 25, 206]),
});

/** Two catches of breath and a long sigh, while she rubs an eye with her fist. */
clip('J_sobbing', {
  frames: 20,
  layers: sightseeing({
    eyes: { 0: 'jaseye01_sobbing' },
    mouth: { 0: MOUTH.sad },
    head: { 0: [-3, -0.7, 1], 2: [0, -0.7, 0.4], 5: [-2, -0.7, 0.8], 7: [1, -0.7, 0.2], 19: [-3, -0.7, 1] },
    body: { 0: { dip: 4 }, 2: { dip: 0 }, 5: { dip: 2 }, 7: { dip: -2 }, 19: { dip: 4 } } satisfies Record<number, Stance>,
    shoulders: { 0: 0, 2: 4, 5: 2, 7: 5.5, 19: 0 },
    near: { 0: [31, -17, 208, 'fist', 1.2], ...inTurn<Hand>(-1, 4, 5, [29, -16, 188, 'fist', 1.2], [31, -17, 208, 'fist', 1.2]) },
    far: { 0: ON_CAMERA },
  }),
});
