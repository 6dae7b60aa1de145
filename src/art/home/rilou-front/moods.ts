/** Rilou from the front: waiting, looking at something, her moods, laughing and clapping. */

import { type ClipName, clip, gone, moving, part, rest } from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { type Acting, inhaled, type Pose, rilou, standing } from '../../cast/rilou/at-home.ts';
import { eyes } from '../../cast/rilou/expression.ts';
import { inTurn, type Track } from '../../shared/motions.ts';
import { receiving } from '../../shared/receiving.ts';
import { passes } from '../../shared/scripts.ts';
import { ducked, holding, turtle } from './figure.ts';

type Look = Acting['eyes'][number];

interface Mood {
  eyes: Look;
  mouth?: Acting['mouth'][number];
  /** how she stands in the middle of the loop, and its frame */
  breath?: Pose;
  middle?: number;
  /** the same with her clay turtle in her hands, which sink meanwhile */
  withTurtle?: ClipName;
}

/** A loop in which she breathes once. */
function breathes(
  name: ClipName,
  { eyes, mouth = 'smiling', breath = { ...inhaled, tilt: 3 }, middle = 12, withTurtle }: Mood,
): void {
  const end = 2 * middle;
  const face = { eyes: { 0: eyes }, mouth: { 0: mouth } };
  clip(name, { frames: end + 1, layers: standing({ ...face, poses: { [middle]: breath, [end]: {} } }) });
  if (!withTurtle) return;
  const poses = { 0: holding(), [middle]: { ...breath, ...holding(4) }, [end]: holding() };
  clip(withTurtle, { frames: end + 1, layers: rilou({ ...face, poses, things: { turtle }, loops: true }) });
}

/** She stands and waits. */
breathes('Babynormal', { eyes: 'ahead', withTurtle: 'blurrilou_back_clay' });
/** She looks down at the train on the table. */
breathes('Babynormal_look_trainonfronttable_step1', { eyes: 'lower' });
/** She looks up at mom. */
breathes('Babynormal_look_mom_step111', { eyes: 'upLeft' });
/** She is worried. */
breathes('Babywatchtense_001', {
  eyes: 'tense',
  mouth: 'unhappy',
  breath: inhaled,
  withTurtle: 'Babywatchtense_with_turtles',
});
/** She sobs. */
breathes('Babysobbing_001', {
  eyes: 'sobbing',
  mouth: 'trembling',
  breath: { stretch: 1.02 },
  middle: 9,
  withTurtle: 'Babysobbing_with_turtles',
});

/** She stands still, her eyes open: in her thoughts, and while she is let down. */
clip('rilouStill', { layers: standing({ eyes: { 0: eyes.ahead }, mouth: { 0: 'smiling' } }) });

/** She has glided from the child’s finger to the front table’s far edge; there she sinks down behind it and settles. */
clip('rilouStepsNear', {
  frames: 14,
  layers: moving(part('rilouStill', 0, 255, { about: [0, 255] }), {
    0: gone,
    5: { y: 126 },
    9: { y: 255, scale: [1.03, 0.95], ease: -1 },
    11: { scale: [0.99, 1.015] },
    13: rest,
  }),
  scripts: {
    13: (_, { state }) => state.currentBaby?.goTo('normal'),
  },
});

/** Her hands come up for her clay turtle while it glides to them; then she holds it. */
const ready = rilou({ poses: { 0: holding() }, eyes: { 0: 'ahead' }, mouth: { 0: 'smiling' } });
receiving('rilouTakesTurtle', ready, 'blurrilou_back_clay');

/** She looks to the right, smiling. */
const lookingOver = (poses: Track<Pose>) => standing({ poses, eyes: { 0: 'downRight' }, mouth: { 0: 'smiling' } });

/** She looks at Vivo beside her, her head bent towards her, for as long as Vivo eats. */
clip('Babynormal_look_katyontable_step1', {
  frames: 130,
  layers: lookingOver({ ...inTurn(-3, 10, 12, { ...inhaled, tilt: 9 }, { tilt: 6 }), 117: { tilt: 9 }, 129: {} }),
});

/** She looks over at the toy train, three times to and fro, and begins to think. */
clip('Babylookattoytrainside_step1', {
  frames: 25,
  layers: lookingOver({ 8: { tilt: 8 }, 16: { ...inhaled, tilt: 8 }, 24: {} }),
  scripts: {
    24: passes(3, ({ state }) => state.currentBaby?.goTo('think3')),
  },
});

/** She laughs, her head rocking. */
clip('Babylaugh_001', {
  frames: 11,
  layers: standing({ poses: { 5: { stretch: 1.015, tilt: 2 }, 10: {} }, eyes: { 0: 'merry' }, mouth: { 0: 'laughing' } }),
});

/** A happy moment is as long as this: her hands come up for it, clap seven times, and go down. */
const happy = 80;

const apart: Pose = both([38, 67, -138, 'flat']);
const clapped = (side: number): Pose => ({ stretch: 0.99, tilt: side, ...both([12, 61, -156, 'flat']) });
const clapping = (eyes: Look) =>
  rilou({
    poses: { 0: {}, 5: apart, ...inTurn(5, 14, 5, clapped(1), apart, clapped(-1), apart), [happy - 1]: {} },
    eyes: { 0: eyes },
    mouth: { 0: 'eager', 3: 'laughing', [happy - 3]: 'eager' },
  });

/** She claps her hands. */
clip('Babyhappy_clap_001', { frames: happy, layers: clapping('happy') });

/** She claps and laughs, and hearts rise on both sides of her. */
clip('Babylaughfinal_withclap', {
  frames: happy,
  layers: [
    part('Heart001', -96, -20, { scale: 0.62 }),
    part('Heart001', 98, -14, { scale: 0.57, flip: true }),
    part('Heart001', -74, 44, { scale: 0.42, turn: -22 }),
    part('Heart001', 74, 40, { scale: 0.46, turn: 18, flip: true }),
    clapping('merry'),
  ],
});

const atPets: Pose = { lean: -1.5, tilt: -8 };
/** She looks to the right at her pets, and back. */
clip('Babylookatherpets', {
  frames: 63,
  layers: rilou({
    poses: { 8: ducked, 15: atPets, 54: atPets, 62: {} },
    eyes: { 0: 'ahead', 8: 'downRight', 62: 'ahead' },
    mouth: { 0: 'smiling', 16: 'eager', 62: 'smiling' },
  }),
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
  layers: [
    moving(part('Bitmap12_1', -136, 2.5, { about: [36, 37], scale: 0.5 }), {
      0: gone,
      13: rest,
      15: { x: -151.6, y: -19.1, scale: 0.84, jump: true },
      17: gone,
    }),
    rilou({
      poses: {
        0: { left: [91, 48, 138] },
        6: { stretch: 0.98, duck: 3, left: [72, 51, 180, 'aboutToSnap'] },
        13: { tilt: 10, left: [111, 38, 93, 'aboutToSnap'] },
        15: { tilt: 10, left: [111, 38, 93, 'snapping'] },
      },
      eyes: { 0: 'ahead', 6: 'shut', 13: 'ahead' },
      mouth: { 0: 'smiling', 13: 'eager' },
    }),
  ],
});
