/*
 * Plays the question of each of the five animals alone, with a stub for the step around it, and
 * compares the noted sounds and the end signal with their expected ticks.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import type { Clip } from '../../../stage/clip.ts';

beforeAll(() => loadScene('quizzes'));

test.each([
  ['ans1', 'overMC4', 'squirrelSound', 114],
  ['ans2', 'overMC1', 'bearSound', 99],
  ['ans3', 'overMC3', 'gorillaSound', 112],
  ['ans4', 'overMC2', 'camelSound', 83],
  ['ans5', 'overMC5', 'owlSound', 82],
])('at %s the animal rests until it is played, acts once, and lets the question end', (answer, child, call, ticks) => {
  // `child` reads `quest` only when called, so it can return the clip that this same statement is
  // still defining.
  const { thing: quest, notes, wait, begin } = playAlone('Symbol26_1', () => ({ currentStep: { child: (): Clip => quest } }));
  wait(1);
  const panel = quest.child('questMC');
  panel.goTo(answer);

  // The second round shows that the question can be played again after `goTo(0)`.
  for (let round = 0; round < 2; round++) {
    begin();
    wait(100);
    expect(notes).toEqual([]);

    begin();
    quest.playFrom(1);
    wait(300);
    // the notes count from 0
    expect(notes).toEqual([`27 ${call}`, `${ticks - 1} no ${call}`, `${ticks - 1} test2Done`]);
    expect(panel.child(child).currentFrame).toBe(0);
    quest.goTo(0);
  }
});
