import { clip, moving, pictures, rectangle, shape } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

/** The plate under the score. */
pictures({ marks_001: ['Panel1234', -71.1, -22.5, { scale: [0.347, 0.346] }] });

const shade = shape(
  rectangle(-120, -120, 240, 240),
  {
    radial: [0, 0, 0, 0, 0, 120],
    stops: [
      [0, 'rgba(59,42,85,0.13)'],
      [0.35, 'rgba(59,42,85,0.1)'],
      [0.75, 'rgba(59,42,85,0.02)'],
      [1, 'rgba(59,42,85,0)'],
    ],
  },
  54.4,
  114.4,
  { scale: [1, 1.45] },
);

/** A soft shade behind the child, which sets her off from the backdrop. It fades in: her first quiz has none. */
clip('blackbatchbackside', {
  frames: 37,
  layers: moving(shade, { 0: { alpha: 0 }, 36: { alpha: 1 } }),
  scripts: { 36: finish() },
});
