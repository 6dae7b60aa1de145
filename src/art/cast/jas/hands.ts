/** Jas's hands, and her arms in class. */
import { type Placement, part, pictures, poses, shape } from '../../../library/index.ts';

const pixel = { scale: 0.3 } as const;

// Each has its joint at the origin, and points down.
pictures({
  // upper arms
  zorvahandcopy: ['_138', -18.5, -10.3, { scale: 0.34 }],
  zorvahand: ['_143', -18.5, -10, { scale: 0.45 }],
  // forearms: the usual one, lifted, praying, clapping
  zorvahand1: ['_142', -14.6, -9, pixel],
  zorvahand1copy: ['_150', -15.3, -9, pixel],
  zorvahand1copy2: ['_144', -13.4, -9, pixel],
  girlhandcopy: ['_137', -7.5, -7, pixel],
});

const crease = { colour: '#E39A82', width: 0.8 } as const;
const spreadPlacement = { scale: 0.25, about: [49, 107], turn: 180, flip: true } as const;
/** An edge for the open hand, which is held up before the pale shelf. */
const spreadEdge =
  'M21 98C17 88 17 80 10 68 4 58 0 46 8 42c7-3 13 4 17 12C20 36 15 18 24 14c9-3 13 14 16 26C39 24 40 4 50 4c10 0 9 20 8 36 5-12 10-26 19-22 9 5 1 26-3 42-2 12-3 24-6 38';
const fist = [
  shape('M-3.4 14.6V11M.6 15.4V11.4M4.4 14.6V11M-7.6 8.4C-5 9.6-2.4 8.6-1.6 6.4', { stroke: crease }),
  shape('M-4.4-1C-5 2-8.4 3.4-8 8c-.4 5 1.6 7.4 4.6 6.8 1 1.4 3 1.4 4 .6 1.2.8 3 .6 3.8-.6C8 15 8.8 11 8 7 7.4 3.6 4.8 2 4.4-1', {
    fill: {
      linear: [-9, 0, 12, 0],
      stops: [
        [0, '#FFE6D6'],
        [1, '#F4B39B'],
      ],
    },
    stroke: crease,
  }),
];

/** A hand is never mirrored by its keys, or it could not blend: `tapping` and `offering` are `pointing` and `open` from their other side. */
export const hand = { resting: 0, open: 1, cupped: 2, pointing: 3, tapping: 4, fist: 5, praying: 6, offering: 7 } as const;
const spread = (placement: Placement) => [
  part('_140', 0, 0, placement),
  shape(spreadEdge, { stroke: { ...crease, width: 6 } }, 0, 0, placement),
];
poses('zorvapam', 8, {
  [hand.resting]: part('_141', -12, -2.5, pixel),
  [hand.open]: spread(spreadPlacement),
  [hand.cupped]: part('_136', -13, -2.5, pixel),
  [hand.pointing]: part('_149', -12, -2.5, pixel),
  [hand.tapping]: part('_149', 12, -2.5, { ...pixel, flip: true }),
  [hand.fist]: fist,
  [hand.praying]: part('_145', -10.5, -2.5, pixel),
  [hand.offering]: spread({ ...spreadPlacement, flip: false }),
});
