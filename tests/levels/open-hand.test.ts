/** A small hand is open as it presses: its thumb, the next finger or its heel comes down, too. The other one holds the tablet. */
import { beforeAll, expect, test, vi } from 'vitest';
import type { LevelNumber } from '../../src/controller/context.ts';
import { forwardPointer } from '../../src/shell/pointer.ts';
import { tickMilliseconds } from '../../src/stage/stage.ts';
import type { Point } from '../../src/stage/transform.ts';
import { isOnScreen } from '../../tools/player/eyes.ts';
import { isAsked, sortCards } from '../../tools/player/guides/quizzes.ts';
import { playThrough } from '../../tools/player/play-through.ts';
import { Player } from '../../tools/player/player.ts';
import { wordsOn } from '../../tools/player/seen.ts';

beforeAll(() => Player.load());

/** Where the other part of the hand lands, seen from the finger, and how many ticks later; how long both press, and slide. */
type Hand = readonly [x: number, y: number, later: number, lasts: number, slides: number];

interface Finger {
  pointerId: number;
  isPrimary: boolean;
}

/** From now on the child plays on glass: what a finger does there. */
function touchScreen(child: Player) {
  const listeners: Record<string, (event: object) => void> = {};
  // The stub has to stand before forwardPointer runs, because the surface's own addEventListener
  // does nothing and only handlers added globally end up in the record.
  vi.stubGlobal('addEventListener', (kind: string, listener: (event: object) => void) => {
    listeners[kind] = listener;
  });
  const surface = { addEventListener() {}, classList: { toggle() {}, remove() {} }, contains: () => true };
  forwardPointer(surface as never, child.stage, (left, top) => ({ x: left, y: top }), child.game);
  child.page.isMobile = true;
  return (what: 'down' | 'move' | 'up', finger: Finger, { x, y }: Point) => {
    const type = `pointer${what}`;
    // In pointer events a button of -1 means that no button has changed, as on a move.
    const button = what === 'move' ? -1 : 0;
    // The time is worked out from the ticks, so the events follow the child's clock and not the
    // real one.
    const timeStamp = child.ticks * tickMilliseconds;
    listeners[type]?.({ ...finger, type, pointerType: 'touch', target: surface, button, clientX: x, clientY: y, timeStamp });
  };
}

/** From now on the child presses with such a hand. */
function openHand(child: Player, [x, y, later, lasts, slides]: Hand): void {
  const touch = touchScreen(child);
  child.press = (point) => {
    // Whichever part lands first is the primary pointer: the finger if later is above 0, the other
    // part if it is below. A part that would land off the screen is left out.
    const parts = [
      { pointerId: 1, isPrimary: later > 0, lands: 0, at: point },
      { pointerId: 2, isPrimary: later < 0, lands: later, at: { x: point.x + x, y: point.y + y } },
    ].filter(({ at }) => isOnScreen(at));
    // With later -1 and lasts 30 the ticks run from -1 to 30: the other part is down at -1 and up
    // at 29, the finger is down at 0 and up at 30. The wait comes after both parts have had their
    // event.
    for (let tick = Math.min(0, later); tick <= lasts + Math.max(0, later); tick++, child.wait(1))
      for (const { lands, at, ...finger } of parts) {
        const since = tick - lands;
        if (since < 0 || since > lasts) continue;
        // The slide is spread evenly over the press. With slides 25 and lasts 4, x moves by 0,
        // 6.25, 12.5, 18.75 and 25, and the finger is lifted at 25.
        touch(since === 0 ? 'down' : since < lasts ? 'move' : 'up', finger, { x: at.x + (slides * since) / lasts, y: at.y });
      }
  };
}

// The five numbers after the name are a Hand, which the test collects again with a rest parameter.
test.each<[LevelNumber, what: string, ...Hand]>([
  [1, 'thumb a moment earlier, for long', -230, 90, -1, 30, 0],
  [1, 'heel a moment earlier, while she slides', 120, 260, -1, 4, 25],
  [4, 'heel a moment later', 80, 170, 1, 4, 0],
  [4, 'next finger earlier, on another card', 120, -30, -3, 4, 0],
  [6, 'thumb a moment later', -130, 60, 2, 4, 0],
  [8, 'heel a moment later, while she slides', 80, 170, 2, 4, 25],
  [9, 'next finger earlier, for long', 120, -30, -3, 30, 0],
  [9, 'next finger a moment earlier, while she slides', 70, -15, -1, 4, 25],
])('level %i is finished by a child who always puts down her %s', (level, _, ...hand) => {
  const child = Player.at(level, 3);
  openHand(child, hand);
  const isOver = () => child.game.state.levelUp !== undefined || child.level.scene === 'classroom';
  playThrough(child, { until: isOver });
  // The state is asked once more, so play that stops for another reason fails here.
  expect(isOver()).toBe(true);
});

test.each([
  [4, 'taps'],
  [6, 'drags'],
  [8, 'taps'],
] as const)('on level %i a thumb that rests on a wrong card costs nothing, while the other hand %s', (level, what) => {
  const child = Player.at(level);
  const touch = touchScreen(child);
  while (!isAsked(child)) child.wait(1);
  const { right, wrong } = sortCards(child);
  // The places are read before the thumb comes down, while the cards still lie as they were dealt.
  const [card, question] = [child.placeOf(right), child.placeOf('hitAns')];
  const finger = { pointerId: 2, isPrimary: false };
  // Pointer 1 gets no up event in this test, so the thumb rests on the wrong card until the end.
  touch('down', { pointerId: 1, isPrimary: true }, child.placeOf(wrong[0] as string));
  // the first time the thumb's card goes back
  for (const place of [card, card, question]) {
    child.wait(12);
    touch('down', finger, place);
    child.wait(3);
    // Dragging ends at the question wherever it began; a tap ends where it began. The last round
    // starts on the question, so there both are the same.
    const end = what === 'drags' ? question : place;
    touch('move', finger, end);
    touch('up', finger, end);
  }
  expect([child.find('quest').playing, wordsOn(child.find('mark'))]).toEqual([true, '50/50']);
});
