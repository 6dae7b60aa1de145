import { buttons } from './effects/buttons.ts';
import { classroom } from './effects/class.ts';
import { farm } from './effects/farm.ts';
import { home } from './effects/home.ts';
import { small } from './effects/small.ts';
import { trip } from './effects/trip.ts';
import { wild } from './effects/wild.ts';
import { ingameSound1 } from './music/ingameSound1.ts';
import { ingameSound2 } from './music/ingameSound2.ts';
import { ingameSound3 } from './music/ingameSound3.ts';
import { ingameSound21 } from './music/ingameSound21.ts';
import { levelupSound } from './music/levelupSound.ts';
import { welcomeSound } from './music/welcomeSound.ts';
import { winSound } from './music/winSound.ts';
import type { Recipes } from './recipe.ts';
import { lines } from './tables.ts';
import { spoken } from './voices/spoken.ts';
import { wordless } from './voices/wordless.ts';

/** How each sound is made, before it is trimmed, normalized and encoded. */
export const recipes: Recipes = {
  welcomeSound,
  winSound,
  ingameSound1,
  ingameSound2,
  ingameSound21,
  ingameSound3,
  levelupSound,
  ...Object.fromEntries(lines.map((line) => [line.id, () => spoken(line)])),
  ...wordless,
  ...buttons,
  ...home,
  ...classroom,
  ...trip,
  ...farm,
  ...wild,
  ...small,
};
