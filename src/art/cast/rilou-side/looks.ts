/** Where Rilou looks, in class and in her quizzes. */
import { eye, far, type Look, near } from './features.ts';

/** At whoever or whatever is before her. */
const aside: Look = { pupil: [-4, -2.6], quick: true };
eye('Eyebkink001copy', far(), aside);
eye('Eyeblink002copy', near(), aside);
