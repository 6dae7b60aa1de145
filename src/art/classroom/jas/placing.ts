/** Jas is given an animal, shuffles over on her knees and sets it on its board. */
import {
  type ClipName,
  centred,
  clip,
  figure,
  type Game,
  gone,
  type Keys,
  type Pair,
  type Part,
  part,
  rest,
  stepOf,
  still,
  switching,
} from '../../../library/index.ts';
import { type Acting, acting, HAND, seated, shadow } from '../../cast/jas/seated.ts';
import { toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { attentive } from './looks.ts';

/** As the room places her, mirrored. */
const ROOM = { x: 173.4, y: 353.3, scale: 0.867 };
/** A point of the stage in her own space. */
const fromStage = (x: number, y: number): Pair => [(ROOM.x - x) / ROOM.scale, (y - ROOM.y) / ROOM.scale];

const { body, skirt, nearLeg, farLeg } = seated(attentive).parts;
const LAST = 33;
/** She comes towards us too, so that her head passes below Rilou's eyes. */
const NEARER = 8;

/** `animal` stands as its board will show it from the frame `leaves` on; `shown` makes the board do so. */
function setsDown(name: ClipName, animal: Part, leaves: number, shown: (game: Game) => void): void {
  const { x, y, scaleX } = animal.transform;
  const [down, lifts] = [leaves - 1, leaves + 2];
  /** how far she has to come to reach its back */
  const far = x + 119 - 0.25 * Math.max(0, y - 70);
  /** A part of her goes a share of that way with a little hop, and back with another. */
  const shuffling = (one: Part, share: number, hop: number, leaning = {}): Keys => ({
    6: still,
    11: { x: one.transform.x + 0.55 * share * far, y: one.transform.y + NEARER / 2 - hop },
    16: { x: one.transform.x + share * far, y: one.transform.y + NEARER, ...leaning },
    [lifts]: still,
    [Math.round((lifts + LAST) / 2)]: { x: one.transform.x + 0.45 * share * far, y: one.transform.y + NEARER / 2 - hop / 2 },
    [LAST]: rest,
  });
  const leaning: Acting = {
    body: {
      5: { turn: 2 },
      11: { x: body.transform.x + 0.55 * far, y: 65, turn: -9 },
      17: { x: body.transform.x + far, y: 79, turn: -24 },
      [down]: { y: 81, turn: -27 },
      [lifts]: { y: 80, turn: -25 },
      [LAST]: rest,
    },
    face: { 0: { turn: -5 }, 5: { turn: -8 }, 17: { turn: 12 }, [lifts]: { turn: 14 }, [LAST]: rest },
  };
  const { nearHand, farHand, ...her } = acting(
    attentive,
    {
      ...leaning,
      backHair: { 8: still, 17: { turn: 5 }, [lifts]: still, [LAST]: rest },
      skirt: shuffling(skirt, 0.7, 3, { skew: [0.4 * far - 5, -6] }),
      nearLeg: shuffling(nearLeg, 0.6, 2),
      farLeg: shuffling(farLeg, 0.7, 3),
      farHand: {
        free: true,
        0: { x: -34, y: 56, turn: 88, pose: HAND.cupped },
        5: { x: -36, y: 49, turn: 92 },
        14: { x: x + 44, y: y - 28, turn: 78 },
        [down]: { x: x + 30, y: y - 6, turn: 68 },
        [leaves]: { pose: HAND.resting },
        [lifts + 1]: { x: x + 42, y: y - 16, turn: 70 },
        [LAST]: rest,
      },
      nearHand: {
        0: { x: -12, y: 46, turn: 84, pose: HAND.cupped },
        5: { x: -14, y: 40, turn: 88 },
        10: { x: -8, y: 46, turn: 70, pose: HAND.resting },
        17: { x: 6, y: 62, turn: 55 },
        [lifts]: still,
        [LAST]: rest,
      },
    },
    { body: 'zorvabodycopy' },
  );
  const held = figure({ animal }).smooth({
    animal: {
      0: { x: -56, y: 44, scale: 1.1 * scaleX },
      5: { x: -58, y: 37, turn: 5 },
      14: { x: x + 17, y: y - 28, turn: -4 },
      [down]: rest,
      [leaves]: gone,
    },
  });
  const looking = (eyes: ClipName, eyesPose?: number) => seated({ ...attentive, eyes, eyesPose }).smooth(leaning).eyes;
  // she doesn't blink before it stands
  const eyes = switching({ 0: looking('jaseye01_rilou_1', 0), 19: looking('jaseye01_lookteacher01_1'), [LAST]: her.eyes });
  clip(name, {
    frames: LAST + 1,
    layers: [nearHand, farHand, held, { ...her, eyes }, figure({ shadow }).smooth({ shadow: shuffling(shadow, 0.65, 0) })],
    scripts: {
      [leaves]: (_, game) => shown(game),
      [LAST]: (clip, game) => {
        clip.stop();
        game.jasDroppedAnim();
      },
    },
  });
}

setsDown('zorvanormalsittingSheepcopy', toyAnimal('sheepcopy', ...fromStage(282, 420.5), 51.6 / ROOM.scale), 23, (game) => {
  stepOf<'Level2'>(game)?.child('toy32').goTo('sheep');
  game.state.sheepSND = game.playSound('sheepSound');
});

setsDown(
  'zorvanormalsitting_placetiger_step2',
  toyAnimal('tigerpuzz', ...fromStage(296.3, 431.8), 55.4 / ROOM.scale),
  20,
  (game) => {
    if (game.state.currentAnimal) game.state.currentAnimal.visible = true;
    game.state.tigerSND = game.playSound('tigerSound');
  },
);

clip('mouse_01', { layers: centred('_155', 0, 0, { scale: 0.28 }) });
setsDown('zorvanormalsittingmouse', part('mouse_01', ...fromStage(299.4, 410), { scale: 0.956 / ROOM.scale }), 20, (game) => {
  const mouse = stepOf<'Level2'>(game)?.child('toy33').child('t1').child('mouse1');
  if (mouse) mouse.visible = true;
});
