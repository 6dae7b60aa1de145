/** Jas sits and waits, listens or laughs, with empty hands or with her test paper. */
import { type ClipName, clip, part } from '../../../library/index.ts';
import { caring } from '../../shared/concern.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { receiving } from '../../shared/receiving.ts';
import { type Acting, seated, waist } from './figure.ts';
import type { looks } from './looks.ts';

const breath = thereAndBack(0, 11, 22);
/** She breathes, and leans her head a little. 23 frames. */
export const calm = (look: keyof typeof looks, tilt = 0): Acting => ({
  eyes: { 0: look },
  mouth: { 0: 'smiling' },
  poses: breath({ tilt }, { tilt: tilt + 2, stretch: 1.012 }),
});

/** She hunches up and wrings her hands. 25 frames. */
export const fretting: Acting = {
  eyes: { 0: 'worried' },
  mouth: { 0: 'sad' },
  poses: thereAndBack(
    0,
    12,
    24,
  )(
    { shoulders: 3, duck: 2, tilt: -2, left: [13, 28, -135, 'fist'], right: [8, 30, -128, 'cupped'] },
    { shoulders: 4.5, duck: 2, tilt: 1, stretch: 1.02, left: [12, 30, -150, 'fist'], right: [6, 27, -108, 'cupped'] },
  ),
  elbows: 0.6,
};

const rubbing = thereAndBack(0, 9, 19);
/** Two catches of breath and a long sigh, while she rubs an eye with her fist. 20 frames. */
export const weeping: Acting = {
  eyes: { 0: 'sobbing' },
  mouth: { 0: 'sad' },
  poses: {
    0: { tilt: -2, duck: 1.5, stretch: 0.98 },
    2: { tilt: 1, duck: 1, stretch: 1.02, shoulders: 4 },
    5: { tilt: -1, duck: 1.5, shoulders: 2 },
    7: { tilt: 2, duck: 0.5, stretch: 1.03, shoulders: 5.5 },
    19: { tilt: -2, duck: 1.5, stretch: 0.98 },
  },
  left: { 0: [13, 32, -125, 'fist'] },
  right: rubbing([28, -23, -150, 'fist', 1.15], [26, -22, -172, 'fist', 1.15]),
  elbows: 0.6,
};

const sits = (name: ClipName, frames: number, acting: Acting) => clip(name, { frames, layers: seated(acting) });

sits('zorvanormalsitting_lookfrient', 23, calm('atUs'));
sits('zorvanormalsitting', 23, calm('atTeacher', 1.5));
sits('zorvanormalsittingcopy3', 23, calm('across'));
sits('zorvanormalsittingcopy2', 23, calm('atWheel', -4));
sits('zorvanormalsitting_watch', 23, {
  ...calm('roaming'),
  armsDrawnIn: ['left', 'right'],
  pieces: { body: part('Symbol22_1', ...waist) },
});
sits('zorvawatchtensesitting', 25, fretting);
sits('zorvasobbingsitting', 20, weeping);

/** The others are all on the same side of her. */
sits('jasCaresInClass', 23, { ...calm('concerned', 2), mouth: { 0: 'soft' } });
caring('jasAtRest', 'zorvanormalsitting_lookfrient', 'jasCaresInClass');
caring('jasListens', 'zorvanormalsitting', 'jasCaresInClass');
caring('jasWatchesWheel', 'zorvanormalsittingcopy2', 'jasCaresInClass');

const [shaking, still] = [
  { tilt: 8, duck: 1, stretch: 1.06, shoulders: 5 },
  { tilt: 4, stretch: 0.94 },
];
/** Her head thrown back, she holds her tummy, and her shoulders bounce twice. */
sits('zorvahappysitting', 13, {
  eyes: { 0: 'laughing' },
  mouth: { 0: 'laughing' },
  poses: { 0: still, 3: shaking, 6: still, 9: shaking, 12: still },
  left: { 0: [23, 52, -62] },
  right: { 0: [13, 49, -78] },
});

/** She holds the paper up by both edges, for the child to tap. */
const holding: Partial<Acting> = {
  left: { 0: [59, 53, -146, 'cupped'] },
  right: { 0: [6, 46, -108] },
  elbows: 1,
};
const withPaper: Partial<Acting> = {
  ...holding,
  things: {
    paper: {
      shows: part('fefefer', -6, 42, { scale: 1.003, turn: -111, flip: true, pose: 0 }),
      on: 'rightHand',
      behind: 'leftHand',
    },
  },
};
receiving('jasTakesPaper', seated({ ...calm('atUs'), ...holding, poses: {} }), 'zorvanormalsittingcopy');
sits('zorvanormalsittingcopy', 23, { ...calm('atUs'), ...withPaper });
sits('zorvanormalsitting_tense', 25, { ...fretting, ...withPaper });
sits('zorvanormalsitting_sob', 20, { ...weeping, ...withPaper });
