/** The class's puppy, and his bowl with the big bone. */
import { centred, clip, figure, named, part, pictures, poses, rest, smooth, still } from '../../../library/index.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { inTurn } from '../../shared/motions.ts';
import { cut, jointed, piece } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, closing, eyes, ground, onFood, shut } from './drawing.ts';
import { dwindling, eater } from './eating.ts';

pictures({
  ee2: cut('_370', -49.5, -54), // head
  fde: cut('_372', 1, -56), // near ear
  fer: cut('_371', -61.5, -49.5), // far ear
  fe33g4: cut('_373', -31, -3.5), // body
  wew3e34: cut('_374', 24.5, 10.5), // tail
});

// Without a last argument the far eye gets the usual narrowing: 0.325 × 0.78 ≈ 0.25 wide. The near
// eye is 2.9 higher over a distance of 32.4, which tilts both by about 5 degrees.
eyes('dogEyes', 'brown', [-1, -25], [-33.4, -22.1], 0.325);

/**
 * Each pose is the key of a drawing in `dogMouth`, so a new order there needs the same order here.
 */
const [smiling, open, full] = [{ pose: 0 }, { pose: 1 }, { pose: 2 }];
poses('dogMouth', 3, {
  0: piece('dogSmile', -27.5, -5),
  1: piece('dogMouthOpen', -30, -6.5),
  2: piece('dogMouthFull', -40.5, -11.5),
});

/**
 * Ears, eyes, mouth and collar go along with the head, and the tail with the body. Head and body
 * are moved apart from each other, so a lunge needs keys for both. The body's joint lies on the
 * ground, which keeps his feet in place when it is stretched or skewed.
 */
const dog = figure(
  {
    nearEar: jointed(part('fde'), 7, -50),
    eyes: part('dogEyes', 0, 0, ahead),
    mouth: jointed(part('dogMouth', 0, 0, smiling), -19, -6),
    head: jointed(part('ee2'), -10, 4),
    farEar: jointed(part('fer'), -38, -46),
    collar: jointed(piece('dogCollar', -28.5, 0), -8, 6),
    body: jointed(part('fe33g4'), 0, ground),
    tail: jointed(part('wew3e34'), 32, 43),
    shadow: shadow(4, ground - 1, 104),
  },
  { nearEar: 'head', eyes: 'head', mouth: 'head', farEar: 'head', collar: 'head', tail: 'body' },
);

// The puppy at rest, from the same parts that `doogeat` moves, so a change to one shows in both.
clip('doogcopy', { layers: dog.parts });

/** On his food card. */
clip('Symbol115', { layers: [centred('_126', 0, 0, { scale: 0.77, flip: true }), shadow(-4, ground - 1, 100)] });

/**
 * The bone stands between the two walls. That is why the front is repeated with each stage of the
 * bone, while the back and the shadow are given once, as the dish behind all stages.
 */
const bowl = { front: piece('dogBowlFront', -33, -28), back: piece('_263', -27.5, -38.5), shadow: shadow(0, 0, 78) };

/** The dog's food. */
dwindling(
  'gdfgrf',
  [piece('dogBone', -29, -62), piece('dogBoneBitten', -29, -51), piece('dogBoneEaten', -29, -50)].map((bone) => [
    bowl.front,
    bone,
  ]),
  [bowl.back, bowl.shadow],
);

/**
 * The bowl rests at y 57 + 4 = 61. While he eats, the tug lifts it to 59 at frame 11, and by 17 it
 * is back here, ready for the next pass.
 */
const food = part('gdfgrf', -91, ground + 4, { scale: 1.3 });

/** The same as the question shows it, where the dog will find it. */
clip('dogFood', { layers: food });

/**
 * The crumbs, the full mouth and the chewing follow this number, but the lunge does not: the head
 * is farthest out from frame 8 to 10, in plain numbers. Whoever moves the bite must move those
 * keys too.
 */
const bite = 9;

/** He winds up, snaps a piece off the bone and chews it, wagging all the while. */
eater('doogeat', {
  frames: 25,
  bite: bite,
  layers: [
    crumbs('#FFF4DC', -50, -6, bite),
    named({ food: smooth(food, { 8: still, 11: { turn: 6, y: ground + 2 }, 14: { turn: -2, y: ground + 3 }, 17: rest }) }),
    dog.smooth({
      head: {
        3: { x: -7, y: 2, turn: 5 },
        8: { x: -37, y: 0, turn: -8 },
        10: { x: -37, y: 3, turn: -10 },
        14: { x: -9, y: 3, turn: 5 },
        17: { y: 5.5, turn: 2 },
        20: { y: 3, turn: 3 },
        24: rest,
      },
      eyes: { 2: onFood, 6: shut, 22: closing, 23: ahead },
      mouth: {
        3: open,
        [bite]: full,
        ...inTurn(bite + 1, 4, 3, { scale: [1.07, 0.88] }, { scale: [0.97, 1.06] }),
        23: { ...smiling, scale: 1 },
      },
      collar: { 3: still, 8: { x: -20, y: 6, turn: 7 }, 10: still, 14: rest },
      nearEar: { 4: { turn: 4 }, 8: { turn: -16 }, 12: { turn: 12 }, 16: { turn: -14 }, 20: { turn: 4 }, 24: rest },
      farEar: { 4: { turn: -3 }, 8: { turn: 6 }, 12: { turn: 22 }, 16: { turn: -4 }, 20: { turn: 7 }, 24: rest },
      body: {
        3: { scale: [1, 1.02], skew: [2, 0] },
        8: { scale: [1.01, 0.94], skew: [-25, 0] },
        10: { scale: [1.01, 0.92] },
        14: { scale: [1, 1.02], skew: [1, 0] },
        24: rest,
      },
      tail: { ...inTurn(0, 7, 3, { turn: -20 }, { turn: 10 }), 24: rest },
    }),
  ],
});
