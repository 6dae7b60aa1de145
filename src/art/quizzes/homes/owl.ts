/** The owl tilts its head and hoots, then flutters up from its perch and hoots again. */
import { centred, figure, type Keys, part, pictures, rest, still } from '../../../library/index.ts';
import { mapTrack } from '../../shared/motions.ts';
import { dropping, dweller, eyeStills, fromJoint, looking } from './dweller.ts';

pictures({
  owlBeak: fromJoint('owl_beak', -3.75, -3.6),
  owlJaw: fromJoint('owl_jaw', -3.3, -4.5),
  owlEyeOpen: fromJoint('owl_eye', -4.95, -5.1),
  cf: fromJoint('_297', -22.35, -35.7), // head
  gft: fromJoint('_299', -8.25, -4.05), // wing
  ggfr: fromJoint('_298', -18.75, -38.4), // body
});

// This eye has its own open picture but shares the shut and happy ones. The order of the stills is
// the same too, so `looking` works for the owl unchanged.
eyeStills('owlEye', 'owlEyeOpen');

/**
 * The perch has no parent and stays where it is when the body lifts off; wings and head go up with
 * the body.
 */
const owl = figure(
  {
    beak: part('owlBeak', 0, -7.5),
    jaw: part('owlJaw', 0, -5.4),
    leftEye: part('owlEye', -9.3, -12, { scale: 1.5, pose: 0 }),
    rightEye: part('owlEye', 9.3, -12, { scale: 1.5, pose: 0 }),
    head: part('cf', 0, 1.5),
    leftWing: part('gft', -15.3, 1.5),
    rightWing: part('gft', 15.3, 1.5, { flip: true }),
    body: part('ggfr', 0, 27.6),
    perch: centred('Bitmap53', 0, 31, { scale: 0.6 }),
  },
  { leftWing: 'body', rightWing: 'body', head: 'body', beak: 'head', jaw: 'head', leftEye: 'head', rightEye: 'head' },
);

/** How far the wings are raised. */
const beating = { 3: 12, 7: 8, 11: 112, 14: 30, 17: 118, 20: 36, 23: 104, 27: 0 };
/**
 * A raised wing also grows: 118 degrees give a scale of 1.295, and 0 gives 1. The scale takes the
 * angle without its side, so the right wing turns the other way but keeps the size of the left.
 */
const wing = (side: 1 | -1): Keys => mapTrack(beating, (turn) => ({ turn: side * turn, scale: 1 + turn / 400 }));

// The body crouches at 11, under the first high wing beat, and climbs from 27.6 to 16 by frame 21.
// The jaw is closed from 11 to 17, which parts the two hoots.
dweller(
  'owlcopy',
  28,
  owl.smooth({
    body: {
      4: { scale: [0.98, 1.04] },
      7: still,
      11: { scale: [1.05, 0.92] },
      15: { y: 18, scale: [0.98, 1.03] },
      17: { y: 19, scale: 1 },
      21: { y: 16 },
      25: { y: 27.6, scale: [1.03, 0.96] },
      27: rest,
    },
    head: { 4: { turn: -17 }, 8: still, 13: { turn: 0 }, 19: { turn: 9 }, 23: still, 27: rest },
    leftWing: wing(1),
    rightWing: wing(-1),
    jaw: dropping(owl.parts.jaw, { 3: 3.4, 8: 3.8, 11: 0, 17: 0, 19: 3.4, 25: 3.8, 27: 0 }),
    ...looking({ 9: 'shut', 12: 'open', 18: 'happy', 26: 'open' }),
  }),
);
