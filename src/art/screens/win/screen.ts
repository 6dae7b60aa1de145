/** The game is won: everybody laughs in the jeep at the gate of the park. */
import {
  backToFront,
  clip,
  figure,
  type Keys,
  moving,
  named,
  type PartOptions,
  part,
  rest,
  shape,
  still,
  words,
} from '../../../library/index.ts';
import { walkingElephant } from '../../cast/animals/elephant.ts';
import { standingGiraffe } from '../../cast/animals/giraffe.ts';
import { hand, handling, mouth, withArms } from '../../cast/rilou/figure.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';
import { frontMonkey } from '../welcome/friends.ts';

const hat = (x: number, y: number, placement: PartOptions) => ({ hat: part('partyHat', x, y, placement) });

/** The elephant lifts her trunk. */
clip('Elephant_puttrunkup_0youwincopy', {
  frames: 29,
  layers: walkingElephant
    .with({
      trunk: part('elephantnose', 63.7, 19.7, { pose: 1, scale: [1, 0.98], skew: [6.4, -173.6] }),
      eyes: part('elephanteyes', 76.1, -73.8, { turn: -2.9 }),
      nearEar: part('eliearm', -47, -68.8, { scale: 0.623, flip: true, turn: -2.9 }),
      head: part('elephantface', 58, -67, { turn: -2.9 }),
      farEar: walkingElephant.parts.farEar.at(131.8, -77.8, { turn: -2.9 }),
    })
    .with(hat(90, -125, { scale: 1.2, turn: 24 }), { hat: 'head' })
    .smooth({
      trunk: { 7: { x: 80.2, y: 16.7, skew: [-20.8, -200.8] }, 22: rest },
      eyes: { 7: { x: 70, y: -74.4, turn: -7.9 }, 22: rest },
      head: { 7: { x: 52.5, y: -66.1, turn: -7.9 }, 22: rest },
      nearEar: { 7: { x: -52.2, y: -58.8, turn: -7.9 }, 22: rest },
      farEar: { 7: { x: 125.1, y: -83.2, turn: -7.9 }, 22: rest },
    }),
});

/** The giraffe leans forward and lifts her muzzle. */
const lifted = { turn: 20 } as const;
clip('giraffeneckani_makesound_step3copy', {
  frames: 35,
  layers: standingGiraffe.with(hat(-24, -204, { scale: 0.9, turn: 2 }), { hat: 'head' }).smooth({
    tuft: { 8: { ...lifted, x: -44.7, y: -219.2 }, 25: still, 33: rest },
    head: { 8: { x: -32.2, y: -160, scale: [1.01, 1], skew: [20, 27.3] }, 25: still, 33: rest },
    leftEar: { 8: { ...lifted, x: -69.7, y: -208.9 }, 25: still, 33: rest },
    rightEar: { 8: { ...lifted, x: -29.8, y: -196 }, 25: still, 33: rest },
    neck: { 8: { x: -25.9, y: 9.9, turn: -10 }, 25: still, 33: rest },
    body: { 8: { scale: [1, 1.01], skew: [0, -1.4] }, 25: still, 33: rest },
  }),
});

/** Rilou waves both hands in time with the music. */
const overHead = {
  leftHand: hand(-116, 24, 19, { turn: 125, flip: true, scale: 1.2 }),
  rightHand: hand(116, 24, 19, { turn: -125, scale: 1.2 }),
};
clip('partyRilou', {
  frames: 24,
  layers: withArms(
    handling(overHead)
      .with({ ...mouth(7), camera: part('he_cam', 2.2, 69.8) })
      .smooth({
        face: { 0: { turn: -3 }, 12: { turn: 3 }, 23: { turn: -2.5 } },
        leftHand: { 6: { x: -112, y: 4, turn: 145 }, 12: rest, 18: { x: -112, y: 4, turn: 145 }, 23: rest },
        rightHand: { 6: { x: 112, y: 4, turn: -145 }, 12: rest, 18: { x: 112, y: 4, turn: -145 }, 23: rest },
      }),
  ),
});

/** Up and down, twice in a loop: half a second a beat, as the music has it. */
const bouncing = (y: number, height: number): Keys => ({
  6: { y: y - height, ease: 1 },
  12: { y, ease: -1 },
  18: { y: y - height, ease: 1 },
  23: { y, ease: -1 },
});

/** The monkey hops and throws up his arms. */
const cheering = (turn: number): Keys => ({ 6: { turn }, 12: rest, 18: { turn }, 23: rest });
clip('partyMonkey', {
  frames: 24,
  layers: frontMonkey.smooth({ body: bouncing(0, 9), leftArm: cheering(-4), rightArm: cheering(4), tail: cheering(40) }),
});

const riders = moving(
  {
    jas: part('J_laugh', -22, -97.7, { scale: 0.46 }),
    liam: part('Mc_Liamlaugh', 44, -102, { scale: 0.54, flip: true }),
    rilou: part('partyRilou', -66, -35, { scale: 0.33 }),
    teacher: part('teacher_shock', 58, -35.2, { scale: 1.198, about: [0.1, -0.2] }),
  },
  { jas: bouncing(-97.7, 6), liam: bouncing(-102, 6), rilou: bouncing(-35, 5), teacher: bouncing(-35.2, 3) },
);

/** Everybody dances in the jeep; its windscreen is folded down. */
clip('Symbol88copy', {
  frames: 24,
  layers: backToFront(
    part('Tween19', 25.1, 115.8, { inStep: 0, scale: [1.289, 0.921] }),
    part('cartani', -104.1, 112.3, { pose: 0, scale: 0.921 }),
    part('cartani', 113.1, 112.3, { pose: 0, scale: 0.921, flip: true }),
    part('_414', -124.4, -74.8, { scale: 0.461 }),
    part('_422', -81.9, -115.2, { scale: 0.461 }),
    part('_7', -48.2, -44.6, { scale: [0.091, 0.138] }),
    riders.jas,
    part('shadow000', 40.2, -33.5, { scale: [0.266, 0.348], flip: true, about: [0, -0.1] }),
    riders.liam,
    part('_421', -81.4, -59.6, { scale: 0.461 }),
    part('shadow000', 29.2, -18.9, { scale: [0.254, 0.333], flip: true, about: [-0.2, 0] }),
    part('paperbag', -0.4, -12.1, { scale: 1.244, about: [28.2, 38.1] }),
    part('_7', -78.4, 37.9, { scale: [0.129, 0.124] }),
    riders.rilou,
    riders.teacher,
    part('_442', 20.4, -28.4, { scale: 0.461 }),
    part('_412', -140.2, 6.6, { scale: 0.461 }),
  ),
});

/** The title jumps on every beat. */
clip('partyTitle', {
  frames: 24,
  layers: figure({ title: part('you_winNew', 0, 0, { scale: 0.512, about: [225.5, 174.5] }) }).smooth({
    title: { 5: { scale: 0.545, turn: -2 }, 12: rest, 17: { scale: 0.545, turn: 2 }, 23: rest },
  }),
});

/** Fresh grass around the jeep. */
const grass = {
  radial: [0, 0, 0, 0, 0, 100],
  stops: [
    [0.4, 'rgba(76,178,76,0.302)'],
    [1, 'rgba(76,178,76,0)'],
  ],
} as const;
const ground = shape('M0-100A100 100 0 1 1-0.1-100Z', grass, 420, 420, { scale: [3.6, 0.9] });

/** The gate of the park, its fence and the road. */
clip('winPark', {
  layers: backToFront(
    part('Bitmap92', -23.3, 194.1, { scale: 0.5 }),
    ground,
    part('Bitmap90', 208.9, 192.5),
    part('gytty', 81, 611.6, { scale: [1, 0.691], skew: [29.8, 0] }),
    part('gytty', 705.4, 608.9, { scale: [1, 0.691], skew: [-29.8, 180] }),
    part('Bitmap1copy', 846, 158, { scale: 0.353, flip: true }),
    part('Bitmap88', 1540.7, 248.4, { scale: 0.845, flip: true }),
    words('Wildlife Safari', 683, 297, { size: 17, colour: '#56271A', turn: -5 }),
    words('ENTRY', 684, 318, { size: 22, colour: '#56271A', turn: -5 }),
    part('Bitmap1copy', 470, 37, { scale: 0.49 }),
  ),
});

clip('YouWinScreen', {
  layers: [
    linkBar(),
    named({ BtnPlayAgain: part('Symbol116_1', 735.2, 417.9) }),
    part('partyTitle', 158, 157.5),
    part('partyConfettiNear'),
    backToFront(
      part('_408', -4, -2.4, { scale: 1.01, cached: true }),
      part('partyFlags', 0, 0),
      part('winPark', 0, 0, { cached: true }),
      part('partyConfetti'),
      part('partyMonkey', 680, 270, { scale: 0.72 }),
      part('giraffeneckani_makesound_step3copy', 428.1, 194, { scale: 0.557, flip: true, about: [0, -0.1] }),
      part('Elephant_puttrunkup_0youwincopy', 170, 358, { scale: 0.673 }),
      part('partyBalloons', 560, 300),
      part('Symbol88copy', 433.2, 364.1, { scale: 1.1, about: [0, 1.5] }),
    ),
  ],
});
