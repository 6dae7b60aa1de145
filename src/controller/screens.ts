/** The one table of the screens between the levels: the game and the asset packs read it. */
import type { Destination, Screen } from './context.ts';
import { levelAfter, onDown_LevelUp, showLevelup } from './screens/level-up.ts';
import { createLevelInstruction } from './screens/pages.ts';
import { createWelcome, onDown_Welcome } from './screens/welcome.ts';
import { createWinScreen, onDown_Win } from './screens/win.ts';

/**
 * The key type takes in every destination but 'level', so a new destination doesn't compile until
 * it has its entry here. What leadsTo gives is worked out at each call, because it can depend on
 * the state.
 */
export const screens: Readonly<Record<Exclude<Destination, 'level'>, Screen>> = {
  welcome: {
    clip: 'Welcome',
    chapter: 'welcome',
    show: createWelcome,
    buttons: { BtnPlay: 'levelInstruction', BtnInstruction: 'howToPlay', BtnCredit: 'credits' },
    onDown: onDown_Welcome,
    // Looks two screens ahead: BtnPlay opens the level's page, and BtnStart there leads on to the
    // level.
    leadsTo: () => ['levelInstruction', 'level'],
  },
  levelInstruction: {
    clip: 'LevelInstruction',
    chapter: 'between',
    show: createLevelInstruction,
    buttons: { BtnStart: 'level' },
    leadsTo: () => ['level'],
  },
  howToPlay: {
    clip: 'InstructionScreen',
    chapter: 'extras',
    buttons: { BtnBack: 'welcome' },
    leadsTo: () => ['welcome'],
  },
  credits: {
    clip: 'CreditScreen',
    chapter: 'extras',
    buttons: { BtnBack: 'welcome' },
    leadsTo: () => ['welcome'],
  },
  levelUp: {
    clip: 'Levelup',
    chapter: 'extras',
    show: showLevelup,
    onDown: onDown_LevelUp,
    // Holds while the finished level is still the current one, since BtnNext moves currentLevel
    // on. After level 1 a page follows; after the last level it is 'win'.
    leadsTo: ({ state, levels }) => [levelAfter(levels, state.currentLevel) ? 'levelInstruction' : 'win', 'welcome'],
  },
  win: {
    clip: 'YouWinScreen',
    chapter: 'trip',
    show: createWinScreen,
    onDown: onDown_Win,
    leadsTo: () => ['welcome'],
  },
};
