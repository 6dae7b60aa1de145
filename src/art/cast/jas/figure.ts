/** Jas with her camera, turned a little to the left: her parts, and how she stands. */
import { clip, figure, part, pictures } from '../../../library/index.ts';

pictures({
  Symbol56: ['_379', 50.6, -168.3, { scale: 0.3, flip: true }],
  juhand: ['_445', -12.2, -17.1, { scale: 0.3 }],
});

/** Her camera on its strap. */
for (const name of ['camj', 'Tween29', 'Tween30', 'Symbol44'] as const)
  pictures({ [name]: ['_443', -24.4, -29, { scale: 0.3 }] });

for (const name of ['Symbol37__', 'Symbol37___1'] as const) pictures({ [name]: ['_196', -52.1, -166.6, { scale: 0.297 }] });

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
