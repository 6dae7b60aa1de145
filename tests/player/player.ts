import { contents } from '../../src/controller/contents.ts';
import { type Controller, createGame } from '../../src/controller/game.ts';
import { levels as allLevels, type LevelNumber, type LevelTable } from '../../src/controller/levels.ts';
import { createRandom } from '../../src/controller/random.ts';
import { letters } from '../../src/controller/rules/characters.ts';
import type { Letter } from '../../src/library/names/state.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { Stage } from '../../src/stage/stage.ts';
import type { Thing, World } from '../../src/stage/thing.ts';
import type { Point } from '../../src/stage/transform.ts';
import { importArt, loadPictures, picturesIn, useNodeCanvas } from '../../tools/offscreen.ts';
import { TestPage } from './page.ts';

let picture: World['picture'];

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

/** A child at the game: looks at the screen and presses what it sees there. */
export class Player {
  readonly page = new TestPage();
  readonly stage: Stage;
  readonly game: Controller;
  private readonly levels: LevelTable;
  ticks = 0;
  lastPress: Point | undefined;
  private readonly watchers: (() => void)[] = [];

  /** Makes everything ready that players look at: once for all of a test file. */
  static async load(widest = 400): Promise<void> {
    useNodeCanvas();
    await importArt();
    const ids = new Set<string>();
    for (const root of contents.flatMap(({ roots }) => roots)) picturesIn(root, ids);
    picture = await loadPictures(ids, widest);
  }

  /** A child for whom a level has just begun. */
  static at(level: LevelNumber, seed?: number, levels?: LevelTable): Player {
    const child = new Player(seed, levels);
    child.game.goTo(level);
    return child;
  }

  constructor(seed = 1, levels = allLevels) {
    this.levels = levels;
    this.stage = new Stage(picture);
    this.game = createGame({ stage: this.stage, page: this.page, random: createRandom(seed), levels });
    this.game.createWelcome();
  }

  /** The row of the level in play, or of the one that comes next. */
  get level() {
    return this.levels[this.game.state.currentLevel];
  }

  /** Lets somebody look after every tick. */
  watch(watcher: () => void): void {
    this.watchers.push(watcher);
  }

  wait(ticks: number): void {
    for (; ticks > 0; ticks--) {
      this.stage.tick();
      this.ticks++;
      for (const watcher of this.watchers) watcher();
    }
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
    const point = hand?.isInSight ? hand.onShow[0]?.thing.toStage(fingertip) : undefined;
    return point && isOnScreen(point) ? point : undefined;
  }

  /** The name of what is carried. */
  get carries(): string | undefined {
    return this.game.state.dragObject?.instanceName;
  }

  /** Presses a point and lets go of it. */
  press(point: Point): void {
    this.lastPress = point;
    this.stage.move(point);
    this.stage.press(point);
    this.stage.release(point);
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

  tap(path: string): void {
    this.press(this.placeOf(path));
  }

  /** Takes a thing and puts it down on another. */
  carry(path: string, to: string): void {
    this.tap(path);
    this.wait(12);
    this.tap(to);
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
      `thoughts ${this.thoughts.map(({ picture }) => picture)}, carries ${this.carries ?? 'nothing'}, tick ${this.ticks}`,
    ].join('; ');
  }
}
