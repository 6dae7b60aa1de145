/** Liam listens and waits: at the door, on his cushion, and with his test paper. */
import { bone, clip, figure, type Keys, part, rest } from '../../../library/index.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { breathing } from '../../cast/liam/idle.ts';
import { type Acting, type Offsets, seated, seatedBody, standing, standingStill } from '../../cast/liam/poses.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';

/** Who looks somewhere turns his face that way, too. */
const looking = (look: Parameters<typeof eyes>[0], x: number, y: number): Acting => ({
  ...breathing,
  eyes: eyes(look),
  gaze: { 0: [x, y] },
});

for (const [name, acting] of [
  ['Mc_Liamnomalset_lookfrient', breathing],
  ['Mc_Liamnomalset', looking('Boy_eyencopy', -1, 1)],
  ['Mc_Liamnomalsetlook_teacher2', looking('Boy_eyenteacher', -1, -1)],
  ['Mc_Liamnomalsetlook_rilou', looking('Boy_eyenteacher_lookatrilou', -1.5, 0)],
  ['Mc_Liamnomalsetlook_jasmine', looking('Boy_eyenteacher_lookatjasmin', -1.5, 0.5)],
] as const) {
  clip(name, { frames: 27, layers: seated.acting(acting) });
}

/** He cranes his neck. */
const watching: Acting = {
  eyes: eyes('Boy_eyew'),
  mouth: mouth('open'),
  face: { 14: { y: -19, turn: -3.5 }, 29: rest },
  body: { 14: { scale: [1, 1.02] }, 29: rest },
};

clip('Mc_Liamwatch_01', { frames: 30, layers: standingStill.acting(watching) });
clip('Mc_Liamwatchcopy2', { frames: 30, layers: seated.wearing(seatedBody('Symbol41_1'), 'left', 'right').acting(watching) });

const sideToSide = thereAndBack(0, 15, 29);
const hunched: Offsets = { 0: [0, -5] };

/** He shifts from side to side, his head drawn in between his shoulders, and rubs one fist on the other. */
const tense: Acting = {
  eyes: eyes('Boy_eyetw'),
  mouth: mouth('tense'),
  face: sideToSide({ y: -14, turn: 3.5 }, { turn: -3.5 }),
  body: sideToSide({ scale: [0.98, 0.99], skew: [1.5, 0] }, { skew: [-1.5, 0] }),
  left: {
    keys: sideToSide({ x: -7, y: 13, turn: -300 }, { x: -10, y: 17, turn: -290 }),
    shoulder: hunched,
    shows: part('liamFist'),
  },
  right: {
    keys: sideToSide({ x: 18, y: 17, turn: 290 }, { x: 15, y: 13, turn: 300 }),
    shoulder: hunched,
    shows: part('liamFist'),
  },
};

const heaving: Offsets = { 0: [0, -1], 3: [0, -4], 5: [0, -2.5], 8: [0, -6], 15: [0, 0], 19: [0, -1] };
const rubbing = [
  { x: 33, y: -25, turn: 335 },
  { x: 35, y: -27, turn: 318 },
] as const;

/** Two catches of breath, and a long one out; he hangs his head and rubs an eye with his fist. */
const sobbing: Acting = {
  eyes: eyes('Boy_eyeso'),
  mouth: mouth('sobbing'),
  face: {
    0: { y: -15, turn: 4 },
    3: { turn: 6 },
    5: { turn: 5 },
    8: { turn: 7.5 },
    15: { y: -14, turn: 3 },
    19: { y: -15, turn: 4 },
  },
  body: { 3: { scale: [1, 1.02] }, 5: { scale: [1, 1.01] }, 8: { scale: [1, 1.032] }, 15: { scale: [1, 0.99] }, 19: rest },
  left: { keys: { 0: { y: 39 }, 8: { y: 35 }, 15: { y: 40 }, 19: { y: 39 } }, shoulder: heaving },
  right: { keys: { 0: rubbing[0], ...inTurn(-1, 4, 5, rubbing[1], rubbing[0]) }, shoulder: heaving, shows: part('liamFist') },
};

for (const [atTheDoor, onHisCushion, frames, mood] of [
  ['Mc_Liamtensecopy2', 'Mc_Liamtensecopy', 30, tense],
  ['Mc_Liamsobbing_001', 'Mc_Liamsobbingcopy', 20, sobbing],
] as const) {
  clip(atTheDoor, { frames, layers: standing.acting(mood) });
  clip(onHisCushion, { frames, layers: seated.acting(mood) });
}

// He holds his test paper out in both hands, and it rises as he breathes.
for (const [name, frames, mood] of [
  ['Mc_Liamnomalsetcopy4', 27, looking('Boy_eyencopy', -1, 1)],
  ['Mc_Liamnomalsettecse', 30, tense],
  ['Mc_Liamnomalsetsob', 20, sobbing],
] as const) {
  const held = (x: number, y: number, turn: number): Keys => ({
    0: { x, y, turn },
    [Math.floor(frames / 2)]: { y: y - 1.4 },
    [frames - 1]: { y },
  });
  const { rightForearm, rightHand, leftHand, ...behind } = seated.acting({
    ...mood,
    left: { keys: held(-52, 24, 132), shoulder: mood.left?.shoulder },
    right: { keys: held(19, 30, -104), shoulder: mood.right?.shoulder },
  });
  const { paper } = figure({ paper: part('fefefer', 0, 0, { scale: 0.88, pose: 0 }) }).smooth({ paper: held(-18, 22.5, -7) });
  // The paper is a bone of its own: it is there at once, and his hands come to it.
  clip(name, { frames, layers: [rightForearm, rightHand, leftHand, bone('paper', paper), behind] });
}
