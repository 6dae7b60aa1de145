/** What Rilou says and thinks at home when she is seen from the front. */
import { clip, pages, part, pictures, words } from '../../library/index.ts';

pictures({ textbox: ['_43_1', -121, -62.8, { scale: 0.559 }] });

const bubble = part('textbox', -1.8, 0, { scale: [1.015, 1] });
const wide = bubble.at(-1.8, 0, { scale: [1.12, 1.1] });

/** Her lines and thoughts, a frame each; in the fifth she thinks of a clay turtle. */
clip('texbrilou1', {
  pages: [
    [''],
    [''],
    [''],
    ['', words('Turtle', 3, -8, { size: 40 }), bubble],
    ['', part('brownclay_1', 7, -12, { scale: 1.65, pose: 11 }), bubble],
    ['', words('Yes, yes!', 3, -9, { size: 40 }), wide],
    [
      '',
      words('All gone! The plate|goes on the shelf.', 16, -2, { size: 23 }),
      bubble.at(12, 7.9, { scale: [0.98, 1.06], about: [0, -0.1] }),
    ],
    ['', words('The little bird|says tweet!', 3, -9, { size: 28 }), bubble],
    ['', words('The horse says neigh!', 3, -9, { size: 24 }), wide],
    ['', words('The hen says cluck!', 3, -9, { size: 24 }), bubble],
    ['', words('The great lion|says roar!', 3, -9, { size: 28 }), bubble],
    ['', words('The cow says moo!', 3, -9, { size: 24 }), bubble],
    ['', words('The dog says woof!', 3, -9, { size: 26 }), wide],
    ['', words('Thank you, Mom!', 3, -9, { size: 26 }), bubble],
    ['', words('Choo, choo! My little|animals want to ride!', 3, -10, { size: 23 }), bubble.at(-1.8, 0, { scale: [1.07, 1.05] })],
  ],
});

/** The homes of the six animals, in the order of the train's stops. */
const home = (word: string) => words(word, 15, -5, { size: 42 });
clip('texbrilou1copy', {
  pages: [
    ['toy1', home('Nest')],
    ['toy2', home('Stable')],
    ['toy3', home('Coop')],
    ['toy4', home('Den')],
    ['toy5', home('Shed')],
    ['toy6', home('Kennel')],
  ],
  layers: [pages, part('textbox', 11.1, 3.2, { scale: [0.78, 0.801] })],
});
