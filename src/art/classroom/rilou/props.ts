/** Rilou plays with what she is given: she waves the elephant stick, and twirls the book. */
import { clip } from '../../../library/index.ts';
import { type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { finish, playEffect, stopEffect } from '../../shared/scripts.ts';
import { book, HAND, MOUTH, withBook } from './figure.ts';
import { ashamed, down, glad, sideways } from './looks.ts';

const brandishing = (swing: number): Pose => ({
  lean: -2 + 3 * swing,
  stretch: 1.03,
  chin: 7 - 5 * swing,
  far: [-92 - 6 * swing, 50 + 10 * swing, 96 - 30 * swing, HAND.withStick],
});

/** She waves the elephant stick, and it trumpets. */
clip('baby34sitting_normalcopy5', {
  frames: 41,
  layers: seated(
    {
      0: { far: [-86, 82, 84, HAND.withStick] },
      5: { lean: 3, stretch: 0.97, chin: -4, far: [-88, 88, 72, HAND.withStick] },
      11: brandishing(0),
      16: brandishing(1),
      21: brandishing(0),
      26: brandishing(1),
      31: { lean: -4, stretch: 1.06, chin: 11, far: [-98, 30, 92, HAND.withStick] },
      40: { far: [-86, 82, 84, HAND.withStick] },
    },
    { eyes: { 0: sideways, 32: glad }, mouth: { 0: MOUTH.resting, 8: MOUTH.overjoyed } },
  ),
  scripts: {
    29: (_, game) => playEffect(game, 'elephant'),
    40: finish('stickERilou'),
  },
});

/** The book on the tip of her finger. */
const twirling = (giggle: number): Pose => ({
  thing: { x: -146, y: 10 - 6 * giggle, turn: 0 },
  lean: -2 - 2 * giggle,
  stretch: 1.01 + 0.025 * giggle,
  chin: 5 + 4 * giggle,
  far: [-92, 52 - 6 * giggle, 135, HAND.pointing],
  near: [44, 104, 20],
});

/** She twirls the book and laughs until the teacher stops her. The teacher is called on the first pass only. */
clip('baby34sitting_normalcopy6', {
  frames: 61,
  layers: seated(
    {
      0: withBook(),
      5: { ...withBook(-6), lean: 3, stretch: 0.97, chin: -6 },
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
      thingKeys: { 9: { x: -100, y: 44, inStep: 0, once: true }, 60: { ...withBook().thing, pose: 0 } },
      eyes: { 0: down, 11: sideways, 57: down },
      mouth: { 0: MOUTH.resting, 12: MOUTH.eager, 16: MOUTH.overjoyed, 39: MOUTH.eager, 56: MOUTH.resting },
    },
  ),
  scripts: {
    16: (_, game) => playEffect(game, 'laugh'),
    39: (self, game) => {
      stopEffect(game, 'laugh');
      if (self.pass === 1) game.state.currentTeacher?.goTo('scold_baby');
    },
  },
});

const caught = (breath: number): Pose => ({
  ...withBook(1.5 * breath),
  lean: -3 + breath,
  stretch: 0.97 + 0.01 * breath,
  duck: 5,
  chin: 6 - 3 * breath,
});

/** Caught, she snatches the book out of the air and makes herself small. */
timedLoop(
  'baby34sitting_lookteacherwithbook',
  21,
  loopWithLeadIn(
    'rilouIsCaught',
    27,
    5,
    seated(
      { 0: twirling(0.7), 5: caught(0), 15: caught(1), 26: caught(0) },
      { thing: book, eyes: ashamed, mouth: MOUTH.unhappy },
    ),
  ),
);
