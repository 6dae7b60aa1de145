import { expect, test } from 'vitest';
import { figure, type Layer, type Pair, part, type Transform, transformed } from '../../library/index.ts';
import { Arm } from './arm.ts';
import { transformAt } from './driven.ts';

/** An arm that hangs straight down from 10, 0: two bones of 25, one of them in a scaled picture and one in a mirrored one. */
const parts = {
  hand: part('c_finger', 10, 50, { about: [3, -4] }),
  forearm: part('handwww', 10, 25, { flip: true }),
  upperArm: part('Babyhand01copy', 10, 0, { scale: 0.5 }),
  body: part('Symbol28', 0, 100),
};
const arm = new Arm({ ...parts, elbow: [1, 1, 0] });

/** Both ends of the upper arm, both of the forearm, and the hand's wrist. */
function joints({ upperArm, forearm, hand }: Record<'upperArm' | 'forearm' | 'hand', Layer>): number[][] {
  const at = (layer: Layer, x: number, y: number) => {
    const point = transformed((transformAt(layer, 5) as Transform).matrix, { x, y });
    return [Math.round(point.x) + 0, Math.round(point.y) + 0];
  };
  return [at(upperArm, 0, 0), at(upperArm, 0, 50), at(forearm, 0, 0), at(forearm, 0, 25), at(hand, 3, -4)];
}

test.each<{ wrist: Pair; elbow: Pair }>([
  { wrist: [10, 30], elbow: [30, 15] },
  { wrist: [-30, 0], elbow: [-10, 15] },
  { wrist: [50, 0], elbow: [30, 15] },
])('with the wrist at $wrist the elbow is at $elbow', ({ wrist, elbow }) => {
  const expected = [[10, 0], elbow, elbow, wrist, wrist];
  const { hand, body } = figure(parts).moving({ hand: { 5: { x: wrist[0], y: wrist[1], turn: 70 } } });
  expect(joints({ hand, ...arm.following(hand, body) })).toEqual(expected);
});

test('the shoulder goes with the body, and an arm that is too short stretches', () => {
  const { hand, body } = figure(parts).moving({ body: { 5: { y: 80 } } });
  expect(joints({ hand, ...arm.following(hand, body) })).toEqual([
    [10, -20],
    [10, 15],
    [10, 15],
    [10, 50],
    [10, 50],
  ]);
});
