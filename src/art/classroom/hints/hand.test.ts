/*
 * Builds the whole classroom level and sends its hint hand to each label in turn, to see whether
 * the thing that should take the press lies under the hand. The table pairs labels of the hand's
 * clip with names of children of the room, so renaming either side means changing it here too.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene } from '../../../../tests/play-alone.ts';
import { loadPictures, picturesIn } from '../../../../tools/offscreen.ts';
import { buildSymbol, type Clip } from '../../../stage/clip.ts';
import { Stage } from '../../../stage/stage.ts';

/** so far a child's finger may land from the hand's */
const SLACK = 12;

/** What takes the press that each label asks for. */
const targets = {
  drop_jas2: 'hitJas2',
  drop_baby2: 'hitBaby2',
  drop_liam2: 'hitLiam2',
  pick_turtle: 'hitPickTurtle',
  drop_turtle1: 'hitTurtle1',
  open_door1: 'door1',
  drop_teacher2: 'hitTeacher2',
  baby2: 'baby2',
  jas2: 'jas2',
  liam2: 'liam2',
  pick_toy12: 'toy12',
  drop_toy: 'hitToy',
  pick_toy11: 'toy11',
  pick_stickL: 'stickL',
  pick_stickT: 'stickT',
  pick_stickE: 'stickE',
  pickE: 'hitE',
  test_rilou: 'hitPaperH',
  test_jas: 'hitPaperJ',
  test_liam: 'hitPaperL',
  test_liam2: 'hitPaperL2',
  teacher2: 'teacher2',
};

beforeAll(() => loadScene('classroom'));

test('a press that just misses the fingertip still hits what the hand points at', async () => {
  const stage = new Stage(await loadPictures(picturesIn('Level2')), { state: {} });
  const room = buildSymbol(stage.world, 'Level2') as Clip;
  stage.root.add(room);
  stage.settle();
  const hand = room.find('hand') as Clip;
  const missed = Object.entries(targets).filter(([label, target]) => {
    hand.goTo(label);
    // The hand has to settle on its new page before hand1 is looked up and measured.
    stage.settle();
    const { x, y } = (hand.find('hand1') as Clip).toStage({ x: 38, y: -7.6 });
    // Four presses, 12 to the left, right, above and below the point; the point itself is not
    // tried.
    const presses = [-SLACK, SLACK].flatMap((off) => [
      { x: x + off, y },
      { x, y: y + off },
    ]);
    // A target that is not found counts as missed, and the failure then lists its label.
    return !presses.every((press) => room.find(target)?.isAt(press));
  });
  expect(missed).toEqual([]);
});
