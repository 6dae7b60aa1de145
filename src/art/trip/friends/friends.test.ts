/*
 * Plays the labels of Jas and Liam on the parked jeep and checks what is heard, asked for and
 * seen. A helper puts one figure in the jeep with recorders for its partners, so that sounds,
 * callbacks and requested labels land in one list of notes, each with its time. The tests send a
 * label, let frames pass, and then compare the notes or search the figure for named pictures. The
 * scene is loaded once, before the tests.
 */
import { beforeAll, expect, test } from 'vitest';
import { parkedJeep } from '../../../../tests/parked-jeep.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tools/player/seen.ts';
import { lips } from '../../shared/lips.ts';
import { liamsApple } from '../park/hand-over.ts';

beforeAll(() => loadScene('trip'));

/** Jas or Liam in or by the parked jeep. The labels that they ask for are noted. */
function friend(place: string) {
  // The jeep gets this object while it is still empty, and the recorders are put into the same
  // object afterwards. They need the jeep's own note function, so the object must be filled in
  // place and not replaced.
  const state: Record<string, unknown> = {};
  const { car, sender, ...play } = parkedJeep(state);
  const figure = car.child(place);
  // A recorder takes the place of a partner: a request to go to a label becomes a note such as
  // "elephant take_apple", and nothing moves. Its find gives back nothing.
  const noted = (who: string) => ({ goTo: (label: string) => play.note(`${who} ${label}`), find() {} });
  Object.assign(state, { currentStep: { child: noted }, currentJas: noted('jas'), currentLiam: noted('liam') });
  return { ...play, figure, send: sender(figure) };
}

// After place and label come the expected notes, which begin with their time. With the apple, the
// elephant is asked to take it at 9, and Liam looks at her at 53.
test.each([
  ['jas1', 'say_eagle', '8 eagleJSound', '49 jasEagle'],
  ['jas1', 'take_pic', '19 tookPic'],
  ['jas1', 'scare', '49 jas say_monkey'],
  ['jas1', 'say_monkey', '8 monkeyJSound', '67 jasSaidMonkey'],
  ['jas1', 'diff_places', '117 diffPlaces'],
  ['jas3', 'click_pic', '67 canClickPic'],
  ['jas1', 'bye_elephant', '8 byeJasSound', '49 jas look_elephant'],
  ['jas1', 'bye_giraffe', '8 byeJasSound', '49 jas look_giraffe'],
  ['liam1', 'say_elephant', '24 elephantLSound', '73 liamAnimalName'],
  ['liam1', 'saw_leopard', '19 leopardLSound', '73 liamSaidLeopard'],
  ['liam1', 'diff_kinds', '104 diffKindsOfAnimals'],
  ['liam1', 'bye_elephant', '9 byeLiamSound', '49 liam look_elephant'],
  ['liam1', 'bye_giraffe', '8 byeLiamSound', '49 liam look_giraffe'],
  ['liam1', 'apple', '9 elephant take_apple', '53 liam look_elephant'],
  ['liam1', 'banana', '16 monkey take_banana', '28 liam normal'],
  ['liam1', 'see_bino', '14 liamCleopard'],
  ['liam1', 'scare', '15 liam normal'],
])('%s at %s is heard and goes on once, each time', (place, label, ...expected) => {
  const { notes, send, wait } = friend(place);
  // The second round expects the same list with the same times, so a label must leave nothing
  // behind that silences or doubles it. The wait of 260 is well beyond the latest note, at 117, so
  // a late repeat would show up too.
  for (let time = 0; time < 2; time++) {
    send(label);
    wait(260);
    expect(notes).toEqual(expected);
  }
});

test.each([
  ['jas1', 'say_eagle'],
  ['jas1', 'diff_places'],
  ['jas3', 'click_pic'],
  ['liam1', 'say_elephant'],
  ['liam1', 'saw_leopard'],
  ['liam1', 'diff_kinds'],
])("%s's caption at %s stays on the stage", (place, label) => {
  const { figure, send, wait } = friend(place);
  send(label);
  wait(30);
  const sheets = ['texb_Differentanimalslivesindifferentplace', 'texb_liam', 'Therearedifferentkindsofanimals'];
  const { left, top, right, bottom } = boxOf(find(figure, ...sheets));
  // The stage is 800 by 480. The smallest of the four margins decides: a right edge at 810 would
  // give −10 and fail.
  expect(Math.min(left, top, 800 - right, 480 - bottom)).toBeGreaterThanOrEqual(0);
});

test("Jas's mouth moves while she says goodbye to the elephant", () => {
  const { figure, send, wait } = friend('jas1');
  send('bye_elephant');
  const open: number[] = [];
  // The picture is checked before time moves on, so frame 0 counts as well. Either of the two
  // pictures marks the mouth as open.
  for (let frame = 0; frame < 50; frame++, wait(1)) if (findAll(figure, '_134', '_135').length > 0) open.push(frame);
  // In the string of lip shapes a word character means an open mouth, and its index is the frame
  // of the sound. The sound starts at 8, so a character at index 3 stands for frame 11.
  expect(open).toEqual(Array.from(lips.byeJasSound.matchAll(/\w/g), ({ index }) => 8 + index));
});

test('Liam holds the apple where the elephant takes it, until she has it', () => {
  const { figure, send, wait } = friend('liam1');
  send('apple');
  // The elephant is asked at 9 and takes the apple at her own frame from the shared hand-over. One
  // frame less is the last on which Liam still holds it; the single wait further down crosses that
  // border.
  wait(9 + liamsApple.frame - 1);
  // Scale, two zeros and scale again mean that the apple is neither turned nor mirrored; the last
  // two numbers are its place on the stage. They are compared to within 0.05.
  const expected = [liamsApple.scale, 0, 0, liamsApple.scale, liamsApple.x, liamsApple.y];
  expect(find(figure, 'apple1').stageMatrix).toEqual(expected.map((value) => expect.closeTo(value, 1)));
  wait(1);
  expect(findAll(figure, 'apple1')).toEqual([]);
});

test.each([
  ['jas1', 'normal_woCamera', '_443'],
  ['liam1', 'normal_woBinoculars', '_451'],
])('%s at %s has lent what hangs round the neck', (place, label, picture) => {
  const { figure, send } = friend(place);
  // The picture must be there first, or its absence after the label would prove nothing.
  expect(findAll(figure, picture)).toHaveLength(1);
  send(label);
  expect(findAll(figure, picture)).toEqual([]);
});

test.each([
  ['jas1', 'jhand01', ['hurray', 'say_eagle', 'say_monkey', 'take_pic', 'click_pic', 'bye_giraffe', 'diff_places']],
  ['liam1', 'Boy_arm1', ['hurray', 'watch', 'apple', 'see_bino', 'say_elephant', 'saw_leopard', 'bye_giraffe', 'diff_kinds']],
])("%s's arms keep their length", (place, upperArm, labels) => {
  const { figure, send, wait } = friend(place);
  // The third and fourth numbers of the matrix show where a step down the arm ends up, so their
  // length is the arm's stretch, whichever way it is turned. The longer of the arms counts.
  const longest = () => Math.max(...findAll(figure, upperArm).map(({ stageMatrix: [, , c, d] }) => Math.hypot(c, d)));
  // one arm hangs down
  send(place === 'jas1' ? 'watch' : 'look_teacher');
  const hanging = longest();
  for (const label of labels) {
    send(label);
    // The hanging arm is the measure, and an arm may be drawn up to 15 per cent longer than that.
    // A soft expectation lets the loop run on, so one run names all the frames that fail.
    for (let frame = 0; frame < 120; frame++, wait(1)) expect.soft(longest() / hanging, `${label} ${frame}`).toBeLessThan(1.15);
  }
});
