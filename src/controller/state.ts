/*
 * Keeps the starting values of the game state and puts them back in three widths, each including
 * the one before: the step, the level's story, the whole game. Music, screens and the sound
 * setting belong to none of them.
 */
import type { State, StepState, StoryState, Waiting } from '../library/state.ts';
import { classroomDefaults } from '../library/story/classroom.ts';
import { homeDefaults } from '../library/story/home.ts';
import { quizDefaults } from '../library/story/quizzes.ts';
import { tripDefaults } from '../library/story/trip.ts';
import type { Context } from './context.ts';
import { letters } from './rules/characters.ts';

/**
 * Gives each letter its own set of fields; T gets showBubbleT, bubbleCntT and so on.
 */
const waiting = Object.fromEntries(
  letters.flatMap((letter) => [
    [`nextAction${letter}`, ''],
    [`showBubble${letter}`, false],
    [`bubbleCnt${letter}`, 0],
    [`canAct${letter}`, false],
    [`isWaiting${letter}`, false],
    [`waitingTime${letter}`, 0],
  ]),
) as Waiting;

/**
 * Resets copy these values by reference, so the timers list must be replaced, not changed in
 * place, or its entries would come back with the next reset.
 */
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
  dragFor: undefined,
  takenAt: undefined,
  normalWatch: false,
  liamZoomScreen: undefined,
  rilouZoomScreen: undefined,
  timers: [],
  happy: undefined,
};

const story: StoryState = {
  ...homeDefaults,
  ...classroomDefaults,
  ...quizDefaults,
  ...tripDefaults,
  randArray: [],
  currentAnimal: undefined,
};

/**
 * Fields listed here by name outlast the resets, except currentLevel, which resetGame sets back to
 * 1.
 */
export function createState(): Context['state'] {
  return {
    music: undefined,
    clipSounds: [],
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

/** Another level clip comes: no hint, timer or laughter of the last one goes on in it. */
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
