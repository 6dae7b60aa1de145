/*
 * Plays Liam's quiz clip on its own and checks, tick by tick, what is drawn of him. The tests
 * share one helper, which lets him settle for two ticks, sends him to a label and collects
 * whatever the test asks to see. From these rows they check that his lips keep to the voice, his
 * joints move smoothly, his caption stays clear of his eyes and his blinks are brief.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tests/seen.ts';
import type { Clip } from '../../../stage/clip.ts';
import { voices } from '../../shared/voices.ts';

beforeAll(() => loadScene('quizzes'));

/** Sends Liam to a label, and tells what is seen of him on each tick from then on. */
function watch<Seen>(label: string, ticks: number, see: (liam: Clip) => Seen, currentQuest?: string) {
  const currentStep = { currentLabel: currentQuest ? 'liamTest2' : 'liamTest1', find: () => undefined };
  const { thing: liam, notes, wait, begin } = playAlone('test_li', () => ({ currentStep, currentQuest }));
  wait(2);
  liam.goTo(label);
  begin();
  const seen = Array.from({ length: ticks }, () => {
    wait(1);
    return see(liam);
  });
  return { seen, notes };
}

test.each([
  ['ask_quest', 135, undefined, 'oddInFarmSound'],
  ['ask_quest', 135, 'quest3', 'quest3LiamSound'],
  ['ask_quest', 135, 'quest4', 'quest4LiamSound'],
  ['give_intro', 100, undefined, 'productLiamSound'],
  ['correct', 25, undefined, 'correctLSound'],
  ['no', 31, undefined, 'noLiamSound'],
  ['wrong', 41, undefined, 'wrongLSound'],
] as const)('at %s (%i ticks, %s) his lips follow %s, once, and then rest', (label, ticks, quest, voice) => {
  const { seen, notes } = watch(label, ticks, (liam) => (findAll(liam, '_198').length > 0 ? '.' : 'x'), quest);
  // A note begins with its tick, which parseInt reads, and ends with the name of the voice.
  const heardFrom = Number.parseInt(notes.find((note) => note.endsWith(voice)) ?? '', 10);
  // Only open or shut counts here, so a line such as '.ha.' becomes '.xx.'. Padding with rests to
  // the full length makes a second round of the voice fail.
  const line = voices.liamInQuiz[voice].replace(/[^.]/g, 'x');
  expect(seen.join('')).toBe(`${'.'.repeat(heardFrom)}${line}`.padEnd(ticks, '.'));
});

/** An elbow that flips to the other side goes further than this in a tick. */
const UPPER_ARM = 25;

const LABELS = ['ask_quest', 'give_intro', 'superb', 'correct', 'awesome', 'no', 'wrong', 'laugh', 'clap'];

test.each(LABELS)('at %s neither his head nor an elbow jumps, also where a pass ends, and no arm is stretched', (label) => {
  const { seen } = watch(label, 135, (liam) => ({
    joints: [find(liam, '_197', '_221'), ...findAll(liam, '_206', '_210', '_213', '_215', '_220')].map((one) => one.stageMatrix),
    upperArms: findAll(liam, '_208', '_211', '_214', '_216').map((one) => one.stageMatrix),
  }));
  const faults = seen.flatMap(({ joints, upperArms }, tick) => {
    // The first tick has none before it and is compared with itself, a step of 0.
    const before = seen[tick - 1]?.joints ?? joints;
    const steps = joints.map(([, , , , x, y], index) => Math.hypot(x - (before[index]?.[4] ?? 0), y - (before[index]?.[5] ?? 0)));
    const stretches = upperArms.map(([a, b, c, d]) => Math.hypot(c, d) / Math.hypot(a, b));
    return Math.max(...steps) > UPPER_ARM || Math.max(...stretches) > 1.08 ? `${tick}: ${steps}; ${stretches}` : [];
  });
  expect(faults).toEqual([]);
});

test.each(['give_intro', 'superb', 'correct', 'awesome', 'no', 'wrong'])('at %s his caption leaves his eyes free', (label) => {
  const { seen } = watch(label, 95, (liam) =>
    findAll(liam, 'TESTTESTALL').map((caption) => boxOf(find(liam, 'Symbol61copy')).top - boxOf(caption).bottom),
  );
  // Without this check a caption that never showed would pass, since the least of no numbers is
  // Infinity.
  expect(seen.flat().length).toBeGreaterThan(20);
  expect(Math.min(...seen.flat())).toBeGreaterThan(0);
});

test('however his eyes turn while he asks, he blinks briefly every three seconds', () => {
  const { seen } = watch('ask_quest', 130, (liam) => (findAll(liam, '_361').length > 0 ? 'o' : '-'));
  // One sign for each tick: two blinks of exactly 4 ticks, with 66 to 74 open ones between them.
  expect(seen.join('')).toMatch(/^o{30,36}-{4}o{66,74}-{4}o+$/);
});
