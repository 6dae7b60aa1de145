/** Jas standing without her camera, as in class and in the quizzes. */
import { clip, figure, part, rest } from '../../../library/index.ts';
import { type Expression, head, onFace, smiling } from './head.ts';

export const standing = (expression: Expression) =>
  figure(
    { ...head(0, 0, expression), body: part('Symbol37___1', -4.7, 150.1), backHair: part('jbackhair01_1', 5.4, -56.1) },
    { ...onFace, face: 'body' },
  );

/** A loop in which she breathes and her head leans so far and back. */
export function swaying(her: ReturnType<typeof standing>, frames: number, turn: number) {
  const middle = Math.floor(frames / 2) - 1;
  return {
    frames,
    layers: her.smooth({
      face: { [middle]: { turn }, [frames - 1]: rest },
      body: { [middle]: { scale: [1, 1.012] }, [frames - 1]: rest },
    }),
  };
}

clip('J_normal04', swaying(standing(smiling), 26, 3.7));
