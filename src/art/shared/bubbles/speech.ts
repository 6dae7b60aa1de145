/** The bubbles in which spoken lines are shown. */
import { type ClipName, clip, type Layers, type Pair, type Part, part, pictures, words } from '../../../library/index.ts';

pictures({
  textbox: ['_43_1', -121, -62.8, { scale: 0.559 }],
  /** the same in class, where the lines are longer */
  textbox_1: ['_43', -124, -62, { scale: 0.554 }],
  /** the same with a long tail, for where there is room only far above the mouth */
  speechFarOff: ['bubbleFarOff', -124, -62, { scale: 0.554 }],
});

/** The tip of every caption's tail. */
export const tail: Pair = [-113.3, 50.1];

/** A clip of captions, placed by the tip of its tail. */
export const bubble = (name: ClipName): Part => part(name, 0, 0, { about: tail });

/** Defines a clip of captions, a frame a line from the `first` frame on, and returns each line by its name: the clip held there. */
export function captions<Line extends string>(
  name: ClipName,
  lines: Readonly<Record<Line, Layers>>,
  { first = 0, labels }: { first?: number; labels?: Readonly<Partial<Record<NoInfer<Line>, string>>> } = {},
): Readonly<Record<Line, Part>> {
  const names = Object.keys(lines) as Line[];
  clip(name, { pages: [...Array(first).fill(['']), ...names.map((line) => [labels?.[line] ?? '', lines[line]])] });
  const stills = names.map((line, index) => [line, part(name, 0, 0, { about: tail, pose: first + index })] as const);
  return Object.fromEntries(stills) as Record<Line, Part>;
}

/** Makes lines for captions: words of one size, each in a bubble that is stretched from the tip of its tail as far as they need. */
export function speech(symbol: 'textbox' | 'textbox_1' | 'speechFarOff', size: number, [x, y]: Pair = [-111, 56.5]) {
  const bubble = part(symbol, ...tail, { about: [x, y] });
  return (text: string, width: number, height = 0.96) => [
    words(text, tail[0] - x * width, tail[1] - (y + 10.5) * height, { size }),
    bubble.at(...tail, { scale: [width, height] }),
  ];
}
