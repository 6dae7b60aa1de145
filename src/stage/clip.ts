import { unknownSymbol } from './checks.ts';
import type { ClipSymbol, Entry } from './clip-symbol.ts';
import { Container } from './container.ts';
import type { Instance, Source } from './layer.ts';
import { Lettering } from './lettering.ts';
import { LingeringFaces } from './lingering-faces.ts';
import { Picture, pictureSize } from './picture.ts';
import { PoseBlend } from './pose-blend.ts';
import { Shape } from './shape.ts';
import { clipSymbol } from './symbols.ts';
import type { Painter, Thing, World } from './thing.ts';
import { type Matrix, multiply } from './transform.ts';

/** What is known of a clip while the game is compiled: the labels it can be sent to and its named children. */
export interface ClipType {
  labels: string;
  children: object;
}

/** A clip of which nothing is known. */
interface AnyClip {
  labels: string;
  children: Record<string, Clip>;
}

/** What a clip does when it enters a frame. */
export type Script = (clip: Clip, game: never) => void;

/** Builds what an instance stands for. */
function build(world: World, { source, tint, cached, name }: Instance): Thing {
  const thing = buildSource(world, source);
  thing.tint = tint;
  thing.cached = cached;
  thing.instanceName = name;
  return thing;
}

function buildSource(world: World, source: Source): Thing {
  if ('shape' in source) return new Shape(world, source.shape);
  if ('lettering' in source) return new Lettering(world, source.lettering);
  const thing = buildSymbol(world, source.symbol);
  if (source.button && thing instanceof Clip) thing.becomeButton();
  return thing;
}

/** A new instance of a clip or picture, by its name in the symbol table. */
export function buildSymbol(world: World, name: string): Clip | Picture {
  const symbol = clipSymbol(name);
  if (symbol) return new Clip(world, symbol);
  const size = pictureSize(name);
  if (size) return new Picture(world, name, size);
  throw unknownSymbol(name);
}

/**
 * A timeline clip at play. `count` is the frame it was last sent to plus the frames it has advanced since, never
 * wrapped; `shown` is the frame on show, −1 before the first. A posed clip is held at a frame by its parent.
 */
export class Clip<Type extends ClipType = AnyClip> extends Container {
  readonly symbol: ClipSymbol;
  playing = true;
  private count = 0;
  private shown = -1;
  private posed = false;
  private readonly children: (Thing | undefined)[] = [];
  /** see `Listing` */
  private childrenKey: string | undefined;
  private hitArea: Thing | undefined;
  private blend: PoseBlend | undefined;
  private lingering: LingeringFaces | undefined;

  constructor(world: World, symbol: ClipSymbol) {
    super(world);
    this.symbol = symbol;
    this.face = symbol.face;
  }

  override get currentFrame(): number {
    return Math.max(0, this.shown);
  }

  /** Which pass through its frames this is since it came on or was last sent somewhere, from 1. */
  get pass(): number {
    return Math.floor(this.count / this.symbol.length) + 1;
  }

  get currentLabel(): Type['labels'] | undefined {
    return this.symbol.labelAt(this.currentFrame);
  }

  /** Stops the clip and shows a frame, at once. A label that the clip lacks leaves it where it is, or throws: see `useChecks`. */
  goTo(place: Type['labels'] | number): void {
    this.send(place, false);
  }

  /** Shows a frame at once and plays on from there. */
  playFrom(place: Type['labels'] | number): void {
    this.send(place, true);
  }

  /** The same as the next pass, where `playFrom` begins the count anew. */
  repeatFrom(place: Type['labels'] | number): void {
    const frame = typeof place === 'number' ? place : this.symbol.frameOf(place);
    if (frame !== undefined) this.playFrom(this.pass * this.symbol.length + frame);
  }

  stop(): void {
    this.playing = false;
  }

  play(): void {
    this.playing = true;
  }

  /** Takes the place of another clip of the same character: its bones travel from where that one had them. */
  blendFrom<Other extends ClipType>(other: Clip<Other>): void {
    this.blend = new PoseBlend(this, this.symbol.blend, other.blend, other);
    this.lingering = new LingeringFaces(this, other.lingering, other);
  }

  override get blendedPose() {
    return this.blend?.pose;
  }

  private send(place: string | number, playing: boolean): void {
    if (this.posed) return;
    const target = typeof place === 'number' ? place : this.symbol.frameOf(place);
    this.playing = playing;
    if (target === undefined || target === this.count) return;
    if (this.symbol.blend > 0) this.blendFrom(this);
    this.count = target;
    this.enter(target % this.symbol.length);
  }

  /** Shows a frame: places its children, restarts those that come on, takes off the others, then runs its script. */
  private enter(frame: number): void {
    this.shown = frame;
    const { entries, childrenKey } = this.symbol.list(frame);
    this.list = entries;
    if (childrenKey === this.childrenKey) {
      for (let index = 0; index < entries.length; index++) this.placeChild(this.things[index] as Thing, entries[index] as Entry);
    } else this.replaceChildren(entries, childrenKey);
    if (!this.posed) this.symbol.scripts[frame]?.(this as never, this.world.game as never);
  }

  private placeChild(thing: Thing, entry: Entry): void {
    thing.place(entry.transform, this.symbol, entry.child);
    thing.bone = entry.bone;
    if (thing instanceof Clip) thing.join(entry);
  }

  /** Other things than on the frame before. */
  private replaceChildren(entries: readonly Entry[], childrenKey: string): void {
    const before = this.things;
    this.childrenKey = childrenKey;
    this.things = entries.map((entry) => {
      const thing = this.childAt(entry.child);
      this.placeChild(thing, entry);
      return thing;
    });
    for (const thing of before) thing.listed = false;
    for (const thing of this.things) thing.listed = true;
  }

  /** The clip is on its parent's new list. */
  private join({ frame, once }: Pick<Entry, 'frame' | 'once'>): void {
    if (frame >= 0) {
      this.posed = true;
      const { length } = this.symbol;
      const target = once ? Math.min(frame, length - 1) : frame % length;
      if (target !== this.shown) this.enter(target);
    } else if (!this.listed) this.restart();
    else if (this.posed) {
      this.posed = false;
      this.count = this.shown;
    }
  }

  private restart(): void {
    this.posed = false;
    this.playing = !this.isButton;
    this.count = 0;
    this.shown = -1;
    this.world.fresh.push(this);
    for (const thing of this.things) thing.listed = false;
    this.list = [];
    this.childrenKey = undefined;
    this.things = [];
  }

  /** Advances by one frame before everything that it holds does. */
  override tick(): void {
    if (this.blend && !this.blend.tick()) this.blend = undefined;
    if (this.lingering && !this.lingering.tick()) this.lingering = undefined;
    if (!this.posed && this.playing) {
      if (this.shown >= 0) this.count++;
      const frame = this.count % this.symbol.length;
      if (frame !== this.shown) this.enter(frame);
    } else if (this.shown < 0) this.world.fresh.push(this);
    super.tick();
  }

  /** A clip that came on during the tick shows its first frame before it is drawn. */
  override settle(): void {
    if (this.shown < 0 && this.onStage) this.enter(this.count % this.symbol.length);
  }

  private childAt(index: number): Thing {
    const known = this.children[index];
    if (known) return known;
    const thing = build(this.world, this.symbol.instances[index] as Instance);
    thing.parent = this;
    this.children[index] = thing;
    return thing;
  }

  /** A child by its instance name, on the list or not. */
  child<Name extends keyof Type['children'] & string>(name: Name): Type['children'][Name] {
    const found = this.find(name);
    if (!found) throw new Error(`clip ${this.symbol.name} has no child named ${name}`);
    return found as Type['children'][Name];
  }

  /** The same where the clip may lack such a child. */
  find(name: string): Thing | undefined {
    const index = this.symbol.instances.findIndex((instance) => instance.name === name);
    if (index < 0) return undefined;
    const known = this.children[index];
    if (known) return known;
    const thing = this.childAt(index);
    thing.place(this.symbol.firstTransform(index), this.symbol, index);
    return thing;
  }

  /** Frames 0, 1 and 2 become the button's idle, over and down states; frame 3 is what the pointer must hit. */
  becomeButton(): void {
    this.mouseChildren = false;
    const area = new Clip(this.world, this.symbol);
    area.freeze(3);
    this.hitArea = area;
    this.goTo(0);
  }

  get isButton(): boolean {
    return this.hitArea !== undefined;
  }

  override draw(painter: Painter, matrix: Matrix, alpha: number): void {
    // of two blends in one another, the outer one draws: it has the other in its pose
    if (this.blend && !painter.blended) {
      const onCanvas = [...this.blend.pose].map(([thing, { drawn }]) => [thing, multiply(matrix, drawn)] as const);
      painter = { ...painter, blended: new Map(onCanvas) };
    }
    if (this.lingering && !painter.stillSeen?.size) painter = { ...painter, stillSeen: this.lingering.stillSeen };
    super.draw(painter, matrix, alpha);
  }

  override linger(): boolean {
    if (this.shown + 1 >= this.symbol.length) return false;
    this.freeze(this.shown + 1);
    return true;
  }

  override pointed(x: number, y: number, alpha: number): Thing | undefined {
    if (!this.hitArea) return super.pointed(x, y, alpha);
    return this.visible && this.mouseEnabled && this.hitArea.covers(x, y, alpha) ? this : undefined;
  }

  /** Makes a still of a clip that is never ticked: this frame with the first frames of all that it holds, without scripts. */
  freeze(frame: number): void {
    this.join({ frame, once: false });
    for (const thing of this.things) if (thing instanceof Clip) thing.freeze(thing.currentFrame);
  }
}
