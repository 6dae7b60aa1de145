/** The one table of the screens between the levels: the game and the asset packs read it. */
import type { ClipName } from '../library/names.ts';
import type { Chapter } from '../library/sounds.ts';
import type { Clip } from '../stage/clip.ts';
import type { Context, Destination } from './context.ts';
import { levelAfter, onDown_LevelUp, showLevelup } from './screens/level-up.ts';
import { createCreditScreen, createInstruction, createLevelInstruction } from './screens/pages.ts';
import { createWelcome, onDown_Welcome } from './screens/welcome.ts';
import { createWinScreen, onDown_Win } from './screens/win.ts';

export interface Screen {
  clip: ClipName;
  /** the download that brings its clips, pictures and sounds */
  chapter: Chapter;
  show(context: Context): void;
  /** the buttons that only lead to another screen */
  buttons?: Readonly<Record<string, Destination>>;
  /** any other click */
  onDown?(context: Context, target: Clip): void;
  /** What may come next, the likeliest first: its pictures are decoded ahead. */
  leadsTo(context: Context): readonly Destination[];
}

export const screens: Readonly<Record<Exclude<Destination, 'level'>, Screen>> = {
  welcome: {
    clip: 'Welcome',
    chapter: 'welcome',
    show: createWelcome,
    buttons: { BtnPlay: 'levelInstruction', BtnInstruction: 'howToPlay', BtnCredit: 'credits' },
    onDown: onDown_Welcome,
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
    show: createInstruction,
    buttons: { BtnBack: 'welcome' },
    leadsTo: () => ['welcome'],
  },
  credits: {
    clip: 'CreditScreen',
    chapter: 'extras',
    show: createCreditScreen,
    buttons: { BtnBack: 'welcome' },
    leadsTo: () => ['welcome'],
  },
  levelUp: {
    clip: 'Levelup',
    chapter: 'extras',
    show: showLevelup,
    onDown: onDown_LevelUp,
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
