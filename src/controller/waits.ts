import type { Wait } from '../library/names/state.ts';
import type { Play } from './play.ts';
import { hush, sound } from './sounds.ts';

const happyTicks = 80;

/** The sounds of a success, and whether they go round and round. */
const merry = { clap: true, laugh: true, momLaugh: false } as const;
type Merry = keyof typeof merry;

/** Does a step after so many ticks of play. Pause, portrait and the level-up screen hold it up; leaving the level drops it. */
export function after({ state }: Play, ticks: number, step: () => void): Wait {
  const wait = { ticks, step };
  state.waits = [...state.waits, wait];
  return wait;
}

function drop({ state }: Play, wait: Wait | undefined): void {
  state.waits = state.waits.filter((other) => other !== wait);
}

/** One tick of play. */
export function passTime(play: Play): void {
  for (const wait of play.state.waits) {
    if (!play.state.waits.includes(wait)) continue;
    wait.ticks--;
    if (wait.ticks > 0) continue;
    drop(play, wait);
    wait.step();
  }
}

/** The pause of clapping or laughter after a success, and how the story goes on from there. */
export function celebrate(play: Play, sounds: readonly Merry[], then: () => void): void {
  interruptCelebration(play);
  for (const effect of sounds) sound(play, effect, merry[effect]);
  play.state.happy = after(play, happyTicks, () => {
    interruptCelebration(play);
    then();
  });
}

/** Something else takes over: the laughter ends, and what would have come after it doesn't come. */
export function interruptCelebration(play: Play): void {
  drop(play, play.state.happy);
  hush(play, ...(Object.keys(merry) as Merry[]));
}
