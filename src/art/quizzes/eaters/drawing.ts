/**
 * What the drawings of the five animals and their foods have in common. An animal looks left, fills a card's window
 * about its origin and stands on `ground`; a food stands on its origin.
 */
import { type ClipName, centred, type Pair, type PictureId, poses } from '../../../library/index.ts';
import { angleOf } from '../../shared/geometry.ts';
import { blinking } from '../animal/act.ts';

export const ground = 57;

/** The poses of a pair of eyes. */
export const [ahead, onFood, closing, shut] = [{ pose: 0 }, { pose: 1 }, { pose: 2 }, { pose: 3 }];

export const blink = blinking(ahead, closing, shut);

/** Defines the eyes of a head that is turned to the left: the far one is narrower. */
export function eyes(name: ClipName, colour: 'brown' | 'green', near: Pair, far: Pair, size: number, narrow = 0.78): void {
  const turn = angleOf(near[0] - far[0], near[1] - far[1]);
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
