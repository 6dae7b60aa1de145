import type { Clip } from '../../stage/clip.ts';
import { eases } from '../../stage/tweens.ts';
import { makeClickable, makeDeaf, pressButton } from '../clips.ts';
import type { Context } from '../context.ts';
import { playMusic, stopLoopSFX } from '../sounds.ts';
import { resetGame } from '../state.ts';
import { menuOf, setSound, slideMenu, toggleSound } from './settings-menu.ts';
import { switchScreen } from './switch.ts';

/** Play pulses for as long as it is on show: it can be found without reading. */
function pulse({ stage }: Context, button: Clip): void {
  stage.tweens
    .start(button, { repeats: true })
    .to({ scaleX: 0.9, scaleY: 0.9 }, 700, eases.quadInOut)
    .to({ scaleX: 1, scaleY: 1 }, 700, eases.quadInOut);
}

export function createWelcome(context: Context): void {
  const { state, page } = context;
  page.showMouse();
  stopLoopSFX(context);
  resetGame(state);
  playMusic(context, 'welcomeSound');
  const welcome = switchScreen(context, 'Welcome');
  makeClickable(welcome.child('BtnPlay'), welcome.child('BtnSetting'), ...menuOf(welcome));
  // it lies where Play Again was
  makeDeaf(context, 1000, welcome.child('BtnSetting'));
  pulse(context, welcome.child('BtnPlay'));
  for (const hidden of menuOf(welcome)) hidden.visible = false;
  setSound(context);
  page.loadAd('rewardvideo', false);
}

/** A click that doesn't lead away: on the settings menu, or beside it. */
export function onDown_Welcome(context: Context, target: Clip): void {
  const { state, page } = context;
  if (target.name === 'BtnSound') pressButton(context, target, () => toggleSound(context));
  else if (target.name === 'BtnSetting') {
    page.playSound('clickSound');
    pressButton(context, target);
    slideMenu(context, !state.setting_open);
  } else if (state.setting_open) slideMenu(context, false);
}
