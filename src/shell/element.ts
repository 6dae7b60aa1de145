/** One of the elements of index.html. */
export function element<Type extends HTMLElement = HTMLElement>(id: string): Type {
  return document.getElementById(id) as Type;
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
