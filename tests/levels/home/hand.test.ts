/*
 * Checks the hint hand at home in two ways. First it is sent to each label, and presses about its
 * fingertip must hit the goal; then a whole level is played while the thing carried is held where
 * the hand points, and the hand must not cover the eyes or the face below them.
 */
import { beforeAll, expect, test } from 'vitest';
import type { Thing } from '../../../src/stage/thing.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, findAll } from '../../../tools/player/seen.ts';
import { hitsOf100 } from '../../../tools/player/sight.ts';

beforeAll(() => Player.load());

const goals = {
  drop_baby2: 'hitBaby2',
  drop_baby3: 'hitBaby3',
  drop_baby4: 'hitBaby4',
  pick_plate: 'plate',
  drop_plate: 'hitPlate2',
  drop_clay1: 'hitTurtle1',
  drop_clayPlate: 'hitClayPlate',
  give_cat1: 'cat1',
  give_cat2: 'cat2',
  drop_cat2: 'hitCat2',
  pick_train: 'train',
  drop_train: 'hitTrain',
  drop_monkey2: 'hitMonkey',
  give_baby2: 'baby2',
  give_baby3: 'baby3',
};

test('the hand taps where a press hits best what it means', () => {
  const child = new Player();
  child.game.goTo(1);
  // These four are goals below, so they are put in sight and in an ordinary pose first.
  for (const who of ['cat1', 'cat2', 'baby2', 'baby3'].map((name) => child.find(name))) {
    who.visible = true;
    who.goTo('normal');
  }
  const missed = Object.entries(goals).filter(([label, goal]) => {
    child.find('hand').goTo(label);
    child.wait(1);
    const point = child.pointedAt;
    // Fewer than 70 of 100 hits is a miss, and so is a label without a point.
    return !point || hitsOf100(child.find(goal), point) < 70;
  });
  expect(missed).toEqual([]);
});

test('it lies on nobody’s face, not even while they are carried to where it points', () => {
  const child = new Player();
  const covered = new Set<string>();
  const seen = new Set<string>();
  let ticks = 0;
  child.watch(() => {
    const { pointedAt } = child;
    // Counts the ticks since something was taken up, and starts anew when the hands are empty.
    ticks = child.carries ? ticks + 1 : 0;
    if (!child.carries || !pointedAt) return;
    // Brings what is carried under the hint hand, where it could be covered.
    child.stage.move(pointedAt);
    // so long a thing takes to its place at the pointer
    if (ticks < 5) return;
    const hand = child.find('hand');
    seen.add(hand.currentLabel ?? '');
    for (const eyes of findAll(child.game.state.currentStep as Thing, 'Rilou1Eyefrontblink', 'cateye')) {
      const { left, right, top, bottom } = boxOf(eyes);
      // her cheeks and mouth are below her eyes
      for (let x = left - 10; x <= right + 10; x += 5)
        for (let y = top; y <= bottom + 10; y += 5) {
          // Taken into the hand's own coordinates, in which covers is asked.
          const point = hand.fromStage({ x, y });
          if (hand.covers(point.x, point.y, 0.01)) covered.add(`${hand.currentLabel} at ${child.ticks}`);
        }
    }
  });
  playThrough(child);
  // The 13 labels show that the hand was really looked at in that many poses.
  expect([[...covered], seen.size]).toEqual([[], 13]);
});
