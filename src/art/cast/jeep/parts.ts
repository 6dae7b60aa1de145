/** The open jeep, seen from the front: the pieces between which its riders sit. */
import { clip, masked, maskShape, moving, part, pictures } from '../../../library/index.ts';

pictures({
  Tween19: ['_411', -144.3, -49.8, { scale: 0.762 }],
  gcartbbag: ['_409', -20.2, -88, { scale: 0.669 }],
});

/** A wheel turns: the tread slides down over the tyre. */
clip('cartani', {
  frames: 3,
  layers: [
    masked(
      maskShape('M-19.8-34.8c0-10 8-18 18-18h3.5c10 0 18 8 18 18v67.5c0 10-8 18-18 18h-3.5c-10 0-18-8-18-18z'),
      moving({ tread: part('gcartbbag', 0.3, -31.4) }, { tread: { 2: { y: -16.2 } } }),
    ),
    part('_410', -21.3, -54.3, { scale: 0.5 }),
  ],
});
