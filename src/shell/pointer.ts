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
  x: number;
  y: number;
  moved: number;
}

/** By the number of a mouse's left, middle and right button: its bit among those that are down. The thumb's buttons don't count. */
const bits = [1, 4, 2];

/**
 * Forwards pointer events to the stage. A finger that carries something, or is on a button that acts when it lifts, keeps the
 * pointer, whatever else touches the glass. Any other gives it up to the next: a child that holds the tablet with a thumb on the
 * glass can still play. Over what can be pressed, the mouse cursor becomes a hand.
 */
export function forwardPointer(
  surface: HTMLElement,
  stage: Stage,
  stagePoint: (x: number, y: number) => Point,
  isCarrying: () => boolean,
): void {
  let current: Pointer | undefined;
  /** Two fingers are on two buttons, one of them perhaps only to hold the tablet: the one that lifts first counts. */
  let rival: Pointer | undefined;
  const point = (event: PointerEvent) => stagePoint(event.clientX, event.clientY);
  const isOnButton = () => {
    const { name = '' } = stage.held ?? {};
    return name !== '' && !linkNames.has(name);
  };
  const press = (event: PointerEvent) => {
    // a primary pointer is the only one of its kind, but for a mouse's other buttons
    const other = event.isPrimary && event.type === 'pointerdown' ? undefined : current;
    const carried = isCarrying();
    rival = undefined;
    if (other && carried && other.carries) return;
    if (other && !carried && isOnButton()) {
      if (!stage.thingAt(point(event))?.name) return;
      rival = other;
    }
    stage.press(point(event), event.pointerType !== 'mouse');
    if (other && carried && isCarrying() && event.timeStamp - other.moved < restTime) {
      // nobody wanted it there, and it stays with the finger that moves it
      stage.move(stagePoint(other.x, other.y));
      return;
    }
    const { pointerId: id, button, clientX: x, clientY: y } = event;
    current = { id, button, carries: isCarrying() && !carried, x, y, moved: Number.NEGATIVE_INFINITY };
  };
  const release = (event: PointerEvent) => {
    const lifts = (pointer: Pointer | undefined) => pointer?.id === event.pointerId && pointer.button === event.button;
    if (lifts(rival)) stage.press(point(event));
    else if (!lifts(current)) return;
    current = rival = undefined;
    stage.release(point(event));
    if (event.pointerType !== 'mouse') stage.leave();
  };
  stage.on('out', () => surface.classList.remove('can-press'));
  stage.on('over', ({ target }) => surface.classList.toggle('can-press', Boolean(target?.name)));
  surface.addEventListener('pointerdown', (event) => bits[event.button] && press(event));
  addEventListener('pointermove', (event) => {
    const hovers = event.pointerType === 'mouse';
    if (!hovers && event.pointerId !== current?.id) return;
    // only what is carried follows a finger, or a mouse beside the stage
    if (isCarrying() || (hovers && surface.contains(event.target as Node))) stage.move(point(event));
    // of a mouse's buttons only the first to go down and the last to come up have events of their own
    const bit = bits[event.button];
    if (bit && !(event.buttons & bit)) release(event);
    else if (bit && surface.contains(event.target as Node)) press(event);
    const { clientX: x, clientY: y, timeStamp: moved } = event;
    if (event.pointerId === current?.id && Math.hypot(x - current.x, y - current.y) > tremble)
      Object.assign(current, { x, y, moved });
  });
  surface.addEventListener('pointerleave', (event) => {
    if (event.pointerType !== 'mouse') return;
    // a fast mouse skips the edge: no card stays lit, and what is carried comes along
    stage.move(point(event));
    stage.leave();
  });
  addEventListener('pointerup', release);
  addEventListener('pointercancel', (event) => {
    if (event.pointerId !== current?.id) return;
    current = undefined;
    stage.leave();
  });
}
