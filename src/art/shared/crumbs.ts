import { gone, type Layer, moving, shape } from '../../library/index.ts';

/** How far each crumb flies sideways, how high, and its size. */
const flights = [
  [-22, 13, 1],
  [-11, 19, 0.7],
  [9, 11, 0.8],
  [18, 5, 0.6],
] as const;

/** Crumbs or drops that spring from a point and fall: the larger, the further. */
export function crumbs(colour: string, x: number, y: number, frame: number): Layer[] {
  return flights.map(([across, up, scale]) => {
    const crumb = shape('M-2.2 0Q-2-2.4 .4-2Q2.6-1.4 2.2 .6Q1.4 2.4-.6 2Q-2.2 1.6-2.2 0Z', colour, x, y, { scale });
    const keys = {
      0: gone,
      [frame]: { alpha: 1 },
      [frame + 4]: { x: x + across * 0.6, y: y - up, ease: 1 },
      [frame + 9]: { x: x + across, y: y + 10, turn: 140, ease: -1 },
      [frame + 11]: { y: y + 19, alpha: 0 },
      [frame + 12]: gone,
    } as const;
    return moving(crumb, keys);
  });
}
