/*
 * Pins down where drawings of the cast lie at their first frame, as a table of boxes handed to the
 * shared checker together with the folder's name. There is no logic here: a row is four numbers
 * and then the names they hold for, so names in one row share one box.
 */
import { testFirstFrames } from '../../../tests/first-frames.ts';

// A row gives left, top, width and height in the clip's own coordinates, to a tenth, so moving or
// rescaling a drawing means changing its row too. Symbol56 is flipped at x 50.6 and so reaches
// left to 50.6 - 101.1 = -50.5; Symbol62 shows it at 0.99, which makes the width 100.1 and the
// height 166.6. With several parts the box spans them all: Symbol8_1 takes its left, -40.1, from
// one lash and its top, -12.5, from the other. For j_lip_lough the corner is that of the open
// mouth at frame 0, not of the nearly shut one at 8.
testFirstFrames('cast', [
  // animals
  [-52.8, -30.6, 101.5, 61.4, 'elephanteyes'],
  [-80, -104.1, 160, 204, 'eliearm'],
  [-33.5, -8, 39.5, 87, 'elephantteal'],
  [-39.9, -62.4, 81, 123.3, 'girahead_ON', 'girahead'],
  [-27.1, -9.6, 54, 19.3, 'eyejiraf'],

  // jas
  [-50, -166.6, 100.1, 166.6, 'Symbol62'],
  [-50.5, -168.3, 101.1, 168.3, 'Symbol56'],
  [-61.1, -32, 121.7, 82, 'Symbo988', 'Symbol70'],
  [-13.9, -7.8, 27.8, 15.8, 'j_lip_lough', 'j_lipcopyfgfg'],
  [-33.3, -14.2, 66.6, 28.4, 'Symbol7copy'],
  [-65.2, -127.3, 134.2, 277.4, 'J_laugh'],
  [-41.4, -20.4, 80.2, 41.1, 'jaseye01'],
  [-40.1, -12.5, 80.2, 25.1, 'Symbol8_1'],
  [-40.1, -9.3, 80.3, 18.8, 'Symbol9_1'],
  [-39.6, -8.3, 79.3, 16.7, 'Symbol10_1'],

  // liam
  [-13.3, -10.1, 26.7, 20.3, 'Symbol59'],
  [-49.6, -116.9, 108.5, 226.3, 'Mc_Liamlaugh'],
  [-41.1, -21.6, 80.5, 42.5, 'Boy_eyen_1', 'Boy_eyenfront_1'],
  [-11.4, -5.9, 23.6, 10.2, 'Mc_boy1lip', 'Mc_boy1lipsync'],
  [-18.2, -30.5, 31.5, 63.6, 'binoa'],

  // rilou
  [-130.9, -117.1, 260.4, 228.3, 'Babyface1_1'],
  [-78.5, -257.5, 157, 257.5, 'Symbol28', 'Symbol26'],
  [-12.4, -24.8, 23.7, 52.2, 'handwww'],
  [-22.2, -11.9, 46.5, 19.5, 'Babymouth01_1'],
  [
    -54.1,
    -24.9,
    102,
    47.8,
    'Rilou4st4rtable',
    'Rilou4st4rtabledo',
    'Rilou4st4rtableclay_002',
    'Rilou4st4rtablebackl',
    'Rilou4st4rtableback',
    'Rilou4st4rtable_side',
    'Rilou1Eyeegle',
    'Rilou3st4happy',
  ],
  [-54.1, -23.8, 102, 46.8, 'Rilou4st4tense'],
  [-54.1, -23.8, 102, 50.6, 'Rilou5crysobing'],

  // rilou-side
  [-13, -9.7, 31, 23, 'leaps34_1'],
  [-34.7, -42.2, 62.2, 68.2, 'Eyebkink002', 'Eyeblink002_1'],
  [-82.5, -256.5, 165, 256.5, 'Symbol23'],
  [-11.2, -13.1, 22.2, 26.4, 'bpaw'],
  [-10.7, -25.9, 21.6, 50.7, 'bhand'],

  // teacher
  [-22.1, -23, 43.4, 37.7, 'teacherhair01'],
  [-23.3, -19.7, 46.7, 39.5, 'tulke_frient_hair_'],
  [-26, -12.4, 51.9, 22.8, 'fsfeer34'],
  [-7.2, -3, 14.8, 6, 'teacherlips'],

  // toys
  [-565.5, -79.9, 1111.1, 160.6, 'animalpp'],
  [-13.5, -31.9, 57.3, 52.5, 'dds'],
  [-13.7, -31.7, 57.3, 51, 'dds_01'],
  [-12.6, -27.8, 28.8, 41.7, 'hen_01'],
  [-16.4, -32.5, 54, 50.7, 'dw'],
  [-243, -210, 448.5, 417, 'cow1_1'],
  [-23.3, -13.4, 38.6, 42.5, 'fdw'],

  // vivo
  [-1, -75.6, 66.3, 76.7, 'cattealstancopy'],
  [-7.9, -7.9, 19.6, 11.8, 'catlip'],
  [-40.9, -20.2, 82.1, 42.8, 'mirseleye_cat'],
]);
