/** The teacher at the pointer, on her way to her place. */
import { clip, part } from '../../../library/index.ts';
import { EYES, head } from '../../cast/teacher/head.ts';
import { carried } from '../../shared/carried.ts';

/** She goes on blinking. */
const alone = [head.fringe, part('maincharactereyekidscopy', ...EYES), part('Bitmap48copy', -63.7, -170, { scale: 0.72 })];
clip('carriedTeacher', { layers: alone });

/** With the three children in front of her; in class she is never carried so. */
clip('carriedTeacherWithChildren', {
  layers: [
    part('Rilou1Eyefrontblinkcopy2', 2.2, 112.8, { scale: 0.728 }),
    part('Boy_eyencopy', 121.3, 75.2, { scale: [0.97, 1.044] }),
    part('Symbo988copy', -111, 43.6, { flip: true }),
    part('jaseye01copy', -107.3, 80.9, { scale: 1.064, turn: -5.5, flip: true }),
    part('Bitmap49copy', -194, -20, { scale: 0.7 }),
    alone,
  ],
});

carried(
  'mc_teacherdragobjectstep2___1',
  ['', part('carriedTeacher', 0, 0, { scale: 0.65 }), 0.69],
  ['', part('carriedTeacherWithChildren', 0, 0, { scale: 0.65 }), 0.69],
);
