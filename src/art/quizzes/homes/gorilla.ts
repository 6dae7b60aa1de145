/** The gorilla grunts to either side, drums on its chest and shows how strong it is. */
import { figure, type Keys, part, pictures, poses, rest, still } from '../../../library/index.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { shadow } from '../animal/shadow.ts';
import { dweller, fromJoint, ground, looking } from './dweller.ts';

pictures({
  gorillaFist: fromJoint('gorilla_fist', -6.9, -6),
  gorillaForearm: fromJoint('gorilla_forearm', -7.2, -7.05),
  gorillaSmile: fromJoint('gorilla_smile', -7.8, -2.4),
  gorillaGrunt: fromJoint('gorilla_grunt', -3.75, -3.3),
  gorillaLaugh: fromJoint('gorilla_laugh', -7.5, -3.6),
  gohead: fromJoint('_292', -17.55, -33),
  gorillaUpperArm: fromJoint('gorilla_upper_arm', -14.1, -8.25),
  gobody: fromJoint('_293', -20.85, -42.3),
  gorillaLeg: fromJoint('gorilla_leg', -10.05, -7.35),
});

/** The same gorilla in one picture, among the cards of Rilou's questions. */
pictures({ Symbol122: ['_284', -56.5, -59.5, { scale: 0.25 }] });

/**
 * The numbers are those of the stills in `gorillaMouth` on the next line, so both lists must
 * change together.
 */
const [smile, grunt, laugh] = [{ pose: 0 }, { pose: 1 }, { pose: 2 }];
poses('gorillaMouth', 3, { 0: part('gorillaSmile'), 1: part('gorillaGrunt'), 2: part('gorillaLaugh') });

/** The thumb stays on the inner side when the fist is raised. */
const [lowered, raised] = [{ pose: 0 }, { pose: 1 }];
// The flip of still 1 comes on top of the flip that the right hand has as a part. So one track of
// poses serves both hands, and each gets the mirror image of the other.
poses('gorillaHand', 2, { 0: part('gorillaFist'), 1: part('gorillaFist', 0, 0, { flip: true }) });

/**
 * Hand hangs on forearm, forearm on upper arm and that on the body, so turns add up along an arm.
 * Legs and shadow have no parent: they stay planted while the body rocks and rises.
 */
const gorilla = figure(
  {
    leftHand: part('gorillaHand', -23.7, 27.3, lowered),
    rightHand: part('gorillaHand', 23.7, 27.3, { ...lowered, flip: true }),
    leftForearm: part('gorillaForearm', -23.4, 11.1),
    rightForearm: part('gorillaForearm', 23.4, 11.1, { flip: true }),
    mouth: part('gorillaMouth', 0, -4.2, smile),
    leftEye: part('dwellerEye', -5.4, -16.8, { scale: 0.84, pose: 0 }),
    rightEye: part('dwellerEye', 5.4, -16.8, { scale: 0.84, pose: 0 }),
    head: part('gohead', 0, -2.7),
    leftArm: part('gorillaUpperArm', -16.2, -2.7),
    rightArm: part('gorillaUpperArm', 16.2, -2.7, { flip: true }),
    body: part('gobody', 0, 27),
    leftLeg: part('gorillaLeg', -7.5, 24),
    rightLeg: part('gorillaLeg', 7.5, 24, { flip: true }),
    shadow: shadow(0, ground, 74),
  },
  {
    leftHand: 'leftForearm',
    rightHand: 'rightForearm',
    leftForearm: 'leftArm',
    rightForearm: 'rightArm',
    leftArm: 'body',
    rightArm: 'body',
    head: 'body',
    mouth: 'head',
    leftEye: 'head',
    rightEye: 'head',
  },
);

/** The frames on which the drumming in its call is heard: the fists take turns. */
const beats = [22, 25, 28, 31, 33, 36, 39, 42];

/**
 * Counted from 0, the even beats are frames 22, 28, 33 and 39, and the odd ones 25, 31, 36 and 42.
 */
const onBeats = <Key>(even: Key, odd: Key): Track<Key> =>
  Object.fromEntries(beats.map((frame, beat) => [frame, beat % 2 ? odd : even]));

/** How the left arm is turned; the right one is its mirror image. */
type ArmPose = readonly [shoulder: number, elbow: number];

const down: ArmPose = [0, 0];
/**
 * The upper arm hardly moves; the elbow alone folds the forearm across the chest.
 */
const onChest: ArmPose = [1, -104];
const drawnBack: ArmPose = [54, -88];
/**
 * The elbow turns on in the same direction as the shoulder: 80 and 82 make 162 degrees, so a
 * forearm that hung down points almost straight up.
 */
const flexed: ArmPose = [80, 82];

/**
 * Both joints of an arm come from one track of pairs, so they have their keys on the same frames.
 * Side -1 negates both angles for the right arm: a shoulder of 54 becomes -54.
 */
function armKeys(side: 1 | -1, drumming: Track<ArmPose>): [upper: Keys, fore: Keys] {
  // The beats, 22 to 42, fit between 19 and 48 without replacing another key. The equal poses at
  // 48 and 51 hold the show of strength.
  const track: Track<ArmPose> = { 13: down, 19: drawnBack, ...drumming, 48: flexed, 51: flexed, 57: down };
  return [mapTrack(track, ([shoulder]) => ({ turn: side * shoulder })), mapTrack(track, ([, elbow]) => ({ turn: side * elbow }))];
}

const [leftArm, leftForearm] = armKeys(1, onBeats(onChest, drawnBack));
/**
 * The arguments are swapped against the left arm, so on frame 22 the left fist is on the chest
 * while the right is drawn back, and on 25 the other way round.
 */
const [rightArm, rightForearm] = armKeys(-1, onBeats(drawnBack, onChest));
/**
 * The hands change just before the arms are fully flexed at 48, and change back before they are
 * down at 57.
 */
const hand: Keys = { 46: raised, 54: lowered };

// The head is carried by the body, so on the beats it turns against it: 2 and -3.5 leave -1.5. The
// last beat leaves the body at -2, which `turn: 0` at 46 takes back.
dweller(
  'gorillacopy',
  58,
  gorilla.smooth({
    body: {
      3: { scale: [1.03, 0.98] },
      7: rest,
      11: { scale: [1.03, 0.98] },
      14: rest,
      19: { y: 25, scale: 1.04 },
      ...onBeats({ turn: 2 }, { turn: -2 }),
      46: { y: 24.5, turn: 0, scale: 1.06 },
      50: still,
      57: rest,
    },
    head: {
      3: { x: -1.5, turn: -13 },
      7: still,
      11: { x: 1.5, turn: 12 },
      14: still,
      19: { x: 0, y: -5, turn: 0 },
      ...onBeats({ turn: -3.5 }, { turn: 3.5 }),
      46: { turn: -6 },
      50: { turn: 5 },
      57: rest,
    },
    leftHand: hand,
    rightHand: hand,
    leftArm,
    leftForearm,
    rightArm,
    rightForearm,
    mouth: { 2: grunt, 6: smile, 11: grunt, 15: smile, 20: laugh, 55: smile },
    ...looking({ 15: 'shut', 18: 'open', 31: 'happy', 55: 'open' }),
  }),
);
