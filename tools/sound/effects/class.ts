/*
 * Builds knocks, door sounds, a turning loop and a camera out of small struck and noisy parts. The
 * knock and the latch are shared pieces, given a seed so that repeats needn't be identical.
 * Recipes lay such parts out by start time and volume, and most add a short reverb to the whole
 * mix.
 */
import type { Recipes } from '../recipe.ts';
import { cut, fade, filtered, mix, noise, renderScore, withReverb, wrapped } from '../workshop/index.ts';
import { smooth } from './envelope.ts';
import { burst, coloured, rolling, struck } from './things.ts';

/**
 * A variation in bank 2, so doorOpenSound has to render it with the gs font.
 */
const doorCreaking = { instrument: 124, bank: 2 };

const knock = (seed: number) =>
  mix(
    struck(295, 'hollow', seed),
    { sound: struck(640, 'hollow', seed), volume: 0.8 },
    { sound: filtered(burst(0.008, seed), 'lowpass', 1500), volume: 0.5 },
  );

/** The small metal tongue of a lock, or a shutter. */
const latch = (seed: number) =>
  mix(
    { sound: filtered(burst(0.003, seed), 'bandpass', 2400, 0.9), volume: 1 },
    { sound: struck(1150, 'wood', seed), volume: 0.35 },
    { sound: struck(2100, 'tin', seed), volume: 0.04 },
  );

export const classroom: Recipes = {
  // The seeds 0, 1 and 2 vary the knocks, and the last is the loudest.
  knockSound: async () =>
    withReverb(mix(...[0, 0.3, 0.6].map((at, i) => ({ sound: knock(i), at, volume: [0.9, 0.85, 1][i] }))), {
      wet: 0.12,
      seconds: 0.25,
    }),

  doorOpenSound: async () => {
    // Two beats at tempo 60 are two seconds, long enough for the cut from 0.62 to 1.14 below.
    const creak = await renderScore(
      { tempo: 60, parts: [{ ...doorCreaking, notes: [{ at: 0, length: 2, pitch: 60, volume: 0.7 }] }] },
      { font: 'gs', reverb: false, tailBeats: 0 },
    );
    // The latch sounds twice before the creak, whose 0.52 seconds run from 0.2 to 0.72.
    return withReverb(
      mix(
        latch(1),
        { sound: latch(2), at: 0.09, volume: 0.7 },
        { sound: fade(filtered(cut(creak, 0.62, 1.14), 'lowpass', 2400), 0.1, 0.25), at: 0.2, volume: 1.3 },
      ),
      { wet: 0.1, seconds: 0.2 },
    );
  },

  // The thud comes first and the latch 0.1 seconds later, the reverse of opening.
  doorCloseSound: async () =>
    withReverb(
      mix(
        { sound: struck(170, 'hollow', 1), volume: 0.4 },
        { sound: struck(390, 'hollow', 2), volume: 0.9 },
        { sound: coloured(burst(0.03, 3), { 520: 1, 1000: 0.5 }), volume: 2 },
        { sound: latch(4), at: 0.1, volume: 0.35 },
      ),
      { wet: 0.25, seconds: 0.3 },
    ),

  rotationSound: async () => {
    // Clicks fall at 0, 1/9 and so on to 8/9. A tenth would fall at 1, where the loop starts
    // again, so the beat stays even across the seam.
    const clicks = Array.from({ length: 9 }, (_, i) => ({ sound: struck(820, 'wood', 3 + (i % 3)), at: i / 9, volume: 0.7 }));
    return wrapped(mix(...clicks, { sound: rolling(1, 520, 3), volume: 0.22 }), 1);
  },

  // After two latches comes a whirr of 0.28 seconds: its noise swells over 0.04, fades over the
  // last 0.1, and flutters 46 times a second between 0.2 and 1 of its volume.
  cameraSound: async () =>
    withReverb(
      mix(
        { sound: latch(1) },
        { sound: latch(3), at: 0.07, volume: 0.8 },
        {
          sound: filtered(
            noise(
              0.28,
              (t) => Math.min(1, t / 0.04, (0.28 - t) / 0.1) * (0.6 + 0.4 * Math.sin(2 * Math.PI * 46 * t)),
              'white',
              2,
            ),
            'bandpass',
            smooth({ 0: 1300, 0.28: 1900 }),
            3,
          ),
          at: 0.13,
          volume: 0.35,
        },
      ),
      { wet: 0.05, seconds: 0.1 },
    ),
};
