/*
 * Plays Liam in the classroom and checks his calls, his body, his blinks and the order of his test
 * paper pages. Each test takes `liam2` from `inClass`, puts him at a label and samples him as the
 * ticks go by. The scene has to be loaded before the first of them.
 */
import { beforeAll, expect, test } from 'vitest';
import { inClass } from '../../../../tests/in-class.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { find, findAll, seenIn } from '../../../../tools/player/seen.ts';

beforeAll(() => loadScene('classroom'));

// Each row gives the label, the calls with their frames, and the label at which he ends up.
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
  const { figure: liam, notes, send, wait } = inClass('liam2');
  for (const visit of ['first', 'second']) {
    send(label);
    wait(150);
    // Calls whose names don't match the pattern are left out of the comparison.
    expect([notes.filter((note) => /liam|lion|pig|DoneL/.test(note)), liam.currentLabel], visit).toEqual([heard, endsAt]);
  }
});

test('whatever he does, he has the bones to blend with, his head never jumps, and his arms keep their length', () => {
  const { figure: liam, wait } = inClass('liam2');
  const face = () => find(liam, '_197', '_221').stageMatrix;
  const bones = () => seenIn(liam).flatMap(({ bone }) => (bone?.leads ? bone.name : []));
  const atRest = bones();
  // A fixed count, since an empty list would let the check for missing bones pass unnoticed.
  expect(atRest).toHaveLength(10);
  const faults = new Set<string>();
  for (const label of Object.keys(liam.symbol.labels).filter((one) => !['normal', 'blank'].includes(one))) {
    // By way of `blank`, each label is entered from the same place, whichever came before.
    liam.goTo('blank');
    liam.goTo(label);
    wait(1);
    let before = face();
    for (let tick = 0; tick < 80; tick++) {
      wait(1);
      const [, , , , fromX, fromY] = before;
      before = face();
      const [, , , , x, y] = before;
      // Put as "not less than", this also catches a distance that is not a number.
      if (!(Math.hypot(x - fromX, y - fromY) < 26)) faults.add(`${label}: the head jumps at ${tick}`);
      for (const bone of atRest) if (!bones().includes(bone)) faults.add(`${label}: ${bone} is missing`);
      for (const { stageMatrix: matrix } of findAll(liam, '_208', '_211', '_214', '_216')) {
        // Length against width, so an even scaling cancels out: 0.55 to 0.5 gives 1.1, which
        // passes for `raise_hand` alone.
        const stretch = Math.hypot(matrix[2], matrix[3]) / Math.hypot(matrix[0], matrix[1]);
        if (stretch > (label === 'raise_hand' ? 1.2 : 1.08)) faults.add(`${label}: an arm is stretched to ${stretch.toFixed(1)}`);
      }
    }
  }
  // Collected in a set, so one failure lists the different faults of all labels together.
  expect([...faults]).toEqual([]);
});

test.each(['normal', 'look_teacher', 'look_jas', 'watch', 'sobbing', 'raise_hand', 'think', 'clap'])(
  'at %s he blinks briefly every three seconds or so, however short the loop of his body',
  (label) => {
    const { figure: liam, send, wait } = inClass('liam2');
    send(label);
    let lids = '';
    for (let tick = 0; tick < 240; tick++) {
      lids += findAll(liam, 'liamEyesOpen').length > 0 ? 'o' : '-';
      wait(1);
    }
    // Exactly three blinks of four ticks fit. With 33 open ticks first and 70 between blinks, the
    // third ends after 185, which leaves 55 open.
    expect(lids).toMatch(/^o{30,36}(-{4}o{56,80}){2}-{4}o+$/);
  },
);

test('with the test paper his moods follow one another, frame by frame', () => {
  const { figure: liam, send } = inClass('liam2');
  send('normal_testPaper');
  for (const mood of ['tense', 'sobbing']) {
    // One frame on must be the next mood, so these pages have to stay neighbours in this order.
    liam.goTo(liam.currentFrame + 1);
    expect(liam.currentLabel).toBe(`${mood}_testPaper`);
  }
});
