import type { Letter } from '../library/names/state.ts';
import { buildSymbol, type Clip } from '../stage/clip.ts';
import { bubbleOf, current, letters } from './characters.ts';
import type { Action, Play } from './play.ts';
import { inLevel, middleOf, thingsAt } from './things.ts';

const bubbleDelay = 10;
/** ticks of waiting in vain; a press in vain counts for many */
const helpAfter = 192;
const pressInVain = 48;
/** the helping hand's fingertip, in its own coordinates */
const fingertip = { x: 38, y: -7.6 };
/** how far below the middle of somebody it taps, in heights, to leave the face free */
const belowTheFace = 0.25;
/** a hand that taps lower than this comes from above, or the picture's edge would cut it off */
const lowest = 400;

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
  const { currentStep, helper } = play.state;
  if (helper) currentStep?.remove(helper);
  play.state.helper = undefined;
  play.state.idle = 0;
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

/** Where the next press should go. */
function wanted(play: Play): Clip | undefined {
  const carried = carriedFor(play);
  if (carried) return thingsAt(play, carried.onto)[0];
  const letter = letters.find((one) => play.state[`canAct${one}`]);
  return letter && thingsAt(play, actionOf(play, letter)?.press)[0];
}

function handTaps({ state }: Play): boolean {
  return Boolean(state.helper ?? (state.currentStep?.find('hand') as Clip | undefined)?.currentLabel);
}

/** Whoever hasn't found out what to do after eight seconds is called, and a hand taps on it. */
export function helpAlong(play: Play, ticks = 1): void {
  const { state, stage, page } = play;
  const thing = wanted(play);
  if (!thing) return;
  const sinceCall = state.idle % helpAfter;
  state.idle += ticks;
  if (sinceCall + ticks < helpAfter) return;
  page.playSound('iconAppear1Sound');
  if (handTaps(play)) return;
  const isSomebody = thing.instanceName === 'hit' || letters.some((letter) => current(state, letter) === thing);
  const point = middleOf(thing, isSomebody ? belowTheFace : 0) ?? thing.toStage({ x: 0, y: 0 });
  const helper = buildSymbol(stage.world, 'handCursor11') as Clip;
  helper.scaleY = point.y > lowest ? -1 : 1;
  helper.x = point.x - fingertip.x;
  helper.y = point.y - helper.scaleY * fingertip.y;
  state.currentStep?.add(helper);
  state.helper = helper;
}

/** Whoever presses about without success needs help sooner. */
export function pressedInVain(play: Play): void {
  if (!handTaps(play)) helpAlong(play, pressInVain);
}
