/** Rilou with something in her hands: the banana for the monkey, the apple for the baby elephant. */
import { named, type Part, part, stepOf } from '../../../library/index.ts';
import type { Thing } from '../../cast/rig/person.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { playedOnce, timedLoop } from '../../shared/gestures.ts';
import { swinging } from '../../shared/motions.ts';
import { received } from '../../shared/receiving.ts';
import { bananaFlight, rilousApple, thrownBanana } from '../park/hand-over.ts';
import { rilou } from './face.ts';
import { folded, once, round, turned, wristAt } from './figure.ts';
import { besideTheElephant, inTheJeep } from './layout.ts';
import { goesOn } from './place.ts';

/** Something in her right hand, given from her wrist as it is when that hand is turned so far outwards. */
const inHand = (shows: Part, turned: number): Thing => ({ shows, on: 'rightHand', turned, behind: 'rightHand' });

const raised = 160;
const { released, headed, landed } = bananaFlight;
const banana = () => part('Mc_Banana_1', 18, -76, { scale: inTheJeep.size(thrownBanana.scale), turn: released.turn });

/** Up on her seat, she waves it above the masks, her head out of its way. */
const luring = (swing: number, nod = -0.4): Pose => ({
  lean: 3 + 2 * swing,
  hop: 78 + 6 * swing,
  stretch: 1.04,
  tilt: -11 + 2 * swing,
  turn: 1,
  nod,
  left: [82, 104, 40],
  right: [112 + 6 * swing, -8 + 8 * swing, 152 - 12 * swing],
});

const taking: Pose = { ...turned.down, stretch: 0.97, right: [92, 76, 150] };

/** She takes the banana, and waves it at the monkey in its tree until it comes. */
timedLoop(
  'Babynormal_showbanana',
  19,
  playedOnce(
    'rilouLuresMonkey',
    76,
    rilou({
      poses: { 0: taking, 3: taking, ...swinging(9, 57, 6, luring(1), luring(-1)), 66: luring(0, 0.7), 75: luring(-1, 0.7) },
      eyes: { 0: 'downRight', 6: 'across', 46: 'upRight', 55: 'downRight' },
      mouth: { 0: 'eager', 46: 'round', 66: 'laughing' },
      things: { banana: inHand(banana().on([received, 75]), raised) },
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
    poses: { 0: luring(-1, 0.7), 9: luring(0.6, 0.7), 18: luring(-1, 0.7) },
    eyes: { 0: 'downRight' },
    mouth: { 0: 'eager' },
    things: { banana: inHand(banana(), raised) },
  }),
);

const [releaseX, releaseY] = inTheJeep.point(released.x, released.y);
const tossing: Pose = { ...luring(0, -1), hop: 64 };

/** She winds up, tosses the banana, follows it with her eyes, and leans out of its way. */
once(
  'Babynormal_throw_banana',
  {
    poses: {
      0: luring(0, 0.7),
      4: { ...luring(0, 0), lean: -5, hop: 36, stretch: 0.95, right: [112, 56, 156] },
      [released.frame]: {
        ...tossing,
        right: [...wristAt('right', tossing, releaseX - 18, releaseY + 76), raised],
      },
      12: { ...luring(0.5, -1), right: [116, -8, 130, 'spread'] },
      [headed.frame]: { ...turned.up, hop: 10, right: [100, 50, 130, 'spread'] },
      [headed.frame + 6]: { ...turned.up, lean: -7, tilt: -10, nod: -0.6, ...folded() },
      [landed.frame]: { ...turned.down, lean: -6, tilt: -3, nod: 1, ...folded() },
      34: turned.down,
    },
    eyes: { 0: 'downRight', 6: 'upRight', 25: 'right', 28: 'downRight' },
    mouth: { 0: 'eager', 3: 'pursed', 8: 'laughing', 19: 'round', 29: 'laughing' },
    things: { banana: inHand(banana().on([0, released.frame - 1]), raised) },
  },
  goesOn('look_eagle'),
);

const [appleX, appleY] = besideTheElephant.point(rilousApple.x, rilousApple.y);
const flat = 110;
const { apple } = named({
  apple: part('apple1', 30, -38, { scale: besideTheElephant.size(rilousApple.scale), turn: rilousApple.turn }),
});
const leaning: Pose = { ...turned.down, lean: 5, tilt: -3, nod: -0.4, left: [84, 108, 40] };
const feeding: Pose = {
  ...leaning,
  right: [...wristAt('right', leaning, appleX - 30, appleY + 38), flat, 'open'],
};

/** She holds the apple out on her flat hand, and the trunk tickles. */
once(
  'Babynormal_giveappletobabyelphant_12',
  {
    poses: {
      0: { ...turned.down, lean: 0, right: [70, 84, flat, 'open'] },
      8: feeding,
      [rilousApple.frame + 1]: feeding,
      18: { ...turned.down, lean: 0, duck: 5, left: [40, 84, -110], right: [56, 76, 190, 'flat'] },
    },
    eyes: { 0: 'downRight', 7: 'upRight', 13: 'squeezed' },
    mouth: { 0: 'parted', 12: 'laughing' },
    things: { apple: inHand(apple.on([received, rilousApple.frame - 1]), flat) },
  },
  goesOn('look_elephant1'),
);
