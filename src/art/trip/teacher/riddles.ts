/** The teacher hides behind a mask, plays peekaboo, mimes its animal and asks who she is. */
import { type ClipName, clip, type LabelOf, type Part, part } from '../../../library/index.ts';
import { mouths } from '../../cast/teacher/head.ts';
import { type Bearing, type Hand, moved } from '../../cast/teacher/rig.ts';
import { again, swinging } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { lettingGo } from './gestures.ts';
import { loop, swaying } from './moods.ts';
import { type AtTheWheel, atTheWheel, onWheel } from './seated.ts';
import { bubble, speaks, speaksAtLength } from './talking.ts';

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

/** She is given the mask and looks at it, ducks behind it, pops out again, and hides for good. */
function putsOn(name: ClipName, mask: () => Part, asks: LabelOf<'teachercar'>): void {
  const out: Bearing = { lean: -5, tilt: -9, rise: 3, nod: -0.5 };
  clip(name, {
    frames: 32,
    layers: atTheWheel(32, {
      ...behind(mask, {
        0: peeking,
        5: moved(peeking, 3, -3, -3),
        10: hiding,
        13: hiding,
        18: moved(peeking, 8, 0, -6),
        24: peeking,
        30: hiding,
      }),
      head: {
        0: { look: 'right' },
        5: { look: 'right', facing: 1, lean: -2 },
        10: { rise: -4 },
        13: { rise: -5 },
        18: out,
        24: { ...out, tilt: -6 },
        31: {},
      },
      mouth: { 0: mouths.smiling(), 14: mouths.laughing(), 27: mouths.smiling() },
      blink: 60,
    }),
    scripts: { 31: finish(({ state }) => state.currentTeacher?.goTo(asks)) },
  });
}

putsOn('teachernormlmaskw', masks.elephant, 'ask_elephant');
putsOn('teachergiraffemask', masks.giraffe, 'ask_giraffe');

const riddle = { frames: 73, goes: 55, words: 'whoMISound', ends: 'whoAmI' } as const;
/** She waits for the answer with an open hand. */
const whoAmI: Hand = [74, -24, 116, 'open'];
const waiting: Bearing = { tilt: -5 };

const plodding = (side: number): Bearing => ({ lean: 5 * side, tilt: 6 * side, rise: -2, nod: 0.5 });
const trumpeting: Bearing = { lean: 4, tilt: 10, rise: 5, nod: -1 };

/** She plods from side to side; her arm swings like a trunk, and curls up to trumpet. */
speaks(
  'teachersayelephant',
  { ...riddle, caption: bubble('texb_teacher3', 0) },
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
      9: [104, -44, 40, 'relaxed'],
      17: [84, -62, 110, 'relaxed'],
      26: [108, -48, 30, 'relaxed'],
      34: [92, -34, 70, 'relaxed'],
      39: [96, -84, 80, 'relaxed'],
      ...swinging<Hand>(44, 56, 3, [72, -116, 196, 'open'], [76, -114, 160, 'open']),
      66: whoAmI,
    },
  },
);

const leaf: Hand = [78, -112, 170, 'open'];
const tall: Bearing = { rise: 13, lean: 6, tilt: 3, nod: -1 };

/** She grows as tall as she can, plucks a leaf from high up, and munches it; then the same once more. */
speaksAtLength('Iamtallestanimal', { ...riddle, caption: bubble('texb_teacher3copy', 0), again: 18 }, [
  'teacherMimesGiraffe',
  (last) => {
    const plucking = (from: number) =>
      again<Hand>([from], {
        0: leaf,
        4: moved(leaf, -2, -8),
        7: [76, -112, 180, 'fist'],
        14: [48, -58, 232, 'fist'],
        19: [50, -52, 226, 'fist'],
      });
    const munching = (from: number) =>
      swinging<Bearing>(
        from,
        from + 15,
        3,
        { ...tall, rise: 8, nod: 0.8, facing: -0.6 },
        { ...tall, rise: 9, nod: -0.2, facing: 0.6 },
      );
    return {
      ...behind(masks.giraffe),
      head: {
        0: {},
        6: { rise: -7, nod: 0.6 },
        17: tall,
        25: { ...tall, tilt: 9 },
        ...munching(33),
        58: { ...tall, tilt: 9 },
        ...munching(70),
        [last - 10]: waiting,
      },
      left: {
        0: onWheel,
        6: onWheel,
        10: lettingGo,
        ...plucking(19),
        46: [66, -50, 190, 'opening'],
        ...plucking(55),
        88: [58, -34, 180, 'opening'],
        [last - 10]: whoAmI,
      },
    };
  },
]);

const stillAsking = { left: swaying(whoAmI, moved(whoAmI, 2, -5, 6)) };
loop('teachernormal2', waiting, { ...behind(masks.elephant), ...stillAsking });
loop('teachernormal_g_mask', waiting, { ...behind(masks.giraffe), ...stillAsking });
