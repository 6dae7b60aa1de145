/** Where Liam looks on the trip, and his eyes in each mood. */
import { eyes, roaming } from '../../cast/liam/eyes.ts';

/** Up. */
eyes('Boy_eyenteacher_1', { at: [-24.1, 5] });
/** To the left. */
eyes('Boy_eyenbabyelel', { at: [-25.7, 10.5] });
/** Up to the left. */
eyes('Boy_eyewgiraf', { frames: 30, at: [-26.8, 7.4] });
/** To the right. */
eyes('Boy_eye_teacher', { at: [-19.8, 10.8] });
eyes('Boy_eye_teache_rilou', { at: [-17.6, 10.9] });
/** About, and back. */
eyes('Boy_eyew_1', { frames: 90, at: [-22.5, 10.5], glances: roaming });
eyes('Boy_eyetw_1', { frames: 90, at: [-22.5, 10.5], glances: roaming, brows: 'worried' });
/** Worried, with a tear on each lid. */
eyes('Boy_eyeso_1', { at: [-22.5, 10.5], brows: 'worried', tears: 'sobingdrop' });
