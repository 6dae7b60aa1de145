/*
 * Plays the eating animals without the rest of the quiz and compares what they call, tick by tick,
 * with a list. Each clip is first left waiting, then started from frame 1 as often as a test
 * needs. Other tests follow the food inside the panel and the bird on its cards.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';

beforeAll(() => loadScene('quizzes'));

/** A clip alone, in a level whose question notes where it is sent. The bird's pecking has been started for it. */
function inLevel(name: string) {
  const alone = playAlone(name, (note) => ({
    currentStep: { child: (child: string) => ({ playFrom: (label: string) => note(`${child} from ${label}`) }) },
  }));
  alone.sounding.add('birdEat');
  alone.wait(100);
  return alone;
}

/**
 * `catcopy` has 50 frames and bites at 15. Played from frame 1, it bites at tick 13 and reaches
 * its last frame at 47; a round takes 48 ticks, so it bites again at 61 and ends at 95.
 */
const munching = (sound: string, ...[start, end, again, last]: number[]) => [
  `${start} ${sound} on and on`,
  `${end} no ${sound}`,
  `${again} ${sound} on and on`,
  `${last} no ${sound}`,
  `${last} quest from goAhd`,
];

describe('an animal that is given its food', () => {
  test.each([
    ['doogeat', ['45 quest from goAhd']],
    ['Rabbiteat', munching('rabbitEatSound', 17, 62, 80, 125)],
    ['hamstercopy', munching('catEatSound', 7, 37, 45, 75)],
    ['catcopy', munching('catEatSound', 13, 47, 61, 95)],
    ['birdcopy', ['35 no birdEatSound', '99 quest from goAhd']],
  ])('%s waits, eats twice, ends its sounds and lets the question go on once', (name, expected) => {
    const { thing, notes, wait, begin } = inLevel(name);
    expect(notes).toEqual([]);
    // a second meal counts from its own beginning
    for (const meal of [expected, expected.filter((line) => !line.includes('birdEat'))]) {
      begin();
      thing.playFrom(1);
      // The longest meal ends at tick 125, so a third pass or a second call to the question would
      // show up.
      wait(300);
      expect(notes).toEqual(meal);
      expect(thing.currentFrame).toBe(0);
    }
  });

  // The carrot stops at frames 0, 11 and 22, the other foods at 0, 1 and 2, so two bites leave it
  // at 22.
  test.each([
    ['ans3', 'overMC1', 2],
    ['ans2', 'overMC2', 22],
    ['ans5', 'overMC3', 2],
    ['ans4', 'overMC4', 2],
  ])('at %s two bites stay eaten, and the food is whole when the scene comes again', (answer, animal, eaten) => {
    const { thing: panel, wait } = inLevel('foodtestpanal');
    const foodAfter = (ticks: number) => {
      wait(ticks);
      return panel.child(animal).child('food').currentFrame;
    };
    panel.goTo(answer);
    expect(foodAfter(30)).toBe(0);
    panel.child(animal).playFrom(1);
    expect(foodAfter(300)).toBe(eaten);
    panel.goTo('quest1');
    wait(1);
    panel.goTo(answer);
    expect(foodAfter(30)).toBe(0);
  });
});

test.each(['fdfgrt3123', 'optionanswer2dragobjectforrilou'])('the bird on a card of %s calls nothing', (name) => {
  const { thing, notes, wait } = inLevel(name);
  thing.goTo('ans1');
  wait(300);
  expect(notes).toEqual([]);
});
