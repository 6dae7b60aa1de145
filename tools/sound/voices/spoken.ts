import type { Line } from '../tables.ts';
import { eachChannel, filtered, inRoom, mix, peakOf, type Sound, secondsOf, taped, trimmed } from '../workshop/index.ts';
import { crisp, revoiced } from '../workshop/revoice.ts';
import { readings } from './readings.ts';
import { say, type Voice } from './speaker.ts';

type Manner = { stretch?: number; pitch?: number; melody?: number };

/** What the words of a tone do to the voice; the others describe the line, and the voice has them by nature. */
const MANNERS: Record<string, Manner> = {
  slow: { stretch: 1.12, melody: 0.9 },
  long: { stretch: 1.3, melody: 1.2 },
  pointing: { stretch: 1.15, melody: 1.15 },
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

/** Leaves at most so many seconds of each pause. */
const shortPauses = (sound: Sound, longest = 0.14): Sound =>
  eachChannel(sound, (channel) => {
    const heard = 0.01 * peakOf(sound);
    let quiet = 0;
    return channel.filter((sample) => {
      quiet = Math.abs(sample) < heard ? quiet + 1 : 0;
      return quiet <= longest * sound.rate;
    });
  });

/** A line in one voice, at most so many seconds long. */
async function oneVoice(voice: Voice, { id, words, tone, seconds }: Line): Promise<Sound> {
  const written = readings[id] ?? (/\w$/.test(words) ? `${words}.` : words);
  const raw = shortPauses(trimmed(await say(voice, written)));
  const { stretch, pitch, melody } = mannerOf(tone);
  const oneWord = !words.includes(' ');
  const wanted = stretch * (oneWord ? 1.2 : 1);
  return revoiced(crisp(raw, 6), { pitch, melody, stretch: Math.min(wanted, (seconds - 0.05) / secondsOf(raw)) });
}

/** Less hum, more mouth, and a small friendly room. */
export function warmed(sound: Sound): Sound {
  const full = taped(sound, 1);
  const clear = filtered(filtered(filtered(full, 'highpass', 120), 'lowshelf', 450, 0.7, -5), 'peak', 2800, 0.6, 4);
  return inRoom(filtered(clear, 'highshelf', 5000, 0.7, 3), { wet: 0.05, seconds: 0.18, size: 0.6 });
}

/** Cheeks that open and close around what is in them, some three times a second. */
const withFullMouth = (sound: Sound) =>
  filtered(sound, 'lowpass', (t) => 1900 + 1100 * Math.sin(2 * Math.PI * (3.1 * t + 0.15 * Math.sin(5 * t))), 1.1);

const CHILDREN: [voice: Voice, late: number, volume: number][] = [
  ['rilou', 0, 1],
  ['jas', 0.018, 0.85],
  ['liam', 0.035, 0.8],
];

export async function spoken(line: Line): Promise<Sound> {
  if (line.speaker !== 'all children') {
    const voice = warmed(await oneVoice(line.speaker.toLowerCase() as Voice, line));
    return line.tone.includes('chewing') ? withFullMouth(voice) : voice;
  }
  const voices = await Promise.all(CHILDREN.map(([voice]) => oneVoice(voice, line)));
  const shortest = Math.min(...voices.map(secondsOf));
  return mix(
    ...voices.map((voice, i) => ({
      sound: warmed(revoiced(voice, { stretch: shortest / secondsOf(voice) })),
      at: CHILDREN[i][1],
      volume: CHILDREN[i][2],
    })),
  );
}
