/** The wooden frame of the how-to-play board: four bars that bow towards its middle and cross near the corners. */
import { clip, type Part, shape } from '../../library/index.ts';

const WOOD = '#BF7134';
const toInside = [
  [0.024, '#CC7938'],
  [1, '#8C5B3D'],
] as const;

/** A bar's light outer edge and its inner side, which darkens inwards. */
function bar(outer: string, inner: string, line: readonly [number, number, number, number]): Part[] {
  return [shape(outer, WOOD), shape(inner, { linear: line, stops: toInside })];
}

clip('bass', {
  layers: [
    bar(
      'M0.2 29.8Q361.5 43.2 723 29.8V33.5Q361.5 44.5 0.2 33.5Z',
      'M0.4 33.4Q361.5 44.4 722.5 33.4V44Q361.5 57.4 0.4 44Z',
      [361.2, 41.1, 361.2, 50.1],
    ),
    bar(
      'M0.2 410.1Q361.5 396.7 723 410.1V406.4Q361.5 395.4 0.2 406.4Z',
      'M0.4 406.5Q361.5 395.5 722.5 406.5V395.9Q361.5 382.5 0.4 395.9Z',
      [361.3, 398.8, 361.3, 389.8],
    ),
    bar(
      'M35.7 0.2Q49.1 219.9 35.7 439.6H39.4Q50.4 219.9 39.4 0.2Z',
      'M39.3 0.4Q50.3 219.9 39.3 439.4H49.9Q63.3 219.9 49.9 0.4Z',
      [47, 219.7, 56, 219.7],
    ),
    bar(
      'M683.6 0.2Q670.2 219.9 683.6 439.6H679.9Q668.9 219.9 679.9 0.2Z',
      'M680 0.4Q669 219.9 680 439.4H669.4Q656 219.9 669.4 0.4Z',
      [672.3, 219.7, 663.3, 219.7],
    ),
  ],
});
