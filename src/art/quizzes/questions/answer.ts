/** A question that is acted out once it is answered: its picture grows, the animal in it does its act, the picture shrinks. */
import {
  type Answer,
  type Change,
  type Clip,
  clip,
  type Effect,
  type Game,
  moving,
  named,
  type Part,
  part,
  type Quizzes,
  shape,
  standStill,
  stepOf,
  still,
} from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { roundedRectangle } from '../cards/face.ts';

/** The size of a question's picture, about its middle. */
const width = 118;
export const height = 84;

export const outline = roundedRectangle(width, height, 8);

/** Whatever is violet round the edge is the question, as on Liam's card; the answers are orange. */
export const rim = [
  shape(outline, { stroke: { colour: '#FFF6E0', width: 1.2 } }),
  shape(roundedRectangle(width + 2.6, height + 2.6, 9.3), { stroke: { colour: '#A070E6', width: 3.8 } }),
];

/** What an answer's picture shows. */
export interface Scene {
  /** who acts in it: the child of the panel, and what `part` is given for it */
  animal: readonly [child: `overMC${number}`, ...placed: Parameters<typeof part>];
  /** heard on and on while it acts, in place of its call */
  pecking?: Effect;
}

export const acting = ({ animal: [child, ...placed] }: Scene) => named({ [child]: part(...placed) });

/** The animal has finished its act: the question goes on to its end. */
export function goAhead(game: Game): void {
  stepOf<'Level4' | 'Level8'>(game)?.child('quest').playFrom('goAhd');
}

interface Question {
  frames: number;
  questMC: Part;
  /** how the picture has grown by frame 19, and shrunk by the last one */
  grown: Change;
  shrunk: Change;
  answers: Quizzes['answers'];
  scenes: Readonly<Record<Answer, Scene>>;
}

type QuestionName = 'foodtesticon' | 'Symbol26_1';

export function actedQuestion(name: QuestionName, { frames, questMC, grown, shrunk, answers, scenes }: Question): void {
  clip(name, {
    frames,
    labels: { goAhd: 30, b1: 31 },
    layers: named({ questMC: moving(questMC, { 19: grown, 39: still, [frames - 1]: shrunk }) }),
    scripts: {
      0: standStill,
      29: (self, game) => {
        self.stop();
        const panel = self.child('questMC');
        const answer = panel.currentLabel as Answer;
        const { animal, pecking, call } = { ...scenes[answer], ...answers[answer] } as Scene & { call: Effect };
        (panel.find(animal[0]) as Clip).playFrom(1);
        // the bird sang when its card was put down; now it pecks until its own clip stops that
        if (pecking) game.stopEffect(call);
        game.playEffect(pecking ?? call, pecking !== undefined);
      },
      [frames - 1]: finish((game) => {
        for (const { call } of Object.values(answers)) game.stopEffect(call);
        game.test2Done();
      }),
    },
  });
}
