/*
 * Builds the sounds of clapping hands, toys, a train and eating animals, each as an async recipe
 * that takes no input and returns one Sound. A recipe makes short pieces with the helpers for
 * struck things and throats, gives them a start `at` in seconds and a volume, and lets mix lay
 * them over each other. Filters and reverb act on the mixture; where wrapped is used it comes
 * last, with a length that fits the rhythm. Random values come from fixed seeds and are drawn in
 * order, so an extra random() call changes the values after it.
 */
import type { Recipes } from '../recipe.ts';
import { filtered, mix, noise, type Sound, seededRandom, withReverb, wrapped } from '../workshop/index.ts';
import { boing, burst, clap, coloured, crackle, rolling, struck } from './things.ts';
import { call, whistle } from './throat.ts';

/** One bite or chew: crumbs that crack thickly at first. */
const bite = (strength: number, seed: number, { from = 900, to = 4400 } = {}): Sound =>
  mix(
    {
      sound: crackle(
        { seconds: 0.13, density: { 0: 900 * strength, 0.04: 500 * strength, 0.13: 40 }, from, to, decay: 0.0022 },
        seed,
      ),
      volume: 0.5,
    },
    { sound: filtered(burst(0.015, seed), 'bandpass', from * 0.7, 0.9), volume: 0.5 * strength },
  );

export const home: Recipes = {
  clapSound: async () => {
    const random = seededRandom(5);
    // Eight claps 0.25 s apart fill exactly the 2 s given to wrapped, so the gap after the last
    // clap equals the others. Change the count, the spacing and that length together.
    const claps = Array.from({ length: 8 }, (_, i) => ({
      sound: clap(1500 + random() * 220, i),
      at: i * 0.25,
      volume: 0.85 + random() * 0.15,
    }));
    return wrapped(withReverb(mix(...claps), { wet: 0.06, seconds: 0.15 }), 2);
  },

  allClapSound: async () => {
    const random = seededRandom(8);
    const hands = [
      { pitch: 1550, claps: 8, start: 0, volume: 0.8 },
      { pitch: 1750, claps: 9, start: 0.06, volume: 0.7 },
      { pitch: 1400, claps: 7, start: 0.12, volume: 0.75 },
      { pitch: 950, claps: 6, start: 0.04, volume: 0.8 },
    ];
    // The hands share 2 s but clap 8, 9, 7 and 6 times, so they drift apart. Clap 3 of the second
    // pair falls at 0.06 + 6 / 9 = 0.73 s, plus up to 0.04 s of jitter. Only the very first clap
    // (who + i is 0) gets no jitter and sits exactly at 0.
    const all = hands.flatMap(({ pitch, claps, start, volume }, who) =>
      Array.from({ length: claps }, (_, i) => ({
        sound: clap(pitch * (0.95 + random() * 0.1), who * 20 + i),
        at: start + (i * 2) / claps + (who + i ? random() * 0.04 : 0),
        volume: volume * (0.75 + random() * 0.25),
      })),
    );
    return wrapped(withReverb(mix(...all), { wet: 0.1, seconds: 0.3 }), 2);
  },

  ballSound: async () => {
    const hop = mix(
      struck(310, 'rubber'),
      { sound: struck(170, 'hollow'), volume: 0.3 },
      { sound: struck(720, 'hollow', 3), volume: 0.45 },
    );
    // The phase 7t - 2.2t² makes the swells slow down, from 7 a second at the start to 7 - 4.4 *
    // 0.72, about 3.8, at the end. The level moves between 0.3 and 1, and the last factor brings
    // it to 0 at 0.72 s, the length of the noise below.
    const rollingAway = (t: number) =>
      (0.65 + 0.35 * Math.cos(2 * Math.PI * (7 * t - 2.2 * t * t))) * Math.min(1, t / 0.05) * Math.max(0, 1 - t / 0.72);
    return withReverb(
      mix(
        hop,
        { sound: hop, at: 0.36, volume: 0.6 },
        { sound: coloured(noise(0.72, rollingAway, 'pink', 4), { 360: 1, 760: 0.6 }), at: 0.62, volume: 1 },
      ),
      { wet: 0.08, seconds: 0.2 },
    );
  },

  jumpSound: async () => boing(0.65, 390),

  catEatSound: async () => {
    const chew = (seed: number) =>
      mix(
        { sound: coloured(burst(0.03, seed), { 420: 1, 1300: 0.5 }), volume: 1.2 },
        { sound: crackle({ seconds: 0.1, density: 260, from: 700, to: 2400, decay: 0.004 }, seed), at: 0.02, volume: 0.16 },
        { sound: coloured(burst(0.02, seed + 9), { 650: 1, 1700: 0.5 }), at: 0.13, volume: 0.7 },
      );
    const purr = call({
      seconds: 1.2,
      pitch: 50,
      // One full cosine over 1.2 s: the level is 1 at both ends and 0.5 in the middle, so the purr
      // has no step in loudness where the loop closes.
      volume: (t) => 0.75 + 0.25 * Math.cos(2 * Math.PI * (t / 1.2)),
      says: 'mm',
      size: 1.3,
      breath: 0.7,
      growl: { hertz: 25, depth: 0.8 },
    });
    return wrapped(
      mix(...[0, 0.31, 0.6, 0.91].map((at, i) => ({ sound: chew(i), at: at + 0.01, volume: i % 2 ? 0.8 : 1 })), {
        sound: purr,
        volume: 0.16,
      }),
      1.2,
    );
  },

  // Two overlapping bites, then five chews that get weaker, duller and quieter: strength falls
  // from 0.8 to 0.48, the upper pitch limit from 4200 to 3000 Hz.
  eatSound: async () =>
    wrapped(
      withReverb(
        mix(
          { sound: bite(1.1, 1) },
          { sound: bite(0.8, 2), at: 0.09, volume: 0.7 },
          ...[0.42, 0.72, 1, 1.28, 1.54].map((at, i) => ({
            sound: bite(0.8 - i * 0.08, i + 3, { to: 4200 - i * 300 }),
            at,
            volume: 0.62 - i * 0.07,
          })),
        ),
        { wet: 0.04, seconds: 0.1 },
      ),
      1.8,
    ),

  trainSound: async () => {
    // Pairs of knocks start every third of a second, six in 2 s. The rolling noise below swells 3
    // times a second to keep the same beat.
    const clicks = Array.from({ length: 6 }, (_, i) => [
      { sound: struck(i % 2 ? 560 : 590, 'wood', i), at: i / 3, volume: 0.8 },
      { sound: struck(470, 'wood', i + 10), at: i / 3 + 0.1, volume: 0.55 },
    ]).flat();
    const toot = [659, 831].map((pitch) => ({
      sound: whistle(0.3, { 0: pitch * 0.96, 0.05: pitch, 0.3: pitch * 0.985 }, { 0: 0, 0.03: 1, 0.2: 0.9, 0.3: 0 }, 0.2),
      at: 1.34,
      volume: 0.3,
    }));
    return wrapped(
      withReverb(mix(...clicks, ...toot, { sound: rolling(2, 330, 3), volume: 0.22 }), { wet: 0.06, seconds: 0.2 }),
      2,
    );
  },

  monkeyToySound: async () => {
    const random = seededRandom(3);
    const ratchet = Array.from({ length: 30 }, (_, i) => ({
      sound: struck(1150 + (i % 3) * 70, 'wood', i),
      at: i * 0.05,
      volume: 0.28 + random() * 0.1,
    }));
    // One tap to every third ratchet click, at most 0.008 s late. Both fill 1.5 s, and 30 clicks
    // and 10 taps are whole numbers of their three-pitch and two-pitch patterns, so these carry on
    // across the loop.
    const taps = Array.from({ length: 10 }, (_, i) => ({
      sound: struck(i % 2 ? 1480 : 1320, 'tin', i),
      at: i * 0.15 + random() * 0.008,
      volume: i % 2 ? 0.16 : 0.24,
    }));
    const rattle = filtered(crackle({ seconds: 1.5, density: 90, from: 600, to: 2200, decay: 0.004 }, 9), 'lowpass', 2500);
    return wrapped(filtered(mix(...ratchet, ...taps, { sound: rattle, volume: 0.12 }), 'lowpass', 5000), 1.5);
  },

  rabbitEatSound: async () => {
    const random = seededRandom(2);
    const nibbles = Array.from({ length: 8 }, (_, i) => ({
      sound: mix(
        {
          sound: crackle({ seconds: 0.045, density: { 0: 1100, 0.045: 100 }, from: 1300, to: 4800, decay: 0.0018 }, i),
          volume: 0.5,
        },
        { sound: struck(900 + random() * 200, 'wood', i), volume: 0.15 },
      ),
      at: i * 0.15 + random() * 0.015,
      volume: 0.7 + random() * 0.3,
    }));
    return wrapped(mix(...nibbles), 1.2);
  },

  birdEatSound: async () => {
    // Uneven gaps keep the pecking from ticking like a clock. The volume list below is read by the
    // same index and needs one entry for each time. (i * 37) % 5 scatters the pitches: 1250, 1390,
    // 1530, 1320, 1460 Hz, then from 1250 again.
    const pecks = [0, 0.13, 0.33, 0.42, 0.66, 0.8, 0.9, 1.07];
    return wrapped(
      mix(
        ...pecks.map((at, i) => ({
          sound: mix(
            struck(1250 + ((i * 37) % 5) * 70, 'wood', i),
            { sound: struck(2300, 'tin', i), volume: 0.06 },
            { sound: crackle({ seconds: 0.06, density: 120, from: 2200, to: 5000, decay: 0.002 }, i), at: 0.012, volume: 0.2 },
          ),
          at,
          volume: [0.9, 0.6, 0.8, 0.5, 1, 0.55, 0.7, 0.6][i],
        })),
      ),
      1.2,
    );
  },
};
