import type { Clip } from './clip.ts';
import type { LetteringArt } from './lettering.ts';
import type { Outline } from './outline.ts';
import type { ShapeArt } from './shape.ts';
import { identityTransform, type Transform, type TransformKey, transformKeys } from './transform.ts';

/** Multiplies and then shifts a picture's red, green and blue (0 to 255); made once a picture. */
export interface Tint {
  multiply: readonly [red: number, green: number, blue: number];
  add?: readonly [red: number, green: number, blue: number];
}

export type Source = { symbol: string; button?: boolean } | { shape: ShapeArt } | { lettering: LetteringArt };

/** A part of a figure, known by the same name in all its clips. Of the things on one bone, one leads and the others follow it. */
export interface Bone {
  readonly name: string;
  readonly leads: boolean;
  /** no other bone hangs from it */
  readonly isEnd?: boolean;
}

/** One thing that a clip holds. It may stand at other places on other frames and stays the same thing. */
export class Instance {
  name = '';
  bone: Bone | undefined;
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

export interface Mask {
  readonly outline: Outline;
  readonly x: number;
  readonly y: number;
}

export const unmasked: readonly Mask[] = [];

/** An instance on a frame: where it stands, and the frame it is held at (−1: it plays its own timeline). */
export interface Placed {
  readonly instance: Instance;
  readonly transform: Transform;
  readonly frame: number;
  /** a held frame past the end stays on the last one instead of going round */
  readonly once: boolean;
  /** it shows only where all of these let it */
  readonly masks: readonly Mask[];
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

export const nothing: Layer = { instances: [], lastFrame: 0, list: () => [] };

export type Script = (clip: Clip, game: never) => void;

interface ClipDefinition {
  frames: number;
  blend?: number;
  labels: Readonly<Record<string, number>>;
  content: Layer;
  scripts: Readonly<Record<number, Script>>;
}

export interface Entry extends Omit<Placed, 'instance'> {
  readonly child: number;
}

/** A frame's display list, front to back. Frames with the same children, posed or not alike, have the same cache key. */
interface Listing {
  readonly entries: readonly Entry[];
  readonly childrenKey: string;
}

/** A clip's definition, worked out frame by frame as the frames are first shown. */
export class ClipSymbol {
  readonly name: string;
  readonly length: number;
  /** ticks that its bones take to their new places after a go-to */
  readonly blend: number;
  readonly labels: Readonly<Record<string, number>>;
  readonly scripts: Readonly<Record<number, Script>>;
  readonly instances: readonly Instance[];
  private readonly content: Layer;
  private readonly indexes: ReadonlyMap<Instance, number>;
  private lists: (Listing | undefined)[] = [];
  private readonly childrenKeys = new Map<string, string>();
  private readonly animatedKeys: (readonly TransformKey[] | undefined)[] = [];
  private labelsByFrame: (string | undefined)[] | undefined;

  constructor(name: string, definition: ClipDefinition) {
    this.name = name;
    this.length = definition.frames;
    this.blend = definition.blend ?? 0;
    this.labels = definition.labels;
    this.scripts = definition.scripts;
    this.content = definition.content;
    this.instances = definition.content.instances;
    this.indexes = new Map(this.instances.map((instance, index) => [instance, index]));
  }

  /** Everything on the frame, front to back. */
  list(frame: number): Listing {
    const made = this.lists[frame];
    if (made) return made;
    const placed = this.content.list(frame);
    const twice = doubled(placed.map(({ instance }) => instance));
    if (twice) refuse(this.name, `${twice.title} stands twice on frame ${frame}`);
    const entries = placed.map(({ instance, transform, frame: held, once, masks }): Entry => {
      return { child: this.indexes.get(instance) as number, transform, frame: held, once, masks };
    });
    const childrenKey = entries.map((entry) => (entry.frame < 0 ? entry.child : `${entry.child}!`)).join();
    const known = this.childrenKeys.get(childrenKey) ?? childrenKey;
    this.childrenKeys.set(childrenKey, known);
    const listing = { entries, childrenKey: known };
    this.lists[frame] = listing;
    return listing;
  }

  forgetFrames(): void {
    this.lists = [];
  }

  /** How a child stands on each frame that it is on. */
  private *transforms(child: number): Generator<Transform, undefined> {
    for (let frame = 0; frame < this.length; frame++) {
      const entry = this.list(frame).entries.find((candidate) => candidate.child === child);
      if (entry) yield entry.transform;
    }
  }

  /** Where a child stands when it first comes on. */
  firstTransform(child: number): Transform {
    return this.transforms(child).next().value ?? identityTransform;
  }

  /** The numbers of a child that are not the same on all frames. */
  animated(child: number): readonly TransformKey[] {
    let keys = this.animatedKeys[child];
    if (!keys) {
      const [first = identityTransform, ...later] = this.transforms(child);
      keys = transformKeys.filter((key) => later.some((transform) => transform[key] !== first[key]));
      this.animatedKeys[child] = keys;
    }
    return keys;
  }

  /** The frame of a label; the empty text means frame 0. */
  frameOf(label: string): number | undefined {
    const frame = label === '' ? 0 : this.labels[label];
    if (frame === undefined && checks && !checks.optionalLabels.includes(label)) {
      throw new Error(
        `clip ${this.name} has no label "${label}"; its labels are: ${Object.keys(this.labels).join(', ') || 'none'}`,
      );
    }
    return frame;
  }

  /** The label in force at a frame: that of the latest labelled frame so far. */
  labelAt(frame: number): string | undefined {
    if (!this.labelsByFrame) {
      this.labelsByFrame = [];
      for (const [label, at] of Object.entries(this.labels)) this.labelsByFrame[at] = label;
      for (let at = 1; at < this.length; at++) this.labelsByFrame[at] ??= this.labelsByFrame[at - 1];
    }
    return this.labelsByFrame[frame];
  }
}

const clipDefinitions = new Map<string, ClipDefinition>();
const clipSymbols = new Map<string, ClipSymbol>();
let pictureSizes: Readonly<Record<string, readonly [width: number, height: number]>> = {};

/** What makes slips show while a game is being made. */
interface Checks {
  /** labels that are sent on purpose to clips that may lack them; any other unknown label throws */
  optionalLabels: readonly string[];
  /** where to define a clip or picture that is missing */
  symbolAdvice: string;
}

let checks: Checks | undefined;

/** Without checks, a go-to with an unknown label does nothing. */
export function useChecks(wanted: Checks | undefined): void {
  checks = wanted;
}

export function unknownSymbol(name: string): Error {
  return new Error(`there is no clip or picture named ${name}${checks ? `: ${checks.symbolAdvice}` : ''}`);
}

function refuse(name: string, reason: string): never {
  throw new Error(`clip ${name}: ${reason}`);
}

function doubled<Item>(items: readonly Item[]): Item | undefined {
  return items.find((item, index) => items.indexOf(item) < index);
}

/** Adds a clip to the symbol table, or refuses it by name and reason. */
export function defineClip(name: string, definition: ClipDefinition): void {
  const { frames, labels, content, scripts } = definition;
  if (clipDefinitions.has(name)) refuse(name, 'is defined twice');
  if (name in pictureSizes) refuse(name, 'has the name of a picture');
  if (!Number.isInteger(frames) || frames < 1) refuse(name, `cannot have ${frames} frames`);
  const inside = (frame: number) => Number.isInteger(frame) && frame >= 0 && frame < frames;
  for (const [label, frame] of Object.entries(labels)) {
    if (!inside(frame)) refuse(name, `label ${label} stands at frame ${frame} of ${frames}`);
  }
  for (const frame of Object.keys(scripts)) {
    if (!inside(Number(frame))) refuse(name, `a script stands at frame ${frame} of ${frames}`);
  }
  if (!(content.lastFrame < frames)) refuse(name, `something happens at frame ${content.lastFrame} of ${frames}`);
  const sameName = doubled(content.instances.map((instance) => instance.name).filter(Boolean));
  if (sameName) refuse(name, `two children are named ${sameName}`);
  clipDefinitions.set(name, definition);
}

export function definePictures(sizes: typeof pictureSizes): void {
  pictureSizes = { ...pictureSizes, ...sizes };
}

export function pictureSize(id: string): readonly [width: number, height: number] | undefined {
  return pictureSizes[id];
}

export function clipSymbol(name: string): ClipSymbol | undefined {
  let symbol = clipSymbols.get(name);
  const definition = clipDefinitions.get(name);
  if (!symbol && definition) {
    symbol = new ClipSymbol(name, definition);
    clipSymbols.set(name, symbol);
  }
  return symbol;
}

/** Frees the memory of all frames that have been worked out, some 100 MB after a long level. What is shown works its own out again. */
export function forgetFrames(): void {
  for (const symbol of clipSymbols.values()) symbol.forgetFrames();
}

export function clipNames(): string[] {
  return [...clipDefinitions.keys()];
}
