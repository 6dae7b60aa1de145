/** The pointer on the cards of a quiz. A card counts where it draws a pixel, and only while the child waits for an answer. */
import type { Clip } from '../../../stage/clip.ts';
import type { Point } from '../../../stage/transform.ts';
import { pressButton } from '../../clips.ts';
import type { Context } from '../../context.ts';
import { playEffect, stopEffects } from '../../sounds.ts';

/** The five cards of a level or pop-up. */
export const cardsOf = (holder: Clip): Clip[] => [1, 2, 3, 4, 5].map((number) => holder.child(`option${number}`));

/** What a card or the drag object shows. */
export const labelOf = (card: Clip): string => card.child('innerMC').currentLabel ?? '';

/** The card that the player may take at a point. */
export function cardAt({ state }: Context, cards: readonly Clip[], point: Point): Clip | undefined {
  if (!state.canPick || state.currentChar?.currentLabel !== 'normal') return undefined;
  // a pulse begins by shrinking: its card's panel at rest still counts, or the card would slip from under the mouse
  return cards.find((card) => card.isInSight && (card.isAt(point) || card.child('innerMC').isAt(point)));
}

/** One card at most is lit: it pulses once, and the one before goes out. */
export function highlight(context: Context, card: Clip | undefined): void {
  const { state, stage, page } = context;
  if (page.isMobile || card === state.cBtn) return;
  state.cBtn?.goTo(0);
  state.cBtn = card;
  stopEffects(context, 'highlight');
  if (card) {
    card.goTo(1);
    card.child('innerMC2').playFrom(1);
    playEffect(context, 'highlight');
  }
  // a press may come before the next tick, and must find the card's new panel
  stage.settle();
}

/** No other card counts from now on. Under a finger this one gives way before it is judged; under the mouse it has pulsed already. */
export function pressCard(context: Context, card: Clip, judge: () => void): void {
  context.state.canPick = false;
  highlight(context, undefined);
  if (context.page.isMobile) pressButton(context, card, judge);
  else judge();
}
