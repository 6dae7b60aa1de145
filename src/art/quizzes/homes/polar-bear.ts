/** The polar bear rears up, growls and paddles with its paws, thumps down into the snow and shakes its head. */
import { figure, gone, type Keys, moving, part, pictures, rest, still } from '../../../library/index.ts';
import { inTurn } from '../../shared/motions.ts';
import { shadow } from '../animal/shadow.ts';
import { dropping, dweller, fromJoint, ground, looking } from './dweller.ts';

pictures({
  polarBearMuzzle: fromJoint('polar_bear_muzzle', -10.65, -7.35),
  polarBearJaw: fromJoint('polar_bear_jaw', -7.2, -5.4),
  pbearhead: fromJoint('_290', -21, -24.15),
  polarBearForeleg: fromJoint('polar_bear_foreleg', -11.25, -6.15),
  polarBearHindLeg: fromJoint('polar_bear_hind_leg', -9.6, -11.4),
  pbearbody: fromJoint('_291', -45.45, -27.45),
  polarBearFarForeleg: fromJoint('polar_bear_far_foreleg', -11.1, -6.6),
  polarBearFarHindLeg: fromJoint('polar_bear_far_hind_leg', -9.9, -9.15),
  snowPuff: fromJoint('snow_puff', -8.1, -7.05),
});

/**
 * Body and near hind leg share the joint at 24, 13.5, so the bear rears up about its hip. Both
 * hind legs lack a parent and stay down, while the forelegs and the head rise with the body.
 */
const bear = figure(
  {
    muzzle: part('polarBearMuzzle', -22.5, -3),
    jaw: part('polarBearJaw', -21.6, -0.6),
    leftEye: part('dwellerEye', -24.3, -10.8, { scale: [0.7, 0.9], pose: 0 }),
    rightEye: part('dwellerEye', -11.1, -10.2, { scale: 0.92, pose: 0 }),
    head: part('pbearhead', -10.5, -1.5),
    foreleg: part('polarBearForeleg', -4, 7.8),
    hindLeg: part('polarBearHindLeg', 24, 13.5),
    body: part('pbearbody', 24, 13.5),
    farForeleg: part('polarBearFarForeleg', -13.5, 7.5),
    farHindLeg: part('polarBearFarHindLeg', 13, 10.5),
    shadow: shadow(3, ground, 76),
  },
  { foreleg: 'body', farForeleg: 'body', head: 'body', muzzle: 'head', jaw: 'head', leftEye: 'head', rightEye: 'head' },
);

/** The frame on which its forepaws land, as the growl dies away. */
const lands = 28;

/**
 * The angles are relative to the body, which is itself turned by about 30 degrees meanwhile. Each
 * foreleg swings between its two angles and is back at rest on the frame of landing.
 */
const paddling = (first: number, second: number): Keys => ({
  2: still,
  ...inTurn(4, 4, 5, { turn: first }, { turn: second }),
  [lands]: rest,
});

/**
 * The puff is hidden until the landing. With `lands` at 28 it is largest at 33, has faded at 38
 * and is gone at 39, well within the 45 frames.
 */
const flyingTo = (x: number): Keys => ({
  0: gone,
  [lands]: { scale: 0.6 },
  [lands + 5]: { x, y: 25, scale: 1.3, ease: 1 },
  [lands + 10]: { y: 28, alpha: 0 },
  [lands + 11]: gone,
});

// The puffs come first, so they lie in front of the bear; they start at -22 and 0 and drift apart
// to -31 and 7. Some keys follow `lands`, but others around it are plain numbers, such as 22 and
// 32 of the body or 31 of the eyes. If the landing moves, check that these still come before or
// after it as they do now.
dweller('PolarBearcopy', 45, [
  moving(part('snowPuff', -22, 31), flyingTo(-31)),
  moving(part('snowPuff', 0, 32), flyingTo(7)),
  bear.smooth({
    body: { 2: { turn: -1 }, 9: { turn: 31 }, 16: { turn: 28 }, 22: { turn: 33 }, [lands]: { turn: -1, ease: -1 }, 32: rest },
    head: {
      2: { turn: -4 },
      9: { turn: -14 },
      15: { turn: -25 },
      21: { turn: -14 },
      [lands]: { turn: 3 },
      ...inTurn(lands, 4, 3, { y: 0.5, turn: -11 }, { y: -1, turn: 8 }),
      44: rest,
    },
    foreleg: paddling(11, -3),
    farForeleg: paddling(30, 46),
    // a step forward, so that it stands on two legs well apart
    farHindLeg: { 2: still, 5: { x: 10, y: 8, turn: 10 }, 9: { x: 7, y: 10.5, turn: 0 }, 23: still, [lands]: rest },
    hindLeg: { 2: still, 9: { x: 26.5 }, 23: still, [lands]: rest },
    shadow: { 2: still, 9: { x: 10 }, 22: still, [lands]: rest },
    jaw: dropping(bear.parts.jaw, { 1: 0, 6: 5.2, 11: 4.2, 14: 5.2, 18: 4.4, 22: 5, 27: 0, 31: 0, 35: 2, 40: 2, 44: 0 }),
    ...looking({ [lands]: 'shut', 31: 'happy', 42: 'open' }),
  }),
]);
