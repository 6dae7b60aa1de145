/** Rilou's eyes in class. */
import { type Part, part } from '../../../library/index.ts';
import { aboutTheRoom, type EyeName, eye, far, type Look, near } from '../../cast/rilou-side/features.ts';
import { eyes } from '../../cast/rilou-side/head.ts';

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

export const looks = {
  /** up at her */
  atTeacher: pair('Eyebkink001tcher', 'Eyeblink002tcher', { pupil: [-3.4, -4.8] }),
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
