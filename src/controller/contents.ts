import type { ClipName } from '../library/names.ts';
import type { Chapter } from '../library/sounds.ts';
import { levels } from './levels.ts';

const screens: { readonly [Name in ClipName]?: Chapter } = {
  Welcome: 'welcome',
  LevelInstruction: 'between',
  InstructionScreen: 'extras',
  CreditScreen: 'extras',
  Levelup: 'extras',
  YouWinScreen: 'trip',
};

/** Every screen and level that the game can show, by its clip: its chapter, and the clips from which all that it shows is reached. */
export const contents: readonly { name: string; chapter: Chapter; roots: readonly string[] }[] = [
  ...Object.entries(screens).map(([name, chapter]) => ({ name, chapter, roots: [name] })),
  ...Object.values(levels).map(({ clip, chapter, creates = [] }) => ({ name: clip, chapter, roots: [clip, ...creates] })),
];
