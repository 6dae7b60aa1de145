import { linkNames } from '../controller/screens/switch.ts';
import { isNear, longestTap, type Stage, tickMilliseconds } from '../stage/stage.ts';
import type { Thing } from '../stage/thing.ts';
import type { Point } from '../stage/transform.ts';

/** What the pointer needs to know of the game. */
interface Carrying {
  readonly isCarrying: boolean;
  isMeant(point: Point): boolean;
  isAlternative(point: Point): boolean;
}

/**
 * A finger or mouse button that came down while another one was busy: when, where, on what, where that one was, whether both are of
 * one hand, and whether it is on what can be had in place of what is carried.
 */
interface Second {
  since: number;
  landed: Point;
  target: Thing | undefined;
  busyAt: Point;
  isOfSameHand: boolean;
  isOnOther: boolean;
}

/** In milliseconds: so long after a finger, the rest of a small hand may still land. */
const handLands = 400;

/** In the stage's units: a finger that holds a thing still trembles less. */
const tremble = 12;

const isFinger = ({ pointerType }: PointerEvent) => pointerType !== 'mouse';

/** By the number of a mouse's left, middle and right button: its bit among those that are down. The thumb's buttons don't count. */
const bits = [1, 4, 2];

/** Each finger has a number of its own, and so has each button of the mouse. */
const idOf = (event: PointerEvent) => (isFinger(event) ? event.pointerId : -1 - event.button);

/** What acts when a press on it ends. The link bar is for grown-ups, and may give way. */
const isButton = ({ name = '' }: Partial<Thing> = {}) => name !== '' && !linkNames.has(name);

/**
 * Forwards pointer events to the stage, which follows one finger or mouse button at a time. That one is busy while it is on a
 * button, or something is carried: then any other can only press what is meant. Else it gives the pointer up to the next: a
 * child that holds the tablet with a thumb on the glass can still play. Over what can be pressed, the mouse cursor becomes a hand.
 */
export function forwardPointer(
  surface: HTMLElement,
  stage: Stage,
  stagePoint: (x: number, y: number) => Point,
  game: Carrying,
): void {
  /** the finger or button that the stage follows, when it came down, and where it was last */
  let followed: number | undefined;
  let followedSince = 0;
  let last: Point = { x: 0, y: 0 };
  /** it has taken up what is carried */
  let hasTaken = false;
  const others = new Map<number, Second>();
  /** those of the mouse that are down */
  let buttons = 0;
  const point = (event: PointerEvent) => stagePoint(event.clientX, event.clientY);

  /** What is carried may hang at the stage's edge while the mouse is beside it. Whatever covers the stage takes its own presses. */
  const isForStage = (event: PointerEvent) => {
    const target = event.target as Node;
    return surface.contains(target) || (game.isCarrying && !isFinger(event) && target.contains(surface));
  };

  function land(event: PointerEvent): void {
    const landed = point(event);
    const { timeStamp: since } = event;
    // a primary pointer is the only one of its kind, but for a mouse's other buttons
    const isAlone = followed === undefined || (event.isPrimary && event.type === 'pointerdown');
    if (!isAlone && (game.isCarrying || isButton(stage.held))) {
      const isOfSameHand = [{ since: followedSince }, ...others.values()].some((other) => since - other.since < handLands);
      others.set(idOf(event), {
        since,
        landed,
        target: stage.thingAt(landed),
        busyAt: last,
        isOfSameHand,
        isOnOther: game.isAlternative(landed),
      });
      stage.forgetPress();
      return;
    }
    [followed, followedSince, last] = [idOf(event), since, landed];
    const { isCarrying } = game;
    stage.press(landed, isFinger(event));
    hasTaken = game.isCarrying && !isCarrying;
  }

  const isStill = ({ busyAt }: Second) => isNear(busyAt, last, tremble);

  /** Whether both have slid a little, as the parts of one hand do. */
  function isAlong({ landed, busyAt }: Second, end: Point): boolean {
    const expected = { x: busyAt.x + end.x - landed.x, y: busyAt.y + end.y - landed.y };
    return isNear(landed, end) && isNear(expected, last, tremble);
  }

  /**
   * Whether it has pressed what is meant: where the thing belongs that a finger holds still, or what another hand wants in its place,
   * however long, or, by a tap, a button. A finger that moves by itself has a wrist.
   */
  function hasTapped(second: Second, event: PointerEvent): boolean {
    const { since, target, isOfSameHand, isOnOther } = second;
    const end = point(event);
    if (game.isCarrying) return (isStill(second) || isAlong(second, end)) && ((isOnOther && !isOfSameHand) || game.isMeant(end));
    return event.timeStamp - since <= longestTap * tickMilliseconds && isButton(target) && target === stage.thingAt(end);
  }

  /** Of a wrist and a finger, the finger moves: what neither has taken up goes along with it, though the wrist came first. */
  function takesOver(event: PointerEvent): boolean {
    const second = others.get(idOf(event));
    if (!second || !game.isCarrying || hasTaken || !isStill(second) || isNear(second.landed, point(event), tremble)) return false;
    others.delete(idOf(event));
    [followed, followedSince] = [idOf(event), second.since];
    return true;
  }

  function release(event: PointerEvent): void {
    const [id, end, byFinger] = [idOf(event), point(event), isFinger(event)];
    const second = others.get(id);
    others.delete(id);
    // who drags another thing to where this one belongs has to have it first
    if (second && hasTapped(second, event)) stage.press(second.isOnOther ? second.landed : end, byFinger);
    else if (id === followed) followed = undefined;
    else return;
    // of a whole hand, the finger that lies where the thing belongs says what the press is for
    if (game.isCarrying && [...others.values()].some(({ landed }) => game.isMeant(landed))) return;
    stage.release(end, byFinger);
    if (byFinger) stage.leave();
  }

  /** Of a mouse's buttons only the first to go down and the last to come up have events of their own. */
  function changeButtons(event: PointerEvent): void {
    // some browsers name a button with every move
    const changed = (bits[event.button] ?? 0) & (event.buttons ^ buttons);
    buttons = event.buttons;
    if (changed & ~buttons) release(event);
    else if (changed && isForStage(event)) land(event);
  }

  stage.on('out', () => surface.classList.remove('can-press'));
  // only what can be pressed has a name
  stage.on('over', ({ target }) => surface.classList.toggle('can-press', Boolean(target?.name)));
  addEventListener('pointerdown', (event) => {
    if (!isFinger(event)) buttons = event.buttons;
    if (bits[event.button] && isForStage(event)) land(event);
  });
  addEventListener('pointermove', (event) => {
    const byFinger = isFinger(event);
    if (byFinger && event.pointerId !== followed && !takesOver(event)) return;
    last = point(event);
    // only what is carried follows a finger, or a mouse beside the stage
    if (game.isCarrying || (!byFinger && surface.contains(event.target as Node))) stage.move(last, byFinger);
    if (!byFinger) changeButtons(event);
  });
  // a pause or the portrait hint lay over the stage: the mouse is back, and may not have moved
  surface.addEventListener('pointerenter', (event) => isFinger(event) || stage.move(point(event)));
  surface.addEventListener('pointerleave', (event) => {
    if (isFinger(event)) return;
    // a fast mouse skips the edge: no card stays lit, and what is carried comes along
    stage.move(point(event));
    stage.leave();
  });
  addEventListener('pointerup', (event) => {
    if (!isFinger(event)) buttons = event.buttons;
    release(event);
  });
  addEventListener('pointercancel', (event) => {
    others.delete(idOf(event));
    if (idOf(event) !== followed) return;
    followed = undefined;
    stage.leave();
  });
}
