/** The frog on his lily pad. */
import { clip, named, part, pictures, standStill } from '../../../library/index.ts';
import { curves, puppet } from '../../shared/puppet.ts';
import { finish } from '../../shared/scripts.ts';
import { feet, jointed, sitting } from './figure.ts';
import { diveFrames, plunge } from './layout.ts';
import { ring, splashFrames } from './water.ts';

/** The lily pad. */
pictures({ Symbol147: ['_517', -52, -20, { scale: 0.52 }] });

/** One breath. */
clip('brith_01', {
  frames: 15,
  layers: jointed(curves(sitting, { stretch: { 7: 1.025, 15: 1 }, duck: { 8: -4, 15: 0 } })),
});

clip('frogbrith', { frames: 10, layers: [part('brith_01', 0, -feet), part('Symbol74')] });

clip('padRipple', { frames: 60, layers: ring(0, 50, [44, 62], 0.6) });

/** The rings of the dive, which outlast it. */
clip('diveRings', {
  frames: 60,
  layers: [
    // the splash goes on here from the frame on which the dive is hidden
    part('watersplash', 0, 0, { inStep: diveFrames.end - diveFrames.plunge }).on([
      diveFrames.end - diveFrames.plunge,
      splashFrames - 1,
    ]),
    [14, 24, 35].map((first, index) => ring(first, first + 24, [6, 48 - 6 * index], 1 - 0.2 * index)),
  ],
});

const pad = part('Symbol147');
const rocking = curves(
  { x: 0, y: 0, turn: 0 },
  {
    x: { 1: 0, 12: 13, 60: 0 },
    y: { 1: 0, 4: -7, 10: 1, 17: -3, 26: 1, 40: 0 },
    turn: { 1: 0, 4: 9, 10: -6, 17: 4, 26: -2, 40: 0 },
  },
);

/** The pad without him. It rocks on the wave of his dive, and comes to rest where it was. */
clip('emptyPad', {
  frames: 62,
  layers: [
    part('diveRings', plunge.x, plunge.y, { scale: plunge.scale, inStep: 0 }).on([1, 60]),
    puppet([pad], (frame) => [pad.at(rocking(frame).x, rocking(frame).y, { turn: rocking(frame).turn })]),
  ],
  scripts: { 0: standStill, 61: finish() },
});

const ripple = part('padRipple');

clip('mc_frogpond_step3', {
  pages: [
    ['', part('frogbrith'), part('Symbol147'), ripple],
    ['', named({ frog1: part('frogjumpongrasscopy') }), ripple],
    ['blank', named({ pad: part('emptyPad') })],
  ],
  scripts: { 0: standStill },
});
