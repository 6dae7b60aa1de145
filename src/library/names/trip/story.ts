import type { Clip } from '../../../stage/clip.ts';

/** What clips call on the trip: how far the story has come. */
export type TripCallback = never;

export interface TripState extends Record<`is${'Frog' | 'Monkey' | 'Giraffe' | 'Elephant'}Done`, boolean> {
  /** the animals still to be met */
  hudAnimalArr: readonly Clip[];
  /** the jeep is to stop on this lap; laps since it last did */
  stopCar: boolean;
  loopCntG: number;
  /** the road passes the pond, the monkey's trees */
  isFrog: boolean;
  isMonkey: boolean;
  /** Liam has looked through his binoculars */
  isBino: boolean;
  /** still in the bag */
  isApple: boolean;
  isBanana: boolean;
}

export const tripDefaults: TripState = {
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
