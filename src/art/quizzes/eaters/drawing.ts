/**
 * What the drawings of the five animals and their foods have in common. An animal looks left, fills a card's window
 * about its origin and stands on `GROUND`; a food stands on its origin.
 */
import { type ClipName, centred, type Pair, type Part, part, type pictureSizes, poses } from '../../../library/index.ts';

type PictureId = keyof typeof pictureSizes;

export const GROUND = 57;

const SCALE = 0.25;

/** A picture at the place where it was cut from its whole drawing, as a row for `pictures`. */
export const cut = (id: PictureId, x: number, y: number) => [id, x, y, { scale: SCALE }] as const;

/** The same, placed directly. */
export const piece = (id: PictureId, x: number, y: number): Part => part(...cut(id, x, y));

/** A piece, or a clip of one, that stays where it is and turns about this point of the whole drawing. */
export function jointed(one: Part, x: number, y: number): Part {
  const own = one.transform;
  return one.at(x, y, { about: [(x - own.x) / own.scaleX, (y - own.y) / own.scaleY] });
}

/** The scale of a piece that is squashed or stretched. */
export const squashed = (width: number, height: number): Pair => [width * SCALE, height * SCALE];

export const shadow = (x: number, y: number, width: number): Part =>
  centred('_7', x, y, { scale: [width / 356, 0.14], alpha: 0.7 });

/** The poses of a pair of eyes. */
export const [ahead, onFood, closing, shut] = [{ pose: 0 }, { pose: 1 }, { pose: 2 }, { pose: 3 }];

export const blink = (frame: number) => ({ [frame]: closing, [frame + 1]: shut, [frame + 3]: closing, [frame + 4]: ahead });

/** Defines the eyes of a head that is turned to the left: the far one is narrower. */
export function eyes(name: ClipName, colour: 'brown' | 'green', near: Pair, far: Pair, size: number, narrow = 0.78): void {
  const turn = (Math.atan2(near[1] - far[1], near[0] - far[0]) * 180) / Math.PI;
  const pair = (id: PictureId, height = 1) => [
    centred(id, ...near, { scale: [size, size * height], turn }),
    centred(id, ...far, { scale: [size * narrow, size * height], turn }),
  ];
  poses(name, 4, {
    [ahead.pose]: pair(`${colour}EyeOpen`),
    [onFood.pose]: pair(`${colour}EyeDown`),
    [closing.pose]: pair(`${colour}EyeOpen`, 0.55),
    [shut.pose]: pair('happyEyeShut'),
  });
}
