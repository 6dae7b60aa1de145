/** Goldfish, frog and dolphin: the cards that answer no question. */
import { clip, type Part, part, pictures, shape } from '../../../library/index.ts';
import { cut } from '../animal/pieces.ts';

pictures({
  fis_01: ['_283', -56.5, -53.5, { scale: 0.506 }],
  FROGA: ['_300', -58.5, -54.5, { scale: 0.5 }],
  Symbol133: cut('_301', -59, -53.5), // dolphin
});

clip('fish_001', { layers: part('fis_01') });

/** Water from a wavy surface down to the foot of a squat card's window, where others have grass. */
function water(surface: number, top: string, bottom: string): Part {
  const outline = `M-62.6 ${surface}${'q7.83 4.5 15.65 0t15.65 0'.repeat(4)}V51.4a10 8.7 0 0 1-10 8.7H-52.6a10 8.7 0 0 1-10-8.7Z`;
  return shape(outline, {
    linear: [0, surface, 0, 60],
    stops: [
      [0, top],
      [1, bottom],
    ],
  });
}

clip('fishWater', { layers: water(-48, '#9ADFF3', '#5CC2E8') });
clip('dolphinWater', { layers: water(28, '#9AE4F5', '#4FC0E8') });
