/** Jas on the floor, turned to the left, her legs tucked to the side and her hands in her lap. */
import { type FigureChanges, figure, part, pictures, poses } from '../../../library/index.ts';
import { type Expression, head } from './head.ts';
import { type Drawings, glue, hand, jointed, pixel, redrawn } from './rig.ts';

// Each has its waist at the origin.
pictures({
  // her top: with both arms at rest, without arms, in prayer, bending
  Symbol22_1: ['_131', -44, -82, pixel],
  Symbol24_1: ['_139', -33, -82, pixel],
  Symbol27: ['_146', -33, -82, pixel],
  zorvabodycopy: ['_151', -40, -82, { scale: 0.215 }],
});

/** A folded leg, by its knee. */
poses('B_leg1copy2', 3, { 1: part('_153', -13, -70, { scale: 0.48, cached: true }) });

/** How far her head is from where it is when she stands. */
export const headShift = [9, 1] as const;

export const shadow = part('shadow000_1', 6, 113, { scale: 1.15, flip: true });

/** Her rest pose, front to back. */
export const seated = (expression: Expression) =>
  figure(
    {
      nearHand: part('zorvapam', 17, 60, { turn: 48, pose: hand.resting }),
      farHand: part('zorvapam', -24, 66.5, { turn: -14, flip: true, pose: hand.resting }),
      nearForearm: part('zorvahand1', 37, 41, { turn: 46.5 }),
      farForearm: part('zorvahand1', -29, 39.5, { turn: -10.5 }),
      ...head(...headShift, expression),
      nearUpperArm: part('zorvahandcopy', 28, 13, { turn: -17.8 }),
      body: part('Symbol24_1', 6, 62),
      farUpperArm: part('zorvahand', -16, 13, { turn: 26.1 }),
      skirt: part('_154', 6, 108, { scale: [0.32, 0.5], about: [194, 116] }),
      nearLeg: part('B_leg1copy2', -12, 113, { turn: 2, pose: 1 }),
      farLeg: part('B_leg1copy2', -43, 102, { scale: [1.5, 0.95], turn: 1, pose: 1 }),
      backHair: part('zorvahairb', 5.4 + headShift[0], -56.1 + headShift[1]),
    },
    glue,
  );

type Seated = ReturnType<typeof seated>;
export type Acting = FigureChanges<Seated['parts']>;

/** Her layers while she acts on the floor. */
export const acting = (expression: Expression, changes: Acting, drawings: Drawings<Seated['parts']> = {}, elbows = 1) =>
  jointed(redrawn(seated(expression), drawings), changes, elbows);
