/** Jas with her camera, turned a little to the left: her parts, and how she stands. */
import { clip, figure, part, pictures } from '../../../library/index.ts';

pictures({
  Symbo988: ['_128', -61.1, -32, { scale: 0.441 }],
  Symbol70: ['_128', -61.1, -32, { scale: 0.441 }],
  jface01: ['_129', -52.6, -53, { scale: 0.4435 }],
  jbackhair01: ['_127', -63.1, -66.1, { scale: 0.545, turn: -2.4 }],
  Symbol37__: ['_196', -52.1, -166.6, { scale: 0.297 }],
  Symbol56: ['_379', 50.6, -168.3, { scale: 0.3, flip: true }],
  juhand: ['_445', -12.2, -17.1, { scale: 0.3 }],
  zorvahand1: ['_142', -14.6, -21.7, { scale: 0.3 }],
  camj: ['_443', -24.4, -29, { scale: 0.3 }],
  j_lip: ['_130', -13.4, -5.3, { scale: 0.2 }],
  j_lip_lough: ['_134', -13.9, -7.8, { scale: 0.2 }],
  j_lipcopyfgfg: ['_134', -13.9, -7.8, { scale: 0.2 }],
});

/** Her standing body without arms. */
clip('Symbol62', { layers: part('Symbol56', -0.1, -83.3, { scale: 0.99, about: [-0.1, -84.2] }) });

/** Standing with her arms down, front to back. */
export const standingJas = figure(
  {
    fringe: part('Symbo988', -4, -91.4),
    mouth: part('j_lip', -13.5, -22.7),
    eyes: part('jaseye01', -7.7, -54.1, { scale: 1.064, turn: 5.5 }),
    face: part('jface01', 1.9, -59.7),
    camera: part('camj', -12.4, 22),
    body: part('Symbol37__', -4.7, 150.1),
    backHair: part('jbackhair01', 5.4, -56.1),
  },
  { mouth: 'face', eyes: 'face' },
);
