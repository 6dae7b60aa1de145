/** An animal is put together from pieces that were cut from one whole drawing. */
import { type Pair, type Part, type PictureId, part } from '../../../library/index.ts';

/** The scale at which a whole drawing fills a card's window. */
const windowScale = 0.25;

/** A picture at the place where it was cut from its whole drawing, as a row for `pictures`. */
export const cut = (id: PictureId, x: number, y: number, scale = windowScale) => [id, x, y, { scale }] as const;

/** The same, placed directly. */
export const piece = (id: PictureId, x: number, y: number): Part => part(...cut(id, x, y));

/** A piece, or a clip of one, that stays where it is and turns about this point of the whole drawing. */
export function jointed(one: Part, x: number, y: number): Part {
  const own = one.transform;
  return one.at(x, y, { about: [(x - own.x) / own.scaleX, (y - own.y) / own.scaleY] });
}

/** The scale of a piece that is squashed or stretched. */
export const squashed = (width: number, height: number): Pair => [width * windowScale, height * windowScale];
