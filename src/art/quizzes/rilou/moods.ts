/** Rilou waits, laughs and claps. Each clip goes round until she is sent on. */
import { glad, laughing, sideways } from '../../cast/rilou-side/looks.ts';
import { handStills, mouthStills } from '../../cast/rilou-side/rig.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { type Pose, standing } from './figure.ts';

/** Her hands are folded. She is turned to the cards (−1) or to us (1), and has breathed out (0) or in (1). */
const waiting = (facing: number, breath: number): Pose => ({
  lean: 1 - 1.6 * facing + 0.5 * breath,
  stretch: 1 + 0.016 * breath,
  chin: 2 + 3.5 * facing + 2 * breath,
  facing: 0.7 * facing,
  near: [4, 110, 58],
  far: [-40, 110, -36, handStills.resting],
});

/** She watches the middle of the stage, and no one card; now and then she looks round at the player. */
const watching = loopWithLeadIn(
  'rilouWatching',
  241,
  14,
  standing(
    {
      0: {},
      ...inTurn(-14, 7, 28, waiting(-1, 0), waiting(-1.1, 1)),
      194: waiting(0.8, 0.4),
      210: waiting(0.9, 1),
      226: waiting(0.7, 0.3),
      240: waiting(-1, 0),
    },
    // her eyes change behind a blink, so the same look again is a blink
    { eyes: { 0: glad, 5: sideways, 66: sideways, 130: sideways, 186: glad, 230: sideways } },
  ),
);
timedLoop('Babystnd34normalid_01', 73, watching);

const shaken = (up: number, back: number): Pose => ({
  lean: 1 - 4 * back,
  stretch: 0.96 + 0.07 * up,
  chin: 1 + 7 * back + 3 * up,
  shoulders: [5 * up, 5 * up],
  near: [44, 104 - 5 * up, 72],
  far: [-62, 100 - 5 * up, -58, handStills.resting],
});

/** She holds her tummy, bounces twice in a round, and rocks back once. */
loopWithLeadIn(
  'Babystnd34laughID_01',
  13,
  0,
  standing(
    { 0: shaken(0, 0), 3: shaken(1, 0.6), 6: shaken(0.15, 1), 9: shaken(1, 0.6), 12: shaken(0, 0) },
    {
      eyes: laughing,
      mouth: {
        0: mouthStills.laughing,
        2: mouthStills.overjoyed,
        5: mouthStills.laughing,
        8: mouthStills.overjoyed,
        11: mouthStills.laughing,
      },
    },
  ),
);

const apart: Pose = { stretch: 0.965, chin: 1, near: [28, 98, 170, handStills.spread], far: [-98, 76, 150, handStills.spread] };
const parting: Pose = { lean: 0.8, chin: 4, near: [-8, 90, 160, handStills.spread], far: [-80, 80, 160, handStills.spread] };
const together: Pose = { lean: 1.5, stretch: 1.03, chin: 6, near: [-38, 84, 152], far: [-58, 84, 172] };

loopWithLeadIn(
  'Babystnd34clap_01',
  12,
  0,
  standing({ 0: apart, 4: together, 5: together, 8: parting, 11: apart }, { eyes: laughing, mouth: mouthStills.overjoyed }),
);
