import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find } from '../../../../tools/player/seen.ts';
import type { Clip } from '../../../stage/clip.ts';

beforeAll(() => loadScene('home'));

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
  cattablenormalup: [-99.2, -96.6, 208.7, 196.3],
  cattableeat: [-99.2, -96.6, 208.7, 185.9],
  cattablenormalcopy: [-219.1, -96.6, 328.7, 185.9],
  cattablenormalcopy2: [-100.6, -96.6, 210.2, 186.5],
  katyjumpontablecopy: [-49.5, -24, 64.3, 59],
  katyjumpontablecopy3: [-58.9, -53, 118.2, 113.5],
  standjumpmachinecopy3: [-81.9, -73.6, 164.4, 157.7],
  standjumpmachinecopy2: [-81.9, -73.6, 164.6, 156],
  cateye: [-40.9, -20.2, 82.1, 42.8],
  sball01: [-30, -24.5, 60, 49],
  monkey01: [-15.5, -21.2, 31.6, 43.6],
  ddwwrwer: [-30.8, -33.4, 57.4, 68.1],
};

test('she, her ball and her toy fill the room that is meant for them', () => {
  const faults = Object.entries(firstFrames).flatMap(([name, [left, top, width, height]]) => {
    const { thing, wait } = playAlone(name);
    wait(1);
    const box = thing.bounds();
    const off = [box.left - left, box.top - top, box.right - left - width, box.bottom - top - height];
    return off.some((distance) => !(Math.abs(distance) < 6)) ? [`${name}: edges off by ${off.map(Math.round)}`] : [];
  });
  expect(faults).toEqual([]);
});

/** What a clip asks of the game while Vivo is at a label. */
function heard(name: string, ticks: number, label = '') {
  const { notes, wait } = playAlone(name, (note) => ({
    currentStep: { child: (toy: string) => ({ goTo: (frame: number) => note(`${toy} to ${frame}`) }) },
    currentCat: { currentLabel: label, goTo: (place: string) => note(`to ${place}`) },
  }));
  wait(ticks);
  return notes;
}

test.each([
  ['katyjumpontablecopy', ['2 jumpSound', '21 catOnTable']],
  ['katyjumpontablecopy2', ['5 jumpSound', '21 catOnTable1']],
  ['katyjumpontablecopy3', ['8 jumpSound', '21 catOnFloor']],
  ['stand_goingoutofroom', ['4 jumpSound', '22 jumpSound', '40 jumpSound', '58 to blank']],
  ['cattablenormalcopy', ['14 to jump_down']],
  ['cattablenormalcopy2', ['9 monkey2 to 1', '9 monkeyToySound on and on', '14 catDropToy']],
  [
    'cattableeat',
    ['9 catEatSound on and on', '64 no catEatSound', '74 catEatSound on and on', '129 no catEatSound', '129 catAteCookie'],
  ],
])('%s happens once and says when it is over', (name, notes) => {
  expect(heard(name, 300)).toEqual(notes);
});

test('her first game with the ball calls Rilou once, later ones never', () => {
  const calls = (label: string) => heard('standnormalcopy', 300, label).filter((note) => note.endsWith('babyComing'));
  expect(calls('ball')).toEqual(['75 babyComing']);
  expect(calls('ball1')).toEqual([]);
});

/** Where a clip is seen in the room, at a moment such as "cat2 jump_table 20": a child of the level, its label, a frame there. */
function seen(name: string, moment: string) {
  const [place = '', label, ticks] = moment.split(' ');
  const { thing: room, wait } = playAlone('Level1');
  wait(1);
  const holder = room.find(place) as Clip;
  if (label) holder.goTo(label);
  wait(1 + Number(ticks ?? 0));
  return boxOf(find(holder, name));
}

test.each([
  ['catface', 'cat1 normal 0', 'cat2 jump_table 0'],
  ['catface', 'cat2 jump_table 20', 'cat2 normal 0'],
  ['catface', 'cat1 ball1 0', 'cat4 ball1 0'],
  ['catface', 'cat4 ball1 0', 'cat4 jump_table2 0'],
  ['catface', 'cat4 jump_table2 20', 'cat5 pick_toy 0'],
  ['catface', 'cat5 pick_toy 13', 'cat5 jump_down 0'],
  ['catface', 'cat5 jump_down 20', 'cat4 drop_toy 0'],
  ['catface', 'cat4 drop_toy 13', 'cat4 normal 0'],
  ['catface', 'cat4 normal 0', 'cat4 jump_out 0'],
  ['monkey01copy', 'cat5 pick_toy 13', 'cat5 jump_down 0'],
  ['monkey01copy', 'cat5 jump_down 20', 'cat4 drop_toy 0'],
])('%s does not jump from %s to %s', (name, before, after) => {
  const [from, to] = [seen(name, before), seen(name, after)];
  for (const side of ['left', 'top', 'right', 'bottom'] as const) expect(Math.abs(to[side] - from[side]), side).toBeLessThan(6);
});

test('the toy that she picks up stands where the room’s own stood', () => {
  const [own, hers] = [seen('monkey01', 'monkey1'), seen('monkey01copy', 'cat5 pick_toy 0')];
  expect(Math.hypot(hers.left - own.left, hers.top - own.top)).toBeLessThan(3);
});

test('her ball rolls to where it lies at the start', () => {
  const lying = playAlone('sball01');
  lying.wait(30);
  const rolling = playAlone('sball01');
  rolling.wait(1);
  rolling.thing.playFrom('rolls' as never);
  rolling.wait(1);
  expect(rolling.thing.bounds()).not.toEqual(lying.thing.bounds());
  rolling.wait(30);
  const [end, start] = [rolling.thing.bounds(), lying.thing.bounds()];
  for (const side of ['left', 'top', 'right', 'bottom'] as const) expect(end[side]).toBeCloseTo(start[side]);
});
