import { pitchOf } from './pitch.ts';
import { type Curve, eachChannel, interpolator, type Sound } from './sound.ts';

export type Revoice = {
  /** how many times as high, over the time of the result; or the wanted hertz, see `sung` */
  pitch?: Curve;
  /** the pitch is given in hertz: the melody that was spoken is replaced */
  sung?: boolean;
  /** how many times as long, over the time of the original */
  stretch?: Curve;
  /** how many times as long the voiced sounds are held; a t or an s drawn out with them would buzz */
  held?: number;
  /** above 1 the spoken melody rises and falls more, below 1 it is flatter */
  melody?: number;
};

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
  const [reach, half] = [Math.round(period * 0.2), Math.round(period * 0.5)];
  for (let place = guess - reach; place <= guess + reach; place++) {
    let match = 0;
    for (let i = -half; i < half; i += 2) match += (samples[before + i] ?? 0) * (samples[place + i] ?? 0);
    if (match > most) [best, most] = [place, match];
  }
  return best;
}

/** Changes the pitch and pace of speech and keeps its formants (pitch-synchronous overlap-add). */
export function revoiced(sound: Sound, { pitch = 1, sung = false, stretch = 1, held = 1, melody = 1 }: Revoice): Sound {
  const grains = grainsOf(sound);
  const logPitches = grains.filter((grain) => grain.voiced).map((grain) => Math.log(sound.rate / grain.period));
  const meanPitch = Math.exp(logPitches.reduce((sum, log) => sum + log, 0) / Math.max(1, logPitches.length));
  const [pitchAt, stretchAt] = [interpolator(pitch), interpolator(stretch)];
  const starts = new Float32Array(grains.length + 1);
  grains.forEach((grain, i) => {
    const next = grains[i + 1]?.at ?? sound.channels[0].length;
    starts[i + 1] = starts[i] + (next - grain.at) * stretchAt(grain.at / sound.rate) * (grain.voiced ? held : 1);
  });
  const length = Math.round(starts[grains.length] + grains[0].at);
  return eachChannel(sound, (channel) => {
    const result = new Float32Array(length);
    const weight = new Float32Array(length).fill(1e-3);
    let i = 0;
    for (let at = 0; at < length; ) {
      while (i < grains.length - 1 && starts[i + 1] <= at) i++;
      const nearer = i < grains.length - 1 && starts[i + 1] - at < at - starts[i] ? i + 1 : i;
      const { at: source, period, voiced } = grains[nearer];
      const own = sound.rate / period;
      const wanted = sung ? pitchAt(at / sound.rate) : meanPitch * (own / meanPitch) ** melody * pitchAt(at / sound.rate);
      const step = voiced ? sound.rate / wanted : period;
      const half = Math.round(voiced ? Math.min(period, step * 1.5) : period);
      const centre = Math.round(grains[0].at + at);
      for (let k = -half; k < half; k++) {
        const place = centre + k;
        if (place < 0 || place >= length) continue;
        const window = 0.5 + 0.5 * Math.cos((Math.PI * k) / half);
        result[place] += (channel[source + k] ?? 0) * window;
        weight[place] += window;
      }
      at += Math.max(8, step);
    }
    return result.map((sample, place) => sample / Math.max(0.7, weight[place]));
  });
}
