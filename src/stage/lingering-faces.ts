import { Container } from './container.ts';
import { poseOf } from './pose-blend.ts';
import type { StillSeen, Thing } from './thing.ts';
import { identity, inverse, type Matrix, multiply } from './transform.ts';

/** A face of an earlier pose, how it lies on its bone, and the thing of the new pose that it covers. */
interface Lingering {
  readonly thing: Thing;
  readonly placed: Matrix;
  readonly covers?: Thing;
}

/** How a thing lies on its bone, whatever that does. */
function onBone({ bone, parent, transform: { matrix } }: Thing): Matrix {
  const at = parent instanceof Container && bone?.drawnAt?.(parent.currentFrame);
  return at ? multiply(inverse(at), matrix) : identity;
}

/** When a character changes its pose, a face that lingers plays to its end in place of the next one. Only drawing shows it. */
export class LingeringFaces {
  private readonly character: Container;
  private faces: readonly Lingering[];
  private isNew = true;

  /** From the moment just before the character leaves its frame, or takes over from the one that it was `shownBy`. */
  constructor(character: Container, earlier: LingeringFaces | undefined, shownBy: Container) {
    this.character = character;
    // a pose that was left as soon as it was taken has never been seen
    const left = earlier?.isNew ? [] : [...poseOf(shownBy).keys()].filter((thing) => thing.face);
    const stillSeen = (earlier?.faces ?? []).map(({ thing, placed }) => ({ thing, placed }));
    this.faces = [...left.map((thing) => ({ thing, placed: onBone(thing) })), ...stillSeen];
  }

  /** Plays them on, and says whether any is left. */
  tick(): boolean {
    // sent on earlier in the same tick, the character may not show its new pose yet
    if (!this.isNew || poseOf(this.character).size > 0) {
      const left: Lingering[] = [];
      for (const [covers, face] of this.covered) if (face.thing.linger()) left.push({ ...face, covers });
      this.faces = left;
    }
    this.isNew = false;
    return this.faces.length > 0;
  }

  /** The new pose's things in whose place they are seen. What follows those, as when a mouth begins to speak, is seen at once. */
  private get covered(): ReadonlyMap<Thing, Lingering> {
    const covered = new Map<Thing, Lingering>();
    if (this.faces.length === 0) return covered;
    const faces = [...this.faces];
    for (const thing of poseOf(this.character).keys()) {
      const found = faces.findIndex((face) => face.thing.bone?.name === thing.bone?.name);
      const [face] = found < 0 ? [] : faces.splice(found, 1);
      if (face && !thing.face && (face.covers ?? thing) === thing) covered.set(thing, face);
    }
    return covered;
  }

  get stillSeen(): ReadonlyMap<Thing, StillSeen> {
    const placedOn = (thing: Thing, { placed }: Lingering) => multiply(inverse(onBone(thing)), placed);
    return new Map([...this.covered].map(([thing, face]) => [thing, { thing: face.thing, placed: placedOn(thing, face) }]));
  }
}
