/** Liam's eyes and mouth on the trip. The eyes are drawn looking to the left; they are mirrored as he turns his head. */
import { eyes, roaming } from '../../cast/liam/eyes.ts';
import type { Hand } from '../../cast/liam/hands.ts';
import { eyesAt, speech } from '../../cast/liam/head.ts';
import { liam as onHisFeet } from '../../cast/liam/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { lipSync } from '../../shared/lip-sync.ts';

export const onTrip = {
  ...onHisFeet,
  eyes: {
    ...onHisFeet.eyes,
    atUs: eyesAt('Boy_eyenfront_1'),
    calm: eyesAt('Boy_eyen_1'),
    thrilled: eyesAt(eyes('liamWideEyes', { at: [-21, 6.6], brows: 'high' })),
    // a little up at the elephant, and a little down at her baby
    across: eyesAt(eyes('Boy_eyenteacher_1', { at: [-25.6, 5.4], brows: 'high' })),
    aside: eyesAt(eyes('Boy_eyenbabyelel', { at: [-25.7, 8.8] })),
    up: eyesAt(eyes('Boy_eyewgiraf', { at: [-25.6, 4.8], brows: 'high' })),
    // at the teacher before him, and over at Rilou
    down: eyesAt(eyes('Boy_eye_teacher', { at: [-23.4, 10.8] })),
    low: eyesAt(eyes('Boy_eye_teache_rilou', { at: [-25.4, 10.2] })),
    roaming: eyesAt(eyes('Boy_eyew_1', { frames: 90, at: [-22, 7.5], glances: roaming })),
    worried: eyesAt(eyes('Boy_eyetw_1', { frames: 90, at: [-22, 8], glances: roaming, brows: 'worried' })),
    // low and aside, at a friend who cries
    concernedLow: eyesAt(eyes('liamConcernedLow', { at: [-25.4, 10.2], brows: 'worried' })),
    concerned: eyesAt(eyes('liamConcerned', { at: [-25.7, 8.8], brows: 'worried' })),
    sobbing: eyesAt(eyes('Boy_eyeso_1', { at: [-22.5, 10.5], brows: 'worried', tears: 'sobingdrop' })),
  },
};

/** His layers on the trip, front to back. */
export const liam = actor(onTrip);

/** Where he holds his binoculars. */
export const onBinoculars: Hand = [25, 34, -116];

export type Acting = Parameters<typeof liam>[0];

/** His mouth from the start of a clip and through a line, whether it is heard or not. */
export const speaking = (timing: string, start: number): Acting['mouth'] => ({
  0: 'smiling',
  ...lipSync(timing, start, speech),
});
