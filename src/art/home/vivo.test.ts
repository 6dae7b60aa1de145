import { beforeAll, expect, test } from 'vitest';
import { importArt, useNodeCanvas } from '../../../tools/offscreen.ts';
import { shownBox } from '../../stage/bounds.ts';
import { buildSymbol, type Clip } from '../../stage/clip.ts';
import { Stage } from '../../stage/stage.ts';

beforeAll(async () => {
  useNodeCanvas();
  // Loading the art runs its `pictures` and `clip` calls, and `buildSymbol` finds the clips by the
  // names given there.
  await importArt(['home', 'shared']);
});

function shown(name: string, game?: unknown) {
  const stage = new Stage(() => undefined, game);
  const thing = buildSymbol(stage.world, name) as Clip;
  stage.root.add(thing);
  stage.tick();
  return { stage, thing };
}

/** left, top, width, height: the room was laid out for a cat of this size */
const firstFrames: Record<string, readonly [number, number, number, number]> = {
  catondressingtable_001: [-67.5, -53, 118.2, 109.8],
  catondressingtable: [-65.9, -55.6, 124.8, 111.5],
  catondressingtablecopy: [-45.4, -18.9, 118.2, 109],
  catondressingtablecopy2: [-65.6, -56.4, 124.8, 111.1],
  standnormal: [-81.9, -73.6, 164.3, 145.4],
  standnormalcopy: [-86.4, -73.6, 168.8, 155.5],
  catyjumpstill: [-81.9, -73.6, 164.4, 155.1],
  katyjumpontablecopy2: [-58.9, -53, 118.2, 108.6],
  stand_goingoutofroom: [-81.8, -74.5, 164.4, 150.9],
  cattablenormal: [-99.2, -96.6, 208.7, 185.9],
  cattablenormalup: [-99.2, -96.6, 208.7, 186.3],
  cattableeat: [-99.2, -96.6, 208.7, 185.9],
  cattablenormalcopy: [-164.6, -96.6, 274.2, 185.9],
  cattablenormalcopy2: [-100.6, -96.6, 210.2, 186.5],
  katyjumpontablecopy: [-60, -14.8, 64.3, 59],
  katyjumpontablecopy3: [-58.9, -53, 118.2, 113.5],
  standjumpmachinecopy3: [-81.9, -73.6, 164.4, 157.7],
  standjumpmachinecopy2: [-81.9, -73.6, 164.6, 150],
  cateye: [-40.9, -20.2, 82.1, 42.8],
  sball01: [-30, -24.5, 60, 49],
  monkey01: [-15.5, -21.2, 31.6, 43.6],
  ddwwrwer: [-30.8, -33.4, 57.4, 68.1],
};

// The four edges are compared, not the sizes: `standnormal` should end at -81.9 + 164.3 = 82.4 on
// the right, so 88 passes and 89 fails. Writing `!(… < 6)` makes an edge that is NaN count as a
// fault too. The faults are gathered in one list, so a single run names every clip that is off.
test('she, her ball and her toy fill the room that is meant for them', () => {
  const faults = Object.entries(firstFrames).flatMap(([name, [left, top, width, height]]) => {
    const box = shownBox(shown(name).thing);
    const off = [box.left - left, box.top - top, box.right - left - width, box.bottom - top - height];
    return off.some((distance) => !(Math.abs(distance) < 6)) ? [`${name}: edges off by ${off.map(Math.round)}`] : [];
  });
  expect(faults).toEqual([]);
});

/** Plays a clip and notes what it asks of the game, and on which of its frames. */
function heard(name: string, ticks: number, label = '') {
  const notes: string[] = [];
  // The notes read this when they are written. It is 0 during the tick inside `shown` and is
  // raised before each later tick, so a note carries the clip's own frame during its first pass.
  let frame = 0;
  const state = { loopCntC: 0, currentCat: { currentLabel: label, goTo: (place: string) => notes.push(`${frame} to ${place}`) } };
  const game = new Proxy(
    {
      state,
      playSound: (id: string, loop = false) => {
        notes.push(`${frame} ${id}${loop ? ' on and on' : ''}`);
        return { id };
      },
      // It can name the sound because `playSound` returns an object with the id. Called without a
      // sound, it notes nothing.
      stopSound: (sound?: { id: string }) => sound && notes.push(`${frame} no ${sound.id}`),
    } as Record<string, unknown>,
    { get: (known, key: string) => known[key] ?? (() => notes.push(`${frame} ${key}`)) },
  );
  const { stage } = shown(name, game);
  for (frame = 1; frame <= ticks; frame++) stage.tick();
  return notes;
}

test.each([
  ['katyjumpontablecopy', ['2 jumpSound', '21 catOnTable']],
  ['katyjumpontablecopy2', ['5 jumpSound', '21 catOnTable1']],
  ['katyjumpontablecopy3', ['8 jumpSound', '21 catOnFloor']],
  ['stand_goingoutofroom', ['4 jumpSound', '22 jumpSound', '40 jumpSound', '58 to blank']],
  ['cattablenormalcopy', ['14 to jump_down']],
  [
    'cattableeat',
    ['9 catEatSound on and on', '64 no catEatSound', '74 catEatSound on and on', '129 no catEatSound', '129 catAteCookie'],
  ],
])('%s happens once and says when it is over', (name, notes) => {
  // The whole list must match, so a second round within the 300 ticks would fail.
  expect(heard(name, 300)).toEqual(notes);
});

test('her first game with the ball calls Rilou once, later ones never', () => {
  // The pats on the ball are noted too, as `playEffect`, hence the filter.
  const calls = (label: string) => heard('standnormalcopy', 300, label).filter((note) => note.endsWith('babyComing'));
  expect(calls('ball')).toEqual(['75 babyComing']);
  expect(calls('ball1')).toEqual([]);
});
