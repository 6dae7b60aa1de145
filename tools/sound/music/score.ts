import { type Curve, chance, follow, keyOf, type Note } from '../workshop/index.ts';

// Scores are written as lines of bars: 'G4 E4 A4 G4 | C5 - - .'. The marks of a bar share it evenly:
// a note's name starts it, - lets it ring on, a full stop is silence, C4+E4 sound together, ! makes a note stronger, ? softer.

type Mark = { at: number; length: number; mark: string };

export const BEATS = 4;

function marks(line: string): Mark[] {
  const found: Mark[] = [];
  line.split('|').forEach((bar, number) => {
    const inBar = bar.trim().split(/\s+/);
    const length = BEATS / inBar.length;
    inBar.forEach((mark, i) => {
      if (mark === '-') found[found.length - 1].length += length;
      else found.push({ at: number * BEATS + i * length, length, mark });
    });
  });
  return found.filter(({ mark }) => mark !== '.');
}

const barsOf = (line: string) => line.split('|').length;

const strengths: Record<string, number> = { '!': 0.74, '?': 0.55 };

function struck(mark: string): { name: string; volume: number } {
  const volume = strengths[mark.slice(-1)];
  return volume ? { name: mark.slice(0, -1), volume } : { name: mark, volume: 0.65 };
}

/** A melody. */
export const tune = (line: string): Note[] =>
  marks(line).flatMap(({ at, length, mark }) =>
    mark.split('+').map((part) => {
      const { name, volume } = struck(part);
      return { at, length, pitch: name, volume };
    }),
  );

const DRUMS = { clap: 39, tambourine: 54, bongo: 61, slap: 63, conga: 64, shaker: 70, woodBlock: 76, lowBlock: 77, splash: 55 };

/** A drum's line, played again and again until `bars` are full: x is a stroke, x! a strong one, x? a soft one. */
export const beaten = (drum: keyof typeof DRUMS, line: string, bars: number): Note[] =>
  again(
    marks(line).map(({ at, mark }) => ({ at, length: 0.25, pitch: DRUMS[drum], volume: struck(mark).volume })),
    barsOf(line),
    bars,
  );

function again(notes: Note[], every: number, bars: number): Note[] {
  const rounds = Array.from({ length: Math.ceil(bars / every) }, (_, round) => later(notes, round * every));
  return rounds.flat().filter(({ at }) => at < bars * BEATS);
}

export const later = (notes: Note[], bars: number): Note[] => notes.map((note) => ({ ...note, at: note.at + bars * BEATS }));

export const higher = (notes: Note[], semitones: number): Note[] =>
  notes.map((note) => ({ ...note, pitch: keyOf(note.pitch) + semitones }));

/** Phrases of four bars, one after the other. */
export const form = (...phrases: Note[][]): Note[] => phrases.flatMap((notes, phrase) => later(notes, phrase * 4));

export type Chord = { at: number; length: number; name: string; bass: number; steps: number[] };

const CHORDS: Record<string, number[]> = {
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

const classOf = (letter: string) => keyOf(`${letter}4`) % 12;

/** Harmony by its names: 'C | F D7/F# | C/G G7 | C'. */
export const chords = (line: string): Chord[] =>
  marks(line).map(({ at, length, mark }) => {
    const [, root, kind, bass = root] = /^([A-G][#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(mark) ?? [];
    if (!CHORDS[kind]) throw new Error(`no such chord: ${mark}`);
    return { at, length, name: mark, bass: classOf(bass), steps: CHORDS[kind].map((step) => (classOf(root) + step) % 12) };
  });

const above = (lowest: number, step: number) => lowest + ((((step - lowest) % 12) + 12) % 12);

/** The chord's notes from `lowest` up, within an octave, so that neighbouring chords lie close together. */
const voiced = (chord: Chord, lowest: number): number[] =>
  [...new Set(chord.steps)].map((step) => above(lowest, step)).sort((a, b) => a - b);

/**
 * Plays the harmony by a pattern that goes round: 1 is the lowest note of the chord, 2 the next, and so on into
 * the octave above; b is its bass note, d the chord's fifth under or over it.
 */
export function accompanied(harmony: Chord[], pattern: string, lowest: number): Note[] {
  const end = harmony.at(-1);
  const bars = end ? (end.at + end.length) / BEATS : 0;
  const strokes = marks(pattern).flatMap(({ at, length, mark }) => mark.split('+').map((one) => ({ at, length, mark: one })));
  const every = barsOf(pattern);
  const notes: Note[] = [];
  for (let bar = 0; bar < bars; bar += every) {
    for (const { at, length, mark } of strokes) {
      const { name, volume } = struck(mark);
      const now = bar * BEATS + at;
      const chord = harmony.find((one) => now >= one.at && now < one.at + one.length - 0.001);
      if (!chord) continue;
      const tones = voiced(chord, lowest);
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
  /** where the second half of a beat falls: 0.5 is even, 0.66 skips */
  swing?: number;
  /** how far hands stray from the beat, in beats */
  loose?: number;
  /** loudness over the whole piece, by beats */
  swell?: Curve;
  /** how much of its written length a note sounds */
  touch?: number;
  /** how much earlier a slow instrument starts so that it speaks on the beat, in beats */
  early?: number;
  /** evens out an instrument whose keys are not equally loud, by MIDI number */
  even?: Curve;
};

/** Loudness of each phrase of four bars; it glides from one to the next and at the end back to the first. */
export const swells = (...phrases: number[]): Curve =>
  [...phrases, phrases[0]].map((loudness, i): [number, number] => [i * 4 * BEATS, loudness]);

/** Makes a written line sound played: a skip in the beat, hands that are never quite even, and a swell. */
export function lively(notes: Note[], feel: Feel, seed: number): Note[] {
  const { swing = 0.5, loose = 0.012, swell = 1, touch = 0.95, early = 0, even = 1 } = feel;
  const random = chance(seed);
  const [loudness, evenness] = [follow(swell), follow(even)];
  const swung = (at: number) => {
    const part = at % 1;
    return at - part + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing));
  };
  return [...notes]
    .sort((a, b) => a.at - b.at)
    .map((note) => {
      const stress = note.at % BEATS === 0 ? 1.08 : note.at % 2 === 0 ? 1.03 : note.at % 1 === 0 ? 0.98 : 0.92;
      const start = swung(note.at);
      const force = (note.volume ?? 0.65) * stress * loudness(note.at) * evenness(keyOf(note.pitch));
      return {
        ...note,
        at: Math.max(0, start - early + (random() + random() - 1) * loose),
        length: Math.max(0.08, (swung(note.at + note.length) - start) * touch),
        volume: Math.min(1, force * (0.94 + random() * 0.12)),
      };
    });
}
