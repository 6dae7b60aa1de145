/*
 * Drives the whole game through a simulated player and checks which screen follows which press,
 * what music sounds, and which presses are ignored. Every test gets a fresh Player resting on
 * Welcome. From there it jumps with goTo, presses buttons by name, lets ticks pass so that slides
 * and pressed buttons can finish, and reads the outcome from the game state and the page. The
 * waits are part of the checks, since several buttons are deaf for a while after they appear.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { middleOf } from '../../../tools/player/eyes.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, findAll } from '../../../tools/player/seen.ts';
import type { Clip } from '../../stage/clip.ts';
import type { ClipCalls } from '../clip-calls.ts';
import type { Destination, LevelNumber } from '../context.ts';
import { createRandom, pickRandom } from '../random.ts';

let child: Player;

beforeAll(() => Player.load());

beforeEach(() => {
  child = new Player();
  child.wait(30);
});

/**
 * Names the screen and, if it is open, the panel over it, as in "Level2 + Levelup". An undefined
 * clip becomes an empty list and drops out, so no stray plus sign is left.
 */
function shown(): string {
  const { currentScreen, levelUp } = child.game.state;
  return [currentScreen, levelUp].flatMap((clip) => (clip ? [clip.symbol.name] : [])).join(' + ');
}

/**
 * Two pieces at once would be joined by a comma, which the random test forbids; silence gives an
 * empty string. Looping effects are filtered out here, so tests that care about them look at
 * page.loops itself.
 */
const music = () =>
  child.page.loops
    .filter(({ id }) => /^(welcome|ingame|win)/.test(id))
    .map(({ id, volume }) => `${id} ${volume}`)
    .join();

test.each<[from: Destination | LevelNumber, press: string, to: string, music: string]>([
  ['welcome', 'BtnPlay', 'LevelInstruction', 'ingameSound1 0.5'],
  ['howToPlay', 'BtnBack', 'Welcome', 'welcomeSound 1'],
  ['credits', 'BtnBack', 'Welcome', 'welcomeSound 1'],
  ['levelInstruction', 'BtnStart', 'Level1', 'ingameSound1 0.5'],
  ['win', 'BtnPlayAgain', 'Welcome', 'welcomeSound 1'],
  [1, 'BtnHome', 'Welcome', 'welcomeSound 1'],
  [1, 'BtnReplay', 'Level1', 'ingameSound1 0.5'],
  [1, 'BtnNext', 'LevelInstruction', 'ingameSound2 0.5'],
  [2, 'BtnReplay', 'Level2', 'ingameSound2 0.5'],
  [2, 'BtnNext', 'LevelInstruction', 'ingameSound3 0.5'],
  [9, 'BtnNext', 'YouWinScreen', 'winSound 1'],
])('from %s a double tap on %s leads to %s with %s', (from, button, to, heard) => {
  const { game, stage } = child;
  game.goTo(from);
  // A level number means the panel over that level, because Home, Replay and Next are buttons of
  // the panel.
  if (typeof from === 'number') game.goTo('levelUp');
  child.wait(80);
  child.tap(button);
  child.wait(2);
  // The second press goes to the same point two ticks later, whatever lies there by then.
  child.press(child.lastPress ?? { x: 0, y: 0 });
  child.wait(10);
  expect([shown(), music(), game.state.setting_open]).toEqual([to, heard, false]);
  // A second entry would mean that the old screen or the panel was not taken off the stage.
  expect(stage.root.onShow).toHaveLength(1);
});

test('on the level-up panel the house leads home, the round arrow back and the straight one on', () => {
  child.game.goTo('levelUp');
  child.wait(30);
  // Looks for the drawing inside each button, so two swapped pictures fail even though the names
  // are right.
  const pictures = { BtnHome: 'hme', BtnReplay: 'rpl', BtnNext: 'nxt' };
  for (const [button, picture] of Object.entries(pictures)) expect(findAll(child.find(button), picture), button).toHaveLength(1);
});

test.each([
  ['BtnHome', ''],
  ['BtnReplay', ''],
  ['BtnNext', 'ingameSound1 0.5'],
])('once %s on the level-up panel is pressed, the music is "%s"; nothing else sounds on', (button, heard) => {
  child.game.goTo(1);
  child.game.goTo('levelUp');
  child.wait(80);
  child.tap(button);
  // The loop count catches an effect that still goes round, which music() would not show.
  expect([music(), child.page.loops.length]).toEqual([heard, heard ? 1 : 0]);
});

test('from level 1 on, each page leads to its place and the last level to the party; then all begins anew', () => {
  const { game } = child;
  game.goTo(1);
  game.goTo('levelUp');
  child.wait(30);
  const seen = ['Next', 'Start', 'Next', 'Start', 'Next', 'PlayAgain', 'Play'].map((button) => {
    child.tap(`Btn${button}`);
    child.wait(10);
    // Only a level sets currentStep, so the panel is opened after Start and the next press finds
    // its Next button.
    if (game.state.currentStep) game.goTo('levelUp');
    child.wait(110);
    // On LevelInstruction the frame tells which level's page is shown: 1 before level 2, 2 before
    // level 9, and 0 again once the story has restarted.
    return `${shown()} ${game.state.currentScreen?.currentFrame}`;
  });
  expect(seen).toEqual([
    'LevelInstruction 1',
    'Level2 + Levelup 0',
    'LevelInstruction 2',
    'Level9 + Levelup 0',
    'YouWinScreen 0',
    'Welcome 0',
    'LevelInstruction 0',
  ]);
});

test.each(['BtnHome', 'BtnReplay', 'BtnNext'])('the story lasts through a change of the level clip, not through %s', (button) => {
  const { game } = child;
  game.goTo(2);
  Object.assign(game.state, { backToMainScreen: true, showBubbleT: true });
  game.goTo('level');
  // Building the level clip anew runs resetStep alone: the bubble flag is step state and falls
  // back, while backToMainScreen belongs to the story and stays.
  expect(game.state).toMatchObject({ backToMainScreen: true, showBubbleT: false });
  game.goTo('levelUp');
  child.wait(80);
  child.tap(button);
  child.wait(10);
  expect(game.state.backToMainScreen).toBe(false);
});

test.each<[screen: Destination, button: string, pulses: boolean]>([
  ['welcome', 'BtnPlay', true],
  ['levelInstruction', 'BtnStart', false],
  ['levelUp', 'BtnNext', false],
  ['win', 'BtnPlayAgain', false],
])('on %s, %s pulses: %s', (screen, button, pulses) => {
  child.game.goTo(screen);
  child.wait(60);
  // Five ticks are enough for a pulsing button to change its scale, while a resting one keeps
  // exactly the same value.
  const { scaleX } = child.find(button);
  child.wait(5);
  expect(child.find(button).scaleX !== scaleX).toBe(pulses);
});

test('what a clip has played ends with its level', () => {
  const { game, page, stage } = child;
  game.goTo(1);
  // Started the way a frame script does it, so the loop is known to clipSounds and stopLoopSFX can
  // end it. The level's music goes on because playMusic leaves a piece alone that is already
  // playing.
  (stage.world.game as ClipCalls).playSound('talkSound', true);
  game.goTo('level');
  expect(page.loops.map(({ id }) => id)).toEqual(['ingameSound1']);
});

test('a level that is left in the middle of a tick takes no further step, and nothing of it moves on', () => {
  const { game, stage } = child;
  game.goTo(1);
  const late: string[] = [];
  stage.tweens
    .start(child.find('ball'))
    .wait(1)
    .call(() => late.push('tween'));
  // Both timers fall due on the same tick. The first rebuilds the level, so the second belongs to
  // a level that is gone and must not run.
  game.state.timers = [
    { ticks: 1, step: () => game.goTo('level') },
    { ticks: 1, step: () => late.push('step') },
  ];
  // Ticking the old level clip by hand runs its update, and with it both timers, before the
  // player's clock moves.
  game.state.currentStep?.tick();
  child.wait(2);
  expect(late).toEqual([]);
});

test('the first press that leads away is the last', () => {
  child.tap('BtnSetting');
  child.wait(10);
  child.tap('BtnInstruction');
  child.tap('BtnCredit');
  child.wait(10);
  expect(shown()).toBe('InstructionScreen');
  // The one play is from the first Welcome: the music has not been begun again.
  expect(child.page.heard.filter((id) => id === 'welcomeSound')).toHaveLength(1);
});

const buttons = 'Play Setting Credit Instruction Sound Back Start Home Replay Next PlayAgain'.split(' ');

test.each([1, 2])('buttons pressed at random lead from one screen and one piece of music to the next, %i', (seed) => {
  const { game, stage } = child;
  const random = createRandom(seed);
  const seen = new Set<string>();
  for (let press = 0; press < 400; press++) {
    // If the button is missing or hidden, the press lands on a random point of the 800 by 480
    // stage instead.
    const button = game.find(`Btn${pickRandom(random, buttons)}`);
    child.press((button?.visible && middleOf(button)) || { x: 800 * random.next(), y: 480 * random.next() });
    // The fourth power favours short waits, so many presses fall into slides and changes: 0.5
    // gives 3 ticks, 0.9 gives 32.
    child.wait(Math.floor(50 * random.next() ** 4));
    if (game.state.currentStep && !game.state.levelUp && random.next() < 0.1) game.goTo('levelUp');
    expect(`${stage.root.onShow.length} on show, ${music()}`).toMatch(
      game.state.levelUp ? /^2 on show, [^,]*$/ : /^1 on show, [^,]*$/,
    );
    seen.add(shown());
  }
  // Guards against a run that passes only because it got stuck on a few screens.
  expect(seen.size).toBeGreaterThan(4);
});

test.each([
  ['BtnNext', 20],
  ['BtnHome', 70],
  ['BtnReplay', 70],
])('%s is deaf to a child who goes on tapping for %i ticks while the level-up panel comes', (button, ticks) => {
  child.game.goTo('levelUp');
  for (let tick = 0; tick < ticks; tick++) {
    child.wait(1);
    child.tap(button);
  }
  // a finger that stays there doesn't count later, either
  child.stage.press(child.placeOf(button), true);
  child.wait(10);
  child.stage.release(child.placeOf(button));
  child.wait(10);
  // The panel is still open, so neither the early taps nor the finger held down from the deaf time
  // counted as a press.
  expect(shown()).toBe('Welcome + Levelup');
});

test('a press on Replay is for Replay wherever it draws a pixel, though the rings of Next reach over it', () => {
  child.game.goTo('levelUp');
  child.wait(80);
  const replay = child.find('BtnReplay');
  const { left, top, right, bottom } = boxOf(replay);
  const takers = new Set<string | undefined>();
  // Samples seven moments, five ticks apart, on a grid of every second pixel. Only points where
  // Replay itself draws are asked for their taker.
  for (let tick = 0; tick < 34; tick += 5, child.wait(5))
    for (let x = left; x <= right; x += 2)
      for (let y = top; y <= bottom; y += 2) if (replay.isAt({ x, y })) takers.add(child.stage.thingAt({ x, y })?.name);
  expect([...takers]).toEqual(['BtnReplay']);
});

test('a second tap on Play Again opens no settings', () => {
  child.game.goTo('win');
  child.wait(60);
  child.tap('BtnPlayAgain');
  // Welcome is already on show by now, but its settings button, which lies under the same finger,
  // is still deaf.
  child.wait(17);
  child.tap('BtnSetting');
  child.wait(10);
  expect([shown(), child.game.state.setting_open]).toEqual(['Welcome', false]);
});

describe('the settings menu', () => {
  const menu = () => ['BtnCredit', 'BtnInstruction', 'BtnSound'].map((name) => child.game.find(name) as Clip);

  test.each([
    [1, true],
    [2, false],
    [3, true],
    [4, false],
  ])('after %i quick clicks it is open: %s', (clicks, open) => {
    for (let click = 0; click < clicks; click++) {
      child.tap('BtnSetting');
      child.wait(6);
    }
    child.wait(10);
    expect(menu().map(({ visible }) => visible)).toEqual([open, open, open]);
    // Shut buttons rest at 431, the height of the settings button. Open ones stand about 76, 149
    // and 225 above it, which is menuSteps times a button height of about 61.
    expect(menu().map(({ y }) => Math.round(y))).toEqual(open ? [355, 282, 206] : [431, 431, 431]);
  });

  test('closes on a click beside it, and keeps the sound setting on other screens', () => {
    const { game, page } = child;
    child.tap('BtnSetting');
    child.wait(10);
    child.tap('BtnSound');
    child.wait(6);
    expect(page.silencers).toEqual(new Set(['setting']));
    child.press({ x: 400, y: 470 });
    child.wait(10);
    expect(menu().map(({ visible }) => visible)).toEqual([false, false, false]);
    game.goTo('credits');
    // Welcome is built anew here, so its sound button has to be set again from isSound, which
    // resetGame leaves alone.
    game.goTo('welcome');
    const button = game.find('BtnSound') as Clip;
    expect([button.child('s1').visible, button.child('s2').visible]).toEqual([false, true]);
    expect(page.silencers).toEqual(new Set(['setting']));
  });
});

test.each(['BtnNext', 'lockMC'])('with ads, a press on %s asks for a reward video, which opens Next', (pressed) => {
  const { game, page } = child;
  page.hasAds = true;
  game.goTo('levelUp');
  child.wait(30);
  child.tap(pressed);
  child.wait(6);
  // The locked button only asks for the video; the panel stays until levelupLockUnlock has been
  // called.
  expect([shown(), page.ads]).toEqual(['Welcome + Levelup', ['rewardvideo levelup']]);
  game.levelupLockUnlock();
  child.tap('BtnNext');
  child.wait(6);
  expect(shown()).toBe('LevelInstruction');
});
