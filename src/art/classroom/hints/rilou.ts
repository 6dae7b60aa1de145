/**
 * Rilou's thought bubble, mirrored at the door and plain on the rug. What she asks for stands alone in a white cloud;
 * a daydream, which asks for nothing, is a scene that fills it with colour.
 */
import { centred, clip, moving, part, rectangle, shape } from '../../../library/index.ts';
import { toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { givenTo, hintPicture, open, sky } from '../../shared/bubbles/cloud.ts';
import { hintBubble } from '../../shared/bubbles/thought.ts';
import { lerp } from '../../shared/geometry.ts';
import { toAndFro } from '../../shared/motions.ts';
import { portraitOf, rug, testPaper } from './cloud.ts';

const star = (x: number, y: number, scale: number) =>
  shape('M0-8Q1.2-1.2 8 0Q1.2 1.2 0 8Q-1.2 1.2-8 0Q-1.2-1.2 0-8Z', '#FFF3B0', x, y, { scale });
const swelling = (from: number, to: number) => toAndFro(24, (amount) => ({ scale: lerp(from, to, amount) }));

/** The twinkling ground of a daydream. */
clip('daydream', {
  frames: 24,
  layers: [
    moving(star(-56, -22, 1), swelling(1.3, 0.6)),
    moving(star(60, 16, 1), swelling(1.2, 0.5)),
    moving(star(48, -28, 1), swelling(0.5, 1.2)),
    moving(star(-58, 22, 1), swelling(0.4, 1)),
    shape(rectangle(-90, -62, 180, 124), {
      radial: [0, 0, 0, 0, 0, 90],
      stops: [
        [0.2, '#E4D4FF'],
        [1, '#9A7FE6'],
      ],
    }),
  ],
});
const daydream = part('daydream');

const turtle = centred('Bitmap30', 0, 0, { scale: 1.04, flip: true });
const cowOnMeadow = [toyAnimal('cow1', -4, 12, 72, true), centred('Bitmap31copy', 0, 0, { scale: 0.42 })];
/** It twirls on her finger. */
const bookInHand = [
  part('feffe', 0, -10, { scale: 1.35 }),
  part('bpaw', 15, 44, { scale: 1.1, turn: 170, about: [-2, -13], pose: 15 }),
  part('bhand', 15, 42, { scale: 1.1, turn: 160, about: [0, 20] }),
];

const herself = portraitOf('Bitmap35copy', true);
const hint = hintPicture(
  'hint01thinkingrilous02',
  [
    ['h_baby1', portraitOf('Bitmap29'), rug],
    ['h_Dturtle', turtle.by(0, -6, { scale: 0.9 }), rug],
    ['h_Dturtle1', turtle],
    ['think1', cowOnMeadow],
    ['h_Dcow', givenTo(herself, toyAnimal('cow1', 0, -1, 100), -1), sky],
    ['think2', centred('Bitmap32', 0, -2, { scale: 0.76 }), daydream],
    ['h_Delephant', givenTo(herself, toyAnimal('Elephantpuzz', 0, 0, 115, true), -1)],
    ['think_book', bookInHand, daydream],
    ['h_Dbook', part('feffe', 0, 0, { scale: 1.85, pose: 0 })],
    [''],
    ['h_testPaper', testPaper],
    [''],
    [''],
    ['', centred('Bitmap33copy2', 0, 0, { scale: 0.7 })],
  ],
  // at the door it rises on the side away from Liam
  { atDoor: ['rilouThoughtAtDoor', 8, 16, { flip: true }] },
);
hintBubble('hintrilouste02', hint, open, 'actHintH');
