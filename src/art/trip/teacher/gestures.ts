/** What the teacher does with head and hands in the jeep. Three of her lines have no voice: the gesture has to tell them. */
import type { Side } from '../../cast/rig/pose.ts';
import { type Hand, moved } from '../../cast/teacher/person.ts';
import { swinging, type Track } from '../../shared/motions.ts';
import { type Acting, type Bearing, onWheel } from './seated.ts';

/** She turns to somebody or something. Rilou sits at the left, Jas and Liam behind and above them. */
export const toward = {
  rilou: { look: 'left', turn: -1.6, nod: 0.2, lean: -5, tilt: -7 },
  backSeat: { look: 'highLeft', turn: -1.2, nod: -0.8, duck: -2, lean: 5, tilt: 10 },
  giraffe: { look: 'highLeft', turn: -1.7, nod: -0.8, duck: -2, lean: -2, tilt: 6 },
  bonnet: { look: 'atBonnet', turn: -1.6, nod: 0.4, lean: 5, tilt: 5 },
  children: { look: 'right', turn: 1.7, nod: 0.1, lean: 5, tilt: 3 },
  tree: { look: 'highRight', turn: 1.7, nod: -0.6, duck: -2, lean: 3, tilt: -7, stretch: 1.01 },
  perch: { look: 'lowRight', turn: 1.8, nod: 0.5, lean: -6, tilt: 2 },
  pond: { look: 'lowRight', turn: 1.2, nod: 0.6, lean: 5, tilt: 8 },
} as const satisfies Record<string, Bearing>;

const glad: Bearing = { look: 'laughing', stretch: 1.03, nod: -0.4 };

export const pointing: Hand = [116, -42, 78, 'pointing'];
export const onHerChest: Hand = [22, -18, 235, 'resting'];
/** Her hands between two claps, and at one. */
export const apart: Hand = [34, -20, 165, 'opening'];
export const together: Hand = [11, -19, 194, 'relaxed'];

const wide: Hand = [92, -48, 128, 'open'];
const asking: Hand = [72, -34, 122, 'open'];
const fingerUp: Hand = [90, -66, 172, 'pointing'];
export const cheering: Hand = [86, -104, 162, 'fist'];
/** Just off the wheel, on its way out or back. */
export const lettingGo: Hand = [54, -12, 170, 'opening'];

/** "Hold tight!": her finger goes up, she ducks behind the wheel and shakes with the engine; then her fist flies up. */
export const settingOff: Acting = {
  poses: {
    0: {},
    8: { ...toward.rilou, stretch: 1.02 },
    14: { ...toward.rilou, nod: 0.5 },
    19: { stretch: 1.03, nod: -0.2 },
    ...swinging(24, 33, 3, { stretch: 0.89, nod: 0.5, lean: -3, tilt: -3 }, { stretch: 0.93, nod: 0.4, lean: 3, tilt: 3 }),
    40: { stretch: 1.08, nod: -0.6, lean: 3, tilt: 7 },
    47: { ...glad, lean: 2, tilt: 3 },
    54: { ...glad, stretch: 1.07, lean: 3, tilt: 7 },
    63: { tilt: -1 },
    69: {},
  },
  right: {
    0: onWheel,
    3: lettingGo,
    8: moved(fingerUp, 0, -6, -8),
    13: moved(fingerUp, 0, 2, 10),
    17: fingerUp,
    20: lettingGo,
    23: onWheel,
    34: onWheel,
    36: [58, -30, 176, 'fist'],
    40: moved(cheering, 0, -6),
    47: moved(cheering, 2, 24, 8),
    53: moved(cheering, 0, -4),
    63: lettingGo,
    67: onWheel,
  },
};

const overHerEyes: Hand = [58, -113, 254, 'relaxed'];

/** "Here we are": she shades her eyes and searches the land, finds its animals on one side, and points them out. */
export function arriving(side: Side): Acting {
  const way = side === 'left' ? -1 : 1;
  const there: Bearing = { look: side, turn: 1.7 * way, lean: 6 * way, stretch: 1.06 };
  const away: Bearing = { look: side === 'left' ? 'right' : 'left', turn: -1.4 * way, lean: -4 * way, stretch: 1.03 };
  // at the left she points over the bag, at the right under her caption
  const pointer: Hand = side === 'left' ? [96, -92, 122, 'pointing'] : [104, -44, 86, 'pointing'];
  return {
    poses: {
      0: {},
      4: { nod: 0.3, stretch: 0.98 },
      10: away,
      14: away,
      22: there,
      26: { ...there, lean: 2 * way, stretch: 0.99 },
      32: { ...there, lean: 8 * way, nod: -0.3, stretch: 1.08 },
      50: there,
      58: { ...glad, tilt: 5 },
      69: {},
    },
    [side]: {
      0: onWheel,
      3: lettingGo,
      6: [72, -78, 200, 'opening'],
      10: moved(overHerEyes, -15, -2),
      14: moved(overHerEyes, -17, -2),
      22: moved(overHerEyes, 19, 0),
      27: [68, -58, 150, 'pointing'],
      ...swinging(32, 56, 6, moved(pointer, 10, -4), pointer),
      63: lettingGo,
      67: onWheel,
    },
  };
}

const atHerCheek: Hand = [40, -44, 202, 'pointing'];
const pondering: Bearing = { look: 'highRight', turn: 0.5, nod: -0.5, tilt: -8 };
const shrugging = (last: number): Track<Hand> => ({
  48: moved(asking, 2, -10, 6),
  54: asking,
  66: moved(asking, 4, 2, -4),
  78: moved(asking, 0, -3),
  88: moved(asking, 3, -12, 8),
  [last - 13]: asking,
  [last - 6]: lettingGo,
  [last - 2]: onWheel,
});

/** "What do we know now?": she taps her cheek and thinks, then asks each seat, and us, with open hands. */
export const wondering = (last: number): Acting => ({
  poses: {
    0: {},
    10: pondering,
    24: { ...pondering, tilt: -5 },
    37: { ...pondering, tilt: -9 },
    48: { ...toward.rilou, stretch: 1.03 },
    58: { ...toward.rilou, nod: 0.5, tilt: -8 },
    68: toward.backSeat,
    78: { ...toward.backSeat, tilt: 11 },
    88: { stretch: 1.03, tilt: -8, nod: 0.2 },
    [last - 11]: { stretch: 1.01, tilt: -6 },
    [last]: {},
  },
  left: { 0: onWheel, 3: lettingGo, ...swinging(10, 38, 4, atHerCheek, moved(atHerCheek, 3, 1, -16)), ...shrugging(last) },
  right: { 0: onWheel, 38: onWheel, 42: lettingGo, ...shrugging(last) },
});

const thumbUp: Hand = [92, -58, 176, 'thumbUp'];

/** She leans aside to see Liam behind her, nods, and gives him a thumbs-up. */
export const approving: Acting = {
  poses: {
    0: {},
    9: toward.backSeat,
    17: { ...toward.backSeat, nod: 0.2, stretch: 0.99 },
    23: { ...toward.backSeat, stretch: 1.02 },
    30: { ...toward.backSeat, look: 'laughing', nod: 0.1 },
    39: { ...toward.backSeat, look: 'laughing', nod: -0.5 },
    50: { tilt: -1 },
    55: {},
  },
  right: {
    0: onWheel,
    6: onWheel,
    10: [56, -14, 190, 'fist'],
    17: moved(thumbUp, 0, -12, -6),
    23: moved(thumbUp, 0, 2, 4),
    29: moved(thumbUp, 0, -6),
    40: thumbUp,
    49: lettingGo,
    53: onWheel,
  },
};

const applauding = (chest: Hand): Track<Hand> => ({
  0: onWheel,
  ...swinging(5, 29, 4, apart, together),
  38: moved(wide, 2, -22, 12),
  44: moved(wide, 0, -12, 8),
  49: moved(wide, 0, -10, 4),
  56: chest,
  62: chest,
  69: onWheel,
});

/** "Well done! You did it!": she claps for the children, throws her arms wide, and lays her hands on her heart. */
export const beaming: Acting = {
  poses: {
    0: {},
    9: toward.rilou,
    17: { ...toward.rilou, nod: 0.5 },
    25: toward.backSeat,
    31: { ...toward.backSeat, stretch: 0.98 },
    39: { stretch: 1.08, nod: -0.6 },
    48: { ...glad, tilt: -6 },
    58: { ...glad, nod: 0.1, tilt: 8, lean: 2 },
    70: {},
  },
  left: applauding(onHerChest),
  right: applauding(moved(onHerChest, 2, 6, 6)),
};
