/** A tray with a card for each lesson: two of its animals before the place where they live. */
import {
  type ClipName,
  centred,
  clip,
  type Keys,
  moving,
  named,
  type Part,
  part,
  standStill,
  still,
} from '../../../library/index.ts';

const scene = (name: ClipName, place: '_245' | '_246' | '_247', ...animals: Part[]) =>
  clip(name, { layers: [animals, centred(place, 0, 0, { scale: [0.385, 0.36] })] });

// pets: dog and rabbit; farm: pig and cow; wild: lion and elephant
scene('Symbol138', '_245', centred('_126', -11, 18, { scale: 0.3 }), centred('_191', 13, 4, { scale: 0.135, flip: true }));
scene('Symbol137', '_246', centred('_182', -9, 22, { scale: 0.15 }), centred('_69pngcopy', 7, 3, { scale: 0.18, flip: true }));
scene('Symbol135', '_247', centred('_68pngcopy', -8, 20, { scale: 0.23 }), centred('_124', 7, -1, { scale: 0.26, flip: true }));

/** The bright card behind a lesson that is still to be chosen. */
clip('Symbol136', { layers: centred('Bitmap1xc', 0, 0, { scale: 0.49 }) });

const dull = { multiply: [0.38, 0.38, 0.38], add: [140, 134, 150] } as const;

/** The cards that are still to be chosen hop one after the other: one of them is to be pressed. */
const hop = (turn: number, y: number): Keys => {
  const begins = 48 + 10 * turn;
  return {
    [begins]: still,
    [begins + 4]: { y: y - 7, ease: 1 },
    [begins + 8]: { y, ease: -1 },
    [begins + 10]: { y: y - 2 },
    [begins + 12]: { y },
  };
};

// Frame 0: open. Frame 1: done, without its card, faded and ticked.
for (const [turn, [button, open, picture]] of (
  [
    ['mc_hudpetstep2', 'petsCard', 'Symbol138'],
    ['mc_hudfarmstep2', 'farmCard', 'Symbol137'],
    ['mc_hudwildstep2', 'wildCard', 'Symbol135'],
  ] as const
).entries()) {
  clip(open, {
    frames: 96,
    layers: [moving(part(picture, 0, -1.5), hop(turn, -1.5)), moving(part('Symbol136'), hop(turn, 0))],
  });
  clip(button, {
    pages: [
      ['', part(open)],
      ['', centred('lessonTick', 15, -18, { scale: 0.36 }), part(picture, 0, 9, { scale: 0.88, tint: dull })],
    ],
    scripts: { 0: standStill },
  });
}

/** halfway between Jas and Liam */
const middle = -32;

clip('mc_hudstep2', {
  pages: [
    [
      '',
      named({
        toy1: part('mc_hudwildstep2', middle + 87, -10),
        toy2: part('mc_hudfarmstep2', middle, -10),
        toy3: part('mc_hudpetstep2', middle - 87, -10),
      }),
      centred('Bitmap19', middle, 20, { scale: [1.24, 0.86] }),
    ],
    ['blank'],
  ],
  scripts: { 0: (self) => self.stop() },
});
