import {
  clip,
  type Layer,
  masked,
  maskShape,
  named,
  type Pair,
  type PartOptions,
  part,
  pictures,
  rectangle,
  standStill,
  switching,
} from '../../../library/index.ts';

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

const dough = { multiply: [0, 0, 0], add: [238, 186, 118] } as const;

/** A cookie as it is eaten: the whole one, and what is left of it to the left of a row of tooth marks, from top to bottom. */
function cookie(picture: '_57' | '_82' | '_96', x: number, y: number, scale: number) {
  const whole = (tint?: PartOptions['tint']) => part(picture, x, y, { scale, tint });
  const bitten = (...marks: readonly [Pair, ...Pair[]]): Layer[] => {
    let [from] = marks;
    let left = `M-200-200H${from[0]}V${from[1]}`;
    for (const to of marks.slice(1)) {
      const radius = 0.56 * Math.hypot(to[0] - from[0], to[1] - from[1]);
      left += `A${radius} ${radius} 0 0 0 ${to[0]} ${to[1]}`;
      from = to;
    }
    left += 'V200H-200Z';
    // the icing ends a little before the dough
    return [masked(maskShape(left, -9 * scale, 3 * scale), whole()), masked(maskShape(left), whole(dough))];
  };
  return { whole: whole(), bitten };
}

const elephant = cookie('_57', -94.2, -79.4, 0.669);
const duck = cookie('_96', -86.9, -16, 0.825);
const fish = cookie('_82', -25.1, -14.4, 0.3);

/** The cookie in Rilou's hand: whole, smaller with each bite, eaten up. */
clip('cookiescopy', {
  pages: [
    ['cookieE1', elephant.whole],
    ['cookieE2', elephant.bitten([66, -66], [44, -40], [36, -10], [44, 18], [70, 32], [110, 26])],
    ['', elephant.bitten([18, -74], [2, -42], [-4, -10], [2, 20], [12, 44], [20, 80])],
    ['', elephant.bitten([-20, -74], [-28, -44], [-28, -14], [-36, 14], [-44, 40])],
    ['', elephant.bitten([-120, -20], [-88, -14], [-64, -4], [-50, 18], [-48, 46])],
    ['cookieE3'],
    ['cookieD1', duck.whole],
    ['cookieD2', duck.bitten([54, -10], [36, 16], [32, 46], [42, 70], [66, 88])],
    ['', duck.bitten([18, -10], [8, 24], [4, 52], [10, 76], [24, 104])],
    ['', duck.bitten([-8, -16], [-16, 10], [-22, 38], [-20, 62], [-12, 104])],
    ['', duck.bitten([-34, -20], [-42, 2], [-44, 24], [-50, 44], [-50, 80])],
    ['cookieD3'],
  ],
  scripts: { 0: (self) => self.stop() },
});

/** The fish cookie in Vivo's paw: whole, smaller with each bite, eaten up. */
clip('fishcoockiecopy', {
  pages: [
    ['', fish.whole],
    ['', fish.bitten([16, -14], [11, -5], [11, 4], [16, 14])],
    ['', fish.bitten([6, -16], [2, -6], [-1, 4], [-9, 14])],
    ['', fish.bitten([-3, -16], [-6, -6], [-7, 4], [-12, 14])],
    [''],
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
