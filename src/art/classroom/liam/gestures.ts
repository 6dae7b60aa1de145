/** Liam laughs, claps and cheers, puts up his hand, thinks and prays. */
import { clip, part } from '../../../library/index.ts';
import { handsInFront, raisedArms } from '../../cast/liam/hands.ts';
import { mouthAt } from '../../cast/liam/head.ts';
import { clapping, holdingBelly, quick } from '../../cast/liam/joy.ts';
import { both } from '../../cast/rig/pose.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { openOrRound, saidOnce } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { liam, seated } from './looks.ts';

clip('Mc_Liamlaughcopy2', { frames: 13, layers: liam(holdingBelly) });
clip('Mc_Liamclapcopy', { frames: 13, layers: liam({ eyes: { 0: 'roaming' }, mouth: { 0: 'clapping' }, ...clapping }) });

/** Hurray! Both arms are up. */
clip('Mc_Liamyeahhcopy', {
  frames: 13,
  layers: liam({
    eyes: { 0: 'laughing' },
    mouth: { 0: 'laughing' },
    poses: quick(
      { tilt: -1, stretch: 0.98, left: [52, -14, 162, 'open'], right: [59, -12, 156, 'open'] },
      { tilt: 2.5, stretch: 1.06, left: [58, -30, 146, 'open'], right: [62, -23, 142, 'open'] },
    ),
    pieces: raisedArms,
  }),
});

const slow = thereAndBack(6, 16, 26);

/** "I know!" He stretches, lifts his shoulder and takes his head out of the way, to get his hand higher. */
loopWithLeadIn(
  'Mc_Liamnomalsetcopy2',
  27,
  6,
  liam({
    eyes: { 0: 'atTeacher' },
    mouth: { 0: 'open' },
    poses: slow(
      { lean: 2, stretch: 1.06, tilt: 13, turn: -0.3, nod: -0.3, duck: 3, shoulders: [14, 0] },
      { lean: 2.5, stretch: 1.1, tilt: 16, turn: -0.3, nod: -0.3, duck: 4, shoulders: [20, 0] },
    ),
    left: { 3: [58, -4, 120, 'open'], ...slow([57, -57, 156, 'open', 1.15], [53, -64, 170, 'open', 1.15]) },
  }),
);

/** He taps his chin. */
loopWithLeadIn(
  'Mc_Liam_thinkinganime',
  27,
  6,
  liam({
    eyes: { 0: 'thinking' },
    mouth: { 0: 'smiling' },
    head: slow({ tilt: -4, turn: 0.15, nod: -0.3 }, { tilt: -7, turn: 0.15, nod: -0.3 }),
    left: { 3: [14, 24, -100], ...inTurn(1, 5, 5, [18, 0, -156, 'pointing'], [18.5, 2, -148, 'pointing']) },
    armsDrawnIn: ['right'],
    pieces: { body: seated('Symbol44_1') },
  }),
);

const lip = (pose: number) => part('Mc_boy1lipsync', 0, 0, { pose });
/** His mouth says the prayer with the class. */
saidOnce('liamPrayingMouth', lips.prayerSound, { '.': lip(0), ...openOrRound(lip(4), lip(8)) });

/** He sits up straight, shuts his eyes and lays his palms together. */
loopWithLeadIn(
  'Mc_Liamprayeranime',
  27,
  6,
  liam({
    eyes: { 0: 'atUs', 3: 'halfShut', 5: 'shut' },
    mouth: { 0: mouthAt('liamPrayingMouth') },
    poses: slow({ stretch: 1.01, tilt: -1.5, nod: 0.5 }, { stretch: 1.02, tilt: 3, nod: 0.5 }),
    ...both({
      3: [24, 26, 120, 'edgeOn'],
      5: [6, 19, 184, 'edgeOn'],
      ...slow([0, 18, 180, 'praying'], [0, 17, 180, 'praying']),
    }),
    inFront: handsInFront,
    pieces: raisedArms,
  }),
);
