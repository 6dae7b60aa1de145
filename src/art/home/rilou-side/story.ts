/** What Rilou does at the door and at the back table in the story: each clip is shown once and tells when it is over. */

import { type ClipName, clip, part, words } from '../../../library/index.ts';
import { captions } from '../../shared/bubbles/speech.ts';
import { fourShapes, lipSync } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { again, caption, swinging, type Track } from '../../shared/motions.ts';
import { type Ending, finish, goingOn } from '../../shared/scripts.ts';
import { apart, atHome, type Hand, type Pose, rilou } from './figure.ts';

const goesOn = goingOn<'Mc_Babystnd34_step1'>('currentBaby');

const bubble = part('textbox', -1.8, 0, { scale: [1.117, 1.1] });

/** What she says to Vivo. */
const lines = captions(
  'texbrilou',
  {
    goodMorning: [words('Good morning,|Vivo!', 3, -9, { size: 34 }), bubble],
    come: [words('Come, Vivo!|Yummy cookies!', 3, -9, { size: 30 }), bubble],
  },
  { first: 5 },
);

/** She sees her cat and is delighted: her hands come up before her. */
clip('Babystnd34normal_lookatcat', {
  frames: 24,
  layers: rilou({
    poses: {
      0: {},
      5: { stretch: 0.98 },
      10: { lean: -3, stretch: 1.03, tilt: 7, right: [6, 72, -150, 'clapping'], left: [74, 60, 145, 'open'] },
      14: { lean: -3, tilt: 7, right: [7, 74, -152, 'clapping'], left: [73, 62, 146, 'open'] },
      18: { lean: -2, stretch: 1.01, tilt: 5, right: [7, 76, -153, 'clapping'], left: [72, 66, 148, 'open'] },
      23: apart,
    },
    eyes: { 0: 'ahead', 8: 'low' },
    mouth: { 0: 'smiling', 10: 'delighted' },
  }),
  scripts: { 23: finish('lookCat1Done') },
});

/** She dips, leans towards Vivo and speaks until a frame while her left hand says the same; then she stands again. */
function speaks(name: ClipName, line: keyof typeof lines, until: number, hands: Track<Hand>, ending: Ending): void {
  const heard = lips.talkSound.slice(0, until - 8);
  const speaking: Pose = { lean: -1, tilt: -5, right: [48, 100, 30] };
  clip(name, {
    frames: until + 10,
    layers: [
      caption(lines[line].at(87.7, -199.8, { about: [-0.4, 0.4], scale: 0.278 }), [0, 7, until + 1, until + 8], {
        x: 188.3,
        y: -246.8,
        scale: 1.32,
      }),
      rilou({
        poses: { 0: {}, 4: { stretch: 0.97 }, 9: speaking, [until]: speaking, [until + 5]: { stretch: 0.97 }, [until + 9]: {} },
        left: { 4: atHome.hands.left, ...hands, [until + 9]: atHome.hands.left },
        eyes: { 0: 'ahead', 7: 'atVivo', 30: 'atVivo', [until + 7]: 'ahead' },
        mouth: {
          0: 'smiling',
          ...lipSync(heard, 9, fourShapes),
        },
      }),
    ],
    scripts: {
      9: (_, game) => game.playEffect('talk', true),
      [until + 1]: (_, game) => game.stopEffect('talk'),
      [until + 9]: finish(ending),
    },
  });
}

/** She waves to Vivo and says good morning. */
speaks(
  'Babystnd34normal_say_goodmorningkaty_step1',
  'goodMorning',
  39,
  swinging(9, 39, 5, [89, 32, 115, 'open'], [82, 22, 165, 'open']),
  'gudMrng',
);

/** She beckons Vivo to come and eat. */
speaks(
  'Babystnd34normalid_say_comekatyletseatcookies',
  'come',
  50,
  swinging(9, 51, 7, [86, 52, 100, 'open'], [68, 50, 185, 'open']),
  'actionDone',
);

/** Her hand at a place on her tummy, from where it begins to rub. */
const rubbing = (x: number, y: number, bow = 0): Pose => ({
  stretch: 0.99,
  tilt: 3 * bow - 3,
  duck: 4,
  right: [12 + x, 88 + y, -92, 'flat'],
});

/** She is hungry, looks down at her tummy and rubs it, three times over. */
clip('Babystnd34normalid_hungryanimation_step1', {
  frames: 105,
  layers: rilou({
    poses: {
      0: {},
      8: rubbing(0, 0),
      ...again([8, 40, 72], { 8: rubbing(-10, 8, 0.5), 16: rubbing(-4, 18, 1), 24: rubbing(8, 10, 0.5), 31: rubbing(0, 0) }),
    },
    eyes: { 0: 'atVivo' },
    mouth: { 0: 'sad' },
    inFront: ['rightHand', 'rightForearm'],
  }),
  scripts: { 104: finish(goesOn('look_cookie')) },
});

const pointing = (further: number): Pose => ({
  tilt: 6,
  right: [84 - 3 * further, 77 - 5 * further, 62 + 8 * further, 'open'],
});

/** Her arm straight between pointing and hanging: bent, it would turn its elbow over there. */
const halfWay: Pose = { tilt: 2, right: [76, 87, 45, 'open'] };

/** She looks at the cookies on the table behind her, and points at them. */
clip('Babystnd34looksatcookies', {
  frames: 43,
  layers: rilou({
    poses: {
      0: rubbing(0, 0),
      7: { stretch: 0.97 },
      10: halfWay,
      14: pointing(0),
      20: pointing(1),
      26: pointing(0),
      36: pointing(0),
      39: halfWay,
      42: {},
    },
    eyes: { 0: 'ahead', 7: 'atCookies', 29: 'atCookies', 40: 'ahead' },
    mouth: { 0: 'smiling' },
    inFront: ['rightHand', 'rightForearm'],
  }),
  scripts: { 42: finish(goesOn('come_vivo')) },
});
