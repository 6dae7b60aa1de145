/*
 * Pins down where the clips of the home scene lie when they show their first frame. Each row holds
 * four numbers, left, top, width and height in the clip's own coordinates, and then the names of
 * the clips that share this box. The shared helper gets the scene's name and the whole table.
 */
import { testFirstFrames } from '../../../tests/first-frames.ts';

// A part that is moved or scaled in a first frame can change its row. Gclay shows how a box comes
// about: its left, -8.8, is that of the shadow, which only frame 0 has, and its top, -5.3, that of
// the clay. For the bead fwe, a radius of 8.4 at scale 0.249 gives a width of about 4.2.
testFirstFrames('home', [
  // hints
  [-94.1, -76.7, 189.1, 149.7, 'hint01thinkingrilous01'],
  [-240.8, -108, 266.2, 210.8, 'cat_hint_hint_step1'],

  // mom
  [-16.4, -6.1, 32.9, 12.3, 'Symbol171'],
  [-99.8, -247.3, 184, 630.3, 'mc_mom_step01', 'momcomenormalcopy', 'momcomenormal_look_babystep1', 'momcomelaughing'],
  [-49.1, -21.5, 98.9, 43, 'mom_eye_01', 'mom_eye_rilou'],
  [-18.2, -19.4, 36.5, 38.8, 'Symbol168'],
  [-18, -19.4, 36.1, 38.8, 'Symbol169', 'Symbol170'],
  [-22, -5.3, 46.8, 21.6, 'mouthmcopy'],

  // plates
  [-104.2, -70, 209.9, 119.2, 'cornplate'],
  [-50.6, -28.7, 73.1, 44.9, 'fishcoockie'],
  [-31.5, -47, 70, 61, 'penguincoockie'],
  [-20.5, -23.8, 58.6, 41.7, 'tigercoockie'],
  [-94.2, -79.4, 190.1, 153.7, 'cookiescopy'],
  [-25.1, -14.4, 49.8, 28.5, 'fishcoockiecopy'],
  [12.8, -49.2, 50, 34.3, 'insidetoy_01'],
  [-70.4, -33.3, 140.7, 65.1, 'clayp21'],
  [-8.8, -5.3, 17.7, 10.3, 'Gclay'],
  [-2.1, -2, 4.2, 4.2, 'fwe'],

  // rilou-side
  [
    -149.4,
    -209.2,
    291,
    460.1,
    'Babystnd34normalid',
    'Babystnd34watchID',
    'Babystnd34tenseID',
    'Babystnd34sobingID',
    'Babystnd34laughID',
  ],
  [-149.5, -209.2, 291.1, 459.9, 'Babystnd34clap'],
  [-26.4, -42.6, 53.8, 68, 'Eyebkink001', 'Eyebkink001_wellcome01', 'Eyebkink00111', 'Eyebkink001_01', 'Eyebkinkwatch'],
  [-34.7, -42.2, 62.2, 68.2, 'Eyeblink002', 'Eyeblink002welcome', 'Eyeblink00211', 'Eyeblink002_01', 'Eyeblinkwacth1'],
  [-26.4, -42.7, 53.8, 68.2, 'Eyebkinkwatchtense'],
  [-13, -9.7, 31, 23, 'leaps34'],
  [-13, -9.5, 31, 23, 'leaps34lipsync'],
  [-11.2, -13.1, 22.2, 26.4, 'bpaw_1'],
  [-10.7, -25.9, 21.6, 50.7, 'bhand_1'],

  // room
  [-54.3, -166.9, 961.5, 265.2, 'Symbol27_1'],
  [-471.2, -219.1, 959.7, 264.7, 'table1'],
  [-1.8, -2.5, 98.6, 117.3, 'NEWSMALLTABLE'],
  [-43.6, -153.8, 91.5, 310, 'door01'],

  // toys
  [-773.3, -80, 1713.2, 173.4, 'animal1'],
  [-538.6, -47, 1111.1, 160.9, 'animal1copy'],
  [-12.7, -27.8, 28.8, 43, 'hen'],
  [-16.3, -21.2, 32.7, 42.4, 'gfge'],
  [-15.5, -21.2, 31.6, 43.3, 'monkey01copy2'],

  // vivo
  [-99.2, -96.6, 208.7, 185.9, 'cattablewatch'],
  [-40.9, -20.2, 82.1, 42.8, 'mirseleye', 'cateyecopy', 'cateyewatch'],
  [-40.9, -20.4, 82.1, 42.9, 'cateyeangry'],
]);
