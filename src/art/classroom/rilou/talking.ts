/** What Rilou says in class. Each clip is shown once, and tells when it is over. */
import { type ClipName, clip, figure, gone, type Layer, type Pair, part, shape, switching } from '../../../library/index.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { type Cue, withLine } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { type CaptionTiming, caption, mapTrack } from '../../shared/motions.ts';
import { type Ending, finish, lineScripts } from '../../shared/scripts.ts';
import { girlsSay, greeting } from '../captions/lines.ts';
import {
  type Acting,
  caught,
  handUp,
  held,
  heldBook,
  mouths,
  type Pose,
  rilou,
  speaking,
  speakingSadly,
  withPaper,
  withTurtle,
} from './figure.ts';

/** Her mouth for what she doesn't like to say: its corners hang. Half open, "ee", "ah", "oh". */
const sadMouth = figure(
  {
    tongue: shape('M-5.5 6c2-4.5 9-4.5 11 0q-5.5-1-11 0Z', '#FF7C8E', 2, 2),
    mouth: shape('M-10 4C-9-10 9-10 10 4q0 3.5-3 3-7-1.5-14 0-3 .5-3-3Z', '#8E2740', 2, 2),
  },
  { tongue: 'mouth' },
);
clip('rilouSmallVoice', {
  frames: 4,
  layers: sadMouth.smooth({
    mouth: { 0: { scale: [0.85, 0.55] }, 1: { scale: [1, 0.75] }, 2: { scale: [1, 1.15] }, 3: { scale: [0.65, 0.95] } },
  }),
});

/** A line in its bubble above her head, and the size at which it is read. */
export const bubble = (line: keyof typeof girlsSay, scale = 0.2) => girlsSay[line].at(-58, -187, { scale });
export const readable = 1.05;
const captioned = (line: keyof typeof girlsSay, timing: CaptionTiming, [x, y]: Pair = [0, 0]): Layer =>
  caption(bubble(line).by(x, y), timing, { scale: readable });

interface Line extends Omit<Acting, 'eyes' | 'mouth'> {
  frames: number;
  says: Cue;
  line: keyof typeof girlsSay;
  /** a short answer comes at once */
  short?: boolean;
  /** how far its tail ends from the usual place */
  aside?: Pair;
  eyes?: Acting['eyes'];
  /** her mouth before and after the line, and through it */
  mouth?: Acting['mouth'];
  speaks?: (timing: string, start: number) => Acting['mouth'];
  ends: Ending;
}

function speaks(
  name: ClipName,
  { frames, says, line, short, aside, poses, mouth = { 0: 'smiling' }, speaks = speaking, ends, ...acting }: Line,
): void {
  const last = frames - 1;
  const [voice, starts] = says;
  const timing = lips[voice];
  // the caption stays as long as she is heard, and at least long enough to be read
  const goes = Math.min(last - 5, Math.max(last - 12, starts + timing.length));
  clip(name, {
    frames,
    layers: [
      captioned(line, short ? [3, 9, goes, goes + 4] : [10, 15, goes, goes + 4], aside),
      rilou({
        eyes: { 0: 'ahead', 6: 'aside' },
        ...acting,
        poses: { 0: {}, [last]: {}, ...poses },
        mouth: withLine(mouth, speaks(timing, starts)),
      }),
    ],
    scripts: lineScripts(frames, says, ends),
  });
}

/** She gathers herself before she speaks. */
const dip: Pose = { lean: -3, stretch: 0.97, tilt: -4, duck: 1 };
/** She points up at what the teacher holds; on a stressed word she reaches further. */
const pointing = (stress = 0): Pose => ({
  lean: -2 - 3 * stress,
  stretch: 1.02 + 0.015 * stress,
  tilt: 6 - 2 * stress,
  left: [100 + 12 * stress, 26 - 8 * stress, 126 - 4 * stress, 'pointing'],
});
const waving = (out: number): Pose => ({
  lean: 1,
  stretch: 1.03,
  tilt: 6 + 2 * out,
  left: [102 + 12 * out, -2 + 8 * out, 172 - 40 * out, 'open'],
});

speaks('baby34sitting_goodmorning', {
  frames: 73,
  says: greeting,
  line: 'goodMorning',
  aside: [-52, 87],
  eyes: { 0: 'ahead', 8: 'aside' },
  poses: {
    7: dip,
    15: waving(0),
    21: waving(1),
    27: waving(0),
    33: waving(1),
    39: waving(0),
    46: waving(1),
    54: waving(0),
    63: { ...dip, lean: -6, tilt: -7 },
  },
  ends: 'kidsSaidGMT',
});

/** "Turtle" */
speaks('baby34sitting_yes', {
  frames: 43,
  says: ['rilouTurtleSound', 9],
  line: 'turtle',
  short: true,
  poses: { 3: dip, 9: pointing(), 13: pointing(1), 24: pointing(0.3), 33: pointing() },
  ends: 'rilouSaidTurtle',
});

/** Her hand is up already. For the moo she stretches her neck. */
speaks('baby34sitting_cow', {
  frames: 45,
  says: ['rilouCowSound', 9],
  line: 'cow',
  short: true,
  eyes: { 0: 'atTeacher' },
  poses: { 0: handUp(0.5), 8: pointing(), 15: pointing(1), 26: pointing(), 31: dip, 37: { lean: -5, stretch: 1.04, tilt: 11 } },
  ends: 'rilouSaidCow',
});

/** "My": her hand on her chest. Then she points at the pig. */
speaks('baby34sitting_mypiggy', {
  frames: 54,
  says: ['piggyBankSound', 13],
  line: 'piggyBank',
  short: true,
  mouth: { 0: 'smiling', 40: 'eager', 50: 'smiling' },
  poses: {
    5: dip,
    12: { lean: 3, stretch: 1.03, tilt: 8, right: [18, 80, -118] },
    19: { lean: 3, stretch: 1.03, tilt: 6, right: [16, 80, -118] },
    25: pointing(),
    32: pointing(1),
    44: pointing(),
  },
  ends: 'rilouMyPig',
});

const nod = (hands: Pose = {}): [up: Pose, down: Pose] => [
  { ...hands, stretch: 1.03, tilt: 7 },
  { ...hands, lean: -3, tilt: -5, duck: 2 },
];
const [agreeing, agreed] = nod({ left: [100, 34, 150, 'open'] });

speaks('baby34sitting_ok', {
  frames: 55,
  says: ['rilouOkSound', 15],
  line: 'ok',
  poses: { 7: dip, 15: agreeing, 23: agreed, 33: agreeing, 40: agreed, 46: agreeing },
  ends: 'rilouOK',
});

/** She is quite sure, and wrong. */
speaks('baby34sitting_Leopard', {
  frames: 55,
  says: ['rilouLeopardSound', 15],
  line: 'leopard',
  mouth: { 0: 'smiling', 31: 'eager', 47: 'smiling' },
  poses: { 7: dip, 14: pointing(), 18: pointing(1), 29: pointing(0.3), 44: { ...pointing(), lean: 2, tilt: 9 } },
  ends: 'rilouSaidLeopard',
});

/** Her hand is up already; she swings her arm like a trunk. */
const trunk = (raised: number): Pose => ({
  lean: 11 * raised - 9,
  tilt: -2 + 12 * raised,
  left: [109 + 7 * raised, 62 - 88 * raised, 60 + 110 * raised, 'flat'],
});
speaks('baby34sitting_Elephant', {
  frames: 55,
  says: ['rilouElephantSound', 19],
  line: 'elephant',
  eyes: { 0: 'atTeacher', 8: 'aside' },
  mouth: { 0: 'overjoyed', 8: 'smiling', 37: 'eager', 49: 'smiling' },
  poses: { 0: handUp(0.5), 12: trunk(0), 22: trunk(1), 30: trunk(0.3), 40: trunk(1) },
  ends: 'rilouSaidElephant',
});

/** "The dog says woof!", with her paws up. */
const begging = (bark: number): Pose => ({
  lean: -4 * bark,
  stretch: 1 + 0.05 * bark,
  tilt: 3 + 7 * bark,
  right: [6 - 6 * bark, 68 - 9 * bark, -55],
  left: [80 + 8 * bark, 56 - 9 * bark, 50],
});
speaks('baby34sitting_parrot', {
  frames: 55,
  says: ['rilouDogSound', 15],
  line: 'dog',
  poses: { 7: dip, 15: pointing(), 20: pointing(1), 28: pointing(), 35: begging(0), 39: begging(1), 46: begging(0.3) },
  ends: 'saidSpinAnimal',
});

/** "Sorry": she holds the book out, for it to go back to the cupboard; she hangs her head, peeps up, and is glad again. */
const wringing: Pose = { right: [4, 98, -80], left: [54, 94, -35] };
speaks('baby34sitting_parrotcopy', {
  frames: 55,
  says: ['rilouSorrySound', 15],
  line: 'sorry',
  eyes: { 0: 'ashamed', 6: 'shut', 15: 'ashamed', 45: 'atTeacher' },
  mouth: { 0: 'sad', 45: 'smiling' },
  speaks: speakingSadly,
  things: heldBook({ 0: { y: 60 }, 5: { x: -125, y: 44, ease: 1 }, 6: gone }),
  poses: {
    0: caught(),
    5: { ...caught(), lean: 1, left: [118, 84, 130, 'open'] },
    13: { ...wringing, lean: -5, stretch: 0.95, duck: 5, tilt: -11 },
    20: { ...wringing, lean: -3, stretch: 0.97, duck: 4, tilt: -3 },
    40: { ...wringing, lean: -2, stretch: 0.98, duck: 3, tilt: -1 },
  },
  ends: 'rilouSaidSorry',
});

/** "Yes, yes!", with a nod for each. */
const [ready] = nod(withPaper(-4));
const [, nodded] = nod(withPaper(-20));
speaks('baby34sitting_yes1', {
  frames: 52,
  says: ['yesSound', 20],
  line: 'yes',
  eyes: { 0: 'aside' },
  things: held.paper,
  poses: {
    0: { ...withPaper(), tilt: 3 },
    8: withPaper(),
    18: ready,
    24: nodded,
    32: ready,
    38: nodded,
    44: ready,
    51: withPaper(),
  },
  ends: 'yesTeacher',
});

const showing = (up: number): Pose => ({
  ...withTurtle(-100 - 3 * up, -15 - 7 * up, 8 + 4 * up),
  lean: -6,
  stretch: 1.02 + 0.015 * up,
  tilt: 6 + 2 * up,
});

const chatters = 15;
/** Her mouth keeps time with her voice while the clip that shows it goes round. */
playedOnce(
  'rilouChatteringLips',
  chatters + lips.talkSound.length + 1,
  switching(mapTrack({ 0: 'smiling', ...speaking(lips.talkSound, chatters) } as const, (name) => mouths[name])),
);

/** She holds her clay turtle out to the teacher and chatters; the middle plays twice. */
clip('baby34sitting_Seeteacher', {
  frames: 60,
  labels: { talkAgain: 16, b1: 17 },
  layers: [
    captioned('look', [11, 16, 43, 47]),
    rilou({
      poses: {
        0: withTurtle(),
        8: { ...dip, ...withTurtle(-8, 7, -6) },
        16: showing(0),
        23: showing(1),
        30: showing(0),
        36: showing(1),
        43: showing(0),
        53: withTurtle(-6, 3),
        59: withTurtle(),
      },
      things: held.turtle,
      eyes: { 0: 'down', 12: 'aside', 51: 'atUs' },
      mouth: { 0: part('rilouChatteringLips') },
    }),
  ],
  scripts: {
    [chatters]: (_, game) => game.playEffect('talk', true),
    43: (self, game) => (self.pass === 1 ? self.repeatFrom('talkAgain') : game.stopEffect('talk')),
    59: finish('cTeacher'),
  },
});
