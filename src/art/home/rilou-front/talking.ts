/** Rilou from the front: answering and thanking mom, and naming the homes of the animals. */
import { clip, type Game, gone, named, stepOf, still } from '../../../library/index.ts';
import { eyes, handling, hanging, lips, speaking, withArms } from '../../cast/rilou/figure.ts';
import { bubbleAt } from '../../shared/bubbles/speech.ts';
import { caption } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { besideEar, line, telling } from './figure.ts';

/** She turns to mom and says yes. */
clip('Babylookatmom', {
  frames: 70,
  labels: { talkA: 19, b1: 20 },
  layers: [
    caption(line(5), [13, 18, 51, 56]),
    withArms(
      handling(hanging)
        .with(
          {
            ...eyes('Rilou1Eyefrontblink', { inStep: 0, once: true }),
            toMom: eyes('Rilou4st4rtablebackl', { inStep: 7, once: true }).eyes,
            ...lips,
          },
          { toMom: 'face', lips: 'face' },
        )
        .smooth({
          ...speaking(21, 51),
          eyes: { 8: gone, 61: { inStep: 10, once: true } },
          toMom: { 0: gone, 8: still, 18: { inStep: 17, once: true }, 61: gone },
          face: {
            8: { x: -4.8, y: -70.4, turn: -3.3, ease: 1 },
            18: { x: 10.2, y: -82.2, turn: 5.5, ease: 1 },
            51: still,
            61: { x: -4.8, y: -70.4, turn: -3.3, ease: 1 },
            69: { x: 0, y: -81.5, turn: 0, ease: 1 },
          },
          body: { 8: still, 18: { skew: [-2, 0], ease: 1 }, 51: still, 61: { skew: [0, 0], ease: 1 } },
          leftHand: {
            8: { x: -47.4, y: 113.4, turn: -18, ease: 1 },
            18: { x: -60.3, y: 116, turn: 0, ease: 1 },
            51: still,
            61: { x: -47.4, y: 113.4, turn: -18, ease: 1 },
            69: { x: -57, y: 118.1, turn: 0, ease: 1 },
          },
          rightHand: {
            8: { x: 44.7, y: 107.3, turn: 18, ease: 1 },
            18: { x: 58, y: 111, turn: 0, ease: 1 },
            51: still,
            61: { x: 44.7, y: 107.3, turn: 18, ease: 1 },
            69: { x: 55.3, y: 112.9, turn: 0, ease: 1 },
          },
        }),
    ),
  ],
  scripts: {
    21: (_, game) => game.playSound('yesSound'),
    69: finish('yesMom'),
  },
});

/** The home of the animal that gets on at each stop of the toy train. */
const homes = {
  toy1: 'nestSound',
  toy2: 'stableSound',
  toy3: 'coopSound',
  toy4: 'denSound',
  toy5: 'shedSound',
  toy6: 'kennelSound',
} as const;

function stopOfTrain(game: Game): keyof typeof homes | undefined {
  const label = stepOf<'Level1'>(game)?.child('train1').currentLabel;
  return label && label in homes ? (label as keyof typeof homes) : undefined;
}

/** The train has stopped: she says whose home is there. */
clip('Babysay_habitatname_step1', {
  frames: 54,
  layers: [
    caption(named({ msg1: bubbleAt('texbrilou1copy', ...besideEar, 0.16) }).msg1, [10, 17, 44, 50]),
    telling('Rilou1Eyefrontblink', [7, 17, 44, 53]),
  ],
  scripts: {
    10: (clip, game) => {
      const stop = stopOfTrain(game);
      if (stop) clip.child('msg1').goTo(stop);
    },
    17: (_, game) => {
      const stop = stopOfTrain(game);
      if (stop) game.playSound(homes[stop]);
    },
    53: finish('habitatNameDone'),
  },
});

/** She thanks mom. */
clip('Babysay_thankyoumom_step1', {
  frames: 47,
  layers: [caption(line(13), [9, 14, 39, 43]), telling('Rilou4st4rtablebackl', [6, 14, 39, 46])],
  scripts: {
    14: (_, game) => game.playSound('thankuSound'),
    46: finish('thankuMom'),
  },
});
