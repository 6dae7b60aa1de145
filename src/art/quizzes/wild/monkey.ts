/** The monkey sits with his banana, among the pets and among the wild animals. */
import { clip, part, pictures } from '../../../library/index.ts';

pictures({ ert: ['_343', -47.5, -64.5, { scale: 0.25 }] }); // head

for (const name of ['monkeymaincopy', 'Symbol54_1'] as const) {
  clip(name, { layers: [part('ert'), part('_344', -54, -14.5, { scale: 0.25 })] });
}
