/*
 * Checks the poses of the hint hand without the game's rules running. Two tables pair labels of
 * the hand with the child clip that has to take the press there. For each scene the test builds
 * the level's symbol on a stage of its own, sends target and hand to their frames and asks how
 * many of 100 presses about the fingertip hit.
 */
import { expect, test } from 'vitest';
import { buildSymbol, type Clip } from '../src/stage/clip.ts';
import { Stage } from '../src/stage/stage.ts';
import { loadPictures, picturesIn } from '../tools/offscreen.ts';
import { hitsOf100 } from '../tools/player/sight.ts';
import { loadScene } from './play-alone.ts';

/** What takes the press that each label asks for, and the frame that it shows then, if that matters. */
type Targets = Record<string, string | readonly [name: string, frame: string | number]>;

/**
 * A bare name leaves the target on the frame that it has by then; a pair also sends it to a frame.
 */
const inClass: Targets = {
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

/**
 * The car is aimed at in two of its frames, 0 and 2, so each entry has to name its own.
 */
const onTrip: Targets = {
  click_car: ['car', 0],
  click_car1: ['car', 2],
  pick_mask: 'hitStuff',
  pick_fruit: 'hitStuff',
  clickFrog: 'hitFrog',
  jas1: 'hitJas',
  baby1: 'hitBaby',
  liam1: 'hitLiam',
  teacher1: 'hitTeacher',
  drop_baby3: 'hitBaby3',
  drop_baby1: 'hitBaby1',
  drop_jas3: 'hitJas3',
  drop_teacher3: 'hitTeacher3',
  drop_teacher1: 'hitTeacher1',
  click_monkey: ['monkey', 'normal_car'],
  pick_camera: 'hitJas3',
};

/** The three stand so near to one another that no more room is left for a finger. */
const sticks = /^stick/;

test.each([
  ['classroom', 'Level2', inClass],
  ['trip', 'Level9', onTrip],
] as const)('%s: seven of ten presses at the fingertip hit what the hand points at', async (scene, name, targets) => {
  await loadScene(scene);
  const stage = new Stage(await loadPictures(picturesIn(name)), { state: {}, setTree() {} });
  const level = buildSymbol(stage.world, name) as Clip;
  stage.root.add(level);
  stage.settle();
  const hand = level.find('hand') as Clip;
  const missed = Object.entries(targets).filter(([label, wanted]) => {
    const [child, frame] = typeof wanted === 'string' ? [wanted] : wanted;
    const target = level.find(child) as Clip;
    // Compared with undefined because frame 0 is a real frame: a plain truth test would leave the
    // car of click_car where it was.
    if (frame !== undefined) target.goTo(frame);
    hand.goTo(label);
    stage.settle();
    // A fixed spot in the drawing of hand1, taken to the stage after settling, so that it follows
    // the pose of the label.
    const fingertip = (hand.find('hand1') as Clip).toStage({ x: 38, y: -7.6 });
    // With 64 hits stickL passes and door1 is reported.
    return hitsOf100(target, fingertip) < (sticks.test(child) ? 58 : 70);
  });
  expect(missed).toEqual([]);
});
