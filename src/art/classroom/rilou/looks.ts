/** Rilou's eyes in class, and the mouths with which she laughs. */
import { type Part, part } from '../../../library/index.ts';
import { aboutTheRoom, type EyeName, eye, far, type Look, near, quickBlink } from '../../cast/rilou-side/features.ts';
import { eyes } from '../../cast/rilou-side/head.ts';
import { mouthAt, mouthStills } from '../../cast/rilou-side/person.ts';
import { calmingDown } from '../../shared/gestures.ts';

function pair(farEye: EyeName, nearEye: EyeName, look: Look): Part[] {
  for (const [name, { tear, ...side }] of [
    [farEye, far()],
    [nearEye, near()],
  ] as const) {
    const { x, y, scaleX, scaleY } = tear.transform;
    eye(name, { ...side, tear: part('sobingdrop_1', x, y, { scale: [scaleX, scaleY] }) }, { ...look, quick: true });
  }
  return eyes(farEye, nearEye);
}

const halfShut = { pose: quickBlink.half };
calmingDown('EyebkinkCalming', 7, {
  0: part('EyebkinkLaughing', 5, 0.2, { about: [1.8, 0.5], scale: [0.747, 0.952] }),
  4: part('Eyebkink001_1', 0, 0, halfShut),
});
calmingDown('EyeblinkCalming', 7, { 0: part('EyebkinkLaughing'), 4: part('Eyeblink002_1', 0, 0, halfShut) });

const mouth = (still: keyof typeof mouthStills) => part('leaps34_1', 0, 0, { pose: mouthStills[still] });
calmingDown('rilouCalmingMouth', 11, { 0: mouth('overjoyed'), 4: mouth('eager') });
calmingDown('rilouClappingMouth', 11, { 0: mouth('laughing'), 4: mouth('eager') });

export const merryMouths = {
  merry: mouthAt('rilouCalmingMouth', 0),
  clapping: mouthAt('rilouClappingMouth', 0),
};

export const looks = {
  /** up at her */
  atTeacher: pair('Eyebkink001tcher', 'Eyeblink002tcher', { pupil: [-3.4, -4.8] }),
  laughing: eyes('EyebkinkCalming', 'EyeblinkCalming', { pose: 0 }),
  /** at what she has in her hands */
  down: pair('EyebkinkDown', 'EyeblinkDown', { pupil: [-3.6, 4] }),
  /** at the teacher, who is cross */
  ashamed: pair('EyebkinkAshamed', 'EyeblinkAshamed', { pupil: [-3.4, -4.8], worried: true }),
  /** glad, looking about */
  watching: pair('Eyebkinkwatch_1', 'Eyeblinkwacth1_1', aboutTheRoom),
  /** worried, looking about */
  tense: pair('Eyebkinkwatchtense_1', 'Eyeblinkwacthtense1_1', { ...aboutTheRoom, worried: true }),
  /** at Jas, and at Liam or the door, when they cry */
  concernedBehind: pair('EyebkinkConcernedBehind', 'EyeblinkConcernedBehind', { pupil: [6, 2.5], worried: true }),
  concernedAhead: pair('EyebkinkConcernedAhead', 'EyeblinkConcernedAhead', { pupil: [-3.6, -1], worried: true }),
  /** worried, with a tear on each lid */
  sobbing: pair('Eyebkinksobbing_1', 'Eyeblinksobbing1_1', { worried: true, tears: true }),
};
