/*
 * Plays the first level through a scripted child, tick by tick, and checks hints, carrying, moods
 * and story timers by what the child sees, hears and holds. Each test starts with a new player
 * that has just entered level 1, so its tick counts run from that moment. The tests that begin by
 * picking up the ball wait 44 ticks first, the earliest time it can be taken. The mood table goes
 * without the level's rules: it hands updateMoods a small context of its own and a made-up clip
 * that is defined at the end of the module.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { TestPage } from '../../../tools/player/page.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import type { Letter } from '../../library/state.ts';
import { buildSymbol, type Clip } from '../../stage/clip.ts';
import { clip } from '../../stage/notation/clip.ts';
import type { Context } from '../context.ts';
import { createRandom } from '../random.ts';
import { createState } from '../state.ts';
import { updateMoods } from './moods.ts';

let child: Player;

beforeAll(() => Player.load());

beforeEach(() => {
  child = new Player();
  child.game.goTo(1);
});

// The count towards the bubble starts at 0 when the hint comes at tick 30. Ten ticks bring it to
// bubbleDelay and the eleventh opens the bubble, at tick 41. The ball still doesn't answer at tick
// 43 and does at 44, so the two taps pin the exact tick.
test('the first hint comes after 30 ticks, its bubble 11 later, and then the ball can be pressed', () => {
  child.wait(30);
  expect(child.game.state.nextActionC).toBe('c_Dball');
  child.wait(13);
  child.tap('ball');
  expect([child.thoughts, child.carries]).toEqual([[], undefined]);
  child.wait(1);
  child.tap('ball');
  expect([child.thoughts, child.carries]).toEqual([[{ who: 'C', picture: 'c_Dball' }], 'Dball']);
});

// A wrong press costs nothing: the plate neither takes the ball out of the hand nor keeps the cat
// from getting it afterwards. A second press on the cat, when the ball is already given, changes
// nothing either.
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
  expect([child.carries, child.game.state.currentStep?.child('cat1').currentLabel]).toEqual([carries, vivo]);
});

// The frame goes back to 0 in the same call, while the hint keeps its look and fades over 200 ms.
// Each tick takes a fifth of that: alpha is about 0.6 after two ticks and 0 after five. A bubble
// that opens again in between must show its hint in full, not the rest of the old fade.
test.each([false, true])('a bubble closes softly, but for the rules at once; opened again meanwhile: %s', (again) => {
  const [bubble, hint] = [child.find('bubbleC'), child.find('bubbleC.hint')];
  child.wait(44);
  child.tap('ball');
  child.wait(6);
  child.tap('cat1');
  expect([bubble.currentFrame, hint.alpha]).toEqual([0, 1]);
  child.wait(2);
  expect(hint.alpha).toBeCloseTo(0.6, 1);
  if (again) bubble.playFrom(1);
  child.wait(3);
  expect(hint.alpha).toBe(again ? 1 : 0);
});

test('carrying: the thing leaves its place, follows the pointer, and stays in the hand until it is pressed on its goal', () => {
  const { page, stage } = child;
  const [ball, carried] = [child.find('ball'), child.find('Dball')];
  const clicks = () => page.heard.filter((id) => id === 'clickSound').length;
  child.wait(44);
  child.tap('ball');
  expect([ball.visible, { x: carried.x, y: carried.y }, clicks(), page.mouse]).toEqual([false, child.lastPress, 1, false]);
  stage.move({ x: 123, y: 45 });
  child.wait(10);
  expect([carried.x, carried.y, child.find('bigHand').visible]).toEqual([123, 45, false]);
  // With the pointer on the upper edge the thing is held lower than the pointer, or part of it
  // would be cut off.
  stage.move({ x: 123, y: 0 });
  expect(carried.bounds(carried.transform.matrix).top, 'whole at the upper edge').toBeCloseTo(0);
  // Giving the thing away parks its carried clip at x -300 and brings the mouse pointer back. The
  // ball stays hidden, and the click count stays at 1 because only the taking clicks.
  child.tap('cat1');
  expect([child.carries, carried.x, ball.visible, clicks(), page.mouse]).toEqual([undefined, -300, false, 1, true]);
});

test('a finger has left a thing on its goal: the next press gives it, wherever that lands, unless it still lies where it was taken', () => {
  const { stage } = child;
  const elsewhere = { x: 40, y: 440 };
  child.wait(44);
  child.tap('ball');
  // The second argument marks the pointer as a finger. It has no hover, so where the thing was
  // last left decides what the next press means, not where that press lands.
  stage.move(child.placeOf('cat1'), true);
  stage.press(elsewhere, true);
  expect([child.carries, child.find('cat1').currentLabel]).toEqual([undefined, 'ball']);
  playThrough(child, { until: () => child.carries === 'Dcat' });
  // The cat hasn't been moved since it was taken, so the same press elsewhere must not give it
  // away.
  child.wait(10);
  stage.press(elsewhere, true);
  expect(child.carries).toBe('Dcat');
});

test('waiting: Rilou looks about, grows tense and sobs, and is quiet as soon as she is picked up', () => {
  const { game, page } = child;
  playThrough(child, { until: () => game.state.isWaitingH });
  const baby = child.find('baby1');
  // Forgets the sounds of the way here, so that the list below holds those of the waiting alone.
  page.heard.length = 0;
  // The checks fall at ticks 70, 100, 190, 280 and 370 of the waiting, between the changes of mood
  // and not on them.
  const moods = [70, 30, 90, 90, 90].map((ticks) => {
    child.wait(ticks);
    return baby.currentLabel;
  });
  expect(moods).toEqual(['normal', 'watch', 'tense', 'sobbing', 'tense']);
  expect(page.heard).toEqual(['watchSound', 'tenseSound', 'sobbingSound', 'tenseSound']);
  expect(game.state.tenseSND).toBeDefined();
  child.tap('baby1');
  // 200 ticks would be time for two more moods if she still waited; the count of sounds must stay
  // at 4.
  child.wait(200);
  expect([child.carries, game.state.tenseSND, page.heard.length]).toEqual(['Dbaby', undefined, 4]);
});

test('steps of the story come on their own time, two at once too, and wait while the game is paused or in portrait', () => {
  const { game, page } = child;
  child.wait(1);
  const steps: string[] = [];
  const later = (ticks: number, name: string) => ({ ticks, step: () => steps.push(name) });
  // Replaces whatever timers the level has set itself. After 9 ticks 1 and 3 are left; both holds
  // of 50 ticks must leave these as they are, so one more tick brings the first step and two more
  // the second.
  game.state.timers = [later(10, 'first'), later(12, 'second')];
  child.wait(9);
  game.callPause();
  child.wait(50);
  expect([steps, page.patch]).toEqual([[], true]);
  game.callUnpause();
  page.lockGame = true;
  child.wait(50);
  page.lockGame = false;
  child.wait(1);
  expect(steps).toEqual(['first']);
  child.wait(2);
  expect(steps).toEqual(['first', 'second']);
});

// Moods for which the clip has no label are passed over: "normal_turtle" has no "watch_turtle" and
// goes straight to "tense_turtle", and "tense_cow" has nowhere to go and stays. With normalWatch H
// swings between watch and normal, and only watch has a voice. A label that begins with no mood,
// such as "laugh", is left alone.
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
  const context = { state, page, rules: { moodPeriod: { [who]: 90 } } } as unknown as Context;
  const character = buildSymbol(child.stage.world, 'somebody') as Clip;
  // Whichever letter waits finds the same clip. Only that letter has a mood period, so updateMoods
  // skips the others and the clip moves one step at a time.
  Object.assign(state, { currentBaby: character, currentTeacher: character, currentJas: character, currentLiam: character });
  character.goTo(from);
  const wait = (ticks: number) => {
    for (; ticks > 0; ticks--) updateMoods(context);
  };
  // The waiting time is compared before it is raised, so the first change needs 91 ticks. It then
  // restarts at 1, and each later change comes after 90.
  wait(1);
  const seen = [1, 2, 3, 4].map(() => {
    wait(90);
    return character.currentLabel;
  });
  expect(seen.join(' ')).toBe(moods);
  expect(page.heard.map((id) => id.replace('Sound', '')).join(' ')).toBe(heard);
});

test('the same seed gives the same numbers', () => {
  const numbers = (seed: number) => {
    const random = createRandom(seed);
    return Array.from({ length: 1000 }, () => random.next());
  };
  const [one, again, other] = [numbers(7), numbers(7), numbers(8)] as const;
  expect(one).toEqual(again);
  expect(one).not.toEqual(other);
  expect(one.every((value) => value >= 0 && value < 1)).toBe(true);
  // One decimal means within 0.05 of the middle, wide enough for the mean of 1000 evenly spread
  // numbers.
  expect(one.reduce((sum, value) => sum + value) / 1000).toBeCloseTo(0.5, 1);
});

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
// Frame 0 has no label; "normal" is frame 1 and "tense_cow" frame 10, which makes 11 frames. Tests
// run only after the whole module has been read, so the clip may stand below the test that builds
// it.
clip('somebody', {
  frames: poses.length + 1,
  labels: Object.fromEntries(poses.map((label, index) => [label, index + 1])),
  layers: [],
});
