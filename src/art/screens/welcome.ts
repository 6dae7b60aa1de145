/** The first thing that a child sees: the park, two friends in their jeep, three animals, and a large button. */
import { backToFront, clip, figure, moving, named, part, pictures, rest, shape } from '../../library/index.ts';
import { walkingElephant } from '../trip/elephant.ts';
import { standingGiraffe } from '../trip/giraffe.ts';
import { standingJas } from '../trip/jas-trip.ts';
import { seatedMonkey } from '../trip/monkey.ts';
import { linkBar } from './link-bar.ts';

// The two numbers shift the bitmap against the part's origin. The star turns about that origin, so
// other values than -47 would make it swing instead of rock on the spot. gytty reaches some 696 up
// from its origin, which is why the park places it as low as y 611.6; a small change of its scale
// or skew moves its top a long way.
pictures({
  starring: ['Bitmap2copy3', -47, -47],
  gytty: ['Bitmap91', -115.3, -696.3],
});

/** The park behind everybody. */
clip('welcomePark', {
  layers: backToFront(
    part('_408', -8, -6, { scale: 1.02 }),
    part('Bitmap92', -23.3, 194.1, { scale: 0.5 }),
    part('Bitmap90', 208.9, 192.5),
    part('gytty', 159, 611.6, { scale: [1, 0.691], skew: [29.8, 0] }),
    part('gytty', 783.4, 608.9, { scale: [1, 0.691], skew: [-29.8, 180] }),
    part('Bitmap1copy', 690, 90, { scale: 0.488, flip: true }),
    part('Bitmap51_1', -24, 190, { scale: 1.02 }),
  ),
});

/** The elephant beside the road. The friends don't blink at the same time. */
clip('welcomeElephant', {
  frames: 59,
  layers: walkingElephant.with({ eyes: part('elephanteyes', 78.8, -70.6, { inStep: 28 }) }).parts,
});

/** The giraffe looks over everybody. */
clip('welcomeGiraffe', { layers: standingGiraffe.parts });

/** The monkey looks up at the children and nods. */
clip('welcomeMonkey', {
  frames: 60,
  layers: seatedMonkey.moving({ head: { 24: { turn: -9 }, 30: { turn: -9 }, 59: rest } }),
});

/**
 * Measured in the forearm's own coordinates, across its width of -5.6 to 5.6, before it is turned.
 * At a turn of 205 the darker end comes out on the right: -6 × cos 205° is about 5.4.
 */
const skin = {
  linear: [-6, 0, 7, 0],
  stops: [
    [0, '#F4B39B'],
    [1, '#FFE6D6'],
  ],
} as const;

/** Jas waves from the jeep. */
const waving = standingJas
  .with({
    mouth: part('j_lipcopyfgfg', -13.5, -21),
    eyes: part('jaseye01', -7.7, -54.1, { scale: 1.064, turn: 5.5, inStep: 36 }),
    body: part('Symbol62', -4.7, 150.1),
  })
  .with(
    {
      palm: part('_140', 47.4, -19.5, { scale: 0.23, about: [43, 106], turn: 25 }),
      forearm: shape('M-5.6 0a5.6 5.6 0 0 1 11.2 0c0 9-1 15-1.4 27h-8.4c-0.4-12-1.4-18-1.4-27Z', skin, 36, 5, { turn: 205 }),
      upperArm: part('juhand', 17, 3, { about: [-0.2, -7.5], turn: -82 }),
    },
    { palm: 'forearm' },
  );
/**
 * Kept out of the figure because it never moves. Placed after the figure in the layers, it lies
 * behind all of her other parts.
 */
const farArm = part('jhand01', -27, 4, { about: [-0.4, -11.3], turn: 14 });
// Only the forearm has keys for the wave, as the palm is tied to it and follows. It swings between
// 190 and 216 about its resting turn of 205, is back there at 36 and then pauses. Everything that
// moves is at rest again on frame 99, the last one, so the loop starts over without a jump.
clip('welcomeJas', {
  frames: 100,
  layers: [
    waving.moving({
      face: { 48: { turn: 2.4, y: -60.7 }, 99: rest },
      fringe: { 48: { turn: 2.4, x: -2.2, y: -92.6 }, 99: rest },
      backHair: { 48: { turn: 2.4 }, 99: rest },
      forearm: { 7: { turn: 190 }, 14: { turn: 216 }, 21: { turn: 190 }, 28: { turn: 216 }, 36: rest, 99: rest },
    }),
    farArm,
  ],
});

/** Rilou stands beside her and laughs. */
const laughing = figure(
  {
    eyes: part('Rilou1Eyefrontblink', 4.3, -56.9, { scale: 1.387 }),
    mouth: part('Babymouth01_1', -1.9, -4.3, { scale: 0.966, pose: 7 }),
    face: part('Babyface1_1', 0, -81.5, { scale: 0.966, pose: 6 }),
    camera: part('he_cam', 2.2, 69.8),
    body: part('Symbol28', 0.7, 255.4),
    rightArm: part('Babyhand01copy', 35.8, 36.5, { about: [-7.9, -25.9], turn: -38 }),
    leftArm: part('babyhand02copy', -34.9, 30.2, { about: [9.7, -27.9], turn: 38 }),
  },
  { eyes: 'face', mouth: 'face' },
);
// Eyes and mouth are tied to the face and tilt with it. The last key repeats the first, turn -3
// and x 0, instead of using rest: the face is placed without a turn, so rest would make it jump
// from 0 to -3 at each loop. With 80 frames against Jas's 100, the two fall into step again only
// after 400.
clip('welcomeRilou', {
  frames: 80,
  layers: laughing.moving({ face: { 0: { turn: -3 }, 40: { turn: 1.5, x: 2 }, 79: { turn: -3, x: 0 } } }),
});

/** The star on the title rocks to and fro. */
clip('starwin', {
  frames: 37,
  layers: moving({ star: part('starring', -1.6, 0.1, { scale: 0.489, turn: 90 }) }, { star: { 15: { turn: 180 }, 36: rest } }),
});

// Layers run from front to back, so BtnPlay covers everything else; backToFront lets the scene be
// listed the other way round, beginning with the park. The order there matters: the friends come
// after _422 and before _412, which hides their lower parts, and the fingers and _140 come after
// _412 to lie on top of it. The two c_finger parts mirror each other about x 470.5, close to
// Rilou's 470, so they must move along with her.
clip('Welcome', {
  layers: [
    named({ BtnPlay: part('Symbol151_1', 106.5, 295.4) }),
    linkBar(),
    part('starwin', 356, 76, { scale: 1.11 }),
    part('titel__1', -1.9, 26.8, { scale: 0.76, turn: 3.2 }),
    named({
      BtnSetting: part('Symbol152_1', 756.7, 431),
      BtnInstruction: part('Symbol153_1', 756.5, 432.6),
      BtnCredit: part('Symbol154_1', 756.7, 432.8),
      BtnSound: part('Symbol154copy', 756.9, 428.6),
    }),
    backToFront(
      part('welcomePark'),
      part('welcomeGiraffe', 737, 243, { scale: 0.787 }),
      part('welcomeElephant', 246, 343, { scale: 0.71, turn: -2.3 }),
      part('_422', 394, 234, { scale: 0.84 }),
      part('welcomeJas', 646, 369, { scale: 1.15 }),
      part('welcomeRilou', 470, 358, { scale: 0.68 }),
      part('_412', 346, 391, { scale: 0.66 }),
      part('c_finger', 419, 395, { pose: 13, scale: 0.84, turn: 8 }),
      part('c_finger', 522, 395, { pose: 13, scale: 0.84, turn: -8, flip: true }),
      part('_140', 612, 424, { scale: 0.3, turn: 176 }),
      part('welcomeMonkey', 306, 452, { scale: 2.099, flip: true, about: [-387.8, 55] }),
      part('Bitmap1copy', -161.5, -25.6, { scale: 0.879 }),
    ),
  ],
});
