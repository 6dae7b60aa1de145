/** Rilou from the front: thinking, a finger at her chin, and putting her clay turtle on the back table. */
import { clip, gone, rest, still } from '../../library/index.ts';
import type { Game } from '../../library/names/index.ts';
import { eyes, hand, handling, hanging, withArms } from '../shared/rilou-figure.ts';
import { inhaled, inTurn, raised, swayed, turtleInHands } from './rilou-front.ts';

type Look = Parameters<typeof eyes>[0];

const atChin = hand(-56, 52, 14, { turn: -156, scale: 1.15 });

/** She raises a finger to her chin and taps it, her head swaying, until she has it. */
function thinking(look: Look, end: number, done: (game: Game) => void) {
  const taps = Math.floor((end - 10) / 14);
  return {
    frames: end + 1,
    layers: withArms(
      handling({ leftHand: atChin, rightHand: hanging.rightHand })
        .with(eyes(look))
        .flowing({
          leftHand: raised(atChin, inTurn(0, taps, 14, { x: -60, y: 54, turn: -170 }, rest), end),
          mouth: { [end - 9]: { pose: 3, jump: true } },
          face: { ...inTurn(0, taps, 14, swayed, rest), [end - 6]: { x: 0, y: -84, turn: 0 }, [end]: rest },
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
/** She thinks, and nothing follows. */
clip(
  'Babythinkcopy2',
  thinking('Rilou4st4rtable', 86, () => {}),
);

/** She turns to the table at her right, puts her clay turtle there, and turns back. */
clip('blurrilou_back_claydroop', {
  frames: 25,
  layers: withArms(
    handling(turtleInHands)
      .with({ sideways: eyes('Rilou1Eyeegle').eyes }, { sideways: 'face' })
      .flowing({
        turtle: {
          5: { x: 59.6, y: 134.8, turn: 0 },
          10: { x: 142.7, y: 81.9, turn: -11.9 },
          // now it lies exactly where the room's own is
          14: { x: 197.6, y: 86.2, turn: -1.6 },
          15: gone,
        },
        rightHand: {
          5: { x: 65.6, y: 115.7, turn: -36.2 },
          10: { x: 126, y: 63.3, turn: -99.2 },
          12: { x: 138, y: 64, turn: -95 },
          14: { x: 111.8, y: 88.8, turn: -58.7 },
          24: { x: 40.7, y: 107, turn: 0 },
        },
        leftHand: { 5: { x: -59.7, y: 114.3, turn: 0, pose: 0 }, 14: still, 24: { x: -53.5, y: 111.8 } },
        face: { 5: { x: 15.4, y: -80.2, turn: 8.5 }, 10: { x: 44, y: -75, turn: 12 }, 14: still, 24: rest },
        eyes: { 5: gone, 24: rest },
        sideways: { 0: gone, 5: still, 24: gone },
        body: { 3: still, 10: { skew: [9, 0] }, 14: still, 24: rest },
      }),
  ),
  scripts: {
    15: (_, { state }) => {
      const turtle = state.currentStep?.child('turtle2');
      if (!turtle) return;
      turtle.goTo('clay9');
      turtle.visible = true;
    },
    24: (clip, game) => {
      clip.stop();
      game.placedTurtle();
    },
  },
});
