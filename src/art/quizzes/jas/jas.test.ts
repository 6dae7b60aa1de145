/*
 * Checks how Jas looks while she acts in the quizzes, by playing her clip alone and sampling it on
 * each tick. `ticksAt` jumps to a label and collects one reading per tick; the tests turn these
 * into strings or distances and compare them with a pattern or a limit.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tests/seen.ts';
import type { Clip } from '../../../stage/clip.ts';
import { voices } from '../../shared/voices.ts';

beforeAll(() => loadScene('quizzes'));

const TICKS = 135;

/** What is seen of Jas on each tick at a label: in the quiz of homes if there is a question, else in the odd one out. */
function ticksAt<Seen>(label: string, see: (jas: Clip) => Seen, currentQuest?: string): Seen[] {
  // The stub step has one of two labels, depending on whether a question is given, and finds
  // nothing when asked.
  const currentStep = { currentLabel: currentQuest ? 'jasTest2' : 'jasTest1', find: () => undefined };
  const { thing: jas, wait } = playAlone('Jasmine_test_exp', () => ({ currentStep, currentQuest }));
  wait(1);
  jas.goTo(label);
  return Array.from({ length: TICKS }, () => {
    wait(1);
    return see(jas);
  });
}

const LINES = ['give_intro', 'superb', 'correct', 'awesome', 'no', 'wrong'];
const LABELS = [...LINES, 'ask_quest', 'laugh', 'clap'];

test.each([
  ['ask_quest', 'oddInWildSound', 22, undefined],
  ['ask_quest', 'quest3JasSound', 22, 'quest3'],
  ['give_intro', 'habitatJasSound', 22, undefined],
  ['superb', 'superbJSound', 19, undefined],
  ['correct', 'correctJSound', 19, undefined],
  ['awesome', 'awesomeJSound', 19, undefined],
  ['wrong', 'wrongJSound', 19, undefined],
  ['no', 'jasNoSound', 6, undefined],
] as const)('at %s her lips say all of %s from tick %i, and nothing else', (label, voice, start, quest) => {
  // A tick counts as speech if a `jasSpeech` mouth is there without the picture `_130`. With no
  // such mouth at all it counts as silence.
  const lips = (jas: Clip) => (findAll(jas, 'jasSpeech').some((mouth) => findAll(mouth, '_130').length === 0) ? 'x' : '.');
  // Every letter of the voice's track becomes x and its dots stay, so `.ha` turns into `.xx`. Only
  // the timing is compared, not the shape of the mouth.
  const heard = '.'.repeat(start) + voices.jasInQuiz[voice].replace(/\w/g, 'x');
  expect(ticksAt(label, lips, quest).join('')).toBe(heard.padEnd(TICKS, '.'));
});

/** More than an elbow goes in a tick as she leaps, and less than one that flips to the other side. */
const JUMP = 15;

test.each(LABELS)('at %s her mouth stays in her face, and neither face nor elbows jump', (label) => {
  const seen = ticksAt(label, (jas) => {
    const face = find(jas, 'jface01copy');
    const [around, mouth] = [boxOf(face), boxOf(find(jas, '_130', '_133', '_134', '_135'))];
    // The smallest of the three margins must be positive, so the mouth may not cross the left,
    // right or lower edge of the face.
    expect(Math.min(mouth.left - around.left, around.right - mouth.right, around.bottom - mouth.bottom)).toBeGreaterThan(0);
    return [face, ...findAll(jas, 'jlhand_1', 'zorvahand1', 'Symbol127_1')].flatMap(({ stageMatrix }) => stageMatrix.slice(4));
  });
  // Each coordinate is compared with the same one a tick earlier. The first tick has none before
  // it and counts as no step.
  const steps = seen.flatMap((places, tick) => places.map((at, index) => Math.abs(at - (seen[tick - 1]?.[index] ?? at))));
  // Face and two elbows with x and y make six numbers; a forearm that was not found would
  // otherwise go unnoticed.
  expect(seen[0]).toHaveLength(6);
  expect(Math.max(...steps)).toBeLessThan(JUMP);
});

test.each(LINES)('at %s her caption keeps above her brows, also when she jumps', (label) => {
  const gaps = ticksAt(label, (jas) =>
    findAll(jas, 'TESTTESTALL').map((caption) => boxOf(find(jas, '_408_')).top - boxOf(caption).bottom),
  ).flat();
  // Ticks without a caption add nothing to the list. Without this line an empty list would pass,
  // since its minimum is Infinity.
  expect(gaps.length).toBeGreaterThan(30);
  expect(Math.min(...gaps)).toBeGreaterThan(10);
});

test('her hands meet in every round of her clapping', () => {
  const gaps = ticksAt('clap', (jas) => {
    const [near, far] = findAll(jas, 'Symbol126_1', 'Symbol126copy_1').map(({ stageMatrix }) => stageMatrix[4]);
    return Math.abs((near ?? 0) - (far ?? 0)) < 10 ? 'x' : ' ';
  });
  // A round counts only with a space on both sides, so a meeting cut off by the start or end is
  // left out. Twelve rounds of eleven frames take 132 of the 135 ticks.
  expect(gaps.join('').match(/ x+ /g)).toHaveLength(12);
});

test.each(['ask_quest', 'clap'])('at %s she blinks for four ticks every three seconds, wherever she looks', (label) => {
  const lids = ticksAt(label, (jas) => (findAll(jas, 'Symbol8copy2').length > 0 ? 'o' : '-'));
  // Exactly two blinks must fall within the ticks, 70 open ones apart, and the first and last tick
  // must show open eyes.
  expect(lids.join('')).toMatch(/^o+-{4}o{70}-{4}o+$/);
});
