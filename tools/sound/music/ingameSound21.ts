/*
 * Builds a 16-bar loop from two sources: parts played by sound-font instruments, and finger snaps
 * made here from filtered noise. The marimba and the flute alternate, with a celesta doubling the
 * marimba an octave higher. `loopOf` mixes the snaps in with the rendered band before it wraps the
 * tail.
 */
import { filtered, mix, noise, type Sound, withGain } from '../workshop/index.ts';
import { loopOf } from './ensemble.ts';
import { accompanied, chords, form, swells, transposed, tune } from './score.ts';

const harmony = chords(
  `C6 | D7/C | Dm7 G7sus4 | C6 | C6 | D7/F# | Fmaj7 G7 | Am7 |
   Fmaj7 | Em7 | Dm7 | G7sus4 | C6 | F Fm6 | Em7 A7 | Dm7 G7sus4`,
);

const marimba = form(
  tune('G4 - E4 - A4 - G4 - | C5 - - - . . . . | . | . . . . . . G4? -'),
  tune('G4 - E4 - A4 - G4 - | C5 - - - . . D5 - | E5 - C5 - D5 - B4 - | C5 - - - . . . .'),
  tune('. | . . . . G4? B4? - . | . | . . . . D4? G4? - .'),
  tune('G4 - E4 - A4 - G4 - | C5 - - - . . D5 - | E5 - B4 - C#5 - A4 - | D5 - - - . . . .'),
);

/** Each phrase climbs at its end, as a question does. */
const flute = form(
  tune('. | . . . . . . E5? F#5? | A5 - - - G5 - - - | E5? - G5 - - - . .'),
  tune('. | . | . | . . . . A4? C5? E5 -'),
  tune('A4 - - B4 C5 - E5 - | D5 - - - B4 - - . | F4 - - G4 A4 - C5 - | D5 - - - - - . .'),
  tune('. | . | . | . . . . F4? A4? C5 -'),
);

/** Two fingers: a short slip, then a soft, hollow snap. */
function snap(): Sound {
  // The slip swells evenly from silence to full volume over its 20 ms.
  const slip = withGain(filtered(noise(0.02, 1, 'white', 3), 'bandpass', 3200, 2), (t) => t / 0.02);
  // The snap itself starts at full volume and falls to about 37% after 14 ms, so it has all but
  // vanished when its 0.12 s are over.
  const body = withGain(filtered(noise(0.12, 1, 'white', 4), 'bandpass', 1700, 4), (t) => Math.exp(-t / 0.014));
  // The body enters 2 ms before the slip ends, so the two join without a gap.
  return filtered(mix({ sound: slip, volume: 0.15 }, { sound: body, at: 0.018 }), 'lowpass', 4000);
}

/** One a bar, on its third beat, is enough: nothing here ticks. */
const snaps = () =>
  mix(
    ...Array.from({ length: 16 }, (_, bar) => ({
      sound: snap(),
      at: bar * 2 + 0.98 + (bar % 3) * 0.006,
      volume: 0.6 + (bar % 2) * 0.12,
      pan: 0.3,
    })),
  );

/**
 * The snaps are placed by seconds, 2 to a bar, which is right only at tempo 120; another tempo
 * needs new times there. They also bypass the loudness matching of the band, so their own `volume`
 * sets how loud they are.
 */
export const ingameSound21 = () =>
  loopOf(
    16,
    { tempo: 120, swing: 0.55, swell: swells(0.93, 1, 0.93, 1) },
    [
      { plays: 'marimba', level: -1, shelfHertz: 2500, pan: -0.1, notes: marimba },
      { plays: 'celesta', level: -11, shelfHertz: 2500, pan: -0.1, notes: transposed(marimba, 12) },
      { plays: 'flute', level: -5, shelfHertz: 1800, pan: 0.25, timingJitter: 0.03, early: 0.1, notes: flute },
      {
        plays: 'marimba',
        level: -7,
        shelfHertz: 1500,
        pan: -0.35,
        notes: accompanied(harmony, '1? . . 3? . . 4? . | 1? . . 3? . . 2? .', 50),
      },
      { plays: 'bass', level: -6, shelfHertz: 1200, reverbSend: 0.3, notes: accompanied(harmony, 'b - - b - - . .', 36) },
    ],
    [snaps()],
  );
