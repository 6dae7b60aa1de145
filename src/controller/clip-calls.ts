import type { Game, StoryCallback } from '../library/game.ts';
import type { Context } from './context.ts';
import { actHint } from './rules/hints.ts';
import { playClipEffect, playClipSound, stopEffects } from './sounds.ts';

/** What frame scripts can call on every screen; a level adds the callbacks of its story. */
export type ClipCalls = Omit<Game, StoryCallback>;

export const clipCalls = (context: Context): ClipCalls => ({
  state: context.state,
  playSound: (id, loop) => playClipSound(context, id, loop),
  playEffect: (effect, loop) => playClipEffect(context, effect, loop),
  stopEffect: (effect) => stopEffects(context, effect),
  actHintH: () => actHint(context, 'H'),
  actHintC: () => actHint(context, 'C'),
  actHintT: () => actHint(context, 'T'),
  actHintJ: () => actHint(context, 'J'),
  actHintL: () => actHint(context, 'L'),
});
