/** What Rilou does at the door and at the back table while she waits, and how she claps. Every clip goes round. */
import { type ClipName, clip } from '../../../library/index.ts';
import { again } from '../../shared/motions.ts';
import { type Acting, apart, type Pose, rilou, standing, together } from './figure.ts';

/** She stands and breathes, out and in. */
function waits(name: ClipName, frames: number, breath: Pose, eyes: Acting['eyes'][0], mouth: Acting['mouth'][0]): void {
  const poses = { 0: {}, [Math.floor((frames - 1) / 2)]: breath, [frames - 1]: {} };
  clip(name, { frames, layers: standing({ poses, eyes: { 0: eyes }, mouth: { 0: mouth } }) });
}

waits('Babystnd34normalid', 24, { stretch: 1.01, tilt: 2 }, 'ahead', 'smiling');
/** She looks about for somebody who plays with her. */
waits('Babystnd34watchID', 25, { stretch: 1.008, tilt: 1.4 }, 'watching', 'laughing');
/** Nobody comes: she is worried. */
waits('Babystnd34tenseID', 25, { stretch: 1.008, tilt: 1.4 }, 'tense', 'sad');
waits('Babystnd34sobingID', 20, { stretch: 1.015, tilt: 4 }, 'sobbing', 'sad');
/** She shakes with laughter. */
waits('Babystnd34laughID', 13, { stretch: 1.012, tilt: 3 }, 'ahead', 'laughing');

/** She claps as long as she is happy, and takes her hands down. */
clip('Babystnd34clap', {
  frames: 80,
  layers: rilou({
    poses: { ...again([0, 11, 22, 33, 44, 55, 66], { 0: apart, 5: together }), 78: {} },
    eyes: { 0: 'ahead' },
    mouth: { 0: 'overjoyed', 74: 'parted', 77: 'smiling' },
    inFront: ['rightHand', 'leftHand'],
  }),
});
