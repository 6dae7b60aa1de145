import { type Curve, interpolator, keyOf, type Note, seededRandom } from '../workshop/index.ts';

// Scores are written as lines of bars: 'G4 E4 A4 G4 | C5 - - .'. The tokens of a bar share it evenly:
// a note's name starts it, - lets it ring on, a full stop is silence, C4+E4 sound together, ! makes a note stronger, ? softer.

type Token = { at: number; length: number; token: string };

export const beats = 4;

function tokens(line: string): Token[] {
  const found: Token[] = [];
  line.split('|').forEach((bar, number) => {
    const inBar = bar.trim().split(/\s+/);
    const length = beats / inBar.length;
    inBar.forEach((token, i) => {
      if (token === '-') found[found.length - 1].length += length;
      else found.push({ at: number * beats + i * length, length, token });
    });
  });
  return found.filter(({ token }) => token !== '.');
}

const barsOf = (line: string) => line.split('|').length;

const accents: Record<string, number> = { '!': 0.74, '?': 0.55 };

function withAccent(token: string): { name: string; volume: number } {
  const volume = accents[token.slice(-1)];
  return volume ? { name: token.slice(0, -1), volume } : { name: token, volume: 0.65 };
}

/** A melody. */
export const tune = (line: string): Note[] =>
  tokens(line).flatMap(({ at, length, token }) =>
    token.split('+').map((part) => {
      const { name, volume } = withAccent(part);
      return { at, length, pitch: name, volume };
    }),
  );

const drums = { clap: 39, tambourine: 54, bongo: 61, slap: 63, conga: 64, shaker: 70, woodBlock: 76, lowBlock: 77, splash: 55 };

/** A drum's line, repeated until `bars` are full: x is a stroke, x! a strong one, x? a soft one. */
export const drumPattern = (drum: keyof typeof drums, line: string, bars: number): Note[] =>
  repeated(
    tokens(line).map(({ at, token }) => ({ at, length: 0.25, pitch: drums[drum], volume: withAccent(token).volume })),
    barsOf(line),
    bars,
  );

function repeated(notes: Note[], every: number, bars: number): Note[] {
  const repeats = Array.from({ length: Math.ceil(bars / every) }, (_, repeat) => shifted(notes, repeat * every));
  return repeats.flat().filter(({ at }) => at < bars * beats);
}

const shifted = (notes: Note[], bars: number): Note[] => notes.map((note) => ({ ...note, at: note.at + bars * beats }));

export const transposed = (notes: Note[], semitones: number): Note[] =>
  notes.map((note) => ({ ...note, pitch: keyOf(note.pitch) + semitones }));

/** Phrases of four bars, one after the other. */
export const form = (...phrases: Note[][]): Note[] => phrases.flatMap((notes, phrase) => shifted(notes, phrase * 4));

export type Chord = { at: number; length: number; name: string; bass: number; steps: number[] };

const chordSteps: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  6: [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
  dim7: [0, 3, 6, 9],
};

const pitchClassOf = (letter: string) => keyOf(`${letter}4`) % 12;

/** Chords by their symbols: 'C | F D7/F# | C/G G7 | C'. */
export const chords = (line: string): Chord[] =>
  tokens(line).map(({ at, length, token }) => {
    const [, root, kind, bass = root] = /^([A-G][#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(token) ?? [];
    if (!chordSteps[kind]) throw new Error(`no such chord: ${token}`);
    return {
      at,
      length,
      name: token,
      bass: pitchClassOf(bass),
      steps: chordSteps[kind].map((step) => (pitchClassOf(root) + step) % 12),
    };
  });

const above = (lowest: number, step: number) => lowest + ((((step - lowest) % 12) + 12) % 12);

/** The chord's notes from `lowest` up, within an octave, so that neighbouring chords lie close together. */
const voicing = (chord: Chord, lowest: number): number[] =>
  [...new Set(chord.steps)].map((step) => above(lowest, step)).sort((a, b) => a - b);

/**
 * Plays the harmony by a repeating pattern: 1 is the lowest note of the chord, 2 the next, and so on into
 * the octave above; b is its bass note, d the chord's fifth under or over it.
 */
export function accompanied(harmony: Chord[], pattern: string, lowest: number): Note[] {
  const end = harmony.at(-1);
  const bars = end ? (end.at + end.length) / beats : 0;
  const strokes = tokens(pattern).flatMap(({ at, length, token }) => token.split('+').map((one) => ({ at, length, token: one })));
  const every = barsOf(pattern);
  const notes: Note[] = [];
  for (let bar = 0; bar < bars; bar += every) {
    for (const { at, length, token } of strokes) {
      const { name, volume } = withAccent(token);
      const now = bar * beats + at;
      const chord = harmony.find((one) => now >= one.at && now < one.at + one.length - 0.001);
      if (!chord) continue;
      const tones = voicing(chord, lowest);
      const place = Number(name) - 1;
      const pitch =
        { b: above(lowest, chord.bass), d: above(lowest, chord.steps[2]) }[name] ??
        tones[place % tones.length] + 12 * Math.floor(place / tones.length);
      notes.push({ at: now, length, pitch, volume });
    }
  }
  return notes;
}

export type Feel = {
  /** where the second half of a beat falls: 0.5 is even, 0.66 is triplet swing */
  swing?: number;
  /** how far notes stray from the beat at random, in beats */
  timingJitter?: number;
  /** loudness over the whole piece, by beats */
  swell?: Curve;
  /** how much of its written length a note sounds */
  gate?: number;
  /** how much earlier a slow instrument starts so that it is heard on the beat, in beats */
  early?: number;
  /** evens out an instrument whose keys are not equally loud, by MIDI number */
  keyBalance?: Curve;
};

/** Loudness of each phrase of four bars; it glides from one to the next and at the end back to the first. */
export const swells = (...phrases: number[]): Curve =>
  [...phrases, phrases[0]].map((loudness, i): [number, number] => [i * 4 * beats, loudness]);

/** Makes a written line sound played: swing, small random changes of timing and velocity, and dynamics. */
export function humanized(notes: Note[], feel: Feel, seed: number): Note[] {
  const { swing = 0.5, timingJitter = 0.012, swell = 1, gate = 0.95, early = 0, keyBalance = 1 } = feel;
  const random = seededRandom(seed);
  const [loudness, evenness] = [interpolator(swell), interpolator(keyBalance)];
  const swung = (at: number) => {
    const part = at % 1;
    return at - part + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing));
  };
  return [...notes]
    .sort((a, b) => a.at - b.at)
    .map((note) => {
      const stress = note.at % beats === 0 ? 1.08 : note.at % 2 === 0 ? 1.03 : note.at % 1 === 0 ? 0.98 : 0.92;
      const start = swung(note.at);
      const velocity = (note.volume ?? 0.65) * stress * loudness(note.at) * evenness(keyOf(note.pitch));
      return {
        ...note,
        at: Math.max(0, start - early + (random() + random() - 1) * timingJitter),
        length: Math.max(0.08, (swung(note.at + note.length) - start) * gate),
        volume: Math.min(1, velocity * (0.94 + random() * 0.12)),
      };
    });
}
