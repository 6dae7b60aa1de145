import { contents } from '../../src/controller/contents.ts';
import type { LevelNumber, LevelTable } from '../../src/controller/context.ts';
import { createGame } from '../../src/controller/game.ts';
import { levels as allLevels } from '../../src/controller/levels.ts';
import { createRandom } from '../../src/controller/random.ts';
import { Stage } from '../../src/stage/stage.ts';
import type { World } from '../../src/stage/thing.ts';
import type { Point } from '../../src/stage/transform.ts';
import { importArt, loadPictures, picturesIn, useNodeCanvas } from '../offscreen.ts';
import { Eyes } from './eyes.ts';
import { TestPage } from './page.ts';

let picture: World['picture'];

/** A child at the game: looks at the screen and presses what it sees there. */
export class Player extends Eyes {
  readonly page: TestPage;
  readonly stage: Stage;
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
    const [page, stage] = [new TestPage(), new Stage(picture)];
    super(createGame({ stage, page, random: createRandom(seed), levels }), levels);
    this.page = page;
    this.stage = stage;
    this.game.createWelcome();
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

  /** Presses a point and lets go of it. */
  press(point: Point): void {
    this.lastPress = point;
    this.stage.move(point);
    this.stage.press(point);
    this.stage.release(point);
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
}
