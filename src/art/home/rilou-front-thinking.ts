/** Rilou from the front: thinking, a finger at her chin, and putting her clay turtle on the back table. */
import { clip, gone, rest, still } from '../../library/index.ts';
import { eyes, hand, handling, hanging, inhaled, swayed, turtleInHands, withArms } from './rilou-front.ts';

type Look = Parameters<typeof eyes>[0];

/** She taps her chin, her head swaying. */
function thinking(look: Look, middle: number) {
  const end = middle * 2;
  return {
    frames: end + 1,
    layers: withArms(
      handling({ leftHand: hand(-58.2, 36.8, 14, { turn: -146.4 }), rightHand: hanging.rightHand })
        .with(eyes(look))
        .moving({
          leftHand: { [middle]: { x: -69.3, y: 35.7, turn: -192.8 }, [end]: rest },
          face: { [middle]: swayed, [end]: rest },
          body: { [middle]: inhaled, [end]: rest },
        }),
    ),
  };
}

/** She thinks that the cookies are all gone. */
clip('Babythink', {
  ...thinking('Rilou4st4rtable', 14),
  scripts: {
    28: (clip, game) => {
      game.state.loopCntH++;
      if (game.state.loopCntH < 3) return;
      clip.stop();
      game.state.loopCntH = 0;
      game.think1Done();
    },
  },
});

/** She thinks of a clay turtle. */
clip('Babythinkcopy', {
  ...thinking('Rilou4st4rtableclay_002', 12),
  scripts: {
    24: (clip, game) => {
      game.state.loopCntH++;
      if (game.state.loopCntH < 3) return;
      clip.stop();
      game.state.loopCntH = 0;
      game.actionDone();
    },
  },
});

/** She thinks of a ride for her toy animals. */
clip('Babythink_side', {
  ...thinking('Rilou4st4rtable_side', 12),
  scripts: {
    24: (clip, game) => {
      if (game.state.currentBaby?.currentLabel !== 'think3') return;
      game.state.loopCntH++;
      if (game.state.loopCntH < 4) return;
      clip.stop();
      game.state.loopCntH = 0;
      game.think3Done();
    },
  },
});

/** She thinks, for as long as she is shown. */
clip('Babythinkcopy2', thinking('Rilou4st4rtable', 12));

/** She turns to the table at her right, puts her clay turtle there, and turns back. */
clip('blurrilou_back_claydroop', {
  frames: 25,
  layers: withArms(
    handling(turtleInHands)
      .with({ sideways: eyes('Rilou1Eyeegle').eyes }, { sideways: 'face' })
      .moving({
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
        face: { 5: { x: 15.4, y: -80.2, turn: 8.5 }, 14: still, 24: rest },
        eyes: { 5: gone, 24: rest },
        sideways: { 0: gone, 5: still, 24: gone },
        body: { 5: still, 10: { skew: [-4, 0] }, 14: still, 24: rest },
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
