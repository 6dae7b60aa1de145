/** The animals at the party. */

import { clip, type Keys, type PartOptions, part, rest, still } from '../../../library/index.ts';
import { standingGiraffe } from '../../cast/animals/giraffe.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { acting } from '../../cast/elephant/pose.ts';
import { elephantLayers } from '../../cast/elephant/rig.ts';
import { trunks } from '../../cast/elephant/trunk.ts';
import { frontMonkey } from '../welcome/animals.ts';
import { bouncing } from './party.ts';

const hat = (x: number, y: number, placement: PartOptions) => ({ hat: part('partyHat', x, y, placement) });

/** The elephant waves her raised trunk. */
const proud = { nod: -5, ears: 2, sink: 2, mouth: 0.8, tail: 20, trunk: [1.05, 56, 96, 135, 150, 110] };
const waving = acting({ 0: proud, 12: { nod: -11, ears: 12, sink: -2, mouth: 1, tail: 50, trunk: trunks.raised }, 29: proud });
clip('Elephant_puttrunkup_0youwincopy', {
  frames: 29,
  layers: elephantLayers(mother, { pose: waving }, { wears: part('partyHat', 8, -64, { scale: 1.2, turn: 10 }) }),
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
