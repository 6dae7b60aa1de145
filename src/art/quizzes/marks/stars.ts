/** The points that a wrong answer costs rise out of sparks. */
import { type ClipName, clip, gone, moving, named, part, pictures, shape, words } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { markScripts } from './scripts.ts';

/** A spark. Its golden edge shows it on a pale card. */
clip('Star11', {
  layers: shape('M0-8.4Q1.5-1.5 7.8 0Q1.5 1.5 0 8.4Q-1.5 1.5-7.8 0Q-1.5-1.5 0-8.4Z', {
    fill: '#FFFFFF',
    stroke: { colour: '#FFC94A', width: 1.6 },
  }),
});

/** The same with a red glow. */
pictures({ redStar: ['redSpark', -14, -14] });

for (const [name, spark] of [
  ['Star11_1', 'Star11'],
  ['redStarTurning', 'redStar'],
] as const) {
  clip(name, { frames: 20, layers: moving(part(spark), { 19: { turn: 143.1 } }) });
}

const sparks = [
  // first frame, from where, turn, to where
  [0, 38.5, -12.8, -161.6, 109.1, 7.3],
  [0, -7.4, -48, 58.8, -48, -108.9],
  [2, 13.1, 5.3, -95.1, 22.8, 77.7],
  [2, -11.6, -40.1, 44.5, -66.1, -89.1],
  [4, 37, -34.5, 159.1, 104.1, -63.6],
  [4, -4.2, 5.7, -61.3, -36.5, 71.4],
  [6, 31.8, -38.8, 144.8, 89.6, -83.6],
  [7, -19.1, -23.8, 5.2, -92, -27.2],
] as const;

/** A burst: the sparks fly apart, slow down and fade. */
function burst(name: 'Star12' | 'redBurst', spark: ClipName): void {
  clip(name, {
    frames: 20,
    layers: sparks.map(([first, fromX, fromY, turn, x, y]) => {
      const last = Math.min(first + 12, 18);
      const fading = { x: x + (fromX - x) / 4, y: y + (fromY - y) / 4, scale: 0.8, ease: 0.33 };
      return moving(part(spark, fromX, fromY, { turn }), {
        0: gone,
        [first]: {},
        [last - 6]: fading,
        [last]: { x, y, scale: 0.5, alpha: 0, ease: 1 },
        [last + 1]: gone,
      });
    }),
    scripts: { 19: finish() },
  });
}

burst('Star12', 'Star11_1');
burst('redBurst', 'redStarTurning');

/** Red digits. White copies all round give them an edge, so that they can be read over any card. */
function points(name: 'Mc_point' | 'Mc_pointcopy', text: string): void {
  const digits = (x: number, y: number, colour: string) => words(text, x, y - 10, { size: 44, colour });
  const edge = Array.from({ length: 16 }, (_, step) => (step * Math.PI) / 8).map((angle) =>
    digits(4 * Math.cos(angle), 4 * Math.sin(angle), '#FFFFFF'),
  );
  clip(name, { layers: [named({ pText: digits(0, 0, '#FF0000') }), edge] });
}

points('Mc_point', '-10');
points('Mc_pointcopy', '-2');

function star(name: 'Starmain33' | 'Starmain33_2', digits: ClipName, y: number, sparks: ClipName): void {
  clip(name, {
    frames: 27,
    layers: [
      named({ pointText: moving(part(digits, 0, y), { 17: { y: y - 78.4 }, 26: { y: y - 120, alpha: 0 } }) }),
      part(sparks, 9.7, 15.2, { scale: 0.84, turn: -45 }).on([5, 25]),
      part(sparks, 0.6, -1.1, { scale: 0.699, turn: 54.2, about: [8.4, -20.4] }).on([2, 20]),
      part(sparks, -5.3, 13.2, { scale: 0.7 }).on([1, 20]),
    ],
    scripts: markScripts(26),
  });
}

// the ten points start above the cross that comes with them
star('Starmain33', 'Mc_point', -30, 'Star12');
star('Starmain33_2', 'Mc_pointcopy', 7.8, 'redBurst');
