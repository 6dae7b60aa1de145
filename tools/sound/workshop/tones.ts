import { createRandom } from '../../../src/controller/random.ts';
import { type Curve, interpolator, rate, type Sound, samples } from './sound.ts';

/** A seeded generator of random numbers from 0 to 1. */
export const seededRandom = (seed: number): (() => number) => createRandom((seed + 1) * 0x9e3779b9).next;

/** Smooths the jump of a saw or square wave to reduce aliasing. */
function polyBlep(phase: number, step: number): number {
  if (phase < step) return 2 * (phase / step) - (phase / step) ** 2 - 1;
  if (phase > 1 - step) return ((phase - 1) / step) ** 2 + 2 * ((phase - 1) / step) + 1;
  return 0;
}

export const saw = (phase: number, step: number) => 2 * phase - 1 - polyBlep(phase, step);

const shapes = {
  sine: (phase: number) => Math.sin(2 * Math.PI * phase),
  triangle: (phase: number) => 1 - 4 * Math.abs(phase - 0.5),
  saw,
  square: (phase: number, step: number) => (phase < 0.5 ? 1 : -1) + polyBlep(phase, step) - polyBlep((phase + 0.5) % 1, step),
};

export type Tone = {
  seconds: number;
  /** hertz */
  pitch: Curve;
  volume?: Curve;
  /** saw and square are the raw material for voices: pass them through formants() */
  shape?: keyof typeof shapes;
  vibrato?: { hertz: number /** in semitones */; depth: Curve };
  /** jitter and shimmer, as of a real voice, 0 to 1 */
  rough?: Curve;
  seed?: number;
};

export function tone({ seconds, pitch, volume = 1, shape = 'sine', vibrato, rough = 0, seed = 1 }: Tone): Sound {
  const [pitchAt, volumeAt, depthAt, roughAt] = [pitch, volume, vibrato?.depth ?? 0, rough].map(interpolator);
  const random = seededRandom(seed);
  let phase = 0;
  let wobble = 0;
  let strength = 1;
  return samples(seconds, (t) => {
    const bend = vibrato ? depthAt(t) * Math.sin(2 * Math.PI * vibrato.hertz * t) : 0;
    const step = (pitchAt(t) * 2 ** (bend / 12) * (1 + wobble)) / rate;
    phase += step;
    if (phase >= 1) {
      phase -= Math.floor(phase);
      wobble = (random() - 0.5) * 0.25 * roughAt(t);
      strength = 1 - random() * 0.8 * roughAt(t);
    }
    return shapes[shape](phase, step) * strength * volumeAt(t);
  });
}

/** Hiss, breath, rustle: white is sharp, pink is even, brown rumbles. */
export function noise(seconds: number, volume: Curve = 1, colour: 'white' | 'pink' | 'brown' = 'white', seed = 1): Sound {
  const random = seededRandom(seed);
  const volumeAt = interpolator(volume);
  let [low, middle, high, sum] = [0, 0, 0, 0];
  return samples(seconds, (t) => {
    const white = random() * 2 - 1;
    if (colour === 'white') return white * volumeAt(t);
    if (colour === 'brown') {
      sum = (sum + 0.02 * white) / 1.02;
      return sum * 3.5 * volumeAt(t);
    }
    low = 0.99765 * low + white * 0.099046;
    middle = 0.963 * middle + white * 0.2965164;
    high = 0.57 * high + white * 1.0526913;
    return (low + middle + high + white * 0.1848) * 0.2 * volumeAt(t);
  });
}
