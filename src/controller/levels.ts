import type { Actor } from '../library/names/index.ts';
import type { Clip } from '../stage/clip.ts';
import { helpAlong, openBubbles } from './hints.ts';
import { growImpatient } from './moods.ts';
import type { Level, Play } from './play.ts';
import { linkNames, playLevelMusic, show } from './screens.ts';
import { hushAll } from './sounds.ts';
import { resetLevel } from './state.ts';
import { dismiss, makeInert, onFirstTick } from './things.ts';
import { after, passTime } from './waits.ts';

const firstActionDelay = 30;

/** Builds the level anew and lets it begin. */
export function startGame(play: Play): void {
  const { state, levels } = play;
  const level = levels[state.currentLevel];
  if (!level) throw new Error(`there is no level ${state.currentLevel}`);
  hushAll(play);
  resetLevel(state);
  playLevelMusic(play);
  const step: Clip = show(play, level.clip);
  state.currentStep = step as Actor<'Level1'>;
  onFirstTick(step, () => setUp(step, level));
  after(play, firstActionDelay, () => level.firstAction());
  step.onTick(() => update(play));
}

function setUp(step: Clip, level: Level): void {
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
  helpAlong(play);
}
