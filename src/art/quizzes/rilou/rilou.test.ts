/*
 * Plays Rilou's clip by herself, sends her to a label and looks at her on each of 130 ticks. Every
 * test goes through film, which returns one observation per tick, and then checks the whole run:
 * lip timing, smooth movement, clapping, or the caption's place and end. The quizzes scene must be
 * loaded first, as the clips are fetched by name.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tests/seen.ts';
import type { Clip } from '../../../stage/clip.ts';
import type { Box } from '../../../stage/transform.ts';
import { voices } from '../../shared/voices.ts';

beforeAll(() => loadScene('quizzes'));

/** What is seen of Rilou on each tick after she is sent to a label, in the quiz with that question or else in the first. */
function film<Seen>(label: string, see: (rilou: Clip) => Seen, currentQuest = '') {
  // A given question selects babyTest2, an empty one babyTest1.
  const currentStep = { currentLabel: `babyTest${currentQuest ? 2 : 1}`, find() {} };
  const alone = playAlone('riloutest_petoddmanout_step2', () => ({ currentStep, currentQuest }));
  alone.wait(1);
  alone.thing.goTo(label);
  const seen: Seen[] = [];
  for (let tick = 0; tick < 130; tick++) {
    alone.wait(1);
    seen.push(see(alone.thing));
  }
  return seen;
}

const LINES = ['give_intro', 'superb', 'awesome', 'correct', 'no', 'common', 'wrong'];

test.each([
  ['ask_quest', '', 'oddInPetSound', 11],
  ['ask_quest', 'quest5', 'quest5RilouSound', 11],
  ['give_intro', '', 'foodRilouSound', 11],
  ['superb', '', 'superbHSound', 10],
  ['no', '', 'rilouNoSound', 5],
  ['wrong', '', 'wrongHSound', 6],
] as const)('at %s %s her lips open to %s from tick %i, and only once', (label, quest, voice, start) => {
  // Lips count as open on a tick when their clip holds no '_14'.
  const speaks = (rilou: Clip) => findAll(rilou, 'rilouSpeech').some((lips) => findAll(lips, '_14').length === 0);
  const open = film(label, speaks, quest).flatMap((isOpen, tick) => (isOpen ? tick : []));
  // Each character of the voice is one tick, and '.' is a closed mouth: '.a.b' from 10 gives [11,
  // 13]. Comparing all 130 ticks also catches a second speaking.
  expect(open).toEqual([...voices.rilouInQuiz[voice]].flatMap((shape, tick) => (shape === '.' ? [] : start + tick)));
});

/** Where her face and her elbows are. */
const joints = (rilou: Clip) => findAll(rilou, 'fsdfsd', '_341').map(({ stageMatrix: [, , , , x, y] }) => ({ x, y }));

test.each([...LINES, 'ask_quest', 'thumbs_up', 'normal', 'laugh', 'clap'])(
  'at %s nothing jumps, not at a seam either',
  (label) => {
    const seen = film(label, joints);
    // After slice(1), seen[tick] is the tick before now.
    const jumps = seen.slice(1).flatMap((now, tick) => {
      const steps = now.map(({ x, y }, joint) =>
        Math.hypot(x - (seen[tick]?.[joint]?.x ?? 0), y - (seen[tick]?.[joint]?.y ?? 0)),
      );
      return Math.max(...steps) > 16 ? `${tick + 1}: ${steps.map(Math.round)}` : [];
    });
    // With no joints found, Math.max() is -Infinity and no jump would ever be reported.
    expect(seen[0]).toHaveLength(3);
    expect(jumps).toEqual([]);
  },
);

test('her hands meet and part in every round of her clapping', () => {
  const touching = film('clap', (rilou) => {
    const [near, far] = findAll(rilou, 'bpaw')
      .map(boxOf)
      .sort((one, other) => one.left - other.left) as [Box, Box];
    return near.right > (far.left + far.right) / 2 ? 'x' : near.right < far.left ? ' ' : '-';
  });
  // A round counts only if an 'x' passes through any '-' to a gap.
  expect(touching.join('').match(/x-* /g)).toHaveLength(12);
});

test.each(LINES)('at %s her caption stays above her brows, and has gone when she ends', (label) => {
  const gaps = film(label, (rilou) =>
    findAll(rilou, 'TESTTESTALL').map((caption) => boxOf(find(rilou, '_011_')).top - boxOf(caption).bottom),
  );
  // Math.min of an empty list is Infinity, which would pass the next check.
  expect(gaps.flat().length).toBeGreaterThan(30);
  expect(Math.min(...gaps.flat())).toBeGreaterThan(10);
  expect(gaps.at(-1)).toEqual([]);
});
