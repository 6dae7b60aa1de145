/*
 * Gives small animals their voices, each as an async recipe that returns one short Sound. Most
 * voices go through call, which takes curves of pitch, volume and mouth shape over seconds;
 * songbird notes use whistle, and the dog is a rendered instrument note. Calls and knocks are then
 * placed in time by mix, and near adds a little room at the end, except for the bird, which has a
 * longer reverb of its own, and the bee, which stays dry. Curve times count from the start of
 * their own call, `at` from the start of the mixture.
 */
import type { Recipes } from '../recipe.ts';
import { filtered, mix, noise, renderScore, resampled, withReverb } from '../workshop/index.ts';
import { smooth } from './envelope.ts';
import { struck } from './things.ts';
import { call, near, whistle } from './throat.ts';

/**
 * The size ties the mouth to the pitch: the second resonance of 'ee' is 2300 Hz, so pitch / 2300
 * moves it exactly onto the highest pitch of the squeak. For 1900 the size is about 0.83 and 2300
 * * 0.83 gives 1900 again. Key times are shares of the length, so a squeak of any length keeps its
 * shape.
 */
const squeak = (seconds: number, pitch: number, seed = 1) =>
  call({
    seconds,
    pitch: { 0: pitch * 0.8, [seconds * 0.35]: pitch, [seconds]: pitch * 0.85 },
    volume: { 0: 0, [seconds * 0.25]: 1, [seconds * 0.6]: 0.8, [seconds]: 0 },
    says: 'ee',
    size: pitch / 2300,
    bright: 2500,
    breath: 0.05,
    seed,
  });

export const small: Recipes = {
  // Two short notes, then a warble. Its pitch climbs from 2200 to 3400 Hz in 0.12 s and then
  // sinks; both branches give 3400 at 0.12, so there is no jump. The 19 Hz vibrato grows to its
  // full 210 Hz over the first sixth of a second.
  birdSound: async () =>
    withReverb(
      mix(
        whistle(0.22, { 0: 2370, 0.06: 3190, 0.14: 2950, 0.22: 2540 }, { 0: 0, 0.03: 0.9, 0.14: 0.8, 0.22: 0 }),
        {
          sound: whistle(0.22, { 0: 2460, 0.06: 3360, 0.14: 3110, 0.22: 2620 }, { 0: 0, 0.03: 0.9, 0.14: 0.8, 0.22: 0 }),
          at: 0.36,
        },
        {
          sound: whistle(
            0.5,
            (t) =>
              (t < 0.12 ? 2200 + 10000 * t : 3400 - 1200 * (t - 0.12)) +
              210 * Math.sin(2 * Math.PI * 19 * t) * Math.min(1, t * 6),
            { 0: 0, 0.04: 0.9, 0.3: 1, 0.5: 0 },
          ),
          at: 0.74,
        },
      ),
      { wet: 0.15, seconds: 0.5, size: 1.5 },
    ),

  dogSound: async () => {
    // Rendered once without reverb or tail, because near adds the room later. The two barks are
    // the same note, with resampling factors about 6 percent apart so that they differ.
    const bark = await renderScore(
      { tempo: 60, parts: [{ instrument: 123, bank: 1, notes: [{ at: 0, length: 0.5, pitch: 60, volume: 1 }] }] },
      { font: 'gs', reverb: false, tailBeats: 0 },
    );
    return near(mix(resampled(bark, 1.3), { sound: resampled(bark, 1.38), at: 0.36 }));
  },

  // The second 'mm' at 0.08 holds the lips closed until then; without it the mouth would start to
  // open towards 'ee' at once.
  catSound: async () =>
    near(
      call({
        seconds: 0.85,
        pitch: { 0: 430, 0.15: 590, 0.35: 680, 0.55: 620, 0.85: 430 },
        volume: { 0: 0, 0.08: 0.6, 0.3: 1, 0.55: 0.85, 0.85: 0 },
        says: { 0: 'mm', 0.08: 'mm', 0.2: 'ee', 0.42: 'ah', 0.65: 'oh', 0.85: 'oo' },
        size: 1.5,
        bright: 4500,
        breath: 0.08,
        rough: 0.1,
      }),
    ),

  rabbitSound: async () => {
    const sniff = filtered(
      noise(0.11, smooth({ 0: 0, 0.05: 1, 0.11: 0 }), 'white', 3),
      'bandpass',
      smooth({ 0: 2200, 0.11: 3600 }),
      1.2,
    );
    return near(
      mix(
        { sound: sniff, volume: 0.25 },
        { sound: sniff, at: 0.19, volume: 0.25 },
        { sound: squeak(0.16, 1900), at: 0.42, volume: 0.9 },
      ),
    );
  },

  // The three lists are read by the same index and must stay equally long. Starts are at least 0.1
  // s apart and a squeak lasts 0.07 s, so none overlap.
  hamsterSound: async () =>
    near(
      mix(
        ...[0, 0.11, 0.21, 0.36, 0.46, 0.56].map((at, i) => ({
          sound: squeak(0.07, [2300, 2500, 2400, 2650, 2800, 2450][i], i),
          at,
          volume: [0.8, 0.9, 0.7, 0.9, 1, 0.7][i],
        })),
      ),
    ),

  parrotSound: async () =>
    near(
      mix(
        call({
          seconds: 0.36,
          pitch: { 0: 650, 0.08: 980, 0.2: 920, 0.36: 620 },
          volume: { 0: 0, 0.025: 0.9, 0.15: 1, 0.36: 0 },
          says: { 0: 'uh', 0.08: 'aa', 0.36: 'ah' },
          size: 1.6,
          rough: 0.65,
          subharmonic: 0.5,
          trill: { hertz: 34, volume: 0.5, bend: 0.8 },
        }),
        { sound: whistle(0.2, { 0: 1300, 0.2: 2500 }, { 0: 0, 0.04: 1, 0.16: 0.9, 0.2: 0 }), at: 0.46, volume: 0.35 },
        { sound: whistle(0.3, { 0: 1700, 0.08: 2200, 0.3: 1150 }, { 0: 0, 0.04: 1, 0.18: 0.8, 0.3: 0 }), at: 0.69, volume: 0.35 },
      ),
    ),

  // With breath at 1, call keeps only 0.3 of the voiced part, so this is mostly a hiss.
  turtleSound: async () =>
    near(
      mix(
        {
          sound: call({
            seconds: 0.6,
            pitch: 90,
            volume: { 0: 0, 0.12: 0.8, 0.3: 1, 0.6: 0 },
            says: { 0: 'oo', 0.25: 'uh', 0.6: 'oo' },
            size: 1.2,
            breath: 1,
            bright: 2500,
          }),
        },
        { sound: struck(420, 'hollow', 2), at: 0.58, volume: 0.35 },
        { sound: struck(390, 'hollow', 3), at: 0.74, volume: 0.3 },
      ),
    ),

  squirrelSound: async () => {
    const chuck = (pitch: number, seed: number) =>
      call({
        seconds: 0.06,
        pitch: { 0: pitch * 0.7, 0.015: pitch, 0.06: pitch * 0.6 },
        volume: { 0: 0, 0.005: 1, 0.025: 0.6, 0.06: 0 },
        says: { 0: 'aa', 0.06: 'uh' },
        size: 2,
        rough: 0.5,
        bright: 4500,
        seed,
      });
    // The gaps shrink from 0.2 to 0.1 s and widen again to 0.16. Pitch steps up within each group
    // of three while sinking overall: 1250, 1298, 1346, then 1214.
    return near(
      mix(
        ...[0, 0.2, 0.37, 0.5, 0.62, 0.73, 0.83, 0.94, 1.06, 1.2, 1.36].map((at, i) => ({
          sound: chuck(1250 + 60 * (i % 3) - 12 * i, i),
          at,
          volume: 0.7 + 0.3 * Math.sin(i),
        })),
      ),
    );
  },

  beeSound: async () =>
    call({
      seconds: 1.8,
      // The fraction is a smooth step around 1.05 s that takes 34 Hz away: almost nothing at the
      // start, 17 at 1.05, nearly all at the end. With the volume peak at 1 s it sounds like a bee
      // flying past. The sines add a slow sway and a fine flutter.
      pitch: (t) =>
        212 + 14 * Math.sin(2 * Math.PI * 1.3 * t) - 34 / (1 + Math.exp(-(t - 1.05) * 9)) + 3 * Math.sin(2 * Math.PI * 7 * t),
      volume: { 0: 0, 0.15: 0.25, 0.5: 0.45, 1: 1, 1.35: 0.5, 1.8: 0 },
      says: { 0: 'ee', 1: 'eh', 1.8: 'ee' },
      size: 1.5,
      bright: 6000,
      shout: 10,
      rough: 0.1,
      breath: 0.05,
    }),

  frogSound: async () => {
    // The mouth is widest at 70 percent of the length, a little after pitch and volume peak at 60,
    // then closes to its first shape. Lengths must stay well above 0.03 s to keep the volume key
    // at 0.02 before the peak.
    const croak = (seconds: number, pitch: number, from: 'oo' | 'uh', to: 'ah' | 'eh') =>
      call({
        seconds,
        pitch: { 0: pitch * 0.8, [seconds * 0.6]: pitch * 1.1, [seconds]: pitch },
        volume: { 0: 0, 0.02: 0.8, [seconds * 0.6]: 1, [seconds]: 0 },
        says: { 0: from, [seconds * 0.7]: to, [seconds]: from },
        size: 1.1,
        bright: 3000,
        growl: { hertz: 42, depth: 0.9 },
      });
    return near(mix(croak(0.27, 150, 'oo', 'ah'), { sound: croak(0.2, 215, 'uh', 'eh'), at: 0.3 }));
  },
};
