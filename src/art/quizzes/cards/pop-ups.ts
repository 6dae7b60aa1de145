/** The five cards fly out from behind the question, which lies at the origin, stand around it, and fly back. */
import { type ClipName, clip, type Keys, moving, named, type Pair, part, still } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

/**
 * Builds three clips in which five cards fly out one after another, stand together on frame 20,
 * and go home in reverse order. Playing on from "b1" runs the return, and the last frame leads
 * back to frame 0.
 */
const [open, last] = [20, 39];
const flightTicks = 10;
const hidden = { scale: 0.3, alpha: 0 };

function flight(name: ClipName, [x, y]: Pair, index: number) {
  // The first card flies on 1 to 11 and returns on 29 to 39, the fifth on 9 to 19 and 21 to 31. A
  // sixth would arrive at 21, after `open`.
  const [leaves, returns] = [1 + 2 * index, last - 2 * index];
  const keys: Keys = {
    [leaves]: still,
    [leaves + flightTicks]: { x, y, scale: 1.12, alpha: 1, ease: 1 },
    [returns - flightTicks]: still,
    [returns]: { ...hidden, x: 0, y: 0, ease: -1 },
  };
  return named({ [`option${index + 1}`]: moving(part(name, 0, 0, hidden), keys) });
}

type PopUpName = 'popupanimation_test' | 'popupanimation_test_liam_step2' | 'aperanime_002';

function popUp(name: PopUpName, cards: readonly ClipName[], places: readonly Pair[]): void {
  clip(name, {
    frames: last + 1,
    labels: { pickOpt: open, b1: open + 1 },
    layers: [
      // keeps the pointer off the cards while they fly
      part('hitForSoundBnMusiccopy_1', 5, 62, { scale: [7.16, 4.869], about: [0.3, -0.3] }).on([0, open - 1], [open + 1, last]),
      places.map((place, index) => flight(cards[index] as ClipName, place, index)),
    ],
    scripts: { 0: finish(), pickOpt: finish(), [last]: (self) => self.goTo(0) },
  });
}

/**
 * Clockwise from the upper right, and symmetrical about x = 5.
 */
const aroundPicture = [
  [169, -37],
  [222, 110],
  [5, 147],
  [-212, 110],
  [-159, -37],
] as const;

// The same order as in `cards`, so "option1" holds card 1.
popUp('popupanimation_test', ['dog021copy4', 'dog021copy3', 'dog021copy2', 'dog021copy', 'dog021copy5'], aroundPicture);
popUp('aperanime_002', ['squirrel01', 'pbear01', 'owl01', 'camel01', 'gorilla01'], aroundPicture);
popUp(
  'popupanimation_test_liam_step2',
  ['egg_panal', 'honeyb', 'bacon1b', 'milk_test', 'milk_testcopy'],
  [
    [163, -32],
    [216, 140],
    [8, 172],
    [-200, 140],
    [-147, -32],
  ],
);
