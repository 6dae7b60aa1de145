/** Jas waits, and looks at what the park shows her. Each clip goes round until she is sent on. */
import { type ClipName, clip } from '../../../library/index.ts';
import { down, type Hand } from '../../cast/jas/person.ts';
import { type BodyPose, both, type HeadPose } from '../../cast/rig/pose.ts';
import { caring } from '../../shared/concern.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { type Acting, jas } from './looks.ts';
import { claspedHand, folded, onCamera } from './poses.ts';

const frames = 26;

/** Her first surprise plays once; the frames from `settled` to `last` loop. */
const [settled, last] = [30, 190];

type Gaze = readonly [eyes: Acting['eyes'][number], towards: HeadPose & BodyPose, more?: Partial<Acting>];

/** She leans after her look, lays her head on one side, and nods. */
function gazing(gesture: ClipName, ...[eyes, { tilt = 0, turn, nod = 0, lean = 0 }, more]: Gaze): ClipName {
  const head = (aside: number, down = 0): HeadPose => ({ tilt: tilt + aside, turn, nod: nod + down });
  const layers = jas({
    eyes: { 0: eyes },
    mouth: { 0: 'smiling', 44: 'grinning', 90: 'smiling' },
    head: {
      0: head(0),
      8: head(-2, -0.2),
      [settled]: head(0),
      52: head(-6),
      78: head(-5),
      96: head(0),
      ...inTurn(96, 4, 7, head(-1, 0.7), head(0)),
      146: head(4),
      168: head(3),
      [last]: head(0),
    },
    body: {
      0: { lean },
      8: { lean, dip: -4 },
      [settled]: { lean },
      56: { lean: lean - 2, dip: -2.5 },
      96: { lean },
      150: { lean: lean + 1, dip: -2.5 },
      [last]: { lean },
    },
    ...both({ 0: onCamera }),
    ...more,
  });
  return loopWithLeadIn(gesture, last + 1, settled, layers);
}

const clasped = both({ 0: claspedHand });
const sorry: Partial<Acting> = { ...clasped, mouth: { 0: 'soft' } };
const concern = {
  baby1: gazing('jasCaresForRilou', 'concernedLow', { tilt: -5, turn: -1.7, nod: 1.1, lean: -4 }, sorry),
  baby3: gazing('jasCaresForRilouOutside', 'concernedLow', { tilt: 3, turn: 2, nod: 0.9, lean: 1 }, sorry),
  liam1: gazing('jasCaresForLiam', 'concerned', { tilt: -3, turn: 2, nod: -0.1, lean: 1 }, sorry),
};

const gazes = ([name, gesture]: readonly [ClipName, ClipName], ...gaze: Gaze) => caring(name, gazing(gesture, ...gaze), concern);

const delight: Acting['mouth'] = { [settled]: 'grinning', 76: 'smiling', 128: 'grinning' };
const pleased: Partial<Acting> = { mouth: { 0: 'open', ...delight } };
const amazed: Partial<Acting> = { mouth: { 0: 'round', 14: 'open', ...delight } };
const atCheek: Hand = [33, 5, 180, 'offering'];

const lent: Partial<Acting> = { things: { camera: null }, ...both({ 0: folded }) };
timedLoop('J_normal04copy3', frames, gazing('jasWithoutCamera', 'aside', { tilt: 2, turn: -1.3 }, lent));
gazes(
  ['J_normal0lookatteacher', 'jasWatchesTeacher'],
  'down',
  { tilt: 3, turn: 1.9, nod: 0.8, lean: 1 },
  { mouth: { 0: 'open', 7: 'grinning', 16: 'smiling', 44: 'grinning', 90: 'smiling' } },
);
gazes(['jasLookingAtRilou', 'jasWatchesRilou'], 'low', { tilt: -5, turn: -1.7, nod: 1.1, lean: -4 });
// to her right: Liam or the elephant, the baby elephant, the monkey in its tree, and whatever is on the bonnet or the ground
gazes(['J_normal_lookelephant', 'jasWatchesLiam'], 'across', { tilt: -3, turn: 2, nod: -0.1, lean: 1 });
gazes(
  ['J_normal_lookelephantcopy', 'jasWatchesBabyElephant'],
  'down',
  { tilt: 3, turn: 2, nod: 0.4 },
  {
    ...clasped,
    ...pleased,
  },
);
gazes(
  ['J_normal04copy5', 'jasWatchesTree'],
  'high',
  { tilt: -4, turn: 2, nod: -0.1, lean: 1 },
  {
    ...amazed,
    right: { 0: claspedHand },
    left: { 0: atCheek, 18: atCheek, [settled]: claspedHand },
  },
);
gazes(['J_normal04copy2', 'jasWatchesBonnet'], 'low', { tilt: 2, turn: 1.3, nod: 1.2, lean: 1 }, pleased);
// up to her left: the giraffe, and the frog on the teacher's hand
gazes(['J_normal04_giraf', 'jasWatchesGiraffe'], 'higher', { tilt: 5, turn: -2, nod: -0.5, lean: -3 }, pleased);
gazes(['J_lookup', 'jasWatchesAbove'], 'up', { tilt: 6, turn: -1.8, nod: -0.7, lean: -3 }, { ...clasped, ...amazed });

const atUs: HeadPose = { tilt: -1, turn: -0.7 };

/** She looks at us, out into the park, and across at Liam. */
const idle = gazing('jasTakesInThePark', 'atUs', atUs, {
  eyes: { 0: 'atUs', 66: 'across', 134: 'atUs' },
  mouth: { 0: 'smiling', 112: 'grinning', 150: 'smiling' },
  head: {
    0: atUs,
    [settled]: atUs,
    64: { tilt: 1, turn: -0.7 },
    74: { tilt: 3, turn: -2 },
    98: { tilt: 4, turn: -2 },
    110: { tilt: -3, turn: 2 },
    132: { tilt: -4, turn: 2 },
    142: { tilt: -4, turn: -0.7 },
    [last]: atUs,
  },
  body: {
    0: {},
    15: { dip: -1.6 },
    [settled]: {},
    50: { dip: -1.6 },
    64: {},
    84: { lean: -3, dip: -3 },
    116: { lean: 1 },
    160: { dip: -1.6 },
    [last]: {},
  },
});
// on the ground Rilou is at her left
caring('J_normal04copy4', idle, { ...concern, baby3: concern.baby1 });

const breath = thereAndBack(0, 12, frames - 1);

function waits(name: ClipName, eyes: Acting['eyes'][number], acting: Omit<Acting, 'eyes'>): void {
  clip(name, { frames, layers: jas({ eyes: { 0: eyes }, ...acting }) });
}

/** She goes up on her toes and peers about: is nobody coming? */
waits('J_watch_01', 'roaming', {
  mouth: { 0: 'round' },
  head: breath({ tilt: -4, turn: -0.5, nod: -0.3 }, { tilt: 3, turn: -1, nod: -0.3 }),
  body: breath({ lean: 1, dip: -3, swing: 2 }, { lean: -4, dip: -6, swing: -2 }),
  right: { 0: down },
  left: { 0: [18, 14, 196, 'tapping'] },
});

/** She hunches up and wrings her hands. */
waits('J_tence', 'worried', {
  mouth: { 0: 'sad' },
  head: breath({ tilt: -4, turn: -0.4, nod: 0.6 }, { tilt: 3, turn: -0.9, nod: 0.6 }),
  body: breath({ dip: 2, lean: 1.5, swing: 2 }, { dip: 2, lean: -1.5, swing: -2 }),
  shoulders: breath(3, 5),
  right: breath([10, 25, 226, 'cupped'], [8, 21, 246, 'cupped']),
  left: breath([9, 22, 222, 'fist'], [8, 25, 206, 'fist']),
});

/** Two catches of breath and a long sigh, while she rubs an eye with her fist. */
clip('J_sobbing', {
  frames: 20,
  layers: jas({
    eyes: { 0: 'sobbing' },
    mouth: { 0: 'sad' },
    head: {
      0: { tilt: -3, turn: -0.7, nod: 1 },
      2: { turn: -0.7, nod: 0.4 },
      5: { tilt: -2, turn: -0.7, nod: 0.8 },
      7: { tilt: 1, turn: -0.7, nod: 0.2 },
      19: { tilt: -3, turn: -0.7, nod: 1 },
    },
    body: { 0: { dip: 4 }, 2: { dip: 0 }, 5: { dip: 2 }, 7: { dip: -2 }, 19: { dip: 4 } },
    shoulders: { 0: 0, 2: 4, 5: 2, 7: 5.5, 19: 0 },
    right: { 0: [31, -17, 208, 'fist', 1.2], ...inTurn(-1, 4, 5, [29, -16, 188, 'fist', 1.2], [31, -17, 208, 'fist', 1.2]) },
    left: { 0: onCamera },
  }),
});
