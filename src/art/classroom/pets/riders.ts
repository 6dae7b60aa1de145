/** The three pets as they ride on the spin wheel, and as they hang at the pointer. */
import { centred, clip, part, pictureSizes, standStill } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

/** The dog and the mouse stop on the wheel's left and the rabbit on its right: each looks to the middle there. */
const pets = [
  { rider: 'ddsf', dragObject: 'elephantdrag_object_2nd_stepcopy', id: '_126', scale: 0.38, flip: true, inLevel: 1.247 },
  { rider: 'fdfte', dragObject: 'tigerdrag_object_2nd_stepcopy', id: '_155', scale: 0.28, flip: true, inLevel: 1.497 },
  { rider: 'Rabbit_00SHADOW', dragObject: 'Symbol114', id: '_191', scale: 0.185, flip: false, inLevel: 1.2 },
] as const;

for (const { rider, dragObject, id, scale, flip, inLevel } of pets) {
  const [width, height] = pictureSizes[id];
  // its origin is the middle of its seat
  clip(rider, {
    layers: [part(id, 0, 5, { scale, flip, about: [width * 0.53, height] }), centred('_7', 0, 3, { scale: [0.15, 0.2] })],
    scripts: { 0: standStill },
  });
  // whatever scale the level gives it, it starts as large as on the wheel
  const size = (0.956 * scale) / inLevel;
  carried(dragObject, ['', centred(id, 0, 0, { scale: size, flip }), 1.4 * size, 0, 12 / inLevel]);
}
