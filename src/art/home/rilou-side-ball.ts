/** Rilou dangles the ball for Vivo, who leaps for it. */
import { clip, gone, type Part, part, rest, still, type switching } from '../../library/index.ts';
import { acting, reaching } from './rilou-side.ts';

type Layer = ReturnType<typeof switching>;

const WOOL_TOP = [-18.7, -69.4] as const;
const WOOL_LENGTH = 48.3;
const BALL_RADIUS = 24;

/** The wool from her fist to the ball, wherever both are. */
function woolBetween(wool: Part, fist: Layer, ball: Layer): Layer {
  return {
    instances: wool.instances,
    lastFrame: Math.max(fist.lastFrame, ball.lastFrame),
    list(frame) {
      const [held] = fist.list(frame);
      const [hung] = ball.list(frame);
      // The wool goes when either end does: her ball is gone from frame 44 on, and the wool with
      // it.
      if (!held || !hung) return [];
      const [a, b, c, d, e, f] = held.pose.matrix;
      // The wool starts at the point (0, 2) on the hand's own axes, so it stays in her fist
      // however the hand turns.
      const [x, y] = [e + c * 2, f + d * 2];
      const [across, down] = [hung.pose.x - x, hung.pose.y - y];
      const distance = Math.hypot(across, down);
      // 0 hangs straight down, and a ball to the left turns the wool clockwise: 30 left and 30
      // down gives atan2(30, 30), 45 degrees.
      const turn = (Math.atan2(-across, down) * 180) / Math.PI;
      // Only the length stretches, as far as the ball's edge: a distance of 72.3 leaves 48.3, a
      // scale of 1. The floor of 0.2 keeps the wool from turning over when the ball comes nearer
      // than its radius.
      return wool.at(x, y, { turn, scale: [1.6, Math.max(0.2, (distance - BALL_RADIUS) / WOOL_LENGTH)] }).list(frame);
    },
  };
}

const { body, face, lips } = {
  /** dip, jerk, settle */
  body: (start: number, end: number) => ({
    [start]: rest,
    [start + 7]: { scale: [1, 0.985] as const },
    [start + 14]: { scale: [1, 1.03] as const, ease: 1 },
    [end]: rest,
  }),
  face: (start: number, end: number) => ({
    [start]: rest,
    [start + 7]: { x: -12, y: -90, turn: -3 },
    [start + 14]: { x: 2, y: -103, turn: 6, ease: 1 },
    [end]: rest,
  }),
  lips: { 14: { pose: 5 }, 29: { pose: 0 }, 43: { pose: 5 } },
};

/**
 * Ball and far hand end frame 28 where they began, so that stretch can be repeated. At 29 the
 * ball's turn jumps from 360 to 0, the same angle; otherwise it would spin back 300 degrees on its
 * way to 60 at frame 43.
 */
const her = acting
  .with({
    ball: part('sball01copy', -112, 112, { scale: 1.74 }),
    vivo: part('standjumpmachinecopy2', -197.6, 154.2, { scale: 1.196, flip: true, inStep: 0 }),
  })
  .moving({
    lips,
    face: { ...face(0, 22), ...face(29, 58) },
    body: { ...body(0, 22), ...body(29, 58) },
    ball: {
      7: { x: -108, y: 122 },
      10: { x: -122, y: 30, turn: 60 },
      14: { x: -134, y: -62, turn: 160, ease: 1 },
      15: { y: -62, turn: 170 },
      19: { x: -112, y: 66, turn: 220, ease: -1 },
      20: { x: -106, y: 86 },
      22: { x: -104, y: 80, turn: 230 },
      28: { x: -112, y: 112, turn: 360 },
      29: { turn: 0, jump: true },
      36: { x: -108, y: 122 },
      43: { x: -133, y: 53.7, turn: 60, ease: 1 },
      44: gone,
    },
    ...reaching('far', {
      0: { to: [-82, 52], turn: 60, hand: 14 },
      7: { to: [-78, 62], turn: 60, ease: 1 },
      12: { to: [-86, 18], turn: 60, ease: 1 },
      22: { to: [-87, 22], turn: 60 },
      28: { to: [-82, 52], turn: 60 },
      29: still,
      36: { to: [-78, 62], turn: 60, ease: 1 },
      42: { to: [-88, 30], turn: 60, ease: 1 },
      44: { to: [-87, 26], turn: 60 },
      47: { to: [-88, 34], turn: 100, hand: 5 },
      58: rest,
    }),
    ...reaching('near', {
      7: { to: [44, 100], turn: -20 },
      14: { to: [56, 92], turn: -40 },
      22: rest,
      36: { to: [44, 100], turn: -20 },
      43: { to: [56, 92], turn: -40 },
      58: rest,
    }),
  });

const { vivo, ball, farHand, ...others } = her;
const wool = woolBetween(part('gfge', 0, 0, { about: WOOL_TOP, pose: 1 }), farHand, ball);

/** Leaps that Vivo has missed so far. */
const missed = new WeakMap<object, number>();

/** Twice she jerks the ball out of Vivo's reach; the third time Vivo catches it and brings it down. */
clip('Babystnd34normalidcopy', {
  frames: 59,
  labels: { playAgn: 0, b1: 1 },
  layers: { ...others, wool, ball, farHand, vivo },
  scripts: {
    // A count left over from a game broken off would let Vivo catch the ball after one miss.
    0: (clip) => missed.delete(clip),
    7: (_, { state, playSound }) => {
      state.jumpSND = playSound('jumpSound');
    },
    // The count is set after playFrom, since going back to frame 0 may run the script that deletes
    // it; set before, misses could stay at 1 and the clip would never get past this frame. On the
    // second visit misses is 2, and the clip plays on to the catch.
    29: (clip) => {
      const misses = (missed.get(clip) ?? 0) + 1;
      if (misses === 2) return;
      clip.playFrom('playAgn');
      missed.set(clip, misses);
    },
    36: (_, { state, playSound }) => {
      state.jumpSND = playSound('jumpSound');
    },
    58: (clip, game) => {
      clip.stop();
      game.catTookBall();
    },
  },
});
