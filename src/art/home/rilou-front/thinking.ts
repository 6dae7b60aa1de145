/** Rilou from the front: thinking, a finger at her chin, and putting her clay turtle on the back table. */

import { clip, type Game, gone, rest, stepOf, still } from '../../../library/index.ts';
import { type Eyes, eyes, hand, handling, hanging, withArms } from '../../cast/rilou/figure.ts';
import { inhaled } from '../../cast/rilou/watching.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { atTheBack, fromTheRoom, turtleInHands } from './figure.ts';

/** One finger at her chin, the other arm across her chest. */
const atChin = hand(-40, 50, 14, { turn: -152, scale: 1.45 });
const tapped = { x: -45, y: 53, turn: -166 };
const acrossChest = hand(-14, 84, 0, { turn: 78, scale: 1.15 });
/** The hand that will be at her chin, while it still hangs. */
const low = hand(-57, 118.1, 0);
const pondering = { x: 8, y: -80.5, turn: 5 };

/** She raises a finger to her chin and taps it, her head swaying, until she has it. */
function thinking(look: Eyes, end: number, done: (game: Game) => void) {
  const taps = Math.floor((end - 10) / 14);
  return {
    frames: end + 1,
    layers: withArms(
      handling({ leftHand: atChin, rightHand: acrossChest })
        .with(eyes(look))
        .smooth({
          leftHand: {
            0: hanging.leftHand,
            1: low,
            7: atChin,
            ...inTurn(0, taps, 14, tapped, atChin),
            [end - 7]: atChin,
            [end - 1]: low,
            [end]: hanging.leftHand,
          },
          rightHand: { 0: hanging.rightHand, 6: acrossChest, [end - 6]: still, [end]: hanging.rightHand },
          mouth: { [end - 9]: { pose: 3, jump: true } },
          face: { ...inTurn(0, taps, 14, pondering, rest), [end - 6]: { x: 0, y: -84, turn: 0 }, [end]: rest },
          body: { ...inTurn(0, taps, 14, inhaled, rest), [end]: rest },
        }),
    ),
    scripts: {
      [end]: (clip: { stop(): void }, game: Game) => {
        clip.stop();
        done(game);
      },
    },
  };
}

/** She thinks that the cookies are all gone. */
clip(
  'Babythink',
  thinking('Rilou4st4rtable', 86, (game) => game.think1Done()),
);
/** She thinks of a clay turtle. */
clip(
  'Babythinkcopy',
  thinking('Rilou4st4rtableclay_002', 74, (game) => game.actionDone()),
);
/** She thinks of a ride for her toy animals. */
clip(
  'Babythink_side',
  thinking('Rilou4st4rtable_side', 99, (game) => {
    if (game.state.currentBaby?.currentLabel === 'think3') game.think3Done();
  }),
);
/** She thinks on and on, and nothing follows. */
clip('Babythinkcopy2', {
  frames: 25,
  layers: withArms(
    handling({ leftHand: atChin, rightHand: acrossChest })
      .with(eyes('Rilou4st4rtable'))
      .smooth({ leftHand: { 12: tapped, 24: rest }, face: { 12: pondering, 24: rest } }),
  ),
});

const onTheTable = fromTheRoom('brownclay_1', 359, 239, { scale: [0.428, 0.428], turn: -1.6, pose: 11 }, atTheBack);

/** She turns to the table at her right, puts her clay turtle there, and turns back. */
clip('blurrilou_back_claydroop', {
  frames: 25,
  layers: withArms(
    handling(turtleInHands)
      .with({ sideways: eyes('Rilou1Eyeegle', { pose: 0 }).eyes }, { sideways: 'face' })
      .smooth({
        turtle: { 5: { x: 74, y: 62, turn: -4 }, 10: onTheTable.by(-12, -22, { turn: -8 }), 14: onTheTable, 15: gone },
        rightHand: {
          5: { x: 66, y: 82, turn: -70 },
          10: { x: 118, y: 42, turn: -104 },
          14: { x: 124, y: 58, turn: -92 },
          16: still,
          24: hanging.rightHand,
        },
        leftHand: { 5: { x: -59.7, y: 114.3, turn: 0, pose: 0 }, 14: still, 24: hanging.leftHand },
        face: { 5: { x: 15.4, y: -80.2, turn: 8.5 }, 10: { x: 44, y: -75, turn: 12 }, 14: still, 24: rest },
        eyes: { 5: gone, 24: rest },
        sideways: { 0: gone, 5: still, 24: gone },
        body: { 3: still, 10: { skew: [9, 0] }, 14: still, 24: rest },
      }),
  ),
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
