/** The jeep's wheels, and its axle and shadow. */
import { clip, masked, maskShape, moving, part, pictures } from '../../../library/index.ts';

pictures({
  Tween19: ['_411', -196, -90, { scale: 0.5 }],
  gcartbbag: ['_409', -36, -84, { scale: 0.5, cached: true }],
});

/** The tread's outline: it stands out a little from the tyre's sides. */
const outline = 'M-35-32a20 20 0 0 1 20-20h30a20 20 0 0 1 20 20v64a20 20 0 0 1-20 20h-30a20 20 0 0 1-20-20Z';
/** From one block of the tread to the next. */
const pitch = 21;

/** A wheel turns: the tread slides down over the tyre. */
clip('cartani', {
  frames: 3,
  layers: [
    // it curves away into the shade, above and below
    part('tyreShade', -35, -52, { cached: true }),
    masked(maskShape(outline), moving(part('gcartbbag'), { 2: { y: (pitch * 2) / 3 } })),
    part('_410', -34, -52, { scale: 0.5, cached: true }),
  ],
});
