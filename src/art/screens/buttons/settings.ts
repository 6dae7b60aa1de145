/** The settings button and the three buttons that slide out from behind it. */
import { clip, named, part, pictures, pressLayer, standStill } from '../../../library/index.ts';
import { calm } from './calm.ts';

const pressedWhole = { 0: standStill };

/** Settings: opens and closes the three below. */
clip('Symbol152_1', {
  layers: [pressLayer('M0-33A33 33 0 1 1-.1-33Z'), part('set', -31.4, -30, { scale: 0.34, tint: calm })],
  scripts: pressedWhole,
});

/** How to play: a pointing hand between its plate and the gloss. */
clip('Symbol153_1', {
  layers: [
    part('ins', -34.7, -34.5, { scale: 0.382 }),
    part('_684', -12.3, -21.7, { scale: 0.235 }),
    part('_682', -40, -41.7, { scale: 0.285 }),
  ],
  scripts: pressedWhole,
});

/** Credits. */
clip('Symbol154_1', { layers: part('crd', -34.8, -34.6, { scale: [0.307, 0.304] }), scripts: pressedWhole });

pictures({
  Symbol13: ['snd1', -45, -43.2, { scale: 0.34 }],
  Symbol19: ['snd2', -47.8, -45.8, { scale: [0.333, 0.349] }],
});

/** Sound: one of its two faces is hidden. */
clip('Symbol154copy', {
  layers: named({ s1: part('Symbol13', 6.5, 4.9, { scale: 0.9 }), s2: part('Symbol19', 6.1, 4.2, { scale: 0.9 }) }),
  scripts: pressedWhole,
});
