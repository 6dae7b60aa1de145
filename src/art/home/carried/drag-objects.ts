/** What hangs at the pointer while the child carries it. */

import { centred, clip, part } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

// the ball, for Vivo and later for Rilou
const ball = centred('Bitmap22_1', 0, 0, { scale: 0.26, flip: true });
carried('Symbol91', ['ball', ball, 0.52], ['ball1', ball, 0.52]);

/** Vivo, off the table; she goes on blinking. */
clip('carriedVivo', {
  layers: [
    part('cateye', -17.6, -4.2, { scale: 0.749, turn: 7.2, about: [-0.1, 0.1] }),
    part('Bitmap32_1', -61.5, -54.5, { scale: 0.25 }),
  ],
});
carried('Symbol35_1', ['', part('carriedVivo', 0, 0, { scale: 1.3 }), 0.9, 0, 46]);

const eyes = part('Rilou1Eyefrontblink', 3.8, -60.5, { scale: 1.009 });

/** Rilou, from place to place. */
clip('carriedRilou', { layers: [eyes, part('Bitmap33_____', -91.2, -160.2, { scale: 0.5 })] });
/** Once she is carried with her clay turtle. */
clip('carriedRilouWithTurtle', {
  layers: [
    eyes.at(3.8, -64.6, { scale: 1.025 }),
    part('Babymouth01_1', -0.8, -25.7, { scale: 0.714, pose: 1 }),
    part('Babyface1_1', 0.6, -82.8, { scale: 0.714, pose: 6 }),
    part('c_finger', 25.4, 51, { scale: 0.739, turn: 14.5, about: [6.2, -14.2], pose: 0 }),
    part('brownclay_1', 0.2, 47.9, { scale: 0.838, pose: 10 }),
    part('c_finger', -27.1, 53, { scale: 0.739, skew: [-32.5, 147.5], about: [6, -14.2], pose: 3 }),
    part('handwww', -50.3, 29.4, { scale: 0.739, turn: -36.7, about: [-0.1, -26.7], pose: 1 }),
    part('handwww', 50.7, 29.9, { scale: 0.739, skew: [35.4, -144.6], about: [-0.1, -26.7], pose: 1 }),
    part('Symbol28', 1.1, 166.1, { scale: 0.739 }),
    part('Babyhand01copy', 26.3, 4.8, { scale: 0.737, skew: [-23.1, -19.8], about: [-8, -25.8], pose: 0 }),
    part('babyhand02copy', -23.8, 0.9, { scale: 0.738, skew: [21.6, 17.3], about: [9.8, -27.9], pose: 0 }),
  ],
});
carried(
  'Symbol36_1',
  ['', part('carriedRilou', 0, 0, { scale: 0.62 }), 0.8, 0, 16],
  ['', part('carriedRilouWithTurtle', 0, 0, { scale: 1.25 }), 0.7, 0, 16],
  // to the front table, where she is nearer
  ['', part('carriedRilou', 0, 0, { scale: 0.62 }), 0.95, 0, 20],
);

// cookies and the plate
carried('Symbol92', ['cookieF', centred('_82', 0, 0, { scale: 0.364 }), 0.6, -10, 14]);
carried('Symbol93', ['cookieD', centred('_96', 0, 0, { scale: 0.273 }), 0.48, -10, 20]);
carried('Symbol94', ['cookieE', centred('_57', 0, 0, { scale: 0.21, turn: 8 }), 0.35, 8, 20]);
carried('Symbol95', ['plate', part('cornplate', 0, 0, { scale: 0.812, pose: 3 }), 0.85]);

// clay, piece by piece, and its tray
const clayBall = part('Gclay', 0, 0, { pose: 1 });
const bead = part('blackclay', 0, 0, { scale: 2.5, pose: 0 });
carried('Symbol96', ['clay1', centred('Bitmap4', 0, 0, { scale: 0.5 }), 0.72, -8, 24]);
carried('Symbol97', ['clay2', clayBall, 2.6, -8, 34]);
carried('Symbol98', ...[3, 4, 5, 6, 7].map((piece) => [`clay${piece}`, clayBall, 2.4, -8, 34] as const));
carried('Symbol99', ['clay8', bead, 7, 0, 34], ['clay9', bead, 7, 0, 34]);
carried('Symbol100', ['clay', part('clayp21', 0, 0, { pose: 10 }), 1.04]);
carried('Symbol101', ['turtle1', part('brownclay_1', 0, 0, { scale: 1.057, about: [-3, 4], pose: 11 }), 1.4, 0, 20]);

// the small train, and the animals that ride on the big one
carried('Symbol102', ['train', centred('Bitmap31', 0, 0, { scale: 0.37 }), 0.56]);
carried('Symbol103', ['toy1', centred('_64', 0, 0, { scale: 0.27 }), 0.51, -10, 16]);
carried('Symbol105', ['toy2', centred('_66', 0, 0, { scale: 0.2 }), 0.31, -10, 16]);
carried('Symbol106', ['toy3', centred('_67_1', 0, 0, { scale: 0.36, flip: true }), 0.63, -10, 16]);
carried('Symbol107', ['toy4', centred('_68_1', 0, 0, { scale: 0.287 }), 0.455, -10, 16]);
carried('Symbol108', ['toy5', centred('_69_1', 0, 0, { scale: 0.241, flip: true }), 0.315, -10, 16]);
carried('Symbol109', ['toy6', centred('_70___png', 0, 0, { scale: 0.239 }), 0.425, -10, 16]);

/** The toy monkey that Vivo dropped. */
carried('Symbol104', ['monkey2', part('monkey01copy2', 0, 0, { scale: 1.12, flip: true, pose: 0 }), 2, 0, 16]);
