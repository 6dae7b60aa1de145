import type { Line } from '../tables.ts';
import {
  concatenated,
  cut,
  eachChannel,
  filtered,
  interpolator,
  mix,
  peakOf,
  resampled,
  type Sound,
  secondsOf,
  silence,
  spread,
  trimmed,
  withGain,
  withReverb,
} from '../workshop/index.ts';
import { pitchOf } from '../workshop/pitch.ts';
import { revoiced } from '../workshop/revoice.ts';
import { readings, tunes } from './readings.ts';
import { sayInFull, type Voice } from './speaker.ts';

type Manner = { stretch?: number; pitch?: number; melody?: number };

/** What the words of a tone do to the voice; the others describe the line, and the voice has them by nature. */
const MANNERS: Record<string, Manner> = {
  slow: { stretch: 1.12, melody: 0.9 },
  long: { stretch: 1.3, melody: 1.2 },
  pointing: { stretch: 1.15, melody: 1.15 },
  'sing-song': { stretch: 1.4, melody: 1.4 },
  smiling: { stretch: 1.25 },
  careful: { stretch: 1.12 },
  asking: { stretch: 1.15, melody: 1.2 },
  curious: { melody: 1.25 },
  inviting: { stretch: 1.05, melody: 1.25 },
  playful: { melody: 1.3 },
  storytelling: { stretch: 1.05, melody: 1.2 },
  calm: { stretch: 1.05, pitch: 0.97 },
  quiet: { pitch: 0.98, melody: 0.85 },
  hushed: { pitch: 0.98, melody: 0.9 },
  soft: { pitch: 0.98 },
  deep: { pitch: 0.95 },
  high: { pitch: 1.08 },
  small: { pitch: 1.05 },
  tiny: { pitch: 1.04 },
  light: { pitch: 1.03 },
  bright: { pitch: 1.03, melody: 1.15 },
  loud: { pitch: 1.05, melody: 1.2 },
  joyful: { stretch: 1.2, pitch: 1.06, melody: 1.3 },
  happy: { melody: 1.2 },
  proud: { melody: 1.25 },
  thrilled: { pitch: 1.04, melody: 1.25 },
  amazed: { pitch: 1.04, melody: 1.4 },
};

function mannerOf(tone: string): Required<Manner> {
  const all = { stretch: 1, pitch: 1, melody: 1 };
  for (const word of tone.split(', ')) {
    const { stretch = 1, pitch = 1, melody = 1 } = MANNERS[word] ?? {};
    all.stretch *= stretch;
    all.pitch *= pitch;
    all.melody *= melody;
  }
  return { ...all, melody: Math.min(1.6, all.melody) };
}

/** Leaves at most so many seconds of each pause, taken from its middle. */
function shortPauses(sound: Sound, longest: number): Sound {
  const [threshold, half] = [0.008 * peakOf(sound), (longest * sound.rate) / 2];
  return eachChannel(sound, (channel) => {
    let [before, after] = [0, 0];
    return channel.filter((sample, i) => {
      if (Math.abs(sample) >= threshold) before = i;
      while (after < channel.length && (after < i || Math.abs(channel[after]) < threshold)) after++;
      return i - before <= half || after - i <= half;
    });
  });
}

/** Start and end of the voiced part, in seconds. */
function voicedPart(sound: Sound): [from: number, to: number] {
  const voiced = pitchOf(sound).filter(({ hertz }) => hertz > 0);
  return [voiced[0].seconds, voiced[voiced.length - 1].seconds];
}

/** Lets a faint consonant before or after the voice be heard over the music. */
function withClearEnds(sound: Sound, words: string): Sound {
  const [from, to] = voicedPart(sound);
  const boost = (start: number, end: number) =>
    Math.min(6, Math.max(1, (0.08 * peakOf(sound)) / peakOf(cut(sound, start, Math.max(start, end)))));
  const first = /^(f|h|p|th)/i.test(words) ? boost(0, from - 0.025) : 1;
  const last = /([bfgkpt]|fe|ke)\W*$/.test(words) ? boost(to + 0.04, secondsOf(sound)) : 1;
  return withGain(sound, [
    [from - 0.035, first],
    [from - 0.02, 1],
    [to + 0.04, 1],
    [to + 0.055, last],
  ]);
}

/** Each voice's mean pitch in hertz. */
const MEAN_PITCHES: Record<Voice, number> = { rilou: 320, jas: 280, liam: 255, teacher: 205, mom: 195 };

/** Says the same on another melody, in semitones over the voice's mean pitch. */
function onTune(sound: Sound, voice: Voice, tune: number[]): Sound {
  const [from, to] = voicedPart(sound);
  const semitones = interpolator(spread(to - from, ...tune));
  return revoiced(sound, { sung: true, pitch: (t) => MEAN_PITCHES[voice] * 2 ** (semitones(t - from) / 12) });
}

/** Words in one voice, at most as long as their line may be. */
async function oneVoice(voice: Voice, words: string, { id, tone, seconds }: Line): Promise<Sound> {
  const tune = tunes[id];
  const said = await sayInFull(voice, /\w$/.test(words) ? `${words}.` : words);
  const clear = trimmed(shortPauses(withClearEnds(said, words), tune ? 0.1 : 0.18));
  const { stretch, pitch, melody } = mannerOf(tone);
  const maxStretch = (seconds - 0.05) / secondsOf(clear);
  const held = Math.min(stretch * (words.includes(' ') ? 1 : 1.2), maxStretch);
  const pace = maxStretch < 1 ? { stretch: maxStretch } : { held };
  return tune ? onTune(revoiced(clear, pace), voice, tune) : revoiced(clear, { pitch, melody, ...pace });
}

/** Equalizes a voice (less bass, more presence) and adds a little reverb. */
export function warmed(sound: Sound): Sound {
  const full = resampled(sound, 1);
  const clear = filtered(filtered(filtered(full, 'highpass', 120), 'lowshelf', 450, 0.7, -5), 'peak', 2800, 0.6, 4);
  return withReverb(filtered(clear, 'highshelf', 5000, 0.7, 3), { wet: 0.05, seconds: 0.18, size: 0.6 });
}

/** Cheeks that open and close around what is in them, some three times a second. */
const withFullMouth = (sound: Sound) =>
  filtered(sound, 'lowpass', (t) => 1900 + 1100 * Math.sin(2 * Math.PI * (3.1 * t + 0.15 * Math.sin(5 * t))), 1.1);

const CHILDREN: [voice: Voice, late: number, volume: number][] = [
  ['rilou', 0, 1],
  ['jas', 0.018, 0.85],
  ['liam', 0.035, 0.8],
];

/** The children say a phrase together: each takes as long for it as they do on average. */
async function inChorus(phrase: string, line: Line): Promise<Sound> {
  const voices = await Promise.all(CHILDREN.map(([voice]) => oneVoice(voice, phrase, line)));
  const seconds = voices.reduce((sum, voice) => sum + secondsOf(voice), 0) / voices.length;
  return mix(
    ...CHILDREN.map(([, at, volume], i) => ({
      sound: resampled(revoiced(voices[i], { stretch: seconds / secondsOf(voices[i]) }), 1),
      at,
      volume,
    })),
  );
}

export async function spoken(line: Line): Promise<Sound> {
  const words = readings[line.id] ?? line.words;
  if (line.speaker === 'all children') {
    // they take breath together, so that nobody runs ahead in a long line
    const phrases = await Promise.all(words.split(' | ').map((phrase) => inChorus(phrase, line)));
    return warmed(concatenated(...phrases.flatMap((phrase) => [phrase, silence(0.1)])));
  }
  const voice = warmed(await oneVoice(line.speaker.toLowerCase() as Voice, words, line));
  return line.tone.includes('chewing') ? withFullMouth(voice) : voice;
}
