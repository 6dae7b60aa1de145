import type { Effect, PlayingSound, SoundId } from '../library/sounds.ts';
import type { EffectHandle, State } from '../library/state.ts';
import type { Context } from './context.ts';

const handles = (state: State) => Object.keys(state).filter((key) => key.endsWith('SND')) as EffectHandle[];

function stop({ state, page }: Context, handle: EffectHandle): void {
  if (!state[handle]) return;
  page.stopSound(state[handle]);
  state[handle] = undefined;
}

/** Plays a sound in place of its last play, and keeps its handle. */
export function playEffect(context: Context, effect: Effect, loop = false): void {
  stop(context, `${effect}SND`);
  context.state[`${effect}SND`] = context.page.playSound(`${effect}Sound`, loop);
}

export function stopEffects(context: Context, ...effects: Effect[]): void {
  for (const effect of effects) stop(context, `${effect}SND`);
}

/** What a frame script plays, with or without a handle. */
export function playClipSound({ state, page }: Context, id: SoundId, loop?: boolean): PlayingSound {
  const playing = page.playSound(id, loop);
  state.clipSounds = [...state.clipSounds, playing];
  return playing;
}

/** The same for an effect, in place of its last play. */
export function playClipEffect(context: Context, effect: Effect, loop?: boolean): PlayingSound {
  stopEffects(context, effect);
  const playing = playClipSound(context, `${effect}Sound`, loop);
  context.state[`${effect}SND`] = playing;
  return playing;
}

/** Stops every voice. */
export function stopClipSounds({ state, page }: Context): void {
  for (const playing of state.clipSounds) page.stopSound(playing);
  state.clipSounds = [];
}

/** Stops every effect and every voice, whoever started it. */
export function stopLoopSFX(context: Context): void {
  for (const handle of handles(context.state)) stop(context, handle);
  stopClipSounds(context);
}

export function stopOtherMusic({ state, page }: Context): void {
  page.stopSound(state.music?.playing);
  state.music = undefined;
}

/** One piece at a time, looped; where it is playing already it goes on. */
export function playMusic(context: Context, id: SoundId, volume = 1): void {
  if (context.state.music?.id === id) return;
  stopOtherMusic(context);
  const playing = context.page.playSound(id, true);
  playing.volume = volume;
  context.state.music = { id, playing };
}

/** The music of the level that is in play or comes next. */
export function decideMusic(context: Context): void {
  playMusic(context, context.levels[context.state.currentLevel].music, 0.5);
}
