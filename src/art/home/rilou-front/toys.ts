/**
 * Rilou from the front, with a toy animal in her hands: she says what it is and lifts it into its wagon. Table and train
 * are drawn here, exactly over the room's own.
 */

import {
  type ClipName,
  clip,
  gone,
  type Keys,
  masked,
  maskShape,
  moving,
  type Part,
  part,
  rectangle,
  rest,
  still,
  switching,
} from '../../../library/index.ts';
import { eyes, hand, handling, hanging, lips, speaking, withArms } from '../../cast/rilou/figure.ts';
import { caption } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { labels as trainAt } from '../toys/train.ts';
import { bowed, fromTheRoom, line, table } from './figure.ts';

const train = fromTheRoom('animal1', 389.9, 376.4, { scale: [0.779, 0.779], about: [0.1, 0.1] });

/** What she puts into a wagon is seen only above its rim. */
const aboveTheRims = maskShape(rectangle(-250, -100, 500, 214));

interface Toy {
  name: ClipName;
  /** the toy as it will sit in the train, by its middle */
  toy: Part;
  /** half its width: her hands are at its sides */
  half: number;
  /** the train's frame at this stop; it is loaded on the next */
  stop: number;
  text: number;
  voice: 'rilouBirdSound' | 'rilouHorseSound' | 'rilouHenSound' | 'rilouLionSound' | 'rilouCowSound' | 'rilouDogSound';
  /** her eyes shut, the caption comes, she speaks, the caption goes, she has said it */
  times: readonly [shut: number, comes: number, speaks: number, fades: number, said: number];
  /** how long she takes from there until it is aboard */
  loads?: number;
}

const toys: readonly Toy[] = [
  {
    name: 'Babynormalcopy2',
    toy: part('dds_01', -22.3, 97.4, { about: [14.9, -6.2], scale: 0.996 }),
    half: 24,
    stop: trainAt.toy1,
    text: 7,
    voice: 'rilouBirdSound',
    times: [7, 10, 23, 43, 49],
    loads: 31,
  },
  {
    name: 'Babynormalhorse',
    toy: part('horse1', -13.9, 95, { about: [51.5, 70.5], scale: 0.5 }),
    half: 22,
    stop: trainAt.toy2,
    text: 8,
    voice: 'rilouHorseSound',
    times: [6, 10, 20, 51, 54],
  },
  {
    name: 'BabynormalHen',
    toy: part('hen_01', 3.7, 93.7, { about: [1.8, -7], scale: 1.379, flip: true }),
    half: 18,
    stop: trainAt.toy3,
    text: 9,
    voice: 'rilouHenSound',
    times: [6, 11, 21, 48, 54],
  },
  {
    name: 'BabynormalLion',
    toy: part('dw', 33.9, 93.4, { about: [10.3, -9.7], scale: 1.304, pose: 1 }),
    half: 28,
    stop: trainAt.toy4,
    text: 10,
    voice: 'rilouLionSound',
    times: [7, 11, 21, 46, 49],
  },
  {
    name: 'Babynormalcow',
    toy: part('cow1_1', 48.2, 99.8, { about: [-18.8, -1.5], scale: 0.151, flip: true }),
    half: 28,
    stop: trainAt.toy5,
    text: 11,
    voice: 'rilouCowSound',
    times: [6, 10, 20, 46, 49],
  },
  {
    name: 'Babynormaldog',
    toy: part('fdw', 27.3, 99.7, { about: [-4, 7.1], scale: 1.254, pose: 1 }),
    half: 20,
    stop: trainAt.toy6,
    text: 12,
    voice: 'rilouDogSound',
    times: [5, 10, 20, 44, 51],
  },
];

for (const { name, toy, half, stop, text, voice, times, loads = 30 } of toys) {
  const [shut, comes, speaks, fades, said] = times;
  const aboard = said + loads;
  const end = said + 46;
  const { x, y } = toy.transform;
  const side = Math.sign(x);
  /** her hands hold on to the toy until it sits in the train */
  const held = { x: 0, y: 62 };
  const leftHand = hand(-half - 19, held.y + 19, 0, { flip: true, turn: -84, scale: 1.1 });
  const rightHand = hand(half + 17, held.y + 19, 0, { turn: 84, scale: 1.1 });
  /** a hand at the toy's side turns down with it into the wagon, lets go, and comes back over the table's edge */
  const seating = (handSide: 1 | -1, atRest: Part): Keys => ({
    [said + 11]: still,
    [said + 23]: { x: handSide * (half + 13), y: held.y + 9, turn: handSide * (handSide === side ? 14 : 56) },
    [aboard - 1]: { y: held.y - 6 },
    [aboard]: { x: x + handSide * (half + 13), y: y - 6, jump: true },
    [said + 33]: still,
    [said + 39]: { x: x / 2 + handSide * 42, y: 72, turn: 60 * handSide },
    [end]: atRest,
  });
  const { scaleX, scaleY } = toy.transform;
  const spoken = speaking(speaks, said);
  const her = withArms(
    handling({ leftHand, rightHand, toy: toy.at(held.x, held.y) }, { leftHand: 'toy', rightHand: 'toy' })
      .with(
        { ...eyes('Rilou4st4rtable'), ...lips, ahead: eyes('Rilou1Eyefrontblink', { inStep: 10 }).eyes },
        { lips: 'face', ahead: 'face' },
      )
      .smooth({
        ...spoken,
        mouth: { ...spoken.mouth, [said + 23]: { pose: 7, jump: true }, [end - 2]: { pose: 3, jump: true } },
        eyes: { [shut]: { pose: 7, jump: true }, [comes]: gone, [said]: rest },
        ahead: { 0: gone, [comes]: still, [said]: gone },
        toy: {
          [shut]: { y: held.y + 5 },
          [comes]: { y: held.y },
          [speaks]: { y: held.y - 7, turn: -6, scale: [scaleX * 1.15, scaleY * 1.15] },
          [said]: still,
          [said + 11]: rest,
          [said + 23]: { x, y: held.y + 2 },
          [aboard - 1]: { y },
          [aboard]: gone,
        },
        leftHand: seating(-1, hanging.leftHand),
        rightHand: seating(1, hanging.rightHand),
        face: {
          [shut]: { y: -75 },
          [comes]: { y: -81 },
          [speaks]: { x: 8, y: -83, turn: 5 },
          [said]: still,
          [said + 11]: rest,
          [said + 23]: { x: 9 * side, y: -76, turn: 5 * side },
          [said + 31]: { x: 13 * side, y: -69, turn: 7 * side },
          [said + 38]: still,
          [end]: rest,
        },
        body: {
          [said + 11]: still,
          [said + 23]: { skew: [2 * side, 0], scale: [1.02, 0.985] },
          [said + 31]: { skew: [3 * side, 0], ...bowed },
          [said + 38]: still,
          [end]: rest,
        },
      }),
  );
  const { toy: animal, leftHand: farHand, rightHand: nearHand, leftForearm, rightForearm, ...rider } = her;
  const says = caption(line(text), [comes, comes + 6, fades, fades + 6]);
  const { load } = moving({ load: train.by(0, 0, { pose: stop }) }, { load: { [aboard]: { pose: stop + 1, jump: true } } });
  // the toys look to the left: on that side her hand is behind them, and leaves their faces free
  const behindTheTrain = [load, table, nearHand, animal, farHand, leftForearm, rightForearm, rider];
  clip(name, {
    frames: end + 1,
    layers: switching({
      0: [says, behindTheTrain],
      [said + 24]: [masked(aboveTheRims, nearHand, animal), load, farHand, leftForearm, rightForearm, table, rider],
      [said + 39]: behindTheTrain,
    }),
    scripts: {
      [speaks]: (_, game) => game.playSound(voice),
      [end]: finish('toyDropped'),
    },
  });
}
