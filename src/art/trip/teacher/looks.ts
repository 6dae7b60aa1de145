/** Where the teacher looks from the wheel. */
import { eyes } from '../../cast/teacher/eyes.ts';

/** Worried. */
eyes('fsfeer34_tense', -15.4, 15.1, 5.9, true);
/** A little to the left. */
eyes('fsfeer34_JIPMONKEY', -16.2, 14.2, 5.9);
/** To the left. */
eyes('fsfeer3s', -17.8, 12.7, 5.9);
/** Up to the left. */
eyes('fsfeer34_LOOKGIRAF', -19.3, 11.2, 2.9);
/** Up to the right. */
eyes('fsfeer34_LOOKMONKEY', -12.1, 18.4, 3.3);
/** To the right, a little up. */
eyes('fsfeer34_JASMIN', -11.7, 18.9, 4.7);
/** To the right. */
eyes('fsfeer_lookelephant_001', -11.8, 18.8, 5.3);
eyes('fsfeer_lookelephant', -12, 18.4, 6);
