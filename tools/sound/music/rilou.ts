import { transposed, tune } from './score.ts';

/** Rilou's tune in a key (semitones over C). Pieces in another rhythm write it out themselves. */
export const rilou = (key: number) => ({
  /** ends unresolved */
  question: transposed(tune('G4 E4 A4 G4 | C5 - - G4 | A4 F4 G4 E4 | D4 - - .'), key),
  /** begins alike and ends on the tonic */
  answer: transposed(tune('G4 E4 A4 G4 | C5 - - D5 | E5 C5 D5 B4 | C5 - - .'), key),
  /** the contrasting phrase before the tune returns */
  bridge: transposed(tune('A4 - - B4 C5 - A4 - | G4 - - - E4 - - - | F4 - - G4 A4 - F4 - | D4 - - - G4 - - .'), key),
});
