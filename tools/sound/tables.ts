import { readFileSync } from 'node:fs';
import type { SoundId } from '../../src/library/sounds.ts';

const table = <Row extends string[]>(file: string) =>
  readFileSync(new URL(file, import.meta.url), 'utf8')
    .split('\n')
    .slice(1)
    .filter(Boolean)
    .map((row) => row.split('\t') as Row);

/** The columns of a take that say how it sounds, as the speaker's `Manner` explains them. */
const mannerColumns = ['speed', 'melody', 'ends', 'row', 'size'] as const;

/** What is said in one breath, as the speaker takes it; each part of it starts at its second of the line. */
export type Take = {
  phonemes: string;
  at: number[];
  manner: Partial<Record<(typeof mannerColumns)[number], number>>;
};

const takes = table<[id: string, at: string, phonemes: string, ...manner: string[]]>('voices/takes.tsv').map(
  ([id, at, phonemes, ...manner]) => ({
    id,
    phonemes,
    at: at.split(' ').map(Number),
    manner: Object.fromEntries(mannerColumns.flatMap((name, i) => (manner[i] ? [[name, Number(manner[i])]] : []))),
  }),
);

/** What is said with words. `seconds` is the longest that the line may last. */
export type Line = { id: SoundId; speaker: string; words: string; tone: string; seconds: number; takes: Take[] };

export const lines: Line[] = table<[id: SoundId, speaker: string, words: string, tone: string, seconds: string]>(
  'voices/lines.tsv',
).map(([id, speaker, words, tone, seconds]) => ({
  id,
  speaker,
  words,
  tone,
  seconds: Number(seconds),
  takes: takes.filter((take) => take.id === id),
}));

export type Kind = 'speech' | 'voice' | 'music' | 'effect' | 'animal call';

/** How each sound has to come out. A loop lasts exactly `seconds`, anything else about as long or shorter; `loudness` is in LUFS. */
export type Target = { kind: Kind; seconds: number; loops: boolean; loudness: number };

export const targets = new Map<SoundId, Target>([
  ...lines.map(({ id, seconds }) => [id, { kind: 'speech', seconds, loops: false, loudness: -18 }] as const),
  ...table<[id: SoundId, kind: Kind, seconds: string, loops: string, loudness: string]>('sounds.tsv').map(
    ([id, kind, seconds, loops, loudness]) =>
      [id, { kind, seconds: Number(seconds), loops: loops === 'yes', loudness: Number(loudness) }] as const,
  ),
]);
