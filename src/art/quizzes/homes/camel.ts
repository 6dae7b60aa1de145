/** The camel stretches its neck up to the sun and groans, with a wobbling jaw, bobbing humps and a swishing tail. */
import { figure, part, pictures, rest } from '../../../library/index.ts';
import { inTurn } from '../../shared/motions.ts';
import { shadow } from '../animal/shadow.ts';
import { dropping, dweller, fromJoint, ground, looking } from './dweller.ts';

// Each pair of numbers sets the picture off from its joint, so a `turn` in the keyframes below
// swings the part about that joint.
pictures({
  camelMuzzle: fromJoint('camel_muzzle', -10.2, -5.85),
  camelJaw: fromJoint('camel_jaw', -7.05, -6.6),
  camelhead: fromJoint('_294', -15.9, -23.55),
  camelNeck: fromJoint('camel_neck', -18, -22.8),
  camelForeleg: fromJoint('camel_foreleg', -5.1, -4.5),
  camelbody: fromJoint('_295', -21.3, -51.45),
  camelsd: fromJoint('_296', -1.5, -1.5), // tail
});

/**
 * Places are in the coordinates of the whole figure, not of the parent: the tail at y 2.1 belongs
 * to a body whose joint is down at 32.7. The second table says what carries what, so a turn of the
 * neck takes along head, jaw and eyes.
 */
const camel = figure(
  {
    muzzle: part('camelMuzzle', -24.9, -14.1),
    jaw: part('camelJaw', -24.3, -10.5),
    leftEye: part('dwellerEye', -24.3, -22.6, { scale: [0.66, 0.86], pose: 0 }),
    rightEye: part('dwellerEye', -13.5, -21.6, { scale: 0.88, pose: 0 }),
    head: part('camelhead', -15.3, -12),
    foreleg: part('camelForeleg', 1.5, 8.4),
    neck: part('camelNeck', -5.1, 6),
    body: part('camelbody', 10.5, 32.7),
    tail: part('camelsd', 28.8, 2.1),
    shadow: shadow(8, ground, 60),
  },
  { tail: 'body', foreleg: 'body', neck: 'body', head: 'neck', muzzle: 'head', jaw: 'head', leftEye: 'head', rightEye: 'head' },
);

// Frames run from 0 to 28, and rest at 28 closes the act. A `y` is a place and not a shift, so 7
// lifts the foreleg by 1.4 from 8.4. In the tail the key 25 stands after the spread and wins if
// both name that frame.
dweller(
  'Camelcopy',
  29,
  camel.smooth({
    body: { 2: { scale: [1.02, 0.97] }, ...inTurn(2, 4, 5, { scale: [0.99, 1.04] }, { scale: [1.01, 0.98] }), 28: rest },
    neck: { 2: { turn: -6 }, 8: { turn: 6, scale: [1, 1.14] }, 15: { turn: 2 }, 22: { turn: -12, scale: [1, 1.06] }, 28: rest },
    head: { 2: { turn: -3 }, 8: { turn: 15 }, 13: { turn: 20 }, 18: { turn: 6 }, 23: { turn: 14 }, 28: rest },
    foreleg: { 3: rest, 8: { y: 7, turn: 26 }, 12: rest, 17: { y: 7, turn: 22 }, 22: rest },
    tail: { ...inTurn(0, 5, 5, { turn: -52 }, { turn: -4 }), 25: { turn: -26 }, 28: rest },
    jaw: dropping(camel.parts.jaw, { 1: 0, 4: 3.8, 8: 5, 11: 3.4, 14: 5, 17: 3.2, 20: 4.8, 25: 4, 28: 0 }),
    ...looking({ 6: 'shut', 18: 'open' }),
  }),
);
