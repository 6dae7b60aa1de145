import type { Script } from '../clip.ts';
import type { Layer } from '../layer.ts';
import { defineClip } from '../symbols.ts';
import type { Face } from '../thing.ts';
import { type Layers, layersOf, stacked, switching } from './layers.ts';
import { type PartOptions, part } from './part.ts';

/** A frame a row: its label, or '' for none, then what stands there, front to back. */
export type Pages<Label extends string = string> = readonly (readonly [label: Label | '', ...things: Layers[]])[];

/** Where the pages stand among the layers; in front of them all unless named. */
export const pages: Layer = { instances: [], lastFrame: 0, list: () => [] };

export interface ClipOptions<Label extends string = string, ScriptType = Script> {
  /** how many; pages and a single frame need no number */
  frames?: number;
  labels?: Readonly<Partial<Record<Label, number>>>;
  pages?: Pages<Label>;
  /** for a character: the ticks in which its bones move from one page's pose into the next one's */
  blend?: number;
  /** for a face whose character goes to another page: see `Face` */
  face?: Face;
  /** as a function it is given the frame of each label: `(at) => shadow.on([at.normal, at.laugh])` */
  layers?: Layers | ((at: Readonly<Record<Label, number>>) => Layers);
  /** by frame or label */
  scripts?: { readonly [Place in number | Label]?: ScriptType };
}

/** Defines a clip. */
export function clip(name: string, options: ClipOptions): void {
  const labels = { ...options.labels } as Record<string, number>;
  options.pages?.forEach(([label], frame) => {
    if (label) labels[label] = frame;
  });
  let layers = layersOf((typeof options.layers === 'function' ? options.layers(labels) : options.layers) ?? []);
  if (options.pages) {
    const turned = switching(options.pages.map(([, ...things]) => things));
    layers = layers.includes(pages) ? layers.map((layer) => (layer === pages ? turned : layer)) : [turned, ...layers];
  }
  const scripts: Record<string, Script> = {};
  for (const [place, script] of Object.entries(options.scripts ?? {})) {
    const frame = labels[place] ?? place;
    if (frame in scripts) throw new Error(`clip ${name}: two scripts stand at frame ${frame}`);
    if (script) scripts[frame] = script;
  }
  const frames = options.frames ?? options.pages?.length ?? 1;
  const { blend, face } = options;
  defineClip(name, { frames, blend, face, labels, content: stacked(layers), scripts });
}

/** Clips that show one picture: `{ catface: ['_33', -54.7, -49.6, { scale: 0.554 }] }`. */
export function pictures(
  rows: Readonly<Record<string, readonly [id: string, x: number, y: number, placement?: PartOptions]>>,
): void {
  for (const [name, [id, x, y, placement]] of Object.entries(rows)) clip(name, { layers: part(id, x, y, placement) });
}
