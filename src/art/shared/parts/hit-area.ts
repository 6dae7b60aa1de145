import { clip, hitArea, rectangle, standStill } from '../../../library/index.ts';

// Places to tap or to put things: squares that nobody sees and every pointer hits.
for (const name of [
  'hitForSoundBnMusiccopy',
  'hitForSoundBnMusiccopy_1',
  'hitForSoundBnMusiccopy3',
  'hitForSoundBnMusiccopy4',
  'hitForSoundBnMusiccopy5',
] as const) {
  clip(name, { layers: hitArea(rectangle(-38, -38, 76, 76)), scripts: { 0: standStill } });
}
