/** A level is done: over the darkened stage comes a panel with Rilou, her clay turtle and three buttons. */
import { clip, masked, maskShape, named, part, pictures, shape } from '../../../library/index.ts';

pictures({ Symbol35bhhg: ['Bitmap7', 6, -696.4, { scale: [1.01, 0.808] }] });

/** The panel's round-cornered window. */
const inWindow = maskShape(
  'M233 110Q406 103 580 110Q625 110 625 156Q632 266 625 376Q625 421 580 421Q406 428 233 421Q188 421 188 376Q181 266 188 156' +
    'Q188 110 233 110Z',
);

const twinkles = [
  [236, 212, 1.5],
  [276, 160, 0.9],
  [574, 206, 1.6],
  [536, 160, 0.9],
  [222, 298, 1],
  [592, 290, 1.1],
].map(([x, y, scale], index) => part('rewardTwinkle', x, y, { scale, inStep: 11 * index }));

const hills = [
  shape('M170 386C270 360 390 366 460 386C530 402 590 398 645 384V440H170Z', 'rgba(143,208,138,0.75)'),
  shape('M170 354C252 320 332 316 412 334C490 350 570 340 645 316V440H170Z', {
    linear: [0, 316, 0, 430],
    stops: [
      [0, '#CDEFA0'],
      [1, '#8FD08A'],
    ],
  }),
];

/** The panel. */
clip('Symbol62_2', {
  layers: [
    part('lvl', 249.6, 43, { scale: 0.512 }),
    named({
      lockMC: part('MC_Lock_Nextcopy', 553.8, 376),
      BtnHome: part('Symbol115_1', 297.8, 420.5),
      BtnReplay: part('Symbol114_1', 408, 452.5),
      BtnNext: part('Symbol113_1', 516.3, 418.2),
    }),
    part('rewardStars'),
    masked(
      inWindow,
      part('levelUpRilou', 405.5, 300, { scale: 0.85 }),
      part('partyConfetti', 164, 100, { scale: 0.62 }),
      hills,
      twinkles,
      part('rewardRays', 406, 284),
    ),
    part('_458', 163.8, 86.1, { scale: [1.654, 1.803] }),
  ],
});

/** The panel waits above the stage, the dark sheet is still clear. */
clip('Levelup', {
  layers: named({
    mc: part('Symbol62_2', 23.4, -468, { scale: 0.912 }),
    alphaPatch: part('Symbol35bhhg', 389.9, 1011.9, { scale: 1.02, about: [400, 300], alpha: 0 }),
  }),
});
