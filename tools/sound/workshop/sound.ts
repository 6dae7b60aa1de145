/** A sound in memory: one array of samples (-1 to 1) a channel. */
export type Sound = { rate: number; channels: Float32Array[] };

/** The sample rate that everything is made at. */
export const rate = 44100;

/** A value over time: a constant, points [seconds, value] with linear interpolation, or a function of the seconds. */
export type Curve = number | [seconds: number, value: number][] | ((seconds: number) => number);

export function interpolator(curve: Curve): (seconds: number) => number {
  if (typeof curve === 'number') return () => curve;
  if (typeof curve === 'function') return curve;
  let next = 0;
  return (seconds) => {
    if (next > 0 && seconds < curve[next - 1][0]) next = 0;
    while (next < curve.length && curve[next][0] <= seconds) next++;
    if (next === 0) return curve[0][1];
    if (next === curve.length) return curve[next - 1][1];
    const [from, start] = curve[next - 1];
    const [to, end] = curve[next];
    return start + ((end - start) * (seconds - from)) / (to - from);
  };
}

/** Values evenly spread over so many seconds. */
export const spread = (seconds: number, ...values: number[]): Curve =>
  values.map((value, i) => [(i / Math.max(1, values.length - 1)) * seconds, value]);

export const secondsOf = (sound: Sound) => sound.channels[0].length / sound.rate;

export const silence = (seconds: number, channels = 1): Sound => ({
  rate: rate,
  channels: Array.from({ length: channels }, () => new Float32Array(Math.round(seconds * rate))),
});

/** A sound whose samples are a function of time. */
export function samples(seconds: number, at: (seconds: number, index: number) => number): Sound {
  return { rate: rate, channels: [Float32Array.from({ length: Math.round(seconds * rate) }, (_, i) => at(i / rate, i))] };
}

/** Maps each channel through a function. */
export const eachChannel = (sound: Sound, change: (samples: Float32Array, channel: number) => Float32Array): Sound => ({
  rate: sound.rate,
  channels: sound.channels.map(change),
});

/** Multiplies the sound by a gain, constant or an envelope. */
export function withGain(sound: Sound, volume: Curve): Sound {
  return eachChannel(sound, (channel) => {
    const at = interpolator(volume);
    return channel.map((sample, i) => sample * at(i / sound.rate));
  });
}

export const fade = (sound: Sound, inSeconds: number, outSeconds: number): Sound => {
  const length = secondsOf(sound);
  return withGain(sound, (t) => Math.min(1, t / (inSeconds || 1e-9), (length - t) / (outSeconds || 1e-9)));
};

export type Layer = { sound: Sound; at?: number; volume?: number /** -1 left to 1 right; makes the mix stereo */; pan?: number };

/** Mixes sounds, each from its own start time. */
export function mix(...layers: (Sound | Layer)[]): Sound {
  const placed = layers.map((layer): Layer => ('sound' in layer ? layer : { sound: layer }));
  const stereo = placed.some(({ sound, pan }) => sound.channels.length > 1 || pan !== undefined);
  const length = Math.max(0, ...placed.map(({ sound, at = 0 }) => at + secondsOf(sound)));
  const whole = silence(length + 1 / rate, stereo ? 2 : 1);
  for (const { sound, at = 0, volume = 1, pan = 0 } of placed) {
    const start = Math.round(at * rate);
    whole.channels.forEach((channel, side) => {
      const source = sound.channels[side] ?? sound.channels[0];
      const part = volume * (stereo ? Math.min(1, 1 + (side === 0 ? -pan : pan)) : 1);
      for (let i = Math.max(0, -start); i < source.length && start + i < channel.length; i++)
        channel[start + i] += source[i] * part;
    });
  }
  return whole;
}

/** One after the other. */
export function concatenated(...sounds: Sound[]): Sound {
  let at = 0;
  return mix(
    ...sounds.map((sound) => {
      const layer = { sound, at };
      at += secondsOf(sound);
      return layer;
    }),
  );
}

/** The part between two seconds, padded with silence where the sound is shorter. */
export function cut(sound: Sound, from: number, to: number): Sound {
  const start = Math.round(from * sound.rate);
  return eachChannel(sound, (channel) => {
    const part = new Float32Array(Math.round((to - from) * sound.rate));
    part.set(channel.subarray(start, start + part.length));
    return part;
  });
}

type Quiet = { /** what counts as silence, relative to the peak */ quiet?: number; head?: number; tail?: number };

/** From when to when a sound can be heard, in seconds, with a little before and after. */
export function audiblePart(sound: Sound, { quiet = 0.01, head = 0.003, tail = 0.03 }: Quiet = {}): [from: number, to: number] {
  const loud = quiet * Math.max(1e-9, ...sound.channels.map((c) => c.reduce((most, s) => Math.max(most, Math.abs(s)), 0)));
  const first = Math.min(...sound.channels.map((c) => c.findIndex((s) => Math.abs(s) >= loud)).filter((i) => i >= 0));
  const last = Math.max(...sound.channels.map((c) => c.reduce((latest, s, i) => (Math.abs(s) >= loud ? i : latest), -1)));
  if (!Number.isFinite(first)) return [0, secondsOf(sound)];
  return [Math.max(0, first / sound.rate - head), Math.min(secondsOf(sound), last / sound.rate + tail)];
}

/** Cuts the silence off both ends. */
export function trimmed(sound: Sound, { quiet, head = 0.003, tail = 0.03 }: Quiet = {}): Sound {
  return fade(cut(sound, ...audiblePart(sound, { quiet, head, tail })), Math.min(head, 0.002), tail);
}

/** Played faster or slower (cubic interpolation): pitch and tempo change together. 2 is an octave up. */
export function resampled(sound: Sound, speed: Curve): Sound {
  const at = interpolator(speed);
  const positions: number[] = [];
  const length = sound.channels[0].length;
  for (let position = 0; position < length - 1; position += Math.max(0.01, at(positions.length / rate)) * (sound.rate / rate))
    positions.push(position);
  return {
    rate: rate,
    channels: sound.channels.map((channel) => {
      const read = (i: number) => channel[Math.min(length - 1, Math.max(0, i))];
      return Float32Array.from(positions, (position) => {
        const i = Math.floor(position);
        const t = position - i;
        const [a, b, c, d] = [read(i - 1), read(i), read(i + 1), read(i + 2)];
        return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
      });
    }),
  };
}

/** A loop of exactly so many seconds: the tail after them is mixed into the beginning. Best for music and whole events. */
export function wrapped(sound: Sound, seconds: number): Sound {
  const length = Math.round(seconds * sound.rate);
  return eachChannel(sound, (channel) => {
    const loop = new Float32Array(length);
    channel.forEach((sample, i) => {
      loop[i % length] += sample;
    });
    return loop;
  });
}

/** A loop of exactly so many seconds out of a longer, steady sound: its surplus is faded into the beginning. Best for noise, engines, wind. */
export function crossfaded(sound: Sound, seconds: number): Sound {
  const length = Math.round(seconds * sound.rate);
  return eachChannel(sound, (channel) => {
    const surplus = channel.length - length;
    if (surplus <= 0) throw new Error('a crossfaded loop needs a sound that is longer than the loop');
    const loop = channel.slice(0, length);
    for (let i = 0; i < Math.min(surplus, length); i++) {
      const angle = ((i + 0.5) / Math.min(surplus, length)) * (Math.PI / 2);
      loop[i] = channel[i] * Math.sin(angle) + channel[length + i] * Math.cos(angle);
    }
    return loop;
  });
}
