import { cut, fade } from '../workshop/index.ts';
import { mixdown } from './ensemble.ts';
import { drumPattern, transposed, tune } from './score.ts';

// Sixteen tokens in 1.8 seconds: the tune takes the first of them, then the harp runs up to the top note.
const bells = transposed(tune('G4 E4 A4 G4 C5! - - - - - - G4? C5! - - - | -'), 24);
const harp = tune('. . . . C4? E4? G4? C5 E5 G5 B5 - C4?+G4?+C5?+E5?+G5? - - - | -');

export async function levelupSound() {
  const fanfare = await mixdown({ tempo: 136, timingJitter: 0.006 }, [
    { plays: 'glockenspiel', level: -4, shelfHertz: 5000, pan: 0.1, notes: bells },
    { plays: 'celesta', level: -1, notes: transposed(bells, -12) },
    { plays: 'harp', level: -3, pan: -0.2, gate: 3, keyBalance: (key) => (key < 64 ? 0.75 : key < 76 ? 1 : 1.4), notes: harp },
    { plays: 'drums', level: -14, shelfHertz: 7000, pan: 0.2, notes: drumPattern('splash', '. . . x', 1) },
  ]);
  return fade(cut(fanfare, 0, 2.5), 0, 0.9);
}
