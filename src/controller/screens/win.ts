/*
 * Shows the closing screen with its music and laughter, and leads back to Welcome by Play Again.
 */
import type { Clip } from '../../stage/clip.ts';
import { eases } from '../../stage/tweens.ts';
import { makeClickable, makeInert } from '../clips.ts';
import type { Context } from '../context.ts';
import { playEffect, playMusic, stopLoopSFX } from '../sounds.ts';
import { switchScreen } from './switch.ts';

export function createWinScreen(context: Context): void {
  stopLoopSFX(context);
  playMusic(context, 'winSound');
  playEffect(context, 'laugh');
  const again = switchScreen(context, 'YouWinScreen').child('BtnPlayAgain');
  // Read before the button is moved off the right edge, since the slide must end here. It stays
  // inert until then, so it can't be pressed on its way.
  const playAgainX = again.x;
  again.x = 1000;
  makeInert(again);
  context.stage.tweens
    .start(again)
    .wait(1500)
    .call(() => playEffect(context, 'appear'))
    .to({ x: playAgainX }, 300, eases.sineOut)
    .call(() => makeClickable(again));
}

export function onDown_Win({ page, navigate }: Context, target: Clip): void {
  if (target.name !== 'BtnPlayAgain') return;
  page.playAd('interstitial', 'welcome');
  page.playSound('clickSound');
  navigate('welcome');
}
