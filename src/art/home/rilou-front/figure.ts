/** Rilou at the front table: how she moves there, and how things of the room come into her hands. */
import { named, type Pair, type Part, type PartOptions, part, type SymbolName } from '../../../library/index.ts';
import type { Thing } from '../../cast/rig/person.ts';
import { both } from '../../cast/rig/pose.ts';
import { type Acting, type Pose, rilou } from '../../cast/rilou/at-home.ts';
import { mouths, saying } from '../../cast/rilou/expression.ts';
import { linesInARow, type Recording, rowsOf } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { mapTrack } from '../../shared/motions.ts';
import { lines } from './captions.ts';

/** Her hands with the finished clay turtle, high enough to be seen behind the table, or so much lower. */
export const holding = (lower = 0): Pose => ({ left: [42, 78 + lower, -84, 'cupped'], right: [46, 78 + lower, -70] });
export const turtle: Thing = { shows: part('brownclay_1', -3, -24, { scale: 1.29, pose: 11 }), on: 'hands', behind: 'rightHand' };

/** She ducks before she turns to somebody. */
export const ducked: Pose = { tilt: -3, duck: 11, ...both([46, 110, -18]) };

/** She bends over the table and looks down at it. */
export const bowed: Pose = { stretch: 0.965, duck: 4, nod: 1 };

/** Where the tails of her captions end, clear of her hair while she leans her head. */
export const besideEar: Pair = [142, -80];
/** One of her lines, still small. */
export const line = (name: keyof typeof lines): Part => lines[name].at(...besideEar, { scale: 0.16 });

/** Where her clips stand in the clip that the room places. */
export const bodyAt: Pair = [-2.4, -55.2];

/** The same when she is at the back table: small, her feet well on the floor. */
export const atTheBack = { x: -34.2, y: -163.3, scale: 0.579 };

/** As the room places her. */
const room = { x: 322, y: 337.9, scale: 0.76 };

/**
 * A thing of the room, given as the room places it, for a clip in which she handles it: her clip then draws the thing
 * exactly over the room's own, which is hidden meanwhile.
 */
export function fromTheRoom(
  thing: SymbolName,
  x: number,
  y: number,
  { scale: [width, height], ...placement }: PartOptions & { scale: Pair },
  her = { x: bodyAt[0], y: bodyAt[1], scale: 1 },
): Part {
  const size = room.scale * her.scale;
  return part(thing, (x - room.x - her.x * room.scale) / size, (y - room.y - her.y * room.scale) / size, {
    scale: [width / size, height / size],
    ...placement,
  });
}

/** Her clay turtle on the front table, so near that she reaches it with bent arms: in her clips, and as the room places it. */
const [turtleX, turtleY, turtleSize] = [0, 127, 1.5];
export const turtleOnTable = part('brownclay_1', turtleX, turtleY, { scale: turtleSize });
export const turtleInTheRoom = part(
  'brownclay_1',
  room.x + (bodyAt[0] + turtleX) * room.scale,
  room.y + (bodyAt[1] + turtleY) * room.scale,
  { scale: turtleSize * room.scale },
);

/** The front table, for the clips in which she reaches over it. */
export const table = fromTheRoom('Symbol27_1', 347.4, 479.7, { scale: [1.142, 0.788], about: [417.7, 54.8] });

linesInARow(
  'rilouNamesThings',
  rowsOf(
    'rilouElephantSound',
    'rilouFishSound',
    'rilouDuckSound',
    'nestSound',
    'stableSound',
    'coopSound',
    'denSound',
    'shedSound',
    'kennelSound',
  ),
  { before: mouths.smiling, saying: (timing, start) => mapTrack(saying(timing, start), (shape) => mouths[shape]) },
);

/**
 * She dips, raises a hand, leans her head and speaks: frames at which she is down, speaks, is done and stands again.
 * If a script chooses the line, it finds her mouth as the child `lips`.
 */
export function telling(
  look: Acting['eyes'][number],
  [down, speaks, done, end]: readonly [number, number, number, number],
  voice?: Recording,
) {
  const speaking: Pose = { tilt: 9, left: [94, 30, 158, 'open'] };
  return rilou({
    poses: {
      0: {},
      [down]: { stretch: 0.99, duck: 7, left: [66, 106, 50, 'open'], right: [55, 113, -13] },
      [speaks]: speaking,
      [done]: speaking,
      [end]: {},
    },
    eyes: { 0: look },
    mouth: voice ? { 0: 'smiling', ...saying(lips[voice], speaks) } : { 0: named({ lips: part('rilouNamesThings') }).lips },
  });
}
