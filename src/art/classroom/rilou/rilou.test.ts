import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { Clip } from '../../../stage/clip.ts';
import type { Thing } from '../../../stage/thing.ts';
import { type Matrix, multiply } from '../../../stage/transform.ts';

beforeAll(() => loadScene('classroom'));

/** The classroom without its rules, Rilou on the rug. */
function inClass() {
  const state: Record<string, unknown> = {};
  const play = playAlone('Level2', (note) => Object.assign(state, { currentTeacher: { goTo: note } }));
  play.wait(1);
  const level = play.thing;
  const rilou = level.child('baby2');
  level.child('toy31').goTo('all_animals');
  const [elephant, wheel] = [level.child('toy31').child('elephant'), level.child('toy33').child('t1')];
  wheel.goTo('babyParrot');
  const dog = wheel.child('dog1');
  elephant.visible = false;
  dog.visible = false;
  Object.assign(state, { currentStep: level, currentBaby: rilou, currentAnimal: elephant });
  /** Shows the first frame of what she does at a label. */
  const send = (label: string) => {
    rilou.goTo('normal');
    play.begin();
    rilou.goTo(label);
    play.wait(1);
  };
  return { ...play, level, rilou, dog, send };
}

/** The edges on the stage of every visible instance of a symbol below a thing. */
function edgesOf(symbol: string, thing: Thing, outer: Matrix = [1, 0, 0, 1, 0, 0]): number[][] {
  if (!thing.visible || !(thing instanceof Clip)) return [];
  const matrix = multiply(outer, thing.transform.matrix);
  if (thing.symbol.name !== symbol) return thing.onShow.flatMap((child) => edgesOf(symbol, child.thing, matrix));
  const { left, top, right, bottom } = thing.bounds(matrix);
  return [[left, top, right, bottom]];
}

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
  const { notes, send, wait } = inClass();
  for (const _ of [1, 2]) {
    send(label);
    wait(260);
    expect(notes).toEqual(expected);
  }
});

test('with the book she laughs on every pass, and the teacher is called once', () => {
  const { notes, send, wait } = inClass();
  send('Dbook');
  wait(120);
  expect(notes).toEqual(['16 laughSound', '39 no laughSound', '39 scold_baby', '77 laughSound', '100 no laughSound']);
});

test.each([
  ['Delephant', 'Elephantpuzz', 'toy31', 'Elephantpuzz'],
  ['drop_dog', 'dog_001', 'toy33', 'ddsf'],
])('at %s the animal leaves her hands where and when its board shows it', (label, held, board, placed) => {
  const { level, rilou, send, wait } = inClass();
  send(label);
  wait(23);
  const [inHand] = edgesOf(held, rilou);
  expect(edgesOf(placed, level.child(board))).toEqual([]);
  wait(1);
  const [onBoard] = edgesOf(placed, level.child(board));
  // not the lower edge: on the board there may be a shadow
  for (const edge of [0, 1, 2]) expect(Math.abs((onBoard?.[edge] ?? 0) - (inHand?.[edge] ?? 800))).toBeLessThan(2);
  for (let frame = 24; frame <= 40; frame++, wait(1)) expect(edgesOf(held, rilou)).toEqual([]);
});

test('the dog hops down to where he sat', () => {
  const { dog, send, wait } = inClass();
  const seat = dog.y;
  send('drop_dog');
  wait(40);
  expect(dog.y).toBeCloseTo(seat);
});

test.each([
  ['c_teacher', 0, 'brownclay', 'hitPickTurtle'],
  ['normal_testPaper', 24, 'fefefer', 'hitPaperH'],
  ['tense_testPaper', 24, 'fefefer', 'hitPaperH'],
  ['sobbing_testPaper', 19, 'fefefer', 'hitPaperH'],
])('at %s what she holds lies in the area by which it is taken', (label, frames, held, area) => {
  const { level, rilou, send, wait } = inClass();
  const [[left, top, right, bottom]] = edgesOf('hitForSoundBnMusiccopy_1', level.child(area)) as [
    [number, number, number, number],
  ];
  send(label);
  for (let frame = 0; frame <= frames; frame++, wait(1)) {
    const [edges] = edgesOf(held, rilou) as [[number, number, number, number]];
    expect(Math.min(edges[0] - left, edges[1] - top, right - edges[2], bottom - edges[3])).toBeGreaterThanOrEqual(0);
  }
});
