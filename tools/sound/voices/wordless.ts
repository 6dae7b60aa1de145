/*
 * Makes the sounds that voices utter without words: babble, hums, sobs, laughs and teasing. Most
 * recipes hand timed calls to `performed`, which has `say` sing each on its own pitches, adds
 * sniffs, breaths or other noises as layers, and filters the mix. The babble goes through
 * `recited` instead, which keeps a speaking melody and tells when its phonemes are heard. A sound
 * of fixed length is cut and wrapped last.
 */
import type { Recipes } from '../recipe.ts';
import { cut, formants, type Layer, mix, noise, type Sound, spread, withGain, wrapped } from '../workshop/index.ts';
import { say, type Voice } from './speaker.ts';
import { clean, recited } from './spoken.ts';
import { breathed, muffled, raspberry, sniffed } from './throat.ts';

/** When, what, how loud, at what pace, and on which pitches in hertz. */
type Call = [at: number, phonemes: string, volume: number, speed: number, ...tune: number[]];

/** Calls of a voice, and what else its throat does. */
async function performed(voice: Voice, calls: Call[], ...others: Layer[]): Promise<Sound> {
  const layers = [...others];
  // Each call is a breath of its own. A `|` in its phonemes would make all the parts start at the
  // same `at`. It needs at least one pitch: an empty tune still counts as a tune in `say` and does
  // not bring back the speaking melody.
  for (const [at, phonemes, volume, speed, ...tune] of calls)
    for (const { sound } of await say(voice, phonemes, { speed, tune })) layers.push({ sound, at, volume });
  return clean(mix(...layers));
}

/**
 * The start in tenths of a second is the noise seed: sniffs at 0 and 0.26 get 0 and 3, so starts
 * that round to different tenths get different seeds.
 */
const sniff = (voice: Voice, at: number, seconds: number, volume: number): Layer => ({
  sound: sniffed(voice, seconds, Math.round(at * 10)),
  at,
  volume,
});

const sigh = (voice: Voice, at: number, seconds: number, volume: number): Layer => ({
  sound: breathed(voice, 'oh', seconds, spread(seconds, 0, 1, 0.8, 0.4, 0), Math.round(at * 10)),
  at,
  volume,
});

/**
 * Cutting comes first, so whatever still sounds after `seconds` is dropped, not folded back onto
 * the beginning.
 */
const loop = (seconds: number, sound: Sound): Sound => wrapped(cut(sound, 0, seconds), seconds);

export const wordless: Recipes = {
  /** A long story without a word. Some tell only a part of it, and stop in one of its pauses. */
  talkSound: async () => {
    const manner = { melody: 1.4, speed: 0.95 };
    const { sound, heard } = await recited('rilou', [
      { phonemes: 'bˈɑdəbi nɑnˈɑ.', at: [0], manner },
      { phonemes: '[dudˈidə] nə.', at: [1.31], manner },
      { phonemes: '[nˈɑnəbi] nə.', at: [1.81], manner },
    ]);
    return { sound: loop(2.5, clean(sound)), heard };
  },
  watchSound: () =>
    performed('rilou', [
      [0, '[hm].', 0.8, 1, 350, 335],
      [0.32, '[mː].', 1, 0.8, 345, 365, 400, 455],
    ]),
  // The pace of 0.6 holds for the vowel: with the voice's size and `ː` it becomes 0.6 / 1.13 /
  // 1.5, about 0.35. The m gets 0.95 / 1.13, about 0.84, as `say` slows consonants no further.
  tenseSound: () => performed('rilou', [[0, '[mˈOː].', 1, 0.6, 370, 425, 415, 380, 335]]),
  sobbingSound: () =>
    performed(
      'rilou',
      [
        [0.6, '[hm].', 0.6, 0.9, 440, 470, 420],
        [0.88, '[hmːə].', 0.8, 0.7, 400, 465, 440, 400, 350],
      ],
      sniff('rilou', 0, 0.14, 0.12),
      sniff('rilou', 0.26, 0.18, 0.14),
    ),
  crySound: () =>
    performed(
      'rilou',
      [
        [0.3, '[wˈɑə].', 1, 0.7, 400, 480, 450, 400],
        [1.12, '[wˈɑːə].', 0.8, 0.65, 410, 460, 410, 340],
      ],
      sniff('rilou', 0, 0.2, 0.12),
      sniff('rilou', 0.92, 0.18, 0.12),
    ),
  laughSound: async () => {
    const air = { sound: breathed('rilou', 'ee', 0.32, spread(0.32, 0, 0.5, 1, 0)), at: 0.76, volume: 0.05 };
    // `say` spreads the pitches evenly over the bracketed syllables alone, so the first laugh gets
    // from 440 to 455 hertz within the four that are kept.
    const laugh = await performed(
      'rilou',
      [
        [0, '[hˈɑhɑhɑhɑ]hɑ.', 1, 0.6, 440, 500, 485, 455],
        [1.2, '[hˈihihihihi]hi.', 0.95, 0.55, 520, 565, 545, 510, 470],
      ],
      air,
    );
    return loop(2.2, laugh);
  },
  teaseSound: async () =>
    loop(
      1.7,
      await performed(
        'rilou',
        [
          [0.54, '[njˈɑ njˈɑ].', 1, 0.7, 392, 395, 335, 325],
          [1.25, '[hˈihi]hi.', 0.6, 0.7, 520, 480],
        ],
        { sound: raspberry(0.5), volume: 0.6 },
      ),
    ),

  jasWatchSound: () => performed('jas', [[0, '[hmː].', 1, 0.75, 300, 305, 335, 375]]),
  jasTenseSound: () => performed('jas', [[0, '[ˈOː].', 1, 0.55, 335, 350, 320, 290, 265]]),
  jasSobbingSound: () =>
    performed(
      'jas',
      [
        [0.46, '[hm].', 0.4, 1, 345, 375, 345],
        [0.85, '[hmː].', 0.4, 0.8, 340, 345, 315, 280],
      ],
      sniff('jas', 0, 0.2, 0.12),
      sigh('jas', 0.42, 0.85, 0.04),
    ),
  jasLaughSound: () =>
    performed('jas', [
      [0, '[hˈɑhɑhɑhɑhɑhɑ]hɑ.', 1, 0.58, 390, 430, 425, 410, 390, 370],
      [1.25, '[hˈɑhɑhɑhɑ]hɑ.', 0.85, 0.6, 420, 405, 385, 360],
      [2.05, '[hˈihi]hi.', 0.45, 0.55, 385, 350],
    ]),

  liamWatchSound: () =>
    performed('liam', [
      [0, '[hm].', 0.9, 1, 275, 262],
      [0.3, '[hmː].', 1, 0.85, 265, 275, 310],
    ]),
  /** Full cheeks, and the air goes out. */
  liamTenseSound: () => {
    const air = noise(0.8, spread(0.8, 0, 1, 0.8, 0.6, 0.45, 0.3, 0.15, 0), 'pink', 6);
    // For 0.3 s the lips flutter 22 times a second, the gain swinging between 0.4 and 1; after
    // that only the falling volume of `air` shapes it.
    const lips = withGain(air, (t) => (t < 0.3 ? 0.7 + 0.3 * Math.sin(2 * Math.PI * 22 * t) : 1));
    const cheeks = formants(lips, [
      [420, 300, 1],
      [1100, 600, 0.5],
      [2600, 1500, 0.15],
    ]);
    return performed('liam', [[0, '[hm].', 0.3, 0.7, 260, 235]], { sound: muffled(cheeks), volume: 0.3 });
  },
  liamSobbingSound: () =>
    performed(
      'liam',
      [
        [0.42, '[hm].', 0.5, 1, 320, 330, 290],
        [0.7, '[hmː].', 0.35, 0.9, 300, 290, 255],
      ],
      sniff('liam', 0, 0.2, 0.12),
      sigh('liam', 0.64, 0.45, 0.04),
    ),
  liamLaughSound: () => {
    // The flutter swings the gain between 0.2 and 1. Starting at 0.92 and lasting 0.2 s, the snort
    // is over before the second laugh at 1.2.
    const snort = withGain(sniffed('liam', 0.2, 10), (t) => 0.6 + 0.4 * Math.sin(2 * Math.PI * 36 * t));
    return performed(
      'liam',
      [
        [0, '[hˈɑhɑhɑhɑ]hɑ.', 1, 0.6, 345, 370, 355, 330],
        [1.2, '[hˈɑhɑhɑhɑhɑ]hɑ.', 1, 0.6, 365, 380, 360, 335, 310],
      ],
      { sound: snort, at: 0.92, volume: 0.1 },
    );
  },

  momLaughSound: () =>
    performed('mom', [
      [0, '[ˈOhɑhɑhɑhɑ]hɑ.', 1, 0.5, 225, 245, 235, 220, 200],
      [1.35, '[hmː].', 0.5, 0.7, 205, 185],
    ]),
  teacherLaughSound: () =>
    performed('teacher', [
      [0, '[hˈɑhɑhɑhɑhɑ]hɑ.', 1, 0.55, 250, 275, 262, 245, 225],
      [1.25, '[hmː].', 0.5, 0.75, 235, 215],
    ]),
};
