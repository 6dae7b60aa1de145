/** Rays and stars of the level-up panel. */
import { clip, moving, part, rest, shape, smooth } from '../../../library/index.ts';

const ray = 'M0 0L-45-340H45Z';
/** Rays of light turn slowly behind her. */
clip('rewardRays', {
  frames: 144,
  layers: moving(part('rewardRayWheel'), { 143: { turn: (30 * 143) / 144 } }),
});
clip('rewardRayWheel', {
  layers: Array.from({ length: 12 }, (_, index) => shape(ray, 'rgba(255,255,255,0.28)', 0, 0, { turn: 30 * index })),
});

const star = 'M0-10L3-3.5L10-3L5 2L6.5 9L0 5.5L-6.5 9L-5 2L-10-3L-3-3.5Z';
/** A star that twinkles. */
clip('rewardTwinkle', {
  frames: 48,
  layers: smooth(shape(star, { fill: '#FFF8C4', stroke: { colour: '#FFF8C4', width: 3 } }), {
    12: { scale: 1.35, turn: 20 },
    24: rest,
    36: { scale: 0.6, turn: -14 },
    47: rest,
  }),
});

/** A golden star pops out, and rocks from then on. */
clip('rewardStar', {
  frames: 12,
  layers: moving(part('starwin', 0, 0, { scale: 0.1, turn: -160 }), {
    7: { scale: 2.3, turn: 10, ease: 1 },
    11: { scale: 1.9, turn: 0 },
  }),
  scripts: { 11: (star) => star.stop() },
});
/** One after the other, as soon as the panel has come down. */
clip('rewardStars', {
  frames: 40,
  layers: [part('rewardStar', 214, 128).on([20, 39]), part('rewardStar', 604, 128).on([27, 39])],
  scripts: { 39: (stars) => stars.stop() },
});
