/*
 * Synthesizes animal calls, one async recipe per key of `wild`. The simpler recipes shape a single
 * `call` with curves over time and give it a reverb; the chimp, gorilla, fox and owl first place
 * several short sounds on one timeline with `mix`. Most of them end in `outside`, while the owl
 * and the eagle set a wetter reverb of their own. The recipes share only these small helpers and
 * no state, so they can run in any order.
 */
import type { Recipes } from '../recipe.ts';
import { filtered, mix, type Sound, withReverb } from '../workshop/index.ts';
import { struck } from './things.ts';
import { call, whistle } from './throat.ts';

/**
 * Wraps the finished mix rather than single calls, so that all parts of an animal sit in the same
 * space. Changing these numbers alters every recipe that uses it.
 */
const outside = (sound: Sound) => withReverb(sound, { wet: 0.1, seconds: 0.4, size: 1.5, bright: 2500 });

/** A trunk is a trumpet: it lifts the overtones over the tone itself. */
const brassy = (sound: Sound) => filtered(filtered(sound, 'highshelf', 900, 0.7, 18), 'lowpass', 5500);

/**
 * Curve keys are seconds from the start of the call. Each volume curve starts and ends at 0, with
 * its last key equal to `seconds`, so a call neither clicks in nor breaks off. Whoever changes a
 * length must move the last keys of the other curves too.
 */
export const wild: Recipes = {
  // The growl slows from 34 to 20 Hz, and its depth dips to 0.35 at 0.4 s, close to the loudest
  // moment. The roar is therefore clearest at its top and roughest as it dies away.
  lionSound: async () =>
    outside(
      call({
        seconds: 1.15,
        pitch: { 0: 105, 0.2: 165, 0.45: 185, 0.8: 140, 1.15: 85 },
        volume: { 0: 0, 0.08: 0.5, 0.3: 1, 0.6: 0.9, 0.9: 0.4, 1.15: 0 },
        says: { 0: 'uh', 0.25: 'aa', 0.6: 'ah', 1.15: 'oh' },
        size: 0.72,
        bright: 6000,
        shout: 14,
        breath: 0.25,
        rough: 0.6,
        subharmonic: 0.45,
        growl: { hertz: { 0: 34, 0.5: 30, 1.15: 20 }, depth: { 0: 0.7, 0.4: 0.35, 1.15: 0.8 } },
      }),
    ),

  // Pitch and volume peak late, at 0.75 and 0.7 s, together with the open 'aa'; the call starts
  // and ends on a closed 'nn'. Shift these three curves together.
  tigerSound: async () =>
    outside(
      call({
        seconds: 1.15,
        pitch: { 0: 78, 0.4: 98, 0.75: 120, 1.15: 80 },
        volume: { 0: 0, 0.06: 0.6, 0.4: 0.85, 0.7: 1, 0.95: 0.45, 1.15: 0 },
        says: { 0: 'nn', 0.3: 'uh', 0.7: 'aa', 1.15: 'nn' },
        size: 0.8,
        bright: 3500,
        shout: 8,
        breath: 0.35,
        rough: 0.5,
        growl: { hertz: { 0: 21, 0.7: 27, 1.15: 20 }, depth: 0.8 },
        seed: 4,
      }),
    ),

  // Two swells in one breath: volume goes 1, 0.7, 0.9 at 0.3, 0.55 and 0.8 s, while pitch goes
  // 104, 90, 98 and the vowel narrows to 'oo' in the dip.
  bearSound: async () =>
    outside(
      call({
        seconds: 1.2,
        pitch: { 0: 82, 0.3: 104, 0.55: 90, 0.8: 98, 1.2: 66 },
        volume: { 0: 0, 0.12: 0.7, 0.3: 1, 0.55: 0.7, 0.8: 0.9, 1.2: 0 },
        says: { 0: 'mm', 0.25: 'oh', 0.55: 'oo', 0.8: 'oh', 1.2: 'mm' },
        size: 0.85,
        bright: 3000,
        shout: 13,
        breath: 0.2,
        rough: 0.45,
        subharmonic: 0.3,
        growl: { hertz: 17, depth: 0.55 },
        seed: 7,
      }),
    ),

  // `brassy` can only lift overtones that are there, hence the high `bright` of 12000. It comes
  // before the reverb, so the echo carries the same brassy tone. The subharmonic is strong at both
  // ends and nearly gone in the middle, where the note rings out.
  elephantSound: async () =>
    outside(
      brassy(
        call({
          seconds: 1.1,
          pitch: { 0: 300, 0.1: 440, 0.25: 560, 0.6: 590, 0.9: 520, 1.1: 380 },
          volume: { 0: 0, 0.04: 0.6, 0.25: 1, 0.75: 0.95, 1.1: 0 },
          says: { 0: 'oh', 0.2: 'aa', 0.8: 'aa', 1.1: 'uh' },
          size: 0.8,
          bright: 12000,
          shout: 10,
          breath: 0.08,
          rough: 0.3,
          subharmonic: { 0: 0.5, 0.2: 0.1, 0.7: 0.15, 1.1: 0.6 },
          trill: { hertz: 26, volume: 0.3, bend: 0.3 },
        }),
      ),
    ),

  chimpSound: async () => {
    // The pitch bends around the given one: 360 starts at 306, reaches 360 after 0.09 s and ends
    // at 324.
    const hoot = (pitch: number) =>
      call({
        seconds: 0.19,
        pitch: { 0: pitch * 0.85, 0.09: pitch, 0.19: pitch * 0.9 },
        volume: { 0: 0, 0.04: 0.9, 0.12: 0.8, 0.19: 0 },
        says: 'oo',
        size: 1.15,
        breath: 0.15,
      });
    // The hoots last 0.19 s and start 0.25 s apart, which leaves gaps of 0.06 s. The scream comes
    // in at 0.5 s and runs to 0.92 s.
    return outside(
      mix(
        { sound: hoot(360), volume: 0.8 },
        { sound: hoot(420), at: 0.25, volume: 0.9 },
        {
          sound: call({
            seconds: 0.42,
            pitch: { 0: 480, 0.1: 760, 0.25: 800, 0.42: 560 },
            volume: { 0: 0, 0.04: 0.8, 0.15: 1, 0.3: 0.7, 0.42: 0 },
            says: { 0: 'oo', 0.08: 'ah', 0.42: 'ah' },
            size: 1.3,
            rough: 0.3,
          }),
          at: 0.5,
        },
      ),
    );
  },

  // One call with two peaks: 1000 Hz at 0.2 s and 930 Hz at 0.42 s, with volume dipping between
  // them.
  monkeyShoutSound: async () =>
    outside(
      call({
        seconds: 0.62,
        pitch: { 0: 420, 0.08: 800, 0.2: 1000, 0.32: 780, 0.42: 930, 0.62: 560 },
        volume: { 0: 0, 0.03: 0.8, 0.15: 1, 0.3: 0.75, 0.42: 0.95, 0.62: 0 },
        says: { 0: 'oo', 0.1: 'aa', 0.3: 'eh', 0.42: 'aa', 0.62: 'uh' },
        size: 1.45,
        rough: 0.35,
        subharmonic: 0.3,
        trill: { hertz: 17, volume: 0.5, bend: 0.8 },
      }),
    ),

  gorillaSound: async () => {
    // For a pitch of 105 the curve runs from about 89 up to 115.5 and down to 84 Hz. Each grunt is
    // given a seed of its own.
    const grunt = (pitch: number, seed: number) =>
      call({
        seconds: 0.24,
        pitch: { 0: pitch * 0.85, 0.1: pitch * 1.1, 0.24: pitch * 0.8 },
        volume: { 0: 0, 0.04: 1, 0.12: 0.8, 0.24: 0 },
        says: { 0: 'mm', 0.07: 'oh', 0.24: 'mm' },
        size: 0.95,
        bright: 3500,
        shout: 8,
        breath: 0.25,
        rough: 0.4,
        seed,
      });
    // Eight strokes alternate between 300 and 340, starting at 0.85 s and ending with one at 1.655
    // s. Volume rises from 0.33 to 0.55 at the fifth stroke and falls to 0.385 at the last.
    const beats = Array.from({ length: 8 }, (_, i) => ({
      sound: struck(i % 2 ? 340 : 300, 'skin', i),
      at: 0.85 + i * 0.115,
      volume: 0.55 * (1 - Math.abs(i - 4) * 0.1),
    }));
    // The second grunt ends at 0.6 s, a quarter of a second before the first stroke.
    return outside(mix({ sound: grunt(105, 1), volume: 0.6 }, { sound: grunt(115, 2), at: 0.36, volume: 0.7 }, ...beats));
  },

  // Subharmonic and growl depth both grow towards the end while the pitch sinks to 96, so the long
  // groan gets coarser as it fades.
  camelSound: async () =>
    outside(
      call({
        seconds: 1.7,
        pitch: { 0: 118, 0.25: 165, 0.55: 188, 0.85: 160, 1.1: 172, 1.7: 96 },
        volume: { 0: 0, 0.1: 0.6, 0.45: 1, 0.85: 0.75, 1.1: 0.85, 1.7: 0 },
        says: { 0: 'nn', 0.3: 'uh', 0.6: 'aa', 1: 'uh', 1.35: 'oh', 1.7: 'nn' },
        size: 0.78,
        bright: 4000,
        shout: 7,
        breath: 0.15,
        rough: 0.35,
        subharmonic: { 0: 0.1, 0.7: 0.4, 1.7: 0.7 },
        growl: { hertz: 15, depth: { 0: 0.2, 0.8: 0.45, 1.7: 0.6 } },
      }),
    ),

  // The tremble comes from the trill alone, about five and a half cycles in half a second; no
  // roughness, growl or subharmonic is set.
  deerSound: async () =>
    outside(
      call({
        seconds: 0.5,
        pitch: { 0: 640, 0.12: 810, 0.3: 780, 0.5: 600 },
        volume: { 0: 0, 0.06: 0.8, 0.2: 1, 0.35: 0.7, 0.5: 0 },
        says: { 0: 'nn', 0.1: 'eh', 0.35: 'ee', 0.5: 'nn' },
        size: 1.4,
        bright: 3000,
        breath: 0.12,
        trill: { hertz: 11, volume: 0.25, bend: 0.25 },
      }),
    ),

  foxSound: async () => {
    // The pitch leaps and falls back within 0.2 s: 980 starts at 588, touches 1029 at 0.1 s and
    // returns to 588.
    const yap = (pitch: number, seed: number) =>
      call({
        seconds: 0.2,
        pitch: { 0: pitch * 0.6, 0.05: pitch, 0.1: pitch * 1.05, 0.2: pitch * 0.6 },
        volume: { 0: 0, 0.02: 0.9, 0.09: 1, 0.2: 0 },
        says: { 0: 'ee', 0.06: 'aa', 0.2: 'uh' },
        size: 1.5,
        breath: 0.15,
        rough: 0.22,
        seed,
      });
    return outside(mix(yap(980, 1), { sound: yap(1040, 2), at: 0.34, volume: 0.95 }));
  },

  owlSound: async () => {
    // The whistle carries the note, and a breathy call at volume 0.12 adds air. The pitch slides
    // in from 93% within 0.1 s, wavers by 0.8% and sinks by 9%; the fourth power delays that fall,
    // so that only about 0.6% is gone at half time. The whistle's volume keys stay in rising order
    // only while `seconds` is above 0.14.
    const hoot = (seconds: number, pitch: number) =>
      mix(
        whistle(
          seconds,
          (t) =>
            pitch * (0.93 + 0.07 * Math.min(1, t / 0.1) - 0.09 * (t / seconds) ** 4 + 0.008 * Math.sin(2 * Math.PI * 5.5 * t)),
          { 0: 0, 0.07: 0.8, [seconds * 0.5]: 1, [seconds]: 0 },
          0.16,
        ),
        {
          sound: call({
            seconds,
            pitch,
            volume: { 0: 0, 0.05: 1, [seconds]: 0 },
            says: 'oo',
            size: 1.2,
            bright: 900,
            breath: 0.9,
          }),
          volume: 0.12,
        },
      );
    // The long hoot starts 0.26 s after the short one ends, and one reverb over both lets the
    // first ring into that pause.
    return withReverb(mix(hoot(0.42, 392), { sound: hoot(0.8, 400), at: 0.68 }), {
      wet: 0.25,
      seconds: 0.9,
      size: 2.2,
      bright: 1500,
    });
  },

  eagleSound: async () =>
    withReverb(
      call({
        seconds: 0.72,
        pitch: { 0: 2050, 0.07: 2750, 0.22: 2650, 0.5: 2250, 0.72: 1750 },
        volume: { 0: 0, 0.05: 0.9, 0.22: 1, 0.5: 0.65, 0.72: 0 },
        says: 'ee',
        size: 1.1,
        bright: 2500,
        rough: 0.25,
        trill: { hertz: 42, volume: 0.35, bend: 0.3 },
      }),
      { wet: 0.22, seconds: 0.5, size: 2, bright: 3000 },
    ),
};
