import type { SoundId } from '../../src/library/sounds.ts';
import type { Spoken } from './voices/speaker.ts';
import type { Sound } from './workshop/index.ts';

/** How a sound is made. Lips follow what tells when its phonemes are heard. */
export type Recipes = Partial<Record<SoundId, () => Promise<Sound | Spoken>>>;
