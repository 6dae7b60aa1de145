/*
 * Low-passes the first channel, then compares a stretch of it with itself shifted by each lag from
 * the highest wanted pitch to the lowest. The lag that matches best becomes the period, refined to
 * a fraction of a sample, and each hop adds one entry to the track, voiced or not.
 */
import { filtered } from './filters.ts';
import type { Sound } from './sound.ts';

/** The pitch at one moment; hertz is 0 where the sound is unvoiced. */
export type Pitch = { seconds: number; hertz: number };

/** Tracks the pitch of a voice every 5 ms, by autocorrelation. */
export function pitchOf(sound: Sound, { lowest = 90, highest = 900, threshold = 0.6 } = {}): Pitch[] {
  const lowpassed = filtered(sound, 'lowpass', 1800).channels[0];
  const { rate } = sound;
  const [shortest, longest] = [Math.floor(rate / highest), Math.ceil(rate / lowest)];
  const window = Math.round(longest * 1.5);
  const hop = Math.round(rate * 0.005);
  const loudest = lowpassed.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const track: Pitch[] = [];
  for (let at = 0; at < lowpassed.length; at += hop) {
    // Keeps the window and its longest shift inside the samples near the end; a sound shorter than
    // both starts at 0 and reads zeros past its end.
    const start = Math.max(0, Math.min(lowpassed.length - window - longest, at - (window >> 1)));
    const correlation = new Float32Array(longest + 1);
    let strongest = 0;
    for (let lag = shortest; lag <= longest; lag++) {
      let [both, here, there] = [0, 1e-9, 1e-9];
      for (let i = start; i < start + window; i += 2) {
        const [a, b] = [lowpassed[i] ?? 0, lowpassed[i + lag] ?? 0];
        both += a * b;
        here += a * a;
        there += b * b;
      }
      correlation[lag] = Math.sqrt(here / (window / 2)) < loudest * 0.02 ? 0 : both / Math.sqrt(here * there);
      strongest = Math.max(strongest, correlation[lag]);
    }
    let hertz = 0;
    if (strongest > threshold) {
      // Takes the first peak near the strongest, not the strongest itself, since multiples of a
      // period match almost as well: 200 Hz at 44100 peaks near lags 220 and 441, and the latter
      // would read as 100 Hz.
      for (let lag = shortest + 1; lag < longest; lag++) {
        if (
          correlation[lag] > strongest * 0.9 &&
          correlation[lag] >= correlation[lag - 1] &&
          correlation[lag] >= correlation[lag + 1]
        ) {
          // A parabola through the peak and its neighbours: 0.8, 0.9, 0.86 give a curvature of
          // -0.14 and move the lag by +0.21.
          const curvature = correlation[lag - 1] - 2 * correlation[lag] + correlation[lag + 1];
          hertz = rate / (lag + (curvature ? (correlation[lag - 1] - correlation[lag + 1]) / (2 * curvature) : 0));
          break;
        }
      }
    }
    track.push({ seconds: at / rate, hertz });
  }
  return track;
}
