import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { Clip } from '../../../stage/clip.ts';
import type { Thing } from '../../../stage/thing.ts';
import { type Matrix, multiply } from '../../../stage/transform.ts';

beforeAll(() => loadScene('classroom'));

/** Liam on his cushion, with the three boards waiting for his animals. */
function onHisCushion() {
  const state: Record<string, Clip> = {};
  const { thing: room, ...playing } = playAlone('Level2', () => state);
  playing.wait(1);
  const liam = room.child('liam2') as Clip;
  const [wild, farm, wheel] = ['toy31', 'toy32', 'toy33'].map((name) => room.child(name)) as [Clip, Clip, Clip];
  wild.goTo('all_animals');
  farm.goTo('cow');
  const pets = wheel.child('t1') as Clip;
  pets.goTo('liamRabbit');
  for (const away of [wild.child('lion'), pets.child('rabbit1')]) away.visible = false;
  Object.assign(state, { currentStep: room, currentLiam: liam, currentAnimal: wild.child('lion') });
  return { ...playing, room, liam };
}

/** The pictures that a thing shows, each with its matrix on the stage. */
function seenIn(thing: Thing, matrix: Matrix = thing.transform.matrix): { id: unknown; matrix: Matrix; thing: Thing }[] {
  if (!thing.visible) return [];
  if (thing instanceof Clip) return thing.onShow.flatMap((on) => seenIn(on.thing, multiply(matrix, on.transform.matrix)));
  return 'id' in thing ? [{ id: thing.id, matrix, thing }] : [];
}
const find = (thing: Thing, ...ids: string[]) => seenIn(thing).filter(({ id }) => ids.includes(id as string));
const apart = (one?: Matrix, other?: Matrix) =>
  one && other ? Math.max(...one.map((value, index) => Math.abs(value - (other[index] ?? 0)) * (index < 4 ? 100 : 1))) : NaN;

test.each([
  ['say_pig', ['14 liamPigSound', '47 liamSaidAnimal'], 'say_pig'],
  ['say_lion', ['14 liamLionSound', '47 liamSaidAnimal'], 'say_lion'],
  ['say_rabbit', ['15 liamRabbitSound', '47 liamSaidAnimal'], 'say_rabbit'],
  ['ok1', ['15 liamOKSound', '47 liamOK'], 'ok1'],
  ['gud_mrng', [], 'gud_mrng'],
  ['no', ['26 actionDoneL'], 'no'],
  ['Dpig', ['26 pigSound', '31 liamDroppedAnim'], 'Dpig'],
  ['Dlion', ['22 lionSound', '31 liamDroppedAnim'], 'normal'],
  ['drop_rabbit', ['31 liamDroppedAnim'], 'normal'],
])('%s tells the story on once a visit: %j', (label, heard, endsAt) => {
  const { liam, notes, begin, wait } = onHisCushion();
  for (const visit of ['first', 'second']) {
    liam.goTo('look_teacher');
    begin();
    liam.goTo(label);
    wait(150);
    expect([notes.filter((note) => /liam|lion|pig|DoneL/.test(note)), liam.currentLabel], visit).toEqual([heard, endsAt]);
  }
});

test.each([
  ['Dpig', '_182', 'toy32', 26],
  ['Dlion', '_68pngcopy', 'toy31', 22],
  ['drop_rabbit', '_191', 'toy33', 22],
])('at %s the board takes the animal over where, when and as large as he lets go of it', (label, id, board, letsGo) => {
  const { room, liam, wait } = onHisCushion();
  liam.goTo(label);
  wait(letsGo);
  const [inHand] = find(liam, id);
  expect(find(room.child(board), id)).toEqual([]);
  wait(1);
  expect(find(liam, id)).toEqual([]);
  expect(apart(inHand?.matrix, find(room.child(board), id)[0]?.matrix)).toBeLessThan(0.3);
});

test('whatever he does, his head starts from its rest and never jumps, and his arms keep their length', () => {
  const { liam, wait } = onHisCushion();
  const face = () => find(liam, '_197', '_221')[0]?.matrix;
  const atRest = face();
  const faults = new Set<string>();
  for (const label of Object.keys(liam.symbol.labels).filter((one) => !['normal', 'blank'].includes(one))) {
    liam.goTo('blank');
    liam.goTo(label);
    let before = atRest;
    for (let tick = 0; tick < 80; tick++) {
      wait(1);
      const [fromX = 0, fromY = 0] = before?.slice(4) ?? [];
      before = face();
      const [x = NaN, y = NaN] = before?.slice(4) ?? [];
      if (!(Math.hypot(x - fromX, y - fromY) < (tick ? 26 : 3))) faults.add(`${label}: the head jumps at ${tick}`);
      for (const { matrix } of find(liam, '_208', '_211', '_214', '_216')) {
        const stretch = Math.hypot(matrix[2], matrix[3]) / Math.hypot(matrix[0], matrix[1]);
        if (stretch > 1.08) faults.add(`${label}: an arm is stretched to ${stretch.toFixed(1)}`);
      }
    }
  }
  expect([...faults]).toEqual([]);
});

test('in each mood he holds the test paper where a tap takes it', () => {
  const { room, liam, wait } = onHisCushion();
  const target = room.child('hitPaperL2');
  const { left, top, right, bottom } = target.bounds(target.transform.matrix);
  liam.goTo('normal_testPaper');
  for (const mood of ['normal', 'tense', 'sobbing']) {
    wait(12);
    expect(liam.currentLabel).toBe(`${mood}_testPaper`);
    const margins = find(liam, '_119').map(({ thing, matrix }) => {
      const paper = thing.bounds(matrix);
      return Math.min(paper.left - left, paper.top - top, right - paper.right, bottom - paper.bottom);
    });
    expect(margins[0]).toBeGreaterThan(0);
    liam.goTo(liam.currentFrame + 1);
  }
});
