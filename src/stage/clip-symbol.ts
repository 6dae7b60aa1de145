import { doubled, missingLabel, refuse } from './checks.ts';
import type { Instance, Layer, Placed } from './layer.ts';
import type { Face } from './thing.ts';
import { identityTransform, type Transform, type TransformKey, transformKeys } from './transform.ts';

/** A clip as it was written. Only the script itself knows what kind of clip and game it is given. */
export interface ClipDefinition {
  frames: number;
  blend?: number;
  face?: Face | undefined;
  labels: Readonly<Record<string, number>>;
  content: Layer;
  scripts: Readonly<Record<number, (clip: never, game: never) => void>>;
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
  readonly face: Face | undefined;
  readonly labels: Readonly<Record<string, number>>;
  readonly scripts: ClipDefinition['scripts'];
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
    this.face = definition.face;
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
    // written out, for all to have one shape: they are read on each tick
    const entries = placed.map(({ instance, transform, frame: held, once, masks, bone }): Entry => {
      return { child: this.indexes.get(instance) as number, transform, frame: held, once, masks, bone };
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
    if (label === '') return 0;
    return this.labels[label] ?? missingLabel(this.name, label, Object.keys(this.labels));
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
