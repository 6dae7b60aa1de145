/** The start of a level, and its tick. */
import type { ClipName } from '../../library/names.ts';
import type { Clip } from '../../stage/clip.ts';
import { clipCalls } from '../clip-calls.ts';
import { childrenOf, makeInert } from '../clips.ts';
import type { Context, LevelNumber, Rules } from '../context.ts';
import { keepOnStage } from '../rules/drag.ts';
import { openBubbles } from '../rules/hints.ts';
import { updateMoods } from '../rules/moods.ts';
import { after, runTimers } from '../rules/timers.ts';
import { decideMusic, playMusic, stopLoopSFX } from '../sounds.ts';
import { resetStep } from '../state.ts';
import { linkNames, switchScreen } from './switch.ts';

const firstActionDelay = 30;

/** Builds the clip of `currentLevel` anew and lets it begin, with a context of its own. The story goes on from where it is. */
export function startGame(context: Context): Context {
  const { state, stage, levels } = context;
  // the table sees to it that a level's rules are written for its clip
  const row: { clip: ClipName; rules(context: Context): Rules } = levels[state.currentLevel];
  stopLoopSFX(context);
  resetStep(state);
  decideMusic(context);
  const step: Clip = switchScreen(context, row.clip);
  state.currentStep = step;
  const level = { ...context, children: childrenOf(step) };
  const rules = row.rules(level);
  level.rules = rules;
  stage.world.game = { ...clipCalls(level), ...rules.callbacks };
  // first frames would undo the set-up, so they come before it: the level is never seen as its art left it
  stage.settle();
  for (const { name } of step.symbol.instances) if (name && !linkNames.has(name)) makeInert(step.child(name));
  rules.setInitState();
  stage.settle();
  after(level, firstActionDelay, () => rules.decideFirstAction?.());
  step.onTick(() => update(level));
  return level;
}

/** From a level straight into another, with no page between. Its music, if it is another one, begins at full volume. */
export function switchLevel(context: Context, level: LevelNumber): void {
  context.state.currentLevel = level;
  playMusic(context, context.levels[level].music);
  context.navigate('level');
  // the new level's big hand comes only when the mouse moves
  context.page.showMouse();
}

/** One tick of play. Pause, portrait, an ad and the level-up screen hold up the game, not the clips. */
function update(context: Context): void {
  const { state, page, rules } = context;
  const isHeldUp = page.lockGame || state.Paused || page.isAdPlaying || state.levelUp !== undefined;
  if (!isHeldUp) openBubbles(context);
  runTimers(context, isHeldUp);
  if (isHeldUp) {
    rules?.heldUp?.();
    return;
  }
  updateMoods(context);
  if (state.dragObject) keepOnStage(state.dragObject);
}
