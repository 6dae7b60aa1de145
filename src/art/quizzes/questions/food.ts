/** Rilou's questions: a food, and then the animal that eats it. */
import { type Clip, centred, clip, masked, maskShape, moving, type Part, part, quizzes } from '../../../library/index.ts';
import { again, everyFrame } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { actedQuestion, acting, outline, rim, type Scene } from './answer.ts';

/** Where the origin of a meal's drawings lies in the picture, and their scale. */
interface View {
  x: number;
  y: number;
  scale: number;
}

interface Meal extends Scene {
  /** the animal's clip has the same food in the same place, unless that stands `beside` it */
  food: Part;
  beside?: Readonly<Record<string, Part>>;
  /** the question shows the food large; its answer has room for both */
  near: View;
  wide: View;
}

const meals: Readonly<Record<keyof typeof quizzes.rilou.answers, Meal>> = {
  ans1: {
    animal: ['overMC5', 'birdcopy'],
    pecking: 'birdEat',
    food: part('feederWithFeathers'),
    beside: { feeder: part('feederWithFeathers') },
    near: { x: 95, y: 42, scale: 0.95 },
    wide: { x: 24, y: 4, scale: 0.52 },
  },
  ans2: {
    animal: ['overMC2', 'Rabbiteat'],
    food: part('carrotOnGrass'),
    near: { x: 51, y: -24, scale: 0.92 },
    wide: { x: 24, y: 2, scale: 0.58 },
  },
  ans3: {
    animal: ['overMC1', 'doogeat'],
    food: part('dogFood'),
    near: { x: 78, y: -20, scale: 0.86 },
    wide: { x: 22, y: 1, scale: 0.58 },
  },
  ans4: {
    animal: ['overMC4', 'catcopy'],
    food: part('Symbol118'),
    near: { x: 62, y: -21, scale: 0.9 },
    wide: { x: 21, y: 0, scale: 0.6 },
  },
  ans5: {
    animal: ['overMC3', 'hamstercopy'],
    food: part('Symbol119'),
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

/** Each question has a frame, and after them all each answer as many as it needs. */
const scenes = Object.entries<Meal>(meals).map(([answer, meal], index, { length }) => {
  const answered = length + index * (widening + 1);
  const eaten = { ...acting(meal), ...meal.beside };
  return { ...meal, answer, eaten, asked: index, answered, widened: answered + widening };
});

clip('foodtestpanal', {
  frames: scenes.length * (widening + 2),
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
  answers: quizzes.rilou.answers,
  scenes: meals,
});
