/** The first thing that a child sees: the park, two friends in their jeep, three animals, and a large button. */
import { backToFront, clip, masked, maskShape, named, part, pictures, rectangle, rest, smooth } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

pictures({
  starring: ['Bitmap2copy3', -47, -47],
  gytty: ['Bitmap91', -115.3, -696.3],
});

const onStage = maskShape(rectangle(-8, -5, 816, 490));
/** The park behind everybody, here and on the pages that lead back here. */
clip('welcomePark', {
  layers: masked(
    onStage,
    backToFront(
      part('_408', -8, -6, { scale: 1.02 }),
      part('Bitmap92', -23.3, 194.1),
      part('Bitmap90', 278, 192.5, { scale: [1.4, 1] }),
      part('gytty', 120, 611.6, { scale: [1, 0.691], skew: [29.8, 0] }),
      part('gytty', 850, 608.9, { scale: [1, 0.691], skew: [-29.8, 180] }),
      part('Bitmap1copy', 452, 158, { scale: 0.2, flip: true }),
      part('Bitmap51_1', 62, 398, { scale: 0.92 }),
    ),
  ),
});

/** The star on the title rocks to and fro. */
clip('starwin', {
  frames: 37,
  layers: smooth(part('starring', -1.6, 0.1, { scale: 0.489, turn: 90 }), { 15: { turn: 180 }, 36: rest }),
});

clip('Welcome', {
  layers: [
    named({ BtnPlay: part('Symbol151_1', 106.5, 295.4) }),
    linkBar(),
    part('starwin', 276.7, 95, { scale: 0.9 }),
    part('titel__1', -9, 45, { scale: 0.6, turn: 3.2 }),
    named({
      BtnSetting: part('Symbol152_1', 756.7, 431),
      BtnInstruction: part('Symbol153_1', 756.5, 432.6),
      BtnCredit: part('Symbol154_1', 756.7, 432.8),
      BtnSound: part('Symbol154copy', 756.9, 428.6),
    }),
    backToFront(
      part('welcomePark', 0, 0),
      part('welcomeGiraffe', 737, 234, { scale: 0.57 }),
      part('welcomeElephant', 268, 402, { scale: 0.55 }),
      part('welcomeJeep', 554, 322, { scale: 0.92 }),
      part('Bitmap1copy', -161.5, -25.6, { scale: 0.879 }),
      part('invitingRings', 106.5, 295.4),
      part('welcomeButterfly'),
    ),
  ],
});
