/** Liam's eyes and mouth on the trip. The eyes are drawn looking to the left; they are mirrored as he turns his head. */
import { eyes, roaming } from '../../cast/liam/eyes.ts';
import { lips, mouthAt } from '../../cast/liam/sightseeing.ts';
import { lipSync } from '../../shared/lip-sync.ts';

/** Across and a little up, at the elephant. */
eyes('Boy_eyenteacher_1', { at: [-25.6, 5.4], brows: 'high' });
/** Across and a little down, at her baby. */
eyes('Boy_eyenbabyelel', { at: [-25.7, 8.8] });
/** Up, at the giraffe. */
eyes('Boy_eyewgiraf', { at: [-25.6, 4.8], brows: 'high' });
/** Down: at the teacher before him, and over at Rilou. */
eyes('Boy_eye_teacher', { at: [-23.4, 10.8] });
eyes('Boy_eye_teache_rilou', { at: [-25.4, 10.2] });
/** At the player, thrilled. */
eyes('liamWideEyes', { at: [-21, 6.6], brows: 'high' });
/** About, and back. */
eyes('Boy_eyew_1', { frames: 90, at: [-22, 7.5], glances: roaming });
eyes('Boy_eyetw_1', { frames: 90, at: [-22, 8], glances: roaming, brows: 'worried' });
/** Worried, with a tear on each lid. */
eyes('Boy_eyeso_1', { at: [-22.5, 10.5], brows: 'worried', tears: 'sobingdrop' });

const shapes = { '.': mouthAt('Mc_boy1lipsync', 0), a: mouthAt('Mc_boy1lipsync', 4), o: mouthAt('Mc_boy1lipsync', 8) };

/** His mouth from the start of a clip and through a line, whether it is heard or not. */
export const speaking = (timing: string, start: number) => ({ 0: lips('calm'), ...lipSync(timing, start, shapes) });
