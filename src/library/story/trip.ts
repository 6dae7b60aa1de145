import type { Clip } from '../../stage/clip.ts';

/** What clips call on the trip, mostly at the end of an animation: how far the story has come. */
export type TripCallback =
  | DriveCallback
  | RiddleCallback
  | ElephantCallback
  | GiraffeCallback
  | MonkeyCallback
  | FrogCallback
  | BinocularsCallback
  | ClosingCallback;

export type DriveCallback =
  | 'cameInFront'
  | 'letsAnimalSafari'
  | 'hurrayDone_Step9'
  | 'setTree'
  | 'lapDriven'
  | 'leftMonkeys'
  | 'setChar'
  | 'grpCame'
  | 'grpGone'
  | 'reachedAnimalZone'
  | 'actionDone_Step3';

/** The elephant and the giraffe are both guessed, walk in, call and walk off. The episode in play says what follows. */
export type RiddleCallback = 'whoAmI' | 'maskInBag' | 'animalCame' | 'animalSound' | 'animalGone';

export type ElephantCallback =
  'liamAnimalName' | 'babyEComing' | 'elephantAteApple' | 'saidBabyE' | 'babyEAteApple' | 'canClickPic' | 'teacherPic';

export type GiraffeCallback = 'babyAnimalName' | 'tookPic' | 'eagleCame' | 'jasEagle' | 'eagleGone';

export type MonkeyCallback =
  | 'lookMonkeyDone'
  | 'monkeyNoise'
  | 'teasedMonkey'
  | 'monkeyOnCar'
  | 'bananaThrown'
  | 'ateBanana'
  | 'rilouTookPic'
  | 'monkeyGone'
  | 'jasSaidMonkey';

export type FrogCallback = 'allExp' | 'frogGo' | 'frogOnGround';

export type BinocularsCallback =
  'liamCleopard' | 'sawLeopard' | 'liamSaidLeopard' | 'checkLeopard' | 'babyCleopard' | 'sawHippo' | 'babySaidHippo';

export type ClosingCallback = 'watLearntToday' | 'diffKindsOfAnimals' | 'teacherGood' | 'diffPlaces' | 'giveThings' | 'allRStars';

/** The animals at which the jeep stops: each is the instance name of its clip in the level. */
export const parkAnimals = ['monkey', 'elephant', 'frog', 'giraffe'] as const;
export type ParkAnimal = (typeof parkAnimals)[number];

export interface TripState extends Record<`is${Capitalize<ParkAnimal>}Done`, boolean> {
  /** the animals still to be met */
  hudAnimalArr: readonly Clip[];
  /** the jeep is to stop on this lap; laps since it last did */
  stopCar: boolean;
  loopCntG: number;
  /** the road still passes the monkey's trees */
  isMonkey: boolean;
  /** Liam has looked through his binoculars */
  isBino: boolean;
}

export const tripDefaults: TripState = {
  hudAnimalArr: [],
  stopCar: false,
  loopCntG: 0,
  isMonkey: false,
  isFrogDone: false,
  isMonkeyDone: false,
  isGiraffeDone: false,
  isElephantDone: false,
  isBino: false,
};

/** Every animal has been met: the drive leads to the exit. */
export const metAllAnimals = (state: TripState): boolean =>
  state.isFrogDone && state.isMonkeyDone && state.isGiraffeDone && state.isElephantDone;
