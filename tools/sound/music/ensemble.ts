import {
  filtered,
  louder,
  loudnessOf,
  mix,
  type Note,
  played,
  RATE,
  type Sound,
  secondsOf,
  silence,
  wrapped,
} from '../workshop/index.ts';
import { BEATS, type Feel, lively } from './score.ts';

/** Programs of the sound font, with their variation. */
const INSTRUMENTS = {
  celesta: [8],
  glockenspiel: [9],
  musicBox: [10],
  marimba: [12],
  xylophone: [13],
  guitar: [24],
  ukulele: [24, 8],
  bass: [32],
  pluckedStrings: [45],
  harp: [46],
  trumpet: [56],
  tuba: [58],
  mutedTrumpet: [59],
  clarinet: [71],
  flute: [73],
  recorder: [74],
  woodenFlute: [77],
  thumbPiano: [108],
  bigDrum: [116, 8],
  drums: ['drums'],
} satisfies Record<string, [number | 'drums', number?]>;

export type Player = Feel & {
  plays: keyof typeof INSTRUMENTS;
  notes: Note[];
  /** loudness in the mix, in decibels against the others */
  level: number;
  /** -1 left to 1 right */
  pan?: number;
  /** takes the edge off: everything over so many hertz becomes softer … */
  soft?: number;
  /** … by so many decibels */
  by?: number;
  /** how much of it the hall answers: far players much, the bass hardly */
  far?: number;
};

export type Piece = Feel & {
  /** beats a minute */
  tempo: number;
  /** seconds until the hall has died away, and its loudness against the players in decibels */
  hall?: [seconds: number, level: number];
};

const brought = (sound: Sound, loudness: number) => louder(sound, 10 ** ((loudness - loudnessOf(sound)) / 20));

/** Lengths of the ways that sound takes through the hall, in seconds: no two have a common measure, or the hall would ring. */
const WAYS = Array.from({ length: 16 }, (_, i) => 0.031 * 1.083 ** i);

/** What a hall answers: sixteen ways that feed one another, each turn duller and softer. `seconds` until it has died away. */
function echoes(sound: Sound, seconds: number, dull = 0.45): Sound {
  const answer = silence(secondsOf(sound) + seconds, 2);
  const lines = WAYS.map((way) => new Float32Array(Math.round(way * RATE)));
  const keep = WAYS.map((way) => 10 ** ((-3 * way) / seconds));
  const heard = new Float32Array(WAYS.length);
  for (let i = 0; i < answer.channels[0].length; i++) {
    let sum = 0;
    lines.forEach((line, way) => {
      heard[way] += (line[i % line.length] - heard[way]) * (1 - dull);
      sum += heard[way];
    });
    lines.forEach((line, way) => {
      const source = sound.channels[way % 2];
      line[i % line.length] = (source[i] ?? 0) + (heard[way] - (2 * sum) / WAYS.length) * keep[way];
    });
    for (let way = 0; way < WAYS.length; way++) answer.channels[way % 2][i] += way % 4 < 2 ? heard[way] : -heard[way];
  }
  return filtered(answer, 'highpass', 220);
}

/** Every player alone, shaped and brought to its own loudness, so that the balance is the one written in the score. */
export async function together(
  { tempo, hall = [1.1, -15], ...feel }: Piece,
  band: Player[],
  others: Sound[] = [],
): Promise<Sound> {
  const players = await Promise.all(
    band.map(async ({ plays, notes, level, pan, soft, by = -9, far = 1, ...own }, seed) => {
      const [instrument, bank] = INSTRUMENTS[plays] as [number | 'drums', number?];
      const part = { instrument, bank, pan, notes: lively(notes, { ...feel, ...own }, seed) };
      const sound = await played({ tempo, parts: [part] }, { reverb: false });
      return { sound: brought(soft ? filtered(sound, 'highshelf', soft, 0.7, by) : sound, level - 23), far };
    }),
  );
  players.push(...others.map((sound) => ({ sound, far: 1 })));
  const near = mix(...players.map(({ sound }) => sound));
  const answer = echoes(mix(...players.map(({ sound, far }) => ({ sound, volume: far }))), hall[0]);
  return mix(near, { sound: brought(answer, loudnessOf(near) + hall[1]), at: 0.012 });
}

/** A piece that goes round without a seam: what still rings at its end sounds on into the beginning. */
export const round = async (bars: number, piece: Piece, band: Player[], others: Sound[] = []): Promise<Sound> =>
  wrapped(await together(piece, band, others), (bars * BEATS * 60) / piece.tempo);
