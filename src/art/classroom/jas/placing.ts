/** Jas is given an animal, shuffles over on her knees and sets it on its board. */
import {
  bone,
  type ClipName,
  centred,
  clip,
  endBone,
  figure,
  gone,
  type Keys,
  type Part,
  rest,
  still,
  switching,
} from '../../../library/index.ts';
import { hand } from '../../cast/jas/rig.ts';
import { type Acting, acting, seated, shadow } from '../../cast/jas/seated.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { finish } from '../../shared/scripts.ts';
import { type Animal, handOvers } from '../room/hand-over.ts';
import { seats } from '../room/layout.ts';
import { attentive } from './looks.ts';

const space = localSpace(seats.jas);

const { body, skirt, nearLeg, farLeg } = seated(attentive).parts;
const last = 33;
/** She comes towards us too, and keeps her head back, so that it stays clear of Rilou's face. */
const nearer = 14;

/** Its board shows the animal from the frame `letsGo` on. Her wrist is so far `behind` its middle. */
function setsDown(name: ClipName, kind: Animal, letsGo: number, behind = 38): void {
  const animal = handOvers[kind].placed(space);
  const { x, y, scaleX } = animal.transform;
  const [down, lifts] = [letsGo - 1, letsGo + 2];
  /** how far she has to come to reach its back */
  const far = x + behind + 87 - 0.45 * Math.max(0, y - 70);
  /** A part of her goes a share of that way with a little hop, and back with another. */
  const shuffling = (one: Part, share: number, hop: number, leaning = {}): Keys => ({
    6: still,
    11: { x: one.transform.x + 0.55 * share * far, y: one.transform.y + nearer / 2 - hop },
    16: { x: one.transform.x + share * far, y: one.transform.y + nearer, ...leaning },
    [lifts]: still,
    [Math.round((lifts + last) / 2)]: { x: one.transform.x + 0.45 * share * far, y: one.transform.y + nearer / 2 - hop / 2 },
    [last]: rest,
  });
  const leaning: Acting = {
    body: {
      5: { turn: 2 },
      11: { x: body.transform.x + 0.55 * far, y: 72, turn: -3 },
      17: { x: body.transform.x + far, y: 86, turn: -12 },
      [down]: { y: 88, turn: -14 },
      [lifts]: { y: 87, turn: -13 },
      [last]: rest,
    },
    face: { 0: { turn: -3 }, 5: { turn: -4 }, 17: { turn: 15, y: -6 }, [lifts]: { turn: 17 }, [last]: rest },
  };
  const { nearHand, farHand, ...her } = acting(
    attentive,
    {
      ...leaning,
      farUpperArm: { 8: still, [down]: { x: -20, y: 14 }, [lifts]: still, [last]: rest },
      skirt: shuffling(skirt, 0.7, 3, { skew: [0.4 * far - 2, -3], scale: [0.33, 0.42] }),
      nearLeg: shuffling(nearLeg, 0.6, 2),
      farLeg: shuffling(farLeg, 0.7, 3),
      farHand: {
        free: true,
        0: { x: -34, y: 56, turn: 88, pose: hand.cupped },
        5: { x: -36, y: 49, turn: 92 },
        14: { x: x + behind + 16, y: y - 20, turn: 78 },
        [down]: { x: x + behind, y: y - 3 - 0.25 * Math.max(0, y - 70), turn: 76 },
        [letsGo]: { pose: hand.resting },
        [lifts + 1]: { x: x + behind + 10, y: y - 8, turn: 70 },
        [last]: rest,
      },
      nearHand: {
        0: { x: -12, y: 46, turn: 84, pose: hand.cupped },
        5: { x: -14, y: 40, turn: 88 },
        10: { x: -8, y: 46, turn: 70, pose: hand.resting },
        17: { x: 6, y: 62, turn: 55 },
        [lifts]: still,
        [last]: rest,
      },
    },
    { body: 'zorvabodycopy' },
  );
  const held = figure({ animal }).smooth({
    animal: {
      0: { x: -56, y: 44, scale: 1.1 * scaleX },
      5: { x: -58, y: 37, turn: 5 },
      14: { x: x + 19, y: y - 20, turn: -4 },
      [down]: rest,
      [letsGo]: gone,
    },
  });
  const looking = (eyes: ClipName) => seated({ ...attentive, eyes }).smooth(leaning).eyes;
  const eyes = switching({ 0: looking('jaseye01_rilou_1'), 19: looking('jaseye01_lookteacher01_1'), [last]: her.eyes });
  bone('head', her.face, eyes);
  endBone('nearHand', nearHand, held);
  clip(name, {
    frames: last + 1,
    layers: [nearHand, farHand, held, { ...her, eyes }, figure({ shadow }).smooth({ shadow: shuffling(shadow, 0.65, 0) })],
    scripts: { [letsGo]: (_, game) => handOvers[kind].show(game), [last]: finish('jasDroppedAnim') },
  });
}

setsDown('zorvanormalsittingSheepcopy', 'sheep', 23);
setsDown('zorvanormalsitting_placetiger_step2', 'tiger', 20);

clip('mouse_01', { layers: centred('_155', 0, 0, { scale: 0.28 }) });
setsDown('zorvanormalsittingmouse', 'mouse', 20, 30);
