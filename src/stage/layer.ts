import type { LetteringArt } from './lettering.ts';
import type { Mask } from './outline.ts';
import type { ShapeArt } from './shape.ts';
import type { Bone } from './thing.ts';
import type { Tint } from './tint.ts';
import type { Transform } from './transform.ts';

export type Source = { symbol: string; button?: boolean } | { shape: ShapeArt } | { lettering: LetteringArt };

/** One thing that a clip holds. It may stand at other places on other frames and stays the same thing. */
export class Instance {
  name = '';
  readonly source: Source;
  readonly tint: Tint | undefined;
  readonly cached: boolean;

  constructor(source: Source, tint?: Tint, cached = false) {
    this.source = source;
    this.tint = tint;
    this.cached = cached;
  }

  /** What it is called where people are told of it. */
  get title(): string {
    return this.name || ('symbol' in this.source ? this.source.symbol : 'shape' in this.source ? 'a shape' : 'a text');
  }
}

/** An instance on a frame: where it stands, and the frame it is held at (−1: it plays its own timeline). */
export interface Placed {
  readonly instance: Instance;
  readonly transform: Transform;
  readonly frame: number;
  /** a held frame past the end stays on the last one instead of going round */
  readonly once: boolean;
  /** it shows only where all of these let it */
  readonly masks: readonly Mask[];
  readonly bone?: Bone | undefined;
}

/** The frame that brought a thing on, from which it counts when it goes in step. */
export type Since = (instance: Instance) => number;

/** What stands in a clip, front to back, frame by frame. */
export interface Layer {
  readonly instances: readonly Instance[];
  /** the last frame that the layer names; a clip must be longer */
  readonly lastFrame: number;
  list(frame: number, since?: Since): readonly Placed[];
}
