import type { ClipName } from '../library/names.ts';
import type { Clip } from '../stage/clip.ts';
import type { Stage } from '../stage/stage.ts';
import type { Thing } from '../stage/thing.ts';
import type { Context, Destination, LevelNumber, LevelTable, Screen } from './context.ts';
import { levels as allLevels } from './levels.ts';
import type { Page, PageCalls } from './page.ts';
import type { Random } from './random.ts';
import { hideBigHand, isAlternative, isMeant, onMouseDown, onMouseMove } from './rules/drag.ts';
import { startGame } from './screens/level.ts';
import { levelupLockUnlock } from './screens/level-up.ts';
import { createPage } from './screens/pages.ts';
import { leaveBy, linkNames } from './screens/switch.ts';
import { screens } from './screens.ts';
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
  const context: Context = { state, stage, page, random, levels, rules: undefined, navigate };
  /** what is on show: a screen, which may be the panel over a level, or the level in play */
  let screen: Screen | undefined;
  let level: Context | undefined;

  const clipOf = (destination: Destination): ClipName =>
    destination === 'level' ? levels[state.currentLevel].clip : screens[destination].clip;

  function navigate(destination: Destination): void {
    whenDefined(clipOf(destination), () => {
      screen = destination === 'level' ? undefined : screens[destination];
      if (screen) (screen.show ?? createPage)(context, screen);
      level = screen ? undefined : startGame(context);
    });
  }

  // Levels act on presses, screens and the panel over a level on clicks.
  stage.on('press', (report) => {
    if (level) onMouseDown(level, report);
  });
  stage.on('release', (report) => level?.rules?.onMouseUp?.(report));
  stage.on('click', (report) => {
    const target = report.target as Clip;
    if (linkNames.has(target.name) && !state.levelUp) page.allBtnLinks(target.name);
    const destination = screen?.buttons?.[target.name];
    if (destination) leaveBy(context, target, state.currentScreen as Clip, () => navigate(destination));
    else screen?.onDown?.(context, target);
  });
  stage.on('move', (report) => {
    if (level) onMouseMove(level, report);
  });
  stage.on('leave', () => hideBigHand(context));

  return {
    state,
    createWelcome: () => navigate('welcome'),
    get currentLevel() {
      return state.currentLevel;
    },
    get clipsAhead() {
      const { leadsTo = [] } = levels[state.currentLevel];
      return screen ? screen.leadsTo(context).map(clipOf) : [...leadsTo.map((next) => levels[next].clip), clipOf('levelUp')];
    },
    get isCarrying() {
      return state.dragObject !== undefined;
    },
    isMeant: (point) => level !== undefined && isMeant(level, point),
    isAlternative: (point) => level !== undefined && isAlternative(level, point),
    callPause() {
      if (!level || state.Paused) return;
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
