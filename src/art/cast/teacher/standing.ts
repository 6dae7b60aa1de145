/** The teacher on her feet. She is built as when she sits, with the floor at `feet`. */
import { bone, type ClipName, type Keys, type Layer, type Part, part, pictures } from '../../../library/index.ts';
import { type Hand, type Performance, rigged } from './rig.ts';

export const feet = 232;

// her body without arms and legs
for (const name of ['Symbol35___', 'Symbol35____1', 'Symbol46'] as const)
  pictures({ [name]: ['_194', -63.3, -347, { scale: 0.38 }] });
pictures({
  shadowbbbb: ['_7', -63, -16.4, { scale: [0.354, 0.438] }],
});

export const atHerSide: Hand = [45.6, 55.6, 2, 'resting'];

/** A leg hangs from this height, under her skirt. */
const knee = 128;
const leg = (x: number) => part('teacherLeg', x, knee, { scale: 0.4, about: [40, 25], flip: x > 0 });

/** The keyframes of a leg that is lifted into her skirt, and swung clockwise. */
export const legAt = (lifted: number, turn = 0) => ({ y: knee - lifted, turn });

interface OnHerFeet extends Performance {
  legs?: readonly [left: Keys, right: Keys];
}

/** Her limbs and her head round a body. */
export function limbsRound(body: Part, frames: number, { legs = [{}, {}], ...performance }: OnHerFeet) {
  const { left = { 0: atHerSide }, right = { 0: atHerSide } } = performance;
  const her = rigged(frames, { ...performance, left, right }, body, {
    leftLeg: [leg(-14), legs[0], 'body'],
    rightLeg: [leg(14), legs[1], 'body'],
  });
  return { ...her, legs: ['leftLeg', 'rightLeg'].map((name) => bone(name, her.layer(name))) };
}

/** She stands and performs, front to back. */
export function standing(frames: number, performance: OnHerFeet, body: ClipName = 'Symbol35____1'): Layer[] {
  const { front, layer, legs } = limbsRound(part(body, 0, feet), frames, performance);
  return [...front, layer('body'), ...legs, layer('hair')];
}
