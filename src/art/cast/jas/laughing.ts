import { clip } from '../../../library/index.ts';
import { actor } from '../rig/actor.ts';
import { jas } from './person.ts';

/** Two shakes of laughter in a loop of 15 frames. */
export const giggle = <const Up, const Down, const UpAgain>(up: Up, down: Down, upAgain: UpAgain) => ({
  0: up,
  3: down,
  7: upAgain,
  10: down,
  14: up,
});

/** Jas giggles, her hands at her cheeks. */
clip('J_laugh', {
  frames: 15,
  layers: actor(jas)({
    eyes: { 0: 'laughing' },
    mouth: { 0: 'laughing' },
    head: giggle({ tilt: 4, turn: -0.4, nod: -0.7 }, { turn: -0.4, nod: 0.3 }, { tilt: -4, turn: -0.4, nod: -0.7 }),
    body: giggle({ dip: -3, lean: 1, swing: -2 }, { dip: 3, flare: 0.06 }, { dip: -3, lean: -2, swing: 2 }),
    shoulders: giggle(0, 3.5, 0),
    right: giggle([37, 6, 176, 'offering'], [36, 5, 184, 'offering'], [35, 4, 180, 'offering']),
    left: giggle([33, 4, 180, 'offering'], [34, 5, 184, 'offering'], [35, 6, 176, 'offering']),
  }),
});
