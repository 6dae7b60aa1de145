/*
 * Plays the giraffe's clips in the level and measures, tick by tick, where her hooves, her head
 * and her whole figure are. The scene is loaded once, before the tests. Two of them film the whole
 * episode afresh and compare each shot with the one before; the third only lowers her neck and
 * measures her muzzle.
 */
import { beforeAll, expect, test } from 'vitest';
import { parkedJeep } from '../../../../tests/parked-jeep.ts';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tools/player/seen.ts';
import { transformed } from '../../../library/index.ts';
import { giraffesCheek } from '../park/hand-over.ts';

beforeAll(() => loadScene('trip'));

/** Her episode as the rules play it: each label, and the ticks until the next. */
const episode = [
  ['come_in', 17],
  ['make_sound', 35],
  ['normal', 30],
  ['neck_down', 45],
  ['neck_up', 30],
  ['go_out', 108],
] as const;

/** Plays it in the level, and measures her on every tick. */
function film() {
  const { level, wait } = parkedJeep();
  const her = level.child('giraffe');
  // All labels go into one list of shots, so the first tick of a clip is also compared with the
  // last tick of the clip before.
  return episode.flatMap(([label, ticks]) => {
    her.goTo(label);
    // The walks are started inside their own named clips. From frame 1, 17 ticks lead to frame 18,
    // the last of her arrival, and 108 ticks to frame 109, the last of her leaving.
    if (label === 'come_in' || label === 'go_out') her.child(label === 'come_in' ? 'g1' : 'g11').playFrom(1);
    return Array.from({ length: ticks }, () => {
      wait(1);
      const hooves = findAll(her, 'giraffe_hoof').map(({ stageMatrix }) => ({
        ...transformed(stageMatrix, { x: 34, y: 20 }),
        isFlat: Math.abs(stageMatrix[1]) < 1e-6,
      }));
      return { hooves, head: boxOf(find(her, '_333')), whole: boxOf(her) };
    });
  });
}

test('she always stands on two hooves, which never slide, not in her turn and not from one clip to the next', () => {
  const shots = film();
  for (const [tick, { hooves }] of shots.entries()) {
    expect(hooves.filter(({ isFlat }) => isFlat).length, `tick ${tick}`).toBeGreaterThanOrEqual(2);
    for (const [leg, hoof] of hooves.entries()) {
      // Legs are matched by their position in the list of hooves, so that order must stay the same
      // from tick to tick. The first tick has no predecessor and is compared with itself.
      const before = shots[tick - 1]?.hooves[leg] ?? hoof;
      const moved = Math.hypot(hoof.x - before.x, hoof.y - before.y);
      // A hoof that is flat on both ticks counts as standing and may hardly move; a swinging one
      // may travel, but less than 40 a tick.
      expect(moved, `tick ${tick}, leg ${leg}`).toBeLessThan(hoof.isFlat && before.isFlat ? 0.01 : 40);
    }
  }
});

test('she comes from and goes beyond the edge, and her head passes under the link buttons without a jump', () => {
  const shots = film();
  expect(shots[0]?.head.right).toBeLessThan(12);
  expect(shots.at(-1)?.whole.right).toBeLessThan(0);
  for (const [tick, { head }] of shots.entries()) {
    expect(head.top, `tick ${tick}`).toBeGreaterThan(56);
    expect(Math.abs(head.top - (shots[tick - 1]?.head ?? head).top), `tick ${tick}`).toBeLessThan(16);
  }
});

test("her lowered muzzle is at Rilou's hand", () => {
  const { thing: level, wait } = playAlone('Level9');
  wait(1);
  level.child('giraffe').goTo('neck_down');
  // Her bow reaches its lowest pose at frame 15 of its clip, before the rubbing begins.
  wait(15);
  // the front edge of the muzzle in its picture
  const { x, y } = transformed(find(level.child('giraffe'), '_333').stageMatrix, { x: 14, y: 228 });
  expect(Math.hypot(x - giraffesCheek.x, y - giraffesCheek.y)).toBeLessThan(12);
});
