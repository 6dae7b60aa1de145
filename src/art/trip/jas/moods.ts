/** Jas waits, and looks at what the park shows her. Each clip goes round until she is sent on. */
import { type ClipName, clip } from '../../../library/index.ts';
import { down, type Hand, type Stance } from '../../cast/jas/posture.ts';
import { type Sightseeing, sightseeing } from '../../cast/jas/sightseeing.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import type { Look } from '../../shared/turning-head.ts';
import { mouthStills } from './looks.ts';
import { claspedHand, folded, onCamera } from './poses.ts';

const frames = 26;
const holdingCamera = { near: { 0: onCamera }, far: { 0: onCamera } };

/** Her first surprise plays once; the frames from `settled` to `last` loop. */
const [settled, last] = [30, 190];

/** She leans after her look, lays her head on one side, and nods. She smiles, but never laughs: a friend may be crying. */
function gazes(
  [name, gesture]: readonly [ClipName, ClipName],
  eyes: ClipName,
  [tilt, turn, nod = 0]: Look,
  lean: number,
  more: Partial<Sightseeing> = {},
): void {
  const head = (aside: number, down = 0): Look => [tilt + aside, turn, nod + down];
  const layers = sightseeing({
    eyes: { 0: eyes },
    mouth: { 0: mouthStills.smiling, 44: mouthStills.grinning, 90: mouthStills.smiling },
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
    ...holdingCamera,
    ...more,
  });
  timedLoop(name, frames, loopWithLeadIn(gesture, last + 1, settled, layers));
}

const clasped = { near: { 0: claspedHand }, far: { 0: claspedHand } };
const delight = { [settled]: mouthStills.grinning, 76: mouthStills.smiling, 128: mouthStills.grinning };
const pleased = { mouth: { 0: mouthStills.open, ...delight } };
const amazed = { mouth: { 0: mouthStills.round, 14: mouthStills.open, ...delight } };
const atCheek: Hand = [33, 5, 180, 'offering'];

const lent = { camera: null, near: { 0: folded }, far: { 0: folded } };
gazes(['J_normal04copy3', 'jasWithoutCamera'], 'jaseye01_left', [2, -1.3], 0, lent);
gazes(['J_normal0lookatteacher', 'jasWatchesTeacher'], 'jaseye01_lookteacher01', [3, 1.9, 0.8], 1);
gazes(['jasLookingAtRilou', 'jasWatchesRilou'], 'jaseye01_rilou', [-5, -1.7, 1.1], -4);
// to her right: Liam or the elephant, the baby elephant, the monkey in its tree, and whatever is on the bonnet or the ground
gazes(['J_normal_lookelephant', 'jasWatchesLiam'], 'jaseye_lookelephant', [-3, 2, -0.1], 1);
gazes(['J_normal_lookelephantcopy', 'jasWatchesBabyElephant'], 'jaseye01_lookteacher01', [3, 2, 0.4], 0, {
  ...clasped,
  ...pleased,
});
gazes(['J_normal04copy5', 'jasWatchesTree'], 'jaseye01_03', [-4, 2, -0.1], 1, {
  ...amazed,
  near: { 0: claspedHand },
  far: { 0: atCheek, 18: atCheek, [settled]: claspedHand },
});
gazes(['J_normal04copy2', 'jasWatchesBonnet'], 'jaseye01_rilou', [2, 1.3, 1.2], 1, pleased);
// up to her left: the giraffe, and the frog on the teacher's hand
gazes(['J_normal04_giraf', 'jasWatchesGiraffe'], 'jaseye01_giraf', [5, -2, -0.5], -3, pleased);
gazes(['J_lookup', 'jasWatchesAbove'], 'jaseye01_lookup', [6, -1.8, -0.7], -3, { ...clasped, ...amazed });

const atUs: Look = [-1, -0.7];

/** She looks at us, out into the park, and across at Liam. */
gazes(['J_normal04copy4', 'jasTakesInThePark'], 'jaseye01_leftcopy', atUs, 0, {
  eyes: { 0: 'jaseye01_leftcopy', 66: 'jaseye_lookelephant', 134: 'jaseye01_leftcopy' },
  mouth: { 0: mouthStills.smiling, 112: mouthStills.grinning, 150: mouthStills.smiling },
  head: {
    0: atUs,
    [settled]: atUs,
    64: [1, -0.7],
    74: [3, -2],
    98: [4, -2],
    110: [-3, 2],
    132: [-4, 2],
    142: [-4, -0.7],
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

const breath = thereAndBack(0, 12, frames - 1);

function waits(name: ClipName, eyes: ClipName, acting: Omit<Sightseeing, 'eyes'>): void {
  clip(name, { frames: frames, layers: sightseeing({ eyes: { 0: eyes }, ...acting }) });
}

/** She goes up on her toes and peers about: is nobody coming? */
waits('J_watch_01', 'jaseye01_WATCH', {
  mouth: { 0: mouthStills.round },
  head: breath([-4, -0.5, -0.3], [3, -1, -0.3]),
  body: breath({ lean: 1, dip: -3, swing: 2 }, { lean: -4, dip: -6, swing: -2 }),
  near: { 0: down },
  far: { 0: [18, 14, 196, 'tapping'] },
});

/** She hunches up and wrings her hands. */
waits('J_tence', 'jaseye01_tence', {
  mouth: { 0: mouthStills.sad },
  head: breath([-4, -0.4, 0.6], [3, -0.9, 0.6]),
  body: breath({ dip: 2, lean: 1.5, swing: 2 }, { dip: 2, lean: -1.5, swing: -2 }),
  shoulders: breath(3, 5),
  near: breath([10, 25, 226, 'cupped'], [8, 21, 246]),
  far: breath([9, 22, 222, 'fist'], [8, 25, 206]),
});

/** Two catches of breath and a long sigh, while she rubs an eye with her fist. */
clip('J_sobbing', {
  frames: 20,
  layers: sightseeing({
    eyes: { 0: 'jaseye01_sobbing' },
    mouth: { 0: mouthStills.sad },
    head: { 0: [-3, -0.7, 1], 2: [0, -0.7, 0.4], 5: [-2, -0.7, 0.8], 7: [1, -0.7, 0.2], 19: [-3, -0.7, 1] },
    body: { 0: { dip: 4 }, 2: { dip: 0 }, 5: { dip: 2 }, 7: { dip: -2 }, 19: { dip: 4 } } satisfies Record<number, Stance>,
    shoulders: { 0: 0, 2: 4, 5: 2, 7: 5.5, 19: 0 },
    near: { 0: [31, -17, 208, 'fist', 1.2], ...inTurn(-1, 4, 5, [29, -16, 188, 'fist', 1.2], [31, -17, 208, 'fist', 1.2]) },
    far: { 0: onCamera },
  }),
});
