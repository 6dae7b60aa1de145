import { linkNames } from '../controller/screens/switch.ts';
import type { Stage } from '../stage/stage.ts';
import type { Point } from '../stage/transform.ts';

/** In milliseconds: a finger that hasn't moved for so long is at rest. */
const restTime = 2000;

/** In pixels: a resting finger trembles less than this. */
const tremble = 10;

/** The finger or mouse that the stage follows. */
interface Pointer {
  id: number;
  /** the mouse's button that is down */
  button: number;
  /** it picked up what is carried */
  carries: boolean;
  /** where on the stage it landed */
  landed: Point;
  x: number;
  y: number;
  moved: number;
}

/** What the pointer needs to know of the game. */
interface Carrying {
  readonly isCarrying: boolean;
  isGiven(point: Point): boolean;
}

const isFinger = ({ pointerType }: PointerEvent) => pointerType !== 'mouse';

/** By the number of a mouse's left, middle and right button: its bit among those that are down. The thumb's buttons don't count. */
const bits = [1, 4, 2];

/**
 * Forwards pointer events to the stage. A finger that is on a button that acts when it lifts keeps the pointer, whatever else
 * touches the glass, and so does one that carries something, unless another one gives that away. Any other finger gives the
 * pointer up to the next: a child that holds the tablet with a thumb on the glass can still play. Over what can be pressed, the
 * mouse cursor becomes a hand.
 */
export function forwardPointer(
  surface: HTMLElement,
  stage: Stage,
  stagePoint: (x: number, y: number) => Point,
  game: Carrying,
): void {
  let current: Pointer | undefined;
  /** Two fingers are on two buttons, one of them perhaps only to hold the tablet: the one that lifts first counts. */
  let rival: Pointer | undefined;
  /** those of the mouse that are down */
  let buttons = 0;
  const point = (event: PointerEvent) => stagePoint(event.clientX, event.clientY);

  /** What is carried may hang at the stage's edge while the pointer is beside it. Whatever covers the stage takes its own presses. */
  const isForStage = ({ target }: PointerEvent) =>
    surface.contains(target as Node) || (game.isCarrying && (target as Node).contains(surface));

  const isOnButton = () => {
    const { name = '' } = stage.held ?? {};
    return name !== '' && !linkNames.has(name);
  };

  /** Whether the finger or button that is down already keeps the pointer from this one. */
  function isBusy({ id, carries, moved }: Pointer, event: PointerEvent): boolean {
    if (!game.isCarrying) return isOnButton() && !stage.thingAt(point(event))?.name;
    if (carries && id === event.pointerId) return true;
    return (carries || event.timeStamp - moved < restTime) && !game.isGiven(point(event));
  }

  /** A finger or button that comes down counts, unless another one is busy. */
  function land(event: PointerEvent): void {
    // a primary pointer is the only one of its kind, but for a mouse's other buttons
    const other = event.isPrimary && event.type === 'pointerdown' ? undefined : current;
    if (other && isBusy(other, event)) return;
    rival = !game.isCarrying && isOnButton() ? other : undefined;
    press(event);
  }

  /** Presses the stage, which follows this finger or button from now on. */
  function press(event: PointerEvent): void {
    const { pointerId: id, button, clientX: x, clientY: y } = event;
    const landed = point(event);
    const { isCarrying } = game;
    stage.press(landed, isFinger(event));
    current = { id, button, carries: game.isCarrying && !isCarrying, landed, x, y, moved: Number.NEGATIVE_INFINITY };
  }

  function release(event: PointerEvent): void {
    const lifts = (pointer: Pointer | undefined) => pointer?.id === event.pointerId && pointer.button === event.button;
    // one that has slid off its button presses nothing, and the other one still counts
    const isPress = rival && lifts(rival) && stage.thingAt(rival.landed) === stage.thingAt(point(event));
    if (isPress) stage.press(point(event), isFinger(event));
    else if (!lifts(current)) return;
    current = rival = undefined;
    stage.release(point(event), isFinger(event));
    if (isFinger(event)) stage.leave();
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
  // the maker's link lies unseen over the credits, and opens nothing
  stage.on('over', ({ target }) => surface.classList.toggle('can-press', !['', 'velmorURL'].includes(target?.name ?? '')));
  addEventListener('pointerdown', (event) => {
    if (!isFinger(event)) buttons = event.buttons;
    if (bits[event.button] && isForStage(event)) land(event);
  });
  addEventListener('pointermove', (event) => {
    const byFinger = isFinger(event);
    if (byFinger && event.pointerId !== current?.id) return;
    // only what is carried follows a finger, or a mouse beside the stage
    if (game.isCarrying || (!byFinger && surface.contains(event.target as Node))) stage.move(point(event), byFinger);
    if (!byFinger) changeButtons(event);
    const { clientX: x, clientY: y, timeStamp: moved } = event;
    if (event.pointerId === current?.id && Math.hypot(x - current.x, y - current.y) > tremble)
      Object.assign(current, { x, y, moved });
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
    if (event.pointerId !== current?.id) return;
    current = undefined;
    stage.leave();
  });
}
