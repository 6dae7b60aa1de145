/** Rilou and the animals: she strokes the giraffe, teases the monkey and reaches for the frog. */
import { part } from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { blink } from '../../cast/rilou/expression.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { caring } from '../../shared/concern.ts';
import { timedLoop } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { frogOnPalm, giraffesCheek } from '../park/hand-over.ts';
import { dip, folded, once, round, turned, wristAt } from './figure.ts';
import { besideThePond, inTheJeep } from './layout.ts';
import { goesOn } from './place.ts';

const cheek = inTheJeep.point(giraffesCheek.x, giraffesCheek.y);

/** Her hand is at the giraffe's cheek (−1) or under its chin (1), and so far away. Any higher, the head would hide it. */
function stroking(down: number, away = 0): Pose {
  const pose: Pose = { lean: -3.5 - down + away / 15, tilt: 4 - 2 * down, turn: -1, nod: -0.2, right: [62, 112, -20] };
  return {
    ...pose,
    left: [...wristAt('left', pose, cheek[0] + 28 - 13 * down + away, cheek[1] + 44 + 9 * down), 138 - 14 * down, 'open'],
  };
}

/** She waits for the giraffe's head to come down, and dares to touch it. */
once(
  'Baby_touch_giraffe',
  {
    poses: {
      0: { ...turned.giraffe, ...folded() },
      8: { ...turned.giraffe, lean: 3, duck: 5, right: folded().right, left: [70, 72, 150, 'open'] },
      14: stroking(0.4, 24),
      21: stroking(-1),
      35: stroking(1),
      48: stroking(-1),
    },
    eyes: { 0: 'upLeft', ...blink(38, 'upLeft') },
    mouth: { 0: 'eager', 8: 'round', 21: 'eager' },
  },
  goesOn('touch_loop'),
);

/** She strokes it, and now and then shuts her eyes with bliss. */
caring(
  'Baby_touch_giraffecopy',
  round('rilouStrokesGiraffe', {
    poses: { 0: stroking(-1), ...inTurn(0, 8, 12, stroking(1), stroking(-1)) },
    eyes: { 0: 'upLeft', 36: 'shut', 62: 'upLeft' },
    mouth: { 0: 'parted', 20: 'smiling' },
  }),
  // her hand stays there
  round('rilouCaresAtGiraffe', {
    poses: { 0: stroking(0), 24: { ...stroking(0), stretch: 1.01 }, 48: stroking(0) },
    head: { 0: turned.up },
    eyes: { 0: 'concernedRight' },
    mouth: { 0: 'soft' },
  }),
);

/** Her thumbs at her ears, she leans towards the monkey, rocks to one side and flaps her hands. */
const teasing = (side: number, flap: number): Pose => ({
  lean: 7 + 2 * side,
  stretch: 1.05 - 0.02 * flap,
  tilt: -4 + 5 * side,
  turn: 1.6,
  nod: -0.5,
  left: [98 - 6 * side, -8 - 10 * side, 158 - 20 * flap, 'waggling'],
  right: [108 + 4 * side, -14 + 10 * side, 152 - 20 * flap, 'waggling'],
});
const rocking = [teasing(0, 1), teasing(1, -1), teasing(1, 1), teasing(0, -1), teasing(-1, 1), teasing(-1, -1)];

timedLoop(
  'Babynormal_lookmomkayandfunyface',
  20,
  round('rilouPullsAFace', {
    poses: { 0: teasing(-1, -1), ...inTurn(0, 12, 3, ...rocking) },
    eyes: { 0: 'across', 20: 'squeezed', 32: 'across' },
    mouth: { 0: part('Babymouth_funy', 4, -3, { scale: 1.1, skew: [-28, -6], pose: 1 }) },
  }),
  (self, game) => {
    if (self.pass === 2) game.monkeyNoise();
    passes(4, 'teasedMonkey')(self, game);
  },
);

const frogsKnee = besideThePond.point(frogOnPalm.x - 20, frogOnPalm.y + 14);

/** Her fingertip is so far from the frog. */
function onTiptoe(away: number): Pose {
  const pose: Pose = {
    ...turned.up,
    tilt: -15,
    lean: 4.5 - away / 10,
    stretch: 1.06 - away / 600,
    left: [84, 104, 50, 'open'],
  };
  return { ...pose, right: [...wristAt('right', pose, frogsKnee[0] - 33 - away / 2, frogsKnee[1] + 33 + away), 134, 'pointing'] };
}

const startled = (much: number): Pose => ({
  lean: -3.5 * much,
  hop: 10 * much * much,
  stretch: 1 + 0.02 * much,
  tilt: -5 * much,
  turn: 0.8,
  ...both([86, 52, 160, 'spread']),
});

/** She stretches a finger up to the frog, and starts back when it jumps. */
once(
  'Babynormal_trytotuchafrog',
  {
    poses: {
      0: turned.up,
      3: { ...dip, turn: 1, nod: -1 },
      7: onTiptoe(22),
      11: onTiptoe(0),
      15: onTiptoe(2),
      19: startled(1),
      23: startled(0.5),
      26: turned.down,
    },
    eyes: { 0: 'upRight', 21: 'across', 24: 'downRight' },
    mouth: { 0: 'smiling', 5: 'parted', 11: 'eager', 17: 'round' },
  },
  goesOn('look_frog'),
  { 12: (_, game) => game.frogGo() },
);

/** A fright, which nothing in the park gives her. */
once(
  'Baby_shock',
  {
    poses: { 0: { ...startled(1), turn: 0 }, 9: { ...startled(0.3), turn: 0 } },
    eyes: { 0: 'ahead' },
    mouth: { 0: 'round' },
  },
  goesOn('normal'),
);
