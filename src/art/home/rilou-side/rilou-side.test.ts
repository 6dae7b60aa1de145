/*
 * Plays Rilou's story clips alone and compares what they tell the game, with the tick of each
 * call, against exact lists.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';

beforeAll(() => loadScene('home'));

const playing = (name: string) => playAlone(name, (note) => ({ currentBaby: { goTo: (label: string) => note(`to ${label}`) } }));

test.each([
  ['roomin', ['15 baby1Came']],
  ['Babystnd34normal_lookatcat', ['23 lookCat1Done']],
  ['Babystnd34normal_say_goodmorningkaty_step1', ['9 talkSound on and on', '40 no talkSound', '48 gudMrng']],
  ['Babystnd34normalidcopy', ['7 jumpSound', '36 jumpSound', '65 jumpSound', '87 catTookBall']],
  ['Babystnd34normalid_hungryanimation_step1', ['104 to look_cookie']],
  ['Babystnd34looksatcookies', ['42 to come_vivo']],
  ['Babystnd34normalid_say_comekatyletseatcookies', ['9 talkSound on and on', '51 no talkSound', '59 actionDone']],
])('%s tells the story on, once', (name, expected) => {
  // The longest of these clips has 105 frames, so 300 ticks would expose a second round as
  // repeated notes.
  const { notes, wait } = playing(name);
  wait(300);
  expect(notes).toEqual(expected);
});

// Ticks keep counting across the restart: 40 + 1 have passed, so the jump noted at 7 when the clip
// plays alone now comes at 48, and the catch at 87 comes at 128.
test('Vivo misses the ball twice again when the game with it begins anew', () => {
  const { notes, thing, wait } = playing('Mc_Babystnd34_step1');
  thing.goTo('ball1');
  wait(40);
  thing.goTo('normal');
  wait(1);
  notes.length = 0;
  thing.goTo('ball1');
  wait(100);
  expect(notes).toEqual(['48 jumpSound', '77 jumpSound', '106 jumpSound', '128 catTookBall']);
});
