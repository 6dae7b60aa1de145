/** A level is done: over the darkened stage comes a panel with Rilou, her clay turtle and three buttons. */
import { clip, cut, masked, named, part, pictures, rest } from '../../library/index.ts';
import { hand, handling, mouth, withArms } from '../home/rilou-front.ts';

pictures({ Symbol35bhhg: ['Bitmap7', 6, -696.4, { scale: [1.01, 0.808] }] });

/** The padlock on the Next button; gone once it is open. */
clip('MC_Lock_Nextcopy', {
  pages: [['lock', part('MC_Lock', -14, -17.2, { scale: 0.5 })], ['unlock']],
  scripts: { 0: (lock) => lock.stop(), 1: (lock) => lock.stop() },
});

/** The panel's round-cornered window. */
const inWindow = cut(
  'M235 113Q408 106 581 113Q625 113 625 157Q632 267 625 377Q625 421 581 421Q408 428 235 421Q191 421 191 377Q184 267 191 157' +
    'Q191 113 235 113Z',
);

/** She holds her clay turtle up, proud of it, and laughs. */
clip('levelUpRilou', {
  frames: 49,
  layers: withArms(
    handling({
      rightHand: hand(53, 62, 0, { turn: 14.5 }),
      turtle: part('brownclay_1', 0, 56, { scale: 1.75, pose: 11 }),
      leftHand: hand(-55, 66, 3, { turn: -32.5, flip: true }),
    })
      .with(mouth(7))
      .moving({
        face: { 0: { turn: -2 }, 24: { x: 1.5, turn: 2 }, 48: { x: 0, turn: -2 } },
        rightHand: { 24: { y: 58 }, 48: rest },
        turtle: { 24: { y: 52 }, 48: rest },
        leftHand: { 24: { y: 62 }, 48: rest },
      }),
  ),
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
    masked(inWindow, part('levelUpRilou', 405.5, 288, { scale: 0.903 }), part('partyConfetti', 164, 100, { scale: 0.62 })),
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
