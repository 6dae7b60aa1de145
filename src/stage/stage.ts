import { Backdrop } from './backdrop.ts';
import { Clip } from './clip.ts';
import { Container } from './container.ts';
import { DisplayList } from './display-list.ts';
import { countFrame, forgetBitmaps } from './spare-bitmaps.ts';
import type { Thing, World } from './thing.ts';
import type { Matrix, Point } from './transform.ts';
import { Tweens } from './tweens.ts';

export const stageWidth = 800;
export const stageHeight = 480;
export const framesPerSecond = 24;
export const tickMilliseconds = 1000 / framesPerSecond;

/** In ticks, and in the stage's units: a press so soon after another one, and so near, is the second half of a double tap. */
const [doubleTap, slip] = [6, 30];
/** In ticks: a press that lasts longer is no tap. */
export const longestTap = 24;

/** Whether two points are the same to a small hand, which slips between two taps, and trembles less where it lies. */
export const isNear = (one: Point, other: Point, within = slip): boolean => Math.hypot(one.x - other.x, one.y - other.y) < within;

/** What the pointer did: `click` is a release over the thing that was pressed. */
type PointerKind = 'press' | 'release' | 'click' | 'move' | 'over' | 'out' | 'leave';

export interface PointerReport {
  /** the thing that takes the pointer there, if any */
  target: Thing | undefined;
  /** where, in the stage's own coordinates */
  point: Point;
  /** a finger made it, which comes only with its press; else a mouse, which was there before */
  byFinger: boolean;
  /** where the press began that is on, or ends */
  pressedAt: Point;
  /** that press is short, and has stayed where it began */
  isTap: boolean;
}

type Listener = (report: PointerReport) => void;

/** One tree of clips, its clock and its pointer. */
export class Stage {
  readonly world: World;
  readonly root: Container;
  readonly tweens = new Tweens();
  private readonly backdrop = new Backdrop();
  private readonly listeners: Record<PointerKind, Set<Listener>> = {
    press: new Set(),
    release: new Set(),
    click: new Set(),
    move: new Set(),
    over: new Set(),
    out: new Set(),
    leave: new Set(),
  };
  private point: Point = { x: 0, y: 0 };
  /** the pointer is a mouse: even while it rests, it is over whatever comes to lie there */
  private hovers = false;
  private pressed: Thing | undefined;
  /** the last press that counted */
  private last = { point: this.point, tick: Number.NEGATIVE_INFINITY };
  private isDown = false;
  private ticks = 0;
  private under: Thing | undefined;

  constructor(picture: World['picture'], game: unknown = undefined) {
    this.world = { game, picture, fresh: [] };
    this.root = new Container(this.world);
    this.root.listed = true;
  }

  tick(): void {
    this.ticks++;
    this.tweens.advance(tickMilliseconds);
    this.root.tick();
    this.settle();
  }

  /** Every clip that has come on shows its first frame. From then on a go-to sent to it, or to a child of it, lasts. */
  settle(): void {
    const { fresh } = this.world;
    for (const thing of fresh) thing.settle();
    fresh.length = 0;
  }

  /** Draws the stage; the matrix carries its coordinates to the canvas's pixels. */
  draw(context: CanvasRenderingContext2D, matrix: Matrix): void {
    countFrame();
    const list = new DisplayList(context);
    this.root.draw({ context: list, tint: undefined }, matrix, 1);
    this.backdrop.paint(context, list);
  }

  /** The system may have emptied the bitmaps that are kept. */
  paintAnew(): void {
    this.backdrop.forget();
    forgetBitmaps();
  }

  /** Listens until the returned function is called. */
  on(kind: PointerKind, listener: Listener): () => void {
    this.listeners[kind].add(listener);
    return () => this.listeners[kind].delete(listener);
  }

  thingAt({ x, y }: Point): Thing | undefined {
    return this.root.pointed(x, y, 1);
  }

  /** The second half of a double tap isn't reported: it is one press with the first. */
  press(point: Point, byFinger = false): void {
    const target = this.find(point, byFinger);
    this.goOver(target);
    this.isDown = this.ticks - this.last.tick >= doubleTap || !isNear(point, this.last.point);
    if (!this.isDown) return;
    this.last = { point, tick: this.ticks };
    this.pressed = target;
    showState(target, 2);
    this.report('press', target);
  }

  /** The press that is on is no tap, nor the first half of a double one: it has met nothing, or a second finger has joined it. */
  forgetPress(): void {
    this.last = { ...this.last, tick: Number.NEGATIVE_INFINITY };
  }

  /** What letting go where the pointer is would click. */
  get held(): Thing | undefined {
    return this.pressed === this.thingAt(this.point) ? this.pressed : undefined;
  }

  release(point: Point, byFinger = false): void {
    const target = this.find(point, byFinger);
    if (!this.isDown) return;
    this.isDown = false;
    const { pressed } = this;
    this.pressed = undefined;
    showState(pressed, pressed === target ? 1 : 0);
    this.report('release', target);
    if (target && target === pressed) this.report('click', target);
  }

  move(point: Point, byFinger = false): void {
    const target = this.find(point, byFinger);
    this.report('move', target);
    this.goOver(target);
  }

  /** A mouse that rests is over whatever has come to lie under it. A button that pulses isn't left for the scenery behind its rim. */
  hover(): void {
    if (!this.hovers) return;
    const target = this.thingAt(this.point);
    if (target?.name || !takesPresses(this.under)) this.goOver(target);
  }

  /** There is no pointer any more: a finger was lifted, the mouse left, or the system took the touch for itself. */
  leave(): void {
    this.pressed = undefined;
    this.goOver(undefined);
    this.report('leave', undefined);
    this.hovers = false;
  }

  private find(point: Point, byFinger: boolean): Thing | undefined {
    this.point = point;
    this.hovers = !byFinger;
    return this.thingAt(point);
  }

  private goOver(target: Thing | undefined): void {
    const left = this.under;
    if (target === left) return;
    this.under = target;
    if (left) {
      showState(left, 0);
      this.report('out', left);
    }
    if (target) {
      showState(target, 1);
      this.report('over', target);
    }
  }

  private report(kind: PointerKind, target: Thing | undefined): void {
    const listeners = this.listeners[kind];
    const { point, hovers, last } = this;
    const isTap = this.ticks - last.tick < longestTap && isNear(point, last.point);
    const report = { target, point, byFinger: !hovers, pressedAt: last.point, isTap };
    for (const listener of [...listeners]) if (listeners.has(listener)) listener(report);
  }
}

/** Whether a press can reach a thing that has a name, wherever it is now. */
function takesPresses(thing: Thing | undefined): boolean {
  if (!thing?.name || !thing.isInSight) return false;
  for (let holder: Thing | undefined = thing; holder; holder = holder.parent) if (!holder.mouseEnabled) return false;
  return true;
}

function showState(thing: Thing | undefined, frame: number): void {
  if (thing instanceof Clip && thing.isButton) thing.goTo(frame);
}
