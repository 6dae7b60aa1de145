/** Rilou waits, laughs and claps. Each clip goes round until she is sent on. */
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { type Pose, rilou } from './figure.ts';

/** Her hands are folded. She is turned to the cards (−1) or to us (1), and has breathed out (0) or in (1). */
const waiting = (facing: number, breath: number): Pose => ({
  lean: 1.6 * facing - 1 - 0.5 * breath,
  stretch: 1 + 0.016 * breath,
  tilt: 2 + 3.5 * facing + 2 * breath,
  turn: 0.7 * facing,
  right: [4, 110, -58],
  left: [40, 110, -36, 'resting'],
});

/** She watches the middle of the stage, and no one card; now and then she looks round at the player. */
const watching = loopWithLeadIn(
  'rilouWatching',
  241,
  14,
  rilou({
    poses: {
      0: {},
      ...inTurn(-14, 7, 28, waiting(-1, 0), waiting(-1.1, 1)),
      194: waiting(0.8, 0.4),
      210: waiting(0.9, 1),
      226: waiting(0.7, 0.3),
      240: waiting(-1, 0),
    },
    eyes: { 0: 'atUs', 5: 'aside', 66: 'aside', 130: 'aside', 186: 'atUs', 230: 'aside' },
    mouth: { 0: 'smiling' },
  }),
);
timedLoop('Babystnd34normalid_01', 73, watching);

const shaken = (up: number, back: number): Pose => ({
  lean: 4 * back - 1,
  stretch: 0.96 + 0.07 * up,
  tilt: 1 + 7 * back + 3 * up,
  shoulders: 5 * up,
  right: [44, 104 - 5 * up, -72],
  left: [62, 100 - 5 * up, -58, 'resting'],
});

/** She holds her tummy, bounces twice in a round, and rocks back once. */
loopWithLeadIn(
  'Babystnd34laughID_01',
  13,
  0,
  rilou({
    poses: { 0: shaken(0, 0), 3: shaken(1, 0.6), 6: shaken(0.15, 1), 9: shaken(1, 0.6), 12: shaken(0, 0) },
    eyes: { 0: 'laughing' },
    mouth: {
      0: 'clapping',
      2: 'laughing',
      5: 'clapping',
      8: 'laughing',
      11: 'clapping',
    },
  }),
);

const apart: Pose = { stretch: 0.965, tilt: 1, right: [28, 98, -170, 'open'], left: [98, 76, 150, 'open'] };
const parting: Pose = { lean: -0.8, tilt: 4, right: [-8, 90, -160, 'open'], left: [80, 80, 160, 'open'] };
const together: Pose = { lean: -1.5, stretch: 1.03, tilt: 6, right: [-38, 84, -152], left: [58, 84, 172] };

loopWithLeadIn(
  'Babystnd34clap_01',
  12,
  0,
  rilou({
    poses: { 0: apart, 4: together, 5: together, 8: parting, 11: apart },
    eyes: { 0: 'laughing' },
    mouth: { 0: 'laughing' },
  }),
);
