import { centred, clip, type Game, gone, type Keys, moving, part, standStill } from '../../../library/index.ts';

/** The door: closed, then open. */
clip('door011', {
  pages: [
    ['', part('_243', -66.2, -123.5, { scale: 0.3 })],
    ['', part('_244', -66.5, -124.7, { scale: 0.3 })],
  ],
  scripts: { 0: standStill },
});

/** Each knock takes the place of the one before, so that opening the door leaves none sounding. */
function knock(_: unknown, game: Game): void {
  if (game.state.knockStart) game.playEffect('knock');
}

const waves = (flip: boolean) => part('_254', 4, -24, { flip, about: [-30, 39.5] });
const strong = { scale: 0.34, alpha: 1, jump: true };
const weak = { scale: 0.25, ease: 1 };
const beats: Keys = { 0: gone, 2: strong, 8: weak, 9: strong, 16: weak, 17: strong, 24: weak, 29: { alpha: 0 }, 30: gone };

/** Somebody knocks three times, waits, and knocks again. */
clip('knock', {
  frames: 62,
  labels: { blank: 61 },
  layers: [waves(false), waves(true), centred('_253', 4, -24)].map((one) => moving(one, beats)),
  scripts: {
    0: standStill,
    1: standStill,
    2: knock,
    60: (self) => self.playFrom(2),
    blank: (self) => {
      self.stop();
      self.mouseEnabled = false;
    },
  },
});
