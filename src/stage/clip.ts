import { drawCached } from './bitmap-cache.ts';
import { alphaAtOrigin } from './canvas.ts';
import { Lettering } from './lettering.ts';
import { outlineBox } from './outline.ts';
import { Picture } from './picture.ts';
import { PoseBlend } from './pose-blend.ts';
import { pathOf, Shape } from './shape.ts';
import {
  type ClipSymbol,
  clipSymbol,
  type Entry,
  type Instance,
  type Mask,
  pictureSize,
  type Source,
  unknownSymbol,
  unmasked,
} from './symbols.ts';
import { type Painter, Thing, type World } from './thing.ts';
import { Box, identity, type Matrix, multiply, type Transform } from './transform.ts';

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

/** Builds what an instance stands for. */
function build(world: World, { source, tint, cached, name, bone }: Instance): Thing {
  const thing = buildSource(world, source);
  thing.tint = tint;
  thing.cached = cached;
  thing.bone = bone;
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

function inMask({ outline, x, y }: Mask, atX: number, atY: number): boolean {
  return (
    alphaAtOrigin((context) => {
      context.setTransform(1, 0, 0, 1, x - atX, y - atY);
      context.fillStyle = '#000000';
      context.fill(pathOf(outline));
    }) > 127
  );
}

/**
 * A timeline clip at play. `count` is the frame it was last sent to plus the frames it has advanced since, never
 * wrapped; `shown` is the frame on show, −1 before the first. A posed clip is held at a frame by its parent.
 */
export class Clip<Type extends ClipType = AnyClip> extends Thing {
  readonly symbol: ClipSymbol;
  /** off: whatever it holds, a press reports the clip itself */
  mouseChildren = true;
  playing = true;
  private count = 0;
  private shown = -1;
  private posed = false;
  private readonly children: (Thing | undefined)[] = [];
  private list: readonly Entry[] = [];
  /** see `Listing` */
  private childrenKey: string | undefined;
  private things: Thing[] = [];
  /** children that code added, front to back, in front of the timeline's own */
  private added: Thing[] = [];
  private readonly listeners = new Set<() => void>();
  private hitArea: Thing | undefined;
  private blend: PoseBlend | undefined;

  constructor(world: World, symbol: ClipSymbol) {
    super(world);
    this.symbol = symbol;
  }

  get currentFrame(): number {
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
    this.blend = new PoseBlend(this as unknown as Clip, other.blend, other as unknown as Clip);
  }

  private send(place: string | number, playing: boolean): void {
    if (this.posed) return;
    const target = typeof place === 'number' ? place : this.symbol.frameOf(place);
    this.playing = playing;
    if (target === undefined || target === this.count) return;
    if (this.symbol.blend > 0) this.blend = new PoseBlend(this as unknown as Clip, this.blend);
    this.count = target;
    this.enter(target % this.symbol.length);
  }

  /** Shows a frame: places its children, restarts those that come on, takes off the others, then runs its script. */
  private enter(frame: number): void {
    this.shown = frame;
    const { entries, childrenKey } = this.symbol.list(frame);
    this.list = entries;
    if (childrenKey === this.childrenKey) {
      for (let index = 0; index < entries.length; index++) {
        const entry = entries[index] as Entry;
        const thing = this.things[index] as Thing;
        thing.place(entry.transform, this.symbol, entry.child);
        if (entry.frame >= 0 && thing instanceof Clip) thing.join(entry);
      }
    } else this.replaceChildren(entries, childrenKey);
    if (!this.posed) this.symbol.scripts[frame]?.(this as unknown as Clip, this.world.game as never);
  }

  /** Other things than on the frame before. */
  private replaceChildren(entries: readonly Entry[], childrenKey: string): void {
    const before = this.things;
    this.childrenKey = childrenKey;
    this.things = entries.map((entry) => {
      const thing = this.childAt(entry.child);
      thing.place(entry.transform, this.symbol, entry.child);
      if (thing instanceof Clip) thing.join(entry);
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
    this.world.fresh.push(this as unknown as Clip);
    for (const thing of this.things) thing.listed = false;
    this.list = [];
    this.childrenKey = undefined;
    this.things = [];
  }

  /** Advances by one frame, then everything on the list, front to back, then the listeners. */
  tick(): void {
    if (this.blend && !this.blend.tick()) this.blend = undefined;
    if (!this.posed && this.playing) {
      if (this.shown >= 0) this.count++;
      const frame = this.count % this.symbol.length;
      if (frame !== this.shown) this.enter(frame);
    } else if (this.shown < 0) this.world.fresh.push(this as unknown as Clip);
    const { added, things } = this;
    for (const thing of added) if (thing instanceof Clip && thing.listed) thing.tick();
    for (const thing of things) if (thing instanceof Clip && thing.listed) thing.tick();
    if (this.listeners.size === 0) return;
    for (const listener of [...this.listeners]) if (this.listeners.has(listener)) listener();
  }

  /** A clip that came on during the tick shows its first frame before it is drawn. */
  settle(): void {
    if (this.shown < 0 && this.onStage) this.enter(this.count % this.symbol.length);
  }

  onTick(listener: () => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  private childAt(index: number): Thing {
    const known = this.children[index];
    if (known) return known;
    const thing = build(this.world, this.symbol.instances[index] as Instance);
    thing.parent = this as unknown as Clip;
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

  /** Adds a thing on top of everything. */
  add(thing: Thing): void {
    thing.parent = this as unknown as Clip;
    thing.listed = true;
    if (thing instanceof Clip) this.world.fresh.push(thing);
    this.added = [thing, ...this.added.filter((other) => other !== thing)];
  }

  remove(thing: Thing): void {
    thing.listed = false;
    this.added = this.added.filter((other) => other !== thing);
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

  draw(painter: Painter, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void {
    // of two blends in one another, the outer one holds
    if (this.blend && !painter.blended) {
      const onCanvas = [...this.blend.pose].map(([thing, matrix]) => [thing, multiply([a, b, c, d, e, f], matrix)] as const);
      painter = { ...painter, blended: new Map(onCanvas) };
    }
    const { context } = painter;
    let masks = unmasked;
    for (let index = this.things.length - 1; index >= 0; index--) {
      const thing = this.things[index] as Thing;
      const wanted = (this.list[index] as Entry).masks;
      if (wanted !== masks) {
        if (masks.length > 0) context.restore();
        masks = wanted;
        if (masks.length > 0) context.save();
        for (const mask of masks) {
          context.setTransform(a, b, c, d, a * mask.x + c * mask.y + e, b * mask.x + d * mask.y + f);
          context.clip(pathOf(mask.outline));
        }
      }
      drawThing(thing, painter, a, b, c, d, e, f, alpha);
    }
    if (masks.length > 0) context.restore();
    for (let index = this.added.length - 1; index >= 0; index--) {
      drawThing(this.added[index] as Thing, painter, a, b, c, d, e, f, alpha);
    }
  }

  protected measure(matrix: Matrix): Box {
    const box = new Box();
    for (const { thing, transform, masks } of this.onShow) {
      const own = thing.bounds(multiply(matrix, transform.matrix));
      for (const { outline, x, y } of masks)
        own.intersect(new Box().addBox(multiply(matrix, [1, 0, 0, 1, x, y]), outlineBox(outline)));
      box.addBox(identity, own);
    }
    return box;
  }

  covers(x: number, y: number, alpha: number): boolean {
    return (
      this.search(x, y, alpha, (thing, ownX, ownY, ownAlpha) => (thing.covers(ownX, ownY, ownAlpha) ? thing : undefined)) !==
      undefined
    );
  }

  override pointed(x: number, y: number, alpha: number): Thing | undefined {
    if (!this.visible || !this.mouseEnabled) return undefined;
    if (this.hitArea) return this.hitArea.covers(x, y, alpha) ? this : undefined;
    const found = this.search(x, y, alpha, (thing, ownX, ownY, ownAlpha) => thing.pointed(ownX, ownY, ownAlpha));
    return found && !this.mouseChildren ? this : found;
  }

  /** Carries a point down to the children, front to back, until one answers. */
  private search(
    x: number,
    y: number,
    alpha: number,
    ask: (thing: Thing, x: number, y: number, alpha: number) => Thing | undefined,
  ) {
    const askAt = (thing: Thing) => {
      const { matrix, alpha: own } = thing.transform;
      if (!thing.visible || own <= 0) return undefined;
      const [a, b, c, d, e, f] = matrix;
      const area = a * d - b * c;
      if (!area) return undefined;
      return ask(thing, (d * (x - e) - c * (y - f)) / area, (a * (y - f) - b * (x - e)) / area, alpha * own);
    };
    for (const thing of this.added) {
      const found = askAt(thing);
      if (found) return found;
    }
    for (let index = 0; index < this.things.length; index++) {
      const found = askAt(this.things[index] as Thing);
      if (found && (this.list[index] as Entry).masks.every((mask) => inMask(mask, x, y))) return found;
    }
    return undefined;
  }

  /** Everything on the list with its transform and masks, front to back. */
  get onShow(): readonly { thing: Thing; transform: Transform; masks: readonly Mask[] }[] {
    return [
      ...this.added.map((thing) => ({ thing, transform: thing.transform, masks: unmasked })),
      ...this.things.map((thing, index) => ({ thing, transform: thing.transform, masks: (this.list[index] as Entry).masks })),
    ];
  }

  /** Makes a still of a clip that is never ticked: this frame with the first frames of all that it holds, without scripts. */
  freeze(frame: number): void {
    this.join({ frame, once: false });
    for (const thing of this.things) if (thing instanceof Clip) thing.freeze(thing.currentFrame);
  }
}

function drawThing(
  thing: Thing,
  painter: Painter,
  a: number,
  b: number,
  c: number,
  d: number,
  e: number,
  f: number,
  alpha: number,
): void {
  const { matrix, alpha: own } = thing.transform;
  const shownAlpha = alpha * own;
  if (!thing.visible || shownAlpha <= 0) return;
  const ownA = a * matrix[0] + c * matrix[1];
  const ownB = b * matrix[0] + d * matrix[1];
  const ownC = a * matrix[2] + c * matrix[3];
  const ownD = b * matrix[2] + d * matrix[3];
  const ownE = a * matrix[4] + c * matrix[5] + e;
  const ownF = b * matrix[4] + d * matrix[5] + f;
  const blended = painter.blended?.get(thing);
  const outerTint = painter.tint;
  painter.tint = thing.tint ?? outerTint;
  if (thing.cached) drawCached(thing, painter, blended ?? [ownA, ownB, ownC, ownD, ownE, ownF], shownAlpha);
  else if (blended) thing.draw(painter, ...blended, shownAlpha);
  else thing.draw(painter, ownA, ownB, ownC, ownD, ownE, ownF, shownAlpha);
  painter.tint = outerTint;
}
