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
  rilou: { x: -90, y: -34, scale: 0.335 },
  teacher: { x: 64, y: -44, scale: 1.3 },
  jas: { x: -54, y: -140, scale: 0.59 },
  liam: { x: 36, y: -138, scale: 0.75, flip: true },
} as const satisfies Record<string, Place>;

/** A picture that is as wide on either side of the middle line. */
const piece = (id: PictureId, top: number) => part(id, MIDDLE - pictureSizes[id][0] / 4, top, { scale: 0.5 });

/** Something in each seat. */
export type Riders = Readonly<Record<keyof typeof seats | 'bag', Part>>;

export const bag = () => part('paperbag', MIDDLE - 1, -22);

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
    piece('_421', -108),
    riders.jas,
    riders.liam,
    piece('_422', -170),
    piece('_414', -262),
  ];
}

/** Its two front wheels and what lies under it, front to back. They stand still unless `symbol` turns them. */
export function chassis(symbol: SymbolName = 'cartani'): Part[] {
  const wheel = (side: number) => part(symbol, MIDDLE + side * 130, GROUND - 52, { flip: side > 0, ...(symbol === 'cartani' && { pose: 0 }) });
  return [wheel(-1), wheel(1), part('Tween19', MIDDLE, GROUND)];
}

export const steeringWheel = () => part('_442', seats.teacher.x - 40, seats.teacher.y + 6, { scale: 0.5 });
