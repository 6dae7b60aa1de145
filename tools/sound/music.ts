/*
 * Gathers the music pieces in one table from id to async function; nothing is rendered until an
 * entry is called, and a new piece needs both an import and an entry.
 */
import { ingameSound1 } from './music/ingameSound1.ts';
import { ingameSound2 } from './music/ingameSound2.ts';
import { ingameSound3 } from './music/ingameSound3.ts';
import { ingameSound21 } from './music/ingameSound21.ts';
import { levelupSound } from './music/levelupSound.ts';
import { welcomeSound } from './music/welcomeSound.ts';
import { winSound } from './music/winSound.ts';
import type { Sound } from './workshop/index.ts';

export const recipes: Record<string, () => Promise<Sound>> = {
  welcomeSound,
  winSound,
  ingameSound1,
  ingameSound2,
  ingameSound21,
  ingameSound3,
  levelupSound,
};
