/** How to play: a board, laced with rope into a wooden frame, and Rilou, who peeps round it. */
import { clip, named, part, pictures, words } from '../../library/index.ts';
import { lacedBoard } from './board.ts';
import { linkBar } from './link-bar.ts';

pictures({ Symbol2: ['inst', -133.2, -21.6, { scale: 0.6 }] });

/**
 * Broken by hand to fit the sheet, and joined with '|', so no line may contain that sign. Nine
 * lines at 28.34 span about 227, from 159 to 386 around the middle at 272.2; a longer text needs a
 * smaller spacing.
 */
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

// The first layer is the front one: Rilou's pieces come before lacedBoard so that she covers its
// edge, and the backdrop 'jgui' is last.
clip('InstructionScreen', {
  layers: [
    linkBar(),
    part('Symbol2', 440.8, 118.3, { inStep: 0 }),
    words(lines.join('|'), 426.3, 272.2, { size: 21, spacing: 28.34, colour: '#000000' }),
    part('Bitmap49_1', 112, 311.8, { scale: 0.5 }),
    part('Rilou1Eyefrontblink', 71, 261.4, { scale: 0.765 }),
    part('Babymouth01_1', 67.6, 290.5, { scale: 0.533, about: [0, 0.1], pose: 7 }),
    part('Babyface1_1', 68.7, 247.8, { scale: 0.533, about: [0, 0.1], pose: 6 }),
    part('nhfj', 19.3, 294.1, { scale: 0.453 }),
    named({ BtnBack: part('Symbol159_1', 725.1, 111.1) }),
    lacedBoard,
    part('jgui', -8, -4.8, { scale: 1.02 }),
  ],
});
