/*
 * Plays Jas in the classroom and checks what is heard and seen of her, frame by frame. Usually
 * `inClass` supplies the figure: `send` takes her to a label, `wait` lets time pass, and `notes`
 * holds the calls that followed, each with its frame. The test of Rilou's face builds `Level2` on
 * a stage instead, as it needs both children.
 */
import { beforeAll, expect, test } from 'vitest';
import { inClass } from '../../../../tests/in-class.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { loadPictures, picturesIn } from '../../../../tools/offscreen.ts';
import { find, findAll, pointsOn } from '../../../../tools/player/seen.ts';
import { buildSymbol, type Clip } from '../../../stage/clip.ts';
import { Stage } from '../../../stage/stage.ts';

beforeAll(() => loadScene('classroom'));

// The numbers follow the clips: `say_sheep` has 73 frames, so its ending falls on frame 72. The
// good morning has no cue of its own to note.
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
  const { notes, send, wait } = inClass('jas2');
  for (let time = 0; time < 2; time++) {
    send(label);
    // Longer than two rounds of the longest clip, 146 frames, so a clip that looped would show up
    // as a second call.
    wait(160);
    expect(notes).toEqual(expected);
  }
});

test('after her no she turns to the teacher by herself', () => {
  const { notes, figure, send, wait } = inClass('jas2');
  send('say_no');
  wait(40);
  expect(notes).toContain('6 jasNoSound');
  expect(figure.currentLabel).toBe('look_teacher');
});

test.each(['Dsheep', 'Dtiger', 'drop_mouse'])('%s: her arm keeps its length as she reaches for the board', (label) => {
  const { figure, send, wait } = inClass('jas2');
  send(label);
  const lengths: number[] = [];
  // The length of the matrix's second axis grows when the forearm is stretched. The last sample,
  // with her hand back in her lap, is the measure for the others.
  for (let frame = 0; frame < 34; frame++, wait(1)) lengths.push(Math.hypot(...find(figure, '_143').stageMatrix.slice(2, 4)));
  expect(Math.max(...lengths)).toBeLessThan(1.1 * (lengths.at(-1) ?? 0));
});

test("whatever she does with her arms, she keeps clear of Rilou's face", async () => {
  // Whatever a script calls on this game is a function that does nothing.
  const stage = new Stage(await loadPictures(picturesIn('Level2'), 400), new Proxy({}, { get: () => () => {} }));
  const level = buildSymbol(stage.world, 'Level2') as Clip;
  stage.root.add(level);
  stage.settle();
  const [jas, rilou] = [level.child('jas2'), level.child('baby2')];
  rilou.goTo('normal');
  stage.tick();
  const face = pointsOn(find(rilou, 'fsdfsd'));
  for (const label of ['Dsheep', 'Dtiger', 'drop_mouse', 'raise_hand', 'hurray']) {
    jas.goTo(label);
    for (let frame = 0; frame < 20; frame++) {
      stage.tick();
      expect(face.filter((point) => jas.isAt(point)).length / face.length, label).toBeLessThan(0.04);
    }
  }
});

test("her blinks are short, and keep their own time through her body's loop", () => {
  const { figure, send, wait } = inClass('jas2');
  send('look_teacher');
  const blinking: number[] = [];
  for (let tick = 0; tick < 130; tick++, wait(1)) if (findAll(figure, 'Symbol8copy2').length === 0) blinking.push(tick);
  // The blinks start 74 ticks apart, which is no multiple of her 23 frames of breathing.
  expect(blinking).toEqual([44, 45, 46, 47, 118, 119, 120, 121]);
});
