/*
 * Plays clips tick by tick outside a browser and checks what they ask of the game, and when. One
 * helper puts a clip on a stage with a mock game that writes calls down with their tick, and the
 * tests compare those notes. The art has to be imported first, because that is what defines the
 * clips.
 */
import { beforeAll, expect, test } from 'vitest';
import { importArt, useNodeCanvas } from '../../../tools/offscreen.ts';
import { buildSymbol, type Clip } from '../../stage/clip.ts';
import { Stage } from '../../stage/stage.ts';

beforeAll(async () => {
  useNodeCanvas();
  await importArt(['home', 'shared']);
});

/** Shows a clip, and notes what it asks of the game and on which tick. */
function playing(name: string) {
  const notes: string[] = [];
  let tick = 0;
  const note = (what: string) => {
    notes.push(`${tick} ${what}`);
    return what;
  };
  const known: Record<string, unknown> = {
    state: { loopCntH: 0, currentBaby: { goTo: (label: string) => note(`to ${label}`) } },
    playSound: note,
    stopSound: (id: string) => note(`no ${id}`),
  };
  // Whatever is not listed above reads as a function that notes its own name, so game.baby1Came()
  // on tick 15 leaves '15 baby1Came'.
  const game = new Proxy(known, { get: (_, key: string) => known[key] ?? (() => note(key)) });
  const stage = new Stage(() => undefined, game);
  const thing = buildSymbol(stage.world, name) as Clip;
  stage.root.add(thing);
  const wait = (ticks: number) => {
    for (const end = tick + ticks; tick < end; tick++) stage.tick();
  };
  return { notes, thing, wait };
}

test.each([
  ['roomin', ['15 baby1Came']],
  ['Babystnd34normal_lookatcat', ['23 lookCat1Done']],
  ['Babystnd34normal_say_goodmorningkaty_step1', ['9 talkSound', '40 no talkSound', '48 gudMrng']],
  ['Babystnd34normalidcopy', ['7 jumpSound', '36 jumpSound', '65 jumpSound', '87 catTookBall']],
  ['Babystnd34normalid_hungryanimation_step1', ['104 to look_cookie']],
  ['Babystnd34looksatcookies', ['42 to come_vivo']],
  ['Babystnd34normalid_say_comekatyletseatcookies', ['9 talkSound', '51 no talkSound', '59 actionDone']],
])('%s tells the story on, once', (name, expected) => {
  const { notes, wait } = playing(name);
  wait(300);
  expect(notes).toEqual(expected);
});

// The second game starts at tick 41, so its leaps come at 41 + 7, 41 + 36 and 41 + 65, and the
// catch at 41 + 87. The miss from the first 40 ticks, if carried over, would bring the catch 29
// ticks early.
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
