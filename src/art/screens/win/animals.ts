/** The animals at the party. */

import { clip, type Keys, part, rest } from '../../../library/index.ts';
import { giraffe, giraffeCall, upright } from '../../cast/animals/giraffe-figure.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { acting } from '../../cast/elephant/pose.ts';
import { elephantLayers } from '../../cast/elephant/rig.ts';
import { trunks } from '../../cast/elephant/trunk.ts';
import { curves } from '../../shared/puppet.ts';
import { frontMonkey } from '../welcome/animals.ts';

/** The elephant waves her raised trunk. */
const proud = { nod: -5, ears: 2, sink: 2, mouth: 0.8, tail: 20, trunk: [1.05, 56, 96, 135, 150, 110] };
const waving = acting({ 0: proud, 12: { nod: -11, ears: 12, sink: -2, mouth: 1, tail: 50, trunk: trunks.raised }, 29: proud });
clip('Elephant_puttrunkup_0youwincopy', {
  frames: 29,
  layers: elephantLayers(mother, { pose: waving }, { wears: part('partyHat', 8, -64, { scale: 1.2, turn: 10 }) }),
});

const calling = curves(upright, giraffeCall(0));
/** The giraffe leans forward and lifts her muzzle. */
clip('giraffeneckani_makesound_step3copy', {
  frames: 35,
  layers: giraffe(calling, { hat: part('partyHat', 4, -33, { scale: 0.75, turn: 4 }) }),
});

/** The monkey dances on the sign, his feet on its edge, and throws up his arms. */
const cheering = (turn: number): Keys => ({ 6: { turn }, 12: rest, 18: { turn }, 23: rest });
const stretched = (lean: number) => ({ skew: [lean, 0], scale: [0.245, 0.265] }) as const;
const crouched = { skew: [0, 0], scale: [0.26, 0.235] } as const;
const swaying: Keys = { 0: crouched, 6: stretched(5), 12: crouched, 18: stretched(-5), 23: crouched };
clip('partyMonkey', {
  frames: 24,
  layers: frontMonkey.smooth({
    body: swaying,
    head: { 6: { turn: 7 }, 18: { turn: -7 }, 23: rest },
    leftArm: cheering(-4),
    rightArm: cheering(4),
    tail: cheering(40),
  }),
});
