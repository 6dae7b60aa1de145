/** The pointer on the cards of a quiz. A card counts where it draws a pixel, and only while the child waits for an answer. */
import type { Clip } from '../../../stage/clip.ts';
import type { PointerReport } from '../../../stage/stage.ts';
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

/** In ticks after a card was taken: until then, a click on its place is the second half of a slow double click. */
const secondClick = 24;

/**
 * Whether a press is meant for the card that is carried already. A finger finds it where it was left; with a mouse, which carries
 * it along, it is a second click on the place that it came from.
 */
export const takesAgain = ({ state }: Context, card: Clip, { point, byFinger }: PointerReport): boolean =>
  byFinger ? Boolean(state.dragObject?.isAt(point)) : state.dragTime < secondClick && card.isAt(point);

/** Where a press began, and when, in ticks since the card was taken. */
export interface PressStart {
  point: Point;
  time: number;
}

/** In ticks, and in the stage's units: a hand that stays for longer rests there, and one that slides farther carries. */
const [longestTap, widestTap] = [24, 20];

/** Whether a press that ends now at a point was a tap. */
export const isTap = ({ state }: Context, { point: { x, y }, time }: PressStart, end: Point): boolean =>
  Math.hypot(end.x - x, end.y - y) < widestTap && state.dragTime - time < longestTap;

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
  if (context.page.isMobile) pressButton(context, card, () => card.onStage && judge());
  else judge();
}
