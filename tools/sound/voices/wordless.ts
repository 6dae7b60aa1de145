import type { Recipes } from '../tables.ts';
import {
  cut,
  formants,
  type Layer,
  mix,
  noise,
  type Sound,
  secondsOf,
  spread,
  trimmed,
  withGain,
  wrapped,
} from '../workshop/index.ts';
import { onMelody } from '../workshop/melody.ts';
import { say, type Voice } from './speaker.ts';
import { warmed } from './spoken.ts';
import { breathed, type Held, laughed, muffled, raspberry, sniffed, sung } from './throat.ts';

/** When, what, how long, how loud, and the melody in hertz. */
type Sigh = [at: number, what: Held | 'sniff' | 'breath', seconds: number, volume: number, ...pitches: number[]];

const performed = async (voice: Voice, tremble: number, sighs: Sigh[]): Promise<Sound> =>
  warmed(
    mix(
      ...(await Promise.all(
        sighs.map(async ([at, what, seconds, volume, ...pitches], i): Promise<Layer> => {
          if (what === 'sniff') return { sound: sniffed(voice, seconds, i), at, volume };
          if (what === 'breath')
            return { sound: breathed(voice, 'oh', seconds, spread(seconds, 0, 1, 0.8, 0.4, 0), i), at, volume };
          return { sound: await sung(voice, what, seconds, spread(seconds, ...pitches), tremble, i), at, volume };
        }),
      )),
    ),
  );

type Bout = [at: number, held: Held, volume: number, ...pitches: number[]];

/** Laughs in bouts of some five calls a second, the first and the last of them the longest. */
const laughing = async (voice: Voice, pace: number, bouts: Bout[]): Promise<Sound> =>
  warmed(
    mix(
      ...(await Promise.all(
        bouts.flatMap(([start, held, volume, ...pitches], bout) => {
          let at = start;
          return pitches.map(async (pitch, i): Promise<Layer> => {
            const seconds = pace * (i === 0 ? 0.8 : i === pitches.length - 1 ? 0.95 : 0.6 + 0.09 * Math.sin(i * 2.3 + bout));
            const begins = at;
            at += seconds + pace * (0.3 + 0.06 * Math.sin(i * 1.7 + bout));
            const softer = volume * (1 - 0.55 * (i / pitches.length) ** 1.5);
            return { sound: await laughed(voice, held, seconds, pitch, i + bout * 10), at: begins, volume: softer };
          });
        }),
      )),
    ),
  );

export const wordless: Recipes = {
  /** A long story without a word. */
  talkSound: async () => {
    const story = await say('rilou', 'Badabee nanah, doodidah, nanabee!', { hertz: 305, speed: 0.95, melody: 1.8 });
    return wrapped(cut(warmed(trimmed(story)), 0, 2.5), 2.5);
  },
  watchSound: () =>
    performed('rilou', 0.01, [
      [0, 'hm', 0.22, 0.8, 350, 335],
      [0.3, 'hm', 0.5, 1, 345, 365, 400, 455],
    ]),
  tenseSound: () =>
    performed('rilou', 0.014, [
      [0, 'hm', 0.3, 0.9, 370, 400],
      [0.25, 'oh', 0.55, 0.8, 425, 415, 380, 335],
    ]),
  sobbingSound: () =>
    performed('rilou', 0.02, [
      [0, 'sniff', 0.14, 0.4],
      [0.26, 'sniff', 0.18, 0.45],
      [0.62, 'hm', 0.2, 0.6, 440, 470, 420],
      [0.88, 'hm', 0.6, 0.8, 400, 465, 440, 400, 350],
    ]),
  crySound: () =>
    performed('rilou', 0.024, [
      [0, 'sniff', 0.2, 0.4],
      [0.3, 'oh', 0.5, 1, 400, 480, 450, 400],
      [0.86, 'sniff', 0.18, 0.4],
      [1.08, 'oh', 0.65, 0.8, 410, 460, 410, 340],
    ]),
  laughSound: async () => {
    const laugh = await laughing('rilou', 0.185, [
      [0, 'ah', 1, 460, 500, 485, 455],
      [0.78, 'ee', 0.95, 520, 565, 545, 510, 470],
    ]);
    const air = breathed('rilou', 'ee', 0.32, spread(0.32, 0, 0.5, 1, 0));
    return wrapped(cut(mix(laugh, { sound: air, at: 1.82, volume: 0.12 }), 0, 2.2), 2.2);
  },
  teaseSound: async () => {
    const nya = trimmed(await say('rilou', 'Nyah nyah'));
    const length = secondsOf(nya);
    const melody = spread(length, 392, 395, 390, 390, 335, 330, 330, 325);
    const giggle = await laughing('rilou', 0.17, [[0, 'ee', 0.6, 520, 480]]);
    const taunt = warmed(onMelody(nya, melody));
    return wrapped(
      cut(mix({ sound: warmed(raspberry(0.5)), volume: 0.6 }, { sound: taunt, at: 0.56 }, { sound: giggle, at: 1.28 }), 0, 1.7),
      1.7,
    );
  },

  jasWatchSound: () => performed('jas', 0.01, [[0, 'hm', 0.5, 1, 300, 305, 335, 375]]),
  jasTenseSound: () => performed('jas', 0.012, [[0, 'hm', 0.85, 1, 335, 350, 320, 290, 265]]),
  jasSobbingSound: () =>
    performed('jas', 0.024, [
      [0, 'sniff', 0.2, 0.35],
      [0.42, 'breath', 0.85, 0.12],
      [0.46, 'hm', 0.16, 0.4, 345, 375, 345],
      [0.66, 'hm', 0.14, 0.35, 340, 360, 335],
      [0.85, 'hm', 0.42, 0.4, 340, 345, 315, 280],
    ]),
  jasLaughSound: () =>
    laughing('jas', 0.19, [
      [0, 'ah', 1, 410, 450, 445, 430, 410, 390],
      [1.25, 'ah', 0.85, 440, 425, 405, 380],
      [2.05, 'ee', 0.45, 385, 350],
    ]),

  liamWatchSound: () =>
    performed('liam', 0.01, [
      [0, 'hm', 0.22, 0.9, 255, 242],
      [0.3, 'hm', 0.4, 1, 245, 255, 290],
    ]),
  /** Full cheeks, and the air goes out. */
  liamTenseSound: async () => {
    const air = noise(0.8, spread(0.8, 0, 1, 0.8, 0.6, 0.45, 0.3, 0.15, 0), 'pink', 6);
    const lips = withGain(air, (t) => (t < 0.3 ? 0.7 + 0.3 * Math.sin(2 * Math.PI * 22 * t) : 1));
    const cheeks = formants(lips, [
      [420, 300, 1],
      [1100, 600, 0.5],
      [2600, 1500, 0.15],
    ]);
    return warmed(mix(muffled(cheeks), { sound: await sung('liam', 'hm', 0.35, spread(0.35, 240, 215)), volume: 0.3 }));
  },
  liamSobbingSound: () =>
    performed('liam', 0.02, [
      [0, 'sniff', 0.2, 0.35],
      [0.42, 'hm', 0.14, 0.5, 300, 310, 270],
      [0.64, 'breath', 0.45, 0.12],
      [0.66, 'hm', 0.36, 0.35, 280, 270, 235],
    ]),
  liamLaughSound: async () =>
    mix(
      await laughing('liam', 0.2, [
        [0, 'ah', 1, 325, 350, 335, 310],
        [1.2, 'ah', 1, 345, 360, 340, 315, 290],
      ]),
      {
        sound: warmed(withGain(sniffed('liam', 0.2, 10), (t) => 0.6 + 0.4 * Math.sin(2 * Math.PI * 36 * t))),
        at: 0.92,
        volume: 0.3,
      },
    ),

  momLaughSound: () =>
    laughing('mom', 0.23, [
      [0, 'oh', 0.7, 215],
      [0.25, 'ah', 1, 235, 228, 215, 200],
      [1.3, 'hm', 0.5, 195, 180],
    ]),
  teacherLaughSound: () =>
    laughing('teacher', 0.215, [
      [0, 'ah', 1, 250, 268, 256, 240, 225],
      [1.2, 'hm', 0.5, 235, 215],
    ]),
};
