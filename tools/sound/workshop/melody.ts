/*
 * Gives a recorded voice new pitches and a new length by adding up short, overlapping pieces of
 * it. `grainsOf` follows the pitch track and marks a piece for each period of the first channel;
 * `onMelody` then walks through the result in steps of the wanted period and copies the nearest
 * piece, in every channel from the same places.
 */
import { peakOf } from './loudness.ts';
import { pitchOf } from './pitch.ts';
import { type Curve, eachChannel, interpolator, type Sound, withGain } from './sound.ts';

type Grain = { at: number; period: number; voiced: boolean };

/** Where each period of the voice has its peak; where there is no voice, a grain each 5 ms. */
function grainsOf(sound: Sound): Grain[] {
  const [samples] = sound.channels;
  const { rate } = sound;
  const track = pitchOf(sound);
  const pitchAt = (at: number) => track[Math.min(track.length - 1, Math.round(at / rate / 0.005))].hertz;
  const grains: Grain[] = [];
  let at = 0;
  while (at < samples.length) {
    const hertz = pitchAt(at);
    const period = hertz ? rate / hertz : rate * 0.005;
    const before = grains.at(-1);
    // Within a voiced stretch the next grain goes where the wave best repeats the last one, so
    // that grains keep the same phase. Only the first has no voiced grain to match and takes the
    // highest sample.
    if (hertz && before?.voiced) at = bestMatch(samples, before.at, at, period);
    else if (hertz) at = highest(samples, at, period);
    grains.push({ at, period, voiced: hertz > 0 });
    at = Math.round(at + period);
  }
  return grains;
}

function highest(samples: Float32Array, from: number, period: number): number {
  let best = from;
  for (let i = from; i < Math.min(samples.length, from + period); i++) if (samples[i] > samples[best]) best = i;
  return best;
}

function bestMatch(samples: Float32Array, before: number, guess: number, period: number): number {
  let [best, most] = [guess, Number.NEGATIVE_INFINITY];
  // At 48000 samples a second and 200 hertz the period is 240: places up to 48 samples either side
  // are tried, comparing 120 each way.
  const [reach, half] = [Math.round(period * 0.2), Math.round(period * 0.5)];
  for (let place = guess - reach; place <= guess + reach; place++) {
    let match = 0;
    for (let i = -half; i < half; i += 2) match += (samples[before + i] ?? 0) * (samples[place + i] ?? 0);
    if (match > most) [best, most] = [place, match];
  }
  return best;
}

/** Sings a spoken sound at full volume on a melody in hertz, so many times as long. It keeps its formants (pitch-synchronous overlap-add). */
export function onMelody(sound: Sound, melody: Curve, stretch = 1): Sound {
  const grains = grainsOf(sound);
  const melodyAt = interpolator(melody);
  const first = grains[0].at;
  const startOf = (grain: Grain) => (grain.at - first) * stretch;
  const length = Math.round((sound.channels[0].length - first) * stretch + first);
  const sung = eachChannel(sound, (channel) => {
    const result = new Float32Array(length);
    const weight = new Float32Array(length).fill(1e-3);
    let i = 0;
    for (let at = 0; at < length; ) {
      while (i < grains.length - 1 && startOf(grains[i + 1]) <= at) i++;
      // Stretching repeats grains and shrinking skips some; the pitch depends on `step` alone.
      const nearer = i < grains.length - 1 && startOf(grains[i + 1]) - at < at - startOf(grains[i]) ? i + 1 : i;
      const { at: source, period, voiced } = grains[nearer];
      const step = voiced ? sound.rate / melodyAt(at / sound.rate) : period;
      const half = Math.round(voiced ? Math.min(period, step * 1.5) : period);
      const centre = Math.round(first + at);
      for (let k = -half; k < half; k++) {
        const place = centre + k;
        if (place < 0 || place >= length) continue;
        const window = 0.5 + 0.5 * Math.cos((Math.PI * k) / half);
        result[place] += (channel[source + k] ?? 0) * window;
        weight[place] += window;
      }
      // The minimum of 8 samples keeps the loop moving however high the melody goes.
      at += Math.max(8, step);
    }
    // The floor of 0.7 keeps thinly covered places, such as the edges, from being blown up.
    return result.map((sample, place) => sample / Math.max(0.7, weight[place]));
  });
  return withGain(sung, 0.8 / peakOf(sung));
}
