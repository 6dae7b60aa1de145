/** The toy animals on their way from the child's finger into the train. */
import { beforeAll, expect, test } from 'vitest';
import type { Thing } from '../../../src/stage/thing.ts';
import type { Box } from '../../../src/stage/transform.ts';
import { playThrough } from '../../player/play-through.ts';
import { Player } from '../../player/player.ts';
import { boxOf, findAll } from '../../seen.ts';

beforeAll(() => Player.load());

const pictures = ['_64', '_66', '_67_1', '_68_1', '_69_1', '_70___png'];
const middle = ({ left, right, top, bottom }: Box) => [(left + right) / 2, (top + bottom) / 2] as const;

test('each goes from the finger to her hand and into its wagon without a jump, and is never there twice', () => {
  const child = new Player();
  const faults: string[] = [];
  const seated = new Set<string>();
  let before: Box | undefined;
  child.watch(() => {
    const { currentStep, currentBaby } = child.game.state;
    const [, toy] = /^toy(\d)$/.exec(currentBaby?.currentLabel ?? '') ?? [];
    if (!toy) {
      before = undefined;
      return;
    }
    const [now, ...others] = findAll(currentStep as Thing, pictures[Number(toy) - 1] as string).map(boxOf);
    if (!now || others.length > 0) faults.push(`toy${toy} is there ${others.length + (now ? 1 : 0)} times at ${child.ticks}`);
    else if (before) {
      const [[x, y], [oldX, oldY]] = [middle(now), middle(before)];
      const grows = now.height / before.height;
      if (Math.hypot(x - oldX, y - oldY) > 30 || grows > 1.15 || grows < 0.85)
        faults.push(`toy${toy} jumps at ${child.ticks}: ${[x - oldX, y - oldY, grows].map((value) => value.toFixed(2))}`);
    }
    before = now;
    seated.add(toy);
  });
  playThrough(child);
  expect([faults, seated.size]).toEqual([[], 6]);
});
