/** How to play: a board, laced with rope into a wooden frame, and beside it Rilou, who shows it. */
import { clip, named, part, pictures, words } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

pictures({ Symbol2: ['inst', -217.6, -35.3, { scale: 0.98 }] });

/** One thing to know each, with some space between. */
const paragraphs = [
  'Rilou and her friends think in little pictures.|Look into the thought bubble:|it shows what they need next.',
  'Press that thing to pick it up, and then press|the friend or the place that it is for.|Sometimes a small hand shows you the way.',
  'In a quiz, listen first. Then press the right card,|or carry it to the big picture in the middle.|It is quite all right to be wrong: just have another go.',
];

clip('InstructionScreen', {
  layers: [
    linkBar(),
    part('howToPlayRilou', 76, 292.8, { scale: 0.552 }),
    part('Symbol2', 431, 86, { inStep: 0 }),
    paragraphs.map((text, index) => words(text, 430, 160 + index * 82, { size: 21, spacing: 25, cached: true })),
    words('Have lots of fun!', 430, 384, { size: 24, colour: '#E0508A', cached: true }),
    named({ BtnBack: part('Symbol159_1', 725.1, 111.1) }),
    part('lacedBoard', 0, 0, { cached: true }),
    part('welcomePark', 0, 0, { cached: true }),
  ],
});
