import type { Instance, Layer, Placed, Since } from '../layer.ts';
import { inverse, type Matrix, multiply, type Transform, transformFrom } from '../transform.ts';
import { type Keys, Motion } from './keyframes.ts';
import type { Part } from './part.ts';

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

  list(frame: number, since?: Since): readonly Placed[] {
    // a carrier is asked without it, often on each frame
    if (since) return this.placedOn(frame, since);
    if (this.listed?.frame !== frame) this.listed = { frame, placed: this.placedOn(frame) };
    return this.listed.placed;
  }

  private placedOn(frame: number, since?: Since): readonly Placed[] {
    const carrier = this.carrier.list(frame)[0];
    const own = this.own.list(frame, since);
    if (!carrier) return own;
    // unless it is a bone itself, it goes along with the carrier's
    const along = carrier.bone && { name: carrier.bone.name, leads: false };
    return own.map((placed) => ({
      ...placed,
      transform: this.carried(placed.transform, carrier.transform),
      bone: placed.bone ?? along,
    }));
  }

  private carried(own: Transform, carrier: Transform): Transform {
    if (carrier === this.atRest) return own;
    if (own !== this.latest?.own || carrier !== this.latest.carrier) {
      const matrix = multiply(multiply(carrier.matrix, this.fromRest), own.matrix);
      this.latest = { own, carrier, transform: transformFrom(matrix, own.alpha) };
    }
    return this.latest.transform;
  }
}

type Names<Parts> = keyof Parts & string;

/** The keyframes of a figure's parts. */
type FigureChanges<Parts> = { readonly [Name in Names<Parts>]?: Keys };

/** A figure at rest, front to back, and which of its parts are glued to which. Its clips are changes from it. */
export class Figure<Parts extends Readonly<Record<string, Part>>> {
  readonly parts: Parts;
  readonly glue: { readonly [Name in Names<Parts>]?: Names<Parts> };

  constructor(parts: Parts, glue: { readonly [Name in Names<Parts>]?: Names<Parts> } = {}) {
    this.parts = parts;
    this.glue = glue;
  }

  /** The figure with some parts moving. A glued part with keys of its own moves on its carrier. */
  moving(changes: FigureChanges<Parts>, smooth = false): Record<Names<Parts>, Layer> {
    const layers: Partial<Record<string, Layer>> = {};
    const layer = (name: Names<Parts>): Layer => {
      const known = layers[name];
      if (known) return known;
      const own = this.parts[name] as Part;
      const keys = changes[name];
      const moved = keys ? new Motion(own, keys, smooth) : own;
      const carrier = this.glue[name];
      const done = carrier ? new Glued(moved, layer(carrier), this.parts[carrier] as Part) : moved;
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
