import type { Letter } from '../library/names/state.ts';
import type { Clip } from '../stage/clip.ts';
import type { Point } from '../stage/pose.ts';
import type { PointerReport } from '../stage/stage.ts';
import { actionOf, isOpen, letterOf, pointHand, resetHint } from './hints.ts';
import type { Action, Play } from './play.ts';
import { letters } from './state.ts';
import { inLevel, makeInert } from './things.ts';

/** Who is carried doesn't click like a thing, and leaves nobody behind who could wait. */
const characters: ReadonlySet<string> = new Set(['Dbaby', 'Dcat', 'Dteacher', 'Djas', 'Dliam']);
const awayX = -300;

function follow(thing: Clip, { x, y }: Point): void {
  thing.x = x;
  thing.y = y;
}

function takeUp(play: Play, letter: Letter, action: Action & { carry: string }, point: Point): void {
  const { state, page } = play;
  const pressed = inLevel(play, action.press);
  const carried = inLevel(play, action.carry);
  makeInert(pressed);
  if (!action.leaves) pressed.visible = false;
  if (characters.has(action.carry)) {
    resetHint(play, letter);
    pressed.goTo('blank');
  } else page.playSound('clickSound');
  state.dragObject = carried;
  state.dragAction = state[`nextAction${letter}`];
  carried.goTo(action.as ?? 0);
  follow(carried, point);
  inLevel(play, 'bigHand').visible = false;
  page.hideMouse();
  action.taken?.();
  if (action.showGoal) pointHand(play, action.showGoal);
}

function putDown(play: Play, carried: Clip, point: Point): void {
  const { state, page, levels } = play;
  const action = levels[state.currentLevel]?.actions[state.dragAction];
  if (!action?.onto) return;
  const goal = typeof action.onto === 'string' ? inLevel(play, action.onto) : action.onto();
  if (!goal.isAt(point)) return;
  carried.x = awayX;
  state.dragObject = undefined;
  page.showMouse();
  resetHint(play, letterOf(state.dragAction));
  action.done();
}

/** A press on the level: it puts down what is carried, or takes up or taps what a hint asks for. Any other press does nothing. */
export function pressLevel(play: Play, { target, point }: PointerReport): void {
  const { state } = play;
  if (state.dragObject) {
    putDown(play, state.dragObject, point);
    return;
  }
  for (const letter of letters) {
    const action = actionOf(play, letter);
    if (!action || !target || action.press !== target.name || !(action.byHand || isOpen(play, letter))) continue;
    if (action.carry) takeUp(play, letter, { ...action, carry: action.carry }, point);
    else {
      resetHint(play, letter);
      action.done();
    }
    return;
  }
}

/** What is carried follows the pointer; on a desktop a big hand is the pointer while nothing is. */
export function moveOverLevel(play: Play, point: Point): void {
  const { state, page } = play;
  if (state.dragObject) follow(state.dragObject, point);
  else if (!page.isMobile && !state.Paused) {
    const hand = inLevel(play, 'bigHand');
    hand.visible = true;
    follow(hand, point);
    page.hideMouse();
  }
}

/** The system's pointer takes the place of the big hand. */
export function hideBigHand(play: Play): void {
  if (play.state.currentStep) inLevel(play, 'bigHand').visible = false;
  play.page.showMouse();
}
