/** Level 2 from its first hint to the level-up panel, as children play it. */
import { beforeAll, expect, test } from 'vitest';
import { accountOf } from '../../../tools/player/account.ts';
import { cards, classroomGuide, type LessonName } from '../../../tools/player/guides/classroom.ts';
import { distracted, listenToLines, pressingAnywhere } from '../../../tools/player/habits.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { inClass } from './without-quizzes.ts';

/** in a day without detours */
let actions: number;

// Counted once from a play without detours; the tests below compare their own plays with this
// number, so it needn't be changed by hand when the story grows.
beforeAll(async () => {
  await Player.load();
  actions = playThrough(inClass()).length;
});

const loops = (child: Player) => child.page.loops.map(({ id }) => id);

// The whole account is compared with the stored text, so a changed line or sound shows up as a
// difference there. The comparison is asynchronous and has to be awaited.
test('the child sees and hears what the account says', async () => {
  await expect(accountOf(inClass())).toMatchFileSnapshot('account.txt');
});

test('the lessons come in any order that the child likes, the spins in any order, the book in the second spin', () => {
  const orders: [seed: number, ...LessonName[]][] = [
    [1, 'wild', 'farm', 'pets'],
    [2, 'wild', 'pets', 'farm'],
    [5, 'farm', 'wild', 'pets'],
    [7, 'farm', 'pets', 'wild'],
    [8, 'pets', 'wild', 'farm'],
    [10, 'pets', 'farm', 'wild'],
  ];
  // Six plays and a size of 6 mean that no two seeds share an order of spins. A change in how
  // random numbers are drawn can upset that by itself.
  const spinOrders = new Set<string>();
  for (const [seed, ...order] of orders) {
    const child = inClass(seed);
    const done = playThrough(child, { guides: { classroom: classroomGuide(order) } });
    const spins = done.filter((hint) => hint.startsWith('t_spin'));
    expect(done).toHaveLength(actions);
    expect(done.filter((hint) => hint.startsWith('toy_hud'))).toEqual(order.map((lesson) => cards[lesson]));
    // If the spins come as A, B, C, the hint just before the book has to be B.
    expect(done[done.indexOf('h_Dbook') - 1]).toBe(spins[1]);
    // Just one loop is left at the end, so no other sound goes on beneath the music.
    expect(loops(child)).toEqual(['ingameSound2']);
    spinOrders.add(spins.join());
  }
  expect(spinOrders.size).toBe(6);
});

// The same number of actions as in a first play shows that no lesson has stayed ticked.
test('after Replay the children stand at the door again, and all three lessons are to come', () => {
  const child = inClass(3);
  playThrough(child);
  child.wait(80);
  child.tap('BtnReplay');
  child.wait(10);
  expect(playThrough(child)).toHaveLength(actions);
});

test('back from the quizzes, their lesson is ticked and dead', () => {
  // Not inClass, for here the quizzes themselves are played before the child returns.
  const child = Player.at(2);
  const isChoosing = () => child.level.scene === 'classroom' && child.find('toy_hud').isInSight;
  // The choice is in sight before the first lesson as well; only together with backToMainScreen
  // does it mean the return.
  playThrough(child, { until: () => child.game.state.backToMainScreen && isChoosing() });
  child.tap(cards.farm);
  child.wait(60);
  // Sixty ticks after the press the choice is still open, and nobody has begun to think of
  // anything.
  expect([isChoosing(), child.thoughts, loops(child)]).toEqual([true, [], ['ingameSound2']]);
  // The ticked card stands on frame 1, the two others still on 0.
  expect(Object.values(cards).map((card) => child.find(card).currentFrame)).toEqual([0, 1, 0]);
});

test('a line is over when the next one begins, and written as it is spoken', () => {
  const child = inClass(4);
  // Set up before the play, or the lines would go by unheard.
  const { faults, spoken } = listenToLines(child);
  playThrough(child);
  expect(faults).toEqual([]);
  // Makes sure that this line was among those listened to.
  expect(spoken).toContain('rilouSorrySound');
});

test('calls, a phone turned upright and double taps hold up nothing and skip nothing', () => {
  const child = inClass(2);
  expect(playThrough(child, distracted(child))).toHaveLength(actions);
});

test('a slow child is waited for: all grow sad in their turn, and nobody steps out of the story', () => {
  const child = inClass(6);
  const moods = new Set<string>();
  // At 24 ticks a second, 400 are nearly 17 seconds of doing nothing. The moods are noted after
  // the wait, when they have had time to change.
  const dawdle = () => {
    child.wait(400);
    for (const who of ['baby2', 'jas2', 'liam2', 'teacher2']) moods.add(`${who} ${child.find(who).currentLabel}`);
  };
  // The child dawdles with empty hands and also after a press that leaves something in the hand,
  // since the moods differ between the two.
  const done = playThrough(child, { onBegin: dawdle, afterPress: () => child.carries && dawdle() });
  expect(done).toHaveLength(actions);
  for (const mood of ['baby2 sobbing_testPaper', 'jas2 sobbing', 'liam2 sobbing_testPaper', 'teacher2 tense_spinAnim'])
    expect(moods).toContain(mood);
  // However often the child dawdles, this line is heard once.
  expect(child.page.heard.filter((id) => id === 'rilouSorrySound')).toHaveLength(1);
});

test.each([1, 2, 3])('presses anywhere and at any time do no harm, %i', (seed) => {
  const child = inClass(seed);
  playThrough(child, pressingAnywhere(child, seed));
  // Whatever was pressed, no panel is left in hudArray and no second loop is running.
  expect([child.game.state.hudArray, loops(child)]).toEqual([[], ['ingameSound2']]);
});

test('knocks, lines and the wheel are not heard beyond the room', () => {
  for (const sound of ['knockSound', 'kidsGoodMorningSound', 'prayerSound', 'talkSound', 'rotationSound', 'jasTigerSound']) {
    const child = inClass();
    const { page } = child;
    // as if nothing ever ended by itself
    const playSound = page.playSound.bind(page);
    // Only the sound in question is made to loop, so it is surely still playing when the room is
    // left. The original is bound beforehand, as calling page.playSound in here would call this
    // function again without end.
    page.playSound = (id) => playSound(id, id === sound);
    // Stops as soon as the sound is on, so that goTo leaves the room in the middle of it.
    playThrough(child, { until: () => loops(child).some((id) => id === sound) });
    child.game.goTo('welcome');
    expect(loops(child)).not.toContain(sound);
  }
});
