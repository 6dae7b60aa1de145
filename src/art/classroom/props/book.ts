/** The picture book that Rilou plays with when she should listen. */
import { clip, moving, part, pictures, pressLayer, rectangle, standStill } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

pictures({ nnh: ['_115', -17.4, -24.3, { scale: 0.3 }] });

/** Three covers make a thick book: the middle one is bleached to be the pages. */
const book = [
  part('nnh', -0.9, -0.6),
  part('nnh', 0.7, 0.5, { tint: { multiply: [0.08, 0.08, 0.08], add: [235, 230, 215] } }),
  part('nnh', 1.6, 1.3, { tint: { multiply: [0.75, 0.75, 0.75] } }),
];

/** It spins twice, fast at first, and ends as it began. */
clip('feffe', { frames: 40, layers: book.map((cover) => moving(cover, { 39: { turn: -720, ease: 1 } })) });

/** In the cupboard, its cover to the room. */
clip('standingBook', {
  layers: [
    pressLayer(rectangle(-38, -40, 76, 76)),
    part('Bitmap27', -21, -29.7, { scale: 0.58 }),
    part('feffe', 0, 0, { scale: 1.2, pose: 0 }),
  ],
});

/** The level lays this clip flat, where a book would be a sliver: the skew here stands it up again. */
clip('feffecopy', {
  layers: part('standingBook', 0, 0, { scale: [1.247, 3.584], skew: [-36.3, 176.5] }),
  scripts: { 0: standStill },
});

carried('drag_object_2nd_stepcopy2', ['', part('feffe', 0, 0, { scale: 0.58, pose: 0 }), 0.72, -8, 9]);
