/** Rilou from the front: waiting, looking at something, her moods, laughing and clapping. */

import { clip, type FigureChanges, gone, moving, part, rest, still } from '../../../library/index.ts';
import { eyes, hand, handling, hanging, mouth, standing, withArms } from '../../cast/rilou/figure.ts';
import { bobbing, inhaled } from '../../cast/rilou/watching.ts';
import { inTurn } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { raised, swayed, turtleInHands } from './figure.ts';

const swaying = { face: { 12: swayed, 24: rest }, body: { 12: inhaled, 24: rest } } as const;

/** She stands and waits. */
clip('Babynormal', { frames: 25, layers: standing(swaying) });

/** She has glided from the child’s finger to the front table’s far edge; there she sinks down behind it and settles. */
clip('rilouStepsNear', {
  frames: 14,
  layers: moving(
    { her: part('Babynormal', 0, 255, { about: [0, 255], pose: 0 }) },
    { her: { 0: gone, 5: { y: 126 }, 9: { y: 255, scale: [1.03, 0.95], ease: -1 }, 11: { scale: [0.99, 1.015] }, 13: rest } },
  ),
  scripts: {
    13: (_, { state }) => state.currentBaby?.goTo('normal'),
  },
});

/** She looks down at the train on the table. */
clip('Babynormal_look_trainonfronttable_step1', {
  frames: 25,
  layers: standing(swaying, eyes('Rilou4st4rtabledo')),
});

/** She looks up at mom. */
clip('Babynormal_look_mom_step111', { frames: 25, layers: standing(swaying, eyes('Rilou4st4rtablebackl')) });

const bentToVivo = { x: 15.7, y: -80.3, turn: 8.7 };
/** She looks at Vivo beside her, her head bent towards her, for as long as Vivo eats. */
clip('Babynormal_look_katyontable_step1', {
  frames: 130,
  layers: standing(
    {
      face: { ...inTurn(-3, 9, 12, bentToVivo, { x: 10, y: -81.1, turn: 5.3 }), 117: still, 129: rest },
      body: inTurn(0, 10, 12, inhaled, rest),
    },
    eyes('Rilou4st4rtableback'),
  ),
});

/** She looks over at the toy train, three times to and fro, and begins to think. */
clip('Babylookattoytrainside_step1', {
  frames: 25,
  layers: standing({ ...swaying, face: { 8: { x: 13, y: -79.5, turn: 8 }, 16: still, 24: rest } }, eyes('Rilou4st4rtableback')),
  scripts: {
    24: passes(3, ({ state }) => state.currentBaby?.goTo('think3')),
  },
});

const sobbing = {
  face: { 9: { x: -2.1, y: -86.3 }, 18: rest },
  mouth: {
    0: { y: -2.5, scale: [1.014, 1.036] },
    9: { y: -5.9, scale: [1.014, 0.87] },
    18: { y: -2.5, scale: [1.014, 1.036] },
  },
  body: { 9: { scale: [1, 1.015] }, 18: rest },
} as const;

/** She is worried. */
clip('Babywatchtense_001', { frames: 25, layers: standing(bobbing, { ...eyes('Rilou4st4tense'), ...mouth(0) }) });

/** She sobs. */
clip('Babysobbing_001', { frames: 19, layers: standing(sobbing, { ...eyes('Rilou5crysobing'), ...mouth(0) }) });

const withTurtle = handling(turtleInHands);

/** She holds her clay turtle in both hands; they sink in the middle of the loop. */
function holdingTurtle(her: typeof withTurtle, middle: number, head: FigureChanges<typeof withTurtle.parts>) {
  const end = middle * 2;
  return {
    frames: end + 1,
    layers: withArms(
      her.smooth({
        ...head,
        rightHand: { [middle]: turtleInHands.rightHand.by(0, 4), [end]: rest },
        turtle: { [middle]: turtleInHands.turtle.by(-1.9, 4), [end]: rest },
        leftHand: { [middle]: turtleInHands.leftHand.by(0, 4), [end]: rest },
      }),
    ),
  };
}

/** She waits with her clay turtle. */
clip('blurrilou_back_clay', holdingTurtle(withTurtle, 12, swaying));

/** She is worried, the turtle in her hands. */
clip('Babywatchtense_with_turtles', holdingTurtle(withTurtle.with({ ...eyes('Rilou4st4tense'), ...mouth(0) }), 12, bobbing));

/** She sobs, the turtle in her hands. */
clip('Babysobbing_with_turtles', holdingTurtle(withTurtle.with({ ...eyes('Rilou5crysobing'), ...mouth(0) }), 9, sobbing));

const aboutHerChin = { x: -0.8, y: 25.4, about: [-0.9, 110.7] } as const;
/** She laughs, her head rocking about her chin. */
clip('Babylaugh_001', {
  frames: 11,
  layers: standing(
    {
      face: { 0: aboutHerChin, 5: { x: -1, y: 21.9, turn: 1.9 }, 10: { ...aboutHerChin, turn: 0 } },
      body: { 5: { scale: [1, 1.012] }, 10: rest },
    },
    {
      ...eyes('rilouLaughingEyes'),
      mouth: part('Babymouth01_1', -1.9, -4.3, { scale: 0.95, pose: 7 }),
    },
  ),
});

/** A happy moment is as long as this: her hands come up for it, clap seven times, and go down. */
const happy = 80;

const apart = { rightHand: hand(38, 68, 11, { turn: 138 }), leftHand: hand(-37, 66, 5, { turn: 186 }) };
const clapping = (look: 'Rilou3st4happy' | 'rilouLaughingEyes') =>
  withArms(
    handling(apart)
      .with({ ...eyes(look), ...mouth(7) })
      .smooth({
        rightHand: raised(apart.rightHand, inTurn(5, 14, 5, { x: 13, y: 61, turn: 155 }, rest), happy - 1),
        leftHand: raised(apart.leftHand, inTurn(5, 14, 5, { x: -12, y: 59, turn: 172 }, rest), happy - 1),
        mouth: { [happy - 3]: { pose: 3, jump: true } },
        face: inTurn(5, 14, 5, { y: -78.3, turn: 1 }, rest, { y: -78.3, turn: -1 }, rest),
        body: inTurn(5, 14, 5, { y: 254.4, scale: [1, 1.01] }, rest),
      }),
  );

/** She claps her hands. */
clip('Babyhappy_clap_001', { frames: happy, layers: clapping('Rilou3st4happy') });

/** She claps and laughs, and hearts rise on both sides of her. */
clip('Babylaughfinal_withclap', {
  frames: happy,
  layers: [
    part('Heart001', -96, -20, { scale: 0.62 }),
    part('Heart001', 98, -14, { scale: 0.57, flip: true }),
    part('Heart001', -74, 44, { scale: 0.42, turn: -22 }),
    part('Heart001', 74, 40, { scale: 0.46, turn: 18, flip: true }),
    clapping('rilouLaughingEyes'),
  ],
});

/** She looks to the right at her pets, and back. */
const sideways = part('Rilou4st4rtableback', 4.3, -56.9, { scale: 1.387 });
clip('Babylookatherpets', {
  frames: 63,
  layers: withArms(
    handling(hanging)
      .with({ ...eyes('Rilou1Eyefrontblink', { inStep: 1, once: true }), sideways }, { sideways: 'face' })
      .smooth({
        eyes: { 8: gone, 62: rest },
        sideways: { 0: gone, 8: { inStep: 7, once: true }, 16: sideways, 62: gone },
        mouth: { 16: { pose: 3 }, 62: { pose: 1 } },
        face: {
          8: { x: -4.8, y: -70.4, turn: -3.3 },
          16: { x: -20.4, y: -81.3, skew: [-8.1, -6.8] },
          54: still,
          62: rest,
        },
        leftHand: { 8: { x: -47.4, y: 113.4, turn: -18 }, 16: { x: -60.3, y: 118.1, turn: 0 }, 54: still, 62: rest },
        rightHand: { 8: { x: 44.7, y: 107.3, turn: 18 }, 16: { x: 51.8, y: 112.9, turn: 0 }, 54: still, 62: rest },
        body: { 8: still, 16: { skew: [-1.4, 0] }, 54: still, 62: rest },
      }),
  ),
  scripts: {
    62: (clip, game) => {
      clip.stop();
      if (game.state.currentBaby?.currentLabel === 'look_cat1') game.lookCat11Done();
      else game.monkeyLookDone();
    },
  },
});

/** She ducks, flings her arm out and snaps her fingers: a little star flashes beside them. */
clip('Babynormal_finger_twoclap_animation_step1', {
  frames: 30,
  layers: withArms(
    handling({
      star: part('Bitmap12_1', -136, 2.5, { about: [36, 37], scale: 0.5 }),
      leftHand: hand(-91.3, 47.7, 0, { turn: 138.1 }),
      rightHand: hanging.rightHand,
    }).smooth({
      star: { 0: gone, 13: still, 15: { x: -151.6, y: -19.1, scale: 0.84, jump: true }, 17: gone },
      leftHand: {
        6: { x: -72.5, y: 51.3, turn: 180, pose: 17 },
        13: { x: -110.6, y: 37.8, turn: 93.1 },
        15: { pose: 18, jump: true },
      },
      eyes: { 6: { pose: 7, jump: true }, 13: eyes('Rilou1Eyefrontblink').eyes },
      mouth: { 13: { pose: 3, jump: true } },
      face: { 6: { y: -74.3 }, 13: { x: 16.7, y: -80.1, turn: 9 } },
      body: { 6: { scale: [1, 0.98] }, 13: rest },
    }),
  ),
});
