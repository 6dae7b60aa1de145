/** Jas standing without her camera, as in class and in the quizzes. */
import { clip, figure, part, rest } from '../../../library/index.ts';
import { type Expression, head, smiling } from './head.ts';
import { glue, hand, jointed } from './rig.ts';

/** Her standing body is drawn a little smaller than her seated one. */
const scale = 0.88;

/** Her rest pose, front to back. */
export const standing = (expression: Expression) =>
  figure(
    {
      nearHand: part('zorvapam', 28.5, 57.2, { scale, turn: -6, pose: hand.resting }),
      farHand: part('zorvapam', -37.9, 57.2, { scale, turn: 6, flip: true, pose: hand.resting }),
      nearForearm: part('zorvahand1', 25.6, 33.2, { scale, turn: -7 }),
      farForearm: part('zorvahand1', -35, 33.2, { scale, turn: 7 }),
      ...head(0, 0, expression),
      nearUpperArm: part('zorvahandcopy', 15.4, 9.3, { scale, turn: -23 }),
      farUpperArm: part('zorvahand', -24.8, 9.3, { scale, turn: 23 }),
      body: part('Symbol62', -4.7, 150.1),
      backHair: part('jbackhair01_1', 5.4, -56.1),
    },
    glue,
  );

/** A loop in which she breathes and her head leans a little and back. */
export const swaying = (her: ReturnType<typeof standing>) => ({
  frames: 26,
  layers: jointed(her, { face: { 12: { turn: 3.7 }, 25: rest }, body: { 12: { scale: [1, 1.012] }, 25: rest } }),
});

clip('J_normal04', swaying(standing(smiling)));
