/** Where Rilou looks from the front, and her eyes in each mood. */

import { clip, part, shape, switching } from '../../../library/index.ts';
import { blinkFrames, eyes } from './eyes.ts';

/** She glances to one side, then to the other. */
export const aboutTheRoom = { 16: -1.9, 19: -3.4, 29: -1.5, 32: 0, 42: 1.8, 46: 3.6, 57: 1.2, 60: -0.3 };

/** At the table in front of her. */
eyes('Rilou4st4rtable', { pupils: [-28.1, 21.6, 11.6] });
/** Down at her hands. */
eyes('Rilou4st4rtabledo', { pupils: [-28.1, 21.6, 14.3], sunk: 2.5 });
/** Down and to the left. */
eyes('Rilou4st4rtableclay_002', { pupils: [-31.5, 18.2, 12.7], sunk: 1 });
/** Up and to the left, at mom. */
eyes('Rilou4st4rtablebackl', { pupils: [-33.8, 15.9, 6.4], shutBrows: -19.2 });
/** To the right, at Vivo and the toys. */
eyes('Rilou4st4rtableback', { pupils: [-22.8, 26.9, 10.8] });
/** To the right, thinking. */
eyes('Rilou4st4rtable_side', { pupils: [-22.3, 27.4, 8.2] });
/** To the right, at what she puts down. */
eyes('Rilou1Eyeegle', { pupils: [-22.7, 27, 9.4], shutBrows: -19.7 });
/** Glad, looking about. */
eyes('Rilou3st4happy', { frames: 73, glances: aboutTheRoom, shutBrows: -19.4 });
/** Worried, looking about. */
eyes('Rilou4st4tense', { frames: 73, glances: aboutTheRoom, worried: true });
/** Worried, with a tear on each lid. */
eyes('Rilou5crysobing', { frames: 25, worried: true, tears: true });

const awake = part('Rilou1Eyefrontblink', 0, 0, { pose: 0 });
const closing = awake.by(0, 0, { pose: blinkFrames.half });
const squeezed = [-29.9, 23.5].map((x) => shape('M-15 5C-11-11 11-11 15 5', { stroke: { colour: '#4A241A', width: 4.2 } }, x, 6));
const raised = [part('Symbol35', -29.1, -26), part('Symbol35', 22.8, -25.9, { skew: [1, -179] })];
/** She squeezes her eyes with laughter, and peeps out in between. */
clip('rilouLaughingEyes', {
  frames: 80,
  layers: switching({
    0: awake,
    6: closing,
    7: [squeezed, raised],
    38: awake,
    51: closing,
    52: [squeezed, raised],
    73: awake,
  }),
});
