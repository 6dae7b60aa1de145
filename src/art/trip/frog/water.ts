/** What the frog does to the water. */
import { clip, type Part, part, shape } from '../../../library/index.ts';
import { angleOf, lerp } from '../../shared/geometry.ts';
import { curves, puppet } from '../../shared/puppet.ts';

/**
 * The splash clip's length. Its last frame is 17, on which the second ring and the jet's curve
 * also end; the dive's rings use the same number to end the splash.
 */
export const splashFrames = 18;

/** A ring on the water, which spreads and fades between two frames. */
export function ring(first: number, last: number, [from, to]: readonly [number, number], strength = 1) {
  const line = shape('M-40 0a40 13 0 1 0 80 0a40 13 0 1 0 -80 0', { stroke: { colour: '#FFFFFF', width: 2.2 } });
  return puppet([line], (frame) => {
    // Dividing by one frame more than the span keeps the last frame visible: for frames 0 to 15,
    // frame 15 has age 15/16 and frame 16 reaches 1, which draws nothing.
    const age = (frame - first) / (last + 1 - first);
    if (age < 0 || age >= 1) return [];
    // The ring spreads fast at first and then slows. From 18 to 54, half its age leaves a quarter
    // of the way to go, a radius of 45.
    const radius = lerp(to, from, (1 - age) ** 2);
    return [line.at(0, 0, { scale: radius / 40, alpha: strength * Math.min(1, 0.3 + 5 * age) * (1 - age * age) })];
  });
}

const crown = { front: part('Bitmap39_1', 0, 0, { about: [110, 76] }), back: part('Bitmap38_1', 0, 0, { about: [120, 146] }) };
const jet = part('Bitmap41_1', 0, 0, { about: [45, 140] });

/** A crown of water shoots up and falls apart; then a jet rises from its middle. */
const heights = curves(
  { width: 0.24, height: 0.16, alpha: 1, jet: 0 },
  {
    width: { 3: 0.42, 12: 0.58 },
    height: { 1: 0.36, 4: 0.54, 7: 0.44, 12: 0.05 },
    alpha: { 9: 1, 13: 0 },
    jet: { 7: 0, 12: 0.36, 17: 0.02 },
  },
);

const water = puppet([crown.front, jet, crown.back], (frame) => {
  const { width, height, alpha, jet: rise } = heights(frame);
  // From frame 13 the alpha is 0 and neither wall is drawn, which leaves the jet alone.
  const wall = (one: Part) => (alpha > 0 ? [one.at(0, 0, { scale: [width, height], alpha })] : []);
  return [...wall(crown.front), ...(rise > 0 ? [jet.at(0, 0, { scale: [0.4, rise] })] : []), ...wall(crown.back)];
});

const gravity = 2.8;

/** Each drop's speed across and upwards, and its size. */
const drops = (
  [
    [-4.6, 15, 0.3],
    [-3.4, 19, 0.4],
    [-2, 22, 0.3],
    [-0.8, 20, 0.22],
    [0.4, 23, 0.4],
    [1.8, 21, 0.26],
    [3, 20, 0.42],
    [4.2, 17, 0.26],
    [5.2, 14, 0.34],
  ] as const
).map(([across, up, scale]) => {
  const drop = part('Bitmap40_1', 0, 0, { about: [14, 14], scale });
  return puppet([drop], (frame) => {
    // Time starts at 1, because at 0 the height would be 0 and the drop would be missing from the
    // first frame.
    const time = frame + 1;
    // A drop vanishes once it falls back to its starting height. With an upward speed of 15 it is
    // 10 high at time 10 and gone at 11.
    const height = up * time - (gravity * time * time) / 2;
    return height > 0 ? [drop.at(across * (time + 2), -height - 8, { turn: angleOf(up - gravity * time, across) })] : [];
  });
});

clip('watersplash', { frames: splashFrames, layers: [drops, water, ring(0, 15, [18, 54]), ring(6, 17, [12, 42])] });
