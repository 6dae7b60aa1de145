/** The turtle walks to the right, her head held high. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';

const scale = 0.25;

pictures({
  fgrtt: ['_275', -55.5, -31.5, { scale }], // shell
  gfgfgfg: ['_277', 10.5, -47.5, { scale }], // head
  de443: ['_282', -59, 16, { scale }], // tail
  gftrtrt: ['_278', -4, 19, { scale }], // near foreleg
  vvv: ['_280', -47, 18.5, { scale }], // near hind leg
  fefert: ['_276', -46.5, 14.5, { scale }], // body
  gfgfg: ['_281', -31, 15.5, { scale }], // far hind leg
  wewe: ['_279', -55.5, 15.5, { scale }], // far foreleg
});

/** She is on a card among the pets, and as `Symbol121` among those who might eat a food. */
for (const name of ['turtle', 'Symbol121'] as const) {
  clip(name, {
    layers: [
      part('fgrtt'),
      part('gfgfgfg'),
      part('de443'),
      part('gftrtrt'),
      part('vvv'),
      part('fefert'),
      part('gfgfg'),
      part('wewe'),
    ],
  });
}
