import type { Letter } from '../library/names/state.ts';
import { bubbleOf, letters } from './characters.ts';
import type { Action, Play } from './play.ts';
import { inLevel } from './things.ts';

const bubbleDelay = 10;

/** A next action begins with the letter of the character who waits for it. */
export function letterOf(action: string): Letter {
  return (action[0] as string).toUpperCase() as Letter;
}

/** What a character waits for now. */
export function actionOf({ state, levels }: Play, letter: Letter): Action | undefined {
  return levels[state.currentLevel]?.actions[state[`nextAction${letter}`]];
}

/** What is carried was taken for this. */
export function carriedFor({ state, levels }: Play): Action | undefined {
  return state.dragObject && levels[state.currentLevel]?.actions[state.dragAction];
}

/** Sends the hint hand to a label, or away. */
export function pointHand(play: Play, label: string | 0 = 0): void {
  inLevel(play, 'hand').goTo(label);
}

/** From now on the character waits for the action, and soon its bubble shows it. */
export function showHint({ state }: Play, action: string): void {
  const letter = letterOf(action);
  state[`isWaiting${letter}`] = true;
  state[`waitingTime${letter}`] = 0;
  state[`nextAction${letter}`] = action;
  state[`showBubble${letter}`] = true;
}

/** The character no longer waits. What it waited for stays known until something else follows. */
export function resetHint(play: Play, letter: Letter): void {
  const { state } = play;
  if (letter === 'H') state.normalWatch = false;
  state[`isWaiting${letter}`] = false;
  state[`waitingTime${letter}`] = 0;
  state[`loopCnt${letter}`] = 0;
  state[`showBubble${letter}`] = false;
  state[`canAct${letter}`] = false;
  pointHand(play);
  bubbleOf(play, letter)?.goTo(0);
}

/** Opens the bubbles that are due. A hint that was taken back keeps its count: the next one comes that much sooner. */
export function openBubbles(play: Play): void {
  const { state } = play;
  for (const letter of letters) {
    const bubble = bubbleOf(play, letter);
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

/** The hint is understood: the player can do what it asks for. */
export function actHint(play: Play, letter: Letter): void {
  const action = actionOf(play, letter);
  if (!action) return;
  play.state[`canAct${letter}`] = true;
  if (!play.state.dragObject) pointHand(play, action.showPress);
  action.asked?.();
}
