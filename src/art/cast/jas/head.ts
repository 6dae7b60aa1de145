/** Jas's head as the class and the quizzes show it, and her mouths. */
import { clip, part, pictures, poses, shape, switching } from '../../../library/index.ts';
import { calmingDown } from '../../shared/gestures.ts';

for (const name of ['Symbo988', 'Symbo988_1', 'Symbo988copy', 'Symbol70_1'] as const) {
  pictures({ [name]: ['_128', -61.1, -32, { scale: 0.441 }] });
}
for (const name of ['jbackhair01', 'jbackhair01_1'] as const) {
  pictures({ [name]: ['_127', -63.1, -66.1, { scale: 0.545, turn: -2.4 }] });
}
for (const name of ['j_lip', 'j_lip_1'] as const) pictures({ [name]: ['_130', -13.4, -5.3, { scale: 0.2 }] });

pictures({
  jface01_1: ['_129', -52.6, -53, { scale: 0.4435 }],
  // for shaking her head: a face without the nose, which goes with eyes and mouth, and the finger that she wags
  jface01copy: ['_147', -52.6, -53, { scale: 0.4435 }],
  dert: ['_148', -12, -2.5, { scale: 0.3 }],
});

for (const set of ['', '_1'] as const) {
  poses(`girllips${set}`, 9, { 4: part('_132', -15.7, -6.8, { scale: 0.2 }) });
  clip(`j_lip_sad${set}`, { layers: part(`girllips${set}`, 0, 1.2, { scale: 0.9, flip: true, turn: 3.5, pose: 4 }) });
}

const nearlyShut = part('_133', -11.1, -4.8, { scale: 0.198 });
const open = part('_134', -13.9, -7.8, { scale: 0.2 });
for (const name of ['j_lip_lough', 'j_lip_lough_1'] as const) calmingDown(name, 12, { 0: open, 8: nearlyShut });
/** Her talking mouth. */
clip('j_lip_diloge_1', {
  frames: 33,
  layers: switching({
    0: nearlyShut,
    5: open,
    10: nearlyShut,
    15: open,
    20: nearlyShut,
    27: part('_135', -6, -5.5, { scale: [0.32, 0.24] }),
  }),
});

/** The stills of her talking mouth: nearly shut, wide open, round. */
export const mouthStills = { shut: 13, open: 6, round: 27 } as const;

/** The nose that `jface01copy` lacks. */
export const looseNose = () => shape('M-16.1-35.5c1.8 2.2 4.4 2.2 6.2 0', { stroke: { colour: '#E58E78', width: 2.2 } });
