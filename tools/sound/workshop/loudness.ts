import { filtered } from './filters.ts';
import { eachChannel, type Sound, withGain } from './sound.ts';

export function peakOf({ channels }: Sound): number {
  let peak = 0;
  for (const channel of channels) for (const sample of channel) peak = Math.max(peak, Math.abs(sample));
  return peak;
}

/** Perceived loudness (ITU BS.1770, in LUFS): blocks of 0.4 s, the quiet ones left out. A shorter sound is one block. */
export function loudnessOf(sound: Sound): number {
  const weighted = filtered(filtered(sound, 'highshelf', 1682, 0.7072, 4), 'highpass', 38, 0.5);
  const length = weighted.channels[0].length;
  const block = Math.min(length, Math.round(0.4 * sound.rate));
  const powers: number[] = [];
  for (let start = 0; start + block <= length; start += Math.max(1, Math.round(block / 4))) {
    let power = 0;
    for (const channel of weighted.channels) for (let i = start; i < start + block; i++) power += channel[i] * channel[i];
    powers.push(power / block);
  }
  const decibels = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12);
  const mean = (list: number[]) => list.reduce((sum, power) => sum + power, 0) / Math.max(1, list.length);
  const audible = powers.filter((power) => decibels(power) > -70);
  const gate = decibels(mean(audible)) - 10;
  return decibels(mean(audible.filter((power) => decibels(power) > gate)));
}

/** A look-ahead limiter: lowers peaks over `ceiling` without touching the rest. */
function limited(sound: Sound, ceiling = 0.84): Sound {
  const length = sound.channels[0].length;
  const ahead = Math.round(0.004 * sound.rate);
  const wanted = new Float32Array(length).fill(1);
  for (const channel of sound.channels) {
    channel.forEach((sample, i) => {
      if (Math.abs(sample) > ceiling) wanted[i] = Math.min(wanted[i], ceiling / Math.abs(sample));
    });
  }
  const volume = new Float32Array(length).fill(1);
  wanted.forEach((part, at) => {
    if (part === 1) return;
    for (let i = Math.max(0, at - ahead); i < Math.min(length, at + ahead * 8); i++) {
      const away = i < at ? (at - i) / ahead : (i - at) / (ahead * 8);
      volume[i] = Math.min(volume[i], part + (1 - part) * away);
    }
  });
  return eachChannel(sound, (channel) => channel.map((sample, i) => sample * volume[i]));
}

/** Brings a sound to a loudness (LUFS) without clipping. */
export function normalized(sound: Sound, loudness: number): Sound {
  let result = sound;
  for (let pass = 0; pass < 3; pass++) result = limited(withGain(result, 10 ** ((loudness - loudnessOf(result)) / 20)));
  return result;
}

/** Seconds before anything can be heard (40 dB under the loudest sample). */
export function leadingSilenceOf(sound: Sound): number {
  const threshold = peakOf(sound) * 0.01;
  return (
    Math.min(
      ...sound.channels.map((channel) => channel.findIndex((sample) => Math.abs(sample) > threshold)).filter((i) => i >= 0),
    ) / sound.rate
  );
}

/** How hard a loop's end jumps to its beginning, relative to the steepest steps around the seam: over 3 it may click. */
export function seamOf({ rate, channels }: Sound): number {
  const around = Math.round(rate * 0.05);
  return Math.max(
    ...channels.map((channel) => {
      const seam = [...channel.slice(-around), ...channel.slice(0, around)];
      const steps = seam.slice(2).map((sample, i) => Math.abs(sample - 2 * seam[i + 1] + seam[i]));
      const usual = steps.filter((_, i) => Math.abs(i + 1 - around) > 4).sort((a, b) => a - b);
      return Math.max(...steps.slice(around - 4, around + 3)) / (usual[Math.floor(usual.length * 0.98)] + 5e-4);
    }),
  );
}
