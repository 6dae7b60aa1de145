import type { Stage } from '../stage/stage.ts';
import type { Point } from '../stage/transform.ts';

/**
 * Forwards pointer events to the stage. With several fingers down the latest one counts: a child that holds the tablet
 * with a thumb on the glass can still play. Over what can be pressed, the mouse cursor becomes a hand.
 */
export function forwardPointer(surface: HTMLElement, stage: Stage, stagePoint: (x: number, y: number) => Point): void {
  let current: number | undefined;
  const point = (event: PointerEvent) => stagePoint(event.clientX, event.clientY);
  stage.on('out', () => surface.classList.remove('can-press'));
  stage.on('over', ({ target }) => surface.classList.toggle('can-press', Boolean(target?.name)));
  surface.addEventListener('pointerdown', (event) => {
    if (event.button > 0) return;
    current = event.pointerId;
    stage.press(point(event));
  });
  addEventListener('pointermove', (event) => {
    if (event.pointerType === 'mouse' || event.pointerId === current) stage.move(point(event));
  });
  addEventListener('pointerup', (event) => {
    if (event.pointerId !== current) return;
    current = undefined;
    stage.release(point(event));
    if (event.pointerType !== 'mouse') stage.leave();
  });
  addEventListener('pointercancel', (event) => {
    if (event.pointerId !== current) return;
    current = undefined;
    stage.leave();
  });
}
