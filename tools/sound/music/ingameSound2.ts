import { round } from './ensemble.ts';
import { accompanied, beaten, chords, form, swells, tune } from './score.ts';

const harmony = chords(
  `G | Em7 | C G/B | Am7 D7 | G | C A7/C# | G/D D7 | G |
   Em7 | Bm7 | C | D7sus4 D7 | G | C Cm6 | G/D D7 | G D7`,
);

const recorder = form(
  tune('D5 . B4 . E5 . D5 . | G5 - - - . . . . | . | .'),
  tune('D5 . B4 B4 E5 . D5 . | G5 - - - . . A5 . | B5 . G5 . A5 . F#5 . | G5 - - - . . . .'),
  tune('. | . | . . . . C5? - D5? - | E5? - - - D5? - . .'),
  tune('D5 . B4 D5 E5 . D5 . | G5 - - - . B5 A5 . | G5 . B4 D5 A5 . F#5 . | G5 - - - . . . .'),
);

/** The class answers the recorder, and has the third line to itself. */
const plucked = form(
  tune('. | . . . . B4 D5 G4 . | E4 . C4 . D4 . B3 . | A3 . C4 . D4 . F#4 .'),
  tune('. | . | . | . . . . B3 D4 G4 .'),
  tune('E4 . . F#4 G4 . E4 . | D4 . . . B3 . . . | C4 . . D4 E4 . C4 . | A3 . . . D4 . F#4 .'),
  tune('. | . . . . E4? . D#4? . | . | . . B3 . A3 . C4 .'),
);

const blocks = [...beaten('lowBlock', '. . . x? . . . . | .', 16), ...beaten('woodBlock', '. | . . . x? . . x? .', 16)];

export const ingameSound2 = () =>
  round(16, { tempo: 96, swing: 0.56, swell: swells(0.92, 1, 0.88, 1) }, [
    { plays: 'recorder', level: -2, soft: 2000, pan: 0.2, touch: 0.8, early: 0.05, notes: recorder },
    { plays: 'pluckedStrings', level: -4, soft: 2500, pan: -0.3, notes: plucked },
    { plays: 'harp', level: -6, soft: 2500, pan: -0.25, notes: plucked },
    { plays: 'harp', level: -7, soft: 2000, pan: 0.1, touch: 0.6, notes: accompanied(harmony, '. 1+2+3? . 1+3?', 55) },
    {
      plays: 'bass',
      level: -6,
      soft: 1200,
      far: 0.3,
      touch: 0.7,
      notes: accompanied(harmony, 'b . d . | b . . . | b . b . | b . d .', 38),
    },
    { plays: 'drums', level: -14, soft: 1500, pan: 0.35, notes: blocks },
  ]);
