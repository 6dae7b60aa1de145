import { eachChannel, type Sound } from './sound.ts';

/** The same sound at another sample rate, without its mirror images above the old band (windowed sinc). */
export function atRate(sound: Sound, rate: number): Sound {
  const step = sound.rate / rate;
  const band = 0.95 * Math.min(1, 1 / step);
  const reach = 16 / band;
  const changed = eachChannel(sound, (channel) =>
    Float32Array.from({ length: Math.floor(channel.length / step) }, (_, i) => {
      let sum = 0;
      for (let j = Math.max(0, Math.ceil(i * step - reach)); j < Math.min(channel.length, i * step + reach); j++) {
        const x = Math.PI * (j - i * step);
        sum += channel[j] * (x ? Math.sin(band * x) / x : band) * 0.5 * (1 + Math.cos(x / reach));
      }
      return sum;
    }),
  );
  return { rate, channels: changed.channels };
}
