import type { Actor, ClipName } from '../../library/names.ts';
import { buildSymbol, type Clip } from '../../stage/clip.ts';
import type { Context } from '../context.ts';

/** The link bar's buttons, which every screen and level has, and the maker's link among the credits. */
export const linkNames: ReadonlySet<string> = new Set([
  'BtnFacebook',
  'BtnYouTube',
  'BtnZTQ',
  'moreBtn',
  'fullScreenBtn',
  'velmorURL',
]);

/** Takes off what is shown and builds the screen or level clip in its place. */
export function switchScreen<Name extends ClipName>(context: Context, name: Name): Actor<Name> {
  const { state, stage, page } = context;
  const { currentScreen, levelUp } = state;
  if (currentScreen) stage.root.remove(currentScreen);
  if (levelUp) stage.root.remove(levelUp);
  state.levelUp = undefined;
  state.currentStep = undefined;
  state.setting_open = false;
  context.rules = undefined;
  const screen = buildSymbol(stage.world, name) as Clip;
  state.currentScreen = screen;
  stage.root.add(screen);
  page.allBtnName(screen);
  page.toogleFullScreenBtn(screen);
  return screen as Actor<Name>;
}
