/*
 * Makes the short sounds of the interface by mixing struck, popped and whistled tones with notes
 * rendered from a score. Nothing is rendered until a recipe is called. The notes are scored at
 * tempo 60, where a beat is a second, and ringing ones then pass through a fade that sets where
 * they end.
 */
import type { Recipes } from '../recipe.ts';
import { filtered, mix, renderScore, type Sound, withGain, withReverb } from '../workshop/index.ts';
import { pop, struck } from './things.ts';
import { whistle } from './throat.ts';

/**
 * General MIDI programs counted from 0; lists that count from 1 give numbers one higher.
 */
const glockenspiel = 9;
const celesta = 8;
const marimba = 12;
const recorder = 74;

/** Notes on one instrument, times in seconds. */
const notes = async (
  instrument: number,
  ...list: [at: number, pitch: string, volume: number, length?: number][]
): Promise<Sound> =>
  renderScore(
    {
      tempo: 60,
      parts: [{ instrument, notes: list.map(([at, pitch, volume, length = 0.4]) => ({ at, length, pitch, volume })) }],
    },
    { reverb: false, tailBeats: 1 },
  );

/** Ends a ringing instrument gently after so many seconds. */
const within = (seconds: number, sound: Sound) =>
  withGain(sound, (t) => Math.max(0, Math.min(1, (seconds - t) / (seconds * 0.45))));

export const buttons: Recipes = {
  clickSound: async () =>
    withReverb(mix(struck(620, 'wood', 2), { sound: struck(310, 'hollow', 3), volume: 0.4 }), { wet: 0.05, seconds: 0.08 }),

  highlightSound: async () => whistle(0.09, { 0: 1150, 0.09: 1400 }, { 0: 0, 0.02: 1, 0.09: 0 }, 0.05),

  // The whistle glides up to 1568 Hz, which is the G6 that the glockenspiel strikes at 0.33, just
  // before the whistle dies at 0.36.
  appearSound: async () =>
    mix(whistle(0.36, { 0: 560, 0.12: 720, 0.36: 1568 }, { 0: 0, 0.03: 0.8, 0.25: 1, 0.36: 0 }, 0.12), {
      sound: within(0.27, await notes(glockenspiel, [0, 'G6', 0.7])),
      at: 0.33,
      volume: 2,
    }),

  iconAppear1Sound: async () =>
    mix(pop(784), { sound: within(0.25, await notes(glockenspiel, [0, 'C6', 0.5])), at: 0.03, volume: 0.8 }),

  // The pops start 0.15 seconds apart, the last at 0.6, and sink in volume from 1 to 0.8.
  iconAppear2Sound: async () =>
    withReverb(
      mix(...[784, 880, 1047, 1175, 1319].map((pitch, i) => ({ sound: pop(pitch, 0.09), at: i * 0.15, volume: 1 - i * 0.05 }))),
      {
        wet: 0.08,
        seconds: 0.12,
      },
    ),

  rightAnsSound: async () => {
    const chime = await notes(
      glockenspiel,
      [0, 'C6', 0.7],
      [0.12, 'E6', 0.65],
      [0.24, 'G6', 0.65],
      [0.42, 'C7', 0.55],
      [0.5, 'E7', 0.25],
    );
    // The celesta doubles the first four chime notes an octave lower, so their times must stay
    // equal; the closing E7 is the chime's alone.
    const body = await notes(celesta, [0, 'C5', 0.7], [0.12, 'E5', 0.7], [0.24, 'G5', 0.7], [0.42, 'C6', 0.6]);
    // Full volume lasts until 0.55 seconds, then falls evenly to nothing at 1.
    return within(1, mix(filtered(chime, 'lowpass', 3500), { sound: body, volume: 0.8 }));
  },

  wrongAnsSound: async () => within(0.7, await notes(marimba, [0, 'A4', 0.55], [0.22, 'G4', 0.5])),

  // The recorder's A5 is the 880 Hz at which the whistle begins; it is gone after 0.12 seconds,
  // before most of the fall to 587.
  negativeSound: async () =>
    mix(whistle(0.45, { 0: 880, 0.08: 900, 0.45: 587 }, { 0: 0, 0.04: 1, 0.25: 0.8, 0.45: 0 }, 0.15), {
      sound: within(0.12, await notes(recorder, [0, 'A5', 0.4, 0.1])),
      volume: 0.3,
    }),
};
