/** Where Liam looks in class, and his eyes in each mood. */
import { eyes, roaming } from '../../cast/liam/eyes.ts';

const set = 'copy';

/** Up at the teacher, and across at Jas. */
eyes('Boy_eyenteacher', { set, at: [-24.6, 4.8] });
eyes('Boy_eyenteacher_lookatjasmin', { set, at: [-25.4, 8.4] });
/** About, and back. */
eyes('Boy_eyew', { set, frames: 90, at: [-21.6, 7.4], glances: roaming });
eyes('Boy_eyetw', { set, frames: 90, at: [-21.6, 7.4], glances: roaming, worried: true });
/** Worried, with a tear on each lid. */
eyes('Boy_eyeso', { set, at: [-21.6, 8], worried: true, tears: 'sobingdrop_1' });
