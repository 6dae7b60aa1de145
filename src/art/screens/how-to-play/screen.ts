/** How to play: a board, laced with rope into a wooden frame, and beside it Rilou, who shows it. */
import { clip, named, part, pictures, shape, words } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

pictures({ Symbol2: ['inst', -217.6, -35.3, { scale: 0.98 }] });

/** One thing to know each, with some space between. */
const paragraphs = [
  'Rilou and her friends think in little pictures.|Look into the thought bubble:|it shows what they need next.',
  'Press that thing to pick it up, and then press|the friend or the place that it is for.|Sometimes a small hand shows you the way.',
  'In a quiz, listen first. Then press the right card,|or carry it to the big picture in the middle.|It is quite all right to be wrong: just have another go.',
];

/** The title's own board, tied to the upper bar. */
const titleBoard = shape(
  'M-146-27Q0-33 146-27Q158-26 158-14Q161 1 158 16Q158 28 146 29Q0 34-146 29Q-158 28-158 16Q-161 1-158-14Q-158-26-146-27Z',
  {
    fill: {
      linear: [0, -30, 0, 30],
      stops: [
        [0, '#FFF6DF'],
        [1, '#F8D49B'],
      ],
    },
    stroke: { colour: '#B9683A', width: 5 },
  },
  431,
  82,
);

clip('InstructionScreen', {
  layers: [
    linkBar(),
    part('howToPlayRilou', 76, 292.8, { scale: 0.552 }),
    part('Symbol2', 431, 83.5, { scale: 0.94 }),
    titleBoard,
    paragraphs.map((text, index) => words(text, 430, 163 + index * 80.5, { size: 21, spacing: 24.5 })),
    words('Have lots of fun!', 430, 382, { size: 24, colour: '#E0508A' }),
    named({ BtnBack: part('Symbol159_1', 725.1, 111.1) }),
    part('lacedBoard', 0, 0),
    part('welcomePark', 0, 0),
  ],
});
