/** The three pairs of quizzes, from the classroom and back, as children play them. */
import { beforeAll, expect, test } from 'vitest';
import type { LevelNumber } from '../../../src/controller/context.ts';
import { createRandom } from '../../../src/controller/random.ts';
import type { Clip } from '../../../src/stage/clip.ts';
import { accountOf } from '../../../tools/player/account.ts';
import { isAsked, questionsOn, quizGuide, sortCards } from '../../../tools/player/guides/quizzes.ts';
import { distracted, listenToLines, pause, pressingAnywhere } from '../../../tools/player/habits.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { wordsOn } from '../../../tools/player/seen.ts';

beforeAll(() => Player.load());

const pairs = [
  [3, 4],
  [5, 6],
  [7, 8],
] as const;
/**
 * Gives a function without parameters, as until needs one that it can ask again and again.
 */
const isBack = (child: Player) => () => child.level.scene === 'classroom';
/**
 * The guide's choices come from a seeded random source, so a run with the same seed errs at the
 * same places.
 */
const erring = (seed: number) => ({ quizzes: quizGuide(createRandom(seed)) });
const loops = (child: Player) => child.page.loops.map(({ id }) => id);

test('the child sees and hears what the account says', async () => {
  // Each pair is played from its first level until the classroom is back, so one account covers
  // two quizzes.
  const accounts = pairs.map(([level]) => {
    const child = Player.at(level);
    return accountOf(child, { guides: erring(level), until: isBack(child) });
  });
  // The comparison with the file is asynchronous. Without the await the test could end before it
  // has failed.
  await expect(accounts.join('\n\n')).toMatchFileSnapshot('account.txt');
});

/** What happened on one quiz level. */
interface Visit {
  level: LevelNumber;
  music: string;
  /** the child's labels in turn, but for "normal" */
  labels: string[];
  questions: string[];
  mistakes: number;
  scores: string[];
}

/** From now on each quiz is written down, and what a carried card shows is held against the one that was pressed. */
function invigilate(child: Player) {
  const { state } = child.game;
  const visits: Visit[] = [];
  // Step and label are those of the tick before, and pressed is the name on the card chosen last.
  let [step, label, pressed]: [Clip?, string?, string?] = [];
  child.watch(() => {
    if (child.level.scene !== 'quizzes') return;
    // A new step means that another quiz has begun. Its visit has to be pushed before the lines
    // below write into the last one.
    if (step !== state.currentStep) {
      const music = `${state.music?.id} at ${state.music?.playing.volume}`;
      visits.push({ level: state.currentLevel, music, labels: [], questions: [], mistakes: 0, scores: [] });
    }
    const visit = visits.at(-1) as Visit;
    const [now = '', score = ''] = [state.currentChar?.currentLabel, wordsOn(child.find('mark'))];
    // A label is noted only on the tick it changes. The same one can be noted twice if "normal"
    // came in between, because label remembers that too.
    if (now !== label && now !== 'normal') visit.labels.push(now);
    if (now !== label && now === 'ask_quest') visit.questions.push(state.currentQuest);
    // Only changes are kept, so a quiz without a mistake has the single score 50/50.
    if (score !== visit.scores.at(-1)) visit.scores.push(score);
    [step, label] = [state.currentStep, now];
  });
  return {
    visits,
    onBegin(card: string) {
      if (child.level.scene !== 'quizzes') return;
      // The name is read before the press, while the tile still lies there, and afterPress holds
      // the carried clip against it.
      pressed = wordsOn(child.find(card));
      if (card !== sortCards(child).right) (visits.at(-1) as Visit).mistakes++;
    },
    afterPress() {
      if (child.level.scene === 'quizzes' && child.carries) expect(wordsOn(child.find(child.carries))).toBe(pressed);
    },
  };
}

const kinds: Readonly<Record<string, string>> = { give_intro: 'I', ask_quest: 'Q', clap: 'C', laugh: 'L' };
const isReply = (label: string) => ['no', 'wrong', 'common'].includes(label);
/**
 * Any label that is neither a reply to a mistake nor listed in kinds counts as praise, so a new
 * label would be taken for praise, too.
 */
const isPraise = (label: string) => !isReply(label) && !kinds[label];

test.each([
  ['mouse', 1],
  ['mouse', 2],
  ['touch', 3],
  ['touch', 4],
])('a day in class by %s with right and wrong answers, %i', (pointer, seed) => {
  const child = Player.at(2, seed);
  child.page.isMobile = pointer === 'touch';
  const { visits, ...watching } = invigilate(child);
  const { faults } = listenToLines(child);
  playThrough(child, { guides: erring(seed), ...watching });

  expect(visits.map(({ level }) => level)).toEqual([5, 6, 7, 8, 3, 4]);
  for (const { level, music, labels, questions, mistakes, scores } of visits) {
    const cost = level % 2 ? 10 : 2;
    // Each question is Q, an x for each mistake, one praise P, and then a clap or laugh; the last
    // one ends with a clap. With a single question the group is repeated 0 times and Qx*PC
    // remains. Even levels start with the intro.
    const course = `^${level % 2 ? '' : 'I'}(Qx*P[CL]){${questionsOn(level) - 1}}Qx*PC$`;
    expect(music).toBe('ingameSound21 at 1');
    expect(labels.map((label) => kinds[label] ?? (isReply(label) ? 'x' : 'P')).join('')).toMatch(new RegExp(course));
    expect(labels.filter(isReply)).toHaveLength(mistakes);
    // Three mistakes at 2 points give 50, 48, 46 and 44. The number of steps is capped, so at 10
    // points the list ends with 0/50 after five mistakes, however many follow.
    expect(scores).toEqual(Array.from({ length: Math.min(mistakes, 50 / cost) + 1 }, (_, lost) => `${50 - lost * cost}/50`));
    expect(new Set(questions).size).toBe(questions.length);
    // nothing comes again before the others have come
    for (const said of [labels.filter(isReply).slice(0, 2), labels.filter(isPraise).slice(0, 3)])
      expect(new Set(said).size).toBe(said.length);
  }
  // Makes sure that the seed really errs more than once in some quiz, or the checks on replies
  // would prove nothing.
  expect(visits.some(({ mistakes }) => mistakes > 1)).toBe(true);
  expect([faults, loops(child), child.game.state.music?.playing.volume]).toEqual([[], ['ingameSound2'], 1]);
});

test.each(pairs)('double taps, calls and a phone turned upright cost nothing on levels %i and %i', (level, next) => {
  for (const isMobile of [false, true]) {
    const child = Player.at(level);
    child.page.isMobile = isMobile;
    const { visits } = invigilate(child);
    // The play must take exactly one entry for each question, one on the first level and the rest
    // on the next, so the disturbances add none.
    expect(playThrough(child, { ...distracted(child, 20), until: isBack(child) })).toHaveLength(1 + questionsOn(next));
    expect(visits.map(({ scores }) => scores)).toEqual([['50/50'], ['50/50']]);
  }
});

test.each(pairs)('presses anywhere and at any time do no harm on levels %i and %i', (level, next) => {
  for (const isMobile of [false, true]) {
    const child = Player.at(level, level);
    child.page.isMobile = isMobile;
    const { visits } = invigilate(child);
    playThrough(child, { ...pressingAnywhere(child, level), until: isBack(child) });
    // One praise for each question shows that wild presses neither skip a question nor answer one
    // twice.
    expect(visits.map(({ labels }) => labels.filter(isPraise).length)).toEqual([1, questionsOn(next)]);
    expect(loops(child)).toEqual(['ingameSound2']);
  }
});

test.each([4, 6, 8] as const)('who takes two cards after a wrong answer and a pause loses none on level %i', (level) => {
  const child = Player.at(level);
  playThrough(child, { until: () => isAsked(child) });
  const { right, wrong } = sortCards(child);
  const [first = '', second = ''] = wrong;
  child.carry(first, 'hitAns');
  // The pause comes straight after the mistake, while the wrong card is still on its way back.
  pause(child, 200);
  for (const press of [right, second]) {
    child.tap(press);
    child.wait(6);
  }
  // Time for the cards to come home before each of the five is looked for.
  child.wait(70);
  for (const card of [right, ...wrong]) expect(child.find(card).isInSight, card).toBe(true);
});

test('a question that a pause, a phone held upright or an ad cuts off is asked again', () => {
  // Three ways to stop the game, each switched on and off by the same flag, so the steps below fit
  // them all.
  const holdUps: ((child: Player, on: boolean) => void)[] = [
    ({ game }, on) => (on ? game.callPause() : game.callUnpause()),
    ({ page }, on) => Object.assign(page, { lockGame: on }),
    ({ page }, on) => Object.assign(page, { isAdPlaying: on }),
  ];
  for (const level of [3, 4, 5, 6, 7, 8] as const)
    for (const holdUp of holdUps) {
      const child = Player.at(level);
      const { spoken } = listenToLines(child);
      while (child.game.state.currentChar?.currentLabel !== 'ask_quest') child.wait(1);
      const before = spoken.length;
      // The label comes before the voice, so this waits until the question's line has begun.
      // Holding up earlier would cut nothing off.
      while (spoken.length === before) child.wait(1);
      // A copy, because spoken goes on growing.
      const cutOff = [...spoken];
      holdUp(child, true);
      child.wait(70);
      expect(spoken).toEqual(cutOff);
      holdUp(child, false);
      child.wait(40);
      // Exactly one more line is spoken, and it is the one that was cut off.
      expect(spoken).toEqual([...cutOff, cutOff.at(-1)]);
      playThrough(child, { until: isBack(child) });
    }
});

test('the class and a quiz change places behind the flash, and each is set up when it is first seen', () => {
  const child = Player.at(2);
  const { state } = child.game;
  const covered = () => child.find('flash1').onShow.some((thing) => thing.alpha > 0.95);
  const switches: [from: string, to: string, covered: boolean][] = [];
  let before = { scene: child.level.scene, covered: false };
  child.watch(() => {
    const { scene } = child.level;
    if (state.levelUp) return;
    if (scene !== before.scene) {
      // The flash must cover the stage on the tick before the change and on the tick of the
      // change, so neither the old scene's end nor the new one's start is seen.
      switches.push([before.scene, scene, before.covered && covered()]);
      // Checked on the very tick of the change: nothing from the scene before is left in the
      // thoughts or the hand.
      expect([state.happy, child.thoughts, child.carries, child.page.mouse]).toEqual([undefined, [], undefined, true]);
    }
    before = { scene, covered: covered() };
  });
  playThrough(child);
  // The pairs only give the number of rounds: three times into a quiz and back. The step from one
  // quiz to the next within a pair is no change of scene.
  expect(switches).toEqual(
    pairs.flatMap(() => [
      ['classroom', 'quizzes', true],
      ['quizzes', 'classroom', true],
    ]),
  );
});
