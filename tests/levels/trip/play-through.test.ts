/** Level 9 from its first hint to the win screen, as children play it. */
import { beforeAll, expect, test } from 'vitest';
import { current, letters } from '../../../src/controller/rules/characters.ts';
import type { Game } from '../../../src/library/game.ts';
import { type ParkAnimal, parkAnimals } from '../../../src/library/story/trip.ts';
import { accountOf } from '../../../tools/player/account.ts';
import { tripGuide } from '../../../tools/player/guides/trip.ts';
import { distracted, listenToLines, pausing, pressingAnywhere } from '../../../tools/player/habits.ts';
import { type PlayOptions, playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { seedFor } from './orders.ts';

beforeAll(() => Player.load());

/**
 * The hints that each animal brings, in the order in which they are answered.
 */
const episodes: Record<ParkAnimal, string[]> = {
  elephant: ['t_DmaskE', 't_liam1', 'l_Dapple', 'h_baby1', 'h_Dapple1', 'j_jas1', 't_Dcamera', 'h_baby2'],
  giraffe: ['t_DmaskG', 't_baby1', 'j_Dcamera', 'h_eagle'],
  monkey: ['h_baby3', 'h_Dbanana', 'click_monkey', 'h_Dcamera'],
  frog: ['clickFrog', 't_teacher1', 't_frog1', 't_teacher2'],
};

/** All that the child does when the animals come in this order. */
const story = (order: readonly ParkAnimal[]) => [
  't_car1',
  ...order.flatMap((animal, index) => ['t_car1', ...episodes[animal], ...(index === 0 ? ['l_Dbino', 'h_Dbino'] : [])]),
  ...['t_car1', 't_liam2', 't_jas1', 't_baby2'],
];
/**
 * The order of the animals doesn't change the number: 1 at the start, 4 before the animals, 20
 * with them, 2 for the binoculars and 4 at the end make 31. Any whole trip can be checked against
 * it.
 */
const actions = story(parkAnimals).length;

/**
 * No animals have one order, the empty one. If that case gave an empty list instead, nothing would
 * be left to put the first animal in front of. Four animals give 24 orders.
 */
const permutations = (animals: readonly ParkAnimal[]): ParkAnimal[][] =>
  animals.length === 0
    ? [[]]
    : animals.flatMap((first) => permutations(animals.filter((other) => other !== first)).map((others) => [first, ...others]));

/**
 * Without animals any seed will do, and seedFor gives 1.
 */
const onTrip = (...first: ParkAnimal[]) => Player.at(9, seedFor(...first));
const loops = (child: Player) => child.page.loops.map(({ id }) => id).sort();

function pressOnPanel(child: Player, button: string): void {
  child.wait(80);
  child.tap(button);
  child.wait(30);
}

// All four animals are named, so the order is settled and the account can be compared with the
// file word for word.
test('the child sees and hears what the account says', async () => {
  await expect(accountOf(onTrip('elephant', 'giraffe', 'monkey', 'frog'))).toMatchFileSnapshot('account.txt');
});

/** Before each action she presses at the edges, and on those in the jeep who aren't asked for. */
const clumsy = (child: Player): PlayOptions => ({
  onBegin(hint) {
    for (const x of [130, 790]) for (const y of [100, 470]) child.press({ x, y });
    // At j_jas1 a press on Liam lifts Jas as well, so it would be an answer and not a stray press.
    if (hint === 't_car1' || hint === 'j_jas1') return;
    const asked = tripGuide.pictures[hint]?.[0];
    for (const other of ['car.baby1', 'car.jas1', 'car.liam1', 'car.teacher1'])
      if (other !== asked && child.find(other).isInSight) child.tap(other);
  },
});
/**
 * Dealt out in turn over the 24 orders: 12 are played plainly, 6 distracted and 6 clumsily.
 */
const habits = [() => ({}), distracted, () => ({}), clumsy];

test.each(permutations(parkAnimals).map((order, index) => ({ name: order.join(', '), order, index })))(
  '$name: each animal is met once, the binoculars come after the first, and the game is won',
  ({ order, index }) => {
    const child = onTrip(...order);
    // What is played comes back as the list of hints, so an animal met twice, a step left out or
    // binoculars at the wrong time all show here.
    expect(playThrough(child, habits[index % habits.length]?.(child))).toEqual(story(order));
    pressOnPanel(child, 'BtnNext');
    expect([child.game.state.currentScreen?.symbol.name, loops(child)]).toEqual(['YouWinScreen', ['winSound']]);
  },
);

test.each([1, 2, 3])('presses anywhere and at any time do no harm, %i', (seed) => {
  const child = Player.at(9, seed);
  // The same seed sets the trip and the presses, so a run that fails can be played again.
  playThrough(child, pressingAnywhere(child, seed));
  expect(child.game.state.hudAnimalArr).toEqual([]);
  for (const once of ['cheerSound', 'whoMISound', 'eagleJSound', 'teaseSound', 'welldoneTSound'])
    expect(child.page.heard).toContain(once);
  expect(child.page.heard.filter((id) => id === 'cameraSound')).toHaveLength(3);
});

test('a long pause after each action makes nobody skip a pose, or take one late', () => {
  const posesWith = (habit?: typeof pausing) => {
    const child = onTrip('monkey', 'giraffe', 'elephant');
    const poses: string[] = [];
    child.watch(() => {
      // All labels are joined into one text, and a text is kept only when it changes. A longer
      // stay in a pose therefore adds nothing, while a skipped or late one changes the list.
      const now = letters.map((letter) => current(child.game.state, letter)?.currentLabel).join();
      if (now !== poses.at(-1)) poses.push(now);
    });
    playThrough(child, habit?.(child));
    return poses;
  };
  // Both runs have the same seed, so the habit is the only difference between them.
  expect(posesWith(pausing)).toEqual(posesWith());
});

test('after Replay, and after Play Again and a day in class, the trip is whole again', () => {
  const child = onTrip('frog');
  playThrough(child);
  pressOnPanel(child, 'BtnReplay');
  expect(playThrough(child)).toHaveLength(actions);

  pressOnPanel(child, 'BtnNext');
  pressOnPanel(child, 'BtnPlayAgain');
  // Play Again leads to levels 1 and 2, which have to be won before the trip comes round again.
  for (const level of [1, 2]) {
    playThrough(child);
    expect(child.game.state.currentLevel).toBe(level);
    pressOnPanel(child, 'BtnNext');
  }
  // What was heard in the earlier rounds stays in the list, so only the sounds from here on are
  // counted for the last trip.
  const before = child.page.heard.length;
  expect(playThrough(child)).toHaveLength(actions);
  expect(child.page.heard.slice(before).filter((id) => id === 'byeSound')).toHaveLength(2);
});

test.each([
  ['liamZoomScreen', 'liamCleopard'],
  ['rilouZoomScreen', 'babyCleopard'],
] as const)('%s is not opened twice, and a trip that is left during it leaves nothing to the next', (screen, opens) => {
  const child = onTrip('frog');
  const { state } = child.game;
  playThrough(child, { until: () => state[screen] !== undefined });
  // Asks for the close-up a second time while it is open; there must still be just one clip in
  // blankMC.
  (child.stage.world.game as Game)[opens]();
  expect(child.find('blankMC').onShow).toHaveLength(1);
  child.game.goTo('welcome');
  child.wait(200);
  child.game.goTo(9);
  // All 31 actions are needed again, so nothing of the trip that was broken off counts as done.
  expect(playThrough(child)).toHaveLength(actions);
});

test('a slow child is waited for: all grow sad in their turn, and nobody steps out of the story', () => {
  const child = onTrip('monkey');
  const moods = new Set<string>();
  child.wait(150);
  expect(child.game.state.currentTeacher?.currentLabel, 'in the far jeep').toBe('tense');
  // Waits long enough for moods to change and notes them before the action goes on.
  const dawdle = () => {
    child.wait(210);
    for (const who of ['baby1', 'baby3', 'jas1', 'liam1', 'teacher1', 'teacher3'])
      moods.add(`${who} ${child.find(`car.${who}`).currentLabel}`);
  };
  // She dawdles before each action and again with something in her hand. The full number of
  // actions shows that no sadness costs or adds a step.
  expect(playThrough(child, { onBegin: dawdle, afterPress: () => child.carries && dawdle() })).toHaveLength(actions);
  for (const mood of ['baby1 sobbing', 'baby3 sobbing', 'jas1 sobbing', 'liam1 sobbing', 'teacher1 tense', 'teacher3 tense'])
    expect(moods).toContain(mood);
});

test('however the others turn their heads, whoever waits keeps a pose from which her mood can change', () => {
  const child = onTrip('elephant');
  const { state } = child.game;
  const astray = new Set<string>();
  child.watch(() => {
    for (const letter of letters) {
      const label = current(state, letter)?.currentLabel ?? '';
      // The label needs only to begin with one of these words. The lone $ also lets an empty label
      // pass, as when there is no current clip for the letter.
      if (state[`isWaiting${letter}`] && !/^(normal|watch|tense|sobbing|blank|$)/.test(label)) astray.add(`${letter} ${label}`);
    }
  });
  playThrough(child);
  expect([...astray]).toEqual([]);
});

test('a press on Liam lifts him and Jas out of the jeep, like one on her, but takes no camera from her', () => {
  const child = onTrip('elephant');
  // Stops as soon as the hint is the first thought, before it is answered, so that the next tap is
  // the answer.
  playThrough(child, { until: () => child.thoughts[0]?.picture === 'j_jas1' });
  child.tap('car.liam1');
  expect(child.carries).toBe('Djas');
  playThrough(child, { until: () => child.thoughts[0]?.picture === 't_Dcamera' });
  child.tap('car.liam3');
  expect(child.carries).toBeUndefined();
});

test('one engine runs, loud on the road and quiet at a stop', () => {
  const child = onTrip('giraffe');
  const heard = new Set<string>();
  child.watch(() => {
    const engines = child.page.loops.filter(({ id }) => id === 'jeepSound').map(({ volume }) => volume);
    // The frame of the car picks the word: 0 far, 1 driving, 2 parked. No engine leaves nothing
    // after the word, and two at once would read 'driving 1,1' and fail.
    if (!child.game.state.levelUp) heard.add(`${['far', 'driving', 'parked'][child.find('car').currentFrame]} ${engines}`);
  });
  playThrough(child);
  expect([...heard]).toEqual(['far ', 'far 1', 'parked 0.2', 'driving 1']);
});

test('the masks come back into the bag, the food does not', () => {
  const child = onTrip('elephant', 'giraffe', 'monkey');
  const things = ['maskE', 'maskG', 'apple', 'apple1', 'banana'];
  const missing: string[] = [];
  playThrough(child, {
    onBegin(hint) {
      // Looks into the bag at five moments: before each mask is taken, at the monkey, at the frog
      // and near the end. At the monkey only the apples are missing, so both masks are back by
      // then.
      if (/^t_(Dmask|liam2)|h_baby3|clickFrog/.test(hint))
        missing.push(things.filter((thing) => !child.find(`car.bag.${thing}`).isInSight).join());
    },
  });
  expect(missing).toEqual(['', 'apple,apple1', 'apple,apple1', 'apple,apple1,banana', 'apple,apple1,banana']);
});

test('a line is over when the next one begins, and written as it is spoken', () => {
  const child = onTrip();
  // Has to listen before the first line is spoken, so it comes before playing.
  const { faults, spoken } = listenToLines(child);
  playThrough(child);
  expect(faults).toEqual([]);
  expect(spoken).toContain('hippoHSound');
});

test("the cheer, the monkeys' calls from afar and the trumpet end with what is seen", () => {
  const child = onTrip('monkey', 'elephant');
  const { page, game } = child;
  const ticks = { cheerSound: 0, monkeyEntrySound: 0, elephantSound: 0 };
  // as if they never ended by themselves
  const playSound = page.playSound.bind(page);
  // The three sounds are made to loop, so they stop only when the game stops them, and the ticks
  // counted are those for which it lets them sound. The first function is kept and bound, as the
  // new one calls it.
  page.playSound = (id, loop) => playSound(id, loop || id in ticks);
  child.watch(() => {
    for (const id of loops(child)) if (id in ticks) ticks[id as keyof typeof ticks]++;
  });
  playThrough(child, { until: () => game.state.isElephantDone });
  expect(ticks).toEqual({ cheerSound: 47, monkeyEntrySound: 24, elephantSound: 30 });
});

test('calls, lines and the splash are not heard beyond the park', () => {
  for (const sound of ['jungleSound', 'jeepSound', 'leopardLSound', 'eagleFlySound', 'frogJumpSound', 'talkSound']) {
    const child = onTrip();
    const { page } = child;
    // as if nothing ever ended by itself
    const playSound = page.playSound.bind(page);
    // Only the sound in question loops. Whatever the game asks for the others is overruled, so
    // they can't be mistaken for it.
    page.playSound = (id) => playSound(id, id === sound);
    playThrough(child, {
      // For the frog's jump, hearing the sound isn't enough: the trip is left only once frog2 is
      // in sight too.
      until: () => loops(child).some((id) => id === sound) && (sound !== 'frogJumpSound' || child.find('car.frog2').isInSight),
    });
    child.game.goTo('welcome');
    expect(loops(child)).not.toContain(sound);
  }
});
