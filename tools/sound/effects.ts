/*
 * Merges seven tables of recipes into one, from a sound's name to the function that makes it; of
 * equal names the last spread wins.
 */
import { buttons } from './effects/buttons.ts';
import { classroom } from './effects/class.ts';
import { farm } from './effects/farm.ts';
import { home } from './effects/home.ts';
import { small } from './effects/small.ts';
import { trip } from './effects/trip.ts';
import { wild } from './effects/wild.ts';
import type { Sound } from './workshop/index.ts';

export const recipes: Record<string, () => Promise<Sound>> = {
  ...buttons,
  ...home,
  ...classroom,
  ...trip,
  ...farm,
  ...wild,
  ...small,
};
