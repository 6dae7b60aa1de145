/** Liam listens and waits: at the door, on his cushion, and with his test paper. */
import { clip, figure, type Keys, part, rest } from '../../../library/index.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { breathing } from '../../cast/liam/idle.ts';
import { type Acting, seated, standing } from '../../cast/liam/poses.ts';
import { withFreeArms } from './figure.ts';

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
  [
    'Mc_Liamnomalsetlook_jasmine',
    { ...breathing, eyes: { 0: eyes('Boy_eyenteacher_lookatjasmin'), 13: eyes('Boy_eyenteacher') } },
  ],
] as const) {
  clip(name, { frames: 27, layers: seated.quiet(acting) });
}

/** He cranes his neck. */
const watching: Acting = {
  eyes: eyes('Boy_eyew'),
  mouth: mouth('open'),
  face: { 14: { y: -19, turn: -3.5 }, 29: rest },
  body: { 14: { scale: [1, 1.02] }, 29: rest },
};

/** He shifts from side to side, his head drawn in. */
const tense: Acting = {
  eyes: eyes('Boy_eyetw'),
  mouth: mouth('tense'),
  face: { 8: { y: -16.5, turn: 2.5 }, 21: { y: -16.5, turn: -2.5 }, 29: rest },
  body: { 8: { skew: [0.8, 0] }, 21: { skew: [-0.8, 0] }, 29: rest },
};

/** Two catches of breath, and a long one out. */
const sobbing: Acting = {
  eyes: eyes('Boy_eyeso'),
  mouth: mouth('sobbing'),
  face: { 3: { turn: 2.5 }, 5: { turn: 1.5 }, 8: { turn: 4.5 }, 15: { y: -16, turn: -1.5 }, 19: rest },
  body: { 3: { scale: [1, 1.02] }, 5: { scale: [1, 1.01] }, 8: { scale: [1, 1.032] }, 15: { scale: [1, 0.99] }, 19: rest },
};

for (const [atTheDoor, onHisCushion, frames, mood] of [
  ['Mc_Liamwatch_01', 'Mc_Liamwatchcopy2', 30, watching],
  ['Mc_Liamtensecopy2', 'Mc_Liamtensecopy', 30, tense],
  ['Mc_Liamsobbing_001', 'Mc_Liamsobbingcopy', 20, sobbing],
] as const) {
  clip(atTheDoor, { frames, layers: standing.quiet(mood) });
  clip(onHisCushion, { frames, layers: seated.quiet(mood) });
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
  const { rightForearm, rightHand, leftHand, ...behind } = withFreeArms.acting({
    ...mood,
    left: { keys: held(-52, 24, 132) },
    right: { keys: held(19, 30, -104) },
  });
  const { paper } = figure({ paper: part('fefefer', 0, 0, { scale: 0.88, pose: 0 }) }).smooth({ paper: held(-18, 22.5, -7) });
  clip(name, { frames, layers: [rightForearm, rightHand, leftHand, paper, behind] });
}
