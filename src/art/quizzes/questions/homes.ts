/** Jas's questions: a home, and then the animal that lives there. */
import { centred, clip, masked, maskShape, type Part, pages, part, questionOf, quizzes } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { scaledTo } from '../cards/face.ts';
import { actedQuestion, acting, height, outline, rim, type Scene } from './answer.ts';

interface Home extends Scene {
  picture: Part;
  /** what lies in front of the animal's feet */
  foreground?: Part[];
}

const view = (id: `BG_00${1 | 3 | 7 | 8 | 9}`) => centred(id, 0, 0, { scale: 0.35 });

/** In the order of their frames. */
const homes: Readonly<Record<keyof typeof quizzes.jas.answers, Home>> = {
  ans2: {
    animal: ['overMC1', 'PolarBearcopy', 6, 5, { scale: 0.92 }],
    picture: view('BG_003'),
    foreground: [centred('Bitmap74', 0, 38, { scale: 0.25 })],
  },
  ans4: {
    animal: ['overMC2', 'Camelcopy', 9, 4, { scale: 0.92 }],
    picture: view('BG_001'),
    foreground: [centred('Bitmap75', 0, 36, { scale: 0.25 })],
  },
  ans3: { animal: ['overMC3', 'gorillacopy', 3, 6, { scale: 0.92 }], picture: view('BG_007') },
  ans1: { animal: ['overMC4', 'squirrelcopy', 25.5, 11, { scale: 0.76 }], picture: view('BG_008') },
  ans5: { animal: ['overMC5', 'owlcopy', 7, 4.4, { scale: 0.817 }], picture: view('BG_009') },
};

const frame = maskShape(outline);

/** A still of an animal in its home, as large as the window of a card. */
export function atHome(answer: keyof typeof homes): Part[] {
  const { picture, animal, foreground = [] } = homes[answer];
  // The child's name is dropped; what remains are the arguments of `part`.
  const [, ...placed] = animal;
  const still = part(...placed).by(0, 0, { pose: 0 });
  // Front to back, and all with one shift and one scale, so that the pieces still fit together:
  // for ans1 the shift is -25.5, and 120 / 84 makes everything about 1.43 times as large.
  return [...foreground, still, picture].map((one) => scaledTo(one, -still.transform.x, 0, 120 / height));
}

/**
 * Object.entries keeps the order in which the homes are written, so the pages below run ans2,
 * ans4, ans3, ans1, ans5, first as questions and then as answers.
 */
const rows = Object.entries(homes) as [keyof typeof homes, Home][];

// A question and its answer use the same picture and mask, so the home doesn't move when the
// animal appears. Only the answer pages hold the named animal.
clip('fdfgrakitobg', {
  pages: [
    ...rows.map(([answer, { picture }]) => [questionOf(answer), masked(frame, picture)] as const),
    ...rows.map(([answer, home]) => [answer, masked(frame, home.foreground ?? [], acting(home), home.picture)] as const),
  ],
  layers: [rim, pages],
  scripts: { 0: finish() },
});

// The panel has to be on an answer's page by frame 29: the script there looks up the scene by the
// panel's current label and plays the animal it finds on that page.
actedQuestion('Symbol26_1', {
  frames: 60,
  questMC: part('fdfgrakitobg', 64, 51, { scale: 1.18 }),
  grown: { scale: 2.75 },
  shrunk: { scale: 1.18 },
  answers: quizzes.jas.answers,
  scenes: homes,
});
