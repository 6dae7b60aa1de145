/**
 * The notation in which clips are written. A clip is a list of layers, front to back; a layer says what stands in the
 * clip frame by frame. The simplest layer is a part: one thing in one place.
 */
import { centred, type Line } from './lettering.ts';
import type { Outline } from './outline.ts';
import { inverse, type Matrix, makePose, multiply, type Pose, type PoseNumbers, poseFrom, poseKeys, restPose } from './pose.ts';
import type { Fill, Stroke } from './shape.ts';
import {
  defineClip,
  Instance,
  type Layer,
  type Look,
  type Mask,
  nothing,
  type Placed,
  type Script,
  type Since,
  type Source,
  unmasked,
} from './symbols.ts';

export type Pair = readonly [number, number];

/** How a thing stands, beside its place. */
export interface Stance {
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
  /** held at this frame of its own */
  pose?: number;
  /** goes on in step with its parent from this frame of its own */
  inStep?: number;
  /** in step, but stays on its last frame instead of going round */
  once?: boolean;
  /** runs by itself again, on from the frame at which it was held or in step */
  alone?: true;
}

export interface PartOptions extends Stance, Look {
  /** a clip of four frames: idle, over, down, and what the pointer must hit */
  button?: boolean;
}

type Playing = { pose: number } | { inStep: number; once: boolean } | undefined;

interface Standing {
  pose: Pose;
  playing: Playing;
}

function stand(before: Standing, change: Stance & { x?: number; y?: number }): Standing {
  const numbers: PoseNumbers = { ...before.pose };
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
  else if (change.alone) playing = undefined;
  const moved = poseKeys.some((key) => numbers[key] !== before.pose[key]);
  return { pose: moved ? makePose(numbers) : before.pose, playing };
}

function placedAt(instance: Instance, { pose, playing }: Standing, framesOn: number): Placed {
  if (!playing) return { instance, pose, frame: -1, once: false, masks: unmasked };
  if ('pose' in playing) return { instance, pose, frame: playing.pose, once: false, masks: unmasked };
  return { instance, pose, frame: playing.inStep + framesOn, once: playing.once, masks: unmasked };
}

type Span = readonly [first: number, last: number];

/** One thing in one place. Parts made from one another by `at`, `by` and `on` are the same thing elsewhere. */
export class Part implements Layer {
  readonly instances: readonly [Instance];
  readonly standing: Standing;
  private readonly spans: readonly Span[] | undefined;

  constructor(instance: Instance, standing: Standing, spans?: readonly Span[]) {
    this.instances = [instance];
    this.standing = standing;
    this.spans = spans;
  }

  get instance(): Instance {
    return this.instances[0];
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
    return [placedAt(this.instance, this.standing, frame - Math.max(cameOn, since?.(this.instance) ?? 0))];
  }

  /** The same thing at another place, or standing differently. */
  at(x: number, y: number, stance: Stance = {}): Part {
    return new Part(this.instance, stand(this.standing, { ...stance, x, y }), this.spans);
  }

  /** The same thing, moved. */
  by(x: number, y: number, stance: Stance = {}): Part {
    return this.at(this.standing.pose.x + x, this.standing.pose.y + y, stance);
  }

  /** Only there from the first to the last frame of each span. */
  on(...spans: Span[]): Part {
    return new Part(this.instance, this.standing, spans);
  }
}

const rested: Standing = { pose: restPose, playing: undefined };

function partOf(source: Source, x: number, y: number, { tint, glow, painted, ...stance }: Stance & Look): Part {
  const look = tint || glow || painted ? { tint, glow, painted } : undefined;
  return new Part(new Instance(source, look), stand(rested, { ...stance, x, y }));
}

/** An instance of a clip or picture. */
export function part(symbol: string, x = 0, y = 0, { button = false, ...seen }: PartOptions = {}): Part {
  return partOf({ symbol, button }, x, y, seen);
}

/** A vector shape, its outline as SVG path text. */
export function shape<PictureId extends string>(
  path: string,
  art: Fill<PictureId> | { fill?: Fill<PictureId>; stroke?: Stroke },
  x = 0,
  y = 0,
  stance: Stance = {},
): Part {
  const style = typeof art === 'object' && ('fill' in art || 'stroke' in art) ? art : { fill: art as Fill };
  return partOf({ shape: { outline: { svg: path }, ...style } }, x, y, stance);
}

export function rectangle(x: number, y: number, width: number, height: number): string {
  return `M${x} ${y}h${width}v${height}h${-width}Z`;
}

interface WordOptions extends Stance, Look {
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

/** A page of text, each line with its own beginning, baseline and, where it is justified, end. */
export function page(lines: readonly Omit<Line, 'align'>[], options: Pick<WordOptions, 'size' | 'colour'> = {}): Part {
  const { size = 20, colour = '#000000' } = options;
  const lettering = { size, colour, lines: lines.map((line) => ({ ...line, align: 'left' as const })) };
  return partOf({ lettering }, 0, 0, { painted: true });
}

/** Gives things the names by which code and scripts find them. */
export function named<Parts extends Record<string, Part>>(parts: Parts): Parts {
  for (const [name, { instance }] of Object.entries(parts)) {
    if (instance.name && instance.name !== name) throw new Error(`${instance.name} cannot be named ${name} too`);
    instance.name = name;
  }
  return parts;
}

/** What can stand where a layer is asked for: one thing, a record of things, or a list, front to back. */
export type Layers = Layer | Readonly<Record<string, Layer>> | readonly Layers[];

function isLayer(layers: Layers): layers is Layer {
  return 'lastFrame' in layers && 'instances' in layers;
}

function layersOf(layers: Layers): readonly Layer[] {
  if (isLayer(layers)) return [layers];
  return (Array.isArray(layers) ? layers : Object.values(layers)).flatMap(layersOf);
}

/** What several layers come to, whether they are shown together or in turns. */
function joined(list: readonly Layer[]): Omit<Layer, 'list'> {
  return {
    instances: [...new Set(list.flatMap((layer) => layer.instances))],
    lastFrame: Math.max(0, ...list.map((layer) => layer.lastFrame)),
    shares: list.some((layer) => layer.shares),
  };
}

/** Layers that are shown together, front to back, as one. */
function stacked(list: readonly Layer[]): Layer {
  const all = joined(list);
  return {
    ...all,
    shares: all.shares || all.instances.length < list.reduce((sum, layer) => sum + layer.instances.length, 0),
    list: (frame, since) => list.flatMap((layer) => layer.list(frame, since)),
  };
}

/** The same things listed back to front. */
export function backToFront(...layers: Layers[]): Layer {
  return stacked(layers.map(layersOf).reverse().flat());
}

/** A change reached at its frame: on a straight way from the key before, unless it says otherwise. */
export interface Change extends Stance {
  x?: number;
  y?: number;
  /** keeps the old values until the frame, then changes at once */
  jump?: boolean;
  /** 1 slows down towards the end, −1 starts slowly */
  ease?: number;
}

/** As the part stands at the start. */
export const rest = 'rest';
/** As at the key before: nothing moves until then. */
export const still = 'still';
/** Off the list from this frame to the next key. */
export const gone = 'gone';

export type Keys = Readonly<Record<number, Change | Part | typeof rest | typeof still | typeof gone>>;

interface Key {
  frame: number;
  standing: Standing;
  there: boolean;
  jump: boolean;
  ease: number;
  /** the frame from which steps are counted for a thing that goes in step */
  since: number;
}

function keysOf(standing: Standing, keys: Keys): Key[] {
  const list: Key[] = [{ frame: 0, standing, there: true, jump: true, ease: 0, since: 0 }];
  for (const [text, change] of Object.entries(keys).sort(([one], [other]) => Number(one) - Number(other))) {
    const frame = Number(text);
    const before = list.at(-1) as Key;
    const key = { ...before, frame, there: true, jump: !before.there, ease: 0 };
    if (!before.there) key.since = frame;
    if (change === gone) Object.assign(key, { there: false, jump: true });
    else if (change === rest) {
      key.standing = standing;
      if (standing.playing !== before.standing.playing) key.since = frame;
    } else if (change instanceof Part) key.standing = change.standing;
    else if (change !== still) {
      key.standing = stand(before.standing, change);
      key.jump ||= change.jump ?? false;
      key.ease = change.ease ?? 0;
      if (change.inStep !== undefined) key.since = frame;
    }
    if (frame === 0) list.pop();
    list.push(key);
  }
  return list;
}

function eased(progress: number, ease: number): number {
  if (ease > 0) return (1 - ease) * progress + ease * progress * (2 - progress);
  return (1 + ease) * progress - ease * progress * progress;
}

class Motion implements Layer {
  readonly instances: readonly Instance[];
  readonly lastFrame: number;
  private readonly start: Part;
  private readonly keys: Key[];
  private readonly flows: boolean;

  constructor(start: Part, keys: Keys, flows = false) {
    this.instances = start.instances;
    this.start = start;
    this.keys = keysOf(start.standing, keys);
    this.flows = flows;
    this.lastFrame = Math.max(start.lastFrame, (this.keys.at(-1) as Key).frame);
  }

  list(frame: number): readonly Placed[] {
    const next = this.keys.findIndex((key) => key.frame > frame);
    const before = this.keys[(next < 0 ? this.keys.length : next) - 1] as Key;
    const cameOn = this.start.cameOn(frame);
    if (!before.there || cameOn === undefined) return [];
    const after = next < 0 ? undefined : this.keys[next];
    let { standing } = before;
    if (after && !after.jump && after.standing.pose !== standing.pose) {
      const progress = eased((frame - before.frame) / (after.frame - before.frame), after.ease);
      if (progress > 0) {
        const flows = this.flows && !after.ease;
        const pose = flows ? flowing(this.keys, next, progress) : between(standing.pose, after.standing.pose, progress);
        standing = { ...standing, pose };
      }
    }
    return [placedAt(this.start.instance, standing, frame - Math.max(before.since, cameOn))];
  }
}

function between(from: Pose, to: Pose, progress: number): Pose {
  const numbers: PoseNumbers = { ...from };
  for (const key of poseKeys) numbers[key] = from[key] + (to[key] - from[key]) * progress;
  return makePose(numbers);
}

/** The same on a flowing way: it slows down where a thing rests or turns back, and runs on through the other keys. */
function flowing(keys: readonly Key[], next: number, progress: number): Pose {
  const [from, to] = [keys[next - 1], keys[next]] as [Key, Key];
  const numbers: PoseNumbers = { ...from.standing.pose };
  for (const name of poseKeys) {
    const change = (index: number): number => {
      const [before, after] = [keys[index - 1], keys[index]];
      if (!before || !after || after.jump) return 0;
      return (after.standing.pose[name] - before.standing.pose[name]) / (after.frame - before.frame);
    };
    const speed = (index: number): number => {
      const [coming, going] = [change(index), change(index + 1)];
      return coming * going > 0 ? (2 * coming * going) / (coming + going) : 0;
    };
    const left = 1 - progress;
    const start = from.standing.pose[name];
    const way = to.standing.pose[name] - start;
    const span = to.frame - from.frame;
    numbers[name] =
      start +
      way * progress * progress * (3 - 2 * progress) +
      span * progress * left * (speed(next - 1) * left - speed(next) * progress);
  }
  return makePose(numbers);
}

/** Things of which some move: `{ ball: { 12: { x: 40 }, 20: rest } }`. */
export function moving<Parts extends Readonly<Record<string, Part>>>(
  parts: Parts,
  changes: { readonly [Name in keyof Parts]?: Keys },
): Record<keyof Parts & string, Layer> {
  const layers: Record<string, Layer> = {};
  for (const [name, one] of Object.entries(parts)) {
    const keys = changes[name];
    layers[name] = keys ? new Motion(one, keys) : one;
  }
  return layers as Record<keyof Parts & string, Layer>;
}

/** A layer that rides on another: it keeps its place on the carrier, and its own moves are told as if that stood still. */
class Riding implements Layer {
  readonly instances: readonly Instance[];
  readonly lastFrame: number;
  private readonly own: Layer;
  private readonly carrier: Layer;
  private readonly atRest: Pose;
  private readonly fromRest: Matrix;
  /** while neither moves, the pose stays the same one */
  private latest: { own: Pose; carrier: Pose; pose: Pose } | undefined;

  constructor(own: Layer, carrier: Layer, carrierAtRest: Part) {
    this.own = own;
    this.carrier = carrier;
    this.atRest = carrierAtRest.standing.pose;
    this.fromRest = inverse(this.atRest.matrix);
    this.instances = own.instances;
    this.lastFrame = own.lastFrame;
  }

  list(frame: number): readonly Placed[] {
    const carrier = this.carrier.list(frame)[0];
    if (!carrier || carrier.pose === this.atRest) return this.own.list(frame);
    return this.own.list(frame).map((placed) => ({ ...placed, pose: this.carried(placed.pose, carrier.pose) }));
  }

  private carried(own: Pose, carrier: Pose): Pose {
    if (own !== this.latest?.own || carrier !== this.latest.carrier) {
      const matrix = multiply(multiply(carrier.matrix, this.fromRest), own.matrix);
      this.latest = { own, carrier, pose: poseFrom(matrix, own.alpha) };
    }
    return this.latest.pose;
  }
}

type Names<Parts> = keyof Parts & string;
type FigureKeys = Keys & { readonly free?: boolean };

/** A figure at rest, front to back, and which of its parts ride on which. Its clips are changes from it. */
export class Figure<Parts extends Readonly<Record<string, Part>>> {
  readonly parts: Parts;
  readonly glue: { readonly [Name in Names<Parts>]?: Names<Parts> };

  constructor(parts: Parts, glue: { readonly [Name in Names<Parts>]?: Names<Parts> } = {}) {
    this.parts = parts;
    this.glue = glue;
  }

  /** The figure with some parts moving. A glued part with keys of its own moves on its carrier; `free: true` lets go of it. */
  moving(changes: { readonly [Name in Names<Parts>]?: FigureKeys } = {}, flows = false): Record<Names<Parts>, Layer> {
    const layers: Partial<Record<string, Layer>> = {};
    const layer = (name: Names<Parts>): Layer => {
      const known = layers[name];
      if (known) return known;
      const { free = false, ...keys } = changes[name] ?? {};
      const own = this.parts[name] as Part;
      const moved = Object.keys(keys).length > 0 ? new Motion(own, keys, flows) : own;
      const carrier = this.glue[name];
      const done = carrier && !free ? new Riding(moved, layer(carrier), this.parts[carrier] as Part) : moved;
      layers[name] = done;
      return done;
    };
    return Object.fromEntries(Object.keys(this.parts).map((name) => [name, layer(name)])) as Record<Names<Parts>, Layer>;
  }

  /** The same with soft ways: each part slows down where it rests or turns back, and flows through its other keys. */
  flowing(changes: Parameters<this['moving']>[0]): Record<Names<Parts>, Layer> {
    return this.moving(changes, true);
  }

  /** The same figure with other parts in the places of some, and with more things in front of it (`glue` may tie them on). */
  with<More extends Readonly<Record<string, Part>>>(
    more: More,
    glue: { readonly [Name in Names<More>]?: Names<Parts & More> } = {},
  ): Figure<Omit<Parts, keyof More> & More> {
    const added = Object.fromEntries(Object.entries(more).filter(([name]) => !(name in this.parts)));
    const kept = Object.fromEntries(Object.entries(this.parts).map(([name, one]) => [name, more[name] ?? one]));
    return new Figure({ ...added, ...kept } as unknown as Omit<Parts, keyof More> & More, { ...this.glue, ...glue } as never);
  }

  /** The same figure without some parts. */
  without<Less extends Names<Parts>>(...names: Less[]): Figure<Omit<Parts, Less>> {
    const left = Object.entries(this.parts).filter(([name]) => !names.includes(name as Less));
    const glue = Object.entries(this.glue).filter(
      ([name, carrier]) => !names.includes(name as Less) && !names.includes(carrier as Less),
    );
    return new Figure(Object.fromEntries(left) as Omit<Parts, Less>, Object.fromEntries(glue) as never);
  }
}

export function figure<Parts extends Readonly<Record<string, Part>>>(
  parts: Parts,
  glue: { readonly [Name in Names<Parts>]?: Names<Parts> } = {},
): Figure<Parts> {
  return new Figure(parts, glue);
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
      const index = keys.findLastIndex((key) => key.frame <= frame);
      return keys[index]?.layer.list(frame, (instance) => since(instance, index)) ?? [];
    },
  };
}

/** Shows things only inside an outline. Given by frames, the outline changes; where it is `null` they show whole. */
export function masked(outline: Cut | Readonly<Record<number, Cut | null>>, ...layers: Layers[]): Layer {
  const all = stacked(layersOf(layers));
  const keys = Object.entries<Cut | null>(outline instanceof Cut ? { 0: outline } : outline).map(([frame, one]) => ({
    frame: Number(frame),
    masks: one ? [one] : unmasked,
  }));
  return {
    ...all,
    lastFrame: Math.max(all.lastFrame, ...keys.map(({ frame }) => frame)),
    list(frame, since) {
      const masks = keys.findLast((key) => key.frame <= frame)?.masks ?? unmasked;
      return all
        .list(frame, since)
        .map((placed) => ({ ...placed, masks: placed.masks.length > 0 ? [...masks, ...placed.masks] : masks }));
    },
  };
}

/** An outline to look through, as SVG path text. */
class Cut implements Mask {
  readonly outline: Outline;
  readonly x: number;
  readonly y: number;

  constructor(path: string, x = 0, y = 0) {
    this.outline = { svg: path };
    this.x = x;
    this.y = y;
  }
}

export function cut(path: string, x = 0, y = 0): Cut {
  return new Cut(path, x, y);
}

/** A frame a row: its label, or '' for none, then what stands there, front to back. */
type Pages<Label extends string = string> = readonly (readonly [label: Label | '', ...things: Layers[]])[];

/** Where the pages stand among the layers; in front of them all unless named. */
export const pages: Layer = { ...nothing };

export interface ClipText<Label extends string = string, ScriptType = Script> {
  /** how many; pages and a single frame need no number */
  frames?: number;
  labels?: Readonly<Partial<Record<Label, number>>>;
  pages?: Pages<Label>;
  layers?: Layers;
  scripts?: Readonly<Record<number, ScriptType>>;
}

/** Defines a clip. */
export function clip(name: string, text: ClipText): void {
  const labels: Record<string, number> = { ...text.labels } as Record<string, number>;
  let layers = text.layers ? layersOf(text.layers) : [];
  if (text.pages) {
    const lists: Record<number, Layers> = {};
    text.pages.forEach(([label, ...things], frame) => {
      if (label) labels[label] = frame;
      lists[frame] = things;
    });
    const turned = switching(lists);
    layers = layers.includes(pages) ? layers.map((layer) => (layer === pages ? turned : layer)) : [turned, ...layers];
  }
  defineClip(name, {
    frames: text.frames ?? text.pages?.length ?? 1,
    labels,
    content: stacked(layers),
    scripts: text.scripts ?? {},
  });
}

/** Clips that show one picture: `{ catface: ['_33', -54.7, -49.6, { scale: 0.554 }] }`. */
export function pictures(
  rows: Readonly<Record<string, readonly [id: string, x: number, y: number, stance?: PartOptions]>>,
): void {
  for (const [name, [id, x, y, stance]] of Object.entries(rows)) clip(name, { layers: part(id, x, y, stance) });
}
