/** What elephants are made of, facing right. */
import {
  bone,
  type ClipName,
  clip,
  figure,
  type Keys,
  masked,
  maskShape,
  moving,
  type Pair,
  part,
  pictures,
  rest,
  smooth,
  switching,
} from '../../../library/index.ts';
import { again } from '../../shared/motions.ts';

pictures({
  elephantbody: ['_494', -127.5, -97.5],
  elephantface: ['_490', -77.6, -72.7, { scale: 0.669 }],
  elephantear: ['_491', -80, -104.1],
  // a leg, 100 wide: the foot by its ankle, a section by its lower joint, the thigh by the hip
  elephantleg1: ['_506', -62, -50],
  elephantleg2: ['_505', -55, -85],
  elephantleg5: ['_504', -85, -110],
  // the tail by its root, and its tuft
  SDFSDFGDF: ['Bitmap59_1', -29, -8, { scale: 0.5 }],
  SDFGD: ['Bitmap60_1', -11, -4, { scale: 0.5 }],
  // an iris; the lids open, half shut and shut; the brows; the whites
  elepiball: ['_499', -10.1, -10.9, { scale: 0.3 }],
  Symbol52: ['_496', -50.7, -17.7, { scale: 0.5 }],
  Symbol53: ['_497', -50, -17.2, { scale: 0.5 }],
  Symbol54: ['_498', -49.5, -18, { scale: 0.5 }],
  Symbol63: ['Bitmap61_1', -12.2, -6, { scale: 0.5 }],
  Symbol64: ['Bitmap62_1', -15.7, -7.7, { scale: 0.5 }],
  Symbol65: ['_500', -48.2, -16.7, { scale: 0.5 }],
});

/** A section of a trunk, 100 wide, by its lower joint: plain, or with a crease. Each fades in over the one before it. */
clip('elephantnose', {
  pages: [
    ['', part('_501', -55, -95)],
    ['', part('elephantCreasedSection', -55, -95)],
  ],
});

const openings = maskShape('M-39 14.5a13.8 16 0 1 0 27.6 0a13.8 16 0 1 0 -27.6 0M22 14a11 15 0 1 0 22 0a11 15 0 1 0 -22 0');

const lids = {
  open: part('Symbol52', -2, 11.8, { inStep: 0 }),
  half: part('Symbol53', -1.5, 12.2, { inStep: 0 }),
  shut: part('Symbol54', -2.6, 14.2, { inStep: 0 }),
};

/**
 * A pair of eyes: the frames at which a blink begins, how far the irises move from looking ahead, and the degrees by which the inner
 * ends of the brows are raised.
 */
export function elephantEyes(name: ClipName, frames: number, blinks: readonly number[], gaze: Keys = {}, sorrow = 0): void {
  const iris = (x: number, y: number, scale: Pair) => part('elepiball', 0, 0, { scale, about: [-x / scale[0], -y / scale[1]] });
  const irises = [iris(33, 14.2, [0.92, 1.22]), iris(-24.6, 14.6, [1.15, 1.28])];
  clip(name, {
    frames,
    layers: [
      part('Symbol64', -29, -22.9, { turn: -sorrow, inStep: 0 }),
      part('Symbol63', 33.6, -18.3, { turn: sorrow, inStep: 0 }),
      switching({ 0: lids.open, ...again(blinks, { 0: lids.half, 1: lids.shut, 3: lids.half, 4: lids.open }) }),
      masked(openings, ...irises.map((one) => moving(one, gaze))),
      part('Symbol65', -2.2, 14, { inStep: 0 }),
    ],
  });
}

/** Her eyes blink every two and a half seconds. */
elephantEyes('elephanteyes', 59, [46]);

/** An ear flaps gently about its root. */
clip('eliearm', {
  frames: 20,
  layers: smooth(part('elephantear', -61.7, -6.4, { about: [-61.7, -6.4] }), {
    10: { y: -6.3, scale: [0.94, 1], skew: [0, 4] },
    19: rest,
  }),
});

/** The tail swings out and back, and its tuft comes after. */
const tail = figure({ tuft: part('SDFGD', -22.5, 50), root: part('SDFSDFGDF') }, { tuft: 'root' }).smooth({
  root: { 14: { turn: 14 }, 29: rest },
  tuft: { 6: { turn: -16 }, 20: { turn: 24 }, 29: rest },
});
clip('elephantteal', { frames: 30, layers: [bone('tuft', tail.tuft), bone('tail', tail.root)] });
