/** Rilou with something in her hands: the banana for the monkey, the apple for the baby elephant. */
import { type Layer, named, type Part, part, stepOf, transformed } from '../../../library/index.ts';
import { mouth, squeezed } from '../../cast/rilou/expression.ts';
import { acting, handStills, type Pose, reaching } from '../../cast/rilou/rig.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { playedOnce, timedLoop } from '../../shared/gestures.ts';
import { swinging } from '../../shared/motions.ts';
import { bananaFlight, rilousApple, thrownBanana } from '../park/hand-over.ts';
import { look } from './face.ts';
import { folded, once, round, turned } from './figure.ts';
import { besideTheElephant, inTheJeep } from './layout.ts';
import { goesOn } from './place.ts';

/** A thing in her right hand. It is given as it is when that hand's wrist is at 0, 0 and turned by `turn`. */
const inHand =
  (thing: Part, turn: number, blends = true) =>
  ({ right }: { right: Layer }): Layer[] => {
    const held = driven(thing, [right], (frame) => {
      const hand = transformAt(right, frame);
      if (!hand) return undefined;
      const swing = hand.skewX - turn;
      const { x, y } = transformed(
        thing.at(hand.x, hand.y, { turn: swing, scale: 1, flip: false }).transform.matrix,
        thing.transform,
      );
      return thing.at(x, y, { turn: thing.transform.skewX + swing });
    });
    if (blends) for (const instance of held.instances) instance.bone = { name: 'rightHand', leads: false };
    return [held];
  };

/** From her wrist to the banana's middle, and the turn of her hand for which that holds. */
const inFist = { x: 18, y: -76, turn: -160 };
const { released, headed, landed } = bananaFlight;
const banana = () => part('Mc_Banana_1', inFist.x, inFist.y, { scale: inTheJeep.size(thrownBanana.scale), turn: released.turn });

/** Up on her seat, she waves it above the masks, her head out of its way. */
const luring = (swing: number, chin = 0.4): Pose => ({
  lean: 3 + 2 * swing,
  height: 78 + 6 * swing,
  stretch: 1.04,
  tilt: -11 + 2 * swing,
  facing: 1,
  chin,
  left: [-82, 104, 40],
  right: [112 + 6 * swing, -8 + 8 * swing, -152 + 12 * swing],
});

const taking: Pose = { ...turned.down, stretch: 0.97, right: [92, 76, -150] };

/** She takes the banana, and waves it at the monkey in its tree until it comes. */
timedLoop(
  'Babynormal_showbanana',
  19,
  playedOnce(
    'rilouLuresMonkey',
    76,
    acting({
      poses: { 0: taking, 3: taking, ...swinging(9, 57, 6, luring(1), luring(-1)), 66: luring(0, -0.7), 75: luring(-1, -0.7) },
      eyes: { 0: look.downRight, 6: look.across, 46: look.upRight, 55: look.downRight },
      mouth: { 0: mouth.eager, 46: mouth.round, 66: mouth.laughing },
      // it waits for her hand to come up to it
      holds: inHand(banana(), inFist.turn, false),
    }),
  ),
  (self, game) => {
    if (self.pass === 2) stepOf<'Level9'>(game)?.child('monkey').goTo('come_in');
  },
);

/** The same, when it is near. */
timedLoop(
  'Babynormal_showbananacopy',
  19,
  round('rilouShowsBanana', {
    poses: { 0: luring(-1, -0.7), 9: luring(0.6, -0.7), 18: luring(-1, -0.7) },
    eyes: { 0: look.downRight },
    mouth: { 0: mouth.eager },
    holds: inHand(banana(), inFist.turn),
  }),
);

const [releaseX, releaseY] = inTheJeep.point(released.x, released.y);
const tossing: Pose = { ...luring(0, 1), height: 64 };

/** She winds up, tosses the banana, follows it with her eyes, and leans out of its way. */
once(
  'Babynormal_throw_banana',
  {
    poses: {
      0: luring(0, -0.7),
      4: { ...luring(0, 0), lean: -5, height: 36, stretch: 0.95, right: [112, 56, -156] },
      [released.frame]: {
        ...tossing,
        right: reaching(tossing, [releaseX - inFist.x, releaseY - inFist.y, inFist.turn, handStills.spread]),
      },
      12: { ...luring(0.5, 1), right: [116, -8, -130, handStills.spread] },
      [headed.frame]: { ...turned.up, height: 10, right: [100, 50, -130, handStills.spread] },
      [headed.frame + 6]: { ...turned.up, lean: -7, tilt: -10, chin: 0.6, ...folded() },
      [landed.frame]: { ...turned.down, lean: -6, tilt: -3, chin: -1, ...folded() },
      34: turned.down,
    },
    eyes: { 0: look.downRight, 6: look.upRight, 25: look.right, 28: look.downRight },
    mouth: { 0: mouth.eager, 3: mouth.pursed, 8: mouth.laughing, 19: mouth.round, 29: mouth.laughing },
    holds: inHand(banana().on([0, released.frame - 1]), inFist.turn),
  },
  goesOn('look_eagle'),
);

const [appleX, appleY] = besideTheElephant.point(rilousApple.x, rilousApple.y);
/** From her wrist to the apple on her flat hand. */
const onPalm = { x: 30, y: -38, turn: -110 };
const { apple } = named({
  apple: part('apple1', onPalm.x, onPalm.y, { scale: besideTheElephant.size(rilousApple.scale), turn: rilousApple.turn }),
});
const leaning: Pose = { ...turned.down, lean: 5, tilt: -3, chin: 0.4, left: [-84, 108, 40] };
const feeding: Pose = {
  ...leaning,
  right: reaching(leaning, [appleX - onPalm.x, appleY - onPalm.y, onPalm.turn, handStills.open]),
};

/** She holds the apple out on her flat hand, and the trunk tickles. */
once(
  'Babynormal_giveappletobabyelphant_12',
  {
    poses: {
      0: { ...turned.down, lean: 0, right: [70, 84, onPalm.turn, handStills.open] },
      8: feeding,
      [rilousApple.frame + 1]: feeding,
      18: { ...turned.down, lean: 0, duck: 5, left: [-40, 84, -110], right: [56, 76, -190, handStills.flat] },
    },
    eyes: { 0: look.downRight, 7: look.upRight, 13: squeezed },
    mouth: { 0: mouth.parted, 12: mouth.laughing },
    holds: inHand(apple.on([0, rilousApple.frame - 1]), onPalm.turn),
  },
  goesOn('look_elephant1'),
);
