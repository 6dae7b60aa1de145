/** Where the two stand in their clips. Inside, both face right and have their feet on the origin. */
import { bone, type ClipName, type Pair, type Part, type PartOptions, part } from '../../../library/index.ts';

const standingAt =
  ([x, y]: Pair, options: PartOptions = {}) =>
  (name: ClipName) =>
    part(name, x, y, options);

export const motherDoes = standingAt([-40, 120]);

/** She stands in front of her mother, her face clear above the children's heads. */
export const babyDoes = standingAt([168, 151], { scale: 0.64, flip: true });

/** A walk-in is one bone that no other pose has, so that it doesn't blend from the place where she stood hidden. */
export const entrance = (walk: Part) => bone('entrance', walk);
