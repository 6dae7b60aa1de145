/*
 * Walks through the screens around the levels by pressing their buttons, and checks which screen
 * is shown, which music loops and what the page was asked for. Placeholder clips stand in for the
 * real art, and a stage, a page and a game are made anew for each test, which therefore begins on
 * the welcome screen. Time passes only through wait, so a press that starts an animation needs
 * some ticks before its result can be read.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { TestPage } from '../../tests/page.ts';
import { definePlaceholder } from '../../tests/placeholders.ts';
import { useNodeCanvas } from '../../tools/offscreen.ts';
import type { Clip } from '../stage/clip.ts';
import { Stage } from '../stage/stage.ts';
import type { Thing } from '../stage/thing.ts';
import { createChance } from './chance.ts';
import { createGame } from './game.ts';
import type { Place } from './play.ts';

let stage: Stage;
let page: TestPage;
let game: ReturnType<typeof createGame>;

beforeAll(() => {
  useNodeCanvas();
  for (const name of ['Welcome', 'InstructionScreen', 'CreditScreen', 'LevelInstruction', 'YouWinScreen', 'Levelup', 'Level1'])
    definePlaceholder(name);
});

beforeEach(() => {
  stage = new Stage(() => undefined);
  page = new TestPage();
  game = createGame({ stage, page, chance: createChance(1) });
  game.start();
  wait(1);
});

function wait(ticks: number): void {
  for (; ticks > 0; ticks--) stage.tick();
}

/** Presses a button, if it is there, and lets go of it. */
function press(name: string): void {
  // While the level-up panel is there, the button is looked for in it alone, never in the screen
  // beneath.
  const panel: Clip | undefined = game.state.levelUp?.child('mc');
  const button = (panel ?? game.state.currentScreen)?.find(name);
  if (!button) return;
  const point = button.toStage({ x: 0, y: 0 });
  stage.press(point);
  stage.release(point);
}

function shown(): string {
  return [game.state.currentScreen, game.state.levelUp].flatMap((clip) => (clip ? [clip.symbol.name] : [])).join(' + ');
}

const music = () => page.loops.map(({ id, volume }) => `${id} ${volume}`).join();

// A number stands for a finished level: the game goes there and lays the level-up panel over it.
// Next leads to the page of a later level, or to the win screen when none follows, as after 9.
test.each<[from: Place | number, press: string, to: string, music: string]>([
  ['welcome', 'BtnPlay', 'LevelInstruction', 'ingameSound1 0.5'],
  ['howToPlay', 'BtnBack', 'Welcome', 'welcomeSound 1'],
  ['credits', 'BtnBack', 'Welcome', 'welcomeSound 1'],
  ['levelInstruction', 'BtnStart', 'Level1', 'ingameSound1 0.5'],
  ['win', 'BtnPlayAgain', 'Welcome', 'welcomeSound 1'],
  [1, 'BtnHome', 'Welcome', 'welcomeSound 1'],
  [1, 'BtnReplay', 'Level1', 'ingameSound1 0.5'],
  [1, 'BtnNext', 'LevelInstruction', 'ingameSound2 0.5'],
  [2, 'BtnNext', 'LevelInstruction', 'ingameSound3 0.5'],
  [9, 'BtnNext', 'YouWinScreen', 'winSound 1'],
])('from %s %s leads to %s with %s', (from, button, to, heard) => {
  game.goTo(from);
  if (typeof from === 'number') game.goTo('levelUp');
  wait(50);
  press(button);
  // The second press comes before any tick and must not lead on a second time.
  press(button);
  wait(6);
  expect([shown(), music()]).toEqual([to, heard]);
  // The screen that was left, and the panel with it, must be gone from the stage.
  expect(stage.root.onShow).toHaveLength(1);
});

test('the first press that leads away is the last', () => {
  press('BtnSetting');
  wait(10);
  press('BtnInstruction');
  // The first press has already made the whole screen inert, so the credits don't open, although
  // their button is still there.
  press('BtnCredit');
  wait(10);
  expect(shown()).toBe('InstructionScreen');
  expect(page.heard.filter((id) => id === 'welcomeSound')).toHaveLength(1);
});

describe('the settings menu', () => {
  const menu = () => ['BtnCredit', 'BtnInstruction', 'BtnSound'].map((name) => game.find(name) as Thing);

  // The clicks come two ticks apart, while the menu may still be moving; an odd number leaves it
  // open, an even number closed.
  test.each([
    [1, true],
    [2, false],
    [3, true],
    [4, false],
  ])('after %i quick clicks it is open: %s', (clicks, open) => {
    for (let click = 0; click < clicks; click++) {
      press('BtnSetting');
      wait(2);
    }
    wait(10);
    const setting = game.find('BtnSetting') as Thing;
    // Height above the settings button in units of 20, rounded to hundredths: 1.95 means 39 above
    // it. Closed, all three lie at the button's own height.
    const heights = menu().map(({ y }) => Math.round(((setting.y - y) / 20) * 100) / 100);
    expect(menu().map(({ visible }) => visible)).toEqual([open, open, open]);
    expect(heights).toEqual(open ? [1, 1.95, 2.94] : [0, 0, 0]);
  });

  test('closes on a click beside it, and keeps the sound setting on other screens', () => {
    press('BtnSetting');
    wait(10);
    press('BtnSound');
    wait(6);
    expect(page.silencers).toEqual(new Set(['setting']));
    press('BtnFacebook');
    wait(10);
    expect(menu().map(({ visible }) => visible)).toEqual([false, false, false]);
    game.goTo('credits');
    // Coming back, the button must show the silenced picture again, from the setting that was
    // kept.
    game.goTo('welcome');
    const button = game.find('BtnSound') as Clip;
    expect([button.child('s1').visible, button.child('s2').visible]).toEqual([false, true]);
    expect(page.silencers).toEqual(new Set(['setting']));
  });
});

test('with ads, Next opens when a reward video is on show', () => {
  // Has to be set before the panel opens: without ads showLevelup undoes the padlock straight
  // away.
  page.hasAds = true;
  game.goTo('levelUp');
  wait(30);
  press('BtnNext');
  wait(6);
  // On a locked Next the press only asks for the video. The panel stays and its buttons still
  // answer, so the same button works once the padlock is open.
  expect([shown(), page.ads]).toEqual(['Welcome + Levelup', ['rewardvideo levelup']]);
  game.levelupLockUnlock();
  press('BtnNext');
  wait(6);
  expect(shown()).toBe('LevelInstruction');
});
