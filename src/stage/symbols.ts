import type { Clip } from './clip.ts';
import type { LetteringArt } from './lettering.ts';
import type { Outline } from './outline.ts';
import { type Pose, type PoseKey, poseKeys, restPose } from './pose.ts';
import type { ShapeArt } from './shape.ts';

/** Multiplies and then shifts a picture's red, green and blue (0 to 255); made once a picture. */
export interface Tint {
  multiply: readonly [red: number, green: number, blue: number];
  add?: readonly [red: number, green: number, blue: number];
}

/** How a thing is seen with all that it holds. */
export interface Look {
  tint?: Tint;
  /** a soft halo around everything that is drawn */
  glow?: { colour: string; blur: number };
  /** for what is large or made of much and never changes in itself: drawn once, then shown as one picture */
  painted?: boolean;
}

export type Source = { symbol: string; button?: boolean } | { shape: ShapeArt } | { lettering: LetteringArt };

/** One thing that a clip holds. It may stand at other places on other frames and stays the same thing. */
export class Instance {
  name = '';
  readonly source: Source;
  readonly look: Look | undefined;

  constructor(source: Source, look?: Look) {
    this.source = source;
    this.look = look;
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
  readonly pose: Pose;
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
  /** whether it names one thing in two places, which must then take turns */
  readonly shares?: boolean;
  list(frame: number, since?: Since): readonly Placed[];
}

export const nothing: Layer = { instances: [], lastFrame: 0, list: () => [] };

export type Script = (clip: Clip, game: never) => void;

interface ClipDefinition {
  frames: number;
  labels: Readonly<Record<string, number>>;
  content: Layer;
  scripts: Readonly<Record<number, Script>>;
}

export interface Entry extends Omit<Placed, 'instance'> {
  readonly child: number;
}

/** A frame's entries, front to back. Frames that list the same things in the same way have the same cast. */
interface Listing {
  readonly entries: readonly Entry[];
  readonly cast: string;
}

/** A clip's definition, worked out frame by frame as the frames are first shown. */
export class ClipSymbol {
  readonly name: string;
  readonly length: number;
  readonly labels: Readonly<Record<string, number>>;
  readonly scripts: Readonly<Record<number, Script>>;
  readonly instances: readonly Instance[];
  private readonly content: Layer;
  private readonly indexes: ReadonlyMap<Instance, number>;
  private readonly lists: (Listing | undefined)[] = [];
  private readonly casts = new Map<string, string>();
  private readonly animatedKeys: (readonly PoseKey[] | undefined)[] = [];
  private labelsByFrame: (string | undefined)[] | undefined;

  constructor(name: string, definition: ClipDefinition) {
    this.name = name;
    this.length = definition.frames;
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
    const entries = this.content.list(frame).map(({ instance, pose, frame: held, once, masks }): Entry => {
      return { child: this.indexes.get(instance) as number, pose, frame: held, once, masks };
    });
    const cast = entries.map((entry) => (entry.frame < 0 ? entry.child : `${entry.child}!`)).join();
    const known = this.casts.get(cast) ?? cast;
    this.casts.set(cast, known);
    const listing = { entries, cast: known };
    this.lists[frame] = listing;
    return listing;
  }

  /** How a child stands on each frame that it is on. */
  private *poses(child: number): Generator<Pose, undefined> {
    for (let frame = 0; frame < this.length; frame++) {
      const entry = this.list(frame).entries.find((candidate) => candidate.child === child);
      if (entry) yield entry.pose;
    }
  }

  /** Where a child stands when it first comes on. */
  firstPose(child: number): Pose {
    return this.poses(child).next().value ?? restPose;
  }

  /** The numbers of a child that are not the same on all frames. */
  animated(child: number): readonly PoseKey[] {
    let keys = this.animatedKeys[child];
    if (!keys) {
      const [first = restPose, ...later] = this.poses(child);
      keys = poseKeys.filter((key) => later.some((pose) => pose[key] !== first[key]));
      this.animatedKeys[child] = keys;
    }
    return keys;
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
  for (let frame = 0; content.shares && frame < frames; frame++) {
    const twice = doubled(content.list(frame).map(({ instance }) => instance));
    if (twice) refuse(name, `${twice.title} stands twice on frame ${frame}`);
  }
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

export function clipNames(): string[] {
  return [...clipDefinitions.keys()];
}
