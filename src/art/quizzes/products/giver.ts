/**
 * What the animals that Liam asks about have in common. They look to the left, where their product lies, and their origin is
 * the middle of a card's window.
 */
import { type ClipName, clip, gone, type Keys, type Layers } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

export const ground = 54;

/** The length of the final answer, and the frame of it at which the animal's call begins. */
export const [frames, call] = [60, 14];

/** An animal's act, frame for frame with the final answer. It rests on frame 0 until it is played from frame 1. */
export function act(name: ClipName, layers: Layers): void {
  clip(name, { frames: frames, layers, scripts: { 0: finish(), [frames - 1]: (self) => self.goTo(0) } });
}

/** The keyframes of a mouth that is only seen while it calls: it opens, moves as given, and shuts. */
export const calling = (opens: number, shuts: number, meanwhile: Keys): Keys => ({
  0: gone,
  [opens]: { scale: [0.22, 0.1] },
  ...meanwhile,
  [shuts]: { scale: [0.22, 0.1] },
  [shuts + 1]: gone,
});
