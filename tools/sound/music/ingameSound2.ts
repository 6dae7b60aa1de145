/*
 * Builds a 16-bar loop of question and answer: a recorder leads and plucked instruments fill its
 * rests, above harp chords, bass and quiet wood blocks. All parts are note lists made from text
 * patterns, which `loopOf` turns into one seamless sound.
 */
import { loopOf } from './ensemble.ts';
import { accompanied, chords, drumPattern, form, swells, tune } from './score.ts';

const harmony = chords(
  `G | Em7 | C G/B | Am7 D7 | G | C A7/C# | G/D D7 | G |
   Em7 | Bm7 | C | D7sus4 D7 | G | C Cm6 | G/D D7 | G D7`,
);

/**
 * The recorder rests in bars 3 and 4 and again in 9 and 10, where the plucked part is heard alone.
 * Notes added there would cover the answer.
 */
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

/**
 * The blocks take turns: the low one sounds in the first bar of each pair, the wood block in the
 * second.
 */
const blocks = [...drumPattern('lowBlock', '. . . x? . . . . | .', 16), ...drumPattern('woodBlock', '. | . . . x? . . x? .', 16)];

/**
 * Strings and harp both play `plucked`, the harp 2 dB lower, so an edit to that tune changes both.
 */
export const ingameSound2 = () =>
  loopOf(16, { tempo: 96, swing: 0.56, swell: swells(0.92, 1, 0.88, 1) }, [
    { plays: 'recorder', level: -2, shelfHertz: 2000, pan: 0.2, gate: 0.8, early: 0.05, notes: recorder },
    { plays: 'pluckedStrings', level: -4, shelfHertz: 2500, pan: -0.3, notes: plucked },
    { plays: 'harp', level: -6, shelfHertz: 2500, pan: -0.25, notes: plucked },
    { plays: 'harp', level: -7, shelfHertz: 2000, pan: 0.1, gate: 0.6, notes: accompanied(harmony, '. 1+2+3? . 1+3?', 55) },
    {
      plays: 'bass',
      level: -6,
      shelfHertz: 1200,
      reverbSend: 0.3,
      gate: 0.7,
      notes: accompanied(harmony, 'b . d . | b . . . | b . b . | b . d .', 38),
    },
    { plays: 'drums', level: -14, shelfHertz: 1500, pan: 0.35, notes: blocks },
  ]);
