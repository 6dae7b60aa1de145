/** A wrong answer: Liam takes it lightly, and offers the cards again. */
import { part, poses, rest } from '../../../library/index.ts';
import { lifted, mirrored, palm } from '../../cast/liam/arms.ts';
import { eyes, lips } from '../../cast/liam/head.ts';
import { shaking, shakingHead } from '../../cast/liam/head-shake.ts';
import { inTurn } from '../../shared/motions.ts';
import { reply } from '../child/lines.ts';
import { speakingMouth } from './face.ts';
import { acts, captioned, hand, stance } from './figure.ts';

poses('Boy_pam_Rcopy', 9, { 0: part('_303', -10.5, -21.4, { scale: 0.27 }) });
poses('Boy_pam_Lcopy', 10, { 1: part('_212', -12, -21, { scale: 0.3 }) });
poses('Mc_boy1lipcopy', 10, { 8: lips.round });

const noLips = speakingMouth();

/** "No": he shakes his head and waves it off with a smile, while his other hand shows the cards. */
const no = acts({
  eyes: eyes('liamKindEyes'),
  mouth: { 0: noLips, 8: part('Mc_boy1lipcopy', 0, 0, { pose: 8 }), 14: noLips },
  gaze: shaking(7),
  face: {
    4: { x: 7, turn: 3 },
    9: { x: 3, turn: -3 },
    14: { x: 7, turn: 3 },
    19: { x: 3, turn: -2 },
    25: { x: 5, turn: 4 },
    30: rest,
  },
  body: { 5: stance(1.5, 0.985), 14: stance(1), 22: stance(-2.5, 1.015), 30: rest },
  left: {
    keys: { 12: rest, 20: hand(-56, 12, -88, 1.15), 24: hand(-57, 12, -94, 1.15), 30: rest },
    shows: lifted(part('Boy_pam_Lcopy', 0, 0, { pose: 1 }), 15, 28),
    arm: ['Boy_arm1copy', 'Boy_handcopy2'],
  },
  right: {
    keys: {
      ...mirrored(inTurn(1, 4, 4, hand(-48, 2, -38, 1.2), hand(-38, 0, 6, 1.2))),
      22: { x: 48, y: 12, turn: 50, scale: 1.1 },
      30: rest,
    },
    tucked: true,
    shows: lifted(part('Boy_pam_Rcopy', 0, 0, { pose: 0 }), 2, 27),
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

/** "Uh-oh": he sees the card, claps his hands to his cheeks, and shrugs it off with a grin. */
const uhOh = acts({
  eyes: { 0: eyes('liamSidewaysEyes'), 11: eyes('liamKindEyes'), 26: eyes('liamLaughingEyes'), 35: eyes('Boy_eyenfront') },
  mouth: speakingMouth(),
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
