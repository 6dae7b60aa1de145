/** Level 1 from the welcome screen to the level-up panel, as children play it. */
import { beforeAll, expect, test, vi } from 'vitest';
import { createChance } from '../src/controller/chance.ts';
import { Player } from './player.ts';

const minute = 24 * 60;

vi.setConfig({ testTimeout: 60_000 });
beforeAll(Player.load);

/** What a child sees in a bubble and looks for in the room: the picture "h_Dball1" shows the ball. */
function shownThing(child: Player, seen: string): string {
  if (/cookie/.test(seen)) return 'plate';
  if (/clay/.test(seen)) return 'clay';
  if (/train\d/.test(seen)) return 'train1';
  if (/_baby/.test(seen)) return child.game.state.currentBaby?.instanceName ?? '';
  if (seen === 'c_cat1') return 'cat2';
  return seen.replace(/^._D/, '');
}

/** Presses where a hand taps; else takes what somebody thinks of, and gives it to whoever thinks of it. */
function follow(child: Player): void {
  const { pointedAt, thought } = child;
  const { currentBaby, currentCat } = child.game.state;
  if (pointedAt) child.press(pointedAt);
  else if (!thought) return;
  else if (!child.carries) child.tap(shownThing(child, thought.picture));
  else child.tap((thought.who === 'C' ? currentCat : currentBaby)?.instanceName ?? '');
}

/** Plays from the welcome screen until the level-up panel is there; tells what was taken and tapped on the way. */
function play(
  child: Player,
  { act = follow, meanwhile = () => {} }: { act?(child: Player): void; meanwhile?(): void } = {},
): string[] {
  const { state } = child.game;
  const done: string[] = [];
  child.wait(10);
  child.tap('BtnPlay');
  child.wait(20);
  child.tap('BtnStart');
  let lastStep = child.ticks;
  while (!state.levelUp) {
    if (child.ticks > lastStep + minute) throw new Error(`nothing goes on after ${done.join(', ')}: ${child.sight}`);
    child.wait(10);
    meanwhile();
    const [taken, asked] = [state.dragObject?.instanceName, child.thought?.picture];
    act(child);
    if (state.dragObject?.instanceName === taken && child.thought?.picture === asked) continue;
    if (!child.carries) done.push(taken ?? asked ?? '');
    lastStep = child.ticks;
  }
  return done;
}

test('following the thoughts leads through 36 actions, the three cookies in any order', () => {
  const orders = new Set<string>();
  for (const seed of [1, 2, 5, 7, 8, 10]) {
    const child = new Player(seed);
    const done = play(child);
    expect(done).toHaveLength(36);
    expect(child.page.loops.map(({ id }) => id)).toEqual(['ingameSound1']);
    orders.add(done.filter((thing) => /cookie/i.test(thing)).join());
  }
  expect(orders.size).toBe(6);
});

test('who understands no thought waits for the hand, and gets through as well', () => {
  const child = new Player(1);
  const done = play(child, { act: ({ pointedAt }) => pointedAt && child.press(pointedAt) });
  expect(done).toHaveLength(36);
});

test('calls, a phone turned upright and double taps hold up nothing and skip nothing', () => {
  const child = new Player(2);
  const done = play(child, {
    act() {
      follow(child);
      child.wait(2);
      if (child.lastPress) child.press(child.lastPress);
    },
    meanwhile() {
      child.game.callPause();
      child.wait(20);
      child.game.callUnpause();
      child.page.lockGame = true;
      child.wait(20);
      child.page.lockGame = false;
    },
  });
  expect(done).toHaveLength(36);
});

test.each([1, 2, 3])('presses anywhere and at any time do no harm, %i', (seed) => {
  const chance = createChance(seed);
  const child = new Player(seed);
  play(child, {
    meanwhile() {
      for (let press = 0; press < 5; press++) {
        child.press({ x: chance.next() * 800, y: chance.next() * 480 });
        child.wait(Math.floor(chance.next() * 4));
      }
    },
  });
  expect(child.game.state.levelUp).toBeDefined();
  expect(child.page.loops.map(({ id }) => id)).toEqual(['ingameSound1']);
});
