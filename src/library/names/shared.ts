import type { ClipNames } from './index.ts';

/** The link bar's buttons: children of every screen and level. */
export const linkButtons = {
  BtnFacebook: 'Symbol30copy5',
  BtnYouTube: 'Symbol9copy6',
  BtnZTQ: 'Symbol1copy4',
  moreBtn: 'moreGamescopy3',
  fullScreenBtn: 'Symbol19copy6',
} as const;

/** Clips that several scenes place: faces, hands, hints. */
export const shared = {
  Star11_1: {},
  sobingdrop: {},
  lipsf: {},
  lipsf_1: {},
  j_lip_sad: {},
  j_lip_sad_1: {},
  fish_001: {},
  Symbol62_1: {},
  Tween25: {},
  mc_farmanimals_sheep_dragobjectstep2: {},
  mc_farmanimals_cowdragobjectstep2: {},
  drag_object_2nd_stepcopy2: {},
  optiondragobjectforrilou: {},
  optiondragobjectforliam: {},
  optiondragobjectforjasmine: {},
  handwww: {},
  c_finger: {},
  Babymouth01_1: {},
  Rilou1Eyefrontblink: {},
  rilouLaughingEyes: {},
  rilouBuns: {},
  leaps34_1: {},
  leaps34lipsync_1: {},
  Eyebkink002: {},
  Eyeblink002_1: {},
  Eyebkink001_1: {},
  Symbol160: {},
  Symbol161: {},
  Symbol165: {},
  bpaw: {},
  bhand: {},
  handCursor11: {},
  tran_anime: {},
  hitForSoundBnMusiccopy_1: {},
} as const satisfies ClipNames;
