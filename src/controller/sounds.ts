import type { Effect, EffectHandle, State } from '../library/names/state.ts';
import type { SoundId } from '../library/sounds.ts';
import type { Play } from './play.ts';

const handles = (state: State) => Object.keys(state).filter((key) => key.endsWith('SND')) as EffectHandle[];

function stop({ state, page }: Play, handle: EffectHandle): void {
  if (!state[handle]) return;
  page.stopSound(state[handle]);
  state[handle] = undefined;
}

export function sound(play: Play, effect: Effect, loop = false): void {
  stop(play, `${effect}SND`);
  play.state[`${effect}SND`] = play.page.playSound(`${effect}Sound`, loop);
}

export function hush(play: Play, ...effects: Effect[]): void {
  for (const effect of effects) stop(play, `${effect}SND`);
}

/** Stops every effect, whoever started it. */
export function hushAll(play: Play): void {
  for (const handle of handles(play.state)) stop(play, handle);
}

export function stopMusic({ state, page }: Play): void {
  page.stopSound(state.music?.playing);
  state.music = undefined;
}

/** One piece at a time, over and over; where it is playing already it goes on. */
export function playMusic(play: Play, id: SoundId, volume = 1): void {
  if (play.state.music?.id === id) return;
  stopMusic(play);
  const playing = play.page.playSound(id, true);
  playing.volume = volume;
  play.state.music = { id, playing };
}
