/** Rilou plays with what she is given: she waves the elephant stick, and twirls the book. */
import { clip, part, rest } from '../../../library/index.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { mapTrack } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { caught, heldBook, type Pose, rilou, withBook } from './figure.ts';

const stick = part('_112', -5, 26, { about: [120, 296], scale: 0.68, turn: -108 });

/** The stick in her fist, tilted away from her face. */
const withStick = (out: number, y: number, tilt: number): Pose => ({ left: [out, y, 108 - tilt, 'holding'] });

const brandishing = (swing: number): Pose => ({
  lean: 2 - 3 * swing,
  stretch: 1.03,
  tilt: 9 - 5 * swing,
  ...withStick(100 + 8 * swing, 52 + 10 * swing, 16 + 20 * swing),
});

/** She waves the elephant stick, and it trumpets. */
clip('baby34sitting_normalcopy5', {
  frames: 41,
  layers: rilou({
    poses: {
      0: withStick(92, 82, 24),
      5: { lean: -3, stretch: 0.97, tilt: -2, ...withStick(96, 88, 32) },
      11: brandishing(0),
      16: brandishing(1),
      21: brandishing(0),
      26: brandishing(1),
      31: { lean: 4, stretch: 1.06, tilt: 11, ...withStick(104, 26, 18) },
      35: { lean: 3, stretch: 1.04, tilt: 9, ...withStick(102, 34, 20) },
      40: withStick(88, 74, 24),
    },
    things: { stick: { shows: stick, on: 'leftHand', behind: 'leftHand', waits: true } },
    eyes: { 0: 'aside', 30: 'laughing' },
    mouth: { 0: 'smiling', 8: 'overjoyed' },
  }),
  scripts: {
    29: (_, game) => game.playEffect('elephant'),
    40: finish('stickERilou'),
  },
});

/** The book on the tip of her finger. */
const twirling = (giggle: number): Pose => ({
  lean: 2 + 2 * giggle,
  stretch: 1.01 + 0.025 * giggle,
  tilt: 5 + 4 * giggle,
  left: [112, 36 - 6 * giggle, 150, 'pointing'],
  right: [40, 104, -80],
});
const onFinger = (giggle: number) => ({ x: -158, y: -62 - 6 * giggle, turn: 0 });

const giggles = { 14: 1, 20: 0, 26: 1, 32: 0, 38: 1, 50: 0, 62: 0.5, 77: 0.7 };

/** She twirls the book and laughs until she hears the teacher, who is called on the first pass only. It stays on her finger until she is caught. */
clip('baby34sitting_normalcopy6', {
  frames: 91,
  layers: rilou({
    poses: {
      0: withBook,
      5: { ...withBook, lean: -3, stretch: 0.97, tilt: -6 },
      ...mapTrack(giggles, twirling),
      90: withBook,
    },
    things: heldBook({ 5: {}, 9: { x: -132, y: 14, inStep: 0, once: true }, ...mapTrack(giggles, onFinger), 90: rest }),
    eyes: { 0: 'down', 11: 'aside', 20: 'laughing', 40: 'aside', 87: 'down' },
    mouth: { 0: 'smiling', 12: 'eager', 16: 'overjoyed', 39: 'eager', 54: 'smiling' },
  }),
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
    rilou({
      poses: { 0: twirling(0.7), 5: caught(0), 15: caught(1), 26: caught(0) },
      things: heldBook({ 0: onFinger(0.7), 5: { x: -24, y: 60, turn: -4 } }),
      eyes: { 0: 'ashamed' },
      mouth: { 0: 'sad' },
    }),
  ),
);
