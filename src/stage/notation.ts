/**
 * The notation in which clips are written. A clip is a list of layers, front to back; a layer says what stands in the
 * clip frame by frame. The simplest layer is a part: one thing in one place.
 */
import { cubic } from './curve.ts';
import { centred } from './lettering.ts';
import type { Outline } from './outline.ts';
import type { Fill, Stroke } from './shape.ts';
import {
  defineClip,
  Instance,
  type Layer,
  type Mask,
  nothing,
  type Placed,
  type Script,
  type Since,
  type Source,
  type Tint,
  unmasked,
} from './symbols.ts';
import {
  identityTransform,
  inverse,
  type Matrix,
  makeTransform,
  multiply,
  type Transform,
  type TransformValues,
  transformFrom,
  transformKeys,
} from './transform.ts';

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
  /** runs by itself again, on from the frame at which it was held or in step */
  alone?: true;
}

export interface PartOptions extends Placement {
  tint?: Tint;
  /** for what never changes in itself and keeps its size and turn in front of what moves: drawn once, then shown as a bitmap */
  cached?: boolean;
  /** a clip of four frames: idle, over, down, and what the pointer must hit */
  button?: boolean;
}

type Playing = { pose: number } | { inStep: number; once: boolean } | undefined;

interface PartState {
  transform: Transform;
  playing: Playing;
}

function withChange(before: PartState, change: Placement & { x?: number; y?: number }): PartState {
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
  else if (change.alone) playing = undefined;
  const moved = transformKeys.some((key) => numbers[key] !== before.transform[key]);
  return { transform: moved ? makeTransform(numbers) : before.transform, playing };
}

function placedAt(instance: Instance, { transform, playing }: PartState, framesOn: number): Placed {
  if (!playing) return { instance, transform, frame: -1, once: false, masks: unmasked };
  if ('pose' in playing) return { instance, transform, frame: playing.pose, once: false, masks: unmasked };
  return { instance, transform, frame: playing.inStep + framesOn, once: playing.once, masks: unmasked };
}

type Span = readonly [first: number, last: number];

/** One thing in one place. Parts made from one another by `at`, `by` and `on` are the same thing elsewhere. */
export class Part implements Layer {
  readonly instances: readonly [Instance];
  readonly state: PartState;
  private readonly spans: readonly Span[] | undefined;

  constructor(instance: Instance, state: PartState, spans?: readonly Span[]) {
    this.instances = [instance];
    this.state = state;
    this.spans = spans;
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
    return [placedAt(this.instance, this.state, frame - Math.max(cameOn, since?.(this.instance) ?? 0))];
  }

  /** The same thing at another place, or standing differently. */
  at(x: number, y: number, placement: Placement = {}): Part {
    return new Part(this.instance, withChange(this.state, { ...placement, x, y }), this.spans);
  }

  /** The same thing, moved. */
  by(x: number, y: number, placement: Placement = {}): Part {
    return this.at(this.state.transform.x + x, this.state.transform.y + y, placement);
  }

  /** Only there from the first to the last frame of each span. */
  on(...spans: Span[]): Part {
    return new Part(this.instance, this.state, spans);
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
export function shape<PictureId extends string>(
  path: string,
  art: Fill<PictureId> | { fill?: Fill<PictureId>; stroke?: Stroke },
  x = 0,
  y = 0,
  placement: Placement = {},
): Part {
  const style = typeof art === 'object' && ('fill' in art || 'stroke' in art) ? art : { fill: art as Fill };
  return partOf({ shape: { outline: { svg: path }, ...style } }, x, y, placement);
}

/** An area that takes presses, and is never painted. */
export function hitArea(path: string): Part {
  return partOf({ shape: { outline: { svg: path }, fill: '#ffffff', unseen: true } }, 0, 0, {});
}

/** The same for a thing that is too small for a finger, which grows no larger by it. */
export function pressLayer(path: string): Part {
  return partOf({ shape: { outline: { svg: path }, fill: '#ffffff', unseen: true, boundless: true } }, 0, 0, {});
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
export function named<Parts extends Record<string, Part>>(parts: Parts): Parts {
  for (const [name, { instance }] of Object.entries(parts)) {
    if (instance.name && instance.name !== name) throw new Error(`${instance.name} cannot be named ${name} too`);
    instance.name = name;
  }
  return parts;
}

/** Makes a layer a bone, which a clip that blends finds again in its next pose; what follows it goes along. Limbs point down from their joint. */
export function bone<Lead extends Layer>(name: string, lead: Lead, ...followers: Layers[]): Lead {
  for (const instance of lead.instances) instance.bone = { name, leads: true };
  for (const { instances } of layersOf(followers)) for (const instance of instances) instance.bone = { name, leads: false };
  return lead;
}

/** A bone from which no other hangs, such as a hand: it turns about its joint and keeps its shape. */
export function endBone<Lead extends Layer>(name: string, lead: Lead, ...followers: Layers[]): Lead {
  for (const instance of bone(name, lead, ...followers).instances) instance.bone = { name, leads: true, isEnd: true };
  return lead;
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
  };
}

/** Layers that are shown together, front to back, as one. */
function stacked(list: readonly Layer[]): Layer {
  return { ...joined(list), list: (frame, since) => list.flatMap((layer) => layer.list(frame, since)) };
}

/** The same things listed back to front. */
export function backToFront(...layers: Layers[]): Layer {
  return stacked(layers.map(layersOf).reverse().flat());
}

/** A keyframe: interpolated linearly from the key before, unless it says otherwise. */
export interface Change extends Placement {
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
  state: PartState;
  there: boolean;
  jump: boolean;
  ease: number;
  /** the frame from which steps are counted for a thing that goes in step */
  since: number;
}

function keysOf(state: PartState, keys: Keys): Key[] {
  const list: Key[] = [{ frame: 0, state, there: true, jump: true, ease: 0, since: 0 }];
  for (const [text, change] of Object.entries(keys).sort(([one], [other]) => Number(one) - Number(other))) {
    const frame = Number(text);
    const before = list.at(-1) as Key;
    const key = { ...before, frame, there: true, jump: !before.there, ease: 0 };
    if (!before.there) key.since = frame;
    if (change === gone) Object.assign(key, { there: false, jump: true });
    else if (change === rest) {
      key.state = state;
      if (state.playing !== before.state.playing) key.since = frame;
    } else if (change instanceof Part) key.state = change.state;
    else if (change !== still) {
      key.state = withChange(before.state, change);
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
  private readonly smooth: boolean;

  constructor(start: Part, keys: Keys, smooth = false) {
    this.instances = start.instances;
    this.start = start;
    this.keys = keysOf(start.state, keys);
    this.smooth = smooth;
    this.lastFrame = Math.max(start.lastFrame, (this.keys.at(-1) as Key).frame);
  }

  list(frame: number): readonly Placed[] {
    const next = this.keys.findIndex((key) => key.frame > frame);
    const before = this.keys[(next < 0 ? this.keys.length : next) - 1] as Key;
    const cameOn = this.start.cameOn(frame);
    if (!before.there || cameOn === undefined) return [];
    const after = next < 0 ? undefined : this.keys[next];
    let { state } = before;
    if (after && !after.jump && after.state.transform !== state.transform) {
      const progress = eased((frame - before.frame) / (after.frame - before.frame), after.ease);
      if (progress > 0) {
        const smooth = this.smooth && !after.ease;
        const transform = smooth
          ? cubicBetween(this.keys, next, progress)
          : linear(state.transform, after.state.transform, progress);
        state = { ...state, transform };
      }
    }
    return [placedAt(this.start.instance, state, frame - Math.max(before.since, cameOn))];
  }
}

function linear(from: Transform, to: Transform, progress: number): Transform {
  const numbers: TransformValues = { ...from };
  for (const key of transformKeys) numbers[key] = from[key] + (to[key] - from[key]) * progress;
  return makeTransform(numbers);
}

/** Each number slows down where it rests or turns back, and runs on through the other keys. */
function cubicBetween(keys: readonly Key[], next: number, progress: number): Transform {
  const [from, to] = [keys[next - 1], keys[next]] as [Key, Key];
  const numbers: TransformValues = { ...from.state.transform };
  for (const name of transformKeys) {
    const change = (index: number): number => {
      const [before, after] = [keys[index - 1], keys[index]];
      if (!before || !after || after.jump) return 0;
      return (after.state.transform[name] - before.state.transform[name]) / (after.frame - before.frame);
    };
    numbers[name] = cubic(numbers[name], to.frame - from.frame, progress, [change(next - 1), change(next), change(next + 1)]);
  }
  return makeTransform(numbers);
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

/** A layer that is parented to another: it keeps its place on the carrier, and its own keys are given as if that stood still. */
class Glued implements Layer {
  readonly instances: readonly Instance[];
  readonly lastFrame: number;
  private readonly own: Layer;
  private readonly carrier: Layer;
  private readonly atRest: Transform;
  private readonly fromRest: Matrix;
  /** while neither moves, the transform stays the same one */
  private latest: { own: Transform; carrier: Transform; transform: Transform } | undefined;
  /** each link of a chain asks for all those before it, frame after frame */
  private listed: { frame: number; placed: readonly Placed[] } | undefined;

  constructor(own: Layer, carrier: Layer, carrierAtRest: Part) {
    this.own = own;
    this.carrier = carrier;
    this.atRest = carrierAtRest.state.transform;
    this.fromRest = inverse(this.atRest.matrix);
    this.instances = own.instances;
    this.lastFrame = own.lastFrame;
  }

  list(frame: number): readonly Placed[] {
    if (this.listed?.frame !== frame) this.listed = { frame, placed: this.placedOn(frame) };
    return this.listed.placed;
  }

  private placedOn(frame: number): readonly Placed[] {
    const carrier = this.carrier.list(frame)[0];
    if (!carrier || carrier.transform === this.atRest) return this.own.list(frame);
    return this.own.list(frame).map((placed) => ({ ...placed, transform: this.carried(placed.transform, carrier.transform) }));
  }

  private carried(own: Transform, carrier: Transform): Transform {
    if (own !== this.latest?.own || carrier !== this.latest.carrier) {
      const matrix = multiply(multiply(carrier.matrix, this.fromRest), own.matrix);
      this.latest = { own, carrier, transform: transformFrom(matrix, own.alpha) };
    }
    return this.latest.transform;
  }
}

type Names<Parts> = keyof Parts & string;

/** The keyframes of a figure's parts. */
export type FigureChanges<Parts> = { readonly [Name in Names<Parts>]?: Keys & { readonly free?: boolean } };

/** A figure at rest, front to back, and which of its parts are glued to which. Its clips are changes from it. */
export class Figure<Parts extends Readonly<Record<string, Part>>> {
  readonly parts: Parts;
  readonly glue: { readonly [Name in Names<Parts>]?: Names<Parts> };

  constructor(parts: Parts, glue: { readonly [Name in Names<Parts>]?: Names<Parts> } = {}) {
    this.parts = parts;
    this.glue = glue;
  }

  /** The figure with some parts moving. A glued part with keys of its own moves on its carrier; `free: true` lets go of it. */
  moving(changes: FigureChanges<Parts> = {}, smooth = false): Record<Names<Parts>, Layer> {
    const layers: Partial<Record<string, Layer>> = {};
    const layer = (name: Names<Parts>): Layer => {
      const known = layers[name];
      if (known) return known;
      const { free = false, ...keys } = changes[name] ?? {};
      const own = this.parts[name] as Part;
      const moved = Object.keys(keys).length > 0 ? new Motion(own, keys, smooth) : own;
      const carrier = this.glue[name];
      const done = carrier && !free ? new Glued(moved, layer(carrier), this.parts[carrier] as Part) : moved;
      layers[name] = done;
      return done;
    };
    return Object.fromEntries(Object.keys(this.parts).map((name) => [name, layer(name)])) as Record<Names<Parts>, Layer>;
  }

  /** The same with cubic interpolation: each part slows down where it rests or turns back, and runs on through its other keys. */
  smooth(changes: FigureChanges<Parts>): Record<Names<Parts>, Layer> {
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
      const index = keys.filter((key) => key.frame <= frame).length - 1;
      return keys[index]?.layer.list(frame, (instance) => since(instance, index)) ?? [];
    },
  };
}

/** Shows things only inside an outline. Given by frames, the outline changes; where it is `null` they show whole. */
export function masked(outline: MaskShape | Readonly<Record<number, MaskShape | null>>, ...layers: Layers[]): Layer {
  const all = stacked(layersOf(layers));
  const keys = Object.entries<MaskShape | null>(outline instanceof MaskShape ? { 0: outline } : outline).map(([frame, one]) => ({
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

/** The outline of a mask, as SVG path text. */
class MaskShape implements Mask {
  readonly outline: Outline;
  readonly x: number;
  readonly y: number;

  constructor(path: string, x = 0, y = 0) {
    this.outline = { svg: path };
    this.x = x;
    this.y = y;
  }
}

export function maskShape(path: string, x = 0, y = 0): MaskShape {
  return new MaskShape(path, x, y);
}

/** A frame a row: its label, or '' for none, then what stands there, front to back. */
export type Pages<Label extends string = string> = readonly (readonly [label: Label | '', ...things: Layers[]])[];

/** Where the pages stand among the layers; in front of them all unless named. */
export const pages: Layer = { ...nothing };

export interface ClipOptions<Label extends string = string, ScriptType = Script> {
  /** how many; pages and a single frame need no number */
  frames?: number;
  labels?: Readonly<Partial<Record<Label, number>>>;
  pages?: Pages<Label>;
  /** for a character: the ticks in which its bones move from one page's pose into the next one's */
  blend?: number;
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
  defineClip(name, { frames, blend: options.blend, labels, content: stacked(layers), scripts });
}

/** Clips that show one picture: `{ catface: ['_33', -54.7, -49.6, { scale: 0.554 }] }`. */
export function pictures(
  rows: Readonly<Record<string, readonly [id: string, x: number, y: number, placement?: PartOptions]>>,
): void {
  for (const [name, [id, x, y, placement]] of Object.entries(rows)) clip(name, { layers: part(id, x, y, placement) });
}
