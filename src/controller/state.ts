import type { State, StepState, StoryState, Waiting } from '../library/names/state.ts';
import { letters } from './characters.ts';

const waiting = Object.fromEntries(
  letters.flatMap((letter) => [
    [`nextAction${letter}`, ''],
    [`showBubble${letter}`, false],
    [`bubbleCnt${letter}`, 0],
    [`canAct${letter}`, false],
    [`isWaiting${letter}`, false],
    [`waitingTime${letter}`, 0],
    [`loopCnt${letter}`, 0],
  ]),
) as Waiting;

const step: StepState = {
  ...waiting,
  currentBaby: undefined,
  currentCat: undefined,
  currentTeacher: undefined,
  currentJas: undefined,
  currentLiam: undefined,
  currentChar: undefined,
  canPick: false,
  dragObject: undefined,
  dragAction: '',
  dragTime: 0,
  normalWatch: false,
  waits: [],
  happy: undefined,
  loopCnt: 0,
};

const story: StoryState = {
  // home
  toyCnt: 1,
  randArray: [],
  // classroom
  backToMainScreen: false,
  knockStart: false,
  currentToy: '',
  hudArray: [],
  hudToyArr: [],
  farmDone: false,
  wildDone: false,
  petDone: false,
  randomCnt: 0,
  loopCnt1: 0,
  nextAction1: '',
  cAnim: '',
  // quizzes
  testScore: 50,
  optArray1: [],
  labelArray: [],
  questArray1: [],
  optArray2: [],
  optArr: [],
  questArray2: [],
  rightArray2: [],
  currentQuest: '',
  currentRightAns: '',
  cLabel1: '',
  cLabel2: '',
  cLabel3: '',
  cLabel4: '',
  cLabel5: '',
  rightExpArr: [],
  wrongExpArr: [],
  cBtn: undefined,
  cBtn1: undefined,
  cBtn11: undefined,
  isOnBtn: false,
  abc1: false,
  // trip
  currentAnimal: undefined,
  hudAnimalArr: [],
  stopCar: false,
  loopCntG: 0,
  isFrog: false,
  isMonkey: false,
  isFrogDone: false,
  isMonkeyDone: false,
  isGiraffeDone: false,
  isElephantDone: false,
  isBino: false,
  isApple: true,
  isBanana: true,
};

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
    ...step,
    ...story,
  };
}

/** Another level clip comes: no hint, wait or laughter of the last one goes on in it. */
export function resetStep(state: State): void {
  Object.assign(state, step);
}

/** A level's story begins. */
export function resetLevel(state: State): void {
  Object.assign(state, step, story);
}

/** The whole story begins; only the sound setting stays as it was chosen. */
export function resetGame(state: State): void {
  resetLevel(state);
  state.currentLevel = 1;
}
