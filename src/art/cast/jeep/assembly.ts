/** The open safari jeep, seen from the front: its pieces, and where its riders sit between them. */
import { type Part, type PictureId, part, pictureSizes, type SymbolName } from '../../../library/index.ts';

/** The jeep's middle line, and the ground under its tyres. */
export const middle = -11;
const ground = 160;

interface Place {
  readonly x: number;
  readonly y: number;
  readonly scale: number;
  readonly flip?: boolean;
}

export const placed = (symbol: SymbolName, { x, y, ...placement }: Place): Part => part(symbol, x, y, placement);

/** The back row is raised, so that Jas and Liam look out over the heads in front. */
export const seats = {
  rilou: { x: -88, y: -19, scale: 0.325 },
  teacher: { x: 67, y: -33, scale: 1.3 },
  jas: { x: -55, y: -133, scale: 0.61 },
  liam: { x: 36, y: -136, scale: 0.75, flip: true },
} as const satisfies Record<string, Place>;

/** A picture that is as wide on either side of the middle line. */
const piece = (id: PictureId, top: number) => part(id, middle - pictureSizes[id][0] / 4, top, { scale: 0.5 });

export const bag = () => part('paperbag', middle - 1, -20);

/** Bonnet and windscreen, front to back: what hides the front row's laps. */
export const front = () => [piece('_412', 22), piece('Bitmap47_1', 2), piece('_413', -18), piece('Bitmap33', 2)];

/** The front seats, and the wall that hides the back row's laps. */
export const cabin = () => piece('_421', -98);

/** The back seats and the roll bar. */
export const rear = () => [piece('_422', -160), piece('_414', -256)];

/** The three, for a jeep whose body is all of one piece. */
export const shell = () => ({ front: front(), cabin: cabin(), rear: rear() });

/** All that rests on the springs, front to back. */
export function body<Thing>(
  riders: Readonly<Record<keyof typeof seats | 'bag', Thing>>,
  { front, cabin, rear }: Readonly<Record<'front' | 'cabin' | 'rear', Thing>>,
): Thing[] {
  return [front, riders.rilou, riders.teacher, riders.bag, cabin, riders.jas, riders.liam, rear];
}

/** Its two front wheels and what lies under it, front to back. The wheels are clean and at rest, unless other ones are given. */
export function chassis(otherWheel?: SymbolName): Part[] {
  const wheel = (x: number, flip: boolean) =>
    otherWheel ? part(otherWheel, x, ground - 52, { flip }) : part('cartani', x, ground - 52, { flip, pose: 0 });
  return [wheel(middle - 130, false), wheel(middle + 130, true), part('Tween19', middle, ground, { cached: true })];
}

/** For a driver who doesn't bring her own. */
export const steeringWheel = () => part('_442', seats.teacher.x - 36, seats.teacher.y + 9, { scale: 0.45 });
