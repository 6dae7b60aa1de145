/** Layers, which say what stands in a clip frame by frame, put together. */
import type { Instance, Layer } from '../layer.ts';
import { type Mask, unmasked } from '../outline.ts';
import type { Bone } from '../thing.ts';
import { Part } from './part.ts';

/** What can stand where a layer is asked for: one thing, a record of things, or a list, front to back. */
export type Layers = Layer | Readonly<Record<string, Layer>> | readonly Layers[];

function isLayer(layers: Layers): layers is Layer {
  return 'lastFrame' in layers && 'instances' in layers;
}

export function layersOf(layers: Layers): readonly Layer[] {
  if (isLayer(layers)) return [layers];
  return (Array.isArray(layers) ? layers : Object.values(layers)).flatMap(layersOf);
}

/** What several layers come to, whether they are shown together or in turns. */
function joined(list: readonly Layer[]): Omit<Layer, 'list'> {
  return {
    instances: [...new Set(list.flatMap((layer) => layer.instances))],
    lastFrame: Math.max(0, ...list.map((layer) => layer.lastFrame)),
  };
}

/** Layers that are shown together, front to back, as one. */
export function stacked(list: readonly Layer[]): Layer {
  if (list.length === 1) return list[0] as Layer;
  return { ...joined(list), list: (frame, since) => list.flatMap((layer) => layer.list(frame, since)) };
}

/** The same things listed back to front. */
export function backToFront(...layers: Layers[]): Layer {
  return stacked(layers.map(layersOf).reverse().flat());
}

/** Something else from each given frame on; a thing in two neighbouring lists runs on. */
export function switching(lists: Readonly<Record<number, Layers>>): Layer {
  const keys = Object.entries(lists)
    .map(([frame, layers]) => ({ frame: Number(frame), layer: stacked(layersOf(layers)) }))
    .sort((one, other) => one.frame - other.frame);
  const all = joined(keys.map((key) => key.layer));
  /** in-step things count from the list that brought them on */
  const since = (instance: Instance, index: number): number =>
    keys[index - 1]?.layer.instances.includes(instance) ? since(instance, index - 1) : (keys[index]?.frame ?? 0);
  return {
    ...all,
    lastFrame: Math.max(all.lastFrame, keys.at(-1)?.frame ?? 0),
    list(frame) {
      const index = keys.filter((key) => key.frame <= frame).length - 1;
      return keys[index]?.layer.list(frame, (instance) => since(instance, index)) ?? [];
    },
  };
}

/** Shows things only inside an outline. Given by frames, the outline changes; where it is `null` they show whole. */
export function masked(outline: Mask | Readonly<Record<number, Mask | null>>, ...layers: Layers[]): Layer {
  const all = stacked(layersOf(layers));
  const keys = Object.entries<Mask | null>('outline' in outline ? { 0: outline } : outline).map(([frame, one]) => ({
    frame: Number(frame),
    masks: one ? [one] : unmasked,
  }));
  return {
    ...all,
    lastFrame: Math.max(all.lastFrame, ...keys.map(({ frame }) => frame)),
    list(frame, since) {
      const masks = keys.filter((key) => key.frame <= frame).at(-1)?.masks ?? unmasked;
      return all
        .list(frame, since)
        .map((placed) => ({ ...placed, masks: placed.masks.length > 0 ? [...masks, ...placed.masks] : masks }));
    },
  };
}

/** An outline for `masked`, as SVG path text. */
export function maskShape(path: string, x = 0, y = 0): Mask {
  return { outline: path, x, y };
}

/** The same on a bone. */
function onBone<One extends Layer>(bone: Bone, one: One): One extends Part ? Part : Layer;
function onBone(bone: Bone, one: Layer): Layer {
  if (one instanceof Part) return one.onBone(bone);
  const { instances, lastFrame } = one;
  return { instances, lastFrame, list: (frame, since) => one.list(frame, since).map((placed) => ({ ...placed, bone })) };
}

/** Makes it a bone, which a clip that blends finds again in its next pose. Limbs point down from their joint. */
export const bone = <One extends Layer>(name: string, one: One) => onBone({ name, leads: true }, one);

/** A bone from which no other hangs, such as a hand: it turns about its joint and keeps its shape. */
export const endBone = <One extends Layer>(name: string, one: One) => onBone({ name, leads: true, isEnd: true }, one);

/** Goes along with a bone, like what a hand holds. */
export const alongWith = <One extends Layer>(name: string, one: One) => onBone({ name, leads: false }, one);
