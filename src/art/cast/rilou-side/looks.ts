/** Where Rilou looks, in class and in her quizzes: the far eye first, then the near one. */
import type { Eyes } from './expression.ts';
import { eye, far, type Look, near } from './features.ts';

export const forward: Look = { pupil: [-4, -2.6], quick: true };

/** At us. */
export const glad: Eyes = ['Eyebkink002', 'Eyebkink002'];
/** Shut with laughter. */
export const laughing: Eyes = ['EyebkinkLaughing', 'EyebkinkLaughing'];
/** At whoever or whatever is before her. */
export const sideways: Eyes = ['Eyebkink001copy', 'Eyeblink002copy'];
eye(sideways[0], far(), forward);
eye(sideways[1], near(), forward);
