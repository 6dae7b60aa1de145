/*
 * Plays three levels slowly enough for tears and watches the faces of the others. Two counters
 * tell for how long somebody has been crying and for how long all have been calm; a face gets a
 * few ticks to follow before it counts as wrong.
 */
import { beforeAll, expect, test } from 'vitest';
import { current, letters } from '../../src/controller/rules/characters.ts';
import { playThrough } from '../../tools/player/play-through.ts';
import { Player } from '../../tools/player/player.ts';
import { findAll, seenIn, symbolOf } from '../../tools/player/seen.ts';
import { inClass } from './classroom/without-quizzes.ts';

beforeAll(() => Player.load());

// The number is how many different characters cry in the level.
test.each([
  ['at home', () => Player.at(1), 3],
  ['in class', inClass, 6],
  ['on the trip', () => Player.at(9), 4],
] as const)('%s, whoever sees somebody cry is concerned, and nobody is once she is helped', (_, begin, criers) => {
  const child = begin();
  const { state } = child.game;
  const [cried, faults] = [new Set<string>(), new Set<string>()];
  let [crying, calm] = [0, 0];
  child.watch(() => {
    const here = letters.flatMap((letter) => current(state, letter) ?? []);
    const sad = here.filter(({ currentLabel }) => /^sobbing/.test(currentLabel ?? ''));
    const waiting = here.some(({ currentLabel }) => /^(sobbing|tense)/.test(currentLabel ?? ''));
    // Tense is neither: it stops the calm but asks nobody for concern. After six ticks of sobbing,
    // the seventh makes an unconcerned face a fault.
    [crying, calm] = [sad.length > 0 ? crying + 1 : 0, waiting ? 0 : calm + 1];
    for (const { instanceName } of sad) cried.add(instanceName);
    const others = state.currentStep
      ? findAll(state.currentStep, 'mc_mom_step01', 'monkey', 'Mc_Elephant', 'elephantbabyall', 'giraffe_main')
      : [];
    // Whoever sobs is left out, as she needn't look concerned about herself.
    for (const who of [...here.filter((one) => one.isInSight && !sad.includes(one)), ...others]) {
      const isConcerned = seenIn(who).some((thing) => /concerned/i.test(symbolOf(thing)));
      if (isConcerned ? calm > 6 : crying > 6) faults.add(`${who.instanceName} at ${child.ticks}`);
    }
  });
  // The long wait at each beginning brings on the tears.
  playThrough(child, { onBegin: () => child.wait(330) });
  expect([cried.size, [...faults]]).toEqual([criers, []]);
});
