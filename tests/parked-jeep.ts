import type { Clip } from '../src/stage/clip.ts';
import { playAlone } from './play-alone.ts';

/** The trip's level without its rules: the road stands still, the jeep is parked, and the ticks count from now on. */
export function parkedJeep(state: Record<string, unknown> = {}) {
  const { thing: level, ...play } = playAlone('Level9', () => state);
  state.currentStep = level;
  play.wait(1);
  level.child('bg1').stop();
  const car = level.child('car');
  car.goTo(2);
  play.wait(1);
  play.begin();
  /** Shows the first frame of what a figure does at a label; the notes count the ticks from there. */
  const sender = (figure: Clip) => (label: string) => {
    figure.goTo('blank');
    play.begin();
    figure.goTo(label);
    play.wait(1);
  };
  return { ...play, level, car, sender };
}
