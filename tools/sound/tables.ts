import { readFileSync } from 'node:fs';
import type { SoundId } from '../../src/library/sounds.ts';
import type { Manner, Spoken } from './voices/speaker.ts';
import type { Sound } from './workshop/index.ts';

/** How a sound is made. Lips follow what tells when its phonemes are heard. */
export type Recipes = Partial<Record<SoundId, () => Promise<Sound | Spoken>>>;

const table = (file: string) =>
  readFileSync(new URL(file, import.meta.url), 'utf8')
    .split('\n')
    .slice(1)
    .filter(Boolean)
    .map((row) => row.split('\t'));

/** What is said in one breath, as the speaker takes it; each part of it starts at its second of the line. */
export type Take = {
  phonemes: string;
  at: number[];
  manner: Partial<Manner>;
};

const takes = table('voices/takes.tsv').map(([id, at, phonemes, ...manner]) => ({
  id,
  phonemes,
  at: at.split(' ').map(Number),
  manner: Object.fromEntries(
    ['speed', 'melody', 'ends', 'row', 'size'].flatMap((name, i) => (manner[i] ? [[name, Number(manner[i])]] : [])),
  ),
}));

/** What is said with words. `seconds` is the longest that the line may last. */
export type Line = { id: SoundId; speaker: string; words: string; tone: string; seconds: number; takes: Take[] };

export const lines: Line[] = table('voices/lines.tsv').map(([id, speaker, words, tone, seconds]) => ({
  id: id as SoundId,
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
  ...table('sounds.tsv').map(
    ([id, kind, seconds, loops, loudness]) =>
      [
        id as SoundId,
        { kind: kind as Kind, seconds: Number(seconds), loops: loops === 'yes', loudness: Number(loudness) },
      ] as const,
  ),
]);
