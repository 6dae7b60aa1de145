/** The board of the how-to-play page: a sheet of cream cloth, laced with rope into a frame of four wooden bars. */
import { backToFront, clip, type Pair, type Part, part, shape } from '../../../library/index.ts';

const wood = '#BF7134';
const toInside = [
  [0.024, '#CC7938'],
  [1, '#8C5B3D'],
] as const;

/** A bar's light outer edge and its inner side, which darkens inwards. */
function bar(outer: string, inner: string, line: readonly [number, number, number, number]): Part[] {
  // The edge comes first and so lies in front. The inner side starts a little beneath it, at 32.6
  // against 33.5 on the top bar, which keeps a gap from showing between them.
  return [shape(outer, wood), shape(inner, { linear: line, stops: toInside })];
}

/** The bars bow towards the middle and cross near the corners. */
clip('bass', {
  layers: [
    bar(
      'M0.2 33.5Q0.2 29.8 4 29.9Q361.5 43.2 719 29.9Q723 29.8 723 33.5Q361.5 44.5 0.2 33.5Z',
      'M0.2 32.6Q361.5 43.6 723 32.6V38Q723 44 717 44.2Q361.5 57.4 6 44.2Q0.2 44 0.2 38Z',
      [361.2, 41.1, 361.2, 50.1],
    ),
    bar(
      'M0.2 406.4Q0.2 410.1 4 410Q361.5 396.7 719 410Q723 410.1 723 406.4Q361.5 395.4 0.2 406.4Z',
      'M0.2 407.3Q361.5 396.3 723 407.3V402Q723 395.9 717 395.7Q361.5 382.5 6 395.7Q0.2 395.9 0.2 402Z',
      [361.3, 398.8, 361.3, 389.8],
    ),
    bar(
      'M39.4 0.2Q35.7 0.2 35.8 4Q49.1 219.9 35.8 435.8Q35.7 439.6 39.4 439.6Q50.4 219.9 39.4 0.2Z',
      'M38.5 0.2Q49.5 219.9 38.5 439.6H44Q49.9 439.6 50.1 433.6Q63.3 219.9 50.1 6.2Q49.9 0.2 44 0.2Z',
      [47, 219.7, 56, 219.7],
    ),
    bar(
      'M679.9 0.2Q683.6 0.2 683.5 4Q670.2 219.9 683.5 435.8Q683.6 439.6 679.9 439.6Q668.9 219.9 679.9 0.2Z',
      'M680.8 0.2Q669.8 219.9 680.8 439.6H675.4Q669.4 439.6 669.2 433.6Q656 219.9 669.2 6.2Q669.4 0.2 675.4 0.2Z',
      [672.3, 219.7, 663.3, 219.7],
    ),
  ],
});

type Line = readonly [from: Pair, to: Pair];

/** The sheet's eyelets, side by side; the corners belong to two sides each. */
const top: Pair[] = [
  [155.3, 119.6],
  [205.8, 121.7],
  [256.2, 122.2],
  [308.1, 123.5],
  [358.4, 124.2],
  [408.2, 124.4],
  [459.1, 124.9],
  [509.6, 124.4],
  [560.3, 124.4],
  [609.4, 123.7],
  [658.6, 122.4],
  [702.6, 117.3],
];
/**
 * Runs from right to left, so its first eyelet is the lower right corner, which the crossings
 * below rely on. Corners are written out again in left and right, and must be changed in both
 * lists.
 */
const bottom: Pair[] = [
  [700.7, 406.6],
  [647.2, 403.8],
  [594.9, 402.4],
  [543.4, 401.2],
  [491.9, 401],
  [440.2, 400.1],
  [388.5, 399.6],
  [337, 400.4],
  [285.7, 399.7],
  [234.4, 402.9],
  [189.3, 406.4],
  [150.7, 409.4],
];
const left: Pair[] = [
  [155.3, 119.6],
  [156.8, 170.5],
  [158.7, 221.7],
  [159.3, 272.5],
  [158.2, 322.7],
  [156.6, 372.2],
  [150.7, 409.4],
];
const right: Pair[] = [
  [702.6, 117.3],
  [701.2, 166.8],
  [699.8, 216.5],
  [700.3, 267.3],
  [701, 317],
  [701.7, 366.7],
  [700.7, 406.6],
];

/** From each eyelet the rope runs over the bar, round it, and behind it back to the next eyelet. */
function winding(eyelets: readonly Pair[], outwards: Pair): { over: Line[]; behind: Line[] } {
  // There is one bay fewer than eyelets: the 12 along the top give 11.
  const bays = eyelets.slice(1).map((next, index): { over: Line; behind: Line } => {
    const [x, y] = eyelets[index] as Pair;
    // The rope turns 60% of the way to the next eyelet, pushed outwards. From [155.3, 119.6] to
    // [205.8, 121.7] with [0, -44] it turns at about (185.6, 76.9).
    const turn: Pair = [x + (next[0] - x) * 0.6 + outwards[0], y + (next[1] - y) * 0.6 + outwards[1]];
    return { over: [[x, y], turn], behind: [turn, next] };
  });
  return { over: bays.map(({ over }) => over), behind: bays.map(({ behind }) => behind) };
}

/**
 * Each offset points away from the sheet and must reach past the bar's outer edge. Halfway along
 * the top the rope turns at about 80.7, while the edge there lies at about 82.3.
 */
const sides = [winding(top, [0, -44]), winding(left, [-45, 0]), winding(bottom, [0, 46]), winding(right, [44, 0])];
/**
 * Kept apart from the runs behind, because the frame is drawn between the two.
 */
const overTheBars = sides.flatMap(({ over }) => over);
const behindTheBars = sides.flatMap(({ behind }) => behind);

/** A cross of rope holds the bars together at each corner, and a rope ties it to the sheet. */
const crossings: [Pair, Pair][] = [
  [[118.3, 83.9], top[0] as Pair],
  [[740, 84.1], right[0] as Pair],
  [[740, 444.4], bottom[0] as Pair],
  [[118.4, 444.6], left.at(-1) as Pair],
];
/**
 * Three ropes for each corner: the tie to the eyelet, and two diagonals that span 20 each way.
 */
const lashings = crossings.flatMap(([[x, y], eyelet]): Line[] => [
  [eyelet, [x, y]],
  [
    [x - 10, y + 10],
    [x + 10, y - 10],
  ],
  [
    [x - 10, y - 10],
    [x + 10, y + 10],
  ],
]);

/** Ropes: a dark edge, the rope, and the strands that twist round it. */
function ropes(lines: readonly Line[]): Part[] {
  const runs = lines.map(([[x0, y0], [x1, y1]]) => `M${x0} ${y0}L${x1.toFixed(1)} ${y1.toFixed(1)}`).join('');
  const strands = lines.flatMap(([[x0, y0], [x1, y1]]) => {
    const length = Math.hypot(x1 - x0, y1 - y0);
    const [alongX, alongY] = [(x1 - x0) / length, (y1 - y0) / length];
    // Strands sit 5 apart, starting 2.5 in: a rope 23 long gets four, at 2.5, 7.5, 12.5 and 17.5.
    // One shorter than 5 gets none, so a zero length never uses its undefined direction.
    return Array.from({ length: Math.floor(length / 5) }, (_, index) => {
      const at = 2.5 + index * 5;
      const [x, y] = [x0 + alongX * at, y0 + alongY * at];
      // Half a strand: 1.6 along the rope and 2.1 across it, which stays inside the rope's half
      // width of 3.
      const [dx, dy] = [alongX * 1.6 - alongY * 2.1, alongY * 1.6 + alongX * 2.1];
      return `M${(x - dx).toFixed(1)} ${(y - dy).toFixed(1)}L${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`;
    });
  });
  // Front to back. The edge is 2 wider than the rope and so shows 1 on each side. All runs share
  // one path, so no dark edge cuts through where ropes of the same call cross.
  return [
    shape(strands.join(''), { stroke: { colour: '#D2A873', width: 1.5 } }),
    shape(runs, { stroke: { colour: '#F3DDB3', width: 6 } }),
    shape(runs, { stroke: { colour: '#B98A58', width: 8 } }),
  ];
}

const sheetOutline = 'M145.5 111.1Q430 127.5 716.3 105.4Q700.5 260 710.5 415.3Q430 396.5 144.2 415.2Q168 262 145.5 111.1Z';
/**
 * The radius reaches well beyond the sheet: its corners are about 325 from the centre, two thirds
 * of 486.4, so the last colour is never fully reached.
 */
const sheet = {
  radial: [430.2, 260.3, 0, 430.2, 260.3, 486.4],
  stops: [
    [0, '#FFFDF4'],
    [0.45, '#FFF3D6'],
    [1, '#F3CF97'],
  ],
} as const;
/**
 * Each dot is two half circles. The ends of left and right are dropped because top and bottom
 * already hold the corners; drawn twice, they would add nothing.
 */
const dots = (radius: number): string =>
  [...top, ...bottom, ...left.slice(1, -1), ...right.slice(1, -1)]
    .map(([x, y]) => `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`)
    .join('');

// Here the order is from back to front. The hem's stroke is 9 wide, but the sheet painted over it
// leaves only the outer 4.5. The ropes over the bars come last, so they start on top of the
// eyelets.
clip('lacedBoard', {
  layers: backToFront(
    ropes(behindTheBars),
    part('bass', 431, 264.3, { scale: [0.987, 0.992], about: [361.5, 220], tint: { multiply: [1, 0.97, 0.94] } }),
    shape(sheetOutline, { stroke: { colour: '#E9B872', width: 9 } }),
    shape(sheetOutline, sheet),
    shape(
      'M159 180C153 148 152 130 160 123C330 132 480 132 640 121C480 140 330 142 178 136C168 144 164 160 159 180Z',
      'rgba(255,255,255,0.2)',
    ),
    shape(dots(4.6), '#D9A25F'),
    shape(dots(3), '#8A5A33'),
    ropes(lashings),
    ropes(overTheBars),
  ),
});
