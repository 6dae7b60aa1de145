import type { GameState, Letter, LevelState, State, Waiting } from '../library/names/state.ts';

export const letters = ['H', 'C', 'T', 'J', 'L'] as const satisfies readonly Letter[];

function freshLevel(): LevelState {
  const waiting = letters.flatMap((letter) => [
    [`nextAction${letter}`, ''],
    [`showBubble${letter}`, false],
    [`bubbleCnt${letter}`, 0],
    [`isWaiting${letter}`, false],
    [`waitingTime${letter}`, 0],
    [`loopCnt${letter}`, 0],
  ]);
  return {
    ...(Object.fromEntries(waiting) as Waiting),
    dragObject: undefined,
    dragAction: '',
    waits: [],
    happy: undefined,
    loopCnt: 0,
    toyCnt: 1,
    randArray: [],
  };
}

function freshGame(): GameState {
  return { currentLevel: 1, currentBaby: undefined, currentCat: undefined };
}

export function createState(): State {
  return {
    music: undefined,
    isSound: true,
    Paused: false,
    currentScreen: undefined,
    currentStep: undefined,
    levelUp: undefined,
    setting_open: false,
    menuSlide: undefined,
    ...freshGame(),
    ...freshLevel(),
  };
}

export function resetLevel(state: State): void {
  Object.assign(state, freshLevel());
}

export function resetGame(state: State): void {
  Object.assign(state, freshGame(), freshLevel());
}
