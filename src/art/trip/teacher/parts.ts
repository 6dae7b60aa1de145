/** What the teacher is made of on the trip: the same pictures as in class, and hands for the wheel, a mask and a thumbs-up. */
import { part, pictures, poses } from '../../../library/index.ts';
import { hands, plainHands } from '../../cast/teacher/arms.ts';
import { headOf } from '../../cast/teacher/head.ts';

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

/** The symbols of which she is made on the trip. */
export const onTrip = {
  head: headOf('tulkaface', 'tulkaface_hair', 'hair01'),
  looks: {
    ahead: 'maincharactereyekids',
    tense: 'maincharactereye_tense',
    concernedLeft: 'teacherConcernedLeft',
    concernedHighLeft: 'teacherConcernedHighLeft',
    concernedRight: 'teacherConcernedRight',
    left: 'fsfeer3s',
    atBonnet: 'fsfeer34_JIPMONKEY',
    highLeft: 'fsfeer34_LOOKGIRAF',
    right: 'fsfeer34_JASMIN',
    aiming: 'fsfeer_lookelephant',
    highRight: 'fsfeer34_LOOKMONKEY',
    lowRight: 'fsfeer_lookelephant_001',
    atFrog: 'maincharactereye_lookfrog',
  },
  upperArm: { left: 'tchr_arm2', right: 'tchr_arm' },
  forearm: { left: 'tchr_handcopy2', right: 'tchr_hand' },
  hand: 'rhandpalm',
} as const;
