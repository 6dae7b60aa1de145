/** The simplest layer is a part: one thing in one place. */

import { Instance, type Layer, type Placed, type Since, type Source } from '../layer.ts';
import { centred } from '../lettering.ts';
import { unmasked } from '../outline.ts';
import type { Fill, Stroke } from '../shape.ts';
import type { Bone } from '../thing.ts';
import type { Tint } from '../tint.ts';
import { identityTransform, makeTransform, type Transform, type TransformValues, transformKeys } from '../transform.ts';

export type Pair = readonly [number, number];

/** A thing's transform beside its position, and how its own timeline plays. */
export interface Placement {
  /** one factor, or width and height */
  scale?: number | Pair;
  /** degrees, clockwise */
  turn?: number;
  /** turn of its own vertical and of its horizontal; 180 apart is a mirror image */
  skew?: Pair;
  /** mirrored left to right, then turned */
  flip?: boolean;
  /** the point of the thing that its place means and that it turns about */
  about?: Pair;
  alpha?: number;
  /** a still: held at this frame of its own */
  pose?: number;
  /** goes on in step with its parent from this frame of its own */
  inStep?: number;
  /** in step, but stays on its last frame instead of going round */
  once?: boolean;
}

export interface PartOptions extends Placement {
  tint?: Tint;
  /** for what never changes in itself and keeps its size and turn in front of what moves: drawn once, then shown as a bitmap */
  cached?: boolean;
  /** a clip of four frames: idle, over, down, and what the pointer must hit */
  button?: boolean;
}

type Playing = { pose: number } | { inStep: number; once: boolean } | undefined;

export interface PartState {
  transform: Transform;
  playing: Playing;
}

export function withChange(before: PartState, change: Placement & { x?: number; y?: number }): PartState {
  const numbers: TransformValues = { ...before.transform };
  if (change.x !== undefined) numbers.x = change.x;
  if (change.y !== undefined) numbers.y = change.y;
  if (change.scale !== undefined) {
    [numbers.scaleX, numbers.scaleY] = typeof change.scale === 'number' ? [change.scale, change.scale] : change.scale;
  }
  if (change.skew) [numbers.skewX, numbers.skewY] = change.skew;
  else if (change.turn !== undefined || change.flip !== undefined) {
    const flipped = change.flip ?? Math.abs(Math.abs(numbers.skewY - numbers.skewX) - 180) < 90;
    numbers.skewX = change.turn ?? numbers.skewX;
    numbers.skewY = numbers.skewX + (flipped ? 180 : 0);
  }
  if (change.about) [numbers.regX, numbers.regY] = change.about;
  if (change.alpha !== undefined) numbers.alpha = change.alpha;
  let { playing } = before;
  if (change.pose !== undefined) playing = { pose: change.pose };
  else if (change.inStep !== undefined) playing = { inStep: change.inStep, once: change.once ?? false };
  const moved = transformKeys.some((key) => numbers[key] !== before.transform[key]);
  return { transform: moved ? makeTransform(numbers) : before.transform, playing };
}

export function placedAt({ instance, bone }: Part, { transform, playing }: PartState, framesOn: number): Placed {
  if (!playing) return { instance, transform, frame: -1, once: false, masks: unmasked, bone };
  if ('pose' in playing) return { instance, transform, frame: playing.pose, once: false, masks: unmasked, bone };
  return { instance, transform, frame: playing.inStep + framesOn, once: playing.once, masks: unmasked, bone };
}

type Span = readonly [first: number, last: number];

/** One thing in one place. Parts made from one another by `at`, `by` and `on` are the same thing elsewhere. */
export class Part implements Layer {
  readonly instances: readonly [Instance];
  readonly state: PartState;
  readonly bone: Bone | undefined;
  private readonly spans: readonly Span[] | undefined;

  constructor(instance: Instance, state: PartState, spans?: readonly Span[], bone?: Bone) {
    this.instances = [instance];
    this.state = state;
    this.spans = spans;
    this.bone = bone;
  }

  get instance(): Instance {
    return this.instances[0];
  }

  get transform(): Transform {
    return this.state.transform;
  }

  get lastFrame(): number {
    return Math.max(0, ...(this.spans ?? []).map(([, last]) => last));
  }

  /** The frame on which the thing came on, if it is there at this one. */
  cameOn(frame: number): number | undefined {
    return this.spans ? this.spans.find(([from, to]) => frame >= from && frame <= to)?.[0] : 0;
  }

  list(frame: number, since?: Since): readonly Placed[] {
    const cameOn = this.cameOn(frame);
    if (cameOn === undefined) return [];
    return [placedAt(this, this.state, frame - Math.max(cameOn, since?.(this.instance) ?? 0))];
  }

  /** The same thing at another place, or standing differently. */
  at(x: number, y: number, placement: Placement = {}): Part {
    return new Part(this.instance, withChange(this.state, { ...placement, x, y }), this.spans, this.bone);
  }

  /** The same thing, moved. */
  by(x: number, y: number, placement: Placement = {}): Part {
    return this.at(this.state.transform.x + x, this.state.transform.y + y, placement);
  }

  /** Only there from the first to the last frame of each span. */
  on(...spans: Span[]): Part {
    return new Part(this.instance, this.state, spans, this.bone);
  }

  /** The same thing on a bone. */
  onBone(bone: Bone): Part {
    return new Part(this.instance, this.state, this.spans, bone);
  }
}

const initialState: PartState = { transform: identityTransform, playing: undefined };

function partOf(source: Source, x: number, y: number, { tint, cached, ...placement }: Omit<PartOptions, 'button'>): Part {
  return new Part(new Instance(source, tint, cached), withChange(initialState, { ...placement, x, y }));
}

/** An instance of a clip or picture. */
export function part(symbol: string, x = 0, y = 0, { button = false, ...seen }: PartOptions = {}): Part {
  return partOf({ symbol, button }, x, y, seen);
}

/** A vector shape, its outline as SVG path text. */
export function shape(path: string, art: Fill | { fill?: Fill; stroke?: Stroke }, x = 0, y = 0, placement: Placement = {}): Part {
  const style = typeof art === 'object' && ('fill' in art || 'stroke' in art) ? art : { fill: art as Fill };
  return partOf({ shape: { outline: path, ...style } }, x, y, placement);
}

/** An area that takes presses, and is never painted. */
export function hitArea(path: string): Part {
  return partOf({ shape: { outline: path, fill: '#ffffff', unseen: true } }, 0, 0, {});
}

/** The same for a thing that is too small for a finger, which grows no larger by it. */
export function pressLayer(path: string): Part {
  return partOf({ shape: { outline: path, fill: '#ffffff', unseen: true, boundless: true } }, 0, 0, {});
}

export function rectangle(x: number, y: number, width: number, height: number): string {
  return `M${x} ${y}h${width}v${height}h${-width}Z`;
}

interface WordOptions extends Placement {
  size?: number;
  colour?: string;
  /** from one baseline to the next */
  spacing?: number;
}

/** Words in the middle of a point; `|` breaks a line. Never seen mirrored. */
export function words(text: string, x: number, y: number, options: WordOptions = {}): Part {
  const { size = 26, colour = '#330066', spacing = size * 1.1, ...seen } = options;
  return partOf({ lettering: { size, colour, lines: centred(text, 0, 0, size, spacing) } }, x, y, seen);
}

/** Gives things the names by which code and scripts find them. */
export function named<Things extends Record<string, Layer & Pick<Part, 'instances'>>>(things: Things): Things {
  for (const [name, { instances }] of Object.entries(things)) {
    const [instance] = instances;
    if (instance.name && instance.name !== name) throw new Error(`${instance.name} cannot be named ${name} too`);
    instance.name = name;
  }
  return things;
}
