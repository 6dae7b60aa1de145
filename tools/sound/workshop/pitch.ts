import { filtered } from './filters.ts';
import type { Sound } from './sound.ts';

/** One look at the voice: hertz is 0 where nothing is sung or said with voice. */
export type Pitch = { seconds: number; hertz: number };

/** Follows the pitch of a voice, a look every 5 ms, by how well the sound matches itself one period later. */
export function pitchOf(sound: Sound, { lowest = 90, highest = 900, clear = 0.6 } = {}): Pitch[] {
  const soft = filtered(sound, 'lowpass', 1800).channels[0];
  const { rate } = sound;
  const [shortest, longest] = [Math.floor(rate / highest), Math.ceil(rate / lowest)];
  const window = Math.round(longest * 1.5);
  const hop = Math.round(rate * 0.005);
  const loudest = soft.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const track: Pitch[] = [];
  for (let at = 0; at < soft.length; at += hop) {
    const start = Math.max(0, Math.min(soft.length - window - longest, at - (window >> 1)));
    const match = new Float32Array(longest + 1);
    let strongest = 0;
    for (let lag = shortest; lag <= longest; lag++) {
      let [both, here, there] = [0, 1e-9, 1e-9];
      for (let i = start; i < start + window; i += 2) {
        const [a, b] = [soft[i] ?? 0, soft[i + lag] ?? 0];
        both += a * b;
        here += a * a;
        there += b * b;
      }
      match[lag] = Math.sqrt(here / (window / 2)) < loudest * 0.02 ? 0 : both / Math.sqrt(here * there);
      strongest = Math.max(strongest, match[lag]);
    }
    let hertz = 0;
    if (strongest > clear) {
      for (let lag = shortest + 1; lag < longest; lag++) {
        if (match[lag] > strongest * 0.9 && match[lag] >= match[lag - 1] && match[lag] >= match[lag + 1]) {
          const bend = match[lag - 1] - 2 * match[lag] + match[lag + 1];
          hertz = rate / (lag + (bend ? (match[lag - 1] - match[lag + 1]) / (2 * bend) : 0));
          break;
        }
      }
    }
    track.push({ seconds: at / rate, hertz });
  }
  return track;
}
