/**
 * Rilou's parts as she is seen at the door and at the back table: turned to the viewer's left, the left eye far. The room
 * shows her mirrored.
 */
import { part, pictures, poses } from '../../../library/index.ts';
import { aboutTheRoom, type EyeName, eye, far, type Look, near, restingMouth } from '../../cast/rilou-side/features.ts';

pictures({
  /** her body with the arms drawn in; it stands on its origin */
  Symbol22: ['_15', -82.5, -256.5, { scale: 0.5 }],
  /** near and far upper arm */
  barmcopy_1: ['_23', -15, -28.1, { scale: 0.3 }],
  barmcopy4_1: ['_21', -17.6, -29.3, { scale: 0.3 }],
  /** the wind behind her when she runs in */
  ssss: ['_30', 104, -245, { scale: [1.139, 0.894], flip: true }],
});

/** Her forearms: 0 and 1 the far one, 3 the near one. */
poses('bhand_1', 4, {
  0: part('_27', -10.7, -25.9, { scale: 0.3 }),
  1: part('_20', -10.8, -25.5, { scale: 0.3 }),
  3: part('_22', -10.8, -25.5, { scale: 0.3 }),
});

/** Her hands, hanging from the same wrist: 0 at rest, 5 and 16 open, 6 flat on the tummy, 14 closed. */
poses('bpaw_1', 22, {
  0: part('_26', -11.2, -13.1, { scale: 0.3, tint: { multiply: [0.985, 0.905, 0.85] } }),
  5: part('_19', 8, -14.3, { scale: 0.3, turn: 90 }),
  6: part('_42', -14.9, -14.4, { scale: 0.2 }),
  14: part('_28_1', -10.6, -13.1, { scale: 0.3 }),
  16: part('_24', 9.2, -14.3, { scale: 0.3, turn: 90 }),
});

/** Her mouths: 0 at rest, 1 laughing, 3 unhappy, 5 overjoyed, 6 delighted. */
const laughing = part('_16', -18, -11.4, { scale: 0.25 });
poses('leaps34', 14, {
  0: restingMouth,
  1: laughing,
  3: part('_17', -10.1, -6, { scale: 0.2 }),
  5: part('_18', -18.8, -11.6, { scale: 0.25 }),
  6: part('_29', -13.5, -9.7, { scale: 0.2 }),
});

/** Her mouths while she speaks: shut, half open, "ah", "oh". */
poses('leaps34lipsync', 4, {
  0: restingMouth,
  1: laughing.at(-15, -9, { scale: 0.21 }),
  2: laughing.at(-17, -10, { scale: 0.24 }),
  3: part('_41_1', -10.9, -6.4, { scale: 0.3 }),
});

/** Both eyes of a look: they blink and glance together. */
function eyes(farName: EyeName, nearName: EyeName, look: Look = {}): void {
  eye(farName, far(), look);
  eye(nearName, near(), look);
}

/** Straight ahead. */
eyes('Eyebkink001', 'Eyeblink002');
/** At Vivo, to whom she speaks. */
eyes('Eyebkink001_wellcome01', 'Eyeblink002welcome', { shut: 6, pupil: [-2.6, 2] });
/** Down behind her, at the cookies on the table. */
eyes('Eyebkink00111', 'Eyeblink00211', { shut: 6, pupil: [8.5, 5] });
/** At Vivo on the floor. */
eyes('Eyebkink001_01', 'Eyeblink002_01', { pupil: [-3.2, 3] });
/** Glad, looking about. */
eyes('Eyebkinkwatch', 'Eyeblinkwacth1', aboutTheRoom);
/** Worried, looking about. */
eyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1', { ...aboutTheRoom, worried: true });
/** Worried, with a tear on each lid. */
eyes('Eyebkinksobbing', 'Eyeblinksobbing1', { ...aboutTheRoom, worried: true, tears: true });
