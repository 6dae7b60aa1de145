/** The bubbles in which spoken lines are shown. */
import { type ClipName, type Pair, type Part, part, pictures, words } from '../../../library/index.ts';

pictures({
  textbox: ['_43_1', -121, -62.8, { scale: 0.559 }],
  /** the same in class, where the lines are longer */
  textbox_1: ['_43', -124, -62, { scale: 0.554 }],
});

/** The tip of every caption's tail. */
export const tail: Pair = [-113.3, 50.1];

/** A caption clip, placed by the tip of its tail. Without a `line`, the frame that it shows is left to a script. */
export const bubbleAt = (captions: ClipName, x: number, y: number, scale: number, line?: number): Part =>
  part(captions, x, y, { about: tail, scale, pose: line });

/** Makes the captions of one clip: words of one size, each in a bubble that is stretched from its tail as far as they need. */
export function speech(symbol: 'textbox' | 'textbox_1', size: number) {
  const bubble = part(symbol, ...tail, { about: [-111, 56.5] });
  return (text: string, width: number, height = 0.96) => [
    words(text, tail[0] + 111 * width, tail[1] - 67 * height, { size }),
    bubble.at(...tail, { scale: [width, height] }),
  ];
}
