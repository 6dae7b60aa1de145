/*
 * Builds a 16-bar loop in which a music box and a clarinet share the melody over guitar and bass.
 * The tunes and the chord table are written as text, and `loopOf` renders, balances and wraps
 * them. Each part must fill the same four lines of four bars, or the voices drift apart.
 */
import { loopOf } from './ensemble.ts';
import { rilou } from './rilou.ts';
import { accompanied, chords, form, swells, transposed, tune } from './score.ts';

const { answer, bridge } = rilou(5);

const harmony = chords(
  `F | Dm7 | Bb Am7 | Gm7 C7sus4 | F | Bb G7/B | F/C C7 | F |
   Bb | Am7 | Gm7 | C7sus4 C7 | F | Bb Bbm6 | F/C C7 | F C7sus4`,
);

/** Begins the first line and lets the clarinet end it; in the last line they change places. */
const musicBox = form(
  tune('C5 A4 D5 C5 | F5 - - . | . | . . G5? E5?'),
  answer,
  tune('. . F5? A5? | . | . . D5? F5? | . . E5? C5?'),
  tune('. | . . F5? G5 | A5 F5 G5 E5 | F5 - - .'),
);

const clarinet = form(
  tune('. | . . . C4 | D4 Bb3 C4 A3 | G3 - - .'),
  tune('. | . | . | . . A3? C4?'),
  transposed(bridge, -12),
  tune('C4 A3 D4 C4 | F4 - - - | C4? - Bb3? - | A3 - - .'),
);

/**
 * At four beats a bar the loop lasts 40 s. `level` is applied after the shelf filter, so changing
 * a filter does not upset the balance.
 */
export const ingameSound1 = () =>
  loopOf(16, { tempo: 96, swell: swells(0.92, 1, 0.9, 1), timingJitter: 0.02, hall: [1.4, -14] }, [
    { plays: 'musicBox', level: -1, shelfHertz: 1600, shelfDecibels: -14, pan: 0.15, notes: musicBox },
    { plays: 'clarinet', level: -4, shelfHertz: 700, shelfDecibels: -20, pan: -0.2, early: 0.04, notes: clarinet },
    { plays: 'guitar', level: -8, shelfHertz: 1800, pan: -0.3, notes: accompanied(harmony, '. 2 3 4 | . 3 2? 4', 53) },
    {
      plays: 'bass',
      level: -6,
      shelfHertz: 1200,
      reverbSend: 0.3,
      notes: accompanied(harmony, 'b - - - | b - d - | b - b - | b - b .', 36),
    },
  ]);
