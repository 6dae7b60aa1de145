/** How to play: a board, laced with rope into a wooden frame, and beside it Rilou, who shows it. */
import { clip, named, part, pictures, words } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

pictures({ Symbol2: ['inst', -217.6, -35.3, { scale: 0.98 }] });

const lines = [
  'Rilou and her friends think in little pictures.',
  'Look into the thought bubble: it shows what they',
  'need next. Press that thing to pick it up, and then',
  'press the friend or the place that it is for.',
  'A small hand shows you the way when you are stuck.',
  'In a quiz, listen first. Then press the right card,',
  'or carry it to the big picture in the middle. It is',
  'quite all right to be wrong: just have another go.',
  'Have lots of fun!',
];

clip('InstructionScreen', {
  layers: [
    linkBar(),
    part('howToPlayRilou', 76, 292.8, { scale: 0.552 }),
    part('Symbol2', 431, 103, { inStep: 0 }),
    words(lines.join('|'), 426.3, 272.2, { size: 21, spacing: 28.34, colour: '#000000', cached: true }),
    named({ BtnBack: part('Symbol159_1', 725.1, 111.1) }),
    part('lacedBoard', 0, 0, { cached: true }),
    part('jgui', -8, -4.8, { scale: 1.02, cached: true }),
  ],
});
