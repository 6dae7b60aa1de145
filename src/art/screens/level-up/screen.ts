/** A level is done: over the darkened stage comes a panel with Rilou, her clay turtle and three buttons. */
import { clip, figure, gone, masked, maskShape, moving, named, part, pictures, rest, shape } from '../../../library/index.ts';
import { eyes, hand, handling, mouth, withArms } from '../../cast/rilou/figure.ts';

pictures({ Symbol35bhhg: ['Bitmap7', 6, -696.4, { scale: [1.01, 0.808] }] });

/** A padlock snaps shut once the panel is down. When it opens it shakes, jumps off and bursts into glints. */
clip('padlock', {
  frames: 66,
  labels: { shut: 34, opens: 35, gone: 65 },
  layers: [
    part('mcParticleInternal_linknwcopy2', -5, -8, { scale: 0.5 }).on([50, 62]),
    moving(
      { lock: part('MC_Lock', 4, -4, { about: [28, 34.5], scale: 1.5, alpha: 0 }) },
      {
        lock: {
          0: gone,
          26: rest,
          31: { scale: 0.82, alpha: 1 },
          34: { scale: 0.92 },
          38: { turn: -16 },
          41: { turn: 16 },
          44: { turn: -16 },
          47: { turn: 0 },
          52: { y: -16, scale: 1.3, ease: 1 },
          57: { scale: 0.1, alpha: 0 },
          58: gone,
        },
      },
    ),
  ],
  scripts: { 34: (lock) => lock.stop(), 65: (lock) => lock.stop() },
});

/** The padlock on the Next button, which shines as soon as it is open. */
const { padlock } = named({ padlock: part('padlock') });
clip('MC_Lock_Nextcopy', {
  pages: [
    ['lock', padlock],
    ['unlock', padlock, part('invitingRings', -31.2, 35.2, { scale: 0.74 })],
  ],
  scripts: {
    0: (lock) => lock.stop(),
    1: (lock) => {
      lock.stop();
      const padlock = lock.child('padlock');
      if (padlock.currentLabel === 'shut') padlock.playFrom('opens');
      else padlock.goTo('gone');
    },
  },
});

/** The panel's round-cornered window. */
const inWindow = maskShape(
  'M233 110Q406 103 580 110Q625 110 625 156Q632 266 625 376Q625 421 580 421Q406 428 233 421Q188 421 188 376Q181 266 188 156' +
    'Q188 110 233 110Z',
);

const RAY = 'M0 0L-45-340H45Z';
/** Rays of light turn slowly behind her. */
clip('rewardRays', {
  frames: 144,
  layers: moving({ rays: part('rewardRayWheel') }, { rays: { 143: { turn: (30 * 143) / 144 } } }),
});
clip('rewardRayWheel', {
  layers: Array.from({ length: 12 }, (_, index) => shape(RAY, 'rgba(255,255,255,0.28)', 0, 0, { turn: 30 * index })),
});

const STAR = 'M0-10L3-3.5L10-3L5 2L6.5 9L0 5.5L-6.5 9L-5 2L-10-3L-3-3.5Z';
/** A star that twinkles. */
clip('rewardTwinkle', {
  frames: 48,
  layers: figure({
    star: shape(STAR, { fill: '#FFF8C4', stroke: { colour: '#FFF8C4', width: 3, joins: 'round' } }),
  }).smooth({ star: { 12: { scale: 1.35, turn: 20 }, 24: rest, 36: { scale: 0.6, turn: -14 }, 47: rest } }),
});
const twinkles = [
  [236, 212, 1.5],
  [276, 160, 0.9],
  [574, 206, 1.6],
  [536, 160, 0.9],
  [222, 298, 1],
  [592, 290, 1.1],
].map(([x, y, scale], index) => part('rewardTwinkle', x, y, { scale: scale as number, inStep: 11 * index }));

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

/** A golden star pops out, and rocks from then on. */
clip('rewardStar', {
  frames: 12,
  layers: moving(
    { star: part('starwin', 0, 0, { scale: 0.1, turn: -160 }) },
    { star: { 7: { scale: 2.3, turn: 10, ease: 1 }, 11: { scale: 1.9, turn: 0 } } },
  ),
  scripts: { 11: (star) => star.stop() },
});
/** One after the other, as soon as the panel has come down. */
clip('rewardStars', {
  frames: 40,
  layers: [part('rewardStar', 214, 128).on([20, 39]), part('rewardStar', 604, 128).on([27, 39])],
  scripts: { 39: (stars) => stars.stop() },
});

/** She holds her clay turtle up, proud of it, and laughs till her eyes close. */
clip('rilouWithTurtle', {
  frames: 48,
  layers: withArms(
    handling({
      rightHand: hand(53, 80, 0, { turn: 14.5 }),
      turtle: part('brownclay_1', 0, 72, { scale: 1.55, pose: 11 }),
      leftHand: hand(-55, 84, 3, { turn: -32.5, flip: true }),
    })
      .with({ ...mouth(7), ...eyes('rilouLaughingEyes') })
      .smooth({
        face: { 0: { turn: -3 }, 24: { x: 1.5, turn: 3 }, 47: { x: 0, turn: -3 } },
        rightHand: { 12: { y: 72 }, 24: rest, 36: { y: 72 }, 47: rest },
        turtle: { 12: { y: 63, turn: -4 }, 24: rest, 36: { y: 63, turn: 4 }, 47: rest },
        leftHand: { 12: { y: 76 }, 24: rest, 36: { y: 76 }, 47: rest },
      }),
  ),
});
/** She hops for joy. */
clip('levelUpRilou', {
  frames: 48,
  layers: figure({ her: part('rilouWithTurtle', 0, 255, { about: [0, 255] }) }).smooth({
    her: { 3: { scale: [1.02, 0.97] }, 10: { y: 238, scale: 1 }, 17: { y: 255, scale: [1.02, 0.97] }, 22: rest, 47: rest },
  }),
});

/** The panel. */
clip('Symbol62_2', {
  layers: [
    part('lvl', 249.6, 43, { scale: 0.512 }),
    named({
      lockMC: part('MC_Lock_Nextcopy', 547.5, 383),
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
