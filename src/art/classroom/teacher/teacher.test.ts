/*
 * Plays the teacher's clips tick by tick and checks what is seen, heard and called. Most tests put
 * her at a label through `sentTo`, let time pass with `wait`, and then compare the label she has
 * reached and the notes, which are texts of a tick and what happened at it. The state she reads is
 * set before she is sent, since some clips choose their pet on their first frame. The last test
 * plays her entrance by itself, without the class.
 */
import { beforeAll, expect, test } from 'vitest';
import { inClass } from '../../../../tests/in-class.ts';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { find, findAll, wordsOn } from '../../../../tools/player/seen.ts';
import type { Clip } from '../../../stage/clip.ts';
import { lips } from '../../shared/lips.ts';

beforeAll(() => loadScene('classroom'));

/** The seated teacher, just sent to a label. */
function sentTo(label: string, more: object = {}) {
  // `more` is spread last, so a test can replace the pet or the next action given here.
  const room = inClass('teacher2', { cAnim: 'dog', nextActionT: '', ...more });
  // Stands in for the pupil and notes where she is sent. It is set after `more`, so a currentBaby
  // passed in there would be lost.
  room.state.currentBaby = { goTo: (to: string) => room.note(`Rilou ${to}`) };
  room.send(label);
  return room;
}

/**
 * Gives undefined if no such clip is seen, which a caller that tests for truth can't tell from
 * frame 0.
 */
const frameOf = (teacher: Clip, name: string) => (findAll(teacher, name)[0] as Clip | undefined)?.currentFrame;

// Ticks run on through a change of label. DstickL plays 31 frames and hands on at 30; the question
// then sounds at 30 + 9 = 39 and calls back at 30 + 52 = 82. Its caption is undefined because the
// first of the two clips has none. Without a fourth entry she must end at the label she was sent
// to.
test.each<[label: string, caption: string | undefined, heard: string, endsAt?: string]>([
  ['gud_mrng', 'Good morning, children!', '14 teacherGoodMorningSound, 61 focusSound, 136 letsPray', 'lets_pray'],
  ['Dturtle', 'Thank you, dear Rilou! Which animal is this?', '6 teacherThankuSound, 106 whichAnimal1'],
  ['good', 'Good', '6 teacherGoodSound, 31 teaherSaidGoodH'],
  ['lets_start_class', 'Okay, let’s start our class!', '5 okKidsSound, 69 letsStratClass'],
  ['learn_another', 'Children, let’s think of the animals!', '79 letsStratClass'],
  ['learn_another1', 'Children, let’s think of the animals!', '79 letsStratClass'],
  ['all_r_intelligent', 'You are all so clever!', '79 allIntelligent'],
  ['great_kids', 'Great work, children!', '79 allIntelligent'],
  ['intelligent', 'Children, you are all so clever!', '79 allIntelligent'],
  ['animal_safari', 'Let’s go on an animal safari!', '62 letsAnimalSafari'],
  ['ready_rilou', 'Are you ready, Rilou?', '62 readyRilou'],
  ['scold_baby', 'No, no! Books come later.', '14 noTSound, 38 Rilou tense_book, 38 no laughSound, 38 tenseSound, 110 scoldBaby'],
  ['Dcow', 'Which animal is this?', '9 whichAnimTSound, 54 watIsDisCow'],
  ['say_rilou', 'Yes, my dear!', '9 yesTSound, 57 showHintT', 'normal_cow'],
  ['brilliant', 'Brilliant', '6 brilliantTSound, 31 brillintRilou'],
  ['Dpig', 'Which animal is this?', '9 whichAnimTSound, 57 watIsDisPig'],
  ['no_pig', 'No, no!', '9 noTSound, 46 showHintT', 'normal_pig'],
  ['goodL', 'Good', '12 teacherGoodSound, 38 goodLiam'],
  ['Dsheep', 'Which animal is this?', '9 whichAnimTSound, 57 watIsDisSheep'],
  ['niceJ', 'Nice one, Jas!', '18 rightTeacherSound, 57 niceJas'],
  ['testLiam', 'Liam, here is your farm animal test!', '76 liamTestpaper'],
  ['DstickL', undefined, '9 lionSound, 39 whichAnimTSound, 82 watIsDisLStick', 'watZDisL'],
  ['DstickT', undefined, '9 tigerSound, 39 watZDisSound, 82 watIsDisTStick', 'watZDisT'],
  ['DstickE', undefined, '9 elephantSound, 39 whichAnimTSound, 82 watIsDisEStick', 'watZDisE'],
  ['good_lion', 'Very good!', '12 veryGoodTSound, 41 goodLiam'],
  ['no_leopard', 'No, no!', '8 noTSound, 52 noLeopardT'],
  ['good_stickT', 'Yes, my dear!', '11 yesTSound, 54 niceJas'],
  ['good_stickE', 'Very good!', '12 veryGoodTSound, 41 brillintRilou'],
  ['can_u_tell', 'Which animal is this?', '9 whichAnimTSound, 57 CanUTell'],
  ['correct_liam', 'Correct', '9 correctTSound, 57 goodLiam'],
  ['Ddog', 'Which animal is this?', '9 whichAnimTSound, 57 watIsDisSpin'],
  ['Dmouse', 'What is this?', '9 watZDisSound, 57 watIsDisSpin'],
  ['goodRilou', 'Correct', '9 correctTSound, 57 brillintRilou'],
  ['say_mouse', 'It’s a mouse!', '9 mouseTSound, 57 watIsDisSpin'],
  ['no_spinAnim', 'No, no!', '9 noTSound, 103 whoKnows', 'who_knw'],
])('"%s" shows its caption, is heard and hands on, once', (label, caption, heard, endsAt = label) => {
  const { figure, wait, notes, sounding } = sentTo(label);
  // A laugh must be sounding for its stop to be noted, as "38 no laughSound" at scold_baby.
  sounding.add('laugh');
  wait(20);
  expect(findAll(figure, 'texb_teacher').map(wordsOn)[0]?.replace('|', ' ')).toBe(caption);
  // 300 ticks in all, far beyond the last note expected, at 136, so a line that ran or called back
  // twice would show as extra notes.
  wait(280);
  expect(notes.join(', ')).toBe(heard);
  expect(figure.currentLabel).toBe(endsAt);
});

// `currentStep` is a stub that answers to any child's name with the banner's label. At "blank" she
// says nothing, yet still returns to "normal".
test.each([
  ['toy1', ['6 wildTSound']],
  ['toy2', ['6 farmTSound']],
  ['toy3', ['6 petTSound']],
  ['blank', []],
])('she names the animals of the banner at %s', (currentLabel, heard) => {
  const { figure, wait, notes } = sentTo('say_type', { currentStep: { child: () => ({ currentLabel }) } });
  wait(59);
  expect(notes).toEqual(heard);
  expect(figure.currentLabel).toBe('normal');
});

// The clip has 15 frames. One shake ends on frame 14, at tick 14; a second starts over at tick 15
// and ends at 29.
test.each([
  ['', 14, 'normal'],
  ['t_baby6', 29, 'who_knw'],
])('with the next action "%s" she shakes her head for %i ticks', (nextActionT, ticks, next) => {
  const { figure, wait } = sentTo('no', { nextActionT });
  // Checking one tick early as well pins the change to the exact tick.
  wait(ticks - 1);
  expect(figure.currentLabel).toBe('no');
  wait(1);
  expect(figure.currentLabel).toBe(next);
});

// The second round shows that a new visit starts from the first pass: if the count of passes were
// kept, frame 6 would skip the voice and the lips.
test('her mouth speaks all of her long thanks and no longer, also when she thanks again', () => {
  const { figure, wait } = sentTo('Dturtle');
  for (let time = 0; time < 2; time++) {
    const open = Array.from({ length: 106 }, (_, tick) => {
      wait(1);
      return frameOf(figure, 'liptchr_1') ? [tick + 1] : [];
    }).flat();
    // The letters in the lip text mark an open mouth, one character a tick from tick 6 on: a
    // letter at index 10 means open at tick 16.
    expect(open).toEqual(Array.from(lips.teacherThankuSound.matchAll(/\w/g), ({ index }) => 6 + index));
    figure.goTo('normal');
    figure.goTo('Dturtle');
    wait(1);
  }
});

test.each([
  ['normal_spinAnim', 'mouse', 'mouse'],
  ['tense_spinAnim', 'dog', 'dog'],
  ['normal_spinAnim', '', 'rabbit'],
  ['Dmouse', 'mouse', 'mouse'],
  ['goodRilou', 'mouse', 'dog'],
  ['who_knw', 'dog', 'mouse'],
  ['can_u_tell', 'dog', 'rabbit'],
  ['no_spinAnim', 'dog', 'mouse'],
])('at "%s", last given "%s", she holds the %s from the first frame', (label, cAnim, pet) => {
  // No time passes after she is sent, so a pet chosen later than frame 0 would fail here.
  expect(find(sentTo(label, { cAnim }).figure, 'newanimal')).toHaveProperty('currentLabel', pet);
});

test.each([
  ['baby2', 'c_teacher', 'rilou'],
  ['jas2', 'Dsheep', 'jas'],
  ['liam2', 'drop_rabbit', 'liam'],
  ['jas2', 'look_spin', 'wheel'],
  ['liam2', 'hurray', 'cheer'],
])('at rest, while %s is at "%s", she watches %s, and no longer', (who, label, watched) => {
  const { figure, child, send, wait } = inClass('teacher2');
  // All three start from a label that draws no attention, so what she watches is due to the one
  // child moved below.
  for (const pupil of ['baby2', 'jas2', 'liam2']) child(pupil).goTo('normal');
  send('normal');
  for (const [doing, seen] of [
    [label, watched],
    ['normal', 'nobody'],
  ] as const) {
    child(who).goTo(doing);
    // Her looks lie 6 frames apart, at 5, 11, 17 and 23, so 8 ticks leave time for one.
    wait(8);
    expect(find(figure, 'teacherWatching')).toHaveProperty('currentLabel', seen);
  }
});

test.each(['normal', 'normal_cow'])('at "%s" her eyes keep their own time through her shorter loop', (label) => {
  const { figure, wait } = sentTo(label);
  const shut = Array.from({ length: 120 }, (_, tick) => {
    wait(1);
    return findAll(figure, 'TeacherEyes3copy').length > 0 ? [tick + 1] : [];
  }).flat();
  // The blinks are 72 ticks apart. Eyes that started over with her body's loop would shut at other
  // ticks.
  expect(shut).toEqual([23, 24, 95, 96]);
});

test('she waits in the doorway until she is told to walk, and arrives where she then stands', () => {
  const { thing, wait, begin, notes } = playAlone('Mc_teachertesp4');
  const body = () => find(thing, '_194').stageMatrix;
  wait(1);
  const standing = body();
  thing.goTo('come_in');
  wait(30);
  expect(body()).not.toEqual(standing);
  begin();
  thing.child('t1').playFrom(1);
  wait(30);
  // 31 ticks have passed before `begin`, so the 12 is counted from there.
  expect(notes).toEqual(['12 teacherCame']);
  // A precision of -0.7 allows a difference below 10^0.7 / 2, about 2.5, in each number of the
  // matrix.
  expect(body()).toEqual(standing.map((value) => expect.closeTo(value, -0.7)));
});
