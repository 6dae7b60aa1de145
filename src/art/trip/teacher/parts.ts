/** What the teacher is made of on the trip: the same pictures as in class, and hands for the wheel, a mask and a thumbs-up. */
import { part, pictures, poses } from '../../../library/index.ts';
import { hands, plainHands } from '../../cast/teacher/arms.ts';
import { headOf } from '../../cast/teacher/head.ts';
import { looks } from '../../cast/teacher/looks.ts';
import type { RigParts } from '../../cast/teacher/rig.ts';

const closed = { scale: 0.25, cached: true };

// her hand behind the wheel's rim, and its fingers in front
pictures({ hand0019: ['yrty', -13, -7, closed], tulkiplam1: ['eqweqwe', -15, -7, closed] });

/** A left hand, with the wrist at the origin. */
poses('rhandpalm', 12, {
  ...plainHands,
  [hands.open]: part('gfgf', -22, -7, { scale: 1 / 3 }),
  [hands.fist]: part('ffsd', -15, -7, closed),
  [hands.onWheel]: part('hand0019'),
  [hands.thumbUp]: part('teacherThumbUp', -17, -7, { scale: 0.285 }),
});

export const onHerFeet: RigParts = {
  head: headOf('tulkaface', 'tulkaface_hair', 'hair01'),
  looks: {
    ...looks,
    ahead: 'maincharactereyekids',
    tense: 'maincharactereye_tense',
    left: 'fsfeer3s',
    right: 'fsfeer34_JASMIN',
  },
  upperArm: { left: 'tchr_arm2', right: 'tchr_arm' },
  forearm: { left: 'tchr_handcopy2', right: 'tchr_hand' },
  hand: 'rhandpalm',
};

/** In the jeep she reaches forward, with her elbows low. */
export const inHerSeat: RigParts = {
  ...onHerFeet,
  upperArm: { left: 'tchr_arm2', right: 'tchr_arm2copy' },
  elbow: [0.55, 1, 0],
  closest: 58,
};
