/*
 * Plays Level6 once for each of the five answers, following the card from its wait to the animal's
 * last frame. `quest` runs first, then `finalAns` is put on the frame where it takes over, and the
 * two are compared. The steps share one running level, so their order matters.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, seenIn } from '../../../../tools/player/seen.ts';

beforeAll(() => loadScene('quizzes'));

type Thing = Parameters<typeof seenIn>[0];

/** Where everything that is seen of a thing lies on the stage. */
const edgesOf = (thing: Thing) =>
  seenIn(thing).flatMap((one) => {
    const { left, top, right, bottom } = boxOf(one);
    return [left, top, right, bottom];
  });

/**
 * With 0 digits closeTo allows a difference below 0.5: 100.3 matches 100.7 but not 100.9.
 */
const looksLike = (edges: number[]) => edges.map((edge) => expect.closeTo(edge, 0));

test.each([
  ['ans1', 'pigSound'],
  ['ans2', 'beeSound'],
  ['ans3', 'henSound'],
  ['ans4', 'cowSound'],
  ['ans5', 'sheepSound'],
])('at %s the card waits, turns over, is handed on without a jump, and its animal acts to %s', (answer, call) => {
  const { thing: level, notes, wait, begin } = playAlone('Level6', () => ({ currentRightAns: answer }));
  wait(1);
  const [quest, finalAns] = [level.child('quest'), level.child('finalAns')];
  const waiting = edgesOf(quest);
  begin();
  wait(7);
  expect(edgesOf(quest)).toEqual(waiting);

  quest.playFrom(1);
  for (let tick = 0; tick < 33; tick++) {
    // Exactly one side may be seen, at full alpha: on frame 6 `questMC` goes and `finalAnsMC`
    // jumps to 1.
    const sides = seenIn(quest).filter((one) => one.parent === quest);
    expect(sides.map((side) => side.alpha)).toEqual([1]);
    wait(1);
  }
  expect(notes).toEqual(['39 showFinalAns']);

  const productIn = (card: typeof quest) => card.child('innerMC').child(answer.replace('ans', 'product'));
  finalAns.goTo(1);
  wait(1);
  expect(edgesOf(productIn(finalAns))).toEqual(looksLike(edgesOf(productIn(quest.child('finalAnsMC')))));
  begin();
  finalAns.play();

  // the card holds still meanwhile
  wait(22);
  // `innerMC` holds still from frame 19 to 43, and both measurements fall inside that stretch, so
  // a difference comes from the animal alone.
  const acting = edgesOf(finalAns);
  wait(5);
  expect(edgesOf(finalAns)).not.toEqual(looksLike(acting));

  wait(100);
  expect(notes).toEqual([`12 ${call}`, `57 no ${call}`, '57 test2Done']);
  expect(finalAns.child('innerMC').alpha).toBe(0);
});
