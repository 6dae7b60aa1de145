/*
 * Maps each spoken line and wordless voice to its recipe; on a shared id the wordless one wins.
 */
import { lines } from './tables.ts';
import { spoken } from './voices/spoken.ts';
import { wordless } from './voices/wordless.ts';
import type { Sound } from './workshop/index.ts';

export const recipes: Record<string, () => Promise<Sound>> = {
  ...Object.fromEntries(lines.map((line) => [line.id, () => spoken(line)])),
  ...wordless,
};
