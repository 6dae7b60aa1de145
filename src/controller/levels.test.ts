/*
 * Plays level 1 through a test player and checks hints, presses, near misses and timed steps;
 * moods and chance are tested on their own. Each test gets a new player at the start of level 1,
 * so nothing carries over. Time passes only through calls to wait, which makes the tick counts
 * exact.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { TestPage } from '../../tests/page.ts';
import { Player } from '../../tests/player.ts';
import type { Letter } from '../library/names/state.ts';
import { buildSymbol, type Clip } from '../stage/clip.ts';
import { clip } from '../stage/notation.ts';
import { createChance } from './chance.ts';
import { growImpatient } from './moods.ts';
import type { Play } from './play.ts';
import { createState } from './state.ts';

let child: Player;

beforeAll(() => Player.load());

beforeEach(() => {
  child = new Player();
  child.game.goTo(1);
});

const carried = () => child.game.state.dragObject?.instanceName;

// The bubble's count goes from 0 to 10 in ten ticks, and the eleventh opens it.
test('the first hint comes after 30 ticks, its bubble 11 later, and then the ball can be pressed', () => {
  child.wait(30);
  expect(child.game.state.nextActionC).toBe('c_Dball');
  // 30 and 13 make 43 ticks, one too few: the tap does nothing. The next tick makes 44, which
  // other tests here use as their start.
  child.wait(13);
  child.tap('ball');
  expect([child.thought, carried()]).toEqual([undefined, undefined]);
  child.wait(1);
  child.tap('ball');
  expect([child.thought, carried()]).toEqual([{ who: 'C', picture: 'c_Dball' }, 'Dball']);
});

// A wrong target leaves the ball in hand, and a further press on Vivo after he has it changes
// nothing.
test.each<[presses: string, carries: string | undefined, vivo: string]>([
  ['plate', undefined, 'normal'],
  ['cat1', undefined, 'normal'],
  ['ball', 'Dball', 'normal'],
  ['ball plate', 'Dball', 'normal'],
  ['ball plate cat1', undefined, 'ball'],
  ['ball cat1 cat1', undefined, 'ball'],
])('asked for the ball, presses on %s: carries %s, Vivo is at %s', (presses, carries, vivo) => {
  child.wait(44);
  for (const thing of presses.split(' ')) {
    child.tap(thing);
    child.wait(6);
  }
  expect([carried(), child.game.state.currentStep?.child('cat1').currentLabel]).toEqual([carries, vivo]);
});

test('small fingers that miss a thing by a little have it all the same', () => {
  child.wait(44);
  const { x, y } = child.placeOf('ball');
  // 70 to the left is a miss and 40 a hit, so the limit lies somewhere between.
  child.press({ x: x - 70, y });
  expect(carried()).toBeUndefined();
  child.press({ x: x - 40, y });
  expect(carried()).toBe('Dball');
});

test('steps of the story come on their own time, two at once too, and wait while the game is paused or in portrait', () => {
  const { game, page } = child;
  child.wait(1);
  const steps: string[] = [];
  const later = (ticks: number, name: string) => ({ ticks, step: () => steps.push(name) });
  // Both steps count down side by side, so the second comes 2 ticks after the first and not 12.
  game.state.waits = [later(10, 'first'), later(12, 'second')];
  child.wait(9);
  game.callPause();
  child.wait(50);
  expect([steps, page.patch]).toEqual([[], true]);
  game.callUnpause();
  // Neither the pause nor the lock uses up ticks: 9 before them and 1 after make the 10 of the
  // first step.
  page.lockGame = true;
  child.wait(50);
  page.lockGame = false;
  child.wait(1);
  expect(steps).toEqual(['first']);
  child.wait(2);
  expect(steps).toEqual(['first', 'second']);
});

test.each<[who: Letter, from: string, moods: string, heard: string, normalWatch?: boolean]>([
  ['H', 'normal', 'watch tense sobbing tense', 'watch tense sobbing tense'],
  ['H', 'normal', 'watch normal watch normal', 'watch watch', true],
  ['J', 'normal_turtle', 'tense_turtle sobbing_turtle tense_turtle sobbing_turtle', 'jasTense jasSobbing jasTense jasSobbing'],
  ['L', 'watch', 'tense sobbing tense sobbing', 'liamTense liamSobbing liamTense liamSobbing'],
  ['T', 'normal_cow', 'tense_cow tense_cow tense_cow tense_cow', ''],
  ['H', 'laugh', 'laugh laugh laugh laugh', ''],
])('%s waits at "%s" and goes to %s', (who, from, moods, heard, normalWatch = false) => {
  const page = new TestPage();
  const state = { ...createState(), normalWatch, [`isWaiting${who}`]: true };
  // Only what these moods need, forced into the type by the cast; anything else read from it would
  // be undefined.
  const play = { state, page, levels: { 1: { patience: { [who]: 90 } } } } as unknown as Play;
  const character = buildSymbol(child.stage.world, 'somebody') as Clip;
  // One clip plays all four characters, and the isWaiting flag of the row decides whose moods are
  // run.
  Object.assign(state, { currentBaby: character, currentTeacher: character, currentJas: character, currentLiam: character });
  character.goTo(from);
  const wait = (ticks: number) => {
    for (; ticks > 0; ticks--) growImpatient(play);
  };
  // With this call the label is read after 91, 181, 271 and 361 calls, one for each mood of the
  // row.
  wait(1);
  const seen = [1, 2, 3, 4].map(() => {
    wait(90);
    return character.currentLabel;
  });
  expect(seen.join(' ')).toBe(moods);
  expect(page.heard.map((id) => id.replace('Sound', '')).join(' ')).toBe(heard);
});

test('the same seed draws the same chances', () => {
  const draws = (seed: number) => {
    const chance = createChance(seed);
    return Array.from({ length: 1000 }, () => chance.next());
  };
  const [one, again, other] = [draws(7), draws(7), draws(8)] as const;
  expect(one).toEqual(again);
  expect(one).not.toEqual(other);
  expect(one.every((value) => value >= 0 && value < 1)).toBe(true);
  // The average has to be within 0.05 of a half. The seed is fixed, so the result is the same in
  // every run.
  expect(one.reduce((sum, value) => sum + value) / 1000).toBeCloseTo(0.5, 1);
});

/**
 * Holds no sobbing_cow, and the row for normal_cow stays at tense_cow.
 */
const poses = [
  'normal',
  'watch',
  'tense',
  'sobbing',
  'laugh',
  'normal_turtle',
  'tense_turtle',
  'sobbing_turtle',
  'normal_cow',
  'tense_cow',
];
// Frame 0 has no label: normal is frame 1 and tense_cow frame 10, hence one frame more than there
// are poses.
clip('somebody', {
  frames: poses.length + 1,
  labels: Object.fromEntries(poses.map((label, index) => [label, index + 1])),
  layers: [],
});
