import type { Actor, ClipName } from '../library/names/index.ts';
import type { Clip } from '../stage/clip.ts';
import { openBubbles } from './hints.ts';
import { growImpatient } from './moods.ts';
import type { Level, Play } from './play.ts';
import { decideMusic, linkNames, show } from './screens.ts';
import { hushAll } from './sounds.ts';
import { resetStep } from './state.ts';
import { dismiss, makeInert, onFirstTick } from './things.ts';
import { after, passTime } from './waits.ts';

const firstActionDelay = 30;

/** ticks for which a level without a story shows its place */
const lookAround = 48;

/** A level whose story isn't told yet. It ends by itself, so that no child is left in an empty room. */
export function placeOnly(play: Play, clip: ClipName): Level {
  const firstAction = () => after(play, lookAround, () => play.go('levelUp'));
  return { clip, absent: [], begin() {}, firstAction, actions: {}, patience: {} };
}

/** Builds the level's clip anew and lets it begin. The story goes on from where it is. */
export function startGame(play: Play): void {
  const { state, levels } = play;
  const level = levels[state.currentLevel];
  if (!level) throw new Error(`there is no level ${state.currentLevel}`);
  hushAll(play);
  resetStep(state);
  decideMusic(play);
  const step: Clip = show(play, level.clip);
  state.currentStep = step as Actor<'Level1'>;
  onFirstTick(step, () => setInitState(step, level));
  after(play, firstActionDelay, () => level.firstAction());
  step.onTick(() => update(play));
}

function setInitState(step: Clip, level: Level): void {
  for (const { name } of step.symbol.instances) if (name && !linkNames.has(name)) makeInert(step.child(name));
  for (const name of level.absent) dismiss(step.child(name));
  level.begin();
}

/** One tick of play. Pause, portrait and the level-up screen hold up the game, not the clips. */
function update(play: Play): void {
  const { state, page } = play;
  if (page.lockGame || state.Paused || state.levelUp) return;
  openBubbles(play);
  passTime(play);
  growImpatient(play);
  if (state.dragObject) state.dragTime++;
}
