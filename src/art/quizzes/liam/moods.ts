/** Liam waits, laughs and claps. Each clip goes round until he is sent on. */
import { alongWith, clip, switching } from '../../../library/index.ts';
import type { Hand } from '../../cast/liam/hands.ts';
import { clapping, holdingBelly } from '../../cast/liam/joy.ts';
import { both } from '../../cast/rig/pose.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { liam } from './figure.ts';

const behindHisBack: Hand = [22, 35, -68];
const watching = { lean: -2, tilt: -2, turn: -0.9 };

const { leftHand, leftForearm, rightHand, rightForearm, ...inFront } = liam({
  eyes: { 0: 'atPlayer', 4: 'atCards', 183: 'eager', 223: 'atCards' },
  mouth: { 0: 'smiling' },
  poses: {
    ...inTurn(-16, 7, 28, watching, { lean: -2.6, stretch: 1.016, tilt: -5, turn: -0.9 }),
    191: { tilt: 5, turn: 0.4 },
    220: { tilt: 6, turn: 0.4 },
    234: watching,
  },
  ...both({ 12: behindHisBack }),
});

/** The next pose takes his hands from his sides: straight from behind his back they would come before his jumper. */
const hanging = liam({ eyes: { 0: 'atPlayer' }, mouth: { 0: 'smiling' }, armsDrawnIn: ['left', 'right'] });
const pieces = { leftForearm, rightForearm, leftHand, rightHand };
const arms = Object.entries(pieces).map(([name, arm]) => [hanging[name as keyof typeof pieces], alongWith(name, arm)]);

/**
 * His hands behind his back, he watches the middle of the stage, and no one card; now and then he looks round at the player.
 * A round is as long as three of his blinks. His arms are before him until they have come to his sides.
 */
loopWithLeadIn('liamWatching', 235, 12, [switching({ 0: arms, 4: [] }), inFront, switching({ 0: [], 4: arms })]);

clip('Mc_Liamlaugh_withoutbino_01', { frames: 13, layers: liam(holdingBelly) });
clip('Mc_Liamclap_02', { frames: 13, layers: liam({ eyes: { 0: 'eager' }, mouth: { 0: 'laughing' }, ...clapping }) });
