/** The open jeep, seen from the front: the pieces between which its riders sit. */
import { clip, cut, masked, moving, part, pictures } from '../../library/index.ts';

pictures({
  Tween19: ['_411', -144.3, -49.8, { scale: 0.762 }],
  gcartbbag: ['_409', -20.2, -88, { scale: 0.669 }],
  fdd: ['sdrerereja', -25.2, -20.1, { scale: 0.208 }],
});

/** A wheel turns: the tread slides down over the tyre. */
clip('cartani', {
  frames: 3,
  layers: [
    masked(
      cut('M-19.8-34.8c0-10 8-18 18-18h3.5c10 0 18 8 18 18v67.5c0 10-8 18-18 18h-3.5c-10 0-18-8-18-18z'),
      moving({ tread: part('gcartbbag', 0.3, -31.4) }, { tread: { 2: { y: -16.2 } } }),
    ),
    part('_410', -21.3, -54.3, { scale: 0.5 }),
  ],
});

/** The parked jeep's body without riders, front to back; its middle lies at x -12. */
export const jeepBody = {
  glint: part('Bitmap47_1', -123.5, -95.2),
  glass: part('Bitmap33', -123.5, -95.2),
  nose: part('_412', -168.2, -4.3, { scale: 0.5 }),
  windscreen: part('_413', -136.4, -101, { scale: 0.5 }),
  frontSeats: part('_421', -104.4, -76.1, { scale: 0.5 }),
  rollBar: part('_422', -105, -136.6, { scale: 0.5 }),
  rear: part('_414', -151.1, -92.7, { scale: 0.5 }),
  leftWheel: part('cartani', -129.1, 110.4, { pose: 0 }),
  rightWheel: part('cartani', 106.7, 110.4, { pose: 0, flip: true }),
  underside: part('_411', -190.7, 64.4, { scale: [1.065, 0.762] }),
};
