/** The turtle walks to the right, her head held high. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut } from '../animal/pieces.ts';

pictures({
  fgrtt: cut('_275', -55.5, -31.5), // shell
  gfgfgfg: cut('_277', 10.5, -47.5), // head
  de443: cut('_282', -59, 16), // tail
  gftrtrt: cut('_278', -4, 19), // near foreleg
  vvv: cut('_280', -47, 18.5), // near hind leg
  fefert: cut('_276', -46.5, 14.5), // body
  gfgfg: cut('_281', -31, 15.5), // far hind leg
  wewe: cut('_279', -55.5, 15.5), // far foreleg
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
