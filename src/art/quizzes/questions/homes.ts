/** Jas's questions: a home, and then the animal that lives there. */
import {
  type ClipName,
  centred,
  clip,
  type LabelOf,
  masked,
  maskShape,
  named,
  type Part,
  type PartOptions,
  pages,
  part,
} from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { scaledTo } from '../cards/face.ts';
import { actedQuestion, height, outline, rim } from './answer.ts';

type Answer = Extract<LabelOf<'fdfgrakitobg'>, `ans${number}`>;

interface Home {
  picture: Part;
  animal: readonly [symbol: ClipName, x: number, y: number, options?: PartOptions];
  /** what lies in front of the animal's feet */
  foreground?: Part[];
}

const view = (id: `BG_00${1 | 3 | 7 | 8 | 9}`) => centred(id, 0, 0, { scale: 0.35 });

const homes: Readonly<Record<Answer, Home>> = {
  ans1: { picture: view('BG_008'), animal: ['squirrelcopy', 25.5, 11, { scale: 0.76 }] },
  ans2: {
    picture: view('BG_003'),
    animal: ['PolarBearcopy', 6, 5, { scale: 0.92 }],
    foreground: [centred('Bitmap74', 0, 38, { scale: 0.25 })],
  },
  ans3: { picture: view('BG_007'), animal: ['gorillacopy', 3, 6, { scale: 0.92 }] },
  ans4: {
    picture: view('BG_001'),
    animal: ['Camelcopy', 9, 4, { scale: 0.92 }],
    foreground: [centred('Bitmap75', 0, 36, { scale: 0.25 })],
  },
  ans5: { picture: view('BG_009'), animal: ['owlcopy', 7, 4.4, { scale: 0.817 }] },
};

const frame = maskShape(outline);

const empty = (answer: Answer) => masked(frame, homes[answer].picture);

function inhabited(answer: Answer, child: string) {
  const { picture, animal, foreground = [] } = homes[answer];
  return [answer, masked(frame, foreground, named({ [child]: part(...animal) }), picture)] as const;
}

/** A still of an animal in its home, as large as the window of a card. */
export function atHome(answer: Answer): Part[] {
  const { picture, animal, foreground = [] } = homes[answer];
  const [symbol, x, y, options] = animal;
  return [...foreground, part(symbol, x, y, { ...options, pose: 0 }), picture].map((one) => scaledTo(one, -x, 0, 120 / height));
}

clip('fdfgrakitobg', {
  pages: [
    ['quest2', empty('ans2')],
    ['quest4', empty('ans4')],
    ['quest3', empty('ans3')],
    ['quest1', empty('ans1')],
    ['quest5', empty('ans5')],
    inhabited('ans2', 'overMC1'),
    inhabited('ans4', 'overMC2'),
    inhabited('ans3', 'overMC3'),
    inhabited('ans1', 'overMC4'),
    inhabited('ans5', 'overMC5'),
  ],
  layers: [rim, pages],
  scripts: { 0: finish() },
});

actedQuestion('Symbol26_1', {
  frames: 60,
  questMC: part('fdfgrakitobg', 64, 51, { scale: 1.18 }),
  grown: { scale: 2.75 },
  shrunk: { scale: 1.18 },
  acts: {
    ans1: ['overMC4', 'squirrel'],
    ans2: ['overMC1', 'bear'],
    ans3: ['overMC3', 'gorilla'],
    ans4: ['overMC2', 'camel'],
    ans5: ['overMC5', 'owl'],
  },
});
