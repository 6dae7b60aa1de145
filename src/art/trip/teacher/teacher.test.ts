import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { findAll } from '../../../../tools/player/seen.ts';
import type { Clip } from '../../../stage/clip.ts';

beforeAll(() => loadScene('trip'));

/** The teacher, just sent to a label. */
function sentTo(label: string, state: Record<string, unknown> = {}, symbol = 'teachercar') {
  const play = playAlone(symbol, () => state);
  state.currentTeacher = play.thing;
  play.wait(1);
  play.thing.goTo(label);
  play.begin();
  return play;
}

/** The captions that she shows in so many ticks, each with its frame. */
function captionsSeen({ thing, wait }: ReturnType<typeof sentTo>, ticks: number): string[] {
  const seen = new Set<string>();
  for (let tick = 0; tick < ticks; tick++) {
    wait(1);
    for (const name of captions) for (const shown of findAll(thing, name)) seen.add(`${name} ${(shown as Clip).currentFrame}`);
  }
  return [...seen];
}

const captions = ['3', '3copy', '3copy2', 'good', 'goodcopy', 'good_animalzone'].map((end) => `texb_teacher${end}`);

test.each<[label: string, seen: string[], heard: string, endsAt?: string]>([
  ['animal_safari', ['texb_teachergoodcopy 1'], '69 letsAnimalSafari'],
  ['maskE', ['texb_teacher3 0'], '48 whoMISound, 103 whoAmI', 'ask_elephant'],
  ['maskG', ['texb_teacher3copy 0'], '48 whoMISound, 140 whoAmI', 'ask_giraffe'],
  ['camera', [], '19 teacherPic'],
  ['wat_learnt', ['texb_teacher3copy2 0'], '107 watLearntToday'],
  ['good', ['texb_teachergood 0'], '17 teacherGoodSound, 55 teacherGood'],
  ['u_r_star', ['texb_teachergoodcopy 0'], '17 welldoneTSound, 70 allRStars'],
])(
  '"%s" shows no caption but its own, is heard and hands on, also after it was cut short',
  (label, seen, heard, endsAt = label) => {
    const play = sentTo(label);
    for (const ticks of [100, 0]) {
      play.wait(ticks);
      play.thing.goTo('normal');
      play.wait(1);
      play.thing.goTo(label);
    }
    play.begin();
    expect(captionsSeen(play, 300)).toEqual(seen);
    expect(play.notes.join(', ')).toBe(heard);
    expect(play.thing.currentLabel).toBe(endsAt);
  },
);

test('at each stop she names the land of its animal, and with none her caption keeps its first line', () => {
  const state: Record<string, unknown> = {};
  const play = sentTo('animal_zone', state);
  play.wait(100);
  for (const [name, line] of [
    ['monkey', 3],
    ['giraffe', 1],
    ['eagle', 0],
    ['frog', 2],
    [undefined, 0],
    ['elephant', 0],
  ] as const) {
    state.currentAnimal = name && { instanceName: name };
    play.thing.child('t5').playFrom(0);
    play.begin();
    expect(captionsSeen(play, 100)).toEqual([`texb_teachergood_animalzone ${line}`]);
    expect(play.notes).toEqual(['68 reachedAnimalZone']);
  }
});

test('the frog is on her palm from when it has glided there until its jump begins, and does not come back; her hand is down twelve ticks after the leap', () => {
  const { thing, wait } = sentTo('frog_on_hand', {}, 'Mc_teacher_3rdlevelstand');
  const frogs = Array.from({ length: 40 }, () => {
    wait(1);
    return findAll(thing, 'Symbol9bmnb').length;
  });
  expect(frogs.join('')).toBe('000001111111'.padEnd(40, '0'));
  thing.goTo('jump_in_pond');
  wait(12);
  expect(thing.currentLabel).toBe('jump_in_pond');
  wait(1);
  expect(thing.currentLabel).toBe('look_frog');
});
