/** The three pets as they ride on the spin wheel, and as they hang at the pointer. */
import { centred, clip, part, pictureSizes, standStill } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';
import { dragObjects, wheel } from '../room/layout.ts';

/** The dog and the mouse stop on the wheel's left and the rabbit on its right: each looks to the middle there. */
const pets = [
  { rider: 'ddsf', pet: 'dog', dragObject: 'elephantdrag_object_2nd_stepcopy', id: '_126', scale: 0.38, flip: true },
  { rider: 'fdfte', pet: 'mouse', dragObject: 'tigerdrag_object_2nd_stepcopy', id: '_155', scale: 0.28, flip: true },
  { rider: 'Rabbit_00SHADOW', pet: 'rabbit', dragObject: 'Symbol114', id: '_191', scale: 0.185, flip: false },
] as const;

for (const { rider, pet, dragObject, id, scale, flip } of pets) {
  const [width, height] = pictureSizes[id];
  // its origin is the middle of its seat
  clip(rider, {
    layers: [part(id, 0, 5, { scale, flip, about: [width * 0.53, height] }), centred('_7', 0, 3, { scale: [0.15, 0.2] })],
    scripts: { 0: standStill },
  });
  // whatever scale the level gives it, it starts as large as on the wheel
  const inLevel = dragObjects[pet].transform.scaleY;
  const size = (wheel.transform.scaleY * scale) / inLevel;
  carried(dragObject, ['', centred(id, 0, 0, { scale: size, flip }), 1.4 * size, 0, 12 / inLevel]);
}
