/** People and Vivo at home pass from one pose into the next. */
import { createCanvas } from '@napi-rs/canvas';
import { beforeAll, expect, test, vi } from 'vitest';
import type { Clip } from '../../../src/stage/clip.ts';
import { identity, type Point } from '../../../src/stage/transform.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { seenIn } from '../../../tools/player/seen.ts';

beforeAll(() => Player.load());

/** Where a character's head is drawn: on its way from another pose, that isn't where it stands. */
function headOf(character: Clip): Point | undefined {
  // Looks for the part whose bone leads and has a name that ends in "head".
  const head = seenIn(character).find(({ bone }) => bone?.leads && /head$/i.test(bone.name));
  if (!head) return undefined;
  const draw = vi.spyOn(head, 'draw').mockReturnValue();
  const context = createCanvas(1, 1).getContext('2d') as unknown as CanvasRenderingContext2D;
  character.draw({ context, tint: undefined }, character.stageMatrix, 1);
  // The matrix is the second argument, and its last two numbers are the position; if the head
  // wasn't drawn, identity stands in.
  const [, [, , , , x, y] = identity] = draw.mock.lastCall ?? [];
  // Without this the head would stay undrawn from the first tick on.
  draw.mockRestore();
  return { x, y };
}

test('no head jumps when somebody does something else', () => {
  const child = Player.at(1);
  const [jumps, headless, changing] = [[] as string[], new Set<string>(), new Set<string>()];
  for (const name of ['baby1', 'baby2', 'baby3', 'mom1', 'cat1', 'cat2', 'cat4', 'cat5']) {
    const character = child.find(name);
    // Each character has its own last tick, as its watcher closes over this variable.
    let last: { label?: string; head?: Point; step: number } = { step: 0 };
    child.watch(() => {
      const label = character.currentLabel;
      const head = character.isInSight ? headOf(character) : undefined;
      if (character.isInSight && !head) headless.add(`${name} at ${label}`);
      const step = head && last.head ? Math.hypot(head.x - last.head.x, head.y - last.head.y) : 0;
      if (head && last.head && label !== last.label) {
        changing.add(name);
        // A head may go on as fast as it was moving, and 2 more: after a step of 5, one of 7
        // passes and one of 7.5 is a jump.
        if (step > last.step + 2) jumps.push(`${name} from ${last.label} to ${label}: ${step.toFixed(1)}`);
      }
      last = { label, head, step };
    });
  }
  playThrough(child);
  expect(jumps).toEqual([]);
  // still on her way from the child's finger
  expect([...headless]).toEqual(['baby3 at step_near']);
  // All eight must have changed their pose in sight, or the empty list of jumps would prove
  // little.
  expect([...changing].sort()).toEqual(['baby1', 'baby2', 'baby3', 'cat1', 'cat2', 'cat4', 'cat5', 'mom1']);
});
