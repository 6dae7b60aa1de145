/** Rilou waits, laughs and claps. Each clip goes round until she is sent on. */
import { glad, laughing } from '../../cast/rilou-side/looks.ts';
import { HAND, MOUTH } from '../../cast/rilou-side/rig.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { type Pose, standing } from './figure.ts';

const breathing = (side: number): Pose => ({ lean: 0.9 * side, stretch: 1.014, chin: 1 - 2 * side });

/** She breathes, and sways a little. */
loopWithLeadIn(
  'Babystnd34normalid_01',
  73,
  0,
  standing({ 0: {}, 18: breathing(1), 36: {}, 54: breathing(-1), 72: {} }, { eyes: glad }),
);

const shaken = (up: number, back: number): Pose => ({
  lean: 1 - 4 * back,
  stretch: 0.96 + 0.07 * up,
  chin: 1 + 7 * back + 3 * up,
  shoulders: [5 * up, 5 * up],
  near: [44, 104 - 5 * up, 72],
  far: [-62, 100 - 5 * up, -58, HAND.resting],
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
      mouth: { 0: MOUTH.laughing, 2: MOUTH.overjoyed, 5: MOUTH.laughing, 8: MOUTH.overjoyed, 11: MOUTH.laughing },
      across: true,
    },
  ),
);

const apart: Pose = { stretch: 0.965, chin: 1, near: [28, 98, 170, HAND.spread], far: [-98, 76, 150, HAND.spread] };
const parting: Pose = { lean: 0.8, chin: 4, near: [-8, 90, 160, HAND.spread], far: [-80, 80, 160, HAND.spread] };
const together: Pose = { lean: 1.5, stretch: 1.03, chin: 6, near: [-38, 84, 152], far: [-58, 84, 172] };

loopWithLeadIn(
  'Babystnd34clap_01',
  12,
  0,
  standing({ 0: apart, 4: together, 5: together, 8: parting, 11: apart }, { eyes: laughing, mouth: MOUTH.overjoyed }),
);
