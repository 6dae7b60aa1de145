/** What is seen of a game, and where to press it; the same for a game in a test and for a built one in a browser. */

import type { LevelTable } from '../../src/controller/context.ts';
import type { Controller } from '../../src/controller/game.ts';
import { letters } from '../../src/controller/rules/characters.ts';
import type { Letter } from '../../src/library/state.ts';
import type { Clip } from '../../src/stage/clip.ts';
import type { Thing } from '../../src/stage/thing.ts';
import type { Point } from '../../src/stage/transform.ts';

/** in the coordinates of a tapping hand */
const fingertip = { x: 38, y: -7.6 };

export const isOnScreen = ({ x, y }: Point) => x > 0 && x < 800 && y > 0 && y < 480;

/** A point in the middle of what is to be seen of a thing. */
export function middleOf(thing: Thing): Point | undefined {
  const { left, right, top, bottom } = thing.bounds(thing.stageMatrix);
  const steps = Array.from({ length: 12 }, (_, step) => (step + 0.5) / 12);
  const seen = steps
    .flatMap((across) => steps.map((down) => ({ x: left + across * (right - left), y: top + down * (bottom - top) })))
    .filter((point) => isOnScreen(point) && thing.isAt(point));
  const mean = (side: 'x' | 'y') => seen.reduce((sum, point) => sum + point[side], 0) / seen.length;
  const [x, y] = [mean('x'), mean('y')];
  const away = (point: Point) => Math.hypot(point.x - x, point.y - y);
  return seen.sort((one, other) => away(one) - away(other))[0];
}

/** An open thought bubble: whose it is, and the label of the picture in it. */
export interface Thought {
  who: Letter;
  picture: string;
}

export class Eyes {
  readonly game: Controller;
  private readonly levels: LevelTable;

  constructor(game: Controller, levels: LevelTable) {
    this.game = game;
    this.levels = levels;
  }

  /** The row of the level in play, or of the one that comes next. */
  get level() {
    return this.levels[this.game.state.currentLevel];
  }

  /** What everybody thinks of now. */
  get thoughts(): Thought[] {
    return letters.flatMap((who) => {
      const bubble = this.game.state.currentStep?.find(`bubble${who}`) as Clip | undefined;
      return bubble?.isInSight && bubble.currentLabel === 'canAct'
        ? [{ who, picture: bubble.child('hint').currentLabel ?? '' }]
        : [];
    });
  }

  /** The place at which a hand taps, if one does. */
  get pointedAt(): Point | undefined {
    const hand = this.game.state.currentStep?.find('hand') as Clip | undefined;
    const point = hand?.isInSight ? hand.onShow[0]?.toStage(fingertip) : undefined;
    return point && isOnScreen(point) ? point : undefined;
  }

  /** The name of what is carried. */
  get carries(): string | undefined {
    return this.game.state.dragObject?.instanceName;
  }

  /** A clip of the screen or level by its name, or by a path of names: "car.baby1". */
  find(path: string): Clip {
    const [name = '', ...inner] = path.split('.');
    const found = inner.reduce((clip, child) => clip?.find(child) as Clip | undefined, this.game.find(name) as Clip | undefined);
    if (!found) throw new Error(`there is no ${path}: ${this.sight}`);
    return found;
  }

  /** Where a thing is seen. */
  placeOf(path: string): Point {
    const thing = this.find(path);
    const point = thing.isInSight && middleOf(thing);
    if (!point) throw new Error(`nothing is to be seen of ${path}: ${this.sight}`);
    return point;
  }

  /** What is on the screen, for whoever has to find out why the story stands still. */
  get sight(): string {
    const { state } = this.game;
    const who = [state.currentBaby, state.currentCat, state.currentTeacher, state.currentJas, state.currentLiam];
    return [
      [
        state.currentScreen?.symbol.name,
        ...who.flatMap((clip) => (clip ? `${clip.instanceName} at ${clip.currentLabel}` : [])),
      ].join(', '),
      `next ${letters.flatMap((letter) => state[`nextAction${letter}`] || []).join(' and ')}, ${state.timers.length} timers run`,
      `thoughts ${this.thoughts.map(({ picture }) => picture)}, carries ${this.carries ?? 'nothing'}`,
    ].join('; ');
  }
}
