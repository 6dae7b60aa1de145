import { beforeAll, describe, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tools/player/seen.ts';
import type { Clip } from '../../../stage/clip.ts';
import type { Box } from '../../../stage/transform.ts';
import { lips } from '../../shared/lips.ts';

beforeAll(() => loadScene('quizzes'));

const longestLine = 135;
const lines = ['give_intro', 'superb', 'correct', 'awesome', 'no', 'wrong'];
const labels = [...lines, 'ask_quest', 'laugh', 'clap'];

interface Child {
  name: string;
  clip: string;
  lines: string[];
  labels: string[];
  /** a label, what is said there, from which tick, and the question if it is in the second quiz */
  says: [label: string, voice: keyof typeof lips, start: number, quest?: string][];
  speaks(child: Clip): boolean;
  /** face and elbows */
  joints(child: Clip): ReturnType<typeof findAll>;
  /** more than a joint goes in a tick, and less than an elbow that flips to the other side */
  jump: number;
  /** what a caption stays above, and by how much */
  brows: [symbol: string, gap: number];
  /** every caption is seen for longer than this */
  captionTicks: number;
}

const lipsOpen =
  (speech: string, ...shut: string[]) =>
  (child: Clip) =>
    findAll(child, speech).some((lips) => findAll(lips, ...shut).length === 0);

const rilou: Child = {
  name: 'Rilou',
  clip: 'riloutest_petoddmanout_step2',
  lines: [...lines, 'common'],
  labels: [...labels, 'common', 'thumbs_up', 'normal'],
  says: [
    ['ask_quest', 'oddInPetSound', 11],
    ['ask_quest', 'quest5RilouSound', 11, 'quest5'],
    ['give_intro', 'foodRilouSound', 11],
    ['superb', 'superbHSound', 10],
    ['no', 'rilouNoSound', 5],
    ['wrong', 'wrongHSound', 6],
  ],
  speaks: lipsOpen('rilouSpeech', '_14', '_116'),
  joints: (child) => findAll(child, 'fsdfsd', '_341'),
  jump: 16,
  brows: ['_011_', 10],
  captionTicks: 30,
};

const liam: Child = {
  name: 'Liam',
  clip: 'test_li',
  lines: lines,
  labels: [...labels, 'normal'],
  says: [
    ['ask_quest', 'oddInFarmSound', 11],
    ['ask_quest', 'quest3LiamSound', 11, 'quest3'],
    ['ask_quest', 'quest4LiamSound', 11, 'quest4'],
    ['give_intro', 'productLiamSound', 11],
    ['correct', 'correctLSound', 12],
    ['no', 'noLiamSound', 5],
    ['wrong', 'wrongLSound', 12],
  ],
  speaks: lipsOpen('liamSpeech', '_198', 'liamSorryMouth'),
  joints: (child) => [find(child, '_197', '_221'), ...findAll(child, '_210', '_213', '_215', '_220')],
  jump: 25,
  brows: ['Symbol61', 0],
  captionTicks: 20,
};

const jas: Child = {
  name: 'Jas',
  clip: 'Jasmine_test_exp',
  lines: lines,
  labels: [...labels, 'normal'],
  says: [
    ['ask_quest', 'oddInWildSound', 22],
    ['ask_quest', 'quest3JasSound', 22, 'quest3'],
    ['give_intro', 'habitatJasSound', 22],
    ['superb', 'superbJSound', 19],
    ['correct', 'correctJSound', 19],
    ['awesome', 'awesomeJSound', 19],
    ['wrong', 'wrongJSound', 19],
    ['no', 'jasNoSound', 6],
  ],
  speaks: (child) => findAll(child, 'jasSpeech').some((lips) => findAll(lips, '_133', '_134', '_135').length > 0),
  joints: (child) => findAll(child, 'jface01copy', 'jlhand_1', 'zorvahand1', 'Symbol127_1'),
  jump: 15,
  brows: ['_408_', 10],
  captionTicks: 30,
};

/** What is seen and heard of a child on each tick at a label: in the second quiz if there is a question, else in the first. */
function watch<Seen>({ clip }: Child, label: string, see: (child: Clip) => Seen, currentQuest?: string) {
  const currentStep = { currentLabel: currentQuest ? 'Test2' : 'Test1', find: () => undefined };
  const { thing, notes, wait, begin } = playAlone(clip, () => ({ currentStep, currentQuest }));
  wait(1);
  thing.goTo(label);
  begin();
  const seen = Array.from({ length: longestLine }, () => {
    wait(1);
    return see(thing);
  });
  return { seen, notes };
}

describe.each([rilou, liam, jas])('$name', (child) => {
  test.each(child.says)('at %s the lips say all of %s from tick %i, and nothing else', (...[label, voice, start, quest]) => {
    const { seen, notes } = watch(child, label, child.speaks, quest);
    const heard = '.'.repeat(start) + lips[voice].replace(/\w/g, 'x');
    expect(notes).toContain(`${start} ${voice}`);
    expect(seen.map((open) => (open ? 'x' : '.')).join('')).toBe(heard.padEnd(longestLine, '.'));
  });

  test.each(child.labels)('at %s neither face nor elbows jump, also where a pass ends', (label) => {
    const { seen } = watch(child, label, (one) => child.joints(one).map(({ stageMatrix: [, , , , x, y] }) => ({ x, y })));
    const jumps = seen.flatMap((joints, tick) => {
      const before = seen[tick - 1] ?? joints;
      const steps = joints.map(({ x, y }, joint) => Math.hypot(x - (before[joint]?.x ?? 0), y - (before[joint]?.y ?? 0)));
      return Math.max(...steps) > child.jump ? `${tick}: ${steps.map(Math.round)}` : [];
    });
    expect(seen[0]).toHaveLength(3);
    expect(jumps).toEqual([]);
  });

  test.each([
    ['msg1', undefined],
    ['msg2', 'quest3'],
  ])('the bubble %s closes before the question is over', (bubble, currentQuest) => {
    const currentStep = { currentLabel: currentQuest ? 'Test2' : 'Test1' };
    const state: Record<string, unknown> = { currentStep, currentQuest };
    const { thing, wait } = playAlone(child.clip, () => state);
    state.currentChar = thing;
    wait(1);
    thing.goTo('ask_quest');
    thing.child(bubble).playFrom(1);
    const shown: number[] = [];
    for (; thing.currentLabel === 'ask_quest'; wait(1)) shown.push(thing.child(bubble).child('quest_text').alpha);
    expect([Math.max(...shown), Math.round(shown.at(-1) ?? 1)]).toEqual([1, 0]);
  });

  test.each(child.lines)('at %s the caption stays above the brows, and has gone at the end', (label) => {
    const [brows, gap] = child.brows;
    const { seen } = watch(child, label, (one) =>
      findAll(one, 'TESTTESTALL').map((caption) => boxOf(find(one, brows)).top - boxOf(caption).bottom),
    );
    expect(seen.flat().length).toBeGreaterThan(child.captionTicks);
    expect(Math.min(...seen.flat())).toBeGreaterThan(gap);
    expect(seen.at(-1)).toEqual([]);
  });
});

test.each([
  ['Liam', 'ask_quest', liam, 'liamEyesOpen', /^o{30,36}-{4}o{66,74}-{4}o+$/],
  ['Jas', 'ask_quest', jas, 'Symbol8copy2', /^o+-{4}o{70}-{4}o+$/],
  ['Jas', 'clap', jas, 'Symbol8copy2', /^o+-{4}o{70}-{4}o+$/],
])('%s at %s blinks for four ticks every three seconds, wherever the eyes turn', (_, label, child, openEye, rhythm) => {
  const { seen } = watch(child, label, (one) => (findAll(one, openEye).length > 0 ? 'o' : '-'));
  expect(seen.join('')).toMatch(rhythm);
});

test.each([
  ['Rilou', 'no', rilou, ['_14', '_16', '_41']],
  ['Rilou', 'wrong', rilou, ['_14', '_16', '_41']],
  ['Liam', 'no', liam, ['_198', '_200', '_204']],
  ['Liam', 'wrong', liam, ['_198', '_200', '_204']],
])('%s at %s smiles only when the word has been said', (_, label, child, smiles) => {
  const { seen } = watch(
    child,
    label,
    (one) => (child.speaks(one) ? 'x' : '') + (findAll(one, ...smiles).length > 0 ? ')' : '-'),
  );
  expect(seen.join('')).toMatch(/^[-x]+\)+$/);
});

test("Rilou's hands meet and part in every round of her clapping", () => {
  const { seen } = watch(rilou, 'clap', (her) => {
    const [near, far] = findAll(her, 'bpaw')
      .map(boxOf)
      .sort((one, other) => one.left - other.left) as [Box, Box];
    return near.right > (far.left + far.right) / 2 ? 'x' : near.right < far.left ? ' ' : '-';
  });
  expect(seen.join('').match(/x-* /g)).toHaveLength(12);
});

test("Jas's hands meet in every round of her clapping", () => {
  const { seen } = watch(jas, 'clap', (her) => {
    const [near, far] = findAll(her, 'Symbol126_1', 'Symbol126copy_1').map(({ stageMatrix }) => stageMatrix[4]);
    return Math.abs((near ?? 0) - (far ?? 0)) < 10 ? 'x' : ' ';
  });
  expect(seen.join('').match(/ x+ /g)).toHaveLength(12);
});

test.each(liam.labels)("at %s Liam's arms are not stretched", (label) => {
  const { seen } = watch(liam, label, (him) =>
    findAll(him, '_208', '_211', '_214', '_216').map(({ stageMatrix: [a, b, c, d] }) => Math.hypot(c, d) / Math.hypot(a, b)),
  );
  expect(Math.max(...seen.flat())).toBeLessThanOrEqual(1.08);
});

test.each(jas.labels)("at %s Jas's arms don't fold up", (label) => {
  const { seen } = watch(jas, label, (her) =>
    findAll(her, 'jlhand_1', 'zorvahand1', 'Symbol127_1').map(
      ({ stageMatrix: [a, b, c, d] }) => Math.hypot(c, d) / Math.hypot(a, b),
    ),
  );
  expect(seen[0]).toHaveLength(2);
  expect(seen.flatMap((forearms, tick) => (Math.min(...forearms) < 0.7 ? `${tick}: ${forearms}` : []))).toEqual([]);
});

test.each(jas.labels)("at %s Jas's mouth stays in her face", (label) => {
  const { seen } = watch(jas, label, (her) => {
    const [face, mouth] = [
      boxOf(find(her, 'jface01copy')),
      boxOf(find(her, 'jasSpeech', 'jasSorryMouth', 'j_lip_1', 'j_lip_diloge_1', 'j_lip_lough_1')),
    ];
    return Math.min(mouth.left - face.left, face.right - mouth.right, face.bottom - mouth.bottom);
  });
  expect(Math.min(...seen)).toBeGreaterThan(0);
});
