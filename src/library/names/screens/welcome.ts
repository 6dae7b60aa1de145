/*
 * Describes the welcome screen, whose children are its menu buttons and the link bar's, together
 * with the clips of its scenery and characters.
 */
import type { ClipNames } from '../index.ts';
import { linkButtons } from '../shared/link-bar.ts';

/**
 * The link buttons are spread in after BtnPlay. No name occurs in both sets, so the place of the
 * spread changes nothing, but a link button called BtnPlay would replace the one above it.
 */
export const welcome = {
  butterfly: {},
  butterflyFanning: {},
  butterflyWings: {},
  grippingHand: {},
  gytty: {},
  starring: {},
  starwin: {},
  Welcome: {
    children: {
      BtnPlay: 'Symbol151_1',
      ...linkButtons,
      BtnSetting: 'Symbol152_1',
      BtnInstruction: 'Symbol153_1',
      BtnCredit: 'Symbol154_1',
      BtnSound: 'Symbol154copy',
    },
  },
  welcomeButterfly: {},
  welcomeElephant: {},
  welcomeGiraffe: {},
  welcomeJas: {},
  welcomeJeep: {},
  welcomeMonkey: {},
  welcomePark: {},
  welcomeRilou: {},
} as const satisfies ClipNames;
