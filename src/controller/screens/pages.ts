/** The screens that are only read: how to play, the credits, and the page before a level. */
import type { Clip } from '../../stage/clip.ts';
import { makeClickable } from '../clips.ts';
import type { Context, Screen } from '../context.ts';
import { decideMusic, stopLoopSFX } from '../sounds.ts';
import { switchScreen } from './switch.ts';

/** All that a screen needs whose buttons only lead to another one. */
export function createPage(context: Context, { clip, buttons = {} }: Screen): Clip {
  const page: Clip = switchScreen(context, clip);
  makeClickable(...Object.keys(buttons).map((name) => page.child(name)));
  return page;
}

export function createLevelInstruction(context: Context, screen: Screen): void {
  stopLoopSFX(context);
  decideMusic(context);
  createPage(context, screen).goTo(context.levels[context.state.currentLevel].page ?? 0);
}
