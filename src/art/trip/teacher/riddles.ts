/** The teacher hides behind a mask, plays peekaboo, mimes its animal and asks who she is. */
import { type ClipName, clip, gone, type Keys, type LabelOf, type Part, part, still } from '../../../library/index.ts';
import { bag } from '../../cast/jeep/assembly.ts';
import { masksInBag } from '../../cast/props/bag.ts';
import type { Side } from '../../cast/rig/pose.ts';
import { outwards } from '../../cast/rig/skeleton.ts';
import { voiced } from '../../cast/teacher/lips.ts';
import { type Hand, moved } from '../../cast/teacher/person.ts';
import { pointIn } from '../../shared/geometry.ts';
import { swinging, type Track } from '../../shared/motions.ts';
import { received } from '../../shared/receiving.ts';
import { finish } from '../../shared/scripts.ts';
import { car, onStage } from '../jeep/layout.ts';
import { small, speaksAt } from './captions.ts';
import { lettingGo, toward } from './gestures.ts';
import { loop } from './moods.ts';
import { type Acting, atTheWheel, type Bearing, held, inJeep, onWheel } from './seated.ts';
import { speaks, speaksAtLength } from './talking.ts';

/** She holds a mask on the side of its stick. */
interface Mask {
  symbol: ClipName;
  side: Side;
  inBag: Part;
}

const masks = {
  elephant: { symbol: 'elephantmask', side: 'left', inBag: masksInBag.maskE },
  giraffe: { symbol: 'giraffe_mask', side: 'right', inBag: masksInBag.maskG },
} as const satisfies Record<string, Mask>;

/**
 * Her fist with the mask's holes on her eyes, and with it swung clear of her face. It goes with her head, so behind it she
 * doesn't nod: her eyes would leave the holes.
 */
const hiding: Hand = [28, -2, 180, 'fist'];
const peeking: Hand = [76, -8, 146, 'fist'];

/** The point of the stick that is at her wrist. */
const grip = ({ side }: Mask, down = 52) => [15.1 * outwards[side], down] as const;

const upright = (mask: Mask) => part(mask.symbol, 0, 0, { scale: 1.85, turn: -180, about: grip(mask) });

const behind = (mask: Mask, hand: Track<Hand> = { 0: hiding }, keys?: Keys): Omit<Acting, 'poses'> => ({
  things: held(mask.side, upright(mask), keys),
  [mask.side]: hand,
  on: { [mask.side]: 'head' },
});

/** She takes the mask that comes to her face, pops out with a laugh, and hides for good. It passes her eyes while they are shut. */
function putsOn(name: ClipName, mask: Mask, asks: LabelOf<'teachercar'>): void {
  const away = -outwards[mask.side];
  const out: Bearing = { lean: 8 * away, tilt: 6 * away, stretch: 1.06, nod: -0.3 };
  const hand = { 0: hiding, 12: hiding, 14: moved(peeking, 4, -2, -4), 18: peeking, 27: moved(peeking, 2, 0, -2), 29: hiding };
  clip(name, {
    frames: 32,
    layers: atTheWheel({
      ...behind(mask, hand, { 0: gone, [received]: still }),
      poses: {
        0: { look: 'laughing' },
        [received - 1]: { look: 'laughing' },
        [received]: {},
        12: { stretch: 0.92, lean: -2 * away },
        15: { ...out, look: 'laughing' },
        20: { ...out, stretch: 1.02 },
        23: { ...out, stretch: 1.02 },
        26: { ...out, look: 'laughing' },
        28: { look: 'laughing', lean: 3 * away },
        31: {},
      },
      mouth: { 0: 'smiling', 13: 'laughing', 29: 'smiling' },
    }),
    scripts: { 31: finish(({ state }) => state.currentTeacher?.goTo(asks)) },
  });
}

putsOn('teachernormlmaskw', masks.elephant, 'ask_elephant');
putsOn('teachergiraffemask', masks.giraffe, 'ask_giraffe');

const riddle = { frames: 73, goes: 55, words: 'whoMISound', ends: 'whoAmI' } as const;
/** She asks with an open hand. */
const whoAmI: Hand = [100, -58, 128, 'open'];
const waiting: Bearing = { tilt: -5 };

const plodding = (side: number): Bearing => ({ lean: 5 * side, tilt: 6 * side, stretch: 0.98 });
const trumpeting: Bearing = { lean: 2, tilt: -10, stretch: 1.07 };

/** She plods from side to side; her free arm swings like a trunk, and curls up to trumpet. */
speaks(
  'teachersayelephant',
  { ...riddle, goes: 61, caption: small('whoAmI', 112, -130) },
  {
    ...behind(masks.elephant),
    poses: {
      0: {},
      8: plodding(-1),
      17: plodding(1),
      26: plodding(-1),
      34: plodding(0.5),
      43: trumpeting,
      55: { ...trumpeting, tilt: -7 },
      66: waiting,
    },
    right: {
      0: onWheel,
      3: lettingGo,
      9: [112, -66, 66, 'relaxed'],
      17: [114, -84, 136, 'relaxed'],
      26: [112, -64, 56, 'relaxed'],
      34: [114, -58, 84, 'relaxed'],
      39: [114, -82, 110, 'relaxed'],
      ...swinging(44, 56, 3, [98, -104, 200, 'opening'], [102, -100, 160, 'opening']),
      62: whoAmI,
      65: whoAmI,
      69: lettingGo,
      72: onWheel,
    },
  },
);

/** Her yellow sleeve and the stick are a giraffe's long neck. */
const aloft: Hand = [84, -113, 162, 'fist'];
const atTheMask: Bearing = { look: 'highRight', turn: 1, nod: -0.7, lean: -2, tilt: -3, stretch: 1.06 };

/** She ducks, and the mask grows up and up to nibble at the treetops; she watches it, munching, and hides again. */
speaksAtLength('Iamtallestanimal', { ...riddle, caption: small('whoAmI2', 114, -46), again: 18 }, [
  'teacherMimesGiraffe',
  (last) => ({
    ...behind(masks.giraffe, {
      0: hiding,
      28: hiding,
      30: moved(peeking, 4, -30, 8),
      41: moved(aloft, 0, -6),
      ...swinging(47, 82, 5, moved(aloft, 4, 4, -10), moved(aloft, 0, -3, 2)),
      93: moved(peeking, 4, -30, 8),
      95: hiding,
    }),
    poses: {
      0: {},
      7: { stretch: 0.9 },
      18: { stretch: 1.14, tilt: 4 },
      28: { stretch: 1.15, tilt: -3 },
      30: { look: 'laughing', stretch: 1.13, nod: -0.6, tilt: -3 },
      36: atTheMask,
      60: { ...atTheMask, tilt: 0 },
      70: { lean: -2, tilt: -2, stretch: 1.03 },
      84: { look: 'laughing', lean: -2, tilt: 0, stretch: 1.03 },
      94: { look: 'laughing' },
      98: { stretch: 0.97 },
      [last - 6]: waiting,
    },
    mouth: { ...voiced(['whoMISound', speaksAt]), ...swinging(66, 86, 4, 'pursed', 'closed') },
  }),
]);

loop('teachernormal2', waiting, behind(masks.elephant));
loop('teachernormal_g_mask', waiting, behind(masks.giraffe));

/** She whisks the mask off and sticks it back into the bag; it shrinks on the way, and its stick slides through her fist. */
function putsAway(name: ClipName, mask: Mask, lean: number, afterwards: Bearing, label: LabelOf<'teachercar'>): void {
  // the bag is at her left: a mask in her right hand changes hands first
  const changes = mask.side === 'right';
  const off = changes ? 6 : 1;
  const [stowed, last] = [off + 10, off + 17];
  const { matrix, scaleX, skewX } = mask.inBag.transform;
  const about = grip(mask, 72);
  const [x, y] = inJeep.point(...onStage(bag(), ...pointIn(matrix, about)));
  const atFace: Hand = [-outwards[mask.side] * hiding[0], hiding[1], 180, 'fist'];
  const atBag: Hand = [-x, y, 150, 'fist'];
  const inBag = { about, scale: inJeep.size(scaleX * car.transform.scaleX), turn: skewX - atBag[2] };
  const shrinking: Keys = { [off]: still, [off + 2]: { scale: 1.4, turn: inBag.turn - 8 }, [stowed - 1]: inBag, [stowed]: gone };
  const reaching: Bearing = { ...toward.rilou, lean };
  const laughing: Bearing = { look: 'laughing' };
  clip(name, {
    frames: last + 1,
    layers: atTheWheel({
      things: changes
        ? { ...held('left', upright(mask), { 0: gone, ...shrinking }), ...held('right', upright(mask), { [off]: gone }) }
        : held('left', upright(mask), shrinking),
      left: {
        0: atFace,
        [off]: atFace,
        [off + 2]: moved(atBag, -8, 4),
        [off + 6]: moved(atBag, 0, -16),
        [stowed - 1]: atBag,
        [stowed]: atBag,
        [last - 3]: lettingGo,
        [last]: onWheel,
      },
      right: changes ? { 0: hiding, [off]: hiding, [off + 5]: onWheel } : undefined,
      poses: { 0: laughing, [off + 2]: laughing, [off + 7]: reaching, [stowed]: reaching, [last]: afterwards },
      mouth: { 0: 'laughing', [off + 8]: 'smiling' },
    }),
    scripts: { [stowed]: (_, game) => game.maskInBag(), [last]: finish(({ state }) => state.currentTeacher?.goTo(label)) },
  });
}

putsAway('teacherPutsElephantMaskAway', masks.elephant, -7, toward.tree, 'look_monkey');
putsAway('teacherPutsGiraffeMaskAway', masks.giraffe, 3, toward.giraffe, 'look_giraffe');
