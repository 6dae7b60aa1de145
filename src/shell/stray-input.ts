import { onPressEnd } from './element.ts';

/**
 * Hands that are small hit many keys at once, the mouse's side buttons and a touchpad with two fingers, and slide in from the
 * edge of the glass. The browser would search, reload, go back or enlarge the page: none of it happens.
 */
export function ignoreStrayInput(): void {
  const isEmbedded = window.parent !== window;
  /** for grown-ups, who also need a way out of a frame */
  const isLeftToBrowser = ({ key, ctrlKey, altKey, metaKey }: KeyboardEvent) =>
    ctrlKey || (altKey && key !== 'Alt') || metaKey || key === 'F11' || (key === 'Tab' && isEmbedded);
  // Alt opens Firefox's menu bar as it is let go
  for (const kind of ['keydown', 'keyup'] as const)
    addEventListener(kind, (event) => isLeftToBrowser(event) || event.preventDefault());
  addEventListener('mouseup', (event) => event.button > 2 && event.preventDefault());
  // browsers report two fingers that spread on a touchpad as a wheel with Ctrl, Safari as a gesture
  addEventListener('wheel', (event) => event.ctrlKey && event.preventDefault(), { passive: false });
  for (const kind of ['gesturestart', 'contextmenu']) addEventListener(kind, (event) => event.preventDefault());
  // an iPad would take every other tap of a pencil for handwriting
  addEventListener('touchmove', (event) => event.preventDefault(), { passive: false });
  // "back" only takes away this entry of the history; grown-ups leave by going back twice
  onPressEnd(() => history.state ?? history.pushState('pressed', ''));
}
