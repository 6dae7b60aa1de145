/** Runs in the page of a built game: a child who follows the hints and presses anywhere else in between. */
import type { Controller } from '../../src/controller/game.ts';
import { levels } from '../../src/controller/levels.ts';
import { createRandom } from '../../src/controller/random.ts';
import type { Container } from '../../src/stage/container.ts';
import type { Point } from '../../src/stage/transform.ts';
import { Eyes, middleOf } from './eyes.ts';
import { buttons, followHints } from './play-through.ts';

/** A real click, at a point of the stage. */
type Click = (point: Point) => Promise<void>;

const { game, clickStage } = globalThis as typeof globalThis & { game: Controller; clickStage: Click };
const { state } = game;
const stage = state.currentScreen?.parent as Container;
const eyes = new Eyes(game, levels);

function wait(ticks: number): Promise<void> {
  return new Promise((resolve) => {
    const stop = stage.onTick(() => {
      if (--ticks > 0) return;
      stop();
      resolve();
    });
  });
}

/** Plays the level on show, and all that it leads to, until the level-up panel comes. */
async function playLevel(): Promise<string[]> {
  const random = createRandom(1);
  const play = followHints(eyes);
  for (let step = play.next(); ; step = play.next()) {
    if (step.done) return step.value;
    if (step.value) await clickStage(step.value);
    else {
      await clickStage({ x: random.next() * 800, y: random.next() * 480 });
      await wait(10);
    }
  }
}

/** From the welcome screen to the next game's welcome screen. Returns the screens and levels on the way, and the hints answered. */
export async function playGame(): Promise<{ screens: string[]; answered: string[] }> {
  const screens: string[] = [];
  const answered: string[] = [];
  const stop = stage.onTick(() => {
    const screen = (state.levelUp ?? state.currentScreen)?.symbol.name;
    if (screen && screen !== screens.at(-1)) screens.push(screen);
  });
  while (screens.length < 2 || screens.at(-1) !== 'Welcome') {
    const button = buttons.map((name) => game.find(name)).find((found) => found?.isInSight);
    // one that slides in may not be on the stage yet
    const point = button && middleOf(button);
    if (point) await clickStage(point);
    else if (state.currentStep && !state.levelUp) answered.push(...(await playLevel()));
    await wait(10);
  }
  stop();
  return { screens, answered };
}
