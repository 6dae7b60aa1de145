/** Rilou plays with what she is given: she waves the elephant stick, and twirls the book. */
import { clip, part } from '../../../library/index.ts';
import { laughing, sideways } from '../../cast/rilou-side/looks.ts';
import { handStills, mouthStills } from '../../cast/rilou-side/rig.ts';
import { type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { finish } from '../../shared/scripts.ts';
import { book, caught, withBook } from './figure.ts';
import { ashamed, down } from './looks.ts';

const stick = part('_112', 0, 0, { about: [120, 296] });

/** The stick in her fist, tilted away from her face. */
const withStick = (x: number, y: number, tilt: number, scale = 0.68): Pose => ({
  thing: { x: x - 26, y: y - 2, turn: -tilt, scale },
  far: [x, y, 108 - tilt, handStills.fist],
});

const brandishing = (swing: number): Pose => ({
  lean: -2 + 3 * swing,
  stretch: 1.03,
  chin: 9 - 5 * swing,
  ...withStick(-100 - 8 * swing, 52 + 10 * swing, 16 + 20 * swing),
});

/** She waves the elephant stick, and it trumpets. It shrinks away before it is back in its pot. */
clip('baby34sitting_normalcopy5', {
  frames: 41,
  layers: seated(
    {
      0: withStick(-92, 82, 24),
      5: { lean: 3, stretch: 0.97, chin: -2, ...withStick(-96, 88, 32) },
      11: brandishing(0),
      16: brandishing(1),
      21: brandishing(0),
      26: brandishing(1),
      31: { lean: -4, stretch: 1.06, chin: 11, ...withStick(-104, 26, 18, 0.74) },
      35: { lean: -3, stretch: 1.04, chin: 9, ...withStick(-102, 34, 20, 0.7) },
      40: withStick(-88, 74, 24, 0.02),
    },
    {
      thing: stick,
      handsBefore: 2,
      eyes: { 0: sideways, 30: laughing },
      mouth: { 0: mouthStills.resting, 8: mouthStills.overjoyed },
    },
  ),
  scripts: {
    29: (_, game) => game.playEffect('elephant'),
    40: finish('stickERilou'),
  },
});

/** The book on the tip of her finger. */
const twirling = (giggle: number): Pose => ({
  thing: { x: -158, y: -62 - 6 * giggle, turn: 0 },
  lean: -2 - 2 * giggle,
  stretch: 1.01 + 0.025 * giggle,
  chin: 5 + 4 * giggle,
  far: [-112, 36 - 6 * giggle, 150, handStills.pointing],
  near: [40, 104, 80],
});

/** She twirls the book and laughs until the teacher stops her. The teacher is called on the first pass only. */
clip('baby34sitting_normalcopy6', {
  frames: 61,
  layers: seated(
    {
      0: withBook(),
      5: { ...withBook(-3), lean: 3, stretch: 0.97, chin: -6 },
      14: twirling(1),
      20: twirling(0),
      26: twirling(1),
      32: twirling(0),
      38: twirling(1),
      50: twirling(0),
      60: withBook(),
    },
    {
      thing: book,
      thingKeys: { 9: { x: -132, y: 14, inStep: 0, once: true }, 60: { ...withBook().thing, pose: 0 } },
      eyes: { 0: down, 11: sideways, 20: laughing, 40: sideways, 57: down },
      mouth: {
        0: mouthStills.resting,
        12: mouthStills.eager,
        16: mouthStills.overjoyed,
        39: mouthStills.eager,
        56: mouthStills.resting,
      },
    },
  ),
  scripts: {
    16: (_, game) => game.playEffect('laugh'),
    39: (self, game) => {
      game.stopEffect('laugh');
      if (self.pass === 1) game.state.currentTeacher?.goTo('scold_baby');
    },
  },
});

/** Caught, she snatches the book out of the air and peeps over it. */
timedLoop(
  'baby34sitting_lookteacherwithbook',
  21,
  loopWithLeadIn(
    'rilouIsCaught',
    27,
    5,
    seated(
      { 0: twirling(0.7), 5: caught(0), 15: caught(1), 26: caught(0) },
      { thing: book, eyes: ashamed, mouth: mouthStills.unhappy },
    ),
  ),
);
