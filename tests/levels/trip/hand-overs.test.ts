/** What changes hands on the trip is in one place in every tick: never in two, and never in none. */
import { beforeAll, describe, expect, test } from 'vitest';
import { current, letters } from '../../../src/controller/rules/characters.ts';
import type { Letter } from '../../../src/library/state.ts';
import type { Clip } from '../../../src/stage/clip.ts';
import type { Thing } from '../../../src/stage/thing.ts';
import { multiply } from '../../../src/stage/transform.ts';
import { isOnScreen } from '../../../tools/player/eyes.ts';
import { pausing } from '../../../tools/player/habits.ts';
import { type PlayOptions, playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, findAll, seenIn, symbolOf } from '../../../tools/player/seen.ts';
import { seedFor } from './orders.ts';

beforeAll(() => Player.load());

/** The clips and pictures by which each thing is known. */
const things = {
  apples: ['apple1'],
  bananas: ['_416', 'monkey_banana_opened', 'monkey_banana_peeled', 'monkey_banana_bitten', 'monkey_banana_skin'],
  frog: ['fhead', '_455'],
  pad: ['Symbol147'],
  eagle: ['Eaglehead'],
  binoculars: ['_451', 'liamRaisedBinoculars', 'rilou_raised_binoculars'],
};

/** Who or what has a thing. The bag and a person are the same at each of their places. */
function holderOf(thing: Thing): string | undefined {
  // Climbs from the thing through its parents until a name tells the holder.
  const { instanceName: name, parent } = thing;
  // A thing inside a bubble is only pictured there, so it counts for nobody.
  if (/^bubble/.test(name)) return undefined;
  // A carried clip counts only while it is on screen. Otherwise it would be a second place for a
  // thing that still lies in the bag.
  if (/^(drag|D)/.test(name)) return isOnScreen(thing) ? 'pointer' : undefined;
  // The digit after baby, liam or teacher is looked at but not taken, so liam1 and liam3 both give
  // liam. The names in the second group must match whole and keep their digit, so frog and frog2
  // stay two holders.
  const holder = /^(baby|liam|teacher)(?=\d$)|^(bag|banana1|bg1|elephant1?|eagle1?|frog2?|monkey)$/.exec(name)?.[0];
  return holder ?? (parent ? holderOf(parent) : 'nobody');
}

test('apples, banana, frog, pad, eagle and binoculars change hands within one tick, and what is eaten stays eaten', () => {
  const child = Player.at(9, seedFor('elephant', 'monkey', 'frog', 'giraffe'));
  const ways: Record<string, string[]> = {};
  child.watch(() => {
    // Ticks with a close-up open are left out of the record.
    if (child.game.state.liamZoomScreen || child.game.state.rilouZoomScreen) return;
    for (const [name, symbols] of Object.entries(things)) {
      const seen = findAll(child.game.state.currentStep as Thing, ...symbols);
      // Sorted, so that the same holders give the same text in whatever order the pictures are
      // found. Things without a holder drop out.
      const holders = seen.flatMap((thing) => holderOf(thing) ?? []).sort();
      const way = ways[name] ?? [];
      // Only a change adds an entry, but a single tick is enough for one. An apple missing for one
      // tick between pointer and liam would put an extra bag between 'bag pointer' and 'bag liam'.
      // A thing not seen at the first tick starts with an empty entry, as the frog does.
      if (way.at(-1) !== holders.join(' ')) ways[name] = [...way, holders.join(' ')];
    }
  });
  playThrough(child);
  expect(ways).toEqual({
    apples: ['bag bag', 'bag pointer', 'bag liam', 'bag elephant', 'bag', 'pointer', 'baby', 'elephant1', ''],
    // two of the bunch stay
    bananas: ['bag bag bag', 'bag bag pointer', 'baby bag bag', 'bag bag banana1', 'bag bag monkey', 'bag bag'],
    // both come with the pond, and the pad goes with it
    frog: ['', 'bg1', 'frog', 'pointer', 'teacher', 'frog2', ''],
    pad: ['', 'bg1', 'frog', 'bg1', ''],
    eagle: ['', 'eagle', 'eagle1', 'eagle', ''],
    // with him to the elephants and back, lent to Rilou, and with him to the pond and back
    binoculars: ['liam', 'pointer', 'liam', 'pointer', 'liam', 'pointer', 'baby', 'liam', 'pointer', 'liam', 'pointer', 'liam'],
  });
});

/** Where the hands of somebody are seen. */
const handsOf = (person: Clip) =>
  seenIn(person).flatMap((thing) => {
    // Only a picture on a leading bone whose name ends in Hand stands for a hand.
    if (!thing.bone?.leads || !thing.bone.name.endsWith('Hand')) return [];
    // While one pose blends into another, the matrix drawn differs from the picture's own. It is
    // relative to the person, so it is multiplied by her stage matrix before the last two values
    // are read as a place.
    const blended = person.blendedPose?.get(thing)?.drawn;
    const [, , , , x, y] = blended ? multiply(person.stageMatrix, blended) : thing.stageMatrix;
    return { hand: thing.bone.name, x, y };
  });

test('whoever is put down beside an animal moves on from the pose in which she was carried', () => {
  const child = Player.at(9, seedFor('elephant', 'frog'));
  const carriers = ['Dbaby', 'Djas', 'Dteacher'].map((name) => child.find(name));
  // Where the hands were in the previous tick, for those who were being carried then.
  const carried = new Map<Letter, ReturnType<typeof handsOf>>();
  const putDown: string[] = [];
  child.watch(() => {
    const people = carriers.filter(isOnScreen).flatMap(seenIn);
    for (const letter of letters) {
      const before = carried.get(letter);
      // Each entry lives for one tick. A letter with an entry that isn't carried now has therefore
      // been put down in this very tick.
      carried.delete(letter);
      const inHand = people.find(({ instanceName }) => instanceName === letter);
      if (inHand) carried.set(letter, handsOf(inHand as Clip));
      if (inHand || !before) continue;
      const person = current(child.game.state, letter) as Clip;
      if (person.instanceName.endsWith('1')) continue; // back in the jeep
      // Hands are compared by name, and one that wasn't seen in the tick before can't jump. A hand
      // that goes from (100, 100) to (110, 110) has moved about 14 and passes; one that goes to
      // (120, 120) has moved about 28 and doesn't.
      const jumps = handsOf(person).some(({ hand, x, y }) =>
        before.some((one) => one.hand === hand && Math.hypot(x - one.x, y - one.y) > 20),
      );
      putDown.push(person.instanceName + (jumps ? ' jumps' : ''));
    }
  });
  playThrough(child, { until: () => child.game.state.isElephantDone && child.game.state.isFrogDone });
  expect(putDown).toEqual(['baby3', 'jas3', 'liam3', 'baby4', 'teacher3', 'jas4', 'liam4']);
});

const brightestFrame = 10;
const habits = [
  { when: 'in plain play', habit: (): PlayOptions => ({}) },
  { when: 'through a pause', habit: pausing },
];

describe.each(habits)('$when', ({ habit }) => {
  test.each([
    ['elephant', 'elephantmask', ['bag', 'pointer', 'teacher', 'bag']],
    ['giraffe', 'giraffe_mask', ['bag', 'pointer', 'teacher', 'bag']],
    // Jas's own camera and the one that the teacher has turned are other pictures
    ['elephant', 'Symbol154', ['', 'pointer', 'teacher', '', 'teacher', '']],
  ] as const)('at the %s, %s glides from the pointer to the teacher and goes on without a jump', (animal, symbol, holders) => {
    const child = Player.at(9, seedFor(animal));
    const way: { holder: string; matrix?: readonly number[] }[] = [];
    child.watch(() => {
      // Pictures without a holder, as in a bubble or in a hidden carried clip, are dropped here,
      // so an empty holder means that the thing is nowhere to be seen.
      const seen = findAll(child.game.state.currentStep as Thing, symbol).filter(holderOf);
      way.push({ holder: seen.map(holderOf).join(' '), matrix: seen[0]?.stageMatrix });
    });
    playThrough(child, { ...habit(child), until: () => child.game.state.isElephantDone || child.game.state.isGiraffeDone });
    // The first tick has nothing before it and so counts as a change, which puts the starting
    // holder at the head of the list.
    const changes = way.flatMap((now, tick) => (now.holder !== way[tick - 1]?.holder ? [{ before: way[tick - 1], now }] : []));
    expect(changes.map(({ now }) => now.holder)).toEqual(holders);
    // The start and the step to the pointer are skipped, as the thing may jump to the finger. The
    // rest must glide.
    for (const { before, now } of changes.slice(2)) {
      // A thing that appears or vanishes has no matrix on one side, so for Symbol154 only the step
      // from pointer to teacher is measured.
      if (!before?.matrix || !now.matrix) continue;
      const jumps = now.matrix.map((value, index) => Math.abs(value - (before.matrix?.[index] ?? 0)));
      // The first four values hold size and turn, the last two the place on the stage, hence the
      // separate limits.
      expect(Math.max(...jumps.slice(0, 4))).toBeLessThan(0.08);
      expect(Math.max(...jumps.slice(4))).toBeLessThan(2);
    }
  });

  test('each flash goes off at a camera that is raised', () => {
    const child = Player.at(9, seedFor('elephant', 'giraffe', 'monkey'));
    const flash = child.find('camera_flash');
    const flashing: string[] = [];
    child.watch(() => {
      // The record takes one entry for each tick at this frame, so the three entries expected
      // below also mean that each flash shows it for one tick.
      if (flash.currentFrame !== brightestFrame) return;
      const cameras = findAll(child.find('car'), 'cameraTurned', 'jasRaisedCamera', 'rilou_camera_turned');
      const atFlash = cameras.filter((camera) => {
        const { left, right, top, bottom } = boxOf(camera);
        return flash.x > left && flash.x < right && flash.y > top && flash.y < bottom;
      });
      // A flash away from every camera adds an empty text, and one over two cameras adds both
      // names, so either fails below.
      flashing.push(atFlash.map(symbolOf).join());
    });
    playThrough(child, { ...habit(child), until: () => child.game.state.isMonkeyDone });
    expect(flashing).toEqual(['cameraTurned', 'jasRaisedCamera', 'rilou_camera_turned']);
  });
});
