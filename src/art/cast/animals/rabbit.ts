import { centred, clip, part } from '../../../library/index.ts';

/** The pet rabbit, with its shadow. */
clip('Rabbit', { layers: [part('_191', -54, -52.7, { scale: 0.3 }), centred('_7', 2, 51, { scale: [0.248, 0.2] })] });
