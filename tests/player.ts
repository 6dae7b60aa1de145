import { createChance } from '../src/controller/chance.ts';
import { createGame } from '../src/controller/game.ts';
import { shownBox } from '../src/stage/bounds.ts';
import type { Clip } from '../src/stage/clip.ts';
import type { Point } from '../src/stage/pose.ts';
import { Stage } from '../src/stage/stage.ts';
import type { World } from '../src/stage/thing.ts';
import { TestPage } from './page.ts';

const width = 800;
const height = 480;
const step = 8;

/** What can be seen to ask for something. */
export interface Hint {
  /** who thinks of it: the letter of an open bubble; nobody where only the hint hand points */
  who: 'H' | 'C' | undefined;
  /** the picture in the bubble, or the label of the hand */
  picture: string;
}

/** A child at the game: looks at the screen and presses what it sees there. */
export class Player {
  readonly page = new TestPage();
  readonly stage: Stage;
  readonly game: ReturnType<typeof createGame>;
  ticks = 0;

  constructor(picture: World['picture'], seed: number) {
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

  /** What asks for something now. */
  get hint(): Hint | undefined {
    const level = this.game.state.currentStep;
    if (!level) return undefined;
    for (const who of ['H', 'C'] as const) {
      const bubble: Clip = level.child(`bubble${who}`);
      if (bubble.currentLabel === 'canAct') return { who, picture: bubble.child('hint').currentLabel ?? '' };
    }
    return this.hand ? { who: undefined, picture: this.hand } : undefined;
  }

  /** Presses a point and lets go of it. */
  press(point: Point): void {
    this.stage.move(point);
    this.stage.press(point);
    this.stage.release(point);
  }

  /** Presses a thing where it is seen. */
  tap(name: string): void {
    this.press(this.pointOn(name));
  }

  /** Takes a thing and puts it down on another. */
  carry(name: string, to: string): void {
    this.tap(name);
    this.wait(3);
    this.tap(to);
  }

  get carries(): boolean {
    return this.game.state.dragObject !== undefined;
  }

  /** What the hint hand says. */
  get hand(): string | undefined {
    return this.game.state.currentStep?.child('hand').currentLabel;
  }

  /** The place at which the hint hand taps, if it does. */
  get pointedAt(): Point | undefined {
    const hand = this.game.state.currentStep?.child('hand');
    return hand?.currentLabel ? hand.onShow[0]?.thing.toStage({ x: 0, y: 0 }) : undefined;
  }

  private find(name: string): Clip {
    const { currentScreen, currentStep, levelUp } = this.game.state;
    const panel: Clip | undefined = levelUp?.child('mc');
    const thing = name === 'hitT' ? currentStep?.child('train1').child(name) : (panel ?? currentScreen)?.find(name);
    if (!thing) throw new Error(`there is no ${name} on ${currentScreen?.symbol.name}`);
    return thing as Clip;
  }

  /** The point nearest to the middle of what is seen of a thing, on a part that nothing covers if there is one. */
  private pointOn(name: string): Point {
    const thing = this.find(name);
    const box = shownBox(thing, thing.stageMatrix);
    const [left, right] = [Math.max(1, box.left), Math.min(width - 1, box.right)];
    const [top, bottom] = [Math.max(1, box.top), Math.min(height - 1, box.bottom)];
    const points: Point[] = [];
    for (let x = left; x <= right; x += step) for (let y = top; y <= bottom; y += step) points.push({ x, y });
    const fromMiddle = ({ x, y }: Point) => Math.hypot(x - (left + right) / 2, y - (top + bottom) / 2);
    points.sort((one, other) => fromMiddle(one) - fromMiddle(other));
    let best: Point | undefined;
    for (const point of thing.visible ? points : []) {
      if (!thing.isAt(point)) continue;
      if (!thing.mouseEnabled || this.stage.thingAt(point) === thing) return point;
      best ??= point;
    }
    if (!best) throw new Error(`nothing is to be seen of ${name}: ${this.sight}`);
    return best;
  }

  /** What is on the screen, for whoever has to find out why the story stands still. */
  get sight(): string {
    const { currentScreen, currentBaby, currentCat, dragObject, waits, nextActionC, nextActionH } = this.game.state;
    const who = [currentBaby, currentCat].map((clip) => `${clip?.instanceName} at ${clip?.currentLabel}`);
    return [
      `${currentScreen?.symbol.name}, ${who.join(', ')}`,
      `next ${nextActionH} and ${nextActionC}, ${waits.length} steps to come`,
      `hint ${JSON.stringify(this.hint)}, carries ${dragObject?.instanceName ?? 'nothing'}, tick ${this.ticks}`,
    ].join('; ');
  }
}
