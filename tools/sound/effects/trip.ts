/*
 * Makes the sounds of an outing: two 24-second backgrounds of wind, birds and insects, a 2-second
 * engine loop, and single events such as leaps, wing beats and a splash. The helpers at the top
 * turn noise, cracks and whistles into leaves, wind and birdsong; the recipes place these as
 * layers in mix. In the backgrounds the birds are mixed dry and sent through far together, while
 * the wind stays outside that reverb. Loops end in wrapped, and the slow curves inside them run a
 * whole number of times per loop, so that end and beginning meet at the same level.
 */
import type { Recipes } from '../recipe.ts';
import {
  crossfaded,
  filtered,
  type Layer,
  mix,
  noise,
  type Sound,
  seededRandom,
  silence,
  tone,
  withReverb,
  wrapped,
} from '../workshop/index.ts';
import { smooth } from './envelope.ts';
import { boing, burst, coloured, crackle, gust, pop, struck } from './things.ts';
import { call, whistle } from './throat.ts';

/**
 * One curve drives both layers: at volume 0.5 there are 450 cracks a second and the hiss is at
 * 0.35. The curve must not go below 0, because a negative number to the power of 1.5 is NaN; hence
 * the Math.max(0, ...) in the curves passed in.
 */
const leaves = (seconds: number, volume: (t: number) => number, seed = 1): Sound =>
  mix(
    { sound: crackle({ seconds, density: (t) => 900 * volume(t), from: 1400, to: 6000, decay: 0.0025 }, seed), volume: 0.16 },
    {
      sound: filtered(
        noise(seconds, (t) => volume(t) ** 1.5, 'pink', seed),
        'bandpass',
        2600,
        0.6,
      ),
      volume: 0.5,
    },
  );

/** Wind in the trees; its swells differ all through the loop. */
const breeze = (seconds: number, hertz: number, seed: number): Sound => {
  // `times` has to be a whole number: then the swell has the same value at t and at t + seconds,
  // which the loop relies on. With 24 s, 2, 5 and 3 times mean periods of 12, 4.8 and 8 s, and
  // these line up again only after the whole loop.
  const swell = (times: number, start: number) => (t: number) => 0.1 * Math.sin((2 * Math.PI * times * t) / seconds + start);
  const [slow, quick, other] = [swell(2, 0), swell(5, 2), swell(3, 4)];
  // The 3 s beyond the loop are material for crossfaded to blend. The level stays between 0.6 and
  // 1.
  const air = noise(seconds + 3, (t) => 0.8 + slow(t) + quick(t), 'pink', seed);
  // Another seed, so that the treetops are not the same noise as the air. `other` counts double
  // here, which makes this layer swell on its own.
  const treetops = noise(seconds + 3, (t) => 0.7 + 2 * other(t) + quick(t), 'pink', seed + 1);
  return crossfaded(
    mix(filtered(filtered(air, 'lowpass', hertz), 'highpass', 220), {
      sound: filtered(filtered(treetops, 'bandpass', 2200, 0.5), 'lowpass', 5000),
      volume: 0.45,
    }),
    seconds,
  );
};

/**
 * The low-pass takes the sharpness out first, then a reverb with 0.5 wet, against 0.08 for sounds
 * close by, pushes the source into the distance.
 */
const far = (sound: Sound) => withReverb(filtered(sound, 'lowpass', 3800), { wet: 0.5, seconds: 1.2, size: 2.4, bright: 2600 });

/**
 * Each song gets `high`, a reference pitch in hertz, and scales its notes from it, so the same
 * bird can sing higher or lower.
 */
const songs: Record<string, (high: number) => Sound> = {
  tit: (high) =>
    mix(
      ...[0, 0.22, 0.44, 0.66].map((at, i) => ({
        sound: whistle(0.13, i % 2 ? high * 0.78 : high, { 0: 0, 0.03: 1, 0.13: 0 }, 0.02),
        at,
      })),
    ),
  // Each note falls, and each starts lower than the one before: with 3500 the first goes from 3850
  // to 2975 Hz, the sixth from 3150 to 2450.
  finch: (high) =>
    mix(
      ...Array.from({ length: 6 }, (_, i) => ({
        sound: whistle(0.08, { 0: high * (1.1 - i * 0.04), 0.08: high * (0.85 - i * 0.03) }, { 0: 0, 0.02: 1, 0.08: 0 }, 0.02),
        at: i * 0.1,
      })),
    ),
  blackbird: (high) =>
    whistle(
      0.9,
      { 0: high * 0.6, 0.2: high * 0.72, 0.4: high * 0.55, 0.65: high * 0.8, 0.9: high * 0.62 },
      { 0: 0, 0.06: 1, 0.3: 0.6, 0.45: 1, 0.9: 0 },
      0.03,
    ),
  // Works at about 0.15 of `high`, so 3200 gives a coo of 480 to 528 Hz and the lists can use
  // similar numbers for all birds. The pitch curve is 0.45 s long; the two short notes stop at
  // 0.3, while it is still sinking.
  dove: (high) =>
    mix(
      ...[0, 0.42, 0.95].map((at, i) => ({
        sound: whistle(
          i === 1 ? 0.45 : 0.3,
          { 0: high * 0.15, 0.15: high * 0.165, 0.45: high * 0.15 },
          { 0: 0, 0.08: 1, [i === 1 ? 0.45 : 0.3]: 0 },
          0.05,
        ),
        at,
      })),
    ),
};

/**
 * The bird must be a key of songs, as the function found there is called at once.
 */
const birdsong = (list: [at: number, bird: keyof typeof songs, high: number, volume: number][]): Layer[] =>
  list.map(([at, bird, high, volume]) => ({ sound: songs[bird](high), at, volume }));

/** Single chirps now and then, spread over 24 seconds. */
function sparrows(chirps: number, seed: number): Layer[] {
  const random = seededRandom(seed);
  // Each chirp has its own slot and starts within the first 90 percent of it, so they are
  // irregular but never bunch up. With 34 chirps a slot is 0.69 s, and the last one starts before
  // 23.5 s, inside the loop.
  return Array.from({ length: chirps }, (_, i) => {
    const high = 2900 + random() * 700;
    return {
      sound: whistle(0.07, { 0: high, 0.025: high * 1.15, 0.07: high * 0.9 }, { 0: 0, 0.02: 1, 0.07: 0 }, 0.02),
      at: ((i + random() * 0.9) * 23.5) / chirps,
      volume: 0.05 + random() * 0.13,
    };
  });
}

export const trip: Recipes = {
  naturalAmbienceSound: async () => {
    // silence(24) adds nothing to hear; it keeps the bird layer at least as long as the loop.
    const birds = far(
      mix(
        ...birdsong([
          [1.2, 'tit', 3300, 0.5],
          [4.1, 'blackbird', 3100, 0.6],
          [7.4, 'finch', 3500, 0.35],
          [9.8, 'tit', 3150, 0.3],
          [12.6, 'dove', 3200, 0.6],
          [15.3, 'finch', 3300, 0.45],
          [17.9, 'blackbird', 2800, 0.4],
          [21.2, 'tit', 3350, 0.45],
        ]),
        ...sparrows(34, 7),
        silence(24),
      ),
    );
    return wrapped(mix({ sound: breeze(24, 900, 3), volume: 0.3 }, { sound: birds, volume: 0.32 }), 24);
  },

  jungleSound: async () => {
    const random = seededRandom(4);
    const cricket = (pitch: number) =>
      mix(
        ...[0, 0.028, 0.056].map((at) => ({
          sound: tone({ seconds: 0.022, pitch, volume: (t) => Math.sin((Math.PI * t) / 0.022) }),
          at,
        })),
      );
    // One cricket chirps every 0.6 s, the other every 0.44 s. Each sound is made once and reused
    // for all its chirps. The volume swings between 0.2 and 0.8 twice per loop, shifted for the
    // second cricket so that they do not swell together.
    const crickets = [3900, 4300].flatMap((pitch, who) => {
      const chirps = who ? 54 : 40;
      const sound = cricket(pitch);
      return Array.from({ length: chirps }, (_, i) => ({
        sound,
        at: (i * 24) / chirps + random() * 0.03,
        volume: 0.5 + 0.3 * Math.sin((2 * Math.PI * 2 * i) / chirps + who * 2),
      }));
    });
    const birds = far(
      mix(
        ...birdsong([
          [2.1, 'dove', 2900, 0.7],
          [5.6, 'blackbird', 2300, 0.5],
          [9.3, 'finch', 2600, 0.35],
          [13.1, 'dove', 3300, 0.6],
          [16.4, 'blackbird', 2500, 0.45],
          [20.3, 'finch', 2400, 0.4],
        ]),
        silence(24),
      ),
    );
    // 26 s are made so that crossfaded has 2 s to spare. The density moves between 30 and 150
    // cracks a second every 8 s, three whole times in 24.
    const foliage = crossfaded(
      filtered(
        crackle({ seconds: 26, density: (t) => 90 + 60 * Math.sin((2 * Math.PI * t) / 8), from: 900, to: 3500, decay: 0.004 }, 5),
        'lowpass',
        3000,
      ),
      24,
    );
    return wrapped(
      mix(
        { sound: breeze(24, 700, 8), volume: 0.3 },
        { sound: foliage, volume: 0.012 },
        { sound: mix(...crickets), volume: 0.035 },
        { sound: birds, volume: 0.32 },
      ),
      24,
    );
  },

  jeepSound: async () => {
    const strokes = 34;
    // 34 strokes in 2 s are 17 a second. The strength repeats every four strokes, about 1, 0.76,
    // 0.9, 0.7, which gives the engine its uneven putter, and i % 4 as seed gives four different
    // strokes in turn.
    const putter = Array.from({ length: strokes }, (_, i) => {
      const strength = [1, 0.78, 0.9, 0.72][i % 4] * (i % 2 ? 0.97 : 1);
      return {
        sound: mix(
          { sound: struck(125, 'hollow', i % 4), volume: 0.12 },
          { sound: coloured(burst(0.013, i % 4), { 330: 0.5, 620: 1, 1100: 0.6 }), volume: 2.2 },
        ),
        at: ((i + 0.4) * 2) / strokes,
        volume: strength,
      };
    });
    return wrapped(filtered(mix(...putter), 'lowpass', 1800), 2);
  },

  monkeyEntrySound: async () => {
    // Four cries of 0.075 s, none overlapping, each peaking 6 percent of `pitch` higher: 820, 869,
    // 918, 968 Hz. The seeds run from `seed` to `seed` + 3, so 1 and 9 below share none.
    const chatter = (pitch: number, seed: number) =>
      mix(
        ...[0, 0.09, 0.17, 0.27].map((at, i) => ({
          sound: call({
            seconds: 0.075,
            pitch: { 0: pitch * 0.75, 0.03: pitch * (1 + 0.06 * i), 0.075: pitch * 0.8 },
            volume: { 0: 0, 0.015: 1, 0.05: 0.7, 0.075: 0 },
            says: { 0: 'oo', 0.03: 'ee', 0.075: 'eh' },
            size: 1.5,
            rough: 0.2,
            seed: seed + i,
          }),
          at,
        })),
      );
    // Rises in 0.05 s and fades from 0.65 to 0.95 s. The squared sine peaks twice per cycle, so
    // the leaves shake 6.6 times a second.
    const rustling = (t: number) =>
      Math.max(0, Math.min(1, t / 0.05, (0.95 - t) / 0.3)) * (0.45 + 0.55 * Math.sin(2 * Math.PI * 3.3 * t) ** 2);
    return withReverb(
      mix(
        { sound: leaves(0.95, rustling), volume: 0.35 },
        { sound: chatter(820, 1), at: 0.12, volume: 0.7 },
        { sound: chatter(680, 9), at: 0.5, volume: 0.8 },
      ),
      { wet: 0.08, seconds: 0.25 },
    );
  },

  // Push-off in the leaves, the flight through the air, and a landing at 1 s, where thud and puff
  // start together just after the gust has faded.
  monkeyJumpSound: async () =>
    mix(
      { sound: leaves(0.4, (t) => Math.max(0, Math.min(1, t / 0.03, (0.4 - t) / 0.3)), 3), volume: 0.6 },
      { sound: gust(0.95, { 0: 350, 0.45: 1000, 0.95: 400 }, { 0: 0, 0.1: 0.4, 0.5: 1, 0.95: 0 }, 2), volume: 1.4 },
      { sound: struck(190, 'skin'), at: 1, volume: 0.6 },
      { sound: coloured(burst(0.035, 6), { 380: 1, 850: 0.5 }), at: 1, volume: 1.2 },
      { sound: leaves(0.16, (t) => Math.max(0, 1 - t / 0.16) ** 2, 5), at: 1.01, volume: 0.3 },
    ),

  frogJumpSound: async () => {
    // Pitch, volume and time belong together by index. The first drop is the deepest and loudest;
    // the later ones are mostly higher and always quieter.
    const drops = [0, 0.06, 0.1, 0.17, 0.25].map((at, i) => ({
      sound: pop([420, 760, 620, 980, 1150][i], 0.08),
      at: 0.22 + at,
      volume: [1, 0.4, 0.35, 0.22, 0.15][i],
    }));
    const splash = filtered(
      noise(0.35, smooth({ 0: 0, 0.015: 1, 0.1: 0.4, 0.35: 0 }), 'pink', 3),
      'bandpass',
      smooth({ 0: 900, 0.35: 2200 }),
      0.7,
    );
    return withReverb(mix({ sound: boing(0.22, 330), volume: 0.45 }, ...drops, { sound: splash, at: 0.2, volume: 0.7 }), {
      wet: 0.08,
      seconds: 0.2,
    });
  },

  // Each beat lasts 0.4 s and the next starts after 0.43, so they stay separate. The air is
  // highest and loudest at almost the same moment, and the index as seed makes each beat differ.
  eagleFlySound: async () =>
    mix(
      ...[0, 0.43, 0.86, 1.29].map((at, i) => ({
        sound: mix(gust(0.4, { 0: 300, 0.14: 750, 0.4: 260 }, { 0: 0, 0.13: 1, 0.4: 0 }, i), {
          sound: leaves(0.3, smooth({ 0: 0, 0.12: 0.5, 0.3: 0 }), i),
          volume: 0.15,
        }),
        at,
        volume: [1, 0.95, 0.9, 0.75][i],
      })),
    ),
};
