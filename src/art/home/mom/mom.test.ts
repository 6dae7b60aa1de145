/*
 * Plays mom's clip alone, twice from each of five labels, and checks which calls reach the game
 * and when.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';

beforeAll(() => loadScene('home'));

test.each([
  ['come_in', ['15 mom1Came']],
  ['lets_go', ['69 letsGoRilou']],
  ['well_done', ['14 welldoneSound', '74 wellDoneRilou']],
  ['look_baby', []],
  ['laugh', []],
])('at %s mom tells the story on, once for each time', (label, expected) => {
  const { begin, notes, thing: mom, wait } = playAlone('mc_mom_step01');
  wait(1);
  for (const time of ['first', 'second']) {
    begin();
    mom.goTo('blank');
    mom.goTo(label);
    // Long enough to run past frame 74, the latest call expected, and catch a repeated one.
    wait(160);
    expect(notes, time).toEqual(expected);
  }
});
