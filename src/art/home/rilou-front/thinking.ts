/** Rilou from the front: thinking, a finger at her chin, and putting her clay turtle on the back table. */

import { clip, type Game, gone, part, smooth, stepOf } from '../../../library/index.ts';
import { type Acting, type Pose, rilou } from '../../cast/rilou/at-home.ts';
import { caption, inTurn } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { lines } from './captions.ts';
import { atTheBack, fromTheRoom, holding } from './figure.ts';

/** One finger at her chin (0) or tapping it (1), the other arm across her chest. */
const pondering = (tap: number): Pose => ({
  stretch: 1 + 0.008 * tap,
  tilt: 5 * tap,
  left: [40 + 5 * tap, 50 + 3 * tap, -152 - 14 * tap, 'pointing', 1.45],
  right: [-14, 84, -78],
});

/** She raises a finger to her chin and taps it, her head swaying, until she has it. Her thought is seen beside her head. */
function thinking(
  thought: keyof typeof lines,
  look: Acting['eyes'][number],
  end: number,
  done: (game: Game) => void,
  { x, y, scale } = { x: 116, y: -86, scale: 1 },
) {
  const taps = Math.floor((end - 10) / 14);
  return {
    frames: end + 1,
    layers: [
      caption(lines[thought].at(x, y, { scale: scale / 5 }), [0, 5, end - 6, end - 1], { scale }),
      rilou({
        poses: {
          0: {},
          7: pondering(0),
          ...inTurn(0, taps, 14, pondering(1), pondering(0)),
          [end - 7]: { ...pondering(0), duck: -2 },
          [end]: {},
        },
        eyes: { 0: look },
        mouth: { 0: 'smiling', [end - 9]: 'eager' },
      }),
    ],
    scripts: { [end]: finish(done) },
  };
}

/** She thinks that the cookies are all gone. */
clip(
  'Babythink',
  thinking('plateGoes', 'down', 86, (game) => game.think1Done()),
);
/** She thinks of a clay turtle. */
clip(
  'Babythinkcopy',
  thinking('clayTurtle', 'downLeft', 74, (game) => game.actionDone()),
);
/** She thinks of a ride for her toy animals. */
clip(
  'Babythink_side',
  thinking(
    'trainRide',
    'right',
    99,
    (game) => {
      if (game.state.currentBaby?.currentLabel === 'think3') game.think3Done();
    },
    // she is small there, her thought isn't
    { x: 140, y: -88, scale: 1.47 },
  ),
);
/** She thinks on and on, and nothing follows. */
clip('Babythinkcopy2', {
  frames: 25,
  layers: rilou({
    poses: { 0: pondering(0), 12: pondering(1), 24: pondering(0) },
    eyes: { 0: 'down' },
    mouth: { 0: 'smiling' },
    loops: true,
  }),
});

const onTheTable = fromTheRoom('brownclay_1', 359, 239, { scale: [0.428, 0.428], turn: -1.6, pose: 11 }, atTheBack);

const putDown = smooth(part('brownclay_1', -0.5, 57, { scale: 1.134, pose: 11 }), {
  5: { x: 74, y: 62, turn: -4 },
  10: onTheTable.by(-12, -22, { turn: -8 }),
  14: onTheTable,
  15: gone,
});
const atTable: Pose = { lean: 7, tilt: 9, duck: 6 };

/** She turns to the table at her right, puts her clay turtle there, and turns back. */
clip('blurrilou_back_claydroop', {
  frames: 25,
  layers: rilou({
    poses: {
      0: holding(),
      5: { tilt: 9, right: [66, 82, 70] },
      10: { ...atTable, right: [118, 42, 104] },
      14: { ...atTable, right: [124, 58, 92] },
      16: { ...atTable, right: [124, 58, 92] },
      24: {},
    },
    on: { right: 'ground' },
    eyes: { 0: 'ahead', 5: 'downRight', 22: 'ahead' },
    mouth: { 0: 'smiling' },
    things: { turtle: { shows: putDown, on: 'ground', behind: 'rightHand' } },
  }),
  scripts: {
    15: (_, game) => {
      const turtle = stepOf<'Level1'>(game)?.child('turtle2');
      if (!turtle) return;
      turtle.goTo('clay9');
      turtle.visible = true;
    },
    24: finish('placedTurtle'),
  },
});
