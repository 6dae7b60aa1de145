import { clip } from '../../../library/index.ts';
import type { Look } from '../../shared/turning-head.ts';
import type { Hand, Stance } from './posture.ts';
import { lips, sightseeing } from './sightseeing.ts';

/** Two shakes of laughter in a loop of 15 frames. */
export const giggle = <const Key>(up: Key, down: Key, upAgain: Key) => ({ 0: up, 3: down, 7: upAgain, 10: down, 14: up });

/** Jas giggles, her hands at her cheeks. */
clip('J_laugh', {
  frames: 15,
  layers: sightseeing({
    eyes: { 0: 'jasLaughingEyes' },
    mouth: { 0: lips('j_lip_lough', 0) },
    head: giggle<Look>([4, -0.4, -0.7], [0, -0.4, 0.3], [-4, -0.4, -0.7]),
    body: giggle<Stance>({ dip: -3, lean: 1, swing: -2 }, { dip: 3, flare: 0.06 }, { dip: -3, lean: -2, swing: 2 }),
    shoulders: giggle<number>(0, 3.5, 0),
    near: giggle<Hand>([37, 6, 176, 'offering'], [36, 5, 184], [35, 4, 180]),
    far: giggle<Hand>([33, 4, 180, 'offering'], [34, 5, 184], [35, 6, 176]),
  }),
});
