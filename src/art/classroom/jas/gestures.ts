/** What Jas does with her hands, on and on until the story moves on. */
import { clip, part } from '../../../library/index.ts';
import type { Hand } from '../../cast/jas/person.ts';
import { type Track, thereAndBack } from '../../shared/motions.ts';
import { seated, waist } from './figure.ts';

const tap = thereAndBack(0, 7, 14);
/** She taps her chin. */
clip('zorvathinks', {
  frames: 15,
  layers: seated({
    eyes: { 0: 'atTeacher' },
    mouth: { 0: 'round' },
    poses: tap({ tilt: 5 }, { tilt: 7 }),
    left: { 0: [4, 50, -84] },
    right: tap([11, 8, -152, 'tapping'], [11, 7, -140, 'tapping']),
    pieces: { rightForearm: part('zorvahand1copy') },
  }),
});

const bow = thereAndBack(0, 11, 22);
/** One picture shows both hands, and hides the far one once it has arrived. */
clip('zorvaprayer', {
  frames: 23,
  layers: seated({
    eyes: { 0: 'shut' },
    mouth: { 0: 'praying' },
    poses: bow(
      { tilt: -5, duck: 3, left: [7, 33, -182, 'resting', 0.85], right: [-6, 34, -176, 'praying', 1.15] },
      { tilt: -2, duck: 2.5, left: [7, 32, -182, 'resting', 0.85], right: [-6, 33, -176, 'praying', 1.15] },
    ),
    elbows: 0.6,
    pieces: {
      body: part('Symbol27', ...waist),
      rightForearm: part('zorvahand1copy2'),
      leftForearm: part('zorvahand1copy2'),
    },
  }),
});

const eager = { lean: 2, stretch: 1.02, tilt: -4, shoulders: [0, 5], right: [73, -28, 160, 'pointing', 1.3] } as const;
const stretched = { lean: 4, stretch: 1.12, tilt: -8, shoulders: [0, 8], right: [70, -47, 166, 'pointing', 1.3] } as const;
/** She knows the answer: she makes herself long, and leans after her raised finger, away from Rilou. The hand stays in the air. */
clip('zorvanormalsitting_lookfrient_01', {
  frames: 20,
  layers: seated({
    eyes: { 0: 'atTeacher' },
    mouth: { 0: 'shut' },
    poses: { 0: eager, 7: stretched, 14: stretched, 19: eager },
    pieces: { rightUpperArm: part('zorvahand'), rightForearm: part('zorvahand1copy') },
  }),
});

/** Both arms fly up in a wide V. */
clip('zorvahurray', {
  frames: 20,
  layers: seated({
    eyes: { 0: 'laughing' },
    mouth: { 0: 'laughing' },
    poses: thereAndBack(
      0,
      9,
      19,
    )(
      { lean: 2, stretch: 0.97, tilt: -1, shoulders: 2, left: [72, 7, 134, 'open', 1.15], right: [76, -5, 138, 'open', 1.15] },
      { lean: 3, stretch: 1.11, tilt: 1, shoulders: 8, left: [80, -19, 138, 'open', 1.15], right: [79, -37, 148, 'open', 1.15] },
    ),
  }),
});

/** The hands speed up until they meet. */
const clapping = (apart: Hand, near: Hand, together: Hand): Track<Hand> => ({
  0: apart,
  4: near,
  6: together,
  8: near,
  12: apart,
});
/** She claps well before her chest; the far arm comes from behind it. */
clip('zorvaclapsitting', {
  frames: 13,
  layers: seated({
    eyes: { 0: 'atTeacher' },
    mouth: { 0: 'laughing' },
    poses: thereAndBack(0, 6, 12)({ lean: 1, stretch: 1.03, tilt: 4 }, { lean: -1, stretch: 0.99, tilt: 1.5 }),
    left: clapping([54, 32, 134, 'open', 1.15], [45, 33, 142, 'open', 1.15], [31, 35, 152, 'open', 1.15]),
    right: clapping([-5, 38, -172, 'open', 1.15], [-14, 37, -163, 'open', 1.15], [-27, 36, -150, 'open', 1.15]),
    elbows: 0,
    inFront: ['rightHand', 'leftHand', 'rightForearm', 'fringe', 'mouth', 'eyes', 'face', 'rightUpperArm', 'body'],
    pieces: { rightForearm: part('girlhandcopy'), leftForearm: part('girlhandcopy') },
  }),
});
