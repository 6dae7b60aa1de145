/** The teacher waits in the far jeep. */
import { clip, pages, part, pictures, standStill } from '../../../library/index.ts';
import { driving, eyesAtWheel, tilting } from '../../cast/teacher/driving.ts';
import { inSeat, onWheel, wheel } from './seated.ts';

/** The steering wheel. */
pictures({ fdd: ['sdrerereja', -25.2, -20.1, { scale: 0.208, cached: true }] });

/**
 * Only place and turn are taken from the grip; the hand's shape is left out, as the fingers have
 * their own picture.
 */
const [out, y, turn] = onWheel;
/**
 * The second hand mirrors the first about x 0: opposite side, opposite turn, flipped.
 */
const fingers = [part('tulkiplam1', -out, y, { turn }), part('tulkiplam1', out, y, { turn: -turn, flip: true })];
clip('teacherHandsOnWheel', { layers: [fingers, wheel()] });

/** She looks ahead and sways; the same, worried. */
clip('teacherincar_', { frames: 25, layers: driving.smooth(tilting) });
clip('teacherincar_copy', { frames: 25, layers: driving.with({ eyes: eyesAtWheel('fsfeer34_tense') }).smooth(tilting) });

const resting = part('teacherincar_');

clip('teacher', {
  pages: [
    ['', resting],
    ['normal', resting],
    ['tense', part('teacherincar_copy')],
    ['', part('teacher_shock')],
    ['', part('teacherincar')],
    ['blank'],
  ],
  // The hands come first in the list, so they lie over her on each page. Blank is the sixth page,
  // frame 5, so they last from 0 to 4 and leave it empty.
  layers: (at) => [inSeat('teacherHandsOnWheel').on([0, at.blank - 1]), pages],
  scripts: { 0: standStill, normal: standStill },
});
