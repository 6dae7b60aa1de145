/*
 * Hands `testFirstFrames` a table of numbers and clip names for the link bar and a few shared
 * parts.
 */
import { testFirstFrames } from '../../../tests/first-frames.ts';

// For the link bar's still pictures, a row begins with the corner at which the clip places its
// picture: -30.5, -29.7 for `fb` in `Symbol30copy5`. Keep both in step.
testFirstFrames('shared', [
  // link-bar
  [-31, -30.5, 62, 61, 'MC_FullScreen1'],
  [-31.5, -30.2, 63, 60.5, 'MC_FullScreen2'],
  [-30.5, -29.7, 61, 59.4, 'Symbol30copy5'],
  [-31.1, -30.3, 62.3, 60.6, 'Symbol9copy6'],
  [-31.5, -30.5, 63, 61, 'Symbol19copy6'],
  [-65.5, -73.4, 135, 136.4, 'moreGamescopy3'],
  [-161.5, -36.5, 323, 73, 'Symbol1copy4'],
  [-158.6, -25.7, 70.6, 68.7, 'Mc_logoTotal_Linkcopy'],

  // parts
  [-16.4, -9.6, 32.7, 20.7, 'sobingdrop', 'teardrop'],
  [-38, -38, 76, 76, 'hitForSoundBnMusiccopy_1', 'hitForSoundBnMusiccopy'],
  [-22.4, -6.3, 46.7, 22.4, 'mouthmlipssyn'],
]);
