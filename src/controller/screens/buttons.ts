import type { Clip } from '../../stage/clip.ts';
import { makeInert, pressButton } from '../clips.ts';
import type { Context, Destination } from '../context.ts';

/** A button that leads away. The first press on one is the last: nothing else on the screen answers any more. */
export function leaveBy(context: Context, button: Clip, screen: Clip, act: () => void): void {
  makeInert(screen);
  context.page.playSound('clickSound');
  pressButton(context, button, act);
}

const destinations: Readonly<Record<string, Destination>> = {
  BtnPlay: 'levelInstruction',
  BtnInstruction: 'howToPlay',
  BtnCredit: 'credits',
  BtnBack: 'welcome',
  BtnStart: 'level',
};

/** A click on a screen. Says whether it was on a button that only leads to another screen. */
export function followButton(context: Context, target: Clip): boolean {
  const destination = destinations[target.name];
  if (destination) leaveBy(context, target, context.state.currentScreen as Clip, () => context.navigate(destination));
  return destination !== undefined;
}
