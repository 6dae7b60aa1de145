/*
 * Checks that an animal passes from a child's hand to its board without a gap, a double or a
 * visible jump. A row puts the board in its state before the hand-over, sends the child its label
 * and samples both holders for 41 frames, so that the last place in the hand can be compared with
 * the first on the board. The clay turtle gets a similar check, by bounding boxes.
 */
import { beforeAll, expect, test } from 'vitest';
import { type Figure, inClass } from '../../../../tests/in-class.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tools/player/seen.ts';

beforeAll(() => loadScene('classroom'));

/** The clip that has the animals, its label before the hand-over, and the child that is hidden until then. */
type Board = [path: string[], label: string, hidden?: string];

const farm = (label: string): Board => [['toy32'], label];
const puzzle = (animal: string): Board => [['toy31'], 'all_animals', animal];
const wheel = (label: string, pet: string): Board => [['toy33', 't1'], label, pet];

test.each<[Figure, label: string, picture: string, letsGo: number, Board]>([
  ['liam2', 'Dpig', '_182', 26, farm('cow')],
  ['jas2', 'Dsheep', '_152', 23, farm('pig')],
  ['liam2', 'Dlion', '_68pngcopy', 22, puzzle('lion')],
  ['jas2', 'Dtiger', '_156', 20, puzzle('tiger')],
  ['baby2', 'Delephant', '_124', 24, puzzle('elephant')],
  ['liam2', 'drop_rabbit', '_191', 22, wheel('liamRabbit', 'rabbit1')],
  ['jas2', 'drop_mouse', '_155', 20, wheel('jasMouse', 'mouse1')],
  ['baby2', 'drop_dog', '_126', 24, wheel('babyParrot', 'dog1')],
])(
  '%s at %s: the board takes the animal over when, where and as large as it leaves the hand',
  (who, label, picture, letsGo, [path, before, hidden]) => {
    const { figure, child, state, send, wait } = inClass(who);
    const board = child(...path);
    board.goTo(before);
    // `Object.assign` returns the very child it changed, so this both hides the animal and makes
    // it the `currentAnimal` that the puzzle's hand-over turns visible again.
    if (hidden) state.currentAnimal = Object.assign(board.child(hidden), { visible: false });
    send(label);
    const places = (holder: typeof board) => findAll(holder, picture).map(({ stageMatrix }) => stageMatrix);
    const frames = Array.from({ length: 41 }, () => {
      const now = { held: places(figure), set: places(board) };
      wait(1);
      return now;
    });
    // `letsGo` is the first frame on the board: at 26, the hand has the picture in frames 0 to 25
    // and the board from 26 to 40. Passing this also ensures that there are two matrices to
    // compare below.
    expect(frames.map(({ held, set }) => [held.length, set.length])).toEqual(
      frames.map((_, frame) => (frame < letsGo ? [1, 0] : [0, 1])),
    );
    // scale and turn to a few thousandths, the place to half a pixel
    const [held = [], set = []] = [frames[letsGo - 1]?.held[0], frames[letsGo]?.set[0]];
    // The weight lets one limit serve both kinds of number: 0.5 / 200 = 0.0025 for the first four.
    // A missing number turns into NaN, which fails the comparison.
    const apart = held.map((value, index) => Math.abs(value - (set[index] ?? Number.NaN)) * (index < 4 ? 200 : 1));
    expect(Math.max(...apart)).toBeLessThan(0.5);
  },
);

test('the teacher sets the clay turtle down within a pixel of where the cupboard then shows it', () => {
  const { figure, child, send, wait } = inClass('teacher2');
  send('good');
  wait(31);
  // by its shell: on the cupboard it has a shadow too
  const [held, set] = [boxOf(find(figure, 'Bitmap5')), boxOf(find(child('turtle2'), 'Bitmap5'))];
  for (const side of ['left', 'top', 'right', 'bottom'] as const) expect(Math.abs(held[side] - set[side]), side).toBeLessThan(1);
});
