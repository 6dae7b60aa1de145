/** What Rilou says in class. Each clip is shown once, and tells when it is over. */
import { type ClipName, clip, figure, type Game, type Layer, moving, type Pair, part, shape } from '../../../library/index.ts';
import { idleEyes, lipsOfTheirOwn } from '../../cast/rilou-side/expression.ts';
import { type Acting, type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { TAIL } from '../../shared/bubbles/speech.ts';
import { caption, passes } from '../../shared/motions.ts';
import { HAND, handUp, ledInto, MOUTH, paper, turtle, withPaper, withTurtle } from './figure.ts';
import { ashamed, atTeacher, down, glad, greeting, guessing, sideways } from './looks.ts';

/** Her mouth for short answers, and for the prayer. */
const shapes = { 4: 1, 7: 4, 11: 9, 14: 0, 21: 4, 24: 1, 27: 4, 31: 0, 41: 1, 44: 4, 48: 9, 51: 0, 55: 4, 58: 1, 61: 4, 65: 0 };
clip('lipsingcopy2', {
  frames: 70,
  layers: moving(
    { mouth: part('leaps34_1', 0, 0, { pose: MOUTH.resting }) },
    { mouth: Object.fromEntries(Object.entries(shapes).map(([frame, pose]) => [frame, { pose }])) },
  ),
});

/** Her mouth for what she doesn't like to say: its corners hang. */
const sadMouth = figure(
  {
    tongue: shape('M-5.5 6c2-4.5 9-4.5 11 0q-5.5-1-11 0Z', '#FF7C8E', 2, 2),
    mouth: shape('M-10 4C-9-10 9-10 10 4q0 3.5-3 3-7-1.5-14 0-3 .5-3-3Z', '#8E2740', 2, 2),
  },
  { tongue: 'mouth' },
);
clip('rilouSmallVoice', {
  frames: 14,
  layers: sadMouth.smooth({ mouth: { 4: { scale: [0.9, 0.6] }, 6: { scale: [1, 1.15] }, 13: { scale: [0.85, 0.55] } } }),
});

/** A line in its bubble above her head, and the size at which it is read. */
const bubble = (line: number, scale = 0.2) => part('texbrilou2', -58, -187, { about: TAIL, scale, pose: line });
const READABLE = 1.05;
const says = (line: number, frames: Parameters<typeof caption>[1]): Layer => caption(bubble(line), frames, { scale: READABLE });

interface Line extends Acting {
  frames: number;
  /** her voice: the frame on which it starts, and from there the frames on which each of its sounds begins and is over */
  voice: readonly [sound: Parameters<Game['playSound']>[0], frame: number, ...sounds: Pair[]];
  line: number;
  /** a short answer comes at once, with another mouth */
  short?: boolean;
  /** the mouth that speaks, if not the usual one */
  lips?: ClipName;
  poses: Readonly<Record<number, Pose>>;
  done(game: Game): void;
}

function speaks(
  name: ClipName,
  { frames, voice: [sound, start, ...sounds], line, short, lips, poses, done, ...acting }: Line,
): void {
  const last = frames - 1;
  const heard = sounds.map(([from, until]): Pair => [start + from, start + until]);
  // the caption stays as long as she is heard, and at least long enough to be read
  const goes = Math.min(last - 5, Math.max(last - 12, heard.at(-1)?.[1] ?? 0));
  clip(name, {
    frames,
    layers: [
      says(line, short ? [3, 9, goes, goes + 4] : [10, 15, goes, goes + 4]),
      seated(
        { 0: {}, [last]: {}, ...poses },
        { eyes: { 0: idleEyes, 6: sideways }, speech: [lips ?? (short ? 'lipsingcopy2' : 'leaps34lipsync_1'), heard], ...acting },
      ),
    ],
    scripts: {
      [start]: (_, game) => game.playSound(sound),
      [last]: (self, game) => {
        self.stop();
        done(game);
      },
    },
  });
}

/** She gathers herself before she speaks. */
const dip: Pose = { lean: 3, stretch: 0.97, chin: -4, duck: 1 };
/** She points up at what the teacher holds; on a stressed word she reaches further. */
const pointing = (stress = 0): Pose => ({
  lean: 2 + 3 * stress,
  stretch: 1.02 + 0.015 * stress,
  chin: 6 - 2 * stress,
  far: [-88 - 12 * stress, 40 - 6 * stress, 118 - 4 * stress, HAND.pointing],
});
const waving = (out: number): Pose => ({
  lean: -1,
  stretch: 1.03,
  chin: 6 + 2 * out,
  far: [-82 - 8 * out, 30 + 4 * out, 178 - 42 * out, HAND.open],
});

speaks('baby34sitting_goodmorning', {
  frames: 73,
  voice: ['kidsGoodMorningSound', 14, [0, 5], [6, 14], [16, 25], [31, 37], [39, 44]],
  line: 0,
  eyes: { 0: greeting.ahead, 8: greeting.sideways },
  poses: {
    7: dip,
    15: waving(0),
    21: waving(1),
    27: waving(0),
    33: waving(1),
    39: waving(0),
    46: waving(1),
    54: waving(0),
    63: { ...dip, lean: 6, chin: -7 },
  },
  done: (game) => game.kidsSaidGMT(),
});

/** "Turtle" */
speaks('baby34sitting_yes', {
  frames: 43,
  voice: ['rilouTurtleSound', 9, [1, 7], [9, 15]],
  line: 2,
  short: true,
  poses: { 3: dip, 9: pointing(), 13: pointing(1), 24: pointing(0.3), 33: pointing() },
  done: (game) => game.rilouSaidTurtle(),
});

/** Her hand is up already. For the moo she stretches her neck. */
speaks('baby34sitting_cow', {
  frames: 45,
  voice: ['rilouCowSound', 9, [0, 3], [5, 11], [13, 19], [24, 33]],
  line: 3,
  short: true,
  eyes: atTeacher,
  poses: { 0: handUp(0.5), 8: pointing(), 15: pointing(1), 26: pointing(), 31: dip, 37: { lean: 5, stretch: 1.04, chin: 11 } },
  done: (game) => game.rilouSaidCow(),
});

/** "My": her hand on her chest. Then she points at the pig. */
speaks('baby34sitting_mypiggy', {
  frames: 54,
  voice: ['piggyBankSound', 13, [0, 7], [9, 12], [13, 16], [18, 27]],
  line: 4,
  short: true,
  mouth: { 0: MOUTH.resting, 40: MOUTH.eager, 50: MOUTH.resting },
  poses: {
    5: dip,
    12: { lean: -3, stretch: 1.03, chin: 8, near: [4, 66, 118] },
    19: { lean: -3, stretch: 1.03, chin: 6, near: [2, 66, 118] },
    25: pointing(),
    32: pointing(1),
    44: pointing(),
  },
  done: (game) => game.rilouMyPig(),
});

const nod = (hands: Pose = {}): [up: Pose, down: Pose] => [
  { ...hands, stretch: 1.03, chin: 7 },
  { ...hands, lean: 3, chin: -5, duck: 2 },
];
const [agreeing, agreed] = nod({ far: [-80, 52, 150, HAND.open] });

speaks('baby34sitting_ok', {
  frames: 55,
  voice: ['rilouOkSound', 15, [0, 4], [6, 14], [20, 25], [26, 31]],
  line: 6,
  poses: { 7: dip, 15: agreeing, 23: agreed, 33: agreeing, 40: agreed, 46: agreeing },
  done: (game) => game.rilouOK(),
});

/** She is quite sure, and wrong. */
speaks('baby34sitting_Leopard', {
  frames: 55,
  voice: ['rilouLeopardSound', 15, [0, 6], [8, 14]],
  line: 8,
  eyes: { 0: guessing.ahead, 7: guessing.sideways },
  mouth: { 0: MOUTH.resting, 31: MOUTH.eager, 47: MOUTH.resting },
  poses: { 7: dip, 14: pointing(), 18: pointing(1), 29: pointing(0.3), 44: { ...pointing(), lean: -2, chin: 9 } },
  done: (game) => game.rilouSaidLeopard(),
});

/** Her hand is up already; she swings her arm like a trunk. */
const trunk = (raised: number): Pose => ({
  lean: 13 - 15 * raised,
  chin: -2 + 12 * raised,
  far: [-108 + 16 * raised, 62 - 62 * raised, 60 + 120 * raised, HAND.open],
});
speaks('baby34sitting_Elephant', {
  frames: 55,
  voice: ['rilouElephantSound', 19, [0, 7], [10, 16]],
  line: 10,
  body: 'ID',
  eyes: { 0: atTeacher, 8: sideways },
  mouth: { 0: MOUTH.overjoyed, 8: MOUTH.resting, 37: MOUTH.eager, 49: MOUTH.resting },
  poses: { 0: handUp(0.5), 12: trunk(0), 22: trunk(1), 30: trunk(0.3), 40: trunk(1) },
  done: (game) => game.rilouSaidElephant(),
});

/** "The dog says woof!", with her paws up. */
const begging = (bark: number): Pose => ({
  lean: 4 * bark,
  stretch: 1 + 0.05 * bark,
  chin: 3 + 7 * bark,
  near: [-4 - 6 * bark, 64 - 9 * bark, 55],
  far: [-68 - 8 * bark, 58 - 9 * bark, 50],
});
speaks('baby34sitting_parrot', {
  frames: 55,
  voice: ['rilouDogSound', 15, [0, 3], [4, 8], [11, 17], [22, 31]],
  line: 11,
  poses: { 7: dip, 15: pointing(), 20: pointing(1), 28: pointing(), 35: begging(0), 39: begging(1), 46: begging(0.3) },
  done: (game) => game.saidSpinAnimal(),
});

/** "Sorry": she hangs her head, peeps up, and is glad again. */
const wringing: Pose = { near: [-14, 88, 85], far: [-52, 88, -35] };
speaks('baby34sitting_parrotcopy', {
  frames: 55,
  voice: ['rilouSorrySound', 15, [2, 8], [9, 13]],
  line: 12,
  lips: 'rilouSmallVoice',
  eyes: { 0: ashamed, 6: 'shut', 15: ashamed, 45: atTeacher },
  mouth: { 0: MOUTH.unhappy, 45: MOUTH.resting },
  poses: {
    0: { ...wringing, lean: -3, stretch: 0.97, duck: 5, chin: 5 },
    10: { ...wringing, lean: 5, stretch: 0.95, duck: 5, chin: -11 },
    20: { ...wringing, lean: 3, stretch: 0.97, duck: 4, chin: -3 },
    40: { ...wringing, lean: 2, stretch: 0.98, duck: 3, chin: -1 },
  },
  done: (game) => game.rilouSaidSorry(),
});

/** "Yes, yes!", with a nod for each. */
const [ready] = nod(withPaper(7));
const [, nodded] = nod(withPaper(-2));
speaks('baby34sitting_yes1', {
  frames: 52,
  voice: ['yesSound', 20, [0, 7], [14, 21]],
  line: 14,
  eyes: sideways,
  thing: paper,
  gripped: true,
  poses: {
    0: { ...withPaper(), chin: 3 },
    8: withPaper(),
    18: ready,
    24: nodded,
    32: ready,
    38: nodded,
    44: ready,
    51: withPaper(),
  },
  done: (game) => game.yesTeacher(),
});

/** She doesn't know: she shrugs and shakes her head, twice. The game plays her voice. */
const shrug = (side: number): Pose => ({
  lean: 1.5 * side,
  chin: -5 * side,
  duck: 5,
  near: [66, 78 + 3 * side, -105, HAND.spread],
  far: [-76, 74 - 3 * side, 105, HAND.open],
});
ledInto(
  ['baby34sitting_no', 20, passes(2, (game) => game.rilouSaidNo())],
  ['rilouShrugs', 39],
  [
    bubble(7, READABLE),
    seated(
      { 0: {}, 5: shrug(1), 12: shrug(-1), 19: shrug(1), 26: shrug(-1), 32: shrug(0.5), 39: {} },
      {
        eyes: atTeacher,
        mouth: MOUTH.pouting,
        speech: ['rilouSmallVoice', [[0, 8]]],
        face: 'baby_facecopy',
        mark: part('Symbol13_1', 32, -14),
      },
    ),
  ],
);

const showing = (up: number): Pose => ({
  ...withTurtle(-68 - 3 * up, 50 - 7 * up, 8 + 4 * up),
  lean: 6,
  stretch: 1.02 + 0.015 * up,
  chin: 6 + 2 * up,
});

lipsOfTheirOwn('rilouChatteringLips', 87, [
  'leaps34lipsync_1',
  [
    [15, 20],
    [21, 32],
    [39, 44],
    [45, 50],
    [55, 62],
    [63, 69],
  ],
]);

/** The clips that are in their second round of chatter. */
const chattering = new WeakSet<object>();

/** She holds her clay turtle out to the teacher and chatters; the middle plays twice. */
clip('baby34sitting_Seeteacher', {
  frames: 60,
  labels: { talkAgain: 16, b1: 17 },
  layers: [
    says(1, [11, 16, 43, 47]),
    seated(
      {
        0: withTurtle(),
        8: { ...dip, ...withTurtle(-18, 78, -6) },
        16: showing(0),
        23: showing(1),
        30: showing(0),
        36: showing(1),
        43: showing(0),
        53: withTurtle(-16, 74),
        59: withTurtle(),
      },
      {
        thing: turtle,
        eyes: { 0: down, 12: sideways, 51: glad },
        mouth: 'rilouChatteringLips',
      },
    ),
  ],
  scripts: {
    15: (self, game) => {
      chattering.delete(self);
      game.state.talkSND = game.playSound('talkSound', true);
    },
    43: (self, game) => {
      if (!chattering.has(self)) {
        chattering.add(self);
        self.playFrom('talkAgain');
        return;
      }
      game.stopSound(game.state.talkSND);
      game.state.talkSND = undefined;
    },
    59: (self, game) => {
      self.stop();
      game.cTeacher();
    },
  },
});
