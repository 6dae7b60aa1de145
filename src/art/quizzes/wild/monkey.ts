/** The monkey sits with his banana, among the pets and among the wild animals. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut, piece } from '../animal/pieces.ts';

pictures({ ert: cut('_343', -47.5, -64.5) }); // head

for (const name of ['monkeymaincopy', 'Symbol54_1'] as const) {
  clip(name, { layers: [part('ert'), piece('_344', -54, -14.5)] });
}
