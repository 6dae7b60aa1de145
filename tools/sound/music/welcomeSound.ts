/*
 * Builds a sixteen-bar loop out of four phrases of four bars. The melodies and chords are parsed
 * when the module loads, so a misspelt chord fails on import, while strums and accompaniments are
 * worked out on each call. One ukulele strums in the first, second and fourth phrases; in the
 * third the guitar picks the chords instead.
 */
import type { Note } from '../workshop/index.ts';
import { loopOf } from './ensemble.ts';
import { rilou } from './rilou.ts';
import { accompanied, type Chord, chords, drumPattern, form, swells, transposed, tune } from './score.ts';

const { question, bridge } = rilou(0);

/**
 * Each symbol here needs an entry in the fingerings, or strum throws.
 */
const strummed = chords('C | Am7 | F C | Dm G7 | C | F D7 | C G7 | C C7 | . | . | . | . | C | F Fm | C G7 | C G7');
/**
 * Em7 and G need no fingering, because accompanied reads a chord's steps and not its name.
 */
const picked = chords('. | . | . | . | . | . | . | . | F | Em7 | Dm | G');

/** Ukulele chords: the strings' notes in the order in which they are strummed. */
const fingerings: Record<string, string> = {
  C: 'G4 C4 E4 C5',
  C7: 'G4 C4 E4 A#4',
  D7: 'A4 D4 F#4 C5',
  Dm: 'A4 D4 F4 A4',
  F: 'A4 C4 F4 A4',
  Fm: 'G#4 C4 F4 C5',
  G7: 'G4 D4 F4 B4',
  Am7: 'G4 C4 E4 A4',
};

const strokes = [
  { beat: 0, down: true, volume: 0.7 },
  { beat: 1, down: true, volume: 0.55 },
  { beat: 1.5, down: false, volume: 0.42 },
  { beat: 2.5, down: false, volume: 0.5 },
  { beat: 3, down: true, volume: 0.58 },
  { beat: 3.5, down: false, volume: 0.4 },
];

/** Down over all strings, up over the last three, each string a moment after the other. */
const strum = ({ at, length, name }: Chord): Note[] =>
  strokes
    .filter(({ beat }) => beat >= at % 4 && beat < (at % 4) + length)
    .flatMap(({ beat, down, volume }) => {
      const strings = fingerings[name].split(' ');
      const hit = down ? strings : strings.slice(1).reverse();
      // A chord that starts within a bar gets the strokes of its own part of it: G7 at beat 14
      // lasts 2, so 2.5, 3 and 3.5 pass the filter and the first lands on 14 - 2 + 2.5 = 14.5.
      const start = at - (at % 4) + beat;
      return hit.map((pitch, i) => ({ at: start + i * 0.025, length: down ? 0.9 : 0.45, pitch, volume: volume - i * 0.03 }));
    });

const bells = form(
  question,
  tune('G4 E4 A4 G4 | C5 - . C5 D5 - . . | E5 - C5 E5 D5 - B4 - | C5 - - .'),
  tune('. | . . . . B4? - G4? - | . | . . . . G4? A4? B4? D5?'),
  tune('G4 - E4 G4 A4 - G4 - | C5 - . E5 D5 - C5 - | E5 - C5 - D5 - B4 D5 | C5 - - .'),
);

/** A second ukulele fills the gaps, sings the third line and hums along under the last. */
const fingers = form(
  tune('. | . | . | . . . . D5? B4 G4 B4'),
  tune('. | . | . | . . E4 G4 C5 - A#4 -'),
  bridge,
  tune('E4? - C4? - C4? - E4? - | A4? - G#4? - | G4? - E4? - F4? - G4? - | E4 - F4? D4?'),
);

/**
 * The single silent bar still takes up a whole phrase, since form shifts by position and not by
 * length.
 */
const claps = form(
  drumPattern('clap', '. x . x', 4),
  drumPattern('clap', '. x . x | . x . x | . x . x | . x . . x? x . .', 4),
  tune('.'),
  drumPattern('clap', '. x . x', 4),
);

/**
 * In the bass, strummed must come last: accompanied takes its length from the final chord, and
 * picked ends after twelve bars.
 */
export const welcomeSound = () =>
  loopOf(16, { tempo: 120, swing: 0.62, swell: swells(0.93, 1, 0.9, 1.03) }, [
    { plays: 'glockenspiel', level: -7, shelfHertz: 4500, pan: 0.15, notes: transposed(bells, 24) },
    { plays: 'celesta', level: -2, pan: 0.1, notes: transposed(bells, 12) },
    { plays: 'ukulele', level: -4, shelfHertz: 3000, pan: -0.3, timingJitter: 0.006, notes: strummed.flatMap(strum) },
    { plays: 'ukulele', level: -2, pan: 0.3, notes: fingers },
    { plays: 'guitar', level: -8, pan: -0.25, notes: accompanied(picked, '. 2 3 4 . 3 4 3', 55) },
    {
      plays: 'bass',
      level: -6,
      shelfHertz: 1500,
      reverbSend: 0.3,
      gate: 0.85,
      notes: accompanied([...picked, ...strummed], 'b - - . b . d . | b - - . d - b .', 36),
    },
    { plays: 'drums', level: -10, shelfHertz: 3500, pan: -0.1, timingJitter: 0.02, notes: claps },
  ]);
