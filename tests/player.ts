import { createChance } from '../src/controller/chance.ts';
import { createGame } from '../src/controller/game.ts';
import type { Clip } from '../src/stage/clip.ts';
import { Stage } from '../src/stage/stage.ts';
import type { Thing, World } from '../src/stage/thing.ts';
import type { Point } from '../src/stage/transform.ts';
import { importArt, loadPictures, picturesIn, useNodeCanvas } from '../tools/offscreen.ts';
import { TestPage } from './page.ts';

const screens = ['Welcome', 'InstructionScreen', 'CreditScreen', 'LevelInstruction', 'Level1', 'Levelup', 'YouWinScreen'];
let picture: World['picture'];

/** in the coordinates of a tapping hand */
const fingertip = { x: 38, y: -7.6 };

/** A point in the middle of what is to be seen of a thing. */
export function middleOf(thing: Thing): Point | undefined {
  const { left, right, top, bottom } = thing.bounds(thing.stageMatrix);
  const steps = Array.from({ length: 12 }, (_, step) => (step + 0.5) / 12);
  const seen = steps
    .flatMap((across) => steps.map((down) => ({ x: left + across * (right - left), y: top + down * (bottom - top) })))
    .filter((point) => point.x > 0 && point.x < 800 && point.y > 0 && point.y < 480 && thing.isAt(point));
  const mean = (side: 'x' | 'y') => seen.reduce((sum, point) => sum + point[side], 0) / seen.length;
  const [x, y] = [mean('x'), mean('y')];
  const away = (point: Point) => Math.hypot(point.x - x, point.y - y);
  return seen.sort((one, other) => away(one) - away(other))[0];
}

/** An open thought bubble: whose it is, by letter, and what is to be seen in it. */
export interface Thought {
  who: 'H' | 'C';
  picture: string;
}

/** A child at the game: looks at the screen and presses what it sees there. */
export class Player {
  readonly page = new TestPage();
  readonly stage: Stage;
  readonly game: ReturnType<typeof createGame>;
  ticks = 0;
  lastPress: Point | undefined;

  /** Makes everything ready that players look at: once for all of a test file. */
  static async load(widest = 400): Promise<void> {
    useNodeCanvas();
    await importArt();
    const ids = new Set<string>();
    for (const screen of screens) picturesIn(screen, ids);
    picture = await loadPictures(ids, widest);
  }

  constructor(seed = 1) {
    this.stage = new Stage(picture);
    this.game = createGame({ stage: this.stage, page: this.page, chance: createChance(seed) });
    this.game.start();
  }

  wait(ticks: number): void {
    for (; ticks > 0; ticks--) {
      this.stage.tick();
      this.ticks++;
    }
  }

  /** What somebody thinks of now. */
  get thought(): Thought | undefined {
    for (const who of ['H', 'C'] as const) {
      const bubble: Clip | undefined = this.game.state.currentStep?.child(`bubble${who}`);
      if (bubble?.currentLabel === 'canAct') return { who, picture: bubble.child('hint').currentLabel ?? '' };
    }
    return undefined;
  }

  /** The place at which a hand taps, if one does. */
  get pointedAt(): Point | undefined {
    const hand = this.game.state.currentStep?.child('hand');
    return hand?.currentLabel ? hand.onShow[0]?.thing.toStage(fingertip) : undefined;
  }

  get carries(): boolean {
    return this.game.state.dragObject !== undefined;
  }

  /** Presses a point and lets go of it. */
  press(point: Point): void {
    this.lastPress = point;
    this.stage.move(point);
    this.stage.press(point);
    this.stage.release(point);
  }

  /** Where a thing is seen. */
  placeOf(name: string): Point {
    const thing = this.game.find(name);
    const point = thing?.visible && middleOf(thing);
    if (!point) throw new Error(`nothing is to be seen of ${name}: ${this.sight}`);
    return point;
  }

  tap(name: string): void {
    this.press(this.placeOf(name));
  }

  /** Takes a thing and puts it down on another. */
  carry(name: string, to: string): void {
    this.tap(name);
    this.wait(12);
    this.tap(to);
  }

  /** What is on the screen, for whoever has to find out why the story stands still. */
  get sight(): string {
    const { currentScreen, currentBaby, currentCat, dragObject, waits, nextActionC, nextActionH } = this.game.state;
    const who = [currentBaby, currentCat].map((clip) => `${clip?.instanceName} at ${clip?.currentLabel}`);
    return [
      `${currentScreen?.symbol.name}, ${who.join(', ')}`,
      `next ${nextActionH} and ${nextActionC}, ${waits.length} steps to come`,
      `thought ${JSON.stringify(this.thought)}, carries ${dragObject?.instanceName ?? 'nothing'}, tick ${this.ticks}`,
    ].join('; ');
  }
}
