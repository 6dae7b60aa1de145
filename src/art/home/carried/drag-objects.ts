/** What hangs at the pointer while the child carries it. */

import { centred, part } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

// the ball, for Vivo and later for Rilou
const ball = centred('Bitmap22_1', 0, 0, { scale: 0.26, flip: true });
carried('Symbol91', ['ball', ball, 0.52], ['ball1', ball, 0.52]);

/** Vivo, off the table. */
carried('Symbol35_1', ['', part('standnormal', 0, 0, { about: [2, -6], scale: 0.87 }), 0.67, 0, 46]);

/** Rilou as she stands: from the side, from the front with her clay turtle, and from the front. */
const rilou = (name: 'Babystnd34normalid' | 'blurrilou_back_clay' | 'Babynormal', scale: number, flip = false) =>
  part(name, 0, 0, { about: [0, 33], scale, flip });
carried(
  'Symbol36_1',
  ['', rilou('Babystnd34normalid', 0.435, true), 0.5, 0, 16],
  ['', rilou('blurrilou_back_clay', 0.76), 0.5, 0, 16],
  // to the front table, where she is nearer
  ['', rilou('Babynormal', 0.472), 0.69, 0, 20],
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

// the small train, by its engine, and the animals that ride on the big one
carried('Symbol102', ['train', part('Bitmap31', 0, 0, { scale: 0.37, about: [80, 50] }), 0.56, 0, 14]);
carried('Symbol103', ['toy1', centred('_64', 0, 0, { scale: 0.27 }), 0.51, -10, 16]);
carried('Symbol105', ['toy2', centred('_66', 0, 0, { scale: 0.2 }), 0.31, -10, 16]);
carried('Symbol106', ['toy3', centred('_67_1', 0, 0, { scale: 0.36, flip: true }), 0.63, -10, 16]);
carried('Symbol107', ['toy4', centred('_68_1', 0, 0, { scale: 0.287 }), 0.455, -10, 16]);
carried('Symbol108', ['toy5', centred('_69_1', 0, 0, { scale: 0.241, flip: true }), 0.315, -10, 16]);
carried('Symbol109', ['toy6', centred('_70___png', 0, 0, { scale: 0.239 }), 0.425, -10, 16]);

/** The toy monkey that Vivo dropped. */
carried('Symbol104', ['monkey2', part('monkey01copy2', 0, 0, { scale: 1.12, flip: true, pose: 0 }), 2, 0, 16]);
