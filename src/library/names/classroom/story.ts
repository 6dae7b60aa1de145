/** What clips call in class: how far the story has come. */
export type ClassroomCallback = never;

export interface ClassroomState {
  /** the class is entered again after a pair of quizzes */
  backToMainScreen: boolean;
  knockStart: boolean;
  /** the chosen lesson's button; the buttons not chosen yet and their props, by name, as the room is built anew after a quiz */
  currentToy: string;
  hudArray: readonly string[];
  hudToyArr: readonly string[];
  farmDone: boolean;
  wildDone: boolean;
  petDone: boolean;
  /** the pet wheel: spins asked for, the teacher's hint that was put aside, the pet that she holds up */
  randomCnt: number;
  nextAction1: string;
  cAnim: string;
}

export const classroomDefaults: ClassroomState = {
  backToMainScreen: false,
  knockStart: false,
  currentToy: '',
  hudArray: [],
  hudToyArr: [],
  farmDone: false,
  wildDone: false,
  petDone: false,
  randomCnt: 0,
  nextAction1: '',
  cAnim: '',
};
