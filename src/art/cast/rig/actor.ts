/** From what a person does in a clip to its layers. */
import {
  alongWith,
  bone,
  type Layer,
  type Layers,
  type Matrix,
  multiply,
  Part,
  type Placement,
  pressLayer,
  switching,
} from '../../../library/index.ts';
import { carriedBy } from '../../shared/driven.ts';
import { angleOf, clamp, matrixAbout, radians } from '../../shared/geometry.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import type { Acting, Bone, HeadPiece, Person, Thing } from './person.ts';
import type { Hand, Side } from './pose.ts';
import { type At, outwards, type Skeleton, skeleton } from './skeleton.ts';

/** What a person has under a name. The tools run art that the compiler hasn't seen, so a wrong name is answered here, too. */
function known<Name extends string, Item>(items: Readonly<Record<Name, Item>>, name: Name): Item {
  if (!(name in items)) throw new Error(`there is no "${name}" among ${Object.keys(items).join(', ')}`);
  return items[name];
}

const together = (...layers: Layers[]): Layer => switching({ 0: layers });

/** Drawings that move with a bone, which the next pose finds again by whatever drawings it has there. */
const boned = (name: string, drawings: Layer, at: At<Matrix>, drawnAt = at, isEnd = false): Layer =>
  carriedBy(drawings, drawnAt, { name, leads: true, isEnd, at, drawnAt });

/** The weights of her head's latest places, newest first, in that of what trails behind it. */
const lag = [0.1, 0.4, 0.5, 0.25, -0.05, -0.2];

function trailing({ earlier }: Skeleton, frame: number): Matrix {
  const heads = lag.map((_, age) => earlier('head', frame, age));
  const mean = (at: keyof Matrix & number) => lag.reduce((sum, weight, age) => sum + weight * (heads[age]?.[at] ?? 0), 0);
  return [mean(0), mean(1), mean(2), mean(3), mean(4), mean(5)];
}

/** Hair hangs down from its upper end, and follows her head a little late. */
function hanging({ bones, earlier }: Skeleton, top: number, frame: number): Matrix {
  const tilt = (age: number) => {
    const [a, b] = earlier('head', frame, age);
    return angleOf(a, b);
  };
  const swing = Math.tan(radians(tilt(0) - 0.55 * tilt(2)));
  return multiply(bones.head(frame), [1, 0, swing, 1, -top * swing, 0]);
}

/** A piece of her head, which slides as she turns it. */
function onHead(name: string, piece: HeadPiece, shows: Layers, her: Skeleton, { axis, nods = 1 }: Person): Layer {
  const { middle, depth, sided = false, narrows = 0, hangsFrom, trails = false } = piece;
  const carrier = (frame: number) =>
    trails ? trailing(her, frame) : hangsFrom === undefined ? her.bones.head(frame) : hanging(her, hangsFrom, frame);
  const placed = (mayMirror: boolean) => (frame: number) => {
    const { turn, nod } = her.face(frame);
    const round = axis === undefined ? 0 : clamp(turn, -1, 1);
    const x = (axis === undefined ? middle : axis + (axis - middle) * round) + depth * (turn - round);
    const side = mayMirror && turn > 0 ? -1 : 1;
    const width = side * (1 - narrows * Math.abs(turn));
    return multiply(carrier(frame), [width, 0, 0, 1, x - width * middle, nods * depth * nod]);
  };
  return boned(name, together(shows), placed(false), placed(sided));
}

/** A hand, which takes on its next shape half way there. */
function handOf(side: Side, drawing: Layer, track: Track<Hand>, { shapes, hands }: Person, { bones, handSize }: Skeleton): Layer {
  const still = ([, , , shape = hands[side][3]]: Hand) => known(shapes, shape);
  const frames = Object.keys(track).map(Number);
  const changes = frames.map((frame, index) => Math.ceil((frame + (frames[index - 1] ?? 0)) / 2));
  const stills = Object.values(track).map(still);
  const stillAt = (frame: number) => stills[changes.filter((change) => change <= frame).length - 1] ?? still(hands[side]);
  const sized = (across: 1 | -1) => (frame: number) => {
    const size = handSize(side, frame);
    return multiply(bones[`${side}Hand`](frame), [across * size, 0, 0, size, 0, 0]);
  };
  const placed = boned(`${side}Hand`, drawing, sized(1), sized(outwards[side]), true);
  return { ...placed, list: (frame) => placed.list(frame).map((one) => ({ ...one, frame: stillAt(frame) })) };
}

/** Gives the function by which the clips of a person get their layers by name, front to back. */
export function actor<Eyes extends string, Mouth extends string, Shape extends string, Piece extends string>(
  person: Person<Eyes, Mouth, Shape, Piece>,
): (acting: Acting<Eyes, Mouth, Shape, Piece>) => Record<Piece, Layer> {
  const eyesOf = (look: Eyes | Part) => [look instanceof Part ? look : known(person.eyes, look)].flat();
  const mouthOf = (mouth: Mouth | Layer) => (typeof mouth === 'string' ? known(person.mouths, mouth) : mouth);

  /** Eyes that take turns do so behind a blink, if the stills of her lids are known, or else keep one rhythm of blinks. */
  function looking(track: Track<Eyes | Part>): Record<number, Layers> {
    const looks = Object.entries<Eyes | Part>(track).map(([frame, look]) => [Number(frame), eyesOf(look)] as const);
    const held = (eyes: readonly Part[], placement: Placement) =>
      eyes.map((eye) => (eye.state.playing ? eye : eye.by(0, 0, placement)));
    const { lids } = person;
    const keys: Record<number, Layers> = {};
    looks.forEach(([frame, eyes], index) => {
      const before = looks[index - 1]?.[1];
      // The first pair runs by itself, so it also blinks in a short loop.
      if (!before) keys[frame] = lids && looks.length > 1 ? held(eyes, { pose: 0 }) : eyes;
      else if (!lids) keys[frame] = held(eyes, { inStep: frame });
      else {
        keys[frame - 2] = held(before, { pose: lids.half });
        keys[frame - 1] = held(eyes, { pose: lids.shut });
        keys[frame + 1] = held(eyes, { pose: lids.half });
        keys[frame + 2] = held(eyes, { pose: 0 });
      }
    });
    return keys;
  }

  return (acting) => {
    const { poses = {}, inFront = [], armsDrawnIn = [] } = acting;
    const her = skeleton(person, acting);
    const features: Record<string, Layer> = {
      eyes: switching(looking(acting.eyes)),
      // a line may be longer than its clip
      mouth: { ...switching(mapTrack(acting.mouth, mouthOf)), lastFrame: 0 },
    };
    const redrawn: Readonly<Record<string, Layer | undefined>> = acting.pieces ?? {};

    function layerOf(name: string, piece: Layer | HeadPiece): Layer {
      if ('depth' in piece) return onHead(name, piece, redrawn[name] ?? features[name] ?? piece.shows ?? [], her, person);
      const side = (['left', 'right'] as const).find((one) => name.startsWith(one));
      const isDrawnIn = side && armsDrawnIn.includes(side) && !name.endsWith('Leg');
      const drawing = isDrawnIn ? pressLayer('M0 0') : together(redrawn[name] ?? piece);
      if (side && name.endsWith('Hand')) {
        const track: Track<Hand> = acting[side] ?? mapTrack(poses, (pose) => pose[side] ?? person.hands[side]);
        return handOf(side, drawing, track, person, her);
      }
      return name in her.bones ? boned(name, drawing, her.bones[name as Bone]) : drawing;
    }

    const layers: Record<string, Layer> = {};
    const things = Object.entries<Thing | null>({ ...person.things, ...acting.things });
    for (const name of new Set([...inFront, ...(Object.keys(person.pieces) as Piece[])])) {
      layers[name] = layerOf(name, person.pieces[name]);
      for (const [thing, how] of things) {
        if (how?.behind !== name) continue;
        const back = (how.turned ?? 0) * (how.on === 'leftHand' ? -1 : 1);
        const inHand = matrixAbout([0, 0], [0, 0], [back, back]);
        layers[thing] = carriedBy(together(how.shows), (frame) => multiply(her.bones[how.on](frame), inHand));
      }
    }
    for (const [thing, how] of things) {
      const carried = layers[thing];
      if (!how || !carried || how.waits) continue;
      // what a hand holds goes along with it into the next pose
      if (how.on.endsWith('Hand') && how.on in layers) layers[thing] = alongWith(how.on, carried);
      // between both hands it is measured otherwise than anywhere else
      else layers[thing] = bone(how.on === 'hands' ? `held ${thing}` : thing, carried);
    }
    return layers as Record<Piece, Layer>;
  };
}
