/** The three animals that greet the child. They don't blink at the same time. */

import { clip, figure, part, rest, still } from '../../../library/index.ts';
import { giraffe, upright } from '../../cast/animals/giraffe-figure.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { breathing } from '../../cast/elephant/pose.ts';
import { elephantLayers } from '../../cast/elephant/rig.ts';
import { curves } from '../../shared/puppet.ts';

/** The elephant beside the road sways her trunk. */
clip('welcomeElephant', { frames: 118, layers: elephantLayers(mother, { pose: breathing(118, 1.8) }) });

/** The giraffe looks over everybody; now and then her ears twitch. */
clip('welcomeGiraffe', {
  frames: 130,
  layers: giraffe(
    curves(upright, {
      headX: { 0: -40, 50: -52, 100: -40 },
      headY: { 50: -146, 100: upright.headY },
      arch: { 50: 2, 100: upright.arch },
      nod: { 56: -8, 106: 0 },
      ears: { 102: still, 108: 20, 112: 0, 116: 20, 122: 0 },
      eyesShut: { 0: -1, 60: still, 61: 1, 64: still, 65: -1 },
      tail: { 20: -22, 40: 6, 60: -18, 84: 0 },
    }),
  ),
});

const shoulder = [162, 188] as const;
/** The monkey seen from the front with both arms out, front to back; he stands on the origin. */
export const frontMonkey = figure(
  {
    head: part('monkey_front_head', 0, -62, { scale: 0.25, about: [176, 270] }),
    body: part('monkey_front_body', 0, 0, { scale: 0.25, about: [120, 264] }),
    leftArm: part('monkey_front_arm', -9, -51, { scale: 0.25, about: shoulder, turn: -18 }),
    rightArm: part('monkey_front_arm', 9, -51, { scale: 0.25, about: shoulder, turn: 18, flip: true }),
    tail: part('monkey_front_tail', 10, -20, { scale: 0.25, about: [16, 196], turn: 24 }),
  },
  { head: 'body', leftArm: 'body', rightArm: 'body', tail: 'body' },
);

/** The monkey knows where the game begins: he waves at its button, and hops on his seat. */
clip('welcomeMonkey', {
  frames: 96,
  layers: [
    frontMonkey.with({ rightArm: part('monkey_front_arm', 9, -52, { scale: 0.22, about: shoulder, turn: 196 }) }).smooth({
      head: { 12: { turn: 8 }, 44: { turn: 6 }, 62: { turn: -5 }, 95: rest },
      leftArm: { 8: { turn: -4 }, 15: { turn: -30 }, 22: { turn: -4 }, 29: { turn: -30 }, 36: { turn: -4 }, 46: rest },
      body: {
        56: still,
        59: { scale: [0.26, 0.235] },
        65: { y: -10, scale: 0.25 },
        71: { y: 0, scale: [0.26, 0.235] },
        75: rest,
      },
      tail: { 24: { turn: 12 }, 48: rest, 72: { turn: 12 }, 95: rest },
    }),
  ],
});
