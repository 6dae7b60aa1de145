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
  /** it picked up what is carried */
  carries: boolean;
  x: number;
  y: number;
  moved: number;
}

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
  const point = (event: PointerEvent) => stagePoint(event.clientX, event.clientY);
  const isBusy = ({ carries, moved }: Pointer, now: number) => {
    if (isCarrying()) return carries || now - moved < restTime;
    const { name = '' } = stage.held ?? {};
    return name !== '' && !linkNames.has(name);
  };
  stage.on('out', () => surface.classList.remove('can-press'));
  stage.on('over', ({ target }) => surface.classList.toggle('can-press', Boolean(target?.name)));
  surface.addEventListener('pointerdown', (event) => {
    if (event.button > 0) return;
    // a primary pointer is the only one of its kind
    if (current && !event.isPrimary && isBusy(current, event.timeStamp)) return;
    const carried = isCarrying();
    stage.press(point(event));
    const carries = isCarrying() && !carried;
    current = { id: event.pointerId, carries, x: event.clientX, y: event.clientY, moved: Number.NEGATIVE_INFINITY };
  });
  addEventListener('pointermove', (event) => {
    const hovers = event.pointerType === 'mouse';
    if (!hovers && event.pointerId !== current?.id) return;
    // only what is carried follows a finger, or a mouse beside the stage
    if (isCarrying() || (hovers && surface.contains(event.target as Node))) stage.move(point(event));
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
