/** Where things go, and people, as the bubbles show it: simple and bright, to stand out from the room itself. */
import { part, shape } from '../../../library/index.ts';

const ellipse = (width: number, height: number) =>
  `M${-width} 0a${width} ${height} 0 1 0 ${2 * width} 0a${width} ${height} 0 1 0 ${-2 * width} 0Z`;

export const rug = (x: number, y: number, scale = 1) => [
  shape(ellipse(58, 15), { fill: '#A9DC98', stroke: { colour: '#F3FBEA', width: 2.5 } }, x, y, { scale }),
  shape(ellipse(70, 21), '#79BE84', x, y + 1, { scale }),
];

/** The back table, with two of the toys on it. */
export const backTable = (x: number, y: number) => [
  part('dsdee', x + 22, y - 22, { scale: 0.75 }),
  part('hen', x - 22, y - 14, { scale: 0.75 }),
  shape('M-52 8L-40-14Q-37-20-30-20H44Q51-20 53-13L60 8Z', '#DCCBF6', x, y),
  shape('M-53 8H61V12Q61 16 57 16H-49Q-53 16-53 12Z', '#A98BDD', x, y),
  shape('M-44 14H-34V44H-44ZM42 14H52V44H42Z', '#9678CF', x, y),
];

export const frontTable = part('_60', 0, 4, { scale: 0.4, about: [629, 102] });
export const inCupboard = part('emptyShelf', 0, 8, { scale: 1.7, flip: true, about: [66, 84] });
export const onCupboard = part('emptyShelf', 0, -4, { scale: 1.15, flip: true, about: [46, 0] });
