/*
 * Describes the panel over a finished level as a chain of nested clips: the panel holds a button
 * group, and that group holds the lock on the next button.
 */
import type { ClipNames } from '../index.ts';

/**
 * The padlock is reached through Levelup, mc, lockMC, then padlock. Each stage of the lock has its
 * own label words: Symbol113_1 uses "locked" and "unlocked", MC_Lock_Nextcopy "lock" and "unlock",
 * the padlock "shut", "opens" and "gone". They can't be swapped.
 */
export const levelUp = {
  Levelup: { children: { mc: 'Symbol62_2', alphaPatch: 'Symbol35bhhg' } },
  levelUpRilou: {},
  MC_Lock_Nextcopy: { labels: ['lock', 'unlock'], children: { padlock: 'padlock' } },
  padlock: { labels: ['shut', 'opens', 'gone'] },
  rewardRays: {},
  rewardRayWheel: {},
  rewardStar: {},
  rewardStars: {},
  rewardTwinkle: {},
  rilouWithTurtle: {},
  Symbol35bhhg: {},
  Symbol62_2: {
    children: { BtnHome: 'Symbol115_1', BtnReplay: 'Symbol114_1', BtnNext: 'Symbol113_1', lockMC: 'MC_Lock_Nextcopy' },
  },
} as const satisfies ClipNames;
