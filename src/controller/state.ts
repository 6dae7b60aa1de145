import type { Letter, LevelState, State, Waiting } from '../library/names/state.ts';
import type { Clip } from '../stage/clip.ts';

export const letters = ['H', 'C', 'T', 'J', 'L'] as const satisfies readonly Letter[];

const characters = {
  H: 'currentBaby',
  C: 'currentCat',
  T: 'currentTeacher',
  J: 'currentJas',
  L: 'currentLiam',
} as const satisfies Record<Letter, keyof LevelState>;

/** The clip that stands for a character now. */
export function current(state: State, letter: Letter): Clip | undefined {
  return state[characters[letter]];
}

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
