/** One of the elements of index.html. */
export function element<Type extends HTMLElement = HTMLElement>(id: string): Type {
  return document.getElementById(id) as Type;
}

/**
 * Calls back as any press ends, which is when browsers grant a page's wishes. A finger whose slide the system has taken for itself,
 * as for "back", doesn't count. After a plain tap it calls twice.
 */
export function onPressEnd(act: () => void): void {
  for (const end of ['touchend', 'click']) addEventListener(end, act, { capture: true });
}

/** In milliseconds: a tap's click comes at most so long after the finger has lifted. */
const clickDelay = 500;

/** Calls back once for any tap on an element. A finger that slides or isn't alone brings no click, a screen reader only that. */
export function onTap(target: HTMLElement, act: () => void): void {
  let lifted = Number.NEGATIVE_INFINITY;
  target.addEventListener('pointerup', ({ timeStamp }) => {
    lifted = timeStamp;
    act();
  });
  target.addEventListener('click', ({ timeStamp }) => timeStamp - lifted > clickDelay && act());
}
