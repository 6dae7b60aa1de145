/** Rilou from the front: answering and thanking mom, and naming the homes of the animals. */
import { clip, type Game, named, stepOf } from '../../../library/index.ts';
import { type Pose, rilou } from '../../cast/rilou/at-home.ts';
import { saying } from '../../cast/rilou/expression.ts';
import { bubble } from '../../shared/bubbles/speech.ts';
import { lips } from '../../shared/lips.ts';
import { caption } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { besideEar, ducked, line, telling } from './figure.ts';

const toMom: Pose = { lean: -1, tilt: 8 };
/** She turns to mom and says yes. */
clip('Babylookatmom', {
  frames: 70,
  labels: { talkA: 19, b1: 20 },
  layers: [
    caption(line('yes'), [13, 18, 51, 56]),
    rilou({
      poses: { 0: {}, 8: ducked, 16: toMom, 51: toMom, 61: ducked, 69: {} },
      eyes: { 0: 'ahead', 8: 'upLeft', 61: 'ahead' },
      mouth: { 0: 'smiling', ...saying(lips.yesSound, 21) },
    }),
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
    caption(named({ msg1: bubble('texbrilou1copy').at(...besideEar, { scale: 0.16 }) }).msg1, [10, 17, 44, 50]),
    telling('ahead', [7, 17, 44, 53]),
  ],
  scripts: {
    10: (clip, game) => {
      const stop = stopOfTrain(game);
      if (stop) clip.child('msg1').goTo(stop);
    },
    17: (self, game) => {
      const stop = stopOfTrain(game);
      if (!stop) return;
      game.playSound(homes[stop]);
      self.child('lips').playFrom(homes[stop]);
    },
    53: finish('habitatNameDone'),
  },
});

/** She thanks mom. */
clip('Babysay_thankyoumom_step1', {
  frames: 47,
  layers: [caption(line('thanksMom'), [9, 14, 42, 45]), telling('upLeft', [6, 14, 39, 46], 'thankuSound')],
  scripts: {
    14: (_, game) => game.playSound('thankuSound'),
    46: finish('thankuMom'),
  },
});
