import { drawCached } from './bitmap-cache.ts';
import { isInside, type Mask, pathOf, unmasked } from './outline.ts';
import { outlineBox } from './outline-box.ts';
import { type Painter, type Place, Thing } from './thing.ts';
import { Box, identity, type Matrix, multiply } from './transform.ts';

/** A thing that holds others. They tick, are drawn and are hit with it. */
export class Container extends Thing {
  /** off: whatever it holds, a press reports the container itself */
  mouseChildren = true;
  /** what a timeline has placed, front to back */
  protected things: readonly Thing[] = [];
  /** the same as the timeline lists it: each shows only where all of its masks let it */
  protected list: readonly { readonly masks: readonly Mask[] }[] = [];
  /** children that code added, front to back, in front of the timeline's own */
  private added: readonly Thing[] = [];
  private readonly listeners = new Set<() => void>();

  /** Without a timeline it is always the first. */
  get currentFrame(): number {
    return 0;
  }

  /** Where the things on its bones are, while it changes its pose. */
  get blendedPose(): ReadonlyMap<Thing, Place> | undefined {
    return undefined;
  }

  /** Adds a thing on top of everything. */
  add(thing: Thing): void {
    thing.parent = this;
    thing.listed = true;
    this.world.fresh.push(thing);
    this.added = [thing, ...this.added.filter((other) => other !== thing)];
  }

  remove(thing: Thing): void {
    thing.listed = false;
    this.added = this.added.filter((other) => other !== thing);
  }

  /** Everything that it shows, front to back. */
  get onShow(): readonly Thing[] {
    return [...this.added, ...this.things];
  }

  private masksOf(index: number): readonly Mask[] {
    return this.list[index]?.masks ?? unmasked;
  }

  /** Advances everything that it holds by one frame, front to back, then calls the listeners. */
  tick(): void {
    const { added, things } = this;
    for (const thing of added) if (thing instanceof Container && thing.listed) thing.tick();
    for (const thing of things) if (thing instanceof Container && thing.listed) thing.tick();
    if (this.listeners.size === 0) return;
    for (const listener of [...this.listeners]) if (this.listeners.has(listener)) listener();
  }

  onTick(listener: () => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  draw(painter: Painter, matrix: Matrix, alpha: number): void {
    const { context } = painter;
    let masks = unmasked;
    for (let index = this.things.length - 1; index >= 0; index--) {
      const wanted = this.masksOf(index);
      if (wanted !== masks) {
        if (masks.length > 0) context.restore();
        masks = wanted;
        if (masks.length > 0) context.save();
        for (const mask of masks) {
          context.setTransform(...multiply(matrix, [1, 0, 0, 1, mask.x, mask.y]));
          context.clip(pathOf(mask.outline));
        }
      }
      drawChild(this.things[index] as Thing, painter, matrix, alpha);
    }
    if (masks.length > 0) context.restore();
    for (let index = this.added.length - 1; index >= 0; index--) {
      drawChild(this.added[index] as Thing, painter, matrix, alpha);
    }
  }

  bounds(matrix: Matrix = identity): Box {
    const box = new Box();
    const boxOf = (thing: Thing) => thing.bounds(multiply(matrix, thing.transform.matrix));
    for (const thing of this.added) box.addBox(identity, boxOf(thing));
    this.things.forEach((thing, index) => {
      const own = boxOf(thing);
      for (const { outline, x, y } of this.masksOf(index))
        own.intersect(new Box().addBox(multiply(matrix, [1, 0, 0, 1, x, y]), outlineBox(outline)));
      box.addBox(identity, own);
    });
    return box;
  }

  covers(x: number, y: number, alpha: number): boolean {
    const found = this.search(x, y, alpha, (thing, ownX, ownY, ownAlpha) =>
      thing.covers(ownX, ownY, ownAlpha) ? thing : undefined,
    );
    return found !== undefined;
  }

  override pointed(x: number, y: number, alpha: number): Thing | undefined {
    if (!this.visible || !this.mouseEnabled) return undefined;
    const found = this.search(x, y, alpha, (thing, ownX, ownY, ownAlpha) => thing.pointed(ownX, ownY, ownAlpha));
    return found && !this.mouseChildren ? this : found;
  }

  /** Carries a point down to the children, front to back, until one answers. */
  search(
    x: number,
    y: number,
    alpha: number,
    ask: (thing: Thing, x: number, y: number, alpha: number) => Thing | undefined,
  ): Thing | undefined {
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
      if (found && this.masksOf(index).every((mask) => isInside(mask, x, y))) return found;
    }
    return undefined;
  }
}

function drawChild(thing: Thing, painter: Painter, parent: Matrix, parentAlpha: number): void {
  const alpha = parentAlpha * thing.transform.alpha;
  if (!thing.visible || alpha <= 0) return;
  const matrix = painter.blended?.get(thing) ?? multiply(parent, thing.transform.matrix);
  const outerTint = painter.tint;
  painter.tint = thing.tint ?? outerTint;
  const still = painter.stillSeen?.get(thing);
  if (still) still.thing.draw(painter, multiply(matrix, still.placed), alpha);
  else if (thing.cached) drawCached(thing, painter, matrix, alpha);
  else thing.draw(painter, matrix, alpha);
  painter.tint = outerTint;
}
