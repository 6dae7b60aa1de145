/** A wrong answer: Liam takes it lightly, and offers the cards again. */
import { part, poses, rest } from '../../../library/index.ts';
import { lifted, mirrored, palm } from '../../cast/liam/arms.ts';
import { eyes, lips, mouth } from '../../cast/liam/head.ts';
import { shaking, shakingHead } from '../../cast/liam/head-shake.ts';
import { acts, hand, stance } from '../../cast/liam/standing.ts';
import { voices } from '../../shared/voices.ts';
import { reply } from '../child/lines.ts';
import { sorryMouth, speakingMouth } from './face.ts';
import { captioned } from './figure.ts';

poses('Boy_pam_Rcopy', 9, { 0: part('_303', -10.5, -21.4, { scale: 0.27 }) });
poses('Boy_pam_Lcopy', 10, { 1: part('_212', -12, -21, { scale: 0.3 }) });
poses('Mc_boy1lipcopy', 10, { 8: lips.round });

const { noLiamSound, wrongLSound } = voices.liamInQuiz;

const lowered = hand(-40, 32, -122, 1.05);

/** "No": he shakes his head, a little sorry, and his hands stay low. Then he smiles, and shows the cards. */
const no = acts({
  eyes: { 0: eyes('liamKindEyes'), 24: eyes('liamEagerEyes') },
  mouth: {
    0: sorryMouth(),
    5: speakingMouth(),
    8: part('Mc_boy1lipcopy', 0, 0, { pose: 8 }),
    [5 + noLiamSound.length]: sorryMouth(),
    23: mouth('calm'),
  },
  gaze: shaking(7),
  face: {
    4: { x: 10, turn: 3 },
    9: { x: 0, turn: -4 },
    14: { x: 10, turn: 3 },
    19: { x: 0, turn: -4 },
    25: { x: 5, turn: 4 },
    30: rest,
  },
  body: { 5: stance(0.5, 0.975), 17: stance(0, 0.98), 24: stance(-1, 1.015), 30: rest },
  left: {
    keys: { 6: lowered, 17: lowered, 23: hand(-45, 14, -80, 1.1), 25: hand(-45, 14, -84, 1.1), 30: rest },
    tucked: true,
    shows: lifted(part('Boy_pam_Lcopy', 0, 0, { pose: 1 }), 3, 28),
    arm: ['Boy_arm1copy', 'Boy_handcopy2'],
  },
  right: {
    keys: { ...mirrored({ 6: lowered, 19: lowered }), 28: rest },
    tucked: true,
    shows: lifted(part('Boy_pam_Rcopy', 0, 0, { pose: 0 }), 3, 25),
    arm: ['Boy_armlcopy', 'Boy_handlcopy'],
  },
});

reply('Mc_Liamnomalset_1', {
  frames: 31,
  says: ['noLiamSound', 5],
  layers: [
    captioned('no', [0, 5, 25, 29]),
    { ...no, face: shakingHead(no.face, { ear: 'fe_1', face: 'ffdfd_1', nose: 'fdee_1', hair: 'cdfdf' }) },
  ],
});

const shrugging = { 27: hand(-46, 4, -76, 1.15), 33: hand(-47, 8, -86, 1.15) };
const shoulders = { 6: [0, 0], 13: [0, -3], 20: [0, 0], 27: [0, -8], 32: [0, -6], 39: [0, 0] } as const;
const palmUp = { shoulder: shoulders, tucked: true };

/** "Uh-oh": he sees the card, claps his hands to his cheeks, and shrugs it off with a kind smile. */
const uhOh = acts({
  eyes: { 0: eyes('liamSidewaysEyes'), 11: eyes('liamKindEyes'), 29: eyes('liamEagerEyes') },
  mouth: { 0: sorryMouth(), 12: speakingMouth(), [12 + wrongLSound.length]: sorryMouth(), 34: mouth('calm') },
  gaze: { 6: [-2.5, 0], 13: [1.5, -1], 32: [1.5, 0], 40: [0, 0] },
  face: { 6: { turn: -3 }, 13: { y: -18, turn: 0 }, 20: { y: -16, turn: 1 }, 29: { y: -15, turn: 9 }, 40: rest },
  body: { 6: stance(-2, 0.985), 13: stance(0, 1.035), 19: stance(1, 0.955), 27: stance(1.5, 1.015), 40: rest },
  left: {
    ...palmUp,
    keys: { 6: hand(-40, 18, -70), 12: hand(-27, -18, -20, 1.1), 21: hand(-27, -16, -20, 1.1), ...shrugging, 40: rest },
    shows: lifted(palm('spread'), 4, 38),
  },
  right: {
    ...palmUp,
    keys: {
      ...mirrored({ 6: hand(-40, 18, -70), 12: hand(-31, -17, -26, 1.1), 21: hand(-31, -15, -26, 1.1), ...shrugging }),
      40: rest,
    },
    shows: lifted(palm('spread'), 4, 38),
  },
});

reply('Mc_Liamwrong_01', {
  frames: 41,
  says: ['wrongLSound', 12],
  layers: [captioned('wrong', [0, 10, 35, 39]), uhOh],
});
