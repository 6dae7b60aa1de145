/** Where Rilou looks as she sits in class, and her eyes in each mood: the far eye first, then the near one. */
import { part } from '../../../library/index.ts';
import type { Eyes } from '../../cast/rilou-side/expression.ts';
import { aboutTheRoom, eye, far, farOf, type Look, near } from '../../cast/rilou-side/features.ts';
import { forward } from '../../cast/rilou-side/looks.ts';

function pair(names: Eyes, look: Look = {}, sides = [far(), near()]): Eyes {
  sides.forEach(({ tear, ...side }, index) => {
    const { x, y, scaleX, scaleY } = tear.transform;
    eye(
      names[index as 0 | 1],
      { ...side, tear: part('sobingdrop_1', x, y, { scale: [scaleX, scaleY] }) },
      { ...look, quick: true },
    );
  });
  return names;
}

/** Up at the teacher. */
export const atTeacher = pair(['Eyebkink001tcher', 'Eyeblink002tcher'], { pupil: [-3.4, -4.8] });
/** Down at what she has in her hands. */
export const down = pair(['EyebkinkDown', 'EyeblinkDown'], { pupil: [-3.6, 4] });
/** Up at the teacher, who is cross. */
export const ashamed = pair(['EyebkinkAshamed', 'EyeblinkAshamed'], { pupil: [-3.4, -4.8], worried: true });
/** Glad, looking about. */
export const watching = pair(['Eyebkinkwatch_1', 'Eyeblinkwacth1_1'], aboutTheRoom);
/** Worried, looking about. */
export const tense = pair(['Eyebkinkwatchtense_1', 'Eyeblinkwacthtense1_1'], { ...aboutTheRoom, worried: true });
/** Worried, with a tear on each lid. */
export const sobbing = pair(['Eyebkinksobbing_1', 'Eyeblinksobbing1_1'], { worried: true, tears: true });

/** Worried about her test paper. */
export const uneasy: Eyes = ['Eyebkinkwatchtense_1', 'Eyebkink001copy3fgfg'];
eye(uneasy[1], near(), { ...aboutTheRoom, quick: true, worried: true });

/** Her eyes of the greeting: ahead, then at the teacher. */
export const greeting = {
  ahead: ['Eyebkink001copy2', 'Eyeblink002_1'],
  sideways: ['Eyebkink001copy_1', 'Eyeblink002copy'],
} as const;
eye(greeting.ahead[0], far(), { quick: true, dip: 1 });
eye(greeting.sideways[0], far(), forward);

/** Her eyes of the wrong guess, likewise. */
export const guessing = {
  ahead: pair(['Eyebkink001copy4', 'Eyeblink002copy2'], {}, [farOf('Symbol160_1', 'Symbol161_1', 'Symbol165_1'), near()]),
  sideways: pair(['Eyebkink001copy3', 'Eyeblink002copy_1'], forward),
};
