/** The monkey, facing left: his parts, and how he sits. */
import { clip, figure, moving, part, pictures } from '../../../library/index.ts';

pictures({
  Symbol5: ['_460', -0.2, -0.4, { scale: 0.2 }],
  Symbol6: ['_461', -0.1, 0, { scale: 0.3 }],
  Symbol7: ['_462', -0.1, 0.1, { scale: 0.2 }],
  Symbol8: ['_466', -1.5, -3.2, { scale: 0.2 }],
  Symbol9: ['_465', 0.6, 0.1, { scale: 0.3 }],
  Symbol10: ['_463', -0.3, -0.4, { scale: 0.3 }],
  Symbol11: ['_459', -0.3, -0.5, { scale: 0.3 }],
  Symbol12: ['_468', -0.3, -0.1, { scale: 0.3 }],
  Symbol14: ['_469', -0.2, -0.6, { scale: 0.3 }],
  Symbol16: ['_471', -0.2, -0.1, { scale: 0.2 }],
  Symbol17: ['_472', -0.2, -0.2, { scale: 0.2 }],
  Symbol18: ['_470', 0.1, -0.4, { scale: 0.3 }],
  Symbol20: ['_467', -0.1, -0.5, { scale: 0.3 }],
});

const smile = part('_458_1', 1.4, 38.6, { scale: 0.2 });

/** His head, calm. */
clip('Symbol4_001', { layers: [smile, part('_457', 0, -0.1, { scale: 0.3 })] });

/** His head, chattering. */
clip('Symbol4', {
  frames: 6,
  layers: [
    moving(
      { smile: part('_458_1', 1.4, 38.6, { scale: 0.2 }) },
      { smile: { 3: { x: 2.5, y: 40.9, scale: [0.1, 0.09], jump: true } } },
    ),
    part('_474', -0.3, -0.2, { scale: 0.3 }),
  ],
});

/** Seated, front to back. */
const seatedMonkey = figure({
  nearForearm: part('Symbol6', -375.4, 83, { turn: 0.5, about: [10.5, 11.9] }),
  nearHand: part('Symbol7', -382, 93.4, { turn: 0.5, about: [8.8, 8.6] }),
  nearUpperArm: part('Symbol5', -372.3, 67.5, { turn: 0.5, about: [7.3, 12.4] }),
  head: part('Symbol4_001', -387.8, 39.1, { turn: -4.3, about: [21.9, 24.4] }),
  nearThigh: part('Symbol20', -368.9, 85.7, { turn: -20.5, scale: [0.859, 1] }),
  nearShin: part('Symbol18', -354.2, 110.9, { turn: -20.5, about: [9, 18.4] }),
  nearFoot: part('Symbol17', -354.8, 125.5, { turn: 16.2, about: [10.9, 5.9] }),
  body: part('Symbol11', -367.4, 77.1, { turn: -30.8, about: [21.7, 26.7] }),
  farUpperArm: part('Symbol10', -388.8, 81.9, { turn: -30.8, about: [10.8, 9.7] }),
  farShin: part('Symbol14', -379.7, 106.7, { turn: -20.5, about: [8.7, 15.5] }),
  farFoot: part('Symbol16', -383.2, 121.1, { turn: 20.5, about: [10.7, 7] }),
  farThigh: part('Symbol12', -371.3, 90.9, { turn: -20.5, about: [16, 9.8] }),
  farForearm: part('Symbol9', -396.5, 95.5, { turn: -30.8, about: [11.7, 8] }),
  farHand: part('Symbol8', -405.2, 101.9, { turn: -30.8, about: [8.3, 7.3] }),
});

const chattering = seatedMonkey.with({ head: part('Symbol4', -387.8, 39.1, { turn: -4.3, about: [21.9, 24.4] }) });
clip('monkey_normal_step3_uq2e4', { layers: chattering.parts });
