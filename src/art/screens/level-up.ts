/** A level is done: over the darkened stage comes a panel with Rilou, her clay turtle and three buttons. */
import { backToFront, clip, cut, masked, named, part, pictures } from '../../library/index.ts';

pictures({ Symbol35bhhg: ['Bitmap7', 6, -696.4, { scale: [1.01, 0.808] }] });

/** The padlock on the Next button; gone once it is open. */
clip('MC_Lock_Nextcopy', {
  pages: [['lock', part('MC_Lock', -14, -17.2, { scale: 0.5 })], ['unlock']],
  scripts: { 0: (lock) => lock.stop(), 1: (lock) => lock.stop() },
});

const inWindow = cut(
  'M233.8 110.1Q408.3 103.1 582.8 110.1Q628.8 110.1 628.8 156.1Q635.8 267.1 628.8 378.1Q628.8 424.1 582.8 424.1' +
    'Q408.3 431.1 233.8 424.1Q187.8 424.1 187.8 378.1Q180.8 267.1 187.8 156.1Q187.8 110.1 233.8 110.1z',
);
const body = { scale: 0.902 } as const;

/** She holds the turtle in both hands and laughs. */
const rilouWithTurtle = backToFront(
  part('babyhand02copy', 375.7, 316.7, { pose: 0, scale: 0.901, skew: [21.6, 17.3], about: [9.8, -27.9] }),
  part('Babyhand01copy', 436.9, 321.5, { pose: 0, scale: 0.9, skew: [-23.1, -19.8], about: [-8, -25.7] }),
  part('Symbol28', 406.1, 518.4, body),
  part('handwww', 466.5, 352.1, { ...body, pose: 1, skew: [35.4, -144.6], about: [-0.1, -26.7] }),
  part('handwww', 343.3, 351.5, { ...body, pose: 1, turn: -36.7, about: [-0.1, -26.7] }),
  part('c_finger', 371.7, 380.2, { ...body, pose: 3, skew: [-32.5, 147.5], about: [6, -14.1] }),
  part('Bitmap8', 372.8, 376.2, { scale: 0.256 }),
  part('Bitmap9', 428.2, 370.4, { scale: 0.256 }),
  part('Bitmap5', 377.6, 356.8, { scale: 0.512 }),
  part('Bitmap6', 362.5, 357.3, { scale: 0.512 }),
  part('Bitmap7_1', 396.1, 381.7, { scale: 0.256 }),
  part('Bitmap7_1', 422.1, 379.6, { scale: 0.247 }),
  part('Bitmap10', 375.5, 360.1, { scale: 0.256 }),
  part('Bitmap10', 368.9, 355.8, { scale: [0.138, 0.274], turn: 33 }),
  part('c_finger', 435.8, 377.8, { ...body, pose: 0, turn: 14.5, about: [6.3, -14.2] }),
  part('Babyface1_1', 405.5, 214.4, { scale: 0.872, pose: 6 }),
  part('Babymouth01_1', 403.7, 284.1, { scale: 0.872, pose: 7 }),
  part('Rilou1Eyefrontblink', 409.3, 236.6, { scale: 1.251 }),
);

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
    masked(inWindow, rilouWithTurtle),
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
