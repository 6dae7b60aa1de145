import { clip, masked, maskShape, named, part, pictures, rectangle, standStill, switching } from '../../../library/index.ts';

/** A plate, seen from slightly above. */
pictures({ Plate000: ['_95', 0, 0, { scale: 0.67, about: [199, 89.5] }] });

/** The fish cookie is for Vivo. */
clip('fishcoockie', { layers: [part('_82', -46.9, -26.5, { scale: 0.4 }), part('Bitmap15_1', -47, -24.6, { scale: 0.5 })] });
/** The elephant cookie. */
clip('penguincoockie', {
  layers: [part('_57', -24.4, -47, { scale: 0.225, skew: [8, 9.1] }), part('Bitmap14_1', -23.8, -45, { scale: 0.59, turn: 8 })],
});
/** The duck cookie. */
clip('tigercoockie', { layers: [part('_96', -19.5, -23.8, { scale: 0.3 }), part('Bitmap16_1', -20.5, -22.6, { scale: 0.5 })] });
/** Crumbs: they lie under the cookies, and are all that goes to the shelf with the plate. */
clip('zebracoockie', {
  layers: [part('_97', 0, 0, { scale: 0.64, about: [95, 80] }), part('Bitmap17_1', 0, 0.8, { scale: 1.08, about: [57.6, 49.1] })],
});

const plate = part('Plate000', 4.1, -0.6, { scale: 0.778 });
const crumbs = part('zebracoockie', 4.1, -1.5);
const { cookieF, cookieE, cookieD } = named({
  cookieF: part('fishcoockie', -39, 8, { scale: 1.12 }),
  cookieE: part('penguincoockie', 8, -15, { scale: 1.15, turn: -6 }),
  cookieD: part('tigercoockie', 37, 8, { scale: 1.12 }),
});

/** The cookie plate; at the end only crumbs lie on it. */
clip('cornplate', {
  frames: 4,
  labels: { endF: 3 },
  layers: (at) => [
    switching({ 0: [cookieD, cookieF, cookieE, crumbs, plate], [at.endF]: [crumbs, plate] }),
    part('_98', -99.9, -43.7, { scale: 0.663 }),
  ],
  scripts: { 0: standStill },
});

/** The cookie in Rilou's hand: whole, bitten, eaten. */
clip('cookiescopy', {
  pages: [
    ['cookieE1', part('_57', -94.2, -79.4, { scale: 0.669 })],
    ['cookieE2', part('_58', -94.2, -79.4, { scale: 0.819 })],
    ['cookieE3'],
    ['cookieD1', part('Bitmap86', -51.9, -63.6, { scale: 0.5 })],
    ['cookieD2', part('Bitmap87', -51.9, -63.6, { scale: 0.639 })],
    ['cookieD3'],
  ],
  scripts: { 0: (self) => self.stop() },
});

/** The fish cookie in Vivo's mouth: whole, bitten. */
clip('fishcoockiecopy', {
  pages: [
    ['', part('_82', -25.1, -14.4, { scale: 0.3 })],
    ['', part('_83', -25, -14.5, { scale: 0.3 })],
  ],
});

/** What has been put away on the shelf: the cookie plate, later the clay tray below it. */
clip('insidetoy_01', {
  frames: 3,
  // seen only through the open half of the cupboard
  layers: masked(
    maskShape(rectangle(13, -70, 48.5, 116)),
    part('clayTray', -7.6, 3, { scale: [0.21, 0.17] }).on([1, 2]),
    part('Bitmap18_1', -7, 9, { scale: 0.5 }).on([1, 2]),
    named({ plate: part('cornplate', 8.4, -30, { scale: [0.477, 0.288] }) }),
  ),
  scripts: { 0: (self) => self.stop() },
});
