import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { Clip } from '../../../stage/clip.ts';
import type { Thing } from '../../../stage/thing.ts';
import { type Box, identity, type Matrix, multiply } from '../../../stage/transform.ts';

beforeAll(() => loadScene('classroom'));

/** The classroom without its rules, with Jas at her place. */
function inClass() {
  const state: { currentStep?: Clip; currentAnimal?: Clip } = {};
  const room = playAlone('Level2', () => state);
  state.currentStep = room.thing;
  room.wait(1);
  const child = (...path: string[]) => path.reduce((clip, name) => clip.child(name) as Clip, room.thing);
  const send = (label: string) => {
    room.begin();
    child('jas2').goTo(label);
  };
  return { ...room, state, child, send };
}

/** Each place on the stage at which a picture is seen within a thing. */
function placesOf(id: string, thing: Thing, matrix: Matrix = thing.transform.matrix): { box: Box; matrix: Matrix }[] {
  if (!thing.visible) return [];
  if (!(thing instanceof Clip)) return 'id' in thing && thing.id === id ? [{ box: thing.bounds(matrix), matrix }] : [];
  return thing.onShow.flatMap((child) => placesOf(id, child.thing, multiply(matrix, child.transform.matrix)));
}

test.each([
  ['say_sheep', '23 jasSheepSound', '72 jasSaidAnimal'],
  ['say_tiger', '23 jasTigerSound', '62 jasSaidAnimal'],
  ['say_black_rabbit', '23 jasRabbitSound', '71 jasSaidAnimal'],
  ['ok1', '23 jasOKSound', '62 jasOK'],
  ['gud_mrng'],
  ['Dsheep', '23 sheepSound', '33 jasDroppedAnim'],
  ['Dtiger', '20 tigerSound', '33 jasDroppedAnim'],
  ['drop_mouse', '33 jasDroppedAnim'],
])('%s is heard and calls back once, each time that she is sent there', (label, ...expected) => {
  const { notes, send, wait } = inClass();
  for (let time = 0; time < 2; time++) {
    send(label);
    wait(160);
    expect(notes.filter((note) => /jas|sheep|tiger/.test(note))).toEqual(expected);
    send('normal');
  }
});

test('after her no she turns to the teacher by herself', () => {
  const { notes, child, send, wait } = inClass();
  send('say_no');
  wait(41);
  expect(notes).toContain('6 jasNoSound');
  expect(child('jas2').currentLabel).toBe('look_teacher');
});

test.each([
  ['Dsheep', '_152', 'toy32', 23],
  ['Dtiger', '_156', 'toy31', 20],
  ['drop_mouse', '_155', 'toy33', 20],
])('%s: the animal is on its board just as it left her hand, and her arm keeps its length', (label, id, board, leaves) => {
  const { state, child, send, wait } = inClass();
  child('toy32').goTo('pig');
  child('toy31').goTo('all_animals');
  child('toy33', 't1').goTo('jasMouse');
  state.currentAnimal = child('toy31', 'tiger');
  state.currentAnimal.visible = false;
  child('toy33', 't1', 'mouse1').visible = false;
  send(label);
  const frames = Array.from({ length: 34 }, () => {
    wait(1);
    const jas = child('jas2');
    return { held: placesOf(id, jas), set: placesOf(id, child(board)), arm: placesOf('_143', jas, identity) };
  });
  expect(frames.map(({ held, set }) => [held.length, set.length])).toEqual(
    frames.map((_, frame) => (frame < leaves ? [1, 0] : [0, 1])),
  );
  const [before, after] = [frames[leaves - 1]?.held[0], frames[leaves]?.set[0]];
  for (const side of ['left', 'top', 'right', 'bottom'] as const) expect(before?.box[side]).toBeCloseTo(after?.box[side] ?? 0, 0);
  expect(Math.sign(before?.matrix[0] ?? 0)).toBe(Math.sign(after?.matrix[0] ?? 0));
  const lengths = frames.flatMap(({ arm }) => arm.map(({ matrix: [, , x, y] }) => Math.hypot(x, y)));
  expect(Math.max(...lengths)).toBeLessThan(1.1 * (lengths.at(-1) ?? 0));
});

test.each(['normal_testPaper', 'tense_testPaper', 'sobbing_testPaper'])('%s: the paper lies where it is tapped', (label) => {
  const { child, send, wait } = inClass();
  const area = child('hitPaperJ').bounds(child('hitPaperJ').transform.matrix);
  send(label);
  wait(10);
  const [paper] = placesOf('_119', child('jas2'));
  expect(paper?.box.left).toBeGreaterThan(area.left);
  expect(paper?.box.right).toBeLessThan(area.right);
  expect(paper?.box.top).toBeGreaterThan(area.top);
  expect(paper?.box.bottom).toBeLessThan(area.bottom);
});
