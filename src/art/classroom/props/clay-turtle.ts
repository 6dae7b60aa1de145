/** The turtle that Rilou made at home and brings to class. */
import { centred, clip, part, pressLayer, rectangle, standStill } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

const finished = 9;

/** On the rug in front of her. */
clip('brownclaycopy', {
  pages: [
    ['normal', pressLayer(rectangle(-80, -60, 160, 120)), part('brownclay', 6, -4, { scale: 1.5, pose: finished })],
    ['blank'],
  ],
  scripts: { 0: standStill },
});

/** On the cupboard, once the teacher has praised it. */
clip('brownclaycopy2', {
  pages: [['clay9', part('brownclay', 10, 0, { scale: 1.05, pose: finished })], ['blank']],
  scripts: { 0: standStill },
});

const turtle = centred('Bitmap30', 0, 0, { scale: 0.52, flip: true });
carried('mc_turtledragobjectstep2', ['', turtle, 0.66, 0, 18], ['held', turtle, 0.66, 0, 4, 40]);
