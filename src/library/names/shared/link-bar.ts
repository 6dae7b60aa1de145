/*
 * Keeps the link bar in two tables: one says which clip stands behind each button's name, for
 * screens to spread into their children, and the other registers those clips.
 */
import type { ClipNames } from '../index.ts';

/** The link bar's buttons: children of every screen and level. */
export const linkButtons = {
  BtnFacebook: 'Symbol30copy5',
  BtnYouTube: 'Symbol9copy6',
  BtnZTQ: 'Symbol1copy4',
  moreBtn: 'moreGamescopy3',
  fullScreenBtn: 'Symbol19copy6',
} as const;

/**
 * Each value of `linkButtons` must be a key here: fullScreenBtn, for example, leads to
 * Symbol19copy6, which in turn holds MC_FullScreen1 and MC_FullScreen2.
 */
export const linkBar = {
  MC_FullScreen1: {},
  MC_FullScreen2: {},
  Mc_logoTotal_Linkcopy: {},
  mcParticleInternal_linknwcopy2: {},
  moreGamescopy3: {},
  Symbol1copy4: {},
  Symbol9copy6: {},
  Symbol19copy6: { children: { fullScreen1: 'MC_FullScreen1', fullScreen2: 'MC_FullScreen2' } },
  Symbol30copy5: {},
} as const satisfies ClipNames;
