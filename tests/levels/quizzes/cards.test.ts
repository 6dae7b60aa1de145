/** The cards under the mouse and under a finger, and what they cost. */
import { beforeAll, describe, expect, test } from 'vitest';
import type { LevelNumber } from '../../../src/controller/context.ts';
import { type Answer, type Quizzes, quizzes } from '../../../src/library/story/quizzes.ts';
import type { Thing } from '../../../src/stage/thing.ts';
import type { Point } from '../../../src/stage/transform.ts';
import { isOnScreen } from '../../../tools/player/eyes.ts';
import { cardsIn, isAsked, questionsOn, sortCards } from '../../../tools/player/guides/quizzes.ts';
import { pause } from '../../../tools/player/habits.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, findAll, wordsOn } from '../../../tools/player/seen.ts';

beforeAll(() => Player.load());

/**
 * A spot away from the cards and the question, where the mouse lights nothing and a card can be
 * put down for no answer.
 */
const beside = { x: 750, y: 250 };

/**
 * Gives the number of ticks waited, which is 0 if the condition holds at once. After more than
 * 1000 ticks it throws with what is in sight, so a stuck level doesn't hang the test.
 */
function waitUntil(child: Player, isSo: () => boolean): number {
  const from = child.ticks;
  for (; !isSo(); child.wait(1)) if (child.ticks > from + 1000) throw new Error(`waited in vain: ${child.sight}`);
  return child.ticks - from;
}

/** A point in the middle of each side of a thing, so far inside it. */
function atEdges(thing: Thing, inset: number): Point[] {
  // A negative inset gives points outside. If left is 100, an inset of 6 gives x = 106 and one of
  // -1 gives x = 99.
  const { left, right, top, bottom } = boxOf(thing);
  const [x, y] = [(left + right) / 2, (top + bottom) / 2];
  return [
    { x: left + inset, y },
    { x: right - inset, y },
    { x, y: top + inset },
    { x, y: bottom - inset },
  ];
}

/** A child who has just been asked a level's first question. */
function asked(level: LevelNumber, { seed = 1, isMobile = false } = {}) {
  const child = Player.at(level, seed);
  child.page.isMobile = isMobile;
  waitUntil(child, () => isAsked(child));
  const { right, wrong } = sortCards(child);
  // Remembers how much has been heard up to the question, so that heard() gives only what follows.
  // The highlight sound is filtered out there, as it comes from pointing and not from answering.
  const heardBefore = child.page.heard.length;
  // The names of the right and wrong cards are read once and hold for this question only, while
  // score and heard look afresh at each call.
  return {
    child,
    right,
    wrong: wrong as [string, string, string, string],
    score: () => wordsOn(child.find('mark')),
    heard: () => child.page.heard.slice(heardBefore).filter((id) => id !== 'highlightSound'),
  };
}

describe.each([3, 4, 5, 6, 7, 8] as const)('level %i', (level) => {
  test('the card under the mouse pulses with its own picture, and goes out when the mouse leaves it', () => {
    const { child } = asked(level);
    const cards = cardsIn(child);
    const lit = () => cards.filter((card) => child.find(card).currentFrame === 1);
    // The names are noted before the mouse touches a card, to prove later that lighting up doesn't
    // change the picture of one.
    const names = cards.map((card) => wordsOn(child.find(card)));
    for (const card of cards) {
      const { left } = boxOf(child.find(card));
      child.stage.move(child.placeOf(card));
      // Exactly one card may be lit, which also shows that the one before has gone out without a
      // move to an empty spot in between.
      expect([lit(), cards.map((one) => wordsOn(child.find(one)))]).toEqual([[card], names]);
      child.wait(9);
      // After nine ticks the left edge must have moved out by more than 2, so the card has really
      // grown.
      expect(boxOf(child.find(card)).left).toBeLessThan(left - 2);
    }
    child.stage.move(beside);
    expect([lit(), cards.map((card) => wordsOn(child.find(card)))]).toEqual([[], names]);
    // One sound for each of the five cards. Leaving the last one adds none.
    expect(child.page.heard.filter((id) => id === 'highlightSound')).toHaveLength(5);
  });

  test('a card pulses once for a mouse that creeps over its edge, and not at all for a finger', () => {
    for (const isMobile of [false, true]) {
      const { child, right } = asked(level, { isMobile });
      const { left, top, bottom } = boxOf(child.find(right));
      // The mouse goes from 2 outside to 12 inside in steps of a quarter, 56 moves with a tick
      // after each. The card grows meanwhile and shifts its edge, which must not count as leaving
      // and entering again.
      for (let x = left - 2; x < left + 12; x += 0.25, child.wait(1)) child.stage.move({ x, y: (top + bottom) / 2 });
      expect(child.page.heard.filter((id) => id === 'highlightSound')).toHaveLength(isMobile ? 0 : 1);
    }
  });

  test('a card counts up to its edges, and not beside them', () => {
    for (const [inset, counts] of [
      [6, true],
      [-1, false],
    ] as const) {
      // Each side gets a new child, because a press that counts ends the asking and would spoil
      // the next one.
      for (let side = 0; side < 4; side++) {
        const { child, right } = asked(level);
        child.press(atEdges(child.find(right), inset)[side] as Point);
        expect(isAsked(child)).toBe(!counts);
      }
    }
  });

  test('no card counts or lights up until the question has been asked', () => {
    // The places come from a child who has already been asked. The child under test needs them
    // from its first tick, before its own cards can be relied on.
    const places = ((child) => cardsIn(child).map((card) => child.placeOf(card)))(asked(level).child);
    const child = Player.at(level);
    // The condition also does the pressing: on each tick it tries all five places. It looks at
    // isAsked first, so no press falls once cards may count.
    waitUntil(child, () => {
      if (isAsked(child)) return true;
      for (const place of places) child.press(place);
      return false;
    });
    expect(child.page.heard.filter((id) => /highlight|click|Ans/.test(id))).toEqual([]);
  });

  test('the right card lies anywhere, among five different ones', () => {
    const deals = Array.from({ length: 30 }, (_, seed) => asked(level, { seed }));
    // Over 30 seeds each of the five cards has to be the right one at least once.
    expect(new Set(deals.map(({ right }) => right)).size).toBe(5);
    for (const { child } of deals) expect(new Set(cardsIn(child).map((card) => wordsOn(child.find(card)))).size).toBe(5);
  });
});

test.each([
  [4, quizzes.rilou],
  [6, quizzes.liam],
  [8, quizzes.jas],
] as const)('on level %i no card that would also be right lies beside the answer', (level, { answers }: Quizzes) => {
  const questions = new Set<string>();
  for (let seed = 0; seed < 80; seed++) {
    const { child } = asked(level, { seed });
    const answer = child.game.state.currentRightAns as Answer;
    questions.add(answer);
    // The inner clip's label tells which picture a card shows, and is compared with the labels
    // listed as also right for this answer.
    const cards = cardsIn(child).map((card) => child.find(`${card}.innerMC`).currentLabel);
    for (const label of answers[answer]?.alsoRight ?? []) expect(cards, answer).not.toContain(label);
  }
  // Each answer has to come up within the 80 seeds, or its list of other right cards would go
  // unchecked.
  expect([...questions].sort()).toEqual(Object.keys(answers));
});

describe('odd one out', () => {
  test.each([3, 5, 7] as const)('on level %i the last card comes just before the turn, also after a pause', (level) => {
    /** How many cards there are on each tick of the question, and their sizes as the turn begins. */
    function dealt(pauses: boolean) {
      const child = Player.at(level);
      const cards = cardsIn(child).map((card) => child.find(card));
      const count = () => cards.filter(({ visible }) => visible).length;
      if (pauses) {
        // The pause falls in the middle of dealing, when two cards are out and three are still to
        // come.
        waitUntil(child, () => count() === 2);
        pause(child, 1);
      }
      waitUntil(child, () => child.game.state.currentChar?.currentLabel === 'ask_quest');
      const counts: number[] = [];
      // push returns the new length, which is above 0, so the first half is true each time and
      // only serves to note a count on every tick.
      waitUntil(child, () => counts.push(count()) > 0 && isAsked(child));
      return { counts, sizes: cards.map(({ scaleX }) => scaleX) };
    }
    const { counts, sizes } = dealt(false);
    // A set keeps the order of first appearance, so this proves that the cards come one by one and
    // none is skipped.
    expect([...new Set(counts)]).toEqual([0, 1, 2, 3, 4, 5]);
    // The last tick with four cards lies among the final 19. Of 100 counts it would have index 81
    // or more.
    expect(counts.lastIndexOf(4)).toBeGreaterThan(counts.length - 20);
    expect(sizes).toEqual([1, 1, 1, 1, 1]);
    // With a pause the counts must be the same tick for tick, so the dealing waits for the turn or
    // catches up with it.
    expect(dealt(true)).toEqual({ counts, sizes });
  });

  test.each([
    [3, quizzes.rilou],
    [5, quizzes.liam],
    [7, quizzes.jas],
  ] as const)('on level %i each animal answers with its own call, under its sign', (level, { animals }: Quizzes) => {
    for (const { name, call } of Object.values(animals)) {
      // Each animal is tried on a new child, since a judged card changes the level for the next.
      const { child, right, heard } = asked(level);
      const card = cardsIn(child).find((one) => wordsOn(child.find(one)) === name) as string;
      child.tap(card);
      const [sound, marks] = card === right ? ['rightAns', ['rightSign']] : ['wrongAns', ['wrongSign', 'wrongstar']];
      // The verdict sounds first and then the animal's call. An animal without a call leaves the
      // verdict alone.
      expect(heard()).toEqual([sound, ...(call ? [call] : [])].map((effect) => `${effect}Sound`));
      // A sign counts as being on the card when both have the same x.
      const onCard = () => ['rightSign', 'wrongSign', 'wrongstar'].filter((mark) => child.find(mark).x === child.find(card).x);
      expect(onCard()).toEqual(marks);
      child.wait(26);
      expect(onCard()).toEqual([]);
    }
  });

  test.each([false, true])('one card is judged at a time (touch: %s)', (isMobile) => {
    const { child, right, wrong, score, heard } = asked(5, { isMobile });
    // In the first round the wrong card is judged and the two taps after it are ignored. In the
    // second the right one is, so the wrong tap two ticks later costs nothing.
    for (const cards of [
      [wrong[0], wrong[0], right],
      [right, wrong[1], right],
    ]) {
      waitUntil(child, () => isAsked(child));
      for (const card of cards) {
        child.tap(card);
        child.wait(2);
      }
    }
    child.wait(30);
    // A single mistake is paid for: 50 - 10 = 40.
    expect([score(), heard().filter((id) => id.includes('Ans'))]).toEqual(['40/50', ['wrongAnsSound', 'rightAnsSound']]);
  });

  test('a card gives way under a finger before it is judged, and never after its level is gone', () => {
    const { child, wrong, heard } = asked(3, { isMobile: true });
    child.tap(wrong[0]);
    child.wait(2);
    // Two ticks after the touch the card is already smaller, but no verdict has sounded yet. The
    // level is left in just that gap.
    expect([child.find(wrong[0]).scaleX < 0.95, heard()]).toEqual([true, []]);
    child.game.goTo('welcome');
    child.wait(10);
    // Only the welcome sound may follow. A verdict still due from the old level would show up
    // here.
    expect(heard()).toEqual(['welcomeSound']);
  });
});

test.each([
  [3, 5, 'wrongAnsSound'],
  [8, 25, 'negativeSound'],
] as const)('on level %i the points are gone after %i mistakes; then only the child replies', (level, mistakes, penalty) => {
  const { child, wrong, score, heard } = asked(level);
  // The loop makes one mistake more than there are points for: on level 3 five cost 10 each, and
  // the sixth finds nothing left to take.
  for (let mistake = 0; mistake <= mistakes; mistake++) {
    waitUntil(child, () => isAsked(child));
    if (level === 3) child.tap(wrong[0]);
    else child.carry(wrong[0], 'hitAns');
    expect(child.game.state.currentChar?.currentLabel).toMatch(/no|wrong|common/);
    const star = child.find('wrongstar');
    const isOverMistake = child.find(level === 3 ? wrong[0] : 'hitAns').isAt(star);
    // While points are left, the star lies over the mistake and reads -10 on level 3 or -2 on
    // level 8. After that both sides are false, so the star must stay away.
    expect(isOverMistake && wordsOn(star)).toBe(mistake < mistakes && `-${50 / mistakes}`);
  }
  expect([score(), heard().filter((id) => id === penalty).length]).toEqual(['0/50', mistakes]);
});

describe.each([4, 6, 8] as const)('carrying on level %i', (level) => {
  test('a card that is put down beside the question flies back to its place, and costs nothing', () => {
    const { child, right, wrong, score, heard } = asked(level);
    for (const card of [right, wrong[0]]) {
      child.tap(card);
      // The name of the carried clip has to be read while the card is in the hand, as
      // child.carries is undefined once it is home.
      const [tile, carried] = [child.find(card), child.find(child.carries as string)];
      child.wait(12);
      child.press(beside);
      child.wait(1);
      const home = tile.toStage({ x: 0, y: 0 });
      expect(tile.visible).toBe(false);
      // One tick after the press the card has less than a quarter of the way left, and its tile
      // stays hidden so that it isn't seen twice.
      expect(Math.hypot(carried.x - home.x, carried.y - home.y)).toBeLessThan(
        Math.hypot(beside.x - home.x, beside.y - home.y) / 4,
      );
      // On the next tick the flight is over: the tile shows again, the hand is empty and the
      // carried clip is off the screen.
      child.wait(1);
      expect([tile.visible, child.carries, isOnScreen(carried)]).toEqual([true, undefined, false]);
      child.wait(6);
    }
    expect([score(), heard().includes('negativeSound'), isAsked(child)]).toEqual(['50/50', false, true]);
  });

  test('a second, slow click on a card leaves it in the hand', () => {
    const { child, right } = asked(level);
    child.tap(right);
    // Both presses fall on the very spot of the one before, 8 and 9 ticks after it, so they are
    // too slow to put the card down.
    for (const pause of [8, 9]) {
      child.wait(pause);
      child.press(child.lastPress as Point);
    }
    child.wait(5);
    expect(child.carries).toBeDefined();
  });

  /** Takes a card by a finger or the mouse, which then lies beside all cards, and has each further press slide and last. */
  function taken(card: 'right' | 'wrong', byFinger = true) {
    const { child, ...cards } = asked(level);
    const { stage } = child;
    // Holds still for the given ticks, then moves and lets go at once. A finger also leaves the
    // stage afterwards, while the mouse stays there.
    const slide = (from: Point, to: Point, ticks = 30) => {
      stage.press(from, byFinger);
      child.wait(ticks);
      stage.move(to);
      stage.release(to);
      if (byFinger) stage.leave();
    };
    slide(child.placeOf(card === 'right' ? cards.right : cards.wrong[0]), beside);
    child.wait(10);
    return { child, slide, ...cards };
  }

  test('a finger takes hold of its card again, unless it hides another one there', () => {
    const { child, slide, wrong } = taken('right');
    const other = child.placeOf(wrong[0]);
    // Two long drags, one to the other card and one back from it, leave the card in the hand.
    slide(beside, other);
    slide(other, beside);
    expect(child.carries).toBeDefined();
    slide(beside, other);
    // Now the held card lies over another one, and a short tap of 2 ticks puts it down.
    slide(other, other, 2);
    child.wait(2);
    expect(child.carries).toBeUndefined();
  });

  test.each([true, false])('a wrong card is exchanged by whoever drags the right one, however long (touch: %s)', (byFinger) => {
    const { child, slide, right, score } = taken('wrong', byFinger);
    const [card, question] = [child.placeOf(right), child.placeOf('hitAns')];
    // The first drag with the right card only gets rid of the wrong one: the hand is empty and no
    // point is lost. The second drag then takes the right card.
    slide(card, question);
    child.wait(2);
    expect([child.carries, score()]).toEqual([undefined, '50/50']);
    slide(card, question);
    child.wait(10);
    expect(child.carries, 'letting go does nothing').toBeDefined();
    slide(beside, beside, 2);
    expect([child.find('quest').playing, score()]).toEqual([true, '50/50']);
  });

  test('who taps another card twice, but not at once, has it', () => {
    const { child, right, slide } = taken('wrong');
    // The name is noted before the taps, since what counts in the end is that the carried clip
    // shows this same card.
    const [card, name] = [child.placeOf(right), wordsOn(child.find(right))];
    slide(card, card, 3);
    child.wait(3);
    slide(card, card, 3);
    expect(child.carries && wordsOn(child.find(child.carries))).toBe(name);
  });

  test('the right card is accepted all over the question, and not where it is seen beside it', () => {
    // The whole question picture accepts the card up to 4 from its edges, but 10 outside hitAns
    // nothing does.
    for (const [name, inset, counts] of [
      ['quest.questMC', 4, true],
      ['hitAns', -10, false],
    ] as const) {
      for (let side = 0; side < 4; side++) {
        const { child, right } = asked(level);
        child.tap(right);
        child.wait(12);
        child.press(atEdges(child.find(name), inset)[side] as Point);
        expect(child.find('quest').playing).toBe(counts);
      }
    }
  });

  test('a double tap that puts a card down on another does not pick that one up', () => {
    const { child, right, wrong } = asked(level);
    child.carry(right, wrong[0]);
    // Four ticks later the second tap still belongs to the first, so the card underneath stays
    // where it is.
    child.wait(4);
    child.tap(wrong[0]);
    expect(child.carries).toBeUndefined();
  });

  test('a wrong card costs its points once, however often the question is tapped', () => {
    const { child, wrong, score } = asked(level);
    child.carry(wrong[0], 'hitAns');
    // Four more taps, a tick apart, while the wrong card is being dealt with. Only the first
    // answer is paid for: 50 - 2 = 48.
    for (let tap = 0; tap < 4; tap++, child.wait(1)) child.tap('hitAns');
    expect([score(), child.find(wrong[0]).visible]).toEqual(['48/50', true]);
  });

  test('the right card, accepted while it flies back, stays put away', () => {
    const { child, right } = asked(level);
    child.tap(right);
    const carried = child.find(child.carries as string);
    child.wait(12);
    child.press(beside);
    // No tick passes between the press beside and this tap, so the card has only just been sent
    // home when it is accepted.
    child.tap('hitAns');
    // The flight home would be over by now. Its end must not show the tile again or allow picking,
    // as the question has been answered.
    child.wait(5);
    expect([isOnScreen(carried), child.find(right).visible, child.game.state.canPick]).toEqual([false, false, false]);
    expect(child.find('quest').playing).toBe(true);
  });
});

test('in the food quiz an animal that is picked up by mistake says so', () => {
  const animals = Object.values(quizzes.rilou.answers);
  for (let seed = 0; seed < 4; seed++) {
    for (let number = 0; number < 5; number++) {
      const { child, right, heard } = asked(4, { seed });
      const card = cardsIn(child)[number] as string;
      // False for the right card and undefined for a wrong one that is no animal. Both leave only
      // the click to be heard.
      const animal = card !== right && animals.find(({ name }) => name === wordsOn(child.find(card)));
      child.tap(card);
      expect(heard()).toEqual([...(animal ? [`${animal.call}Sound`] : []), 'clickSound']);
    }
  }
});

test('the right card is seen with its animal at home while Jas praises, and is gone before the next question', () => {
  const { child, right } = asked(8);
  const homes = ['BG_001', 'BG_003', 'BG_007', 'BG_008', 'BG_009'];
  const homeIn = (path: string) => homes.filter((home) => findAll(child.find(path), home).length > 0);
  // The home is read from the question before it is answered, so that it can be compared with what
  // is shown during the praise.
  const [home, name] = [homeIn('quest'), wordsOn(child.find(right))];
  playThrough(child, { until: () => /clap|laugh/.test(child.game.state.currentChar?.currentLabel ?? '') });
  // During the praise the same home must be found among the cards, along with the name of the
  // right one.
  expect([homeIn('opt'), wordsOn(child.find('opt'))]).toEqual([home, name]);
  waitUntil(child, () => child.game.state.currentChar?.currentLabel === 'ask_quest');
  expect(wordsOn(child.find('opt'))).toBeUndefined();
  waitUntil(child, () => isAsked(child));
  const widths = cardsIn(child).map((card) => Math.round(boxOf(child.find(card)).right - boxOf(child.find(card)).left));
  // No home is left among the new cards, and they are equally wide, so none has kept the size of
  // the picture shown before.
  expect([homeIn('opt'), new Set(widths).size]).toEqual([[], 1]);
});

// The times are counted in ticks. A change to an animation or a sound that shifts one of them
// fails this test.
test.each([
  { level: 4, intro: 87, asking: [46, 80, 123], answers: [155, 181, 101, 151, 131] },
  { level: 6, intro: 94, asking: [49, 86, 129], answers: [91, 91, 91, 91, 91] },
  { level: 8, intro: 111, asking: [53, 83, 132], answers: [114, 99, 112, 83, 82] },
] as const)('level $level keeps its times: the intro; picture, cards and turn of a question; each answer', (times) => {
  const child = Player.at(times.level);
  const { state } = child.game;
  const shows = (label: string) => state.currentChar?.currentLabel === label;
  const intro = waitUntil(child, () => state.currentQuest !== '');
  const asking: number[] = [];
  const answers: number[] = [];
  for (let question = 0; question < questionsOn(times.level); question++) {
    waitUntil(child, () => shows('ask_quest'));
    const start = child.ticks;
    // The three moments are waited for in turn but measured from the same start, so each number
    // includes the ones before it.
    [() => child.find('quest').visible, () => child.find('opt').playing, () => isAsked(child)].forEach((isSo, index) => {
      waitUntil(child, isSo);
      // Each question overwrites these, so the final comparison sees the times of the last one.
      asking[index] = child.ticks - start;
    });
    child.carry(sortCards(child).right, 'hitAns');
    // The last character of the question's name picks the slot, so a name ending in 3 goes to
    // index 2. The list is thus the same in whatever order the questions come.
    answers[Number(state.currentQuest.at(-1)) - 1] = waitUntil(child, () => !shows('normal'));
  }
  expect({ level: times.level, intro, asking, answers }).toEqual(times);
});
