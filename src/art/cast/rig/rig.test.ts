import { expect, test } from 'vitest';
import { type Layer, type Pair, part, type Transform } from '../../../library/index.ts';
import { transformAt } from '../../shared/driven.ts';
import { pointIn } from '../../shared/geometry.ts';
import { actor } from './actor.ts';
import type { Person } from './person.ts';
import { both } from './pose.ts';

const arm = { shoulder: [20, 0], upper: 25, fore: 25, elbow: [1, 1, 0] } as const;
const picture = () => part('c_finger');

/** She stands on the ground at 0, 100, and bends at her waist. Each of her pieces is drawn from its joint. */
const stick = {
  middle: 0,
  pivot: [0, 40],
  turns: 1,
  neck: [0, -10],
  goes: [0, 0],
  arms: both(arm),
  legs: { hip: [10, 60], length: 40 },
  pieces: {
    leftHand: picture(),
    rightHand: picture(),
    rightForearm: picture(),
    face: { shows: picture(), middle: 0, depth: 5 },
    body: part('c_finger', 0, 40),
    leftLeg: picture(),
  },
  eyes: {},
  mouths: {},
  shapes: { hanging: 0, open: 13 },
  hands: both([20, 50, 0, 'hanging'] as const),
} satisfies Person;
const her = actor(stick);
const face = { eyes: {}, mouth: {} };

/** Where a point of a piece is at a frame. */
const at = (layer: Layer, frame: number, point: Pair = [0, 0]) =>
  pointIn((transformAt(layer, frame) as Transform).matrix, point).map((value) => Math.round(value) + 0);

test('hands mirror each other, go along with her body or stay on the ground, and her arms reach them', () => {
  const poses = { 0: {}, 10: { sway: 7, ...both([30, 30, 90, 'open'] as const) } };
  const { leftHand, rightHand, rightForearm } = her({ ...face, poses, on: { left: 'ground' } });
  expect([at(leftHand, 10), at(rightHand, 10)]).toEqual([
    [-30, 30],
    [37, 30],
  ]);
  // their fingers point outwards
  expect([at(leftHand, 10, [0, 9]), at(rightHand, 10, [0, 9])]).toEqual([
    [-39, 30],
    [46, 30],
  ]);
  expect(at(rightForearm, 10, [0, 25])).toEqual(at(rightHand, 10));
  expect([4, 5].map((frame) => rightHand.list(frame)[0]?.frame)).toEqual([0, 13]);
});

test('from a crouch she leaps without a halt, and her shoes stay on the ground until then', () => {
  const { body, leftLeg } = her({ ...face, poses: { 0: {}, 6: { dip: 12 }, 9: {}, 15: { hop: 20 } } });
  const heights = [7, 8, 9, 10, 11, 12].map((frame) => at(body, frame)[1] as number);
  const steps = heights.slice(1).map((height, index) => (heights[index] as number) - height);
  expect(Math.min(...steps)).toBeGreaterThan(2);
  expect([0, 3, 6, 9, 15].map((frame) => at(leftLeg, frame, [0, 40])[1])).toEqual([100, 100, 100, 100, 80]);
});

test('a clip has things of its own, on bones that know where they are in it', () => {
  const boneIn = (tilt: number) => her({ ...face, poses: { 0: { tilt } } }).face.instances[0]?.bone;
  const [upright, tilted] = [boneIn(0), boneIn(90)];
  expect([upright?.at?.(0), tilted?.at?.(0)].map((matrix) => Math.round(matrix?.[1] ?? 2))).toEqual([0, 1]);
});

test('she looks elsewhere behind a blink', () => {
  const looks = { here: picture(), there: picture() };
  const blinking = actor({ ...stick, pieces: { eyes: { middle: 0, depth: 0 } }, eyes: looks, lids: { half: 4, shut: 7 } });
  const { eyes } = blinking({ eyes: { 0: 'here', 10: 'there' }, mouth: {} });
  expect([7, 8, 9, 10, 11, 12, 13].map((frame) => eyes.list(frame)[0]?.frame)).toEqual([0, 4, 7, 7, 4, 0, 0]);
});
