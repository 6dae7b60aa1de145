/*
 * Starts a game, sends the hand to each of its labels and checks that the point it taps on lies on
 * the thing meant.
 */
import { beforeAll, expect, test } from 'vitest';
import type { Clip } from '../../src/stage/clip.ts';
import { Player } from '../player.ts';

beforeAll(() => Player.load());

const goals = {
  drop_baby2: 'hitBaby2',
  drop_baby3: 'hitBaby3',
  drop_baby4: 'hitBaby4',
  pick_plate: 'plate',
  drop_plate: 'hitPlate2',
  drop_clay1: 'hitTurtle1',
  drop_clayPlate: 'hitClayPlate',
  give_cat2: 'cat2',
  drop_cat2: 'hitCat2',
  pick_train: 'train',
  drop_train: 'hitTrain',
  drop_monkey2: 'hitMonkey',
};

test('the hand taps on the very thing that it means, not only near it', () => {
  const child = new Player();
  child.wait(10);
  child.tap('BtnPlay');
  child.wait(20);
  child.tap('BtnStart');
  child.wait(20);
  const inRoom = (name: string) => child.game.find(name) as Clip;
  // The cat is shown in an ordinary pose before the hand points at it, since the story hasn't
  // brought it in yet.
  inRoom('cat2').visible = true;
  inRoom('cat2').goTo('normal');
  const missed = Object.entries(goals).filter(([label, goal]) => {
    inRoom('hand').goTo(label);
    child.wait(1);
    const point = child.pointedAt;
    // A label at which the hand points nowhere counts as missed too.
    return !point || !inRoom(goal).isAt(point);
  });
  expect(missed).toEqual([]);
});
