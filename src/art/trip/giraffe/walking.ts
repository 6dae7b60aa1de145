/** The giraffe comes, calls and goes. Her clips face left; the level mirrors them. */
import { clip, type Layer, still } from '../../../library/index.ts';
import { giraffeCall, upright } from '../../cast/animals/giraffe-figure.ts';
import { travel } from '../../shared/gait.ts';
import { curves } from '../../shared/puppet.ts';
import { finish } from '../../shared/scripts.ts';
import { walking } from './walk.ts';

/** So far from her place, her muzzle has not yet come onto the stage; so far, her tail has left it. */
const [unseen, gone] = [328, 280];

/** The frame of her arrival at which the clip of her call takes over. She takes her last steps in that one. */
const call = 18;

function arrival(from: number): Layer {
  const come = travel(0, 32, { stopping: 16 });
  const whole = walking(
    (time) => ({ x: unseen * (1 - come(time)), facing: 1 }),
    { first: -20, cycle: 15, swing: 7, until: 34 },
    curves(upright, giraffeCall(call)),
  );
  return { ...whole, list: (frame) => whole.list(from + frame) };
}

clip('mc_giraffe_come_in_screen_step3', { frames: 19, layers: arrival(0), scripts: { 0: finish(), 18: finish('animalCame') } });

/** She comes to a stop, lifts her muzzle and calls, without a sound. */
clip('giraffeneckani_makesound_step3', { frames: 35, layers: arrival(call), scripts: { 34: finish('animalSound') } });

const turn = travel(22, 42, { starting: 7, stopping: 7 });
const leave = travel(34, 108, { starting: 56 });

/** She bows to the children, turns round and strolls off, with a last look over her shoulder. */
clip('mc_giraffe_out_in_screen_step3', {
  frames: 110,
  layers: walking(
    (time) => ({ x: gone * leave(time), facing: 1 - 2 * turn(time) }),
    { first: 19, cycle: 20, swing: 9, until: 200 },
    curves(upright, {
      headX: { 10: -92, 22: upright.headX, 44: still, 54: -22, 72: still, 84: upright.headX },
      headY: { 10: -122, 22: upright.headY },
      arch: { 10: 20, 22: upright.arch, 44: still, 54: -16, 72: still, 84: upright.arch },
      nod: { 11: -18, 22: 3, 28: 0, 50: still, 58: -10, 66: -4, 74: 0 },
      ears: { 6: -10, 13: 24, 23: -8, 30: 10, 36: 0, 55: still, 58: 26, 61: -8, 64: 26, 68: 0 },
      gaze: { 25: still, 31: -1, 46: still, 52: 1, 73: still, 79: -1 },
      eyesShut: {
        6: still,
        7: 1,
        15: still,
        16: 0,
        26: still,
        27: 1,
        29: still,
        30: 0,
        47: still,
        48: 1,
        50: still,
        51: -1,
        73: still,
        74: 1,
        76: still,
        77: 0,
      },
    }),
  ),
  scripts: { 0: finish(), 109: finish('animalGone') },
});
