/** One of the elements of index.html. */
export function element<Type extends HTMLElement = HTMLElement>(id: string): Type {
  return document.getElementById(id) as Type;
}

/**
 * Calls back for any tap on an element. A finger that slides or isn't alone brings no click, a screen reader only that. Most taps
 * bring both, so they call back twice.
 */
export function onTap(target: HTMLElement, act: () => void): void {
  for (const kind of ['pointerup', 'click']) target.addEventListener(kind, act);
}
