import { clip } from '../../../library/index.ts';
import { inhaled, standing } from './at-home.ts';

/** Rilou looks about, smiling. */
clip('Babywatch', {
  frames: 25,
  layers: standing({ poses: { 12: inhaled, 24: {} }, eyes: { 0: 'happy' }, mouth: { 0: 'laughing' } }),
});
