/** The animals at the party. */

import { clip, type Keys, type PartOptions, part, rest, still } from '../../../library/index.ts';
import { walkingElephant } from '../../cast/animals/elephant.ts';
import { standingGiraffe } from '../../cast/animals/giraffe.ts';
import { frontMonkey } from '../welcome/animals.ts';
import { bouncing } from './party.ts';

const hat = (x: number, y: number, placement: PartOptions) => ({ hat: part('partyHat', x, y, placement) });

/** The elephant lifts her trunk. */
clip('Elephant_puttrunkup_0youwincopy', {
  frames: 29,
  layers: walkingElephant
    .with({
      trunk: part('elephantnose', 63.7, 19.7, { pose: 1, scale: [1, 0.98], skew: [6.4, -173.6] }),
      eyes: part('elephanteyes', 76.1, -73.8, { turn: -2.9 }),
      nearEar: part('eliearm', -47, -68.8, { scale: 0.623, flip: true, turn: -2.9 }),
      head: part('elephantface', 58, -67, { turn: -2.9 }),
      farEar: walkingElephant.parts.farEar.at(131.8, -77.8, { turn: -2.9 }),
    })
    .with(hat(90, -125, { scale: 1.2, turn: 24 }), { hat: 'head' })
    .smooth({
      trunk: { 7: { x: 80.2, y: 16.7, skew: [-20.8, -200.8] }, 22: rest },
      eyes: { 7: { x: 70, y: -74.4, turn: -7.9 }, 22: rest },
      head: { 7: { x: 52.5, y: -66.1, turn: -7.9 }, 22: rest },
      nearEar: { 7: { x: -52.2, y: -58.8, turn: -7.9 }, 22: rest },
      farEar: { 7: { x: 125.1, y: -83.2, turn: -7.9 }, 22: rest },
    }),
});

/** The giraffe leans forward and lifts her muzzle. */
const lifted = { turn: 20 } as const;
clip('giraffeneckani_makesound_step3copy', {
  frames: 35,
  layers: standingGiraffe.with(hat(-24, -204, { scale: 0.9, turn: 2 }), { hat: 'head' }).smooth({
    tuft: { 8: { ...lifted, x: -44.7, y: -219.2 }, 25: still, 33: rest },
    head: { 8: { x: -32.2, y: -160, scale: [1.01, 1], skew: [20, 27.3] }, 25: still, 33: rest },
    leftEar: { 8: { ...lifted, x: -69.7, y: -208.9 }, 25: still, 33: rest },
    rightEar: { 8: { ...lifted, x: -29.8, y: -196 }, 25: still, 33: rest },
    neck: { 8: { x: -25.9, y: 9.9, turn: -10 }, 25: still, 33: rest },
    body: { 8: { scale: [1, 1.01], skew: [0, -1.4] }, 25: still, 33: rest },
  }),
});

/** The monkey hops and throws up his arms. */
const cheering = (turn: number): Keys => ({ 6: { turn }, 12: rest, 18: { turn }, 23: rest });
clip('partyMonkey', {
  frames: 24,
  layers: frontMonkey.smooth({ body: bouncing(0, 9), leftArm: cheering(-4), rightArm: cheering(4), tail: cheering(40) }),
});
