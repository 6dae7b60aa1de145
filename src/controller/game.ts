import type { Game, HintCallback } from '../library/names/game.ts';
import type { Stage } from '../stage/stage.ts';
import { hideBigHand, moveOverLevel, pressLevel } from './carry.ts';
import type { Chance } from './chance.ts';
import { actHint } from './hints.ts';
import { createHome } from './home.ts';
import { levelupLockUnlock, pressLevelUp, showLevelup } from './level-up.ts';
import { placeOnly, startGame } from './levels.ts';
import type { ConsoleCalls, Page, PageCalls } from './page.ts';
import type { Level, Place, Play } from './play.ts';
import {
  clickScreen,
  createCreditScreen,
  createInstruction,
  createLevelInstruction,
  createWelcome,
  createWinScreen,
  linkNames,
} from './screens.ts';
import { createState, resetLevel } from './state.ts';

const places: Readonly<Record<Place, (play: Play) => void>> = {
  welcome: createWelcome,
  howToPlay: createInstruction,
  credits: createCreditScreen,
  levelInstruction: createLevelInstruction,
  level: startGame,
  levelUp: showLevelup,
  win: createWinScreen,
};

export interface GameSetting {
  stage: Stage;
  page: Page;
  chance: Chance;
}

/** The game on its stage: what frame scripts and the page call of it. */
export function createGame({ stage, page, chance }: GameSetting): Game & PageCalls & ConsoleCalls {
  const state = createState();
  const levels: Record<number, Level> = {};
  const play: Play = { state, stage, page, chance, levels, go: (place) => places[place](play) };
  const home = createHome(play);
  Object.assign(levels, { 1: home.level, 2: placeOnly(play, 'Level2'), 9: placeOnly(play, 'Level9') });

  // Screens act on clicks, levels and the panel over them on presses.
  stage.on('press', (report) => {
    if (state.levelUp) pressLevelUp(play, report);
    else if (state.currentStep) pressLevel(play, report);
  });
  stage.on('click', (report) => {
    if (state.levelUp) return;
    if (!state.currentStep) clickScreen(play, report);
    else if (linkNames.has(report.target?.name ?? '')) page.allBtnLinks(report.target?.name ?? '');
  });
  stage.on('move', ({ point }) => {
    if (state.currentStep && !state.levelUp) moveOverLevel(play, point);
  });

  const hints: Record<HintCallback, () => void> = {
    actHintH: () => actHint(play, 'H'),
    actHintC: () => actHint(play, 'C'),
    actHintT: () => actHint(play, 'T'),
    actHintJ: () => actHint(play, 'J'),
    actHintL: () => actHint(play, 'L'),
  };
  const game: Game & PageCalls & ConsoleCalls = {
    state,
    playSound: (id, loop) => page.playSound(id, loop),
    stopSound: (sound) => page.stopSound(sound),
    ...hints,
    ...home.callbacks,
    start: () => play.go('welcome'),
    get currentLevel() {
      return state.currentLevel;
    },
    callPause() {
      if (!state.currentStep || state.Paused || state.levelUp) return;
      state.Paused = true;
      page.silence('pause', true);
      hideBigHand(play);
      page.showBlackPatch(true);
    },
    callUnpause() {
      state.Paused = false;
      page.silence('pause', false);
    },
    levelupLockUnlock: () => levelupLockUnlock(play),
    find: (name) => (state.levelUp ? state.levelUp.child('mc') : state.currentScreen)?.find(name),
    goTo(place) {
      if (typeof place === 'number') {
        resetLevel(state);
        state.currentLevel = place;
      }
      play.go(typeof place === 'number' ? 'level' : place);
    },
  };
  stage.world.game = game;
  return game;
}
