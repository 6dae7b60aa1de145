import type { LevelState, State, Waiting } from '../library/names/state.ts';
import { letters } from './characters.ts';

function freshLevel(): LevelState {
  const waiting = letters.flatMap((letter) => [
    [`nextAction${letter}`, ''],
    [`showBubble${letter}`, false],
    [`bubbleCnt${letter}`, 0],
    [`canAct${letter}`, false],
    [`isWaiting${letter}`, false],
    [`waitingTime${letter}`, 0],
    [`loopCnt${letter}`, 0],
  ]);
  return {
    ...(Object.fromEntries(waiting) as Waiting),
    currentBaby: undefined,
    currentCat: undefined,
    currentTeacher: undefined,
    currentJas: undefined,
    currentLiam: undefined,
    dragObject: undefined,
    dragAction: '',
    idle: 0,
    helper: undefined,
    normalWatch: false,
    waits: [],
    happy: undefined,
    loopCnt: 0,
    toyCnt: 1,
    randArray: [],
  };
}

export function createState(): State {
  return {
    music: undefined,
    isSound: true,
    Paused: false,
    currentLevel: 1,
    currentScreen: undefined,
    currentStep: undefined,
    levelUp: undefined,
    setting_open: false,
    menuSlide: undefined,
    ...freshLevel(),
  };
}

export function resetLevel(state: State): void {
  Object.assign(state, freshLevel());
}
