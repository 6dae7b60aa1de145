/** The thought bubbles in which hints are shown. */
import {
  type ClipName,
  clip,
  figure,
  type Game,
  type LabelOf,
  masked,
  maskShape,
  type Pages,
  type Pair,
  type Part,
  shape,
  standStill,
} from '../../../library/index.ts';

/** The inside of a flat thought cloud, given by its middle and by half its width and height. */
export function oval(middle: Pair, [width, height]: Pair) {
  return maskShape(
    `M${-width} 0C${-width * 1.02} ${-height * 0.75} ${-width * 0.6} ${-height} 0 ${-height}S${width} ${-height * 0.8} ${width} 0S${width * 0.62} ${height} 0 ${height}S${-width} ${height * 0.75} ${-width} 0Z`,
    ...middle,
  );
}

/** Pages whose things are seen only inside a cloud. */
export function inCloud<Label extends string>(inside: ReturnType<typeof maskShape>, thoughts: Pages<Label>): Pages<Label> {
  return thoughts.map(([label, ...things]) => [label, masked(inside, things)]);
}

/** A soft blue ground for what is as white as the cloud. */
export const patchOfSky = (x: number, y: number, [width, height]: Pair, blue = '112,186,248') =>
  shape(
    'M-100 0a100 100 0 1 0 200 0a100 100 0 1 0 -200 0Z',
    {
      radial: [0, 0, 0, 0, 0, 100],
      stops: [
        [0.7, `rgba(${blue},1)`],
        [1, `rgba(${blue},0)`],
      ],
    },
    x,
    y,
    { scale: [width / 100, height / 100] },
  );

type Bubble = { [Name in ClipName]: 'canAct' extends LabelOf<Name> ? Name : never }[ClipName];

/** A bubble pops open and floats softly; as soon as it is open, the hinted thing can be pressed. */
export function hintBubble(name: Bubble, hint: Part, scale: number, acts: Extract<keyof Game, `actHint${string}`>): void {
  clip(name, {
    frames: 53,
    labels: { canAct: 4 },
    layers: figure({ hint: hint.by(0, 0, { alpha: 0 }) }).smooth({
      hint: {
        1: { scale: scale * 0.4, alpha: 1 },
        3: { scale: scale * 1.07 },
        4: { scale },
        28: { scale: scale * 1.04 },
        52: { scale },
      },
    }),
    scripts: {
      0: standStill,
      canAct: (_, game) => game[acts](),
      52: (bubble) => bubble.playFrom(5),
    },
  });
}
