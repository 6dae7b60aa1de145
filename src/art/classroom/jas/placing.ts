/** Jas is given an animal, shuffles over on her knees and sets it on its board. */
import {
  alongWith,
  type ClipName,
  centred,
  clip,
  gone,
  type Layer,
  type Part,
  part,
  rest,
  smooth,
  still,
} from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { finish } from '../../shared/scripts.ts';
import { type Animal, handOvers } from '../room/hand-over.ts';
import { seats } from '../room/layout.ts';
import { inLap, seat, seated, shadow, waist } from './figure.ts';

const space = localSpace(seats.jas);

const last = 33;
/** She comes towards us too, and keeps her head back, so that it stays clear of Rilou's face. */
const nearer = 14;

/** Its board shows the animal from the frame `letsGo` on. Her wrist is so far `behind` its middle. */
function setsDown(name: ClipName, kind: Animal, letsGo: number, behind = 38): void {
  const animal = handOvers[kind].placed(space);
  const { x, y, scaleX } = animal.transform;
  const low = Math.max(0, y - 69);
  const [down, lifts] = [letsGo - 1, letsGo + 2];
  /** how far she has to come to reach its back */
  const far = x + behind + 92 - 0.5 * low;
  /** What is below her waist goes a share of that way with a little hop, and back with another. */
  const shuffling = (one: Part, share: number, hop: number, leaning = {}): Layer => {
    const at = (way: number, down: number) => ({ x: one.transform.x + way * share * far, y: one.transform.y + down });
    return smooth(one, {
      6: still,
      11: at(0.55, nearer / 2 - hop),
      16: { ...at(1, nearer), ...leaning },
      [lifts]: still,
      [Math.round((lifts + last) / 2)]: at(0.45, (nearer - hop) / 2),
      [last]: rest,
    });
  };
  const held = smooth(animal, {
    0: { x: -65, y: 43, scale: 1.1 * scaleX },
    5: { x: -67, y: 36, turn: 5 },
    14: { x: x + 19, y: y - 20, turn: -4 },
    [down]: rest,
    [letsGo]: gone,
  });
  const { rightHand, leftHand, ...her } = seated({
    eyes: { 0: 'atAnimal', 19: 'atBoard', [last]: 'atTeacher' },
    mouth: { 0: 'smiling' },
    body: {
      5: { lean: 2 },
      11: { sway: 0.55 * far, dip: 10, lean: -3 },
      17: { sway: far, dip: 24, lean: -12 },
      [down]: { sway: far, dip: 26, lean: -14 },
      [lifts]: { sway: far, dip: 25, lean: -13 },
      [last]: {},
    },
    head: { 0: { tilt: -3 }, 5: { tilt: -4 }, 17: { tilt: 15, duck: 3 }, [lifts]: { tilt: 17, duck: 3 }, [last]: {} },
    left: {
      0: [40, 55, 88, 'cupped'],
      5: [42, 48, 92, 'cupped'],
      14: [-3 - x - behind - 16, y - 20, 78, 'cupped'],
      [down]: [-3 - x - behind, y - 3 - 0.25 * low, 76, 'cupped'],
      [letsGo]: [-3 - x - behind, y - 4, 75],
      [lifts + 1]: [-3 - x - behind - 10, y - 8, 70],
      [last]: inLap.left,
    },
    right: {
      0: [-18, 45, -84, 'cupped'],
      5: [-20, 39, -88, 'cupped'],
      10: [-14, 45, -70],
      17: [0, 61, -55],
      [lifts]: [0, 61, -55],
      [last]: inLap.right,
    },
    on: { left: 'ground' },
    pieces: {
      body: part('zorvabodycopy', ...waist),
      lap: shuffling(seat.lap, 0.7, 3, { skew: [0.4 * far - 2, -3], scale: [0.33, 0.42] }),
      nearKnee: shuffling(seat.nearKnee, 0.6, 2),
      farKnee: shuffling(seat.farKnee, 0.7, 3),
    },
  });
  clip(name, {
    frames: last + 1,
    // at first the near hand has it
    layers: [rightHand, leftHand, alongWith('rightHand', held), her, shuffling(shadow, 0.65, 0)],
    scripts: { [letsGo]: (_, game) => handOvers[kind].show(game), [last]: finish('jasDroppedAnim') },
  });
}

setsDown('zorvanormalsittingSheepcopy', 'sheep', 23);
setsDown('zorvanormalsitting_placetiger_step2', 'tiger', 20);

clip('mouse_01', { layers: centred('_155', 0, 0, { scale: 0.28 }) });
setsDown('zorvanormalsittingmouse', 'mouse', 20, 30);
