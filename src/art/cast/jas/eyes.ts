/** Jas's eyes, turned a little to the left. */
import { clip, masked, maskShape, moving, part, pictures, switching } from '../../../library/index.ts';

pictures({
  Symbol40_1: ['_408_', -10.5, -4.9, { scale: 0.37, turn: 1.8 }],
  Symbol2copy2: ['j__3', 4.5, -2.8, { scale: 0.055, flip: true }],
  Symbol1copy3: ['_409_', -7.7, -7.7, { scale: 0.312 }],
});

const SMALL = { scale: 0.2 } as const;

// lash lines and lids of both eyes: open, half closed, closed
clip('Symbol8_1', { layers: [part('j____10', -40.1, -4.2, SMALL), part('j______9', 5.3, -12.5, SMALL)] });
clip('Symbol9_1', { layers: [part('j____12', -40.1, -1.3, SMALL), part('j_____11', 5.4, -9.3, SMALL)] });
clip('Symbol10_1', { layers: [part('j____14', -39.6, 0.2, SMALL), part('j___13', 5.1, -7.2, SMALL)] });
clip('Symbol3copy2', { layers: [part('j___5', -33.2, -6.1, SMALL), part('j___4', 5.8, -9.1, SMALL)] });
clip('Symbol4copy2', { layers: [part('j__6', -33.2, -7.4, SMALL), part('j__5', 5.8, -10.4, SMALL)] });
clip('Symbol7copy', { layers: [part('j__8', -32.9, -9.4, SMALL), part('j___7', 6.1, -12.4, SMALL)] });

const openings = maskShape(
  'M-31.1 10a10.8 9.7 0 1 0 21.6 0a10.8 9.7 0 1 0 -21.6 0M5.3 6.6a12.7 11.2 0 1 0 25.4 0a12.7 11.2 0 1 0 -25.4 0',
);

/** Her eyes, straight ahead: a blink every two seconds. */
clip('jaseye01', {
  frames: 50,
  layers: [
    moving(
      {
        right: part('Symbol40_1', 13.2, -15.5),
        left: part('Symbol40_1', -28.5, -9, { scale: [0.81, 1], skew: [-27.4, 150.1], about: [0.1, -0.3] }),
      },
      {
        right: {
          4: { y: -15, jump: true },
          7: { x: 13.4, y: -13.6, jump: true },
          11: { x: 13.2, y: -14.7, jump: true },
          13: { y: -15.5, jump: true },
        },
        left: {
          4: { y: -8.5, jump: true },
          7: { x: -28.3, y: -7.1, jump: true },
          11: { x: -28.5, y: -8.3, jump: true },
          13: { y: -9, jump: true },
        },
      },
    ),
    switching({
      0: [part('Symbol8_1', -1.3, 4.6, { inStep: 0 }), part('Symbol3copy2', -1.4, 2.1, { inStep: 0 })],
      4: [part('Symbol9_1', -1.1, 7.7, { inStep: 0 }), part('Symbol4copy2', -1.4, 3.4, { inStep: 0 })],
      7: [part('Symbol10_1', -1, 13.5, { inStep: 0 }), part('Symbol7copy', -1.7, 5.4, { inStep: 0 })],
      11: [part('Symbol9_1', -1.1, 7.7, { inStep: 0 }), part('Symbol4copy2', -1.4, 3.4, { inStep: 0 })],
      13: [part('Symbol8_1', -1.3, 4.6, { inStep: 0 }), part('Symbol3copy2', -1.4, 2.1, { inStep: 0 })],
    }),
    part('Symbol2copy2', -29.3, 17.8, { inStep: 0 }),
    masked(
      openings,
      part('Symbol1copy3', -19.6, 10.6, { scale: [1.06, 1.2], inStep: 0 }),
      part('Symbol1copy3', 17, 7.2, { scale: [1.24, 1.36], inStep: 0 }),
    ),
    part('j__2', -31.4, -4.8, { scale: 0.199 }),
    part('j_1', -35, -18, { scale: [0.296, 0.3] }),
  ],
});
