import {
  centred,
  clip,
  type Game,
  gone,
  type Keys,
  masked,
  maskShape,
  moving,
  part,
  rectangle,
  standStill,
} from '../../../library/index.ts';

const closed = part('_243', -66.2, -123.5, { scale: 0.3 });
const open = part('_244', -66.5, -124.7, { scale: 0.3 });

/** The garden, seen through the closed door's frame. */
const doorway = [masked(maskShape(rectangle(-57.4, -114.7, 114, 239.6)), open), closed];

// its leaf on the way, a third and two thirds open: the closed one narrower, then the open one mirrored about its hinges
const ajar = masked(
  maskShape('M56.6 -114.7V124.9L-39 131.7V-116Z'),
  part('_243', 56.6, -126.5, { about: [409.4, 0], scale: [0.243, 0.312], skew: [0, -1] }),
);
const halfOpen = masked(
  maskShape('M56.6 -114.7V124.9L21 137H10V-118H21Z'),
  part('_244', 56.6, -124.7, { about: [410.4, 0], scale: 0.3, flip: true }),
);

/** The door: `play` opens it, and closes it again. */
clip('door011', {
  pages: [
    ['', closed],
    ['', doorway],
    ['', doorway],
    ['', open],
    ['', halfOpen, doorway],
    ['', ajar, doorway],
  ],
  scripts: { 0: standStill, 3: standStill },
});

/** Its leaf while it opens, in front of whoever stands behind it. */
clip('openingDoor', { pages: [[''], ['', ajar], ['', halfOpen]], scripts: { 0: standStill } });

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
