import { audiblePart, cut, fade, interpolator, rate, type Sound, spread } from '../workshop/index.ts';
import { atRate } from '../workshop/resample.ts';
import { modelRate, type Plan, pitchesPerSecond, pronounce, stepsPerSecond } from './model/model.ts';

/**
 * `style`: whose voice of the model's; `size`: how much smaller the mouth is; `hertz`: the middle of the voice;
 * `melody`: how much more it rises and falls than the model's; `speed`: 1 is the model's own.
 */
export const voices = {
  rilou: { style: 'af_heart', size: 1.13, hertz: 300, melody: 1.1, speed: 0.95 },
  jas: { style: 'af_bella*0.5+bf_emma*0.5/af_heart', size: 1.08, hertz: 255, melody: 0.95, speed: 0.93 },
  liam: { style: 'am_michael/af_heart', size: 1.3, hertz: 265, melody: 1.15, speed: 0.97 },
  teacher: { style: 'af_heart', size: 1, hertz: 215, melody: 1.1, speed: 0.92 },
  mom: { style: 'af_sarah*0.7+af_heart*0.3/af_heart', size: 0.98, hertz: 195, melody: 1, speed: 0.9 },
};
export type Voice = keyof typeof voices;

/** `ends`: how many semitones above its middle the voice ends, as in a question; `row`: how long a text the model is made to believe in. */
export type Manner = (typeof voices)[Voice] & {
  ends?: number;
  row?: number;
  /** pitches in hertz, evenly spread over it, instead of a speaking voice's melody */
  tune?: number[];
};

/** `heard` tells when each phoneme is, in seconds from the start of the sound. */
export type Spoken = { sound: Sound; heard: { phoneme: string; from: number; to: number }[] };

const vowels = 'AIOQWYaeiouæɑɔəɚɛɜɪʊʌᵊᵻɐ';
const isStop = (phoneme: string) => /[pbtdkɡ]/.test(phoneme);
const isPause = (phoneme: string) => /[\s.,:;!?—…]/.test(phoneme);
const semitones = (number: number) => 2 ** (number / 12);

/**
 * Says phonemes in a character's voice, in one breath; each `|` ends a part. What stands in square brackets is kept, and the
 * rest only helps to say it: a word alone is clearer with another after it. `^` stresses the word that it stands before, and
 * `ː` makes the phoneme before it half as long again.
 */
export async function say(voice: Voice, text: string, manner: Partial<Manner> = {}): Promise<Spoken[]> {
  const { style, size, hertz, melody: range, speed, ends = 0, row, tune } = { ...voices[voice], ...manner };
  const phonemes: string[] = [];
  const speeds: number[] = [];
  const isStressed: boolean[] = [];
  const cuts: number[] = [];
  let [stress, first, last] = [false, 0, Number.POSITIVE_INFINITY];
  for (const sign of text.replace(/ ?\| ?/g, '|')) {
    if (sign === '^') stress = true;
    else if (sign === ' ' || sign === '|') stress = false;
    if (sign === '[') first = phonemes.length;
    else if (sign === ']') last = phonemes.length;
    else if (sign === '|') cuts.push(phonemes.length);
    else if (sign === 'ː') speeds[speeds.length - 1] /= 1.5;
    if ('[]^ː'.includes(sign)) continue;
    phonemes.push(sign === '|' ? ' ' : sign);
    // Who speaks slowly draws out the vowels; a stretched stop or silence would sound like one more syllable.
    const pace = (vowels.includes(sign) ? speed : Math.max(speed, 0.95)) / size;
    speeds.push(stress && vowels.includes(sign) ? pace / 1.12 : pace);
    isStressed.push(stress);
  }
  last = Math.min(last, phonemes.length);

  const tuned = ({ lengths, melody }: Plan): Float32Array => {
    const starts = startsOf(lengths).map((start) => start * pitchesPerSecond);
    // The model creaks in pauses, which sounds like one more syllable.
    const rests = new Uint8Array(melody.length);
    phonemes.forEach((phoneme, i) => {
      if (isPause(phoneme)) rests.fill(1, Math.round(starts[i + 1]) + 2, Math.round(starts[i + 2]));
    });
    const isVoiced = (i: number) => melody[i] > 70 && !rests[i] && i < starts[last + 1];
    const middle = median(melody.filter((_, i) => isVoiced(i) && i >= starts[first + 1]));
    const lift = new Float32Array(melody.length);
    isStressed.forEach((stressed, i) => {
      if (stressed) lift.fill(2.5, Math.round(starts[i + 1]), Math.round(starts[i + 2]));
    });
    const smooth = smoothed(lift, 5);
    const end = melody.reduce((latest, _, i) => (isVoiced(i) ? i : latest), 0);
    const sung = tune && interpolator(spread(starts[last + 1] - starts[first + 1], ...tune));
    return melody.map((pitch, i) => {
      if (rests[i]) return 0;
      if (sung && pitch > 10) return sung(i - starts[first + 1]) / size;
      if (pitch < 70) return pitch;
      const own = (pitch / middle) ** range * semitones(smooth[i]);
      // it is up there a little before the end, which is faint
      const rise = ends && Math.max(0, Math.min(1, 1.3 - (end - i) / (0.25 * pitchesPerSecond)));
      return (hertz / size) * own ** (1 - rise) * semitones(ends * rise);
    });
  };

  const { samples, lengths } = await pronounce(phonemes, { style, row, speeds }, tuned);
  // Played as if recorded at a higher rate, a voice is that of a smaller person.
  const whole = atRate({ rate: modelRate * size, channels: [samples] }, rate);
  /** when each phoneme starts: a little before its time */
  const starts = startsOf(lengths).map((start) => (start - 0.06) / size);
  return [first, ...cuts].map((from, i) => {
    let [begin, end] = [from, cuts[i] ?? last];
    while (isPause(phonemes[begin])) begin++;
    while (isPause(phonemes[end - 1])) end--;
    const begins = starts[begin + 1] - 0.05;
    const next = phonemes.findIndex((phoneme, at) => at >= end && !isPause(phoneme));
    const ending = isStop(phonemes[end - 1])
      ? burstOf(whole, starts[end] - 0.05, starts[end + 1]) + 0.08
      : Math.min(starts[end + 1] + 0.14, next < 0 ? Number.POSITIVE_INFINITY : starts[next + 1] - 0.05);
    const part = cut(whole, begins, ending);
    const [audible, silent] = audiblePart(part);
    return {
      sound: fade(cut(part, audible, silent), 0.002, 0.04),
      heard: phonemes.slice(begin, end).map((phoneme, j) => ({
        phoneme,
        from: starts[begin + j + 1] - begins - audible,
        to: starts[begin + j + 2] - begins - audible,
      })),
    };
  });
}

const startsOf = (lengths: number[]): number[] => {
  const starts = [0];
  for (const length of lengths) starts.push((starts.at(-1) ?? 0) + length / stepsPerSecond);
  return starts;
};

const median = (numbers: Float32Array): number => numbers.slice().sort()[numbers.length >> 1] ?? 200;

const smoothed = (numbers: Float32Array, reach: number): Float32Array =>
  numbers.map((_, i) => {
    const around = numbers.subarray(Math.max(0, i - reach), i + reach + 1);
    return around.reduce((sum, number) => sum + number, 0) / around.length;
  });

/** When a stop at the end of a word opens: where the sound grows most. What follows it would sound like one more vowel. */
function burstOf({ rate, channels: [samples] }: Sound, from: number, to: number): number {
  const step = 0.005;
  const powers = Array.from({ length: Math.round((to - from) / step) }, (_, i) => {
    const at = Math.round((from + i * step) * rate);
    return samples.subarray(at, at + step * rate).reduce((sum, sample) => sum + sample ** 2, 1e-4);
  });
  const growth = powers.map((power, i) => power / (powers[i - 1] ?? power));
  return from + growth.indexOf(Math.max(...growth)) * step;
}
