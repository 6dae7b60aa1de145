import { beforeAll, beforeEach, expect, test } from 'vitest';
import { TestPage } from '../../tests/page.ts';
import { definePlaceholder } from '../../tests/placeholders.ts';
import { useNodeCanvas } from '../../tools/offscreen.ts';
import { clip, named, part } from '../library/index.ts';
import { Stage } from '../stage/stage.ts';
import type { Thing } from '../stage/thing.ts';
import { createChance } from './chance.ts';
import { createGame } from './game.ts';

let stage: Stage;
let page: TestPage;
let game: ReturnType<typeof createGame>;

beforeAll(() => {
  useNodeCanvas();
  const stop = (self: { stop(): void }) => self.stop();
  definePlaceholder('hint01thinkingrilous01');
  definePlaceholder('cat_hint_hint_step1');
  clip('hintrilouste01', {
    frames: 5,
    labels: { canAct: 4 },
    layers: named({ hint: part('hint01thinkingrilous01') }),
    scripts: { 0: stop, 4: (self, { actHintH }) => [self.stop(), actHintH()] },
  });
  clip('cat_hint_step1', {
    frames: 5,
    labels: { canAct: 4 },
    layers: named({ hint: part('cat_hint_hint_step1') }),
    scripts: { 0: stop, 4: (self, { actHintC }) => [self.stop(), actHintC()] },
  });
  for (const name of ['Welcome', 'Levelup', 'Level1']) definePlaceholder(name);
});

beforeEach(() => {
  stage = new Stage(() => undefined);
  page = new TestPage();
  game = createGame({ stage, page, chance: createChance(1) });
  game.start();
  game.goTo(1);
});

function wait(ticks: number): void {
  for (; ticks > 0; ticks--) stage.tick();
}

function press(name: string): void {
  stage.press((game.find(name) as Thing).toStage({ x: 0, y: 0 }));
}

const asks = () =>
  [game.state.currentStep?.child('bubbleC'), game.state.currentStep?.child('bubbleH')].map((bubble) => bubble?.currentLabel);

test('the first hint comes after 30 ticks, its bubble 11 later, and then the ball can be pressed', () => {
  wait(30);
  expect(game.state.nextActionC).toBe('c_Dball');
  wait(13);
  press('ball');
  expect([asks(), game.state.dragObject]).toEqual([[undefined, undefined], undefined]);
  wait(1);
  press('ball');
  expect([asks(), game.state.dragObject?.instanceName]).toEqual([['canAct', undefined], 'Dball']);
});

test.each<[presses: string, carried: string | undefined, vivo: string]>([
  ['plate', undefined, 'normal'],
  ['cat1', undefined, 'normal'],
  ['ball', 'Dball', 'normal'],
  ['ball table1', 'Dball', 'normal'],
  ['ball plate', 'Dball', 'normal'],
  ['ball table1 cat1', undefined, 'ball'],
  ['ball cat1 cat1', undefined, 'ball'],
])('asked for the ball, presses on %s: carries %s, Vivo is at %s', (presses, carried, vivo) => {
  wait(44);
  presses.split(' ').forEach(press);
  expect([game.state.dragObject?.instanceName, game.state.currentStep?.child('cat1').currentLabel]).toEqual([carried, vivo]);
});

test('steps of the story come on their own time, two at once too, and wait while the game is paused or in portrait', () => {
  wait(1);
  const steps: string[] = [];
  const later = (ticks: number, name: string) => ({ ticks, step: () => steps.push(name) });
  game.state.waits = [later(10, 'first'), later(12, 'second')];
  wait(9);
  game.callPause();
  wait(50);
  expect([steps, page.patch]).toEqual([[], true]);
  game.callUnpause();
  page.lockGame = true;
  wait(50);
  page.lockGame = false;
  wait(1);
  expect(steps).toEqual(['first']);
  wait(2);
  expect(steps).toEqual(['first', 'second']);
});

test('Rilou grows impatient while she waits, and calms down when she gets what she wants', () => {
  wait(1);
  game.state.currentBaby = game.state.currentStep?.child('baby2');
  game.gudMrng();
  const moods = [90, 1, 90, 90, 90].map((ticks) => {
    wait(ticks);
    return game.state.currentBaby?.currentLabel;
  });
  expect(moods).toEqual(['normal', 'watch', 'tense', 'sobbing', 'tense']);
  wait(1);
  expect(page.heard.filter((id) => /watch|tense|sobbing/.test(id))).toEqual([
    'watchSound',
    'tenseSound',
    'sobbingSound',
    'tenseSound',
  ]);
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
  expect(one.reduce((sum, value) => sum + value) / 1000).toBeCloseTo(0.5, 1);
});
