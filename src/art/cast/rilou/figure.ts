/** Rilou seen from the front: her rest pose, and her arms, which follow her hands. Her clips are changes from this. */

import {
  bone,
  type ClipName,
  type FigureChanges,
  figure,
  gone,
  type Keys,
  type Layer,
  type Pair,
  type Part,
  type PartOptions,
  type Placement,
  part,
  rest,
  still,
  type Transform,
} from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import { driven, transformAt } from '../../shared/driven.ts';

export type Eyes = Extract<ClipName, `${'R' | 'r'}ilou${string}`>;

/** Her head without the buns, which `trailing` adds. */
const head = {
  eyes: part('Rilou1Eyefrontblink', 4.3, -56.9, { scale: 1.387 }),
  mouth: part('Babymouth01_1', -1.9, -4.3, { scale: 0.966, pose: 1 }),
  face: bone('head', part('Babyface1_1', 0, -81.5, { scale: 0.966, pose: 8 })),
};
const onTheFace = { eyes: 'face', mouth: 'face' } as const;

/** The weights of her head's latest transforms, newest first, in that of her buns: they lag and overshoot. */
const swing = [0.1, 0.4, 0.5, 0.25, -0.05, -0.2];

/** A layer as it stood so many frames earlier: in a loop that may be in the pass before, otherwise it has been still. */
function earlier(layer: Layer, frame: number, age: number, loops: boolean): Transform | undefined {
  const { lastFrame } = layer;
  return transformAt(layer, loops ? lastFrame && (frame - age + lastFrame) % lastFrame : Math.max(0, frame - age));
}

/** Her buns, which trail behind her head. */
function trailing(face: Layer, loops = true): Layer {
  const buns = part('rilouBuns');
  bone('head', face, buns);
  return driven(buns, [face], (frame) => {
    const heads = swing.map((_, age) => earlier(face, frame, age, loops));
    const mean = (name: Exclude<keyof Transform, 'matrix'>) =>
      swing.reduce((sum, weight, age) => sum + weight * (heads[age]?.[name] ?? 0), 0);
    return buns.at(mean('x'), mean('y'), {
      scale: [mean('scaleX'), mean('scaleY')],
      skew: [mean('skewX'), mean('skewY')],
      about: [mean('regX'), mean('regY')],
    });
  });
}

const armsDown = figure({ ...head, body: bone('body', part('Symbol26', 0.8, 255.2)) }, onTheFace);

/** She stands with her arms down, front to back; arms and body are one picture. `look` gives her other eyes, or another mouth. */
export function standing(changes: FigureChanges<typeof armsDown.parts>, look: Partial<typeof head> = {}): Layer[] {
  const { eyes, mouth, face, body } = armsDown.with(look as typeof head).smooth(changes);
  return [eyes, mouth, face, trailing(face), body];
}

/** In the clip of her hands. */
export const wrist: Pair = [6.2, -14.2];

/** A hand by the place of its wrist. */
export function hand(x: number, y: number, pose: number, placement: Placement = {}): Part {
  return part('c_finger', x, y, { about: wrist, pose, ...placement });
}

/** Her hands, hanging. */
export const hanging = { leftHand: hand(-57, 118.1, 0, { flip: true }), rightHand: hand(55.3, 112.9, 0) };

const armless = bone('body', part('Symbol28', 0.7, 255.4));

/** She stands with free hands and whatever they handle, front to back. `withArms` adds the arms. */
export function handling<Things extends typeof hanging>(
  things: Things,
  glue: { readonly [Name in keyof Things & string]?: keyof Things & string } = {},
) {
  return figure({ ...things, ...head, body: armless }, { ...onTheFace, ...glue } as typeof onTheFace);
}

const forearm = (x: number, y: number, flip: boolean) => part('handwww', x, y, { about: [1.1, -16.8], pose: 1, flip });

// Her elbows point outwards, down, and towards us, so that a bent arm looks short and stays close to her.
const leftArm = new Arm({
  body: armless,
  upperArm: part('babyhand02copy', -34, 31, { about: [9.7, -27.9] }),
  forearm: forearm(-47.6, 80.5, false),
  hand: hand(-37.5, 113.5, 0),
  elbow: [-1, 1.8, 0.9],
});
const rightArm = new Arm({
  body: armless,
  upperArm: part('Babyhand01copy', 35.3, 36.8, { about: [-8, -25.7] }),
  forearm: forearm(48.5, 81.6, true),
  hand: hand(38.4, 114.6, 0),
  elbow: [1, 1.8, 0.9],
});

type Body = Record<'leftHand' | 'rightHand' | 'eyes' | 'mouth' | 'face' | 'body', Layer>;
type Arms = Record<'leftForearm' | 'rightForearm' | 'buns' | 'leftUpperArm' | 'rightUpperArm', Layer>;

/** Her layers, once she has arms. */
export type WithArms = Body & Arms;

/** The figure with its arms and buns, front to back: hands, forearms, head, buns, upper arms, body. */
export function withArms<Her extends Body>(her: Her): Her & Arms {
  const { eyes, mouth, face, body, ...inFront } = her;
  const left = leftArm.following(her.leftHand, body);
  const right = rightArm.following(her.rightHand, body);
  return {
    ...inFront,
    leftForearm: left.forearm,
    rightForearm: right.forearm,
    eyes,
    mouth,
    face,
    buns: trailing(face),
    rightUpperArm: right.upperArm,
    leftUpperArm: left.upperArm,
    body,
  } as unknown as Her & Arms;
}

/** Her eyes, with another look. */
export const eyes = (look: Eyes, placement: PartOptions = {}): { eyes: Part } => ({
  eyes: part(look, 4.3, -56.9, { scale: 1.387, ...placement }),
});
/** Her mouth, in another pose. */
export const mouth = (pose: number): { mouth: Part } => ({ mouth: part('Babymouth01_1', -1.9, -4.3, { scale: 0.966, pose }) });

/** Her mouth while she speaks: it takes the place of the resting one from a frame until another. */
export const lips = { lips: part('Babymouth01lipsyn', -1.6, -4.6, { inStep: 0 }) };
export const speaking = (from: number, until: number): { mouth: Keys; lips: Keys } => ({
  mouth: { [from]: gone, [until]: rest },
  lips: { 0: gone, [from]: still, [until]: gone },
});
