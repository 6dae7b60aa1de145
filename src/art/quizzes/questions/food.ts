/** Rilou's questions: a food, and then the animal that eats it. */
import {
  type Clip,
  centred,
  clip,
  type LabelOf,
  masked,
  maskShape,
  moving,
  named,
  type Part,
  part,
} from '../../../library/index.ts';
import { again, everyFrame } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { actedQuestion, outline, rim } from './answer.ts';

type Answer = Extract<LabelOf<'foodtestpanal'>, `ans${number}`>;

/** Where the origin of a meal's drawings lies in the picture, and their scale. */
interface View {
  x: number;
  y: number;
  scale: number;
}

interface Meal {
  food: Part;
  /** the animal with the same food in the same place */
  eaten: Readonly<Record<string, Part>>;
  /** the question shows the food large; its answer has room for both */
  near: View;
  wide: View;
}

const meals: Readonly<Record<Answer, Meal>> = {
  ans1: {
    food: part('feederWithFeathers'),
    eaten: { ...named({ overMC5: part('birdcopy') }), feeder: part('feederWithFeathers') },
    near: { x: 95, y: 42, scale: 0.95 },
    wide: { x: 24, y: 4, scale: 0.52 },
  },
  ans2: {
    food: part('carrotOnGrass'),
    eaten: named({ overMC2: part('Rabbiteat') }),
    near: { x: 51, y: -24, scale: 0.92 },
    wide: { x: 24, y: 2, scale: 0.58 },
  },
  ans3: {
    food: part('dogFood'),
    eaten: named({ overMC1: part('doogeat') }),
    near: { x: 78, y: -20, scale: 0.86 },
    wide: { x: 22, y: 1, scale: 0.58 },
  },
  ans4: {
    food: part('Symbol118'),
    eaten: named({ overMC4: part('catcopy') }),
    near: { x: 62, y: -21, scale: 0.9 },
    wide: { x: 21, y: 0, scale: 0.6 },
  },
  ans5: {
    food: part('Symbol119'),
    eaten: named({ overMC3: part('hamstercopy') }),
    near: { x: 72, y: -14, scale: 0.8 },
    wide: { x: 22, y: 2, scale: 0.58 },
  },
};

/** The ticks in which the view widens at an answer, while the picture grows, and in which the animal appears. */
const widening = 18;
const appearing = 6;

/** The view on each frame of an answer, for something that fades in. */
const view = (near: View, wide: View, fadesIn: number) => (frame: number) => {
  const left = (1 - frame / widening) ** 2;
  const between = (key: keyof View) => wide[key] + (near[key] - wide[key]) * left;
  return { x: between('x'), y: between('y'), scale: between('scale'), alpha: frame < fadesIn ? frame / fadesIn : 1 };
};

const answers = Object.keys(meals) as Answer[];

/** Each question has a frame, and after them all each answer as many as it needs. */
const scenes = answers.map((answer, index) => {
  const answered = answers.length + index * (widening + 1);
  return { ...meals[answer], answer, asked: index, answered, widened: answered + widening };
});

clip('foodtestpanal', {
  frames: answers.length * (widening + 2),
  labels: Object.fromEntries(
    scenes.flatMap(({ answer, asked, answered }) => [
      [answer.replace('ans', 'quest'), asked],
      [answer, answered],
    ]),
  ),
  layers: [
    rim,
    masked(
      maskShape(outline),
      scenes.map(({ food, eaten, near, wide, asked, answered, widened }) => {
        const seen = (one: Part, first: number, last: number) => one.at(near.x, near.y, { scale: near.scale }).on([first, last]);
        const widens = (fadesIn: number) => again([answered], everyFrame(widening + 1, view(near, wide, fadesIn)));
        return [
          Object.values(eaten).map((one) => moving(seen(one, answered, widened), widens(appearing))),
          // under the animal, until all of it is there
          moving(seen(food, answered, answered + appearing), widens(0)),
          seen(food, asked, asked),
        ];
      }),
    ),
    centred('Bitmap69', 0, 0, { scale: 0.25 }),
  ],
  scripts: {
    0: finish(),
    ...Object.fromEntries(
      scenes.flatMap(({ answered, widened }) => [
        [answered, (self: Clip) => self.play()],
        [widened, finish()],
      ]),
    ),
  },
});

actedQuestion('foodtesticon', {
  frames: 59,
  questMC: part('foodtestpanal', 69.5, 49.8, { scale: 1.14 }),
  grown: { scale: 2.66, ease: 1 },
  shrunk: { scale: 1.14, alpha: 0, ease: -1 },
  acts: {
    ans1: ['overMC5', 'birdEat'],
    ans2: ['overMC2', 'rabbit'],
    ans3: ['overMC1', 'dog'],
    ans4: ['overMC4', 'cat'],
    ans5: ['overMC3', 'hamster'],
  },
});
