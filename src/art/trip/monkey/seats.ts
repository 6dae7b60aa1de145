/** The monkey's clips have their origin where he sits. */
import { type ClipName, centred, type Keys, type Layer, moving, type Pair, type Part, part } from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { monkeySeats } from '../park/hand-over.ts';
import { monkey } from '../park/layout.ts';

const inMonkey = localSpace(monkey);

/** One of his clips at its seat. */
export const seated = (seat: 'branch' | 'bonnet', name: ClipName): Part =>
  part(name, ...inMonkey.point(...(monkeySeats[seat] as Pair)), { scale: inMonkey.size(monkeySeats.scale) });

/** From the stage into the clips that play on the bonnet. */
export const onBonnet = localSpace(monkey, seated('bonnet', 'monkey_jump'));

/** His shadow on the bonnet. */
export const shadow = (keys: Keys = {}): Layer => moving(centred('_7', 0, 1, { scale: [0.22, 0.17] }), keys);
