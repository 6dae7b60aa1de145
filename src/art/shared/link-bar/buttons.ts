/** The bar of links that stands at the same places on every screen and level. */
import { clip, moving, named, type Part, part, pictures, shape, standStill } from '../../../library/index.ts';

const pressedWhole = { 0: standStill };

clip('Symbol30copy5', { layers: part('fb', -30.5, -29.7, { scale: 0.401, cached: true }), scripts: pressedWhole });
clip('Symbol9copy6', { layers: part('utube', -31.1, -30.3, { scale: 0.41, cached: true }), scripts: pressedWhole });
clip('moreGamescopy3', { layers: part('FlowerLogo', -65.5, -73.4, { scale: 0.462, cached: true }), scripts: pressedWhole });

pictures({
  MC_FullScreen1: ['FullScreen1', -31, -30.5, { scale: 0.5 }],
  MC_FullScreen2: ['FullScreen2', -31.5, -30.2, { scale: 0.5 }],
});

/** Full screen: its two faces lie one over the other until it is pressed. */
clip('Symbol19copy6', {
  layers: named({
    fullScreen1: part('MC_FullScreen1', 0, 0, { cached: true }),
    fullScreen2: part('MC_FullScreen2', 0, 0, { cached: true }),
  }),
  scripts: pressedWhole,
});

const glint = 'M0-22C3-6 6-3 22 0C6 3 3 6 0 22C-3 6-6 3-22 0C-6-3-3-6 0-22Z';

/** Eight four-pointed glints fly apart and shrink, again and again. */
clip('mcParticleInternal_linknwcopy2', {
  frames: 14,
  layers: Array.from({ length: 8 }, (_, index) => {
    const [x, y] = [Math.sin((index * Math.PI) / 4), Math.cos((index * Math.PI) / 4)];
    const size = [1, 0.55, 0.8, 0.5][index % 4] as number;
    const away = (distance: number) => ({ x: 11 + x * distance, y: 16 + y * distance });
    const { x: startX, y: startY } = away(34);
    return moving(shape(glint, '#FFFFFF', startX, startY, { scale: size }), { 13: { ...away(66), scale: size * 0.27 } });
  }),
});

/** The burst sweeps over the maker's mark and back. */
clip('Mc_logoTotal_Linkcopy', {
  frames: 57,
  layers: moving(part('mcParticleInternal_linknwcopy2', -127, -3.4, { scale: 0.618, turn: 11.2, about: [-0.1, -0.1] }), {
    26: { x: 173.8, y: -9.4 },
    56: { x: -127, y: -3.4 },
  }),
});

const calm = part('lim1', -161.5, -36.5, { cached: true });

/** The maker's mark: at rest, under the pointer, pressed, and what the pointer must hit. */
clip('Symbol1copy4', {
  pages: [
    ['', calm],
    ['', part('Mc_logoTotal_Linkcopy', 36, 1, { about: [-12, 5.9], scale: 0.62 }), part('lim2', -162, -37)],
    ['', calm],
    ['', calm],
  ],
});

/** The five buttons, front to back, for one screen: each screen has its own. */
export function linkBar(): Record<'BtnYouTube' | 'fullScreenBtn' | 'BtnZTQ' | 'BtnFacebook' | 'moreBtn', Part> {
  return named({
    BtnYouTube: part('Symbol9copy6', 114.7, 35.1, { about: [0.1, 0.1] }),
    fullScreenBtn: part('Symbol19copy6', 190.3, 35),
    BtnZTQ: part('Symbol1copy4', 650.1, 35.1, { scale: 0.9, about: [0.1, 0.1], button: true }),
    BtnFacebook: part('Symbol30copy5', 38.8, 35),
    moreBtn: part('moreGamescopy3', 48.8, 433.8, { scale: [0.741, 0.733] }),
  });
}
