/*
 * Plays mom's clip from five of its labels on a bare stage and checks which game methods her
 * scripts call, and at which tick. The art is imported first, as the clip is built from it by
 * name.
 */
import { beforeAll, expect, test } from 'vitest';
import { importArt, useNodeCanvas } from '../../../tools/offscreen.ts';
import { buildSymbol, type Clip } from '../../stage/clip.ts';
import { Stage } from '../../stage/stage.ts';

beforeAll(async () => {
  useNodeCanvas();
  await importArt(['home', 'shared']);
});

test.each([
  ['come_in', ['15 mom1Came']],
  ['lets_go', ['69 letsGoRilou']],
  ['well_done', ['14 playSound', '74 wellDoneRilou']],
  ['look_baby', []],
  ['laugh', []],
])('at %s mom tells the story on, once for each time', (label, expected) => {
  let notes: string[] = [];
  let tick = 0;
  // Any method asked of this game exists and notes only tick and name; arguments are dropped, so a
  // sound shows up as `playSound`.
  const game = new Proxy({}, { get: (_, key: string) => () => notes.push(`${tick} ${key}`) });
  const stage = new Stage(() => undefined, game);
  const mom = buildSymbol(stage.world, 'mc_mom_step01') as Clip;
  stage.root.add(mom);
  stage.tick();
  for (const time of ['first', 'second']) {
    notes = [];
    mom.goTo('blank');
    mom.goTo(label);
    for (tick = 0; tick < 160; tick++) stage.tick();
    expect(notes, time).toEqual(expected);
  }
});
