/** What clips call at home, mostly at the end of an animation: how far the story has come. */
export type HomeCallback =
  | 'babyComing'
  | 'baby1Came'
  | 'lookCat1Done'
  | 'gudMrng'
  | 'catTookBall'
  | 'actionDone'
  | 'catOnTable'
  | 'gaveHint'
  | 'catAteCookie'
  | 'randomHint_Inside'
  | 'think1Done'
  | 'placedTurtle'
  | 'clayDone'
  | 'saidTurtle'
  | 'lookCat11Done'
  | 'think3Done'
  | 'trainStopped'
  | 'habitatNameDone'
  | 'toyDropped'
  | 'catOnTable1'
  | 'catOnFloor'
  | 'catDropToy'
  | 'monkeyLookDone'
  | 'mom1Came'
  | 'letsGoRilou'
  | 'yesMom'
  | 'wellDoneRilou'
  | 'thankuMom';

export interface HomeState {
  /** the toy train's next stop, from 1 */
  toyCnt: number;
}

export const homeDefaults: HomeState = { toyCnt: 1 };
