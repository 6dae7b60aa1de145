/** The ways from the stage into Rilou's clips. */
import { type Pair, part } from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { atThePond, byTheElephant, car, riders } from '../jeep/layout.ts';

/** Where her clips stand in the clip that the jeep places. */
export const bodyAt: Pair = [-2.4, -55.2];

const body = part('Babynormalcopy', ...bodyAt);

export const inTheJeep = localSpace(car, riders.baby1, body);
export const besideThePond = localSpace(car, atThePond.baby4, body);
export const besideTheElephant = localSpace(car, byTheElephant.baby3, body);
