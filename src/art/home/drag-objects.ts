import { clip, type PartOptions, part, rectangle, shape, standStill } from '../../library/index.ts';
import type { ClipName } from '../../library/names/index.ts';
import { type PictureId, pictureSizes } from '../../library/pictures.ts';
import { lilac } from './clay.ts';

/** A picture as it hangs at the pointer, by its middle. The label says what is carried. */
const carried = (name: ClipName, label: string, picture: PictureId, stance: PartOptions) => {
  const [width, height] = pictureSizes[picture];
  clip(name, { labels: { [label]: 0 } as never, layers: part(picture, 0, 0, { ...stance, about: [width / 2, height / 2] }) });
};

const still = { 0: (self: { stop(): void }) => self.stop() };
const mirrored = (options: PartOptions): PartOptions => ({ flip: true, ...options });

/** The ball, for Vivo and later for Rilou. */
clip('Symbol91', {
  frames: 2,
  labels: { ball: 0, ball1: 1 },
  layers: part('Bitmap22_1', 30.5, -27, mirrored({ scale: 0.463 })),
  scripts: still,
});

/** Vivo, carried off the table; she goes on blinking. */
clip('Symbol35_1', {
  layers: [
    part('cateye', -17.6, -4.2, { scale: 0.749, turn: 7.2, about: [-0.1, 0.1] }),
    part('Bitmap32_1', -61.5, -54.5, { scale: 0.25 }),
  ],
});

const eyes = part('Rilou1Eyefrontblink', 3.8, -60.5, { scale: 1.009 });

/** Rilou, carried from place to place; for one way she holds her clay turtle. */
clip('Symbol36_1', {
  pages: [
    ['', eyes, part('Bitmap33_____', -91.2, -160.2, { scale: 0.5 })],
    [
      '',
      eyes.at(3.8, -64.6, { scale: 1.025 }),
      part('Babymouth01_1', -0.8, -25.7, { scale: 0.714, pose: 1 }),
      part('Babyface1_1', 0.6, -82.8, { scale: 0.714, pose: 6 }),
      part('c_finger', 25.4, 51, { scale: 0.739, turn: 14.5, about: [6.2, -14.2], pose: 0 }),
      part('brownclay_1', 0.2, 47.9, { scale: 0.838, pose: 10 }),
      part('c_finger', -27.1, 53, { scale: 0.739, skew: [-32.5, 147.5], about: [6, -14.2], pose: 3 }),
      part('handwww', -50.3, 29.4, { scale: 0.739, turn: -36.7, about: [-0.1, -26.7], pose: 1 }),
      part('handwww', 50.7, 29.9, { scale: 0.739, skew: [35.4, -144.6], about: [-0.1, -26.7], pose: 1 }),
      part('Symbol28', 1.1, 166.1, { scale: 0.739 }),
      part('Babyhand01copy', 26.3, 4.8, { scale: 0.737, skew: [-23.1, -19.8], about: [-8, -25.8], pose: 0 }),
      part('babyhand02copy', -23.8, 0.9, { scale: 0.738, skew: [21.6, 17.3], about: [9.8, -27.9], pose: 0 }),
    ],
  ],
  scripts: still,
});

// cookies and the plate
carried('Symbol92', 'cookieF', '_82', { scale: 0.384, turn: -80 });
carried('Symbol93', 'cookieD', '_96', { scale: 0.412, turn: -42.5 });
carried('Symbol94', 'cookieE', '_57', { scale: 0.239, turn: 15.3 });
clip('Symbol95', {
  labels: { plate: 0 },
  layers: [part('zebracoockie', 12.1, 4.5, { scale: 0.876 }), part('Plate000', 3.4, 0.4, { scale: 0.561 })],
});

// clay, piece by piece, and its plate
carried('Symbol96', 'clay1', 'Bitmap4', { scale: 0.64 });
carried('Symbol97', 'clay2', 'Bitmap9', { scale: 1.109 });
clip('Symbol98', {
  frames: 5,
  labels: { clay3: 0, clay4: 1, clay5: 2, clay6: 3, clay7: 4 },
  layers: part('Bitmap9', -13.2, -7.9, { scale: 0.662 }),
  scripts: still,
});
clip('Symbol99', {
  frames: 2,
  labels: { clay8: 0, clay9: 1 },
  layers: part('blackclay', 0, 0.1, { scale: 4.264, pose: 0 }),
  scripts: still,
});
clip('Symbol100', { labels: { clay: 0 }, layers: part('Plate000', 0, 0, { scale: 0.561, tint: lilac }) });
carried('Symbol101', 'turtle1', 'Bitmap23_1', { scale: 0.663, flip: true });

// the small train, and the animals that ride on the big one
carried('Symbol102', 'train', 'Bitmap31', { scale: 0.543 });
carried('Symbol103', 'toy1', '_64', { scale: 0.399, turn: -45.8 });
carried('Symbol105', 'toy2', '_66', { scale: 0.337, skew: [-22.8, 157.2] });
carried('Symbol106', 'toy3', '_67_1', { scale: 0.628, skew: [-22.7, 157.3] });
carried('Symbol107', 'toy4', '_68_1', { scale: 0.417, turn: -23 });
carried('Symbol108', 'toy5', '_69_1', { scale: 0.344, skew: [-14.3, 165.7] });
carried('Symbol109', 'toy6', '_70___png', { scale: 0.487, turn: 9.2 });

/** The toy monkey that Vivo dropped. */
clip('Symbol104', {
  labels: { monkey2: 0 },
  layers: [
    part('monkey01h', -7.7, 4.6, mirrored({ scale: [0.628, 0.699], about: [20.2, 12] })),
    part('monkey01b', 2.5, 5.7, mirrored({ scale: [0.7, 0.699], about: [15, 30.6] })),
    part('monkey014', -9.1, -9.7, { scale: [0.7, 0.699], skew: [-1.8, 178.3], about: [18.6, 46.3] }),
    part('monkey01n', -5.4, 15.5, mirrored({ scale: [0.7, 0.699], about: [23.8, 38.7] })),
    part('monkey01c', 17.8, 3.2, { scale: [0.719, 0.7], skew: [3.1, 180], about: [17.7, 29.6] }),
  ],
});

/** A place for things to be put: a square that nobody sees and every pointer hits. */
clip('hitForSoundBnMusiccopy', {
  layers: shape(rectangle(-38, -38, 76, 76), 'rgba(255,255,255,0.008)'),
  scripts: { 0: standStill },
});
