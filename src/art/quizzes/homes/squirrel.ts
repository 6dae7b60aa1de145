/** The squirrel throws its acorn over its head, bounces it on its tail, catches it and has a nibble. */
import { figure, part, pictures, rest, still } from '../../../library/index.ts';
import { again, inTurn } from '../../shared/motions.ts';
import { shadow } from '../animal/shadow.ts';
import { dropping, dweller, fromJoint, ground, looking } from './dweller.ts';

pictures({
  hhfhf: fromJoint('_288', -15.15, -3.6), // near arm
  squirrelAcorn: fromJoint('squirrel_acorn', -6.6, -8.85),
  squirrelMuzzle: fromJoint('squirrel_muzzle', -5.25, -4.35),
  squirrelJaw: fromJoint('squirrel_jaw', -3.6, -2.7),
  suhead: fromJoint('_285', -21.3, -37.95),
  subody: fromJoint('_286', -18.9, -31.8),
  suhe: fromJoint('_287', -5.4, -57.9), // tail
  ferr: fromJoint('_289', -14.25, -2.7), // far arm
});

/**
 * The acorn has no parent, although the arms have: it flies in the coordinates of the figure, and
 * nothing ties it to the paws. Its place in the list puts it behind the muzzle and near arm but in
 * front of jaw, head and body.
 */
const squirrel = figure(
  {
    nearArm: part('hhfhf', -5.1, 9.9),
    muzzle: part('squirrelMuzzle', -17.4, -0.6),
    acorn: part('squirrelAcorn', -21.9, 14.4),
    jaw: part('squirrelJaw', -17.4, -0.6),
    leftEye: part('dwellerEye', -22.2, -8.1, { scale: [0.76, 0.98], pose: 0 }),
    rightEye: part('dwellerEye', -8.1, -7.5, { pose: 0 }),
    head: part('suhead', -10.5, 4.2),
    body: part('subody', -6, 32.4),
    tail: part('suhe', 4.5, 27.8),
    farArm: part('ferr', -15, 9.8),
    shadow: shadow(-1, ground, 66),
  },
  { nearArm: 'body', farArm: 'body', tail: 'body', head: 'body', muzzle: 'head', jaw: 'head', leftEye: 'head', rightEye: 'head' },
);

/** The frames on which its chatter is heard: it snaps its mouth, or the acorn meets the tail. */
const clicks = [3, 7, 11, 14, 17, 22, 27, 35];
/**
 * These are also the frames on which the acorn's own track has it at 27, -31, on the tail. That
 * track repeats the numbers by hand, so change both together.
 */
const bounces = [19, 25, 31];

/**
 * Both arms use this one track, so they throw, wait and catch together. They keep still up to 32
 * while the acorn is in the air, and reach for it again before it comes down at 42.
 */
const arm = {
  4: { turn: -14 },
  8: { turn: 24 },
  15: { turn: -8 },
  32: still,
  38: { turn: 14 },
  42: { turn: -10 },
  45: { turn: 9 },
  54: still,
  59: rest,
} as const;

// The acorn winds up to 390 degrees on its way back and unwinds to 0 for the catch, so it doesn't
// spin on its way to rest. Ease 1 goes with the peaks at 22 and 28, and -1 with the bounces at 25
// and 31: it slows as it rises and speeds up as it falls. The tail's keys are counted from each
// bounce, -2 to 2, and with bounces six frames apart they never overlap.
dweller(
  'squirrelcopy',
  60,
  squirrel.smooth({
    body: {
      4: { scale: [1.05, 0.92] },
      9: { y: 27.5, scale: [0.97, 1.05] },
      13: { y: 32.4, scale: [1.03, 0.96] },
      16: rest,
      39: still,
      42: { scale: [1.04, 0.94] },
      45: rest,
    },
    head: {
      4: { turn: -8 },
      10: { turn: 9 },
      17: { turn: 15 },
      ...inTurn(19, 4, 3, { turn: 11 }, { turn: 15 }),
      36: { turn: 7 },
      42: { turn: -6 },
      ...inTurn(43, 5, 2, { y: 5.4 }, { y: 4.4 }),
      59: rest,
    },
    tail: {
      4: { turn: 3 },
      10: { turn: 8 },
      ...again(bounces, {
        [-2]: { turn: 2, scale: 1 },
        0: { turn: 7, scale: [1.04, 0.92] },
        2: { turn: -2, scale: [0.98, 1.05] },
      }),
      35: { turn: -8 },
      39: { turn: 6, scale: 1 },
      ...inTurn(39, 3, 5, { turn: -2 }, { turn: 6 }),
      59: rest,
    },
    acorn: {
      4: { y: 19.5 },
      7: { x: -28, y: 2, turn: 20 },
      11: { x: -35, y: -28, turn: 110 },
      15: { x: -6, y: -52, turn: 240 },
      19: { x: 27, y: -31, turn: 360, ease: -0.5 },
      22: { x: 25, y: -50, turn: 390, ease: 1 },
      25: { x: 27, y: -31, turn: 375, ease: -1 },
      28: { x: 25, y: -52, turn: 335, ease: 1 },
      31: { x: 27, y: -31, turn: 350, ease: -1 },
      35: { x: -6, y: -54, turn: 230, ease: 0.5 },
      39: { x: -35, y: -22, turn: 90 },
      42: { x: -22.5, y: 18, turn: 0, ease: -0.2 },
      45: { x: -20.5, y: 10.4, turn: 14 },
      54: still,
      59: rest,
    },
    nearArm: arm,
    farArm: arm,
    jaw: dropping(squirrel.parts.jaw, { ...again(clicks, { [-1]: 0.6, 0: 4, 1: 2.6 }), 39: 4, 42: 0 }),
    ...looking({ 4: 'shut', 6: 'open', 44: 'happy', 56: 'open' }),
  }),
);
