import type { Letter } from '../library/names/state.ts';
import type { Clip } from '../stage/clip.ts';
import { hushMood } from './moods.ts';
import type { Action, Play } from './play.ts';
import { letters } from './state.ts';
import { inLevel, makeClickable } from './things.ts';

const bubbleDelay = 10;

/** A next action begins with the letter of the character who waits for it. */
export function letterOf(action: string): Letter {
  return (action[0] as string).toUpperCase() as Letter;
}

/** What a character waits for now. */
export function actionOf({ state, levels }: Play, letter: Letter): Action | undefined {
  return levels[state.currentLevel]?.actions[state[`nextAction${letter}`]];
}

/** Not everybody who can wait is on every level. */
function bubbleOf({ state }: Play, letter: Letter): Clip | undefined {
  return state.currentStep?.find(`bubble${letter}`) as Clip | undefined;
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
  hushMood(play, letter);
  state[`isWaiting${letter}`] = false;
  state[`waitingTime${letter}`] = 0;
  state[`loopCnt${letter}`] = 0;
  state[`showBubble${letter}`] = false;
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

export function isOpen(play: Play, letter: Letter): boolean {
  return bubbleOf(play, letter)?.currentLabel === 'canAct';
}

/** The hint is understood: what it asks for can be pressed. */
export function actHint(play: Play, letter: Letter): void {
  const action = actionOf(play, letter);
  if (!action) return;
  if (action.asked) action.asked();
  else makeClickable(inLevel(play, action.press));
  if (action.showPress) pointHand(play, action.showPress);
}
