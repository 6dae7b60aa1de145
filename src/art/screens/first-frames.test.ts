/*
 * Hands a table of expected boxes for the screens' clips to the shared first-frame test, so that a
 * clip which is redrawn, moved or rescaled still has to fill the place its screen gives it.
 */
import { testFirstFrames } from '../../../tests/first-frames.ts';

// A row is left, top, width and height in the clip's own coordinates, then each clip that has this
// box, as with 'Symbol116_1' and 'Symbol114_1'.
testFirstFrames('screens', [
  // buttons
  [-79.2, -77.8, 158.4, 155.8, 'Symbol151_1'],
  [-39.1, -38.2, 78.6, 76.5, 'Symbol152_1'],
  [-40, -41.7, 80.3, 83.7, 'Symbol153_1'],
  [-34.8, -34.6, 69.6, 69.2, 'Symbol154_1'],
  [-36.9, -37, 86.1, 82.4, 'Symbol154copy'],
  [-45, -43.2, 90.2, 86.4, 'Symbol13'],
  [-47.8, -45.8, 95.7, 91.7, 'Symbol19'],
  [-40.8, -40.2, 81.6, 80.4, 'Symbol158copy3', 'Symbol158copy2'],
  [-47.8, -47.4, 95.7, 94.8, 'Symbol115_1'],
  [-47.6, -47.3, 95.2, 94.8, 'Symbol116_1', 'Symbol114_1'],
  [-50.1, -49.3, 100.2, 98.7, 'Symbol113_1'],
  [-37.7, -36.9, 75.5, 73.9, 'Symbol159_1'],

  // credits
  [-4, -2.4, 808, 484.8, 'CreditScreen'],
  [-69, -130, 138, 260, 'MC_VelmorURL'],

  // how-to-play
  [-8, -4.8, 816, 491.8, 'InstructionScreen'],
  [0, 0, 723.1, 439.7, 'bass'],

  // instructions
  [-7.9, -4.5, 816, 489.6, 'LevelInstruction'],

  // level-up
  [6, -696.4, 808, 484.8, 'Symbol35bhhg'],
  [-12, -419.9, 824.2, 910, 'Levelup'],
  [163.8, 52.7, 489.6, 447.3, 'Symbol62_2'],

  // welcome
  [-115.3, -696.3, 214, 885, 'gytty'],
  [-23.6, -23.9, 46, 46, 'starwin'],
]);
