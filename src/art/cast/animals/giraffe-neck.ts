/** The giraffe's neck: one smooth curve of constant length, with a still for each degree by which it arches. */
import { clip, type Layers, type Pair, type Part, part, shape } from '../../../library/index.ts';
import { angleOf, lerp, radians, shareOf } from '../../shared/geometry.ts';

const length = 204;
const steps = 14;
/** From leaning back to bowing low. */
const [least, most] = [-16, 48];

/**
 * Its middle line, up from the shoulders, and its angle from upright at each point. It bends most near the head; in a low bow,
 * all of it makes one even arc.
 */
function spine(arch: number): { at: Pair; angle: number }[] {
  const bow = shareOf(arch, 8, 28);
  const angleAt = (along: number) => radians(arch * lerp(0.9 - 2.7 * along * along, 1.2 - 2.4 * along, bow));
  let [x, y] = [0, 0];
  return Array.from({ length: steps + 1 }, (_, step) => {
    const point = { at: [x, y] as Pair, angle: angleAt(step / steps) };
    x += (Math.sin(angleAt((step + 0.5) / steps)) * length) / steps;
    y -= (Math.cos(angleAt((step + 0.5) / steps)) * length) / steps;
    return point;
  });
}

const spines = Array.from({ length: most - least + 1 }, (_, pose) => spine(least + pose));
const halfWidth = (step: number) => 15.5 + 21 * (1 - step / steps) ** 2.2;

/** Each patch by its step up the neck, how far it lies towards the mane, and its size. */
const patches = (
  [
    [1, -0.3, 1.05],
    [2, 0.42, 0.95],
    [3, -0.4, 0.95],
    [4, 0.4, 0.88],
    [5, -0.4, 0.8],
    [6, 0.4, 0.76],
    [7, -0.38, 0.68],
    [8, 0.38, 0.66],
    [9, -0.36, 0.6],
    [10, 0.36, 0.58],
    [11, -0.3, 0.54],
    [12, 0.32, 0.52],
  ] as const
).map(([step, across, size]) => ({
  step,
  across,
  patch: part('giraffe_patch', 0, 0, { about: [26, 26], scale: size / 2, turn: step * 77 }),
}));

function neck(points: ReturnType<typeof spine>): Layers {
  /** across the neck, from −1 at the throat to 1 under the mane */
  const beside = (step: number, across: number, further = 0): Pair => {
    const { at, angle } = points[step] as (typeof points)[number];
    const reach = across * halfWidth(step) + further;
    return [at[0] + Math.cos(angle) * reach, at[1] + Math.sin(angle) * reach];
  };
  const text = ([x, y]: Pair) => `${x.toFixed(1)} ${y.toFixed(1)}`;
  const edge = (across: number) => points.map((_, step) => text(beside(step, across)));
  /** a band of colour that fades into the shoulders */
  const band = (from: number, to: number, colour: string, opacity = 'FF') =>
    shape(`M${[...edge(from), ...edge(to).reverse()].join('L')}Z`, {
      linear: [0, 0, ...beside(2, 0)],
      stops: [
        [0, `${colour}00`],
        [0.6, colour + opacity],
      ],
    });
  const tufts = points.slice(3).map((_, tuft) => `Q${text(beside(tuft + 2, 1, 17))} ${text(beside(tuft + 3, 1, 5))}`);
  return [
    patches.map(({ step, across, patch }) => patch.at(...beside(step, across))),
    band(-1, -0.72, '#F2AC4C', '38'),
    band(-1, 1, '#FFD76E'),
    shape(`M${text(beside(2, 1))}${tufts.join('')}L${edge(0.5).slice(2).reverse().join('L')}Z`, '#B4622F'),
  ];
}

clip('giraffeNeck', { pages: spines.map((points) => ['', neck(points)] as const) });

/** Places a neck from the shoulders to the head. `side` is −1 for a giraffe that faces right. */
export function neckBetween(own: Part, [x, y]: Pair, [headX, headY]: Pair, arch: number, side: number): Part {
  const pose = Math.round(Math.min(most, Math.max(least, arch))) - least;
  const [endX, endY] = spines[pose]?.[steps]?.at ?? [0, -length];
  const stretch = Math.hypot(headX - x, headY - y) / Math.hypot(endX, endY);
  const turn = angleOf(headX - x, headY - y) - angleOf(endX * side, endY * stretch);
  return own.at(x, y, { pose, turn, flip: side < 0, scale: [1, stretch] });
}
