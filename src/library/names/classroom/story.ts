/** What clips call in class: how far the story has come. */
export type ClassroomCallback =
  // the opening
  | 'teacherCame'
  | 'kidsSaidGMT'
  | 'letsPray'
  | 'prayerDone'
  | 'cTeacher'
  | 'whichAnimal1'
  | 'rilouSaidTurtle'
  | 'teaherSaidGoodH'
  // between the lessons, and the end
  | 'letsStratClass'
  | 'msgGone'
  | 'allIntelligent'
  | 'letsAnimalSafari'
  | 'hurrayDone'
  // in every lesson
  | 'liamSaidAnimal'
  | 'jasSaidAnimal'
  | 'goodLiam'
  | 'niceJas'
  | 'brillintRilou'
  | 'rilouDroppedAnim'
  | 'jasDroppedAnim'
  | 'liamDroppedAnim'
  // opens the teacher's bubble on the next action that she has already
  | 'showHintT'
  // farm animals
  | 'watIsDisCow'
  | 'think1Done_Step2'
  | 'rilouSaidCow'
  | 'watIsDisPig'
  | 'think2Done'
  | 'rilouMyPig'
  | 'watIsDisSheep'
  | 'liamTestpaper'
  | 'rilouOK'
  | 'jasOK'
  | 'liamOK'
  // wild animals
  | 'watIsDisLStick'
  | 'watIsDisTStick'
  | 'rilouSaidLeopard'
  | 'noLeopardT'
  | 'watIsDisEStick'
  | 'rilouSaidElephant'
  | 'stickERilou'
  // pets
  | 'spinDone'
  | 'watIsDisSpin'
  | 'CanUTell'
  | 'saidSpinAnimal'
  | 'whoKnows'
  | 'rilouSaidNo'
  | 'actionDoneL'
  | 'thinkSpinBook'
  | 'thinkBDone'
  | 'scoldBaby'
  | 'rilouSaidSorry'
  | 'readyRilou'
  | 'yesTeacher';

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
