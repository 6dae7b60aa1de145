import type { Stage } from '../stage/stage.ts';
import type { Point } from '../stage/transform.ts';

/** In milliseconds: a finger that hasn't moved for so long is at rest. */
const restTime = 2000;

/** In pixels: a resting finger trembles less than this. */
const tremble = 10;

/** The finger or mouse that the stage follows. */
interface Pointer {
  id: number;
  /** it pressed a button, or picked something up */
  holds: boolean;
  x: number;
  y: number;
  moved: number;
}

/**
 * Forwards pointer events to the stage. A finger that holds or moves something keeps the pointer, whatever else touches the
 * glass. One that only rests there gives it up to the next: a child that holds the tablet with a thumb on the glass can still
 * play. Over what can be pressed, the mouse cursor becomes a hand.
 */
export function forwardPointer(
  surface: HTMLElement,
  stage: Stage,
  stagePoint: (x: number, y: number) => Point,
  isCarrying: () => boolean,
): void {
  let current: Pointer | undefined;
  const point = (event: PointerEvent) => stagePoint(event.clientX, event.clientY);
  stage.on('out', () => surface.classList.remove('can-press'));
  stage.on('over', ({ target }) => surface.classList.toggle('can-press', Boolean(target?.name)));
  surface.addEventListener('pointerdown', (event) => {
    if (event.button > 0) return;
    const isUsed = current && (current.holds || event.timeStamp - current.moved < restTime);
    // a primary pointer is the only one of its kind
    if (isUsed && !event.isPrimary) return;
    const carried = isCarrying();
    const target = stage.press(point(event));
    const holds = Boolean(target?.name) || (isCarrying() && !carried);
    current = { id: event.pointerId, holds, x: event.clientX, y: event.clientY, moved: Number.NEGATIVE_INFINITY };
  });
  addEventListener('pointermove', (event) => {
    if (event.pointerType !== 'mouse' && event.pointerId !== current?.id) return;
    stage.move(point(event));
    const { clientX: x, clientY: y, timeStamp: moved } = event;
    if (event.pointerId === current?.id && Math.hypot(x - current.x, y - current.y) > tremble)
      Object.assign(current, { x, y, moved });
  });
  addEventListener('pointerup', (event) => {
    if (event.pointerId !== current?.id) return;
    current = undefined;
    stage.release(point(event));
    if (event.pointerType !== 'mouse') stage.leave();
  });
  addEventListener('pointercancel', (event) => {
    if (event.pointerId !== current?.id) return;
    current = undefined;
    stage.leave();
  });
}
