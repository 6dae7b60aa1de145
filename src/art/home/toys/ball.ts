/** The ball of wool. */
import { clip, figure, hitArea, part, pictures } from '../../../library/index.ts';

pictures({
  sball01copy: ['_31', -16.3, -14.3, { scale: 0.2 }],
  ballshadow: ['_7', -19, -4.8, { scale: [0.106, 0.128] }],
});

/** The loose end of the wool: along the floor, hanging from a hand, none. */
clip('gfge', {
  pages: [['', part('_87', -15.3, -20.3, { scale: [0.29, 0.296] })], ['', part('_32', -22.6, -70.9, { scale: 0.3 })], ['']],
});

const ball = figure({
  end: part('_40', -3.6, -11.3, { scale: 0.2 }),
  ball: part('_31', -4.9, -3.3, { scale: 0.2, about: [57, 55] }),
  shadow: part('_7', -16, 3.4, { scale: [0.059, 0.072] }),
});

/** The ball lies on the floor with its loose end and its shadow. It rolls there when Vivo has finished playing. */
clip('sball01', {
  frames: 24,
  labels: { rolls: 1 },
  layers: (at) => [
    // for a finger; the ball's known rectangle includes it
    hitArea('M-30 0C-30-13.5-16.6-24.5 0-24.5S30-13.5 30 0 16.6 24.5 0 24.5-30 13.5-30 0Z'),
    ball.moving({
      end: { [at.rolls]: { x: -128.5, y: 1.5, jump: true }, 23: { x: -3.6, y: -11.3, ease: 1 } },
      ball: { [at.rolls]: { x: -129.8, y: 9.5, turn: -630, jump: true }, 23: { x: -4.9, y: -3.3, turn: 0, ease: 1 } },
      shadow: { [at.rolls]: { x: -140.9, y: 16.2, jump: true }, 23: { x: -16, y: 3.4, ease: 1 } },
    }),
  ],
  scripts: { 0: (clip) => clip.stop(), 23: (clip) => clip.stop() },
});
