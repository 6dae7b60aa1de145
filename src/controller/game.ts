import type { ClipName } from '../library/names.ts';
import type { Clip } from '../stage/clip.ts';
import type { Stage } from '../stage/stage.ts';
import type { Thing } from '../stage/thing.ts';
import type { ClipCalls, Context, Destination, LevelNumber, LevelTable } from './context.ts';
import { levels as allLevels } from './levels.ts';
import type { Page, PageCalls } from './page.ts';
import type { Random } from './random.ts';
import { hideBigHand, isMeant, onMouseDown, onMouseMove } from './rules/drag.ts';
import { actHint } from './rules/hints.ts';
import { followButton } from './screens/buttons.ts';
import { startGame } from './screens/level.ts';
import { levelAfter, levelupLockUnlock, onDown_LevelUp, showLevelup } from './screens/level-up.ts';
import { createCreditScreen, createInstruction, createLevelInstruction } from './screens/pages.ts';
import { linkNames } from './screens/switch.ts';
import { createWelcome, onDown_Welcome } from './screens/welcome.ts';
import { createWinScreen, onDown_Win } from './screens/win.ts';
import { playClipEffect, playClipSound, stopEffects } from './sounds.ts';
import { createState, resetLevel } from './state.ts';

interface GameOptions {
  stage: Stage;
  page: Page;
  random: Random;
  levels?: LevelTable;
  /** Calls back once a screen's clip can be built: it may still be on its way. */
  whenDefined?(clip: string, show: () => void): void;
}

/** For the browser's console. */
interface ConsoleCalls {
  /** a thing of the level in play, or of the screen on show */
  find(name: string): Thing | undefined;
  /** starts a level, or shows any screen */
  goTo(place: LevelNumber | Destination): void;
}

/** The game as the page and the tests hold it. */
export type Controller = PageCalls & ConsoleCalls & Pick<Context, 'state'>;

export function createGame(options: GameOptions): Controller {
  const { stage, page, random, levels = allLevels, whenDefined = (_, show) => show() } = options;
  const state = createState();
  const navigate = (destination: Destination) => {
    const [clip, show] = destinations[destination];
    whenDefined(clip ?? levels[state.currentLevel].clip, () => show(context));
  };
  const context: Context = { state, stage, page, random, levels, rules: undefined, navigate };
  const destinations: Readonly<Record<Destination, [clip: ClipName | undefined, show: (context: Context) => void]>> = {
    welcome: ['Welcome', createWelcome],
    howToPlay: ['InstructionScreen', createInstruction],
    credits: ['CreditScreen', createCreditScreen],
    levelInstruction: ['LevelInstruction', createLevelInstruction],
    level: [undefined, () => startGame(context, clipCalls)],
    levelUp: ['Levelup', showLevelup],
    win: ['YouWinScreen', createWinScreen],
  };

  // Levels act on presses, screens and the panel over a level on clicks.
  stage.on('press', (report) => {
    if (state.currentStep && !state.levelUp) onMouseDown(context, report);
  });
  stage.on('release', (report) => context.rules?.onMouseUp?.(report));
  stage.on('click', (report) => {
    const target = report.target as Clip;
    if (state.levelUp) {
      onDown_LevelUp(context, target);
      return;
    }
    if (linkNames.has(target.name)) page.allBtnLinks(target.name);
    if (state.currentStep || followButton(context, target)) return;
    if (state.currentScreen?.symbol.name === 'Welcome') onDown_Welcome(context, target);
    else onDown_Win(context, target);
  });
  stage.on('move', (report) => {
    if (state.currentStep && !state.levelUp) onMouseMove(context, report);
  });
  stage.on('leave', () => hideBigHand(context));

  const clipCalls: ClipCalls = {
    state,
    playSound: (id, loop) => playClipSound(context, id, loop),
    playEffect: (effect, loop) => playClipEffect(context, effect, loop),
    stopEffect: (effect) => stopEffects(context, effect),
    actHintH: () => actHint(context, 'H'),
    actHintC: () => actHint(context, 'C'),
    actHintT: () => actHint(context, 'T'),
    actHintJ: () => actHint(context, 'J'),
    actHintL: () => actHint(context, 'L'),
  };
  stage.world.game = clipCalls;

  return {
    state,
    createWelcome: () => navigate('welcome'),
    get currentLevel() {
      return state.currentLevel;
    },
    get clipsAhead() {
      const { clip, leadsTo = [] } = levels[state.currentLevel];
      if (state.levelUp) return [levelAfter(levels, state.currentLevel) ? 'LevelInstruction' : 'YouWinScreen', 'Welcome'];
      if (state.currentStep) return [...leadsTo.map((level) => levels[level].clip), 'Levelup'];
      const leadsToLevel = ['Welcome', 'LevelInstruction'].includes(state.currentScreen?.symbol.name ?? '');
      return leadsToLevel ? ['LevelInstruction', clip] : ['Welcome'];
    },
    get isCarrying() {
      return state.dragObject !== undefined;
    },
    isMeant: (point) => isMeant(context, point),
    callPause() {
      if (!state.currentStep || state.Paused || state.levelUp) return;
      state.Paused = true;
      page.silence('pause', true);
      hideBigHand(context);
      page.showBlackPatch(true);
    },
    callUnpause() {
      state.Paused = false;
      page.silence('pause', false);
    },
    levelupLockUnlock: () => levelupLockUnlock(context),
    find: (name) => (state.levelUp ? state.levelUp.child('mc') : state.currentScreen)?.find(name),
    goTo(place) {
      if (typeof place === 'number') {
        resetLevel(state);
        state.currentLevel = place;
      }
      navigate(typeof place === 'number' ? 'level' : place);
    },
  };
}
