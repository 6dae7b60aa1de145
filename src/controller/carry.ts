import type { Letter } from '../library/names/state.ts';
import type { Clip } from '../stage/clip.ts';
import type { PointerReport } from '../stage/stage.ts';
import type { Point } from '../stage/transform.ts';
import { letters } from './characters.ts';
import { actionOf, carriedFor, letterOf, pointHand, resetHint } from './hints.ts';
import type { Action, Play, Spots } from './play.ts';
import { dismiss, inLevel, thingsAt } from './things.ts';

/** Whoever is carried doesn't click like a thing, and leaves nobody behind who could wait. */
const characters: ReadonlySet<string> = new Set(['Dbaby', 'Dcat', 'Dteacher', 'Djas', 'Dliam']);
const awayX = -300;
/** two presses within so many ticks are a double tap: one press */
const doubleTap = 6;

/** Small fingers miss: a press this near to a thing is one on it. */
const misses = [0, 12, 24] as const;
const directions = Array.from(
  { length: 8 },
  (_, eighth) => [Math.cos((eighth * Math.PI) / 4), Math.sin((eighth * Math.PI) / 4)] as const,
);

function hits(play: Play, spots: Spots | undefined, { x, y }: Point, miss: number): boolean {
  return thingsAt(play, spots).some((thing) =>
    directions.some(([across, down]) => thing.isAt({ x: x + miss * across, y: y + miss * down })),
  );
}

function follow(thing: Clip, { x, y }: Point): void {
  thing.x = x;
  thing.y = y;
}

function takeUp(play: Play, letter: Letter, action: Action, carried: Clip, point: Point): void {
  const { state, page } = play;
  if (characters.has(carried.instanceName)) resetHint(play, letter);
  else page.playSound('clickSound');
  if (!action.leaves) thingsAt(play, action.press).forEach(dismiss);
  state.dragObject = carried;
  state.dragAction = state[`nextAction${letter}`];
  state.dragTime = 0;
  carried.goTo(action.as ?? 0);
  follow(carried, point);
  inLevel(play, 'bigHand').visible = false;
  page.hideMouse();
  action.taken?.();
  pointHand(play, action.showGoal);
}

/** Nothing is carried any more, and the mouse has its own pointer again. */
export function letGo({ state, page }: Play): void {
  if (state.dragObject) state.dragObject.x = awayX;
  state.dragObject = undefined;
  page.showMouse();
}

function putDown(play: Play, carried: Clip, point: Point): void {
  const { state, page } = play;
  const action = carriedFor(play);
  if (state.dragTime < doubleTap) return;
  follow(carried, point);
  if (!action || !misses.some((miss) => hits(play, action.onto, point, miss))) return;
  if (!characters.has(carried.instanceName)) page.playSound('clickSound');
  letGo(play);
  resetHint(play, letterOf(state.dragAction));
  action.done();
}

/** A press on the level: it puts down what is carried, or takes up or taps what a hint asks for. Any other does nothing. */
export function pressLevel(play: Play, { point }: PointerReport): void {
  const { state } = play;
  if (state.dragObject) {
    putDown(play, state.dragObject, point);
    return;
  }
  if (!state.canPick) return;
  for (const miss of misses) {
    for (const letter of letters) {
      const action = actionOf(play, letter);
      if (!action || !state[`canAct${letter}`] || !hits(play, action.press, point, miss)) continue;
      if (action.carry) takeUp(play, letter, action, inLevel(play, action.carry), point);
      else {
        resetHint(play, letter);
        action.done();
      }
      return;
    }
  }
}

/** What is carried follows the pointer; on a desktop a big hand is the pointer while nothing is. */
export function moveOverLevel(play: Play, point: Point): void {
  const { state, page } = play;
  if (state.Paused) return;
  if (state.dragObject) follow(state.dragObject, point);
  else if (!page.isMobile) {
    const hand = inLevel(play, 'bigHand');
    hand.visible = true;
    follow(hand, point);
  } else return;
  page.hideMouse();
}

/** The system's pointer takes the place of the big hand. */
export function hideBigHand(play: Play): void {
  if (play.state.currentStep) inLevel(play, 'bigHand').visible = false;
  play.page.showMouse();
}
