/*
 * Plays Vivo's clips without the rest of the game and checks what they ask for and where they are
 * drawn. One group of tests records the calls that a clip makes and compares them, in order, with
 * a list. The others measure bounding boxes, mostly in a freshly built level, so that one clip can
 * take over from another without a visible jump.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find } from '../../../../tools/player/seen.ts';
import type { Clip } from '../../../stage/clip.ts';

beforeAll(() => loadScene('home'));

/** What a clip asks of the game. */
function heard(name: string, ticks: number) {
  const { notes, wait } = playAlone(name, (note) => ({
    currentStep: { child: (toy: string) => ({ goTo: (frame: number) => note(`${toy} to ${frame}`) }) },
    currentCat: { goTo: (place: string) => note(`to ${place}`) },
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
  // 300 ticks are more than two rounds of the longest clip, `cattableeat` with its 130 frames. A
  // clip that failed to stop would repeat its notes and not match.
  expect(heard(name, 300)).toEqual(notes);
});

/** Where a clip is seen in the room, at a moment such as "cat2 jump_table 20": a child of the level, its label, a frame there. */
function seen(name: string, moment: string) {
  const [place = '', label, ticks] = moment.split(' ');
  // Each call builds its own level, so one moment can't disturb the next.
  const { thing: room, wait } = playAlone('Level1');
  wait(1);
  const holder = room.find(place) as Clip;
  if (label) holder.goTo(label);
  // With "cat2 jump_table 20" this waits 21 ticks after the label is chosen; with "monkey1" alone,
  // just one.
  wait(1 + Number(ticks ?? 0));
  return boxOf(find(holder, name));
}

// The first moment of a leap or a toy clip comes one frame before its closing script: 20 where
// that runs at 21, 13 where it runs at 14. A tick later she may be hidden or already sent on.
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
  // Comparing all four sides catches a change of size as well as a shift.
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
  rolling.thing.playFrom('rolls');
  rolling.wait(1);
  // Without this check the test would also pass if `rolls` left the ball lying where it was.
  expect(rolling.thing.bounds()).not.toEqual(lying.thing.bounds());
  rolling.wait(30);
  const [end, start] = [rolling.thing.bounds(), lying.thing.bounds()];
  for (const side of ['left', 'top', 'right', 'bottom'] as const) expect(end[side]).toBeCloseTo(start[side]);
});
