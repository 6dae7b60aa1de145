import type { Actor, ClipName } from '../../library/names.ts';
import { buildSymbol, type Clip } from '../../stage/clip.ts';
import { clipCalls } from '../clip-calls.ts';
import { makeInert, pressButton } from '../clips.ts';
import type { Context } from '../context.ts';

/** The link bar's buttons, which every screen and level has. */
export const linkNames: ReadonlySet<string> = new Set(['BtnFacebook', 'BtnYouTube', 'BtnZTQ', 'moreBtn', 'fullScreenBtn']);

/** A button that leads away. The first press on one is the last: nothing else on the screen answers any more. */
export function leaveBy(context: Context, button: Clip, screen: Clip, act: () => void): void {
  makeInert(screen);
  context.page.playSound('clickSound');
  pressButton(context, button, act);
}

/** Takes off what is shown, ends what moves there, and builds the screen or level clip in its place. */
export function switchScreen<Name extends ClipName>(context: Context, name: Name): Actor<Name> {
  const { state, stage, page } = context;
  const { currentScreen, levelUp } = state;
  if (currentScreen) stage.root.remove(currentScreen);
  if (levelUp) stage.root.remove(levelUp);
  state.levelUp = undefined;
  state.currentStep = undefined;
  state.setting_open = false;
  stage.tweens.stopAll();
  stage.world.game = clipCalls(context);
  const screen = buildSymbol(stage.world, name) as Clip;
  state.currentScreen = screen;
  stage.root.add(screen);
  page.allBtnName(screen);
  page.toogleFullScreenBtn(screen);
  return screen as Actor<Name>;
}
