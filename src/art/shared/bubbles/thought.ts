/** The thought bubbles in which hints are shown. */
import {
  type ClipName,
  clip,
  type Game,
  type LabelOf,
  masked,
  maskShape,
  type Pages,
  type Pair,
  type Part,
  part,
  shape,
  smooth,
  standStill,
} from '../../../library/index.ts';

/** The inside of the flat thought cloud's picture, bump for bump. */
const inside =
  'M65 47C82 18 122 9 150 25C177 5 218 6 237 31C272 23 303 40 305 70C334 84 340 114 321 134C316 165 283 182 254 172C232 197 187 202 162 186C136 203 95 196 82 172C48 176 22 156 26 128C5 109 9 77 33 66C38 54 50 47 65 47Z';

/** The flat thought cloud, given by its picture's corner and scale, and the thoughts that are seen only inside it. */
export function flatCloud<Label extends string>(x: number, y: number, scale: number, thoughts: Pages<Label>) {
  const mask = maskShape(
    inside.replace(/\d+/g, (length) => `${Number(length) * scale}`),
    x,
    y,
  );
  const pages: Pages<Label> = thoughts.map(([label, ...things]) => [label, masked(mask, things)]);
  return { pages, layers: part('_102_1', x, y, { scale }) };
}

/** A soft blue ground for what is as white as the cloud. */
export const patchOfSky = (x: number, y: number, [width, height]: Pair) =>
  shape(
    'M-100 0a100 100 0 1 0 200 0a100 100 0 1 0 -200 0Z',
    {
      radial: [0, 0, 0, 0, 0, 100],
      stops: [
        [0.7, 'rgb(112,186,248)'],
        [1, 'rgba(112,186,248,0)'],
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
    layers: smooth(hint.by(0, 0, { alpha: 0 }), {
      1: { scale: scale * 0.4, alpha: 1 },
      3: { scale: scale * 1.07 },
      4: { scale },
      28: { scale: scale * 1.04 },
      52: { scale },
    }),
    scripts: {
      0: standStill,
      canAct: (_, game) => game[acts](),
      52: (bubble) => bubble.playFrom(5),
    },
  });
}
