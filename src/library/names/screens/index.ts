import { buttons } from './buttons.ts';
import { credits } from './credits.ts';
import { howToPlay } from './how-to-play.ts';
import { instructions } from './instructions.ts';
import { levelUp } from './level-up.ts';
import { welcome } from './welcome.ts';
import { win } from './win.ts';

/** The clips of the screens between the levels. */
export const screens = {
  ...buttons,
  ...credits,
  ...howToPlay,
  ...instructions,
  ...levelUp,
  ...welcome,
  ...win,
};
