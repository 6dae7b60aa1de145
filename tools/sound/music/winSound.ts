/*
 * Builds a sixteen-bar loop in which one chord line carries the plucked strings and the tuba,
 * while the melodies are written out phrase by phrase. The trumpet leads, doubled by a muted one,
 * and the xylophone fills its rests. All lines are parsed on import; the call only derives the
 * accompaniments and mixes. Chords and melodies aren't linked in code, so a change to one has to
 * be matched by hand in the others.
 */
import { loopOf } from './ensemble.ts';
import { accompanied, chords, drumPattern, form, swells, tune } from './score.ts';

/**
 * The line break is harmless because bars are trimmed, but a bar line at the very end would add an
 * empty bar, which chords rejects.
 */
const harmony = chords(
  `C | Am | F C | G7 | C | F D7 | C/G G7 | C |
   F | C/E | Dm A7 | D7 G7 | C | F F#dim7 | C/G G7 | C`,
);

const trumpet = form(
  tune('G4! . E4 . A4 . G4 . | C5! - - - - . G4 G4 | A4 . F4 . G4 . E4 . | D4 - - - - . . .'),
  tune('G4! . E4 . A4 . G4 . | C5! - - - - . C5 D5 | E5! . C5 . D5 . B4 . | C5 - - - - . . .'),
  tune('A4 - - B4 C5 . A4 . | G4 - - - E4 - . . | . | . . . . . . G4 G4'),
  tune('G4! . E4 . A4 . G4 . | C5! - - - - . C5 D5 | E5! . C5 . D5 . B4 . | C5! - - - - . . .'),
);

/** Hops in where the trumpet takes a breath, and answers its third line. */
const xylophone = form(
  tune('. | . . E5 G5 E5 . . . | . | . . G5 . F5 . D5 .'),
  tune('G5? . E5? E5? A5? . G5? . | . . A5 . F#5 . . . | . | . . G4 . C5 . E5 G5'),
  tune('. . F5? . . . F5? . | . . E5? . . . G5? . | F5! - - G5 A5 . E5 . | D5 . E5 . F5 . . .'),
  tune('G5 G5 E5 E5 A5 A5 G5 . | . . E5 . D#5 . . . | E5? . C5? . D5? . B4? . | C5 . G5? . C6 . . .'),
);

/**
 * Every note belongs to the chord under it, such as F#4 on D7 and D#4 on F#dim7.
 */
const clarinet = form(
  tune('. | . | . | B3 - D4 F4'),
  tune('E4 - - - | A4 - F#4 - | G4 - F4 - | E4 - - .'),
  tune('F4 - - - | E4 - - - | D4 - E4 - | F#4 - F4 -'),
  tune('E4 - C4 - | F4 - D#4 - | G4 - F4 - | E4 - - .'),
);

/**
 * Fills one phrase; the mix places it in the second and fourth.
 */
const drum = tune('C2 . C2? . | C2 . C2? . | C2 . C2? . | C2 . C2 .');

/**
 * The tuba's b follows the slash: C/G gives 43, the first G from 36 up.
 */
export const winSound = () =>
  loopOf(16, { tempo: 120, swing: 0.54, swell: swells(0.92, 1, 0.9, 1.04) }, [
    { plays: 'trumpet', level: -1, shelfHertz: 2000, shelfDecibels: -10, pan: 0.1, gate: 0.85, notes: trumpet },
    { plays: 'mutedTrumpet', level: -8, shelfHertz: 2500, shelfDecibels: -12, pan: 0.1, gate: 0.85, notes: trumpet },
    { plays: 'xylophone', level: -5, shelfHertz: 4000, pan: 0.35, notes: xylophone },
    { plays: 'clarinet', level: -8, shelfHertz: 900, shelfDecibels: -14, pan: -0.35, notes: clarinet },
    { plays: 'pluckedStrings', level: -9, shelfHertz: 2500, pan: -0.2, notes: accompanied(harmony, '. 1+2+3? . 1+2+3?', 59) },
    {
      plays: 'tuba',
      level: -5,
      shelfHertz: 900,
      reverbSend: 0.4,
      gate: 0.8,
      early: 0.06,
      notes: accompanied(harmony, 'b . d . | b . d . | b . b . | b . d . b . . .', 36),
    },
    {
      plays: 'drums',
      level: -15,
      shelfHertz: 6000,
      pan: 0.2,
      notes: drumPattern('tambourine', '. . x . . . x? x? | . . x . . . x .', 16),
    },
    { plays: 'bigDrum', level: -12, notes: form(tune('.'), drum, tune('.'), drum) },
  ]);
