/*
 * Plays the teacher's symbols without the rest of the scene, and checks tick by tick what she
 * shows, which notes she leaves and at which label she ends. Each test sends her to a label
 * through `sentTo`, then steps the ticks itself. Calling `begin` again starts a new count, so
 * expected notes hold only what follows the latest call.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { findAll, isLettering, seenIn } from '../../../../tools/player/seen.ts';

beforeAll(() => loadScene('trip'));

/** The teacher, just sent to a label. */
function sentTo(label: string, state: Record<string, unknown> = {}, symbol = 'teachercar') {
  // The callback returns the caller's own object, so a test that later changes `state` changes
  // what she reads.
  const play = playAlone(symbol, () => state);
  state.currentTeacher = play.thing;
  play.wait(1);
  play.thing.goTo(label);
  play.begin();
  return play;
}

/** The captions that she shows in so many ticks. */
function captionsSeen({ thing, wait }: ReturnType<typeof sentTo>, ticks: number): string[] {
  // A caption counts once however long it stays, in order of first appearance.
  const seen = new Set<string>();
  for (let tick = 0; tick < ticks; tick++) {
    wait(1);
    for (const { text } of seenIn(thing).filter(isLettering)) seen.add(text.replaceAll('|', ' '));
  }
  return [...seen];
}

// The numbers are ticks: a line of 56 frames ends at 55. `wat_learnt` has 70 frames but plays 17
// to 55 twice, so it ends at 69 + 38 = 107.
test.each<[label: string, seen: string[], heard: string, endsAt?: string]>([
  ['animal_safari', ['Hold tight! The safari begins!'], '69 letsAnimalSafari'],
  ['maskE', ['Who am I with my mouth full of leaves?'], '48 whoMISound, 103 whoAmI', 'ask_elephant'],
  ['maskG', ['Who am I with my mouth full of leaves?'], '48 whoMISound, 140 whoAmI', 'ask_giraffe'],
  ['camera', [], '19 teacherPic'],
  ['wat_learnt', ['What do we know about animals now?'], '107 watLearntToday'],
  ['good', ['Good'], '17 teacherGoodSound, 55 teacherGood'],
  ['u_r_star', ['Well done! You did it!'], '17 welldoneTSound, 70 allRStars'],
])(
  '"%s" shows no caption but its own, is heard and hands on, also after it was cut short',
  (label, seen, heard, endsAt = label) => {
    const play = sentTo(label);
    // One run is cut after 100 ticks, the next before any tick has passed; only the third is
    // measured.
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
  // The eagle has no land and follows the giraffe, so a caption left from the round before would
  // show.
  for (const [name, line] of [
    ['monkey', 'We are in monkey land!'],
    ['giraffe', 'Here we are in the land of the giraffes!'],
    ['eagle', 'Here we are in elephant land!'],
    ['frog', 'We are in frog land!'],
    [undefined, 'Here we are in elephant land!'],
    ['elephant', 'Here we are in elephant land!'],
  ] as const) {
    state.currentAnimal = name && { instanceName: name };
    play.thing.child('t5').playFrom(0);
    play.begin();
    expect(captionsSeen(play, 100)).toEqual([line]);
    expect(play.notes).toEqual(['68 reachedAnimalZone']);
  }
});

test('the frog is on her palm from when it has glided there until its jump begins, and does not come back; her hand is down twelve ticks after the leap', () => {
  const { thing, wait } = sentTo('frog_on_hand', {}, 'Mc_teacher_3rdlevelstand');
  const frogs = Array.from({ length: 40 }, () => {
    wait(1);
    return findAll(thing, 'Symbol9bmnb').length;
  });
  // One digit per tick: five without the frog, seven with one, then 28 without.
  expect(frogs.join('')).toBe('000001111111'.padEnd(40, '0'));
  thing.goTo('jump_in_pond');
  wait(12);
  expect(thing.currentLabel).toBe('jump_in_pond');
  wait(1);
  expect(thing.currentLabel).toBe('look_frog');
});
