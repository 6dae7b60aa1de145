/** What clips call in class, mostly at the end of an animation: how far the story has come. */
export type ClassroomCallback =
  | OpeningCallback
  | FarmCallback
  | WildCallback
  | PetCallback
  | LessonCallback
  // opens the teacher's bubble on the next action that she has already
  | 'showHintT'
  // between the lessons, and after the last
  | 'letsStratClass'
  | 'msgGone'
  | 'allIntelligent'
  | 'letsAnimalSafari'
  | 'hurrayDone';

export type OpeningCallback =
  'teacherCame' | 'kidsSaidGMT' | 'letsPray' | 'prayerDone' | 'cTeacher' | 'whichAnimal1' | 'rilouSaidTurtle' | 'teaherSaidGoodH';

export type FarmCallback =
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
  | 'liamOK';

export type WildCallback =
  | 'watIsDisLStick'
  | 'watIsDisTStick'
  | 'rilouSaidLeopard'
  | 'noLeopardT'
  | 'watIsDisEStick'
  | 'rilouSaidElephant'
  | 'stickERilou';

export type PetCallback =
  | 'spinDone'
  | 'lapSpun'
  | 'watIsDisSpin'
  | 'CanUTell'
  | 'saidSpinAnimal'
  | 'whoKnows'
  | 'rilouSaidNo'
  | 'actionDoneL'
  | 'thinkBDone'
  | 'scoldBaby'
  | 'rilouSaidSorry'
  | 'readyRilou'
  | 'yesTeacher';

/** In every lesson a child has answered, has been praised, has put an animal in its place. The lesson in play says what follows. */
export const lessonCallbacks = [
  'liamSaidAnimal',
  'jasSaidAnimal',
  'goodLiam',
  'niceJas',
  'brillintRilou',
  'rilouDroppedAnim',
  'jasDroppedAnim',
  'liamDroppedAnim',
] as const;
export type LessonCallback = (typeof lessonCallbacks)[number];

/** The chooser's cards: wild animals, farm animals, pets. */
export const lessonButtons = ['toy1', 'toy2', 'toy3'] as const;
export type LessonButton = (typeof lessonButtons)[number];

export interface ClassroomState {
  /** the class is entered again after a pair of quizzes */
  backToMainScreen: boolean;
  knockStart: boolean;
  /** the chosen lesson's button, and those not chosen yet: by name, as the room is built anew after a quiz */
  currentToy: LessonButton | undefined;
  hudArray: readonly LessonButton[];
  /** the pet wheel: spins asked for, the teacher's hint that was put aside, the pet that she holds up */
  randomCnt: number;
  nextAction1: string;
  cAnim: string;
  /** its laps in this spin */
  loopCnt1: number;
}

export const classroomDefaults: ClassroomState = {
  backToMainScreen: false,
  knockStart: false,
  currentToy: undefined,
  hudArray: lessonButtons,
  randomCnt: 0,
  nextAction1: '',
  cAnim: '',
  loopCnt1: 0,
};
