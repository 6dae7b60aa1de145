/** The butterfly that shows the way to the Play button. */
import { clip, gone, type Keys, moving, part, rest, shape, smooth, still } from '../../../library/index.ts';

const wing = (light: string, dark: string) =>
  ({
    radial: [3, -4, 0, 6, -8, 32],
    stops: [
      [0, '#FFF2B0'],
      [0.35, light],
      [1, dark],
    ],
  }) as const;
const foreWing = 'M0 0C1-14 12-25 22-22C30-19 27-5 17-1C11 2 5 2 0 0Z';
const hindWing = 'M0 0C8-3 20 0 20 9C20 17 11 21 5 15C2 12 0 6 0 0Z';
const spots = 'M18-18a3.2 3.2 0 1 0 0.1 0ZM12 7a2.4 2.4 0 1 0 0.1 0Z';

/** The two wings of one side. */
clip('butterflyWings', {
  layers: [
    shape(spots, 'rgba(255,255,255,0.8)'),
    shape(foreWing, wing('#FF9CCB', '#F0508F')),
    shape(hindWing, wing('#C9A2FF', '#8B5BE8')),
  ],
});

/** A butterfly seen from above, her head up. */
function butterfly(name: 'butterfly' | 'butterflyFanning', beat: number): void {
  const beating: Keys = { [beat / 2]: { scale: [0.5, 1] }, [beat]: rest };
  clip(name, {
    frames: beat + 1,
    layers: [
      shape('M0-9Q-2-17-6-19M0-9Q2-17 6-19', { stroke: { colour: '#6B45A8', width: 1.5 } }),
      shape('M0-12a3.6 3.6 0 0 1 2.4 6.3C4 2 2.6 11 0 11S-4 2-2.4-5.7A3.6 3.6 0 0 1 0-12Z', '#6B45A8'),
      moving(part('butterflyWings'), beating),
      moving(part('butterflyWings', 0, 0, { flip: true }), beating),
    ],
  });
}
butterfly('butterfly', 6);
butterfly('butterflyFanning', 40);

const onHerHair = [488, 194] as const;
const perched = { turn: 14, scale: 0.85 };
const landed = part('butterfly', ...onHerHair, perched);
/** She rests on Rilou's hair, flies to the button with which the game begins and comes back, clear of the title and all faces. */
clip('welcomeButterfly', {
  frames: 340,
  layers: {
    flying: smooth(landed, {
      0: gone,
      100: landed,
      114: { x: 436, y: 200, turn: -30 },
      130: { x: 396, y: 262, turn: -10 },
      148: { x: 378, y: 396, turn: -24 },
      168: { x: 280, y: 424, turn: -40 },
      188: { x: 200, y: 356, turn: -24 },
      198: { x: 208, y: 376, turn: -8 },
      208: { x: 198, y: 352, turn: -20 },
      218: { x: 210, y: 378, turn: 12 },
      238: { x: 290, y: 426, turn: 40 },
      258: { x: 378, y: 390, turn: 24 },
      280: { x: 396, y: 258, turn: 8 },
      300: { x: 444, y: 192, turn: 30 },
      315: landed,
      316: gone,
    }),
    resting: smooth(part('butterflyFanning', ...onHerHair, perched), { 100: gone, 316: rest, 339: still }),
  },
});
