import { clip, part, standStill } from '../../../library/index.ts';
import { playEffect, stopEffect } from '../../shared/scripts.ts';

clip('eagle_sit', {
  frames: 21,
  labels: { blank: 20 },
  layers: part('_511').on([0, 19]),
  scripts: { 19: (clip) => clip.playFrom(0) },
});
clip('Eaglea', {
  frames: 66,
  labels: { come_in: 1, b1: 2, go_out: 43, b2: 44, blank: 65 },
  scripts: {
    0: standStill,
    come_in: (_, game) => playEffect(game, 'eagleFly'),
    14: (_, game) => playEffect(game, 'eagle'),
    42: (clip, game) => {
      clip.stop();
      stopEffect(game, 'eagle');
      stopEffect(game, 'eagleFly');
      game.eagleCame();
    },
    go_out: (_, game) => {
      playEffect(game, 'eagle');
      playEffect(game, 'eagleFly');
    },
    64: (clip, game) => {
      clip.stop();
      stopEffect(game, 'eagle');
      game.eagleGone();
      clip.goTo(0);
    },
  },
});
