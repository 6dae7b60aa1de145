/*
 * Defines a heart picture and a clip in which two copies of it follow separate paths to one
 * vanishing point.
 */
import { type ClipName, clip, gone, moving, part, pictures, still } from '../../../library/index.ts';

/** Two hearts that rise to the upper left, tilt to and fro, and fade. */
export function floatingHearts(name: ClipName, heart: ClipName, picture: '_74' | '_74_1'): void {
  // The keyframes' scales multiply this one: 0.145 by 2.679 is about 0.39.
  pictures({ [heart]: [picture, -145.4, -101.2, { scale: 2.679, turn: -11.7 }] });
  // Both hearts reach alpha 0 on frame 82, the last of 83, so change the length and those keys
  // together. The later one stays hidden until frame 10.
  clip(name, {
    frames: 83,
    layers: {
      later: moving(part(heart, -1, 0.7, { scale: [0.145, 0.111], skew: [-21, -30.4] }), {
        0: gone,
        10: still,
        31: { x: -30.9, y: -42.1, scale: [0.26, 0.2], skew: [-2, -8] },
        51: { x: -100.3, y: -81, scale: [0.28, 0.22], skew: [-34, -38] },
        69: { x: -96.8, y: -167.8, skew: [-8, -12] },
        82: { x: -161, y: -243.3, scale: [0.14, 0.11], skew: [-51, -49.1], alpha: 0 },
      }),
      first: moving(part(heart, -1, 0.7, { scale: [0.145, 0.111], skew: [-21, -30.4] }), {
        20: { x: -50.3, y: -50.6, scale: [0.26, 0.2], skew: [-38, -42] },
        43: { x: -106.6, y: -116.7, scale: [0.42, 0.33], skew: [-6, -10] },
        62: { x: -101.5, y: -193.4, scale: [0.28, 0.22], skew: [-30, -34] },
        82: { x: -161, y: -243.3, scale: [0.14, 0.11], skew: [-51, -49.1], alpha: 0 },
      }),
    },
  });
}

floatingHearts('Heart001', 'Mc_Baloon11', '_74_1');
