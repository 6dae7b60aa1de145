/** Rilou dangles the ball for Vivo, who leaps for it. */

import { clip, gone, type Keys, type Layer, type Part, part, rest, still, transformed } from '../../../library/index.ts';
import { eyeParts as eyes } from '../../cast/rilou-side/head.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { angleOf } from '../../shared/geometry.ts';
import { finish } from '../../shared/scripts.ts';
import { acting, clapping, reaching } from './figure.ts';

const woolTop = [-18.7, -69.4] as const;
const woolLength = 48.3;
const ballRadius = 25;

/** The wool from her fist to the ball, wherever both are. */
function woolBetween(wool: Part, fist: Layer, ball: Layer): Layer {
  return driven(wool, [fist, ball], (frame) => {
    const [held, hung] = [transformAt(fist, frame), transformAt(ball, frame)];
    if (!held || !hung) return undefined;
    const { x, y } = transformed(held.matrix, { x: 0, y: 2 });
    const [across, down] = [hung.x - x, hung.y - y];
    const length = Math.max(10, Math.hypot(across, down) - ballRadius);
    const turn = angleOf(down, -across);
    return wool.at(x, y, { turn, scale: [1.6, length / woolLength] });
  });
}

/** She dips, jerks the ball up and stands again. */
const jerk = (from: number, to: number): Record<'face' | 'body', Keys> => ({
  face: {
    [from]: rest,
    [from + 7]: { x: -12, y: -90, turn: -3 },
    [from + 14]: { x: 2, y: -103, turn: 6, ease: 1 },
    [to]: rest,
  },
  body: { [from]: rest, [from + 7]: { scale: [1, 0.985] }, [from + 14]: { scale: [1, 1.03], ease: 1 }, [to]: rest },
});
const [teasing, giving] = [jerk(0, 22), jerk(29, 58)];

const { vivo, ball, farHand, ...others } = acting
  .with({
    ...eyes('Eyebkink001_wellcome01', 'Eyeblink002welcome'),
    ball: part('sball01copy', -96, 108, { about: [-4.7, -3.7], scale: 2.5 }),
    vivo: part('standjumpmachinecopy2', -197.6, 154.2, { scale: 1.196, flip: true, inStep: 0 }),
  })
  .moving({
    lips: { 14: { pose: 5 }, 29: { pose: 0 }, 43: { pose: 5 } },
    face: { ...teasing.face, ...giving.face },
    body: { ...teasing.body, ...giving.body },
    ball: {
      7: { x: -90, y: 118 },
      10: { x: -126, y: 24, turn: 60 },
      14: { x: -142, y: -68, turn: 160, ease: 1 },
      15: { turn: 170 },
      19: { x: -112, y: 62, turn: 220, ease: -1 },
      20: { x: -100, y: 82 },
      22: { x: -94, y: 78, turn: 230 },
      25: { x: -99, y: 90, turn: 300 },
      28: { x: -96, y: 108, turn: 360 },
      29: { turn: 0, jump: true },
      36: { x: -90, y: 118 },
      43: { x: -141, y: 47.7, turn: 60, ease: 1 },
      44: gone,
    },
    ...reaching('far', {
      0: { to: [-86, 36], turn: 60, pose: 14 },
      7: { to: [-82, 50], turn: 60, ease: 1 },
      12: { to: [-85, 12], turn: 60, ease: 1 },
      22: { to: [-87, 22], turn: 60 },
      28: { to: [-86, 36], turn: 60 },
      29: still,
      36: { to: [-82, 50], turn: 60, ease: 1 },
      42: { to: [-88, 30], turn: 60, ease: 1 },
      44: { to: [-87, 26], turn: 60 },
      47: { to: [-88, 34], turn: 100, pose: 5 },
      58: clapping.far.apart,
    }),
    ...reaching('near', {
      7: { to: [44, 100], turn: -20 },
      14: { to: [56, 92], turn: -40 },
      22: rest,
      36: { to: [44, 100], turn: -20 },
      43: { to: [56, 92], turn: -40 },
      50: { to: [50, 90], turn: -30 },
      58: clapping.near.apart,
    }),
  });
const wool = woolBetween(part('gfge', 0, 0, { about: woolTop, pose: 1 }), farHand, ball);

/** Twice she jerks the ball out of Vivo's reach; the third time Vivo catches it and brings it down. */
clip('Babystnd34normalidcopy', {
  frames: 59,
  labels: { playAgn: 0, b1: 1 },
  layers: { ...others, wool, ball, farHand, vivo },
  scripts: {
    7: (_, game) => game.playEffect('jump'),
    29: (clip) => clip.pass === 1 && clip.repeatFrom('playAgn'),
    36: (_, game) => game.playEffect('jump'),
    58: finish('catTookBall'),
  },
});
