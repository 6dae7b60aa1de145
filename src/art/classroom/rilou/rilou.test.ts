/*
 * Plays Rilou's clips in a classroom loaded once, sending her a label and then letting ticks go
 * by. Sounds and story messages gather in `notes` as a tick and a name, so a row pins down the
 * timing as well as the order. Further tests read the scene itself: where the dog ends up, and
 * when her lids are seen.
 */
import { beforeAll, expect, test } from 'vitest';
import { inClass } from '../../../../tests/in-class.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { findAll } from '../../../../tools/player/seen.ts';

beforeAll(() => loadScene('classroom'));

test.each([
  ['gud_mrng', '14 kidsGoodMorningSound', '72 kidsSaidGMT'],
  ['say_turtle', '9 rilouTurtleSound', '42 rilouSaidTurtle'],
  ['say_cow', '9 rilouCowSound', '44 rilouSaidCow'],
  ['say_my_piggy', '13 piggyBankSound', '53 rilouMyPig'],
  ['ok1', '15 rilouOkSound', '54 rilouOK'],
  ['say_leopard', '15 rilouLeopardSound', '54 rilouSaidLeopard'],
  ['say_elephant', '19 rilouElephantSound', '54 rilouSaidElephant'],
  ['say_parrot', '15 rilouDogSound', '54 saidSpinAnimal'],
  ['say_sorry', '15 rilouSorrySound', '54 rilouSaidSorry'],
  ['yes_teacher', '20 yesSound', '51 yesTeacher'],
  ['c_teacher', '15 talkSound on and on', '70 no talkSound', '86 cTeacher'],
  ['no', '39 rilouSaidNo'],
  ['think1', '44 think1Done_Step2'],
  ['think2', '44 think2Done'],
  ['thinkB', '74 thinkBDone'],
  ['prayer', '239 prayerDone'],
  ['hurray', '44 hurrayDone'],
  ['Dcow', '27 cowSound', '40 rilouDroppedAnim'],
  ['Delephant', '24 elephantSound', '40 rilouDroppedAnim'],
  ['drop_dog', '40 rilouDroppedAnim'],
  ['DstickE', '29 elephantSound', '40 stickERilou'],
])('%s sounds and tells the story once, and alike when it is shown again', (label, ...expected) => {
  const { notes, send, wait } = inClass('baby2');
  // The second round expects the same list, not a doubled one, so `send` has to start `notes` and
  // its ticks afresh. Waiting 260 ticks outlasts the longest row, whose message comes at 239.
  for (const _ of [1, 2]) {
    send(label);
    wait(260);
    expect(notes).toEqual(expected);
  }
});

test('with the book she laughs on every pass, and the teacher is called once', () => {
  const { notes, note, state, send, wait } = inClass('baby2');
  state.currentTeacher = { goTo: note };
  send('Dbook');
  wait(140);
  // The clip has 91 frames, so its second pass laughs at 91 + 16 = 107 and stops at 91 + 39 = 130.
  // A third laugh, at 198, lies beyond the 140 ticks.
  expect(notes).toEqual(['16 laughSound', '39 no laughSound', '39 scold_baby', '107 laughSound', '130 no laughSound']);
});

test('she lowers the dog to where he sat', () => {
  const { child, send, wait } = inClass('baby2');
  child('toy33', 't1').goTo('babyParrot');
  const dog = child('toy33', 't1', 'dog1');
  const seat = dog.y;
  send('drop_dog');
  wait(40);
  expect(dog.y).toBeCloseTo(seat);
});

test.each(['normal', 'normal_turtle', 'tense_testPaper', 'sobbing', 'raise_hand'])(
  'at %s her eyes run on through the loops of her body, and blink together',
  (label) => {
    const { figure, send, wait } = inClass('baby2');
    send(label);
    const shut: number[] = [];
    for (let tick = 0; tick < 120; tick++) {
      for (const _ of ['_09_', 'e3'].flatMap((lid) => findAll(figure, lid))) shut.push(tick);
      wait(1);
    }
    // Two lids are found on each shut tick, hence the pairs. The blinks at 13 and 88 lie 75 ticks
    // apart under each of the five labels.
    expect(shut).toEqual([13, 13, 14, 14, 88, 88, 89, 89]);
  },
);
