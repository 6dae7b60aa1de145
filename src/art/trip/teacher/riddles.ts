/** The teacher hides behind a mask, plays peekaboo, mimes its animal and asks who she is. */
import { type ClipName, clip, type LabelOf, type Part, part } from '../../../library/index.ts';
import { mouths } from '../../cast/teacher/head.ts';
import { voiced } from '../../cast/teacher/lips.ts';
import { type Bearing, type Hand, moved } from '../../cast/teacher/rig.ts';
import { swinging } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { bubble, SPEAKS } from './captions.ts';
import { lettingGo } from './gestures.ts';
import { loop, swaying } from './moods.ts';
import { type AtTheWheel, atTheWheel, onWheel } from './seated.ts';
import { speaks, speaksAtLength } from './talking.ts';

/** Her fist with the mask before her face, and with it swung aside. It goes with her head. */
const hiding: Hand = [28, -2, 180, 'fist'];
const peeking: Hand = [62, -4, 140, 'fist'];

/** The masks, from her wrist. */
const masks = {
  elephant: () => part('elephantmask', -28, -96, { scale: 1.85, flip: true }),
  giraffe: () => part('giraffe_mask', -28, -96, { scale: 1.85 }),
};

const behind = (mask: () => Part, right: AtTheWheel['right'] = { 0: hiding }) =>
  ({ prop: mask(), right, follows: { right: 'nose' } }) as const;

/** She ducks behind the mask that she is given, pops out with a laugh, and hides for good. */
function putsOn(name: ClipName, mask: () => Part, asks: LabelOf<'teachercar'>): void {
  const out: Bearing = { lean: -6, tilt: -10, rise: 4, nod: -0.5 };
  clip(name, {
    frames: 32,
    layers: atTheWheel(32, {
      ...behind(mask, {
        0: moved(hiding, 6, 12, -8),
        5: hiding,
        9: hiding,
        14: moved(peeking, 10, -2, -8),
        18: peeking,
        25: moved(peeking, 4, 0, -3),
        31: hiding,
      }),
      head: {
        0: {},
        5: { rise: -3 },
        9: { rise: -6, lean: 2 },
        14: out,
        20: { ...out, rise: 2, tilt: -7 },
        25: { ...out, look: 'laughing' },
        31: {},
      },
      mouth: { 0: mouths.smiling(), 11: mouths.laughing(), 28: mouths.smiling() },
    }),
    scripts: { 31: finish(({ state }) => state.currentTeacher?.goTo(asks)) },
  });
}

putsOn('teachernormlmaskw', masks.elephant, 'ask_elephant');
putsOn('teachergiraffemask', masks.giraffe, 'ask_giraffe');

const riddle = { frames: 73, goes: 55, words: 'whoMISound', ends: 'whoAmI' } as const;
/** She waits for the answer with an open hand. */
const whoAmI: Hand = [68, -38, 140, 'open'];
const waiting: Bearing = { tilt: -5 };

const plodding = (side: number): Bearing => ({ lean: 5 * side, tilt: 6 * side, rise: -2, nod: 0.5 });
const trumpeting: Bearing = { lean: 4, tilt: 10, rise: 5, nod: -1 };

/** She plods from side to side; her arm swings like a trunk, and curls up to trumpet. */
speaks(
  'teachersayelephant',
  { ...riddle, caption: bubble('texb_teacher3', 0, 86, -116) },
  {
    ...behind(masks.elephant),
    head: {
      0: {},
      8: plodding(-1),
      17: plodding(1),
      26: plodding(-1),
      34: plodding(0.5),
      43: trumpeting,
      55: { ...trumpeting, tilt: 7 },
      66: waiting,
    },
    left: {
      0: onWheel,
      3: lettingGo,
      9: [112, -62, 50, 'relaxed'],
      17: [92, -84, 130, 'relaxed'],
      26: [114, -64, 40, 'relaxed'],
      34: [100, -48, 80, 'relaxed'],
      39: [104, -90, 90, 'relaxed'],
      ...swinging<Hand>(44, 56, 3, [76, -120, 225, 'opening'], [80, -118, 185, 'opening']),
      66: whoAmI,
    },
  },
);

/** Her yellow sleeve and the stick are a giraffe's long neck. */
const aloft: Hand = [84, -113, 162, 'fist'];
const atTheMask: Bearing = { look: 'fsfeer34_LOOKMONKEY', facing: 1, nod: -1.2, lean: -2, tilt: -3, rise: 4 };

/** She ducks, and the mask grows up and up to nibble at the treetops; she watches it, munching, and hides again. */
speaksAtLength('Iamtallestanimal', { ...riddle, caption: bubble('texb_teacher3copy', 0, 104, -46), again: 18 }, [
  'teacherMimesGiraffe',
  (last) => ({
    ...behind(masks.giraffe, {
      0: hiding,
      26: hiding,
      33: [66, -50, 166, 'fist'],
      41: moved(aloft, 0, -6),
      ...swinging(47, 82, 5, moved(aloft, 4, 4, -10), moved(aloft, 0, -3, 2)),
      89: [66, -50, 166, 'fist'],
      96: hiding,
    }),
    head: {
      0: {},
      7: { rise: -7, nod: 0.6 },
      18: { rise: 10, nod: -1, tilt: 4 },
      25: { rise: 11, nod: -1, tilt: -3 },
      36: atTheMask,
      60: { ...atTheMask, tilt: 0 },
      70: { lean: -2, tilt: -2, rise: 3 },
      84: { look: 'laughing', lean: -2, tilt: 0, rise: 3 },
      96: { rise: -3 },
      [last - 6]: waiting,
    },
    mouth: { ...voiced(['whoMISound', SPEAKS], last), ...swinging(66, 86, 4, mouths.pursed(), mouths.closed()) },
    left: { 0: onWheel, 92: onWheel, 97: lettingGo, [last - 6]: whoAmI },
  }),
]);

const stillAsking = { left: swaying(whoAmI, moved(whoAmI, 2, -5, 6)) };
loop('teachernormal2', waiting, { ...behind(masks.elephant), ...stillAsking });
loop('teachernormal_g_mask', waiting, { ...behind(masks.giraffe), ...stillAsking });
