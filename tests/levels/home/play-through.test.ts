/** Level 1 from the welcome screen to the level-up panel, as children play it. */
import { beforeAll, expect, test } from 'vitest';
import { accountOf } from '../../../tools/player/account.ts';
import { distracted, listenToLines, pressingAnywhere } from '../../../tools/player/habits.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';

/** in a morning without detours */
let actions: number;

// The number of actions is measured, not written down, and the other plays have to match it.
beforeAll(async () => {
  await Player.load();
  actions = playThrough(new Player()).length;
});

test('the child sees and hears what the account says', async () => {
  await expect(accountOf(new Player())).toMatchFileSnapshot('account.txt');
});

test('following the thoughts leads through all actions, the three cookies in any order', () => {
  const orders = new Set<string>();
  // Three cookies can be taken in 3 × 2 × 1 = 6 orders, and each of these six seeds has to bring
  // another one. Should random numbers be drawn differently, seeds may fall together and the size
  // below drops under 6.
  for (const seed of [1, 2, 5, 7, 8, 10]) {
    const child = new Player(seed);
    const done = playThrough(child);
    expect(done).toHaveLength(actions);
    expect(child.page.loops.map(({ id }) => id)).toEqual(['ingameSound1']);
    orders.add(done.filter((thing) => /cookie/i.test(thing)).join());
  }
  expect(orders.size).toBe(6);
});

test('every game begins anew, after Replay and after Home', () => {
  const child = new Player(3);
  // Three games are played, and each button is pressed after one of them. The second game thus
  // follows Replay, the third follows Home, and an action left over from the game before would
  // change the count.
  for (const button of ['BtnReplay', 'BtnHome', 'BtnReplay']) {
    expect(playThrough(child)).toHaveLength(actions);
    expect(child.page.loops.map(({ id }) => id)).toEqual(['ingameSound1']);
    child.wait(80);
    child.tap(button);
    child.wait(10);
  }
});

test('a line is over when the next one begins, and written as it is spoken', () => {
  const child = new Player(4);
  // Listening starts before the play so that no line is missed. The last one spoken shows that it
  // went on to the end.
  const { faults, spoken } = listenToLines(child);
  playThrough(child);
  expect([faults, spoken.at(-1)]).toEqual([[], 'thankuSound']);
});

test('calls, a phone turned upright and double taps hold up nothing and skip nothing', () => {
  const child = new Player(2);
  // Both arguments share one child, whose habits get in the way of its own play. An equal count
  // means no step was lost or done twice.
  expect(playThrough(child, distracted(child))).toHaveLength(actions);
});

test.each([1, 2, 3])('presses anywhere and at any time do no harm, %i', (seed) => {
  const child = new Player(seed);
  // Stray presses may change the number of actions, so only the end is checked: the panel is
  // there, and the music is the one loop.
  playThrough(child, pressingAnywhere(child, seed));
  expect(child.game.state.levelUp).toBeDefined();
  expect(child.page.loops.map(({ id }) => id)).toEqual(['ingameSound1']);
});
