/** Jas on the floor, turned to the left, her legs tucked to the side and her hands in her lap. */
import { type ClipName, type FigureChanges, figure, Part, part, pictures, poses } from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import { type Expression, head, onFace } from './head.ts';

const PIXEL = { scale: 0.3 } as const;

// Each has its joint at the origin, and limbs point down.
pictures({
  // her top: with both arms at rest, without arms, in prayer, bending
  Symbol22_1: ['_131', -44, -82, PIXEL],
  Symbol24_1: ['_139', -33, -82, PIXEL],
  Symbol27: ['_146', -33, -82, PIXEL],
  zorvabodycopy: ['_151', -40, -82, { scale: 0.215 }],
  // upper arms
  zorvahandcopy: ['_138', -18.5, -10.3, { scale: 0.34 }],
  zorvahand: ['_143', -18.5, -10, { scale: 0.45 }],
  // forearms: the usual one, lifted, praying, clapping
  zorvahand1: ['_142', -14.6, -9, PIXEL],
  zorvahand1copy: ['_150', -15.3, -9, PIXEL],
  zorvahand1copy2: ['_144', -13.4, -9, PIXEL],
  girlhandcopy: ['_137', -7.5, -7, PIXEL],
});

export const HAND = { resting: 0, open: 1, cupped: 2, pointing: 3, praying: 6 } as const;
poses('zorvapam', 7, {
  [HAND.resting]: part('_141', -12, -2.5, PIXEL),
  [HAND.open]: part('_140', 0, 0, { scale: 0.25, about: [49, 107], turn: 180, flip: true }),
  [HAND.cupped]: part('_136', -13, -2.5, PIXEL),
  [HAND.pointing]: part('_149', -12, -2.5, PIXEL),
  [HAND.praying]: part('_145', -10.5, -2.5, PIXEL),
});

/** A folded leg, by its knee. */
poses('B_leg1copy2', 3, { 1: part('_153', -13, -70, { scale: 0.48 }) });

/** How far her head is from where it is when she stands. */
const HEAD = [9, 1] as const;

const arms = {
  nearHand: part('zorvapam', 17, 60, { turn: 48, pose: HAND.resting }),
  farHand: part('zorvapam', -24, 66.5, { turn: -14, flip: true, pose: HAND.resting }),
  nearForearm: part('zorvahand1', 37, 41, { turn: 46.5 }),
  farForearm: part('zorvahand1', -29, 39.5, { turn: -10.5 }),
  nearUpperArm: part('zorvahandcopy', 28, 13, { turn: -17.8 }),
  farUpperArm: part('zorvahand', -16, 13, { turn: 26.1 }),
};
const body = part('Symbol24_1', 6, 62);

export const shadow = part('shadow000_1', 6, 113, { scale: 1.15, flip: true });

/** Her rest pose, front to back. */
export const seated = (expression: Expression) =>
  figure(
    {
      nearHand: arms.nearHand,
      farHand: arms.farHand,
      nearForearm: arms.nearForearm,
      farForearm: arms.farForearm,
      ...head(...HEAD, expression),
      nearUpperArm: arms.nearUpperArm,
      body,
      farUpperArm: arms.farUpperArm,
      skirt: part('_154', 6, 108, { scale: [0.32, 0.5], about: [194, 116] }),
      nearLeg: part('B_leg1copy2', -12, 113, { turn: 2, pose: 1 }),
      farLeg: part('B_leg1copy2', -43, 102, { scale: [1.5, 0.95], turn: 1, pose: 1 }),
      backHair: part('zorvahairb', 5.4 + HEAD[0], -56.1 + HEAD[1]),
    },
    { ...onFace, face: 'body', nearHand: 'body', farHand: 'body' },
  );

type Seated = ReturnType<typeof seated>;
export type Acting = FigureChanges<Seated['parts']>;

/** The same where her arms don't move: they are part of her body's picture. */
export const handsInLap = (expression: Expression) =>
  seated(expression)
    .without(...(Object.keys(arms) as (keyof typeof arms)[]))
    .with({ body: part('Symbol22_1', 6, 62) });

/** Other drawings for some of her parts. */
export type Drawings = Partial<Record<keyof Seated['parts'], ClipName>>;

/** Her layers while she acts: the keys say where her hands are, and her arms follow. With `elbows` below 1 she keeps them closer to her body. */
export function acting(expression: Expression, changes: Acting, drawings: Drawings = {}, elbows = 1) {
  const her = seated(expression);
  const redrawn = Object.entries(drawings).map(([name, symbol]) => {
    const { state } = her.parts[name as keyof Drawings];
    return [name, new Part(part(symbol).instance, state)];
  });
  const dressed = her.with(Object.fromEntries(redrawn) as Seated['parts']);
  const layers = dressed.smooth(changes);
  const arm = (side: 'near' | 'far', right: number) =>
    new Arm({
      body,
      upperArm: dressed.parts[`${side}UpperArm`],
      forearm: dressed.parts[`${side}Forearm`],
      hand: dressed.parts[`${side}Hand`],
      elbow: [right * elbows, 1, 0.5],
    }).following(layers[`${side}Hand`], layers.body);
  const [near, far] = [arm('near', 1), arm('far', -1)];
  return {
    ...layers,
    nearUpperArm: near.upperArm,
    nearForearm: near.forearm,
    farUpperArm: far.upperArm,
    farForearm: far.forearm,
  };
}
