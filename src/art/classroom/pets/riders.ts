/** The three pets as they ride on the spin wheel, and as they hang at the pointer. */
import { centred, clip, named, part, pictureSizes, rest, smooth, standStill } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';
import { dragObjects, wheel } from '../room/layout.ts';

/** The dog and the mouse stop on the wheel's left and the rabbit on its right: each looks to the middle there. */
const pets = [
  {
    rider: 'ddsf',
    body: 'ridingDog',
    pet: 'dog',
    dragObject: 'elephantdrag_object_2nd_stepcopy',
    id: '_126',
    scale: 0.38,
    flip: true,
  },
  {
    rider: 'fdfte',
    body: 'ridingMouse',
    pet: 'mouse',
    dragObject: 'tigerdrag_object_2nd_stepcopy',
    id: '_155',
    scale: 0.28,
    flip: true,
  },
  {
    rider: 'Rabbit_00SHADOW',
    body: 'ridingRabbit',
    pet: 'rabbit',
    dragObject: 'Symbol114',
    id: '_191',
    scale: 0.185,
    flip: false,
  },
] as const;

for (const { rider, body, pet, dragObject, id, scale, flip } of pets) {
  const [width, height] = pictureSizes[id];
  const stretched = (by: number) => [scale / by, scale * by] as const;
  clip(body, {
    frames: 37,
    labels: { hop: 1, rock: 22 },
    layers: smooth(part(id, 0, 5, { scale, flip, about: [width * 0.53, height], cached: true }), {
      2: { scale: stretched(0.9) },
      7: { y: -11, scale: stretched(1.06), ease: 1 },
      11: { y: 5, scale, ease: -1 },
      12: { scale: stretched(0.92) },
      16: { y: -1, scale: stretched(1.03), ease: 1 },
      19: { y: 5, scale: stretched(0.97), ease: -1 },
      21: rest,
      24: { turn: 9 },
      29: { turn: -6 },
      33: { turn: 2 },
      36: rest,
    }),
    scripts: { 0: standStill, 21: (self) => self.goTo(0) },
  });
  // its origin is the middle of its seat
  clip(rider, {
    layers: [named({ body: part(body) }), centred('_7', 0, 3, { scale: [0.15, 0.2] })],
    scripts: { 0: standStill },
  });
  // whatever scale the level gives it, it starts as large as on the wheel
  const inLevel = dragObjects[`D${pet}`].transform.scaleY;
  const size = (wheel.transform.scaleY * scale) / inLevel;
  carried(dragObject, ['', centred(id, 0, 0, { scale: size, flip }), 1.2 * size, 0, 16 / inLevel]);
}
