/** The pointer on a level. One press picks a thing up, the next one puts it down; letting go does nothing. */
import type { Letter } from '../../library/state.ts';
import type { Clip } from '../../stage/clip.ts';
import { isNear, type PointerReport, stageHeight, stageWidth } from '../../stage/stage.ts';
import type { Point } from '../../stage/transform.ts';
import { blank } from '../clips.ts';
import type { Carry, Context, Glide } from '../context.ts';
import { letters } from './characters.ts';
import { actionOf, pointHand, resetHint } from './hints.ts';
import { afterFrames } from './timers.ts';

/** A character who is picked up doesn't click like a thing, and no longer waits. */
const characters: ReadonlySet<string> = new Set(['Dbaby', 'Dcat', 'Dteacher', 'Djas', 'Dliam']);
const parkedX = -300;

/** Whether the clip draws a pixel at the point. Near is not enough. What lies in front of it is passed through, but for its neighbours. */
function getHitPoint({ rules }: Context, clip: Clip, point: Point): boolean {
  const candidates = rules?.overlapping?.includes(clip) ? rules.overlapping : [clip];
  return candidates.find((other) => other.isInSight && other.isAt(point)) === clip;
}

/** Whether the point hits a clip, or any one of several. */
const isHit = (context: Context, clips: Clip | readonly Clip[], point: Point): boolean =>
  [clips].flat().some((clip) => getHitPoint(context, clip, point));

/**
 * Whether a press at a point gives what is carried to a goal. Once it was moved and is seen there, by its middle or by the point at
 * which it hangs, any press does.
 */
export function isGiven(context: Context, goal: Clip | readonly Clip[], point: Point): boolean {
  const { dragObject, takenAt } = context.state;
  if (!dragObject || takenAt) return isHit(context, goal, point);
  const { left, top, right, bottom } = dragObject.bounds(dragObject.transform.matrix);
  const middle = { x: (left + right) / 2, y: (top + bottom) / 2 };
  return [point, dragObject, middle].some((seen) => isHit(context, goal, seen));
}

function moveTo(clip: Clip, { x, y }: Point): void {
  clip.x = x;
  clip.y = y;
}

/** What is carried goes to a point. */
export function carryTo({ state }: Context, dragObject: Clip, point: Point): void {
  if (state.takenAt && !isNear(state.takenAt, point)) state.takenAt = undefined;
  moveTo(dragObject, point);
  keepOnStage(dragObject);
}

/** A carried thing stays whole, also while it sways: beyond the stage's edge a child would look for it in vain. */
export function keepOnStage(dragObject: Clip): void {
  const { left, top, right, bottom } = dragObject.bounds(dragObject.transform.matrix);
  dragObject.x += Math.max(0, -left) - Math.max(0, right - stageWidth);
  dragObject.y += Math.max(0, -top) - Math.max(0, bottom - stageHeight);
}

function putAway(dragObject: Clip): void {
  dragObject.x = parkedX;
  dragObject.visible = false;
}

/** From now on the drag object follows the pointer, in place of the big hand. */
export function attachDragObject(context: Context, dragObject: Clip, point: Point): void {
  const { state, page } = context;
  state.dragObject = dragObject;
  state.takenAt = point;
  dragObject.visible = true;
  carryTo(context, dragObject, point);
  hideBigHand(context);
  page.hideMouse();
  if (!characters.has(dragObject.instanceName)) page.playSound('clickSound');
}

/** Nothing is carried any more, and the mouse has its own pointer again. */
export function removeDragObject({ state, page }: Context): void {
  if (state.dragObject) putAway(state.dragObject);
  state.dragObject = undefined;
  state.dragFor = undefined;
  page.showMouse();
}

function pickUp(context: Context, letter: Letter, action: Carry, point: Point): void {
  const { state } = context;
  const { carry: dragObject } = action;
  if (characters.has(dragObject.instanceName)) resetHint(context, letter);
  if (!action.leaves) blank(...[action.press].flat());
  dragObject.goTo(action.as ?? 0);
  attachDragObject(context, dragObject, point);
  state.dragFor = { letter, action: state[`nextAction${letter}`] };
  action.taken?.();
  pointHand(context, action.showGoal);
}

/** So many ticks a thing takes from the pointer to the hand that waits for it. */
export const glideTicks = 5;

/** A thing that has been put down eases into its place, where a clip takes it over. */
function glide(context: Context, dragObject: Clip, from: Point, to: Glide): void {
  const { scaleX: size } = dragObject;
  const below = from.y - to.y;
  const { x, y, scale = size, sag = below / 2 } = to;
  const bend = 4 * sag - 2 * below;
  const arrive = () => {
    putAway(dragObject);
    dragObject.scaleX = dragObject.scaleY = size;
  };
  const step = (tick: number) => {
    const left = (1 - tick / glideTicks) ** 2;
    moveTo(dragObject, { x: x + left * (from.x - x), y: y + left * (below + bend * (1 - left)) });
    dragObject.scaleX = dragObject.scaleY = scale + left * (size - scale);
    afterFrames(context, 1, () => (tick < glideTicks ? step(tick + 1) : arrive()));
  };
  dragObject.visible = true;
  step(0);
}

/** The end of a carry: from wherever it was put down, the thing glides to its place, and then it is there. */
export const settling = (context: Context, glidesTo: Glide, arrive: () => void) => ({
  glidesTo,
  done: () => afterFrames(context, glideTicks + 1, arrive),
});

/** What is done with the thing that is carried; a quiz has rules of its own for that. */
function carryNow({ state, rules }: Context): Carry | undefined {
  const action = state.dragFor && rules?.actions?.[state.dragFor.action];
  return action?.carry && action;
}

/** Whether a press there is meant for what is carried. */
export function isMeant(context: Context, point: Point): boolean {
  return isHit(context, carryNow(context)?.onto ?? context.rules?.goals ?? [], point);
}

/** Whether another hand that comes down there wants something else in place of what is carried. */
export const isAlternative = (context: Context, point: Point): boolean =>
  isHit(context, context.rules?.alternatives ?? [], point);

function putDown(context: Context, dragObject: Clip, point: Point): void {
  const { dragFor } = context.state;
  const action = carryNow(context);
  if (!dragFor || !action) return;
  if (!isGiven(context, action.onto, point)) {
    carryTo(context, dragObject, point);
    return;
  }
  const { x, y } = dragObject;
  removeDragObject(context);
  resetHint(context, dragFor.letter);
  action.done();
  if (action.glidesTo) glide(context, dragObject, { x, y }, action.glidesTo);
}

/** A press puts down what is carried, or picks up or taps what a hint asks for. Any other does nothing. */
export function onMouseDown(context: Context, report: PointerReport): void {
  const { state, stage, rules } = context;
  const { point } = report;
  if (rules?.onMouseDown?.(report)) return;
  if (state.dragObject) {
    putDown(context, state.dragObject, point);
    return;
  }
  for (const letter of letters) {
    const action = actionOf(context, letter);
    if (!state.canPick || !action || !state[`canAct${letter}`] || !isHit(context, action.press, point)) continue;
    if (action.carry) pickUp(context, letter, action, point);
    else {
      resetHint(context, letter);
      action.done();
    }
    return;
  }
  stage.forgetPress();
}

export function onMouseMove(context: Context, report: PointerReport): void {
  const { state, page, rules } = context;
  if (state.Paused) return;
  if (state.dragObject) {
    carryTo(context, state.dragObject, report.point);
    page.hideMouse();
  } else attachHand(context, report.point);
  rules?.onMouseMove?.(report);
}

/** On a desktop a big hand is the pointer while nothing is carried. */
function attachHand({ state, page }: Context, point: Point): void {
  const hand = state.currentStep?.child('bigHand');
  if (!hand || page.isMobile) return;
  hand.visible = true;
  moveTo(hand, point);
  page.hideMouse();
}

/** The system's pointer takes the place of the big hand. */
export function hideBigHand({ state, page }: Context): void {
  if (state.currentStep) state.currentStep.child('bigHand').visible = false;
  page.showMouse();
}
