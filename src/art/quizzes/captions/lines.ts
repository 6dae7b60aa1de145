/** What is said in the quizzes, a frame a line. Every bubble stands over the speaker's head, its tail under the clip's origin. */
import {
  type ClipName,
  clip,
  type Layers,
  type Pair,
  part,
  pictures,
  type Quizzes,
  quizzes,
  words,
} from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

pictures({ textbox_test_001: ['_304', -120.8, -62, { scale: 0.606 }] });

/** The unstretched bubble: its size without the tail, the tip of the tail, and how far above that its middle lies. */
const [bubbleWidth, bubbleHeight, bubbleTip, bubbleMiddle] = [241, 99, [3.4, 58], 68] as const;

/** Words in a bubble of some width and height, which is stretched upwards from the tip of its tail. */
function says(text: string, size: number, [width, height]: Pair, tip: number): Layers {
  return [
    words(text, 0, tip - (bubbleMiddle * height) / bubbleHeight, { size }),
    part('textbox_test_001', 0, tip, { about: bubbleTip, scale: [width / bubbleWidth, height / bubbleHeight] }),
  ];
}

const exclaims = (text: string, width: number) => says(text, 42, [width, 82], 46);
const asks = (text: string) => says(text, 38, [346, 130], 84);
const introduces = (text: string) => says(text, 34, [322, 160], 84);

/** Praise, replies and introductions, in the order of their frames. */
const lines = {
  wrong: ['wrong', exclaims('Uh-oh', 176)],
  superb: ['superb', exclaims('Superb', 196)],
  no: ['no', exclaims('No', 140)],
  comeOn: ['common', says('Come on!', 50, [276, 100], 72)],
  products: ['', introduces('What do animals|give us?|Let’s find out!')],
  food: ['', introduces('Let’s feed|the animals!|Who eats what?')],
  homes: ['', introduces('Every animal|has a home.|Who lives where?')],
  correct: ['correct', exclaims('Correct', 200)],
  awesome: ['awesome', exclaims('Awesome', 232)],
} as const;

export type Line = keyof typeof lines;

/** On both sheets the lines follow the three frames of the odd-one-out questions. */
export const frameOfLine = (line: Line) => 3 + Object.keys(lines).indexOf(line);

/** The speaking clips choose a frame of it by `pose`. */
clip('TESTTESTALL', { pages: [[''], [''], [''], ...Object.values(lines)], scripts: { wrong: finish() } });

/** The odd-one-out questions. */
clip('TESTTESTALLcopy', {
  pages: [
    ['liamTest1', asks('Which one is not|a farm animal?')],
    ['babyTest1', asks('Which one is not|a pet animal?')],
    ['jasTest1', asks('Which one is not|a wild animal?')],
    ...Object.values(lines),
  ],
  scripts: { 0: finish() },
});

/** A child's questions, in their order. */
function questions(name: ClipName & `textbox_test_12${string}`, size: number, width: number, { answers }: Quizzes): void {
  const texts = Object.values(answers).map(({ question }) => question);
  clip(name, {
    pages: texts.map((text, index) => [`quest${index + 1}` as 'quest1', says(text, size, [width, 3.5 * size], 58)] as const),
    scripts: { 0: finish() },
  });
}

questions('textbox_test_12', 25, 238, quizzes.rilou);
questions('textbox_test_12liam', 25, 246, quizzes.liam);
questions('textbox_test_12_jas', 27, 286, quizzes.jas);
