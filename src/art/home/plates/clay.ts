import { clip, part, pictures, shape, standStill } from '../../../library/index.ts';

/** A black bead, an eye of the turtle. */
pictures({ blackclay: ['_99', 0, 0, { scale: 0.15, about: [15, 14.5] }] });

/** A ball of clay; in Rilou's hand it has no shadow. */
clip('Gclay', {
  frames: 2,
  layers: [part('_61', -7.7, -7.2, { scale: 0.24 }), part('_7', -9.6, 3.2, { scale: [0.054, 0.064] }).on([0, 0])],
});

/** The black bead between Rilou's fingers. */
clip('fwe', {
  layers: shape(
    'M-8.4 0a8.4 8.1 0 1 0 16.8 0a8.4 8.1 0 1 0 -16.8 0Z',
    {
      radial: [-2, -2, 0, 0, 0, 9],
      stops: [
        [0.365, '#333333'],
        [1, '#101010'],
      ],
    },
    -0.1,
    -0.2,
    { scale: 0.249 },
  ),
});

const ball = (x: number, y: number, scale: number) => part('Gclay', x, y, { scale, pose: 0 });
const bead = (x: number, y: number) => part('blackclay', x, y, { scale: 2.5, pose: 0 });

const lump = part('brownclay_1', -33, 2, { pose: 0 });
const head = ball(9, -5, 1.2);
const feet = [ball(29, -5, 1), ball(47, -4, 1), ball(20, 12, 1.05), ball(38, 12, 1.05)] as const;
const tail = ball(3.5, 14, 0.8);
/** One behind the other: side by side they would look back at the child. */
const beads = [bead(54, 17), bead(58, 10)] as const;

/** The tray with the nine pieces of clay; a frame a piece taken. */
clip('clayp21', {
  pages: [
    ['', beads, tail, feet, head, lump],
    ['clay1', beads, tail, feet, head, lump],
    ['clay2', beads, tail, feet, head],
    ['clay3', beads, tail, feet],
    ['clay4', beads, tail, feet.slice(1)],
    ['clay5', beads, tail, feet.slice(2)],
    ['clay6', beads, tail, feet.slice(3)],
    ['clay7', beads, tail],
    ['clay8', beads],
    ['clay9', beads[1]],
    [''],
  ],
  layers: [part('clayTray', -70.4, -33, { scale: 0.44 }), part('_98', -72, -30.3, { scale: [0.465, 0.46] })],
  scripts: { 0: standStill, clay1: standStill },
});
