import { cut, fade } from '../workshop/index.ts';
import { together } from './ensemble.ts';
import { beaten, higher, tune } from './score.ts';

// Sixteen marks in 1.8 seconds: the tune takes the first of them, then the harp runs up to the top note.
const bells = higher(tune('G4 E4 A4 G4 C5! - - - - - - G4? C5! - - - | -'), 24);
const harp = tune('. . . . C4? E4? G4? C5 E5 G5 B5 - C4?+G4?+C5?+E5?+G5? - - - | -');

export async function levelupSound() {
  const fanfare = await together({ tempo: 136, loose: 0.006 }, [
    { plays: 'glockenspiel', level: -4, soft: 5000, pan: 0.1, notes: bells },
    { plays: 'celesta', level: -1, notes: higher(bells, -12) },
    { plays: 'harp', level: -3, pan: -0.2, touch: 3, even: (key) => (key < 64 ? 0.75 : key < 76 ? 1 : 1.4), notes: harp },
    { plays: 'drums', level: -14, soft: 7000, pan: 0.2, notes: beaten('splash', '. . . x', 1) },
  ]);
  return fade(cut(fanfare, 0, 2.5), 0, 0.9);
}
