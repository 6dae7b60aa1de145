/** Liam's head, turned a little to the left: his face, his mouths, and where they rest. */
import { type ClipName, clip, part, poses, switching } from '../../../library/index.ts';
import { softLips } from '../../shared/concern.ts';
import { calmingDown, surprised } from '../../shared/gestures.ts';
import { openOrRound } from '../../shared/lip-sync.ts';

export const lips = {
  smiling: part('_198', -11.8, -5.1, { scale: 0.2 }),
  open: part('_200', -12.7, -6, { scale: 0.2 }),
  laughing: part('_204', -14.8, -7.4, { scale: [0.23, 0.21] }),
  sobbing: part('_202', -12.2, -4.3, { scale: [0.26, 0.3] }),
  tense: part('_201', -10, -3, { scale: 0.2 }),
  startled: part('_453', -10.4, -6, { scale: 0.2 }),
  round: part('_217', -6.4, -5.4, { scale: [0.4, 0.32] }),
};

calmingDown('liamCalmingMouth', 10, { 0: lips.laughing, 5: lips.open });
surprised('liamStartledMouth', lips.startled);
poses('Mc_boy1lip', 10, {
  0: lips.smiling,
  2: lips.open,
  3: lips.laughing,
  4: lips.sobbing,
  5: lips.tense,
  7: lips.startled,
  8: lips.round,
});

/** His mouth while he speaks: shut, open, round. */
clip('Mc_boy1lipsync', { frames: 12, layers: switching({ 0: lips.smiling, 4: lips.open, 8: lips.round }) });

/** A mouth clip in its place, or a still of it. */
export const mouthAt = (name: ClipName, pose?: number) => part(name, 2.9, -27.4, { scale: 0.84, pose });

export const mouths = {
  smiling: mouthAt('Mc_boy1lip', 0),
  soft: softLips([2.9, -27], 1.7, '#6E2E26'),
  open: mouthAt('Mc_boy1lip', 2),
  laughing: mouthAt('liamCalmingMouth', 0),
  sobbing: mouthAt('Mc_boy1lip', 4),
  tense: mouthAt('Mc_boy1lip', 5),
  startled: mouthAt('liamStartledMouth', 0),
  round: mouthAt('Mc_boy1lip', 8),
};

/** His mouth for each letter of `lips`. */
export const speech = { '.': 'smiling', ...openOrRound('open', 'round') } as const;

/** A pair of his eyes, in their place. */
export const eyesAt = (look: ClipName, pose?: number) => part(look, 5.1, -50.3, { scale: [0.808, 0.87], pose });
