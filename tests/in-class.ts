import { playAlone } from './play-alone.ts';

export type Figure = 'teacher2' | 'baby2' | 'jas2' | 'liam2';

/** The classroom without its rules, with one of the four on the rug. `more` is put into the state. */
export function inClass(who: Figure, more: object = {}) {
  const state: Record<string, unknown> = {};
  const { thing: level, ...play } = playAlone('Level2', () => state);
  play.wait(1);
  const child = (...path: string[]) => path.reduce((clip, name) => clip.child(name), level);
  const figure = child(who);
  Object.assign(state, {
    currentStep: level,
    currentTeacher: child('teacher2'),
    currentBaby: child('baby2'),
    currentJas: child('jas2'),
    currentLiam: child('liam2'),
    ...more,
  });
  return {
    ...play,
    state,
    figure,
    child,
    /** Shows the first frame of what the figure does at a label; the notes count the ticks from there. */
    send(label: string) {
      figure.goTo('blank');
      play.begin();
      figure.goTo(label);
      play.wait(1);
    },
  };
}
