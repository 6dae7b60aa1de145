/** Liam in class, seated and at the door: where he looks, and his face in each mood. */
import { type ClipName, clip, moving, part, pictures } from '../../../library/index.ts';
import { blinksInClass, eyes, roaming } from '../../cast/liam/eyes.ts';
import { eyesAt, mouthAt, lips as mouths, speech } from '../../cast/liam/head.ts';
import { liamIndoors } from '../../cast/liam/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import type { Person } from '../../cast/rig/person.ts';
import { calmingDown } from '../../shared/gestures.ts';
import { type Cue, lipSync } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';

const inClass = true;

/** A drop gathers under the tear on the lid, and runs down his cheek. */
clip('liamTear', {
  frames: 40,
  layers: [
    part('sobingdrop_1'),
    moving(part('sobingdrop', -5, 2, { scale: [0.2, 0.4] }), {
      10: { y: 11, scale: [0.36, 0.8] },
      28: { x: -3, y: 27, scale: [0.32, 0.95], ease: -1 },
      33: { x: -1, y: 33, alpha: 0 },
    }),
  ],
});

calmingDown('liamClappingMouth', 7, { 0: mouths.open });

const onHisFeet = {
  ...liamIndoors,
  eyes: {
    atUs: eyesAt('Boy_eyenfront'),
    atTeacher: eyesAt(eyes('Boy_eyenteacher', { inClass, at: [-24.6, 4.8] })),
    atRilou: eyesAt('Boy_eyenteacher_lookatrilou'),
    atJas: eyesAt(eyes('Boy_eyenteacher_lookatjasmin', { inClass, at: [-25.4, 8.4] })),
    down: eyesAt('Boy_eyencopy'),
    roaming: eyesAt(eyes('Boy_eyew', { inClass, frames: 84, at: [-21.6, 7.4], glances: roaming })),
    worried: eyesAt(eyes('Boy_eyetw', { inClass, frames: 84, at: [-21.6, 7.4], glances: roaming, brows: 'worried' })),
    concerned: eyesAt(eyes('liamConcernedInClass', { inClass, at: [-25.4, 7.6], brows: 'worried' })),
    sobbing: eyesAt(eyes('Boy_eyeso', { inClass, at: [-21.6, 8], brows: 'worried', tears: 'liamTear' })),
    puzzled: eyesAt(eyes('liamPuzzledEyes', { inClass, at: [-23.4, 6], brows: 'raised' })),
    thinking: eyesAt(eyes('liamThinkingEyes', { inClass, at: [-18.6, 4.6], brows: 'raised' })),
    ...liamIndoors.eyes,
    halfShut: eyesAt('Boy_eyenfront', blinksInClass),
    shut: eyesAt('Boy_eyenfront', blinksInClass + 1),
  },
  mouths: { ...liamIndoors.mouths, clapping: mouthAt('liamClappingMouth', 0) },
};

const seatedPicture = [-56.4, -121.8, { scale: 0.297 }] as const;
pictures({
  // standing with both arms; cross-legged with both, with none, with the right one
  Symbol39_1: ['_199', -50.5, -140.8, { scale: 0.297 }],
  Symbol41_1: ['_203', ...seatedPicture],
  Symbol42_1: ['_205', ...seatedPicture],
  Symbol44_1: ['_225', ...seatedPicture],
});

/** A picture of his seated body. */
export const seated = (name: ClipName) => part(name, 4, 90.8);
export const onKnee = [32, 41, 4, 'relaxed'] as const;

export const onHisCushion = {
  ...onHisFeet,
  pivot: [4, 70],
  pieces: { ...onHisFeet.pieces, body: seated('Symbol42_1') },
  hands: { left: onKnee, right: onKnee },
} satisfies Person;

/** His layers, front to back: on his cushion, and at the door. */
export const liam = actor(onHisCushion);
export const liamAtTheDoor = actor(onHisFeet);

export type Acting = Parameters<typeof liam>[0];

/** His mouth through a line. */
export const saying = ([voice, start]: Cue): Acting['mouth'] => ({
  0: 'smiling',
  ...lipSync(lips[voice], start, speech),
});
