/** The five cards fly out from behind the question one by one, stand around it, and fly back. */
import { type ClipName, clip, type Keys, moving, named, part, still } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

const [open, last] = [20, 39];
const flightTicks = 10;
const hidden = { x: 4, y: -60, scale: 0.3, alpha: 0 };

type Row = readonly [card: ClipName, x: number, y: number];

function flight([name, x, y]: Row, index: number) {
  const [leaves, returns] = [1 + 2 * index, last - 2 * index];
  const keys: Keys = {
    [leaves]: still,
    [leaves + flightTicks]: { x, y, scale: 1.12, alpha: 1, ease: 1 },
    [returns - flightTicks]: still,
    [returns]: { ...hidden, ease: -1 },
  };
  return moving(named({ [`option${index + 1}`]: part(name, hidden.x, hidden.y, hidden) }), { [`option${index + 1}`]: keys });
}

function popUp(name: 'popupanimation_test' | 'popupanimation_test_liam_step2' | 'aperanime_002', rows: readonly Row[]): void {
  clip(name, {
    frames: last + 1,
    labels: { pickOpt: open, b1: open + 1 },
    layers: [
      // keeps the pointer off the cards while they fly
      part('hitForSoundBnMusiccopy_1', 10.2, 1.6, { scale: [7.16, 4.869], about: [0.3, -0.3] }).on(
        [0, open - 1],
        [open + 1, last],
      ),
      rows.map(flight),
    ],
    scripts: { 0: finish(), pickOpt: finish(), [last]: (self) => self.goTo(0) },
  });
}

popUp('popupanimation_test', [
  ['dog021copy4', 174.2, -95.7],
  ['dog021copy3', 227.2, 60.3],
  ['dog021copy2', 19.4, 100.4],
  ['dog021copy', -188.7, 60.3],
  ['dog021copy5', -135.4, -95.7],
]);

popUp('popupanimation_test_liam_step2', [
  ['egg_panal', 162.2, -108.3],
  ['honeyb', 215.2, 64.3],
  ['bacon1b', 7.3, 100.4],
  ['milk_test', -200.8, 72.9],
  ['milk_testcopy', -147.4, -99.7],
]);

popUp('aperanime_002', [
  ['squirrel01', 161.3, -98],
  ['pbear01', 214.2, 58],
  ['owl01', 6.5, 98.1],
  ['camel01', -201.7, 58],
  ['gorilla01', -148.4, -98],
]);
