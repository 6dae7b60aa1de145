/*
 * Checks the rig in numbers and in pixels. The first two tests pose a stick figure and ask `at`
 * where a point of a piece lands at a frame, so their expected values can be worked out by hand.
 * The last one plays two pages of a clip on an offscreen stage and compares the outlines drawn at
 * successive ticks.
 */
import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { putOnStage, useNodeCanvas } from '../../../../tools/offscreen.ts';
import { identity, type Layer, type Pair, part, rectangle, shape, type Transform } from '../../../library/index.ts';
import type { Clip } from '../../../stage/clip.ts';
import { clip } from '../../../stage/notation/clip.ts';
import { part as stagePart } from '../../../stage/notation/part.ts';
import { transformAt } from '../../shared/driven.ts';
import { pointIn } from '../../shared/geometry.ts';
import { actor } from './actor.ts';
import type { Person } from './person.ts';
import { both } from './pose.ts';

/**
 * Measured outwards from her middle, so one description serves both sides. The two bones span 50,
 * and a wrist at 30, 30 is about 32 from this shoulder, within reach.
 */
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
  // The left hand is carried by the ground, so it lands on -30 whatever her body does; the right
  // one takes the sway along: 30 + 7 = 37.
  expect([at(leftHand, 10), at(rightHand, 10)]).toEqual([
    [-30, 30],
    [37, 30],
  ]);
  // their fingers point outwards
  expect([at(leftHand, 10, [0, 9]), at(rightHand, 10, [0, 9])]).toEqual([
    [-39, 30],
    [46, 30],
  ]);
  // The forearm is 25 long and drawn from the elbow, so its point 0, 25 must meet the wrist.
  expect(at(rightForearm, 10, [0, 25])).toEqual(at(rightHand, 10));
  // A hand's still changes at once, halfway between the keys 0 and 10.
  expect([4, 5].map((frame) => rightHand.list(frame)[0]?.frame)).toEqual([0, 13]);
});

test('from a crouch she leaps without a halt, and her shoes stay on the ground until then', () => {
  const { body, leftLeg } = her({ ...face, poses: { 0: {}, 6: { dip: 12 }, 9: {}, 15: { hop: 20 } } });
  const heights = [7, 8, 9, 10, 11, 12].map((frame) => at(body, frame)[1] as number);
  // y grows downwards, so a positive step means that she rises. A halt at frame 9, between crouch
  // and leap, would show as a step near 0.
  const steps = heights.slice(1).map((height, index) => (heights[index] as number) - height);
  expect(Math.min(...steps)).toBeGreaterThan(2);
  // The hip is at 60 and the leg is 40 long, so the shoe rests at 100. A dip only shortens the
  // leg; a hop of 20 lifts the shoe to 80.
  expect([0, 3, 6, 9, 15].map((frame) => at(leftLeg, frame, [0, 40])[1])).toEqual([100, 100, 100, 100, 80]);
});

const square = (size: number, scale: number) => shape(rectangle(-size / 2, -size / 2, size, size), '#ff0000', 0, 0, { scale });
clip('lingering', { frames: 9, face: 'lingers', layers: square(10, 1) });

// In the first row both squares come out 20 wide. In the second, the new square is far smaller, so
// the outline holds only while the old face stays.
test.each([
  ['a face', square(10, 2), square(20, 1)],
  ['a face that lingers', stagePart('lingering', 0, 0, { scale: 2, pose: 0 }), square(1, 1)],
])("%s that the next clip draws otherwise doesn't move while the pose blends", (title, before, after) => {
  useNodeCanvas();
  const [plain, turned, blending] = ['plain', 'sided', 'blending'].map((name) => `${name} ${title}`) as [string, string, string];
  for (const [name, drawing, sided] of [
    [plain, before, false],
    [turned, after, true],
  ] as const) {
    const shown = { shows: drawing, middle: 0, depth: 5, sided };
    const layers = actor({ ...stick, axis: 0, pieces: { face: shown } })({ ...face, poses: { 0: { turn: -1 } } });
    clip(name, { layers });
  }
  clip(blending, {
    blend: 5,
    pages: [plain, turned].map((name) => [name, stagePart(name, 50, 50)] as const),
    scripts: { 0: (clip) => clip.stop() },
  });
  const { stage, thing } = putOnStage(blending);
  const context = createCanvas(100, 100).getContext('2d');
  const looks = new Set<string>();
  for (let tick = 0; tick < 8; tick++) {
    // Tick 0 records the outline before the change; the remaining seven ticks outlast the blend of
    // 5.
    if (tick === 1) (thing as Clip).goTo(turned);
    stage.tick();
    context.clearRect(0, 0, 100, 100);
    stage.draw(context as unknown as CanvasRenderingContext2D, identity);
    const { data } = context.getImageData(0, 0, 100, 100);
    // Each pixel takes four bytes, the last its opacity, so this notes which pixels are more than
    // half opaque, whatever their colour.
    looks.add([...data.keys()].filter((at) => at % 4 === 3 && (data[at] as number) > 127).join());
  }
  expect(looks.size).toBe(1);
});
