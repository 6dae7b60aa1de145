/*
 * Builds a 24-bar loop in six sections of four bars, led by a thumb piano, with a wooden flute
 * that takes over in the third and fifth. Melodies, chords and drums are written as text in
 * triplets and turned into note lists, which `loopOf` renders and wraps. Every melodic part needs
 * all six sections, even when one is only a rest, to stay in step with the chords.
 */
import { loopOf } from './ensemble.ts';
import { accompanied, chords, drumPattern, form, swells, transposed, tune } from './score.ts';

// Twelve tokens a bar: triplets, for a bumpy road.
const harmony = chords(
  `D | Bm7 | G D/F# | Em7 A7 | D | G E7/G# | D/A A7 | D |
   G | F#m7 | Em7 | A7sus4 A7 | D | G Gm6 | D/A A7 | D |
   C | G/B | D | A7sus4 | D | G E7/G# | D/A A7 | D - - A7`,
);

/**
 * Used for both the fourth and the last section, so a change here is heard twice in each round.
 * The last bar has only four tokens: they share the bar evenly, one to a beat.
 */
const home = `A4! - A4? F#4 - A4? B4 - D5? A4 - . | D5! - - - - . . . D5? E5 - . |
              F#5 - D5? D5 - F#5? E5 - C#5? C#5 - . | D5 - - .`;

/**
 * In the third and fifth sections this part thins out to short figures, which leaves room for the
 * flute's long notes.
 */
const thumbs = form(
  tune(`A4! - A4? F#4 - . B4 - B4? A4 - . | D5! - - - - . . . . A4 - . |
        B4 - . G4 - B4? A4 - . F#4 - . | E4 - . .`),
  tune(`A4! - A4? F#4 - . B4 - B4? A4 - . | D5! - - - - . . . D5? E5 - . |
        F#5 - . D5 - F#5? E5 - . C#5 - . | D5 - . .`),
  tune('. | . . . . . . A5? - F#5? E5 - C#5? | . | . . . . . . E5? - D5? C#5 - A4?'),
  tune(home),
  tune(`. . . G4? - C5? E5 - - . . . | . . . B4? - D5? G5 - - . . . |
        . . . A4? - D5? F#5 - - . . . | . . . D5? - E5? A5 - - G5? - E5?`),
  tune(home),
);

/** Sings the third line, looks far over the land in the fifth and hums along under the last. */
const flute = form(
  tune('.'),
  tune('. | . | . | . . . . . . F#4? - G4? A4 - .'),
  tune(`B4 - - - - C#5 D5 - - B4 - - | A4 - - - - - F#4 - - - - . |
        G4 - - - - A4 B4 - - G4 - - | E4 - - - - - A4 - - - - .`),
  tune('. | . | . | . . . . . . F#4? - G4? A4 - B4?'),
  tune(`C5! - - - - D5 E5 - - C5 - - | B4 - - - - - G4 - - - - . |
        A4 - - - - B4 D5 - - A4 - - | E4 - - - - - G4 - - - - .`),
  tune('F#4? - - - | G4? - G#4? - | A4? - G4? - | F#4 - - .'),
);

/** This thumb piano's middle keys ring longer than the others. */
const keyBalance = (key: number) => (key < 57 ? 1.25 : key < 66 ? 1.05 : key < 70 ? 0.84 : 0.96);

/**
 * Conga and slap repeat a two-bar pattern; the bongo is silent for three bars and plays a fill in
 * the fourth, leading into the next section.
 */
const full = [
  ...drumPattern('conga', 'x . . . . x? x . . . . . | x . . . . x? . . x? . . .', 4),
  ...drumPattern('slap', '. . . x? . . . . . x . . | . . . x? . . . . . x . x?', 4),
  ...drumPattern('bongo', '. | . | . | . . . . . . . . x? x? . x', 4),
];
/**
 * Also four bars long, so that it can stand in for `full`, but with neither slaps nor a fill.
 */
const light = drumPattern('conga', 'x? . . . . x? x? . . . . . | x? . . . . . x? . . x? . x?', 4);

/**
 * At four beats a bar the loop lasts 48 s. The six drum sections line up with the melody's:
 * `light` falls on the third and fifth, under the flute. The shaker has a track of its own because
 * it needs another level, pan and filter than the hand drums.
 */
export const ingameSound3 = () =>
  loopOf(24, { tempo: 120, swell: swells(0.9, 1, 0.93, 1, 0.93, 1.03) }, [
    { plays: 'thumbPiano', level: -2, shelfHertz: 3000, pan: 0.12, keyBalance, notes: thumbs },
    { plays: 'musicBox', level: -10, shelfHertz: 2000, shelfDecibels: -14, pan: 0.12, notes: transposed(thumbs, 12) },
    { plays: 'woodenFlute', level: -4, shelfHertz: 1500, pan: -0.2, timingJitter: 0.03, early: 0.16, notes: flute },
    {
      plays: 'thumbPiano',
      level: -7,
      shelfHertz: 2000,
      pan: -0.35,
      keyBalance,
      notes: accompanied(harmony, '1 . 3? 2 . 4? 1 . 3? 2 . 4? | 1 . 3? 2 . 4? 3 . 2? 4 . .', 54),
    },
    {
      plays: 'bass',
      level: -6,
      shelfHertz: 1200,
      reverbSend: 0.3,
      gate: 0.85,
      notes: accompanied(harmony, 'b - - - - b b - - - - . | b - - - - b d - - . . b?', 38),
    },
    {
      plays: 'drums',
      level: -10,
      shelfHertz: 1500,
      pan: -0.1,
      timingJitter: 0.015,
      notes: form(full, full, light, full, light, full),
    },
    {
      plays: 'drums',
      level: -21,
      shelfHertz: 6000,
      pan: 0.35,
      timingJitter: 0.015,
      notes: drumPattern('shaker', 'x? . x? x . x? x? . x? x . x?', 24),
    },
  ]);
