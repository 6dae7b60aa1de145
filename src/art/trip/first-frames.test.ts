/*
 * Hands the trip's rows to the shared check of first frames. A row is four numbers and then the
 * clips that share them, so a clip with one different number, such as Boy_eyeso_1 with 43 for
 * 40.4, needs its own row.
 */
import { testFirstFrames } from '../../../tests/first-frames.ts';

testFirstFrames('trip', [
  // giraffe
  [-153, -237, 263, 490, 'giraffeneckanicopy'],

  // liam
  [
    -41.1,
    -21.6,
    80.5,
    42.5,
    'Boy_eyenteacher_1',
    'Boy_eyenbabyelel',
    'Boy_eyewgiraf',
    'Boy_eye_teacher',
    'Boy_eye_teache_rilou',
    'Boy_eyew_1',
  ],
  [-41.1, -19.5, 80.5, 40.4, 'Boy_eyetw_1'],
  [-41.1, -19.5, 80.5, 43, 'Boy_eyeso_1'],

  // teacher
  [-31.7, -58.3, 63.6, 118.6, 'teacherincar_'],
  [
    -36,
    -23.5,
    73,
    37.5,
    'fsfeer34_JIPMONKEY',
    'fsfeer3s',
    'fsfeer34_LOOKGIRAF',
    'fsfeer34_LOOKMONKEY',
    'fsfeer34_JASMIN',
    'fsfeer_lookelephant_001',
    'fsfeer_lookelephant',
  ],
  [-26, -12.5, 51.9, 23, 'fsfeer34_tense'],
]);
