/** Rilou with something in her hands: the banana for the monkey, the apple for the baby elephant. */
import { type Layer, named, type Part, part, stepOf, transformed } from '../../../library/index.ts';
import { AHEAD, MOUTH, squeezed } from '../../cast/rilou/expression.ts';
import { type Acting, HAND, type Pose, reaching } from '../../cast/rilou/rig.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { timedLoop } from '../../shared/gestures.ts';
import { rilousApple } from '../park/hand-over.ts';
import { LOOK } from './face.ts';
import { once, round, turned } from './figure.ts';
import { besideTheElephant } from './layout.ts';
import { goesOn } from './place.ts';

/** A thing in her right hand. It is given as it is when that hand's wrist is at 0, 0 and turned by `turn`. */
const inHand =
  (thing: Part, turn: number) =>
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
    for (const instance of held.instances) instance.bone = { name: 'rightHand', leads: false };
    return [held];
  };

const banana = part('Mc_Banana_1', 6, -54, { scale: 0.82, turn: 66 });

const luring = (towards: Pose, swing: number): Pose => ({
  ...towards,
  lean: 1 + swing,
  stretch: 1.02,
  tilt: -7 + 2 * swing,
  right: [116 + 6 * swing, 6 + 8 * swing, -148 + 14 * swing],
});

const waggling = (towards: Pose, look: Acting['eyes'][number]): Acting => ({
  poses: { 0: luring(towards, -1), 9: luring(towards, 1), 18: luring(towards, -1) },
  eyes: { 0: look },
  mouth: { 0: MOUTH.eager },
  holds: inHand(banana, -160),
});

/** She waves the banana at the monkey in its tree, until it comes. */
timedLoop('Babynormal_showbanana', 19, round('rilouLuresMonkey', waggling(turned.monkey, LOOK.across)), (self, game) => {
  if (self.pass === 2) stepOf<'Level9'>(game)?.child('monkey').goTo('come_in');
});

/** The same, when it is near. */
timedLoop('Babynormal_showbananacopy', 19, round('rilouShowsBanana', waggling(turned.across, LOOK.downRight)));

/** On this frame the jeep's flying banana comes on. */
const LETS_GO = 8;

/** She winds up, tosses the banana, and follows it with her eyes. */
once(
  'Babynormal_throw_banana',
  {
    poses: {
      0: luring(turned.across, 0),
      4: { ...turned.across, lean: -4, stretch: 0.95, duck: 3, right: [98, 84, -146] },
      [LETS_GO]: { ...turned.up, lean: 3, stretch: 1.04, left: [-80, 104, 40], right: [98, 32, -166, HAND.spread] },
      13: {
        ...turned.up,
        facing: 0.4,
        chin: 1.3,
        lean: 1,
        stretch: 1.05,
        left: [-88, 96, 60],
        right: [106, -24, -168, HAND.spread],
      },
      19: { facing: 0.3, chin: 0.8, lean: -2, right: [100, 30, -150, HAND.spread] },
      26: { ...turned.down, facing: 0.5, chin: -1, stretch: 0.98, right: [76, 104, -40] },
      34: turned.down,
    },
    eyes: { 0: LOOK.across, 8: LOOK.upRight, 19: AHEAD, 22: LOOK.down, 28: LOOK.downRight },
    mouth: { 0: MOUTH.eager, 3: MOUTH.pursed, 8: MOUTH.laughing, 20: MOUTH.round, 28: MOUTH.parted },
    holds: inHand(banana.on([0, LETS_GO - 1]), -160),
  },
  goesOn('look_eagle'),
);

const [appleX, appleY] = besideTheElephant.point(rilousApple.x, rilousApple.y);
/** From her wrist to the apple on her flat hand. */
const ON_PALM = { x: 30, y: -38, turn: -110 };
const { apple } = named({
  apple: part('apple1', ON_PALM.x, ON_PALM.y, { scale: besideTheElephant.size(rilousApple.scale), turn: rilousApple.turn }),
});
const leaning: Pose = { ...turned.down, lean: 5, tilt: -3, chin: 0.4, left: [-84, 108, 40] };
const feeding: Pose = { ...leaning, right: reaching(leaning, [appleX - ON_PALM.x, appleY - ON_PALM.y, ON_PALM.turn, HAND.open]) };

/** She holds the apple out on her flat hand, and the trunk tickles. */
once(
  'Babynormal_giveappletobabyelphant_12',
  {
    poses: {
      0: { ...turned.down, lean: 0, right: [70, 84, ON_PALM.turn, HAND.open] },
      8: feeding,
      [rilousApple.frame + 1]: feeding,
      18: { ...turned.down, lean: 0, duck: 5, left: [-40, 84, -110], right: [56, 76, -190, HAND.flat] },
    },
    eyes: { 0: LOOK.downRight, 7: LOOK.upRight, 13: squeezed },
    mouth: { 0: MOUTH.parted, 12: MOUTH.laughing },
    holds: inHand(apple.on([0, rilousApple.frame - 1]), ON_PALM.turn),
  },
  goesOn('look_elephant1'),
);
