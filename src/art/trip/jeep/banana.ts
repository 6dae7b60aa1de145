import { clip, gone, moving, part } from '../../../library/index.ts';

/** The banana that Rilou throws for the monkey, in her coordinates. */
clip('bananaanime', {
  frames: 43,
  layers: moving(
    { banana: part('Mc_Banana_1', 138.6, -70, { scale: 0.62, turn: 122 }) },
    { banana: { 0: gone, 10: {}, 15: { x: 191, y: -188 }, 25: { x: 215, y: 214 }, 33: { x: 125, y: 183, turn: -12 } } },
  ),
  scripts: {
    0: (clip) => clip.stop(),
    42: (clip, game) => {
      clip.stop();
      game.bananaThrown();
    },
  },
});
