/** Toy animals on their way from the child's finger into the train, and Rilou on hers to the front table. */
import { beforeAll, expect, test } from 'vitest';
import type { Thing } from '../../../src/stage/thing.ts';
import type { Box } from '../../../src/stage/transform.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, findAll } from '../../../tools/player/seen.ts';

beforeAll(() => Player.load());

/** Who is on the way while she is at a label, by a picture or clip, and how far in a tick. */
const ways: Record<string, readonly [symbol: string, farthest: number]> = {
  toy1: ['_64', 30],
  toy2: ['_66', 30],
  toy3: ['_67_1', 30],
  toy4: ['_68_1', 30],
  toy5: ['_69_1', 30],
  toy6: ['_70___png', 30],
  step_near: ['Babyface1_1', 50],
};
const middle = ({ left, right, top, bottom }: Box) => [(left + right) / 2, (top + bottom) / 2] as const;

test('each goes from the finger to its place without a jump, and is never there twice', () => {
  const child = new Player();
  const faults: string[] = [];
  const arrived = new Set<string>();
  let before: Box | undefined;
  child.watch(() => {
    const { currentStep, currentBaby } = child.game.state;
    const label = currentBaby?.currentLabel ?? '';
    const way = ways[label];
    if (!way) {
      before = undefined;
      return;
    }
    // her thought of it may still be closing
    const outsideBubbles = currentStep?.onShow.filter(({ instanceName }) => !instanceName.startsWith('bubble')) ?? [];
    const [now, ...others] = outsideBubbles.flatMap((thing) => findAll(thing, way[0])).map(boxOf);
    if (!now || others.length > 0) faults.push(`${label}: there ${others.length + (now ? 1 : 0)} times at ${child.ticks}`);
    else if (before) {
      const [[x, y], [oldX, oldY]] = [middle(now), middle(before)];
      const grows = now.height / before.height;
      if (Math.hypot(x - oldX, y - oldY) > way[1] || grows > 1.15 || grows < 0.85)
        faults.push(`${label}: jumps at ${child.ticks}: ${[x - oldX, y - oldY, grows].map((value) => value.toFixed(2))}`);
    }
    before = now;
    arrived.add(label);
  });
  playThrough(child);
  expect([faults, arrived.size]).toEqual([[], 7]);
});

test('given by touch, none flies across her face', () => {
  const child = new Player();
  // a finger is nowhere between two presses
  child.press = (point) => {
    child.stage.press(point);
    child.stage.release(point);
  };
  const over: string[] = [];
  const given = new Set<string>();
  child.watch(() => {
    const { currentStep, currentBaby } = child.game.state;
    const label = currentBaby?.currentLabel ?? '';
    const toy = label.startsWith('toy') ? child.find(`D${label}`) : undefined;
    if (!toy?.isInSight) return;
    given.add(label);
    const [face] = findAll(currentStep as Thing, 'Babyface1_1').map(boxOf);
    const { left, right, top } = boxOf(toy);
    if (!face) throw new Error('She has no face');
    const [nose] = middle(face);
    // her mouth is higher than the lowest fifth
    if (left < nose && right > nose && top < face.bottom - face.height / 5) over.push(`${label} at ${child.ticks}`);
  });
  playThrough(child);
  expect([over, given.size]).toEqual([[], 6]);
});
