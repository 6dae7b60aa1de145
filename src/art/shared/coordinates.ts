import { inverse, multiply, type Pair, type Part } from '../../library/index.ts';
import { pointIn } from './geometry.ts';

/** The way from the stage into the coordinates of a figure's clips. */
export interface LocalSpace {
  /** a point of the stage */
  point(x: number, y: number): Pair;
  /** a length or a scale on the stage */
  size(onStage: number): number;
}

/** The coordinates inside parts that lie one in the other, the one that the level places first. None may be stretched. */
export function localSpace(...nested: readonly [Part, ...Part[]]): LocalSpace {
  const fromStage = inverse(nested.map(({ transform }) => transform.matrix).reduce((outer, inner) => multiply(outer, inner)));
  return {
    point: (x, y) => pointIn(fromStage, [x, y]),
    size: (onStage) => onStage * Math.hypot(fromStage[0], fromStage[1]),
  };
}
