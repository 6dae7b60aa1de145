/*
 * Describes the winning screen with its play-again button and the link bar, and lists the party
 * and park clips that belong to it.
 */
import type { ClipNames } from '../index.ts';
import { linkButtons } from '../shared/link-bar.ts';

/**
 * BtnPlayAgain is Symbol116_1, which the buttons table registers. The two long names ending in
 * "copy" are keys separate from the trip's similar ones, so the ending matters.
 */
export const win = {
  Elephant_puttrunkup_0youwincopy: {},
  giraffeneckani_makesound_step3copy: {},
  partyBalloon: {},
  partyBalloons: {},
  partyConfetti: {},
  partyConfettiNear: {},
  partyFlags: {},
  partyHat: {},
  partyMonkey: {},
  partyPaper: {},
  partyRilou: {},
  partyTeacher: {},
  partyTitle: {},
  Symbol88copy: {},
  winGate: {},
  winPark: {},
  YouWinScreen: {
    children: {
      ...linkButtons,
      BtnPlayAgain: 'Symbol116_1',
    },
  },
} as const satisfies ClipNames;
