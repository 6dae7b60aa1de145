import { bubbles } from './bubbles.ts';
import { hands } from './hands.ts';
import { linkBar } from './link-bar.ts';
import { parts } from './parts.ts';

/** What every scene may place: hands, bubbles, the link bar. */
export const shared = {
  ...bubbles,
  ...hands,
  ...linkBar,
  ...parts,
};
