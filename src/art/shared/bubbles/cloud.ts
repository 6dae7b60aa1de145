/** The thought cloud of the class and the trip. */
import {
  type ClipName,
  clip,
  type LabelOf,
  masked,
  maskShape,
  named,
  type Pages,
  type Part,
  type Placement,
  part,
  type SymbolName,
  standStill,
} from '../../../library/index.ts';
import { patchOfSky } from './thought.ts';

/** The cloud lies about the origin; this is its inside, bump for bump. */
const inside =
  'M-79.2 -14.4A22.6 22.6 0 0 1 -59.6 -37.8A29.9 29.9 0 0 1 -21.3 -50.5A37.7 37.7 0 0 1 29.6 -49.2A26.8 26.8 0 0 1 63.2 -35.4A21.5 21.5 0 0 1 80.1 -11.6A22.6 22.6 0 0 1 77.4 18.8A23.3 23.3 0 0 1 54.7 40.7A31.3 31.3 0 0 1 13.8 51.2A36.1 36.1 0 0 1 -34.9 48A25.9 25.9 0 0 1 -66.5 32.7A18.6 18.6 0 0 1 -80.1 11.6A19.3 19.3 0 0 1 -79.2 -14.4Z';
/** The same for the cloud upside down. */
const insideHanging = inside.replace(/ 0 0 1 /g, ' 0 0 0 ').replace(/(\S+?)(?=[AZ])/g, (y) => `${-Number(y)}`);
const cloud = part('_102', 0, 0, { scale: 0.55, about: [164, 116] });
/** The last of its puffs, from which it grows. */
const puff = [93, 81] as const;
/** The same cloud at the end of a long trail, and how much further off its last puff is. */
const farCloud = part('cloudFarOff', 0, 0, { scale: 0.55, about: [164, 116] });
const trail = [92, 79] as const;

/** How large an open bubble is. */
export const open = 0.82;

/** Behind a white animal. */
export const sky = patchOfSky(0, 0, [76, 57]).by(0, 0, { alpha: 0.7 });

/** A person's head and shoulders, which fill the cloud. The head is given by its middle, and by its height with the hair. */
export const portrait = (figure: SymbolName, [x, y, height]: Head, placement: Placement = {}): Part =>
  part(figure, 0, -11, { scale: 82 / height, about: [x, y], ...placement });
type Head = readonly [x: number, y: number, height: number];

/** A thing that somebody else might take, too, and at its side, 1 for the right, the portrait of who gets it. */
export function givenTo(person: Part, thing: Part, side = 1): Part[] {
  const smaller = (whole: Part, share: number, x: number, y: number) => {
    const { scaleX, scaleY } = whole.transform;
    return whole.by(x, y, { scale: [share * scaleX, share * scaleY] });
  };
  return [smaller(thing, 0.68, -44 * side, 13), smaller(person, 0.88, 27 * side, 2)];
}

type HintPicture = Extract<ClipName, `hint0${1 | 2}thinking${string}s0${2 | 3}`>;

/** Where the first thought, the one at the door, has its last puff if not where the others have; it is a clip of its own. */
type AtDoor = readonly [name: ClipName, x: number, y: number, placement?: Placement];

interface Unusual<Name extends HintPicture> {
  atDoor?: AtDoor;
  /** the thoughts that hang below their last puff, because there is no room above; each is a clip of its own */
  hanging?: Partial<Record<LabelOf<Name>, ClipName>>;
  /** those that float far off, because there is no room nearby; each is a clip of its own too */
  farOff?: Partial<Record<LabelOf<Name>, ClipName>>;
}

/** Defines what somebody thinks of, a frame a thought, and returns it as the child of a bubble. */
export function hintPicture<Name extends HintPicture>(
  name: Name,
  thoughts: Pages<LabelOf<Name>>,
  { atDoor, hanging, farOff }: Unusual<Name> = {},
): Part {
  const pages = thoughts.map(([label, ...content], frame) => {
    const below = label && hanging?.[label];
    const things = masked(maskShape(below ? insideHanging : inside), content);
    if (below) {
      clip(below, { layers: [things, cloud.by(0, 0, { skew: [180, 0] })] });
      return [label, part(below, 0, 2 * puff[1])] as const;
    }
    const far = label && farOff?.[label];
    if (far) {
      clip(far, { layers: [things, farCloud] });
      return [label, part(far, 0, 0, { about: trail })] as const;
    }
    if (frame > 0 || !atDoor) return [label, things, cloud] as const;
    const [thought, x, y, placement] = atDoor;
    clip(thought, { layers: [things, cloud] });
    return [label, part(thought, puff[0] + x / open, puff[1] + y / open, { ...placement, about: puff })] as const;
  });
  clip(name, { pages, scripts: { 0: standStill } as never });
  return named({ hint: part(name, 0, 0, { about: puff }) }).hint;
}
