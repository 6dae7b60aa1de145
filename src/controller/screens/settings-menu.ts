/*
 * Slides the settings menu of Welcome open and shut, and switches the sound. Whether the menu is
 * open, its latest slide and the sound choice live in the shared state.
 */
import type { Actor } from '../../library/names.ts';
import type { Clip } from '../../stage/clip.ts';
import { eases } from '../../stage/tweens.ts';
import type { Context } from '../context.ts';

/** The buttons under the settings button, the nearest first. */
export function menuOf(welcome: Actor<'Welcome'>): readonly Clip[] {
  return [welcome.child('BtnCredit'), welcome.child('BtnInstruction'), welcome.child('BtnSound')];
}

/** in heights of the settings button, which is smaller than they are */
const menuSteps = [1.25, 2.44, 3.68] as const;

/**
 * Needs Welcome as the current screen. Buttons are shown before they slide out, but hidden only
 * after they have slid back.
 */
export function slideMenu({ state, stage }: Context, open: boolean): void {
  const welcome = state.currentScreen as Actor<'Welcome'>;
  const setting = welcome.child('BtnSetting');
  const { height } = setting.bounds();
  const menu = menuOf(welcome);
  const slides = menu.map((button, index) => {
    if (open) button.visible = true;
    const y = setting.y - (open ? (menuSteps[index] as number) * height : 0);
    return stage.tweens.start(button).to({ y }, 300, open ? eases.sineOut : eases.backIn);
  });
  // A menu reopened before it has shut stores a newer slide in menuSlide, so the old slide's end
  // no longer hides the buttons.
  const last = slides.at(-1);
  state.setting_open = open;
  state.menuSlide = last;
  last?.call(() => {
    if (!open && state.menuSlide === last) for (const button of menu) button.visible = false;
  });
}

/** Applies the sound setting, and shows it on its button. */
export function setSound({ state, page }: Context): void {
  // The page is silenced even on a screen without a sound button.
  page.silence('setting', !state.isSound);
  const button = state.currentScreen?.find('BtnSound') as Actor<'Symbol154copy'> | undefined;
  if (!button) return;
  button.child('s1').visible = state.isSound;
  button.child('s2').visible = !state.isSound;
}

export function toggleSound(context: Context): void {
  context.state.isSound = !context.state.isSound;
  setSound(context);
}
