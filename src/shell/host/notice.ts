/*
 * Builds a notice in the page's container, with a button that removes it before calling back.
 */
import { element } from '../element.ts';
import type { Notice } from './host.ts';
import './notice.css';

const milliseconds = { short: 2000, long: 3500 };

/** Shows a notice in the place of the one before. */
export function showNotice({ text, duration, button, pressed }: Notice): void {
  document.getElementById('notice')?.remove();
  const notice = Object.assign(document.createElement('div'), { id: 'notice', role: 'alert' });
  const close = Object.assign(document.createElement('button'), { textContent: button });
  close.addEventListener('click', () => {
    notice.remove();
    pressed?.();
  });
  notice.append(text, close);
  element('container').append(notice);
  // The timer holds its own element instead of looking up the id, so an old notice's timer can't
  // remove a newer notice.
  if (duration !== 'indefinite') setTimeout(() => notice.remove(), milliseconds[duration]);
}
