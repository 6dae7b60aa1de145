import type { Clip } from '../../stage/clip.ts';
import { eases } from '../../stage/tweens.ts';
import { makeInert } from '../clips.ts';
import type { Context, Destination } from '../context.ts';

/** A button gives way under the finger and comes back; then it acts. */
export function pressButton({ stage }: Context, button: Clip, act: () => void = () => {}): void {
  stage.tweens.start(button).to({ scaleX: 0.9, scaleY: 0.9 }, 100).to({ scaleX: 1, scaleY: 1 }, 100, eases.backOut).call(act);
}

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
