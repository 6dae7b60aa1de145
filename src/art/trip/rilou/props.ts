/** Rilou with something in her hands: banana, apple, camera and binoculars. */
import { centred, type Layer, named, type Part, part, shape, stepOf, transformed } from '../../../library/index.ts';
import { AHEAD, MOUTH, squeezed } from '../../cast/rilou/expression.ts';
import { type Acting, HAND, type Pose, reaching } from '../../cast/rilou/rig.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { timedLoop } from '../../shared/gestures.ts';
import { rilousApple } from '../park/hand-over.ts';
import { LOOK } from './face.ts';
import { goOn, once, round, turned } from './figure.ts';
import { besideTheElephant } from './layout.ts';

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
timedLoop('Babynormal_showbanana', 19, round('rilouLuresMonkey', waggling(turned.up, LOOK.upRight)), (self, game) => {
  if (self.pass === 2) stepOf<'Level9'>(game)?.child('monkey').goTo('come_in');
});

/** The same, when it is near. */
timedLoop('Babynormal_showbananacopy', 19, round('rilouShowsBanana', waggling(turned.across, LOOK.downRight)));

const LETS_GO = 9;

/** She winds up, tosses the banana, and follows it with her eyes. */
once(
  'Babynormal_throw_banana',
  {
    poses: {
      0: luring(turned.across, 0),
      5: { ...turned.across, lean: -3, stretch: 0.95, duck: 3, right: [104, 80, -124] },
      [LETS_GO]: { ...turned.up, lean: 3, stretch: 1.04, left: [-80, 104, 40], right: [98, 32, -166, HAND.spread] },
      13: { ...turned.up, lean: 2, stretch: 1.05, left: [-88, 96, 60], right: [106, -24, -168, HAND.spread] },
      19: { ...turned.across, right: [104, 30, -140, HAND.spread] },
      26: { ...turned.down, stretch: 0.98, right: [76, 104, -40] },
      34: turned.down,
    },
    eyes: { 0: LOOK.across, 8: LOOK.upRight, 17: LOOK.across, 21: LOOK.downRight },
    mouth: { 0: MOUTH.eager, 3: MOUTH.pursed, 8: MOUTH.laughing, 20: MOUTH.round, 28: MOUTH.parted },
    holds: inHand(banana.on([0, LETS_GO - 1]), -160),
  },
  goOn('look_eagle'),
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
    eyes: { 0: LOOK.downRight, 4: LOOK.across, 13: squeezed },
    mouth: { 0: MOUTH.parted, 12: MOUTH.laughing },
    holds: inHand(apple.on([0, rilousApple.frame - 1]), ON_PALM.turn),
  },
  goOn('look_elephant1'),
);

/** Her hands at both sides of something, by its middle and half its width. */
const gripping = (x: number, y: number, half: number): Pose => ({
  left: [x - half - 10, y + 34, -176],
  right: [x + half + 10, y + 34, 176],
});

const atHerChest = gripping(0, 96, 24);
const aiming = (press: number): Pose => ({ tilt: 5, facing: 0.5, duck: 2 * press, ...gripping(42, -34 + 3 * press, 42) });

/** She whips her camera up to one eye, and lets it down again. */
once(
  'Baby_take_photo',
  {
    poses: { 0: atHerChest, 4: aiming(0), 7: aiming(1), 10: aiming(0), 14: aiming(0), 19: atHerChest },
    eyes: { 0: LOOK.across, 3: squeezed, 16: LOOK.across },
    mouth: { 0: MOUTH.smiling, 10: MOUTH.eager },
    holds: ({ left, right }) => [between(centred('_435', 0, 0), left, right, 1 / 96)],
    wears: () => shape('M-18 16C-22 70 22 70 18 16', { stroke: { colour: '#3FA9D8', width: 4, caps: 'round' } }),
  },
  'rilouTookPic',
);

/** A thing that both hands grip. It comes nearer as they part: `size` is its scale for each unit of half its width. */
function between(thing: Part, left: Layer, right: Layer, size: number): Layer {
  return driven(thing, [left, right], (frame) => {
    const [one, other] = [transformAt(left, frame), transformAt(right, frame)];
    return (
      one && other && thing.at((one.x + other.x) / 2, (one.y + other.y) / 2 - 36, { scale: ((other.x - one.x) / 2 - 10) * size })
    );
  });
}

const peering = (side: number): Pose => ({ lean: 2 * side, stretch: 1.02, facing: 0.2 * side, ...gripping(7 * side, -36, 60) });

/** She lifts the binoculars to her eyes, and searches. */
once(
  'Baby_binocular',
  {
    poses: { 0: { chin: -1, ...gripping(0, 64, 44) }, 6: peering(0), 12: peering(1), 19: peering(-1) },
    eyes: { 0: LOOK.down, 3: AHEAD },
    mouth: { 0: MOUTH.eager, 12: MOUTH.round },
    holds: ({ left, right }) => [between(part('binocular'), left, right, 1 / 15)],
  },
  'babyCleopard',
);
