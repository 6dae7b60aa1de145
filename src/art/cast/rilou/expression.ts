/** What Rilou's eyes and mouth do through a clip in which she is seen from the front. */
import { type ClipName, type Part, part } from '../../../library/index.ts';
import { calmingDown, surprised } from '../../shared/gestures.ts';
import { lipSync } from '../../shared/lip-sync.ts';
import type { Track } from '../../shared/motions.ts';
import { blinkFrames } from './eyes.ts';

type Eyes = Extract<ClipName, `${'R' | 'r'}ilou${string}`>;

/** A look that blinks and glances by itself, or is held at one of its frames. */
export const eyesOf = (look: Eyes, pose?: number): Part => part(look, 4.3, -56.9, { scale: 1.387, pose });

const ahead = 'Rilou1Eyefrontblink';
export const eyes = {
  ahead: eyesOf(ahead, 0),
  half: eyesOf(ahead, blinkFrames.half),
  /** softly */
  shut: eyesOf(ahead, blinkFrames.shut),
  /** with delight */
  squeezed: eyesOf('rilouLaughingEyes', blinkFrames.shut),
  // these blink and look about by themselves
  happy: eyesOf('Rilou3st4happy'),
  tense: eyesOf('Rilou4st4tense'),
  sobbing: eyesOf('Rilou5crysobing'),
  merry: eyesOf('rilouLaughingEyes'),
};

/** A blink from a frame on, and the look after it. */
export const blink = <const Look>(frame: number, after: Look) =>
  ({ [frame]: 'half', [frame + 1]: 'shut', [frame + 3]: 'half', [frame + 4]: after }) as Track<'half' | 'shut' | Look>;

export const lips = (pose: number, width: number, height: number, y = -4.3) =>
  part('Babymouth01_1', -1, y, { scale: [width, height], pose });

const [laughing, eager] = [lips(7, 0.88, 0.86, -3), lips(3, 1.25, 1.05, -3)];
calmingDown('rilouCalmingLips', 9, { 0: laughing, 5: eager });
surprised('rilouAmazedLips', lips(8, 1, 0.95, -3));

export const mouths = {
  smiling: lips(1, 1.1, 1.1),
  unhappy: lips(0, 1, 1, -1),
  pursed: lips(1, 0.5, 0.8, 0),
  parted: lips(3, 0.85, 0.7),
  eager,
  wide: lips(7, 0.68, 0.82, -3),
  laughing: part('rilouCalmingLips', 0, 0, { pose: 0 }),
  round: part('rilouAmazedLips', 0, 0, { pose: 0 }),
};

/** Her mouth for a row of `lips` that starts at a frame. */
export const saying = (timing: string, start: number) =>
  lipSync(timing, start, { '.': 'smiling', h: 'parted', e: 'eager', a: 'wide', o: 'round' } as const);
