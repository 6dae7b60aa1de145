/** Rilou dangles the ball for Vivo, who leaps for it. */

import { alongWith, clip, gone, type Layer, moving, type Part, part, transformed } from '../../../library/index.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { angleOf } from '../../shared/geometry.ts';
import { finish } from '../../shared/scripts.ts';
import { apart, type Pose, rilou } from './figure.ts';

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
const dip: Pose = { stretch: 0.98, tilt: -3, right: [44, 100, 20], left: [82, 50, 60] };
const jerk: Pose = { stretch: 1.03, tilt: 5, right: [56, 92, 40], left: [85, 10, 60] };
const dangling: Pose = { left: [86, 36, 60] };

const { leftHand, ...her } = rilou({
  poses: {
    0: dangling,
    7: dip,
    13: jerk,
    22: { left: [87, 22, 60] },
    28: dangling,
    29: dangling,
    36: dip,
    43: { ...jerk, left: [88, 28, 60] },
    48: { right: [52, 90, 32], left: [88, 32, 100, 'open'] },
    58: apart,
  },
  eyes: { 0: 'atVivo' },
  mouth: { 0: 'smiling', 14: 'overjoyed', 29: 'smiling', 43: 'overjoyed' },
});

const vivo = part('standjumpmachinecopy2', -197.6, 154.2, { scale: 1.196, flip: true, inStep: 0 });
const ball = moving(part('sball01copy', -96, 108, { about: [-4.7, -3.7], scale: 2.5 }), {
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
});
const wool = woolBetween(part('gfge', 0, 0, { about: woolTop, pose: 1 }), leftHand, ball);

/** Twice she jerks the ball out of Vivo's reach; the third time Vivo catches it and brings it down. */
clip('Babystnd34normalidcopy', {
  frames: 59,
  labels: { playAgn: 0, b1: 1 },
  // the ball comes up with her hand as she begins
  layers: { ...her, wool: alongWith('leftHand', wool), ball: alongWith('leftHand', ball), leftHand, vivo },
  scripts: {
    7: (_, game) => game.playEffect('jump'),
    29: (clip) => clip.pass === 1 && clip.repeatFrom('playAgn'),
    36: (_, game) => game.playEffect('jump'),
    58: finish('catTookBall'),
  },
});
