import type { Pair } from '../../../library/index.ts';

/** Where her clips stand in the clip that the jeep places. */
export const BODY: Pair = [-2.4, -55.2];
