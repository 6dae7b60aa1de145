import type { Chapter } from '../library/sounds.ts';
import { levels } from './levels.ts';
import { screens } from './screens.ts';

/** Every screen and level that the game can show, by its clip: its chapter, and the clips from which all that it shows is reached. */
export const contents: readonly { name: string; chapter: Chapter; roots: readonly string[] }[] = [
  ...Object.values(screens).map(({ clip, chapter }) => ({ name: clip, chapter, roots: [clip] })),
  ...Object.values(levels).map(({ clip, chapter, creates = [] }) => ({ name: clip, chapter, roots: [clip, ...creates] })),
];
