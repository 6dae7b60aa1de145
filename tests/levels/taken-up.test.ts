/** By touch, what is taken up hangs where it was pressed until the next press. */
import { beforeAll, expect, test } from 'vitest';
import type { Clip } from '../../src/stage/clip.ts';
import type { Thing } from '../../src/stage/thing.ts';
import { isOnScreen } from '../../tools/player/eyes.ts';
import { tripGuide } from '../../tools/player/guides/trip.ts';
import { playThrough } from '../../tools/player/play-through.ts';
import { Player } from '../../tools/player/player.ts';
import { boxOf, seenIn, symbolOf } from '../../tools/player/seen.ts';
import { inClass } from './classroom/without-quizzes.ts';

beforeAll(() => Player.load());

/** How much of somebody's eyes, and of the mouth below them, lies behind a thing. */
function hidden(eyes: Thing, thing: Clip): number {
  // The box is that of the eyes alone, so the mouth is reached by letting the sampled area run on
  // below it by 0.3 of its width. Eyes 40 wide and 10 high are sampled over a height of 10 + 12 =
  // 22.
  const { left, right, top, bottom } = boxOf(eyes);
  // The middles of ten equal strips, 0.05 to 0.95, so no sample lies on the very edge of the face.
  const steps = Array.from({ length: 10 }, (_, step) => (step + 0.5) / 10);
  const face = steps.flatMap((across) =>
    steps.map((down) =>
      thing.fromStage({ x: left + across * (right - left), y: top + down * (bottom - top + (right - left) * 0.3) }),
    ),
  );
  // The points are in the thing's own coordinates by now. The result is a share from 0 to 1 of the
  // 100 points.
  return face.filter(({ x, y }) => thing.covers(x, y, 0.5)).length / face.length;
}

test.each([
  ['at home', () => Player.at(1), 30],
  ['in class', inClass, 33],
  ['on the trip', () => Player.at(9), 13],
] as const)('%s what is taken up covers nobody’s face', (_, begin, times) => {
  const child = begin();
  // A set, so that a face covered by several presses under one hint is named once.
  const faults = new Set<string>();
  let taken = 0;
  let hint = '';
  playThrough(child, {
    onBegin: (asked) => {
      hint = asked;
    },
    afterPress() {
      const { currentStep, dragObject } = child.game.state;
      const { lastPress } = child;
      // Presses that leave nothing in the hand are passed over and don't count towards the
      // expected number.
      if (!currentStep || !dragObject || !lastPress) return;
      taken++;
      child.wait(12);
      // Bubbles and whatever is being carried are left out, or the eyes of a carried person would
      // be measured against herself.
      const others = currentStep.onShow.filter((thing) => !/^(bubble|D[a-z]|dragObj)/.test(thing.instanceName));
      const eyes = others.flatMap(seenIn).filter((thing) => /eye/i.test(symbolOf(thing)));
      for (const pair of eyes) if (hidden(pair, dragObject) > 0.1) faults.add(`${hint}: ${symbolOf(pair)}`);
    },
  });
  // The count proves that the faces were looked at. Without it, a run in which nothing was taken
  // up would pass too.
  expect([[...faults], taken]).toEqual([[], times]);
});

test('on the trip what is put into a hand leaves the face clear at once, though the press was on it', () => {
  const child = Player.at(9);
  const dragObj = child.find('dragObj');
  const covered: Record<string, boolean> = {};
  let hint = '';
  let eyes: Thing | undefined;
  child.watch(() => {
    // The first look writes true or false under the hint, and a true stays, so one tick of a
    // covered face is enough to fail. The keys show at which hints the thing was seen out of the
    // child's hand.
    if (eyes && !child.carries && isOnScreen(dragObj)) covered[hint] ||= hidden(eyes, dragObj) > 0.1;
  });
  playThrough(child, {
    onBegin(asked) {
      hint = asked;
      // Forgets the last taker, so that her eyes aren't measured under the next hint.
      eyes = undefined;
    },
    meanwhile() {
      const taker = tripGuide.pictures[hint]?.[1];
      // masks and binoculars go before the eyes
      if (child.carries !== 'dragObj' || !taker || /mask|bino/.test(hint)) return;
      eyes = seenIn(child.find(taker)).find((thing) => /eye/i.test(symbolOf(thing))) as Thing;
      const { left, right, bottom } = boxOf(eyes);
      // The middle of the eyes' lower edge is the worst place to let go: a thing left hanging
      // there would cover the face.
      child.press({ x: (left + right) / 2, y: bottom });
    },
  });
  expect(covered).toEqual({ t_frog1: false, h_Dbanana: false, l_Dapple: false, h_Dapple1: false, t_Dcamera: false });
});
