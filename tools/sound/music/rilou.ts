import { higher, tune } from './score.ts';

/** Rilou's tune in a key (semitones over C). Pieces that dance to another beat write it out in their own. */
export const rilou = (key: number) => ({
  /** ends open, on the way */
  asks: higher(tune('G4 E4 A4 G4 | C5 - - G4 | A4 F4 G4 E4 | D4 - - .'), key),
  /** begins alike and comes home */
  answers: higher(tune('G4 E4 A4 G4 | C5 - - D5 | E5 C5 D5 B4 | C5 - - .'), key),
  /** goes for a walk before it returns */
  wanders: higher(tune('A4 - - B4 C5 - A4 - | G4 - - - E4 - - - | F4 - - G4 A4 - F4 - | D4 - - - G4 - - .'), key),
});
