/*
 * Synthesises the voices of farm animals. Each call is drawn by curves over time for pitch,
 * loudness and mouth shape, with settings for roughness, breath and trill; longer cries are put
 * together from several calls, and near finishes the result. Times within a call count from its
 * own start, while the at of a mix counts from the start of the whole. The curves are written to
 * end at the call's length, with volume 0 there, so a new length means moving the last keys too.
 */
import type { Recipes } from '../recipe.ts';
import { concatenated, mix, silence } from '../workshop/index.ts';
import { call, near, snort } from './throat.ts';

/**
 * A quick rise and a longer fall around the given pitch: 400 starts at 360, peaks at 460 after
 * 0.03 seconds and ends at 320.
 */
const cluck = (pitch: number, seed: number) =>
  call({
    seconds: 0.11,
    pitch: { 0: pitch * 0.9, 0.03: pitch * 1.15, 0.11: pitch * 0.8 },
    volume: { 0: 0, 0.008: 1, 0.05: 0.6, 0.11: 0 },
    says: { 0: 'oo', 0.03: 'ah', 0.11: 'oh' },
    size: 1.7,
    rough: 0.35,
    seed,
  });

/**
 * Most keys scale with the length: 0.2 seconds puts the highest pitch at 0.08 and starts the final
 * fade at 0.12. The attack stays at 0.02, so the length must be well above 0.033, or the keys at
 * 0.02 and 0.6 of the length change places.
 */
const grunt = (seconds: number, pitch: number, seed: number) =>
  call({
    seconds,
    pitch: { 0: pitch, [seconds * 0.4]: pitch * 1.25, [seconds]: pitch * 0.85 },
    volume: { 0: 0, 0.02: 1, [seconds * 0.6]: 0.8, [seconds]: 0 },
    says: { 0: 'oh', [seconds * 0.35]: 'uh', [seconds]: 'nn' },
    size: 0.95,
    bright: 2600,
    breath: 0.35,
    rough: 0.6,
    growl: { hertz: 38, depth: 0.6 },
    seed,
  });

export const farm: Recipes = {
  // The mouth stays shut on mm for a quarter of a second and then opens; pitch and volume both
  // peak at 0.7.
  cowSound: async () =>
    near(
      call({
        seconds: 1.75,
        pitch: { 0: 108, 0.25: 122, 0.7: 158, 1.15: 152, 1.5: 128, 1.75: 102 },
        volume: { 0: 0, 0.1: 0.5, 0.4: 0.8, 0.7: 1, 1.2: 0.9, 1.55: 0.45, 1.75: 0 },
        says: { 0: 'mm', 0.25: 'mm', 0.5: 'oo', 1.1: 'uh', 1.45: 'oo', 1.75: 'oo' },
        size: 0.85,
        shout: 13,
        bright: 6000,
        breath: 0.06,
        rough: { 0: 0.08, 0.7: 0.25, 1.2: 0.2, 1.75: 0.1 },
      }),
    ),

  // The trill grows from nothing over the first 0.2 seconds, so the bleat starts steady and then
  // shakes about 8 times a second until the end.
  sheepSound: async () =>
    near(
      call({
        seconds: 1.15,
        pitch: { 0: 215, 0.12: 262, 0.5: 250, 0.9: 232, 1.15: 195 },
        volume: { 0: 0, 0.05: 0.8, 0.2: 1, 0.8: 0.85, 1.15: 0 },
        says: { 0: 'mm', 0.09: 'aa', 0.8: 'aa', 1.15: 'eh' },
        size: 1.05,
        bright: 6000,
        shout: 7,
        breath: 0.1,
        rough: 0.2,
        trill: { hertz: 8.5, volume: { 0: 0, 0.2: 0.55, 1.15: 0.65 }, bend: { 0: 0, 0.2: 0.7, 1.15: 0.9 } },
      }),
    ),

  // Shakes faster than the sheep, slowing from 15 to 12 a second, which makes about thirteen
  // shakes in all.
  goatSound: async () =>
    near(
      call({
        seconds: 0.95,
        pitch: { 0: 330, 0.1: 420, 0.45: 405, 0.95: 330 },
        volume: { 0: 0, 0.04: 0.9, 0.2: 1, 0.7: 0.8, 0.95: 0 },
        says: { 0: 'nn', 0.08: 'eh', 0.5: 'aa', 0.95: 'eh' },
        size: 1.2,
        bright: 7000,
        shout: 7,
        rough: 0.25,
        trill: { hertz: { 0: 15, 0.95: 12 }, volume: { 0: 0, 0.15: 0.85, 0.95: 0.9 }, bend: { 0: 0, 0.15: 1, 0.95: 1.4 } },
      }),
    ),

  // The snort starts at 1.42, just after the whinny has faded out at 1.4; if the whinny's length
  // changes, this start has to move with it.
  horseSound: async () =>
    near(
      mix(
        call({
          seconds: 1.4,
          pitch: { 0: 620, 0.12: 980, 0.3: 1120, 0.6: 960, 1: 640, 1.4: 380 },
          volume: { 0: 0, 0.05: 0.7, 0.3: 1, 0.9: 0.8, 1.4: 0 },
          says: { 0: 'ee', 0.5: 'eh', 1.4: 'uh' },
          size: 0.95,
          bright: 5000,
          breath: 0.12,
          rough: 0.25,
          trill: {
            hertz: { 0: 12, 1.4: 9.5 },
            volume: { 0: 0, 0.25: 0.3, 0.5: 0.75, 1.4: 0.8 },
            bend: { 0: 0, 0.25: 0.8, 0.6: 1.8, 1.4: 2 },
          },
        }),
        {
          sound: snort(0.5, { 0: 30, 0.5: 19 }, { 0: 0, 0.04: 1, 0.2: 0.8, 0.5: 0 }, { 420: 1, 1100: 0.5, 2400: 0.2 }),
          at: 1.42,
          volume: 0.5,
        },
      ),
    ),

  // The gaps between the clucks shrink from 0.27 to 0.16 seconds, leading up to the long cry at
  // 1.05. The last cluck ends at 1.01, so the two don't overlap.
  henSound: async () =>
    near(
      mix(
        { sound: cluck(400, 1), volume: 0.7 },
        { sound: cluck(375, 2), at: 0.27, volume: 0.65 },
        { sound: cluck(410, 3), at: 0.52, volume: 0.75 },
        { sound: cluck(430, 4), at: 0.74, volume: 0.7 },
        { sound: cluck(450, 5), at: 0.9, volume: 0.8 },
        {
          sound: call({
            seconds: 0.62,
            pitch: { 0: 480, 0.08: 640, 0.2: 900, 0.4: 940, 0.62: 640 },
            volume: { 0: 0, 0.02: 0.6, 0.16: 1, 0.4: 0.8, 0.62: 0 },
            says: { 0: 'oh', 0.12: 'aa', 0.4: 'aa', 0.62: 'oh' },
            size: 1.7,
            rough: 0.35,
            breath: 0.1,
            seed: 6,
          }),
          at: 1.05,
        },
      ),
    ),

  // Two grunts, ending at 0.2 and 0.54, then a squeal from 0.7 to 1.2.
  pigSound: async () =>
    near(
      mix(
        { sound: grunt(0.2, 95, 1), volume: 0.75 },
        { sound: grunt(0.22, 105, 2), at: 0.32, volume: 0.8 },
        {
          sound: call({
            seconds: 0.5,
            pitch: { 0: 520, 0.1: 880, 0.25: 1080, 0.4: 900, 0.5: 650 },
            volume: { 0: 0, 0.05: 0.7, 0.2: 1, 0.35: 0.8, 0.5: 0 },
            says: { 0: 'oo', 0.12: 'ee', 0.35: 'ee', 0.5: 'nn' },
            size: 1.1,
            rough: 0.3,
            breath: 0.1,
            seed: 3,
          }),
          at: 0.7,
          volume: 0.7,
        },
      ),
    ),

  turkeySound: async () => {
    const gobbles = 11;
    // One gobble in seconds. Pitch, volume and mouth all take their rhythm from it, so they stay
    // in step when it changes; eleven gobbles and a tail of 0.05 make 0.908 seconds.
    const length = 0.078;
    return near(
      call({
        seconds: gobbles * length + 0.05,
        // The factor swings from 0.72 at the edge of a gobble to 1.28 in its middle, where the
        // volume also peaks and the mouth says ah. The base jumps from 620 to about 762 at 0.08,
        // just after the first gobble, when the volume is near its lowest and the step is least
        // heard.
        pitch: (t) => (t < 0.08 ? 620 : 780 - 230 * t) * (1 - 0.28 * Math.cos((2 * Math.PI * t) / length)),
        volume: (t) =>
          Math.min(1, t / 0.02, (gobbles * length + 0.05 - t) / 0.12) * (0.55 - 0.45 * Math.cos((2 * Math.PI * t) / length)),
        says: Object.fromEntries(Array.from({ length: gobbles * 2 + 1 }, (_, i) => [(i * length) / 2, i % 2 ? 'ah' : 'oo'])),
        size: 1.35,
        rough: 0.3,
      }),
    );
  },

  // The high hee and the low haw are joined end to end with 0.05 seconds of silence, so
  // lengthening the first pushes the second back by itself. The pitch drops from 880 to 300
  // between them, and only the second has a subharmonic.
  donkeySound: async () =>
    near(
      concatenated(
        call({
          seconds: 0.5,
          pitch: { 0: 620, 0.08: 930, 0.38: 1050, 0.5: 880 },
          volume: { 0: 0, 0.08: 0.7, 0.35: 0.9, 0.5: 0 },
          says: { 0: 'ee', 0.5: 'ee' },
          size: 0.85,
          bright: 4200,
          breath: 0.15,
          rough: 0.2,
        }),
        silence(0.05),
        call({
          seconds: 0.68,
          pitch: { 0: 300, 0.08: 290, 0.35: 250, 0.68: 185 },
          volume: { 0: 0, 0.04: 1, 0.35: 0.9, 0.68: 0 },
          says: { 0: 'aa', 0.1: 'ah', 0.45: 'ah', 0.68: 'oh' },
          size: 0.85,
          bright: 3600,
          shout: 10,
          breath: 0.08,
          rough: 0.3,
          subharmonic: 0.25,
          seed: 2,
        }),
      ),
    ),
};
