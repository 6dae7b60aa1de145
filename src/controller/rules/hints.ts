import type { ClipName } from '../../library/names.ts';
import type { Letter } from '../../library/state.ts';
import type { Clip } from '../../stage/clip.ts';
import type { Action, Context, HandPlace, Hint, LevelContext } from '../context.ts';
import { bubbleOf, letters } from './characters.ts';

const bubbleDelay = 10;

/** What a character waits for now. */
export function actionOf({ state, rules }: Context, letter: Letter): Action | undefined {
  return rules?.actions?.[state[`nextAction${letter}`]];
}

/** Sends the hint hand to a place, or away. Not every level has one. */
export function pointHand({ state }: Context, place: HandPlace = 0): void {
  const hand = state.currentStep?.find('hand') as Clip | undefined;
  hand?.goTo(typeof place === 'function' ? place() : place);
}

/** From now on the character waits for the action, and soon its bubble shows it. */
export function showHint<Level extends ClipName, Unpictured extends string, Who extends Letter>(
  context: LevelContext<Level, Unpictured>,
  letter: Who,
  hint: NoInfer<Hint<Level, Who>>,
): void {
  const { state }: Context = context;
  state[`nextAction${letter}`] = hint;
  showNextHint(context, letter);
}

/** The same for the next action that the character has been given before. */
export function showNextHint({ state }: Context, letter: Letter): void {
  state[`isWaiting${letter}`] = true;
  state[`waitingTime${letter}`] = 0;
  state[`showBubble${letter}`] = true;
}

/** The character no longer waits. What it waited for stays known until something else follows. */
export function resetHint(context: Context, letter: Letter): void {
  const { state } = context;
  if (letter === 'H') state.normalWatch = false;
  state[`isWaiting${letter}`] = false;
  state[`waitingTime${letter}`] = 0;
  state[`showBubble${letter}`] = false;
  state[`canAct${letter}`] = false;
  pointHand(context);
  closeBubble(context, letter);
}

/** For the rules the bubble is closed at once; what was seen of it shrinks back into its last puff and fades. */
export function closeBubble(context: Context, letter: Letter): void {
  const bubble = bubbleOf(context, letter);
  if (!bubble?.currentFrame) return;
  const hint = bubble.child('hint');
  const { scaleX, scaleY, alpha } = hint;
  bubble.goTo(0);
  Object.assign(hint, { scaleX, scaleY, alpha });
  context.stage.tweens.start(hint).to({ scaleX: scaleX / 5, scaleY: scaleY / 5, alpha: 0 }, 200);
}

/** Opens the bubbles that are due. A hint that was taken back keeps its count: the next one comes that much sooner. */
export function openBubbles(context: Context): void {
  const { state } = context;
  for (const letter of letters) {
    const bubble = bubbleOf(context, letter);
    if (!bubble || !state[`showBubble${letter}`] || bubble.currentFrame > 0) continue;
    if (state[`bubbleCnt${letter}`] === bubbleDelay) {
      bubble.child('hint').goTo(state[`nextAction${letter}`]);
      bubble.playFrom(1);
      state[`showBubble${letter}`] = false;
      state[`bubbleCnt${letter}`] = 0;
    }
    state[`bubbleCnt${letter}`]++;
  }
}

/** The hint is open: the player can do what it asks for. */
export function actHint(context: Context, letter: Letter): void {
  const action = actionOf(context, letter);
  if (!action) return;
  context.state[`canAct${letter}`] = true;
  if (action.showPress !== undefined) pointHand(context, action.showPress);
  action.asked?.();
}
