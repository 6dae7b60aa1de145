/** The open safari jeep, seen from the front: its pieces, and where its riders sit between them. */
import { type Part, type PictureId, part, pictureSizes, type SymbolName } from '../../../library/index.ts';

/** The jeep's middle line, and the ground under its tyres. */
export const MIDDLE = -11;
export const GROUND = 160;

export interface Place {
  readonly x: number;
  readonly y: number;
  readonly scale: number;
  readonly flip?: boolean;
}

export const placed = (symbol: SymbolName, { x, y, ...placement }: Place): Part => part(symbol, x, y, placement);

/** The back row is raised, so that Jas and Liam look out over the heads in front. */
export const seats = {
  rilou: { x: -88, y: -19, scale: 0.325 },
  teacher: { x: 66, y: -35, scale: 1.3 },
  jas: { x: -55, y: -133, scale: 0.61 },
  liam: { x: 36, y: -133, scale: 0.75, flip: true },
} as const satisfies Record<string, Place>;

/** A picture that is as wide on either side of the middle line. */
const piece = (id: PictureId, top: number) => part(id, MIDDLE - pictureSizes[id][0] / 4, top, { scale: 0.5 });

/** Something in each seat. */
export type Riders = Readonly<Record<keyof typeof seats | 'bag', Part>>;

export const bag = () => part('paperbag', MIDDLE - 1, -20);

/** All that rests on the springs, front to back. `wheel` is the steering wheel, for a driver who doesn't bring her own. */
export function body(riders: Riders, wheel: readonly Part[] = []): Part[] {
  return [
    piece('_412', 22),
    piece('Bitmap47_1', 2),
    piece('_413', -18),
    piece('Bitmap33', 2),
    riders.rilou,
    ...wheel,
    riders.teacher,
    riders.bag,
    piece('_421', -98),
    riders.jas,
    riders.liam,
    piece('_422', -160),
    piece('_414', -256),
  ];
}

/** Its two front wheels and what lies under it, front to back. They stand still unless `symbol` turns them. */
export function chassis(symbol: SymbolName = 'cartani'): Part[] {
  const wheel = (side: number) =>
    part(symbol, MIDDLE + side * 130, GROUND - 52, { flip: side > 0, ...(symbol === 'cartani' && { pose: 0 }) });
  return [wheel(-1), wheel(1), part('Tween19', MIDDLE, GROUND)];
}

export const steeringWheel = () => part('_442', seats.teacher.x - 40, seats.teacher.y + 6, { scale: 0.5 });
