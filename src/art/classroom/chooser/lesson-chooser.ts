/** A tray with a card for each lesson: two of its animals before the place where they live. */
import { centred, clip, named, type Part, part, standStill } from '../../../library/index.ts';

const scene = (name: 'Symbol135' | 'Symbol137' | 'Symbol138', place: '_245' | '_246' | '_247', ...animals: Part[]) =>
  clip(name, { layers: [animals, centred(place, 0, 0, { scale: [0.385, 0.36] })] });

scene('Symbol138', '_245', centred('_126', -10, 18, { scale: 0.31, flip: true }), centred('_191', 14, 8, { scale: 0.125 }));
scene('Symbol137', '_246', centred('_182', 13, 25, { scale: 0.15 }), centred('_69pngcopy', -6, 10, { scale: 0.19 }));
scene('Symbol135', '_247', centred('_68pngcopy', -9, 21, { scale: 0.2 }), centred('_124', 8, 2, { scale: 0.2 }));

/** The bright card behind a lesson that is still to be chosen. */
clip('Symbol136', { layers: centred('Bitmap1xc', 0, 0, { scale: 0.49 }) });

const dull = { multiply: [0.36, 0.36, 0.36], add: [118, 112, 128] } as const;

// Frame 0: open. Frame 1: done, without its card, faded and ticked.
for (const [button, picture] of [
  ['mc_hudpetstep2', 'Symbol138'],
  ['mc_hudfarmstep2', 'Symbol137'],
  ['mc_hudwildstep2', 'Symbol135'],
] as const) {
  clip(button, {
    pages: [
      ['', part(picture, 0, -1.5), part('Symbol136')],
      ['', centred('lessonTick', 0, 14, { scale: 0.42 }), part(picture, 0, 8, { scale: 0.88, tint: dull })],
    ],
    scripts: { 0: standStill },
  });
}

clip('mc_hudstep2', {
  pages: [
    [
      '',
      named({
        toy1: part('mc_hudwildstep2', 87, -10),
        toy2: part('mc_hudfarmstep2', 0, -10),
        toy3: part('mc_hudpetstep2', -87, -10),
      }),
      centred('Bitmap19', 0, 20, { scale: [1.28, 0.86] }),
    ],
    ['blank'],
  ],
  scripts: { 0: (self) => self.stop() },
});
