/** What the animals that act out an answer have in common. */
import type { ClipName, Effect, ScriptOf } from '../../../library/index.ts';
import type { Track } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { goAhead } from '../questions/answer.ts';

/**
 * An animal rests on frame 0 until the question plays it from frame 1. After so many passes it lets the question go on.
 * A sound that it makes ends with each pass.
 */
export function actScripts(frames: number, passes: number, sound?: Effect): Record<number, ScriptOf<ClipName>> {
  return {
    0: finish(),
    [frames - 1]: (self, game) => {
      if (sound) game.stopEffect(sound);
      if (self.pass < passes) self.repeatFrom(1);
      else {
        goAhead(game);
        self.goTo(0);
      }
    },
  };
}

/** Makes the keyframes of a blink, which takes four frames from the one given. */
export const blinking =
  <const Key>(open: Key, narrow: Key, shut: Key) =>
  (from: number): Track<Key> => ({ [from]: narrow, [from + 1]: shut, [from + 3]: narrow, [from + 4]: open });
