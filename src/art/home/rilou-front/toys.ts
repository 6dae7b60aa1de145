/**
 * Rilou from the front, with a toy animal: she holds it up beside her face, says what it is and lifts it into its wagon.
 * Table and train are drawn here, exactly over the room's own.
 */

import {
  type ClipName,
  clip,
  gone,
  masked,
  maskShape,
  moving,
  rectangle,
  smooth,
  still,
  switching,
  transformed,
} from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { type Hand, hanging, type Pose, rilou } from '../../cast/rilou/at-home.ts';
import { saying } from '../../cast/rilou/expression.ts';
import { riders } from '../../cast/toys/train.ts';
import { withLine } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { caption, inTurn, type Track } from '../../shared/motions.ts';
import { received } from '../../shared/receiving.ts';
import { finish } from '../../shared/scripts.ts';
import { stops } from '../toys/train.ts';
import { bowed, fromTheRoom, line, table } from './figure.ts';

const train = fromTheRoom('animal1', 400, 381, { scale: [0.7, 0.7] });
const { scaleX: trainScale } = train.transform;

/** What she puts into a wagon is seen only above its rim. */
const aboveTheRims = maskShape(rectangle(-250, -200, 500, 200 + transformed(train.transform.matrix, { x: 0, y: 12 }).y));

interface Toy {
  name: ClipName;
  animal: keyof ReturnType<typeof riders>;
  /** half its width and height as it sits in the train */
  half: readonly [width: number, height: number];
  voice: 'rilouBirdSound' | 'rilouHorseSound' | 'rilouHenSound' | 'rilouLionSound' | 'rilouCowSound' | 'rilouDogSound';
  /** her eyes shut, the caption comes, she speaks, she lowers the toy */
  times: readonly [shut: number, comes: number, speaks: number, lowers: number];
  /** how long she takes from there until it is aboard */
  loads?: number;
}

/** In the order of the train's stops. */
const toys: readonly Toy[] = [
  {
    name: 'Babynormalcopy2',
    animal: 'bird',
    half: [38, 34],
    voice: 'rilouBirdSound',
    times: [7, 10, 23, 58],
    loads: 31,
  },
  {
    name: 'Babynormalhorse',
    animal: 'horse',
    half: [32, 44],
    voice: 'rilouHorseSound',
    times: [6, 10, 20, 54],
  },
  {
    name: 'BabynormalHen',
    animal: 'hen',
    half: [27, 38],
    voice: 'rilouHenSound',
    times: [6, 11, 21, 54],
  },
  {
    name: 'BabynormalLion',
    animal: 'lion',
    half: [45, 42],
    voice: 'rilouLionSound',
    times: [7, 11, 21, 58],
  },
  {
    name: 'Babynormalcow',
    animal: 'cow',
    half: [44, 41],
    voice: 'rilouCowSound',
    times: [6, 10, 20, 49],
  },
  {
    name: 'Babynormaldog',
    animal: 'dog',
    half: [35, 40],
    voice: 'rilouDogSound',
    times: [5, 10, 20, 51],
  },
];

/** Where she has taken it from the child's finger. */
const taken = { x: -112, y: 4 };

/** Then she holds it up beside her face, each as tall as another: its middle, its right edge, and half its height. */
const shown = { y: -26, right: -86, half: 50 };
/** Her hand lies flat under the middle of it, so far from there its wrist. */
const flat = 92;
const underIt = { x: 17, y: 9 };
/** While she speaks it hops on her hand, as if it were speaking. */
const hop = 8;

toys.forEach(({ name, animal, half: [halfWidth, halfHeight], voice, times, loads = 30 }, index) => {
  const [shut, comes, speaks, lowers] = times;
  const aboard = lowers + loads;
  const end = lowers + 46;
  const stop = stops[index] as (typeof stops)[number];
  const rider = riders()[animal];
  const inTrain = { x: stop.x + rider.transform.x, y: rider.transform.y };
  const { x, y } = transformed(train.transform.matrix, inTrain);
  const sized = (size: number) => ({
    scale: [rider.transform.scaleX * trainScale * size, rider.transform.scaleY * trainScale * size] as const,
  });
  const large = shown.half / halfHeight;
  const shownX = shown.right - halfWidth * large;

  /** a hand at the toy's side, on its way into the wagon */
  const beside = (side: 1 | -1, toyX: number, toyY: number, size = 1): Hand => [
    side * toyX + 0.8 * halfWidth * size + 13,
    toyY + 6,
    -70,
  ];
  const hops = <Key>(down: Key, up: Key) => ({
    ...inTurn(speaks, 2 * Math.floor((lowers - speaks) / 8), 4, up, down),
    [lowers]: down,
  });
  const lowered = { x: 0.6 * x - 20, y: 44 };
  /** from its place at her side into the wagon and back, behind the table */
  const loading = (side: 1 | -1): Track<Hand> => ({
    [lowers + 12]: beside(side, lowered.x, lowered.y, large),
    [lowers + 23]: beside(side, x, y - 40),
    [aboard - 1]: beside(side, x, y - 8),
    [lowers + 33]: beside(side, x, y - 8),
    [lowers + 39]: [(side * x) / 2 + 42, 72, -60],
    [end]: hanging,
  });
  const bent: Pose = { ...bowed, tilt: -5 };
  const telling: Pose = { tilt: 6, duck: -2 };
  const palm = (lower: number): Hand => [-shownX - underIt.x, shown.y + lower + shown.half + underIt.y, flat, 'open'];
  const her = rilou({
    poses: {
      [shut]: { duck: 6 },
      [comes]: { tilt: 4 },
      [speaks]: telling,
      [lowers]: telling,
      [lowers + 12]: { duck: 3 },
      [lowers + 23]: { stretch: 0.985, tilt: -4, duck: 3 },
      [lowers + 31]: bent,
      [lowers + 38]: bent,
      [end]: {},
    },
    left: {
      0: hanging,
      [received]: [-taken.x - underIt.x, taken.y + 0.9 * shown.half + underIt.y, flat, 'open'],
      [comes + 2]: palm(0),
      ...hops(palm(0), palm(-hop)),
      ...loading(-1),
    },
    right: { 0: hanging, [lowers]: hanging, ...loading(1) },
    on: both('ground'),
    eyes: { 0: 'downLeft', [shut]: 'shut', [comes]: 'ahead', [lowers]: 'downLeft' },
    mouth: withLine({ 0: 'smiling', [lowers + 23]: 'laughing', [end - 2]: 'eager' }, saying(lips[voice], speaks)),
  });
  const toy = smooth(rider.at(taken.x, taken.y, { ...sized(large * 0.9), turn: -10 }), {
    0: gone,
    [received]: still,
    [comes + 2]: { x: shownX, y: shown.y, turn: 0, ...sized(large) },
    ...hops({ y: shown.y }, { y: shown.y - hop }),
    [lowers + 12]: { ...lowered, ...sized(1 + (large - 1) / 2) },
    [lowers + 23]: { x, y: y - 40, ...sized(1 + (large - 1) / 4) },
    [aboard - 1]: { y, ...sized(1) },
    [aboard]: gone,
  });
  const { leftHand, rightHand, leftForearm, rightForearm, ...body } = her;
  const said = Math.min(speaks + lips[voice].length, end - 7);
  const says = caption(line(animal), [comes, comes + 6, said, said + 6]);
  const load = moving(train.by(0, 0, { pose: stop.frame }), { [aboard]: { pose: stop.frame + 1, jump: true } });
  // the toys look to the left: on that side her hand is behind them, and leaves their faces free
  const behindTheTrain = [load, table, rightHand, toy, leftHand, leftForearm, rightForearm, body];
  clip(name, {
    frames: end + 1,
    layers: [
      says,
      switching({
        0: behindTheTrain,
        [lowers + 24]: [masked(aboveTheRims, rightHand, toy), load, leftHand, leftForearm, rightForearm, table, body],
        [lowers + 39]: behindTheTrain,
      }),
    ],
    scripts: {
      [speaks]: (_, game) => game.playSound(voice),
      [end]: finish('toyDropped'),
    },
  });
});
