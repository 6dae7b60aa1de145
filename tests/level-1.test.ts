import { beforeAll, expect, test } from 'vitest';
import { createChance } from '../src/controller/chance.ts';
import type { World } from '../src/stage/thing.ts';
import { importArt, loadPictures, picturesIn, useNodeCanvas } from '../tools/offscreen.ts';
import { type Hint, Player } from './player.ts';

let picture: World['picture'];

beforeAll(async () => {
  useNodeCanvas();
  await importArt(['home', 'screens', 'shared']);
  const ids = new Set<string>();
  for (const name of ['Welcome', 'LevelInstruction', 'Level1', 'Levelup']) picturesIn(name, ids);
  picture = await loadPictures(ids, 400);
});

const minute = 24 * 60;

/** What a child sees in a bubble and looks for in the room: the picture "h_Dball1" shows the ball. */
function shownThing(child: Player, picture: string): string {
  if (/cookie/.test(picture)) return 'plate';
  if (/clay/.test(picture)) return 'clay';
  if (/train\d/.test(picture)) return 'hitT';
  if (/_baby/.test(picture)) return child.game.state.currentBaby?.instanceName ?? '';
  if (picture === 'c_cat1') return 'cat2';
  return picture.replace(/^._D/, '');
}

/** The hint hand names a thing to take or somebody to give to, or taps on a place. */
function goWithHand(child: Player): void {
  const [, thing = ''] = /^(?:pick|give)_(.*)/.exec(child.hand ?? '') ?? [];
  if (thing) child.tap(thing);
  else if (child.pointedAt) child.press(child.pointedAt);
}

/** Takes what the picture shows to where the hint hand points, and else to the one who thinks of it. */
function follow(child: Player, { who, picture }: Hint): void {
  if (!child.carries) {
    if (who) child.tap(shownThing(child, picture));
    else goWithHand(child);
    if (!child.carries) return;
    child.wait(5);
  }
  const { currentBaby, currentCat } = child.game.state;
  if (child.hand) goWithHand(child);
  else child.tap((who === 'C' ? currentCat : currentBaby)?.instanceName ?? '');
}

/** Plays from the welcome screen until the level-up panel is there, and tells what was asked for on the way. */
function play(child: Player, beforeEach: (action: number) => void = () => {}): string[] {
  const asked: string[] = [];
  child.wait(5);
  child.tap('BtnPlay');
  child.wait(10);
  child.tap('BtnStart');
  let lastStep = child.ticks;
  while (!child.game.state.levelUp) {
    if (child.ticks > lastStep + minute) throw new Error(`nothing goes on after ${asked.join(', ')}: ${child.sight}`);
    child.wait(1);
    const { hint } = child;
    if (!hint) continue;
    beforeEach(asked.length);
    follow(child, hint);
    if (child.carries || child.hint?.picture === hint.picture) child.wait(12);
    else {
      asked.push(hint.picture);
      lastStep = child.ticks;
    }
  }
  return asked;
}

test.each([1, 2, 3])('level 1 plays through by following its hints, with chances %i', (seed) => {
  const child = new Player(picture, seed);
  const asked = play(child);
  expect(asked).toHaveLength(36);
  expect(asked.filter((picture) => /cookie/.test(picture)).sort()).toEqual(['h_DcookieD', 'h_DcookieE', 'h_DcookieF1']);
  expect(child.page.loops.map(({ id }) => id)).toEqual(['ingameSound1']);
});

test('a pause and a turn to portrait hold up nothing for good', () => {
  const child = new Player(picture, 4);
  const asked = play(child, () => {
    child.game.callPause();
    child.wait(40);
    child.game.callUnpause();
    child.page.lockGame = true;
    child.wait(40);
    child.page.lockGame = false;
  });
  expect(asked).toHaveLength(36);
});

test('presses anywhere and at any time do no harm', () => {
  const chance = createChance(5);
  const child = new Player(picture, 5);
  play(child, () => {
    for (let press = 0; press < 10; press++) {
      child.press({ x: chance.next() * 800, y: chance.next() * 480 });
      child.wait(Math.floor(chance.next() * 10));
    }
  });
  expect(child.game.state.levelUp).toBeDefined();
});
