/** Jas at the door, and on the way to her place. */
import { type ClipName, clip, part, standStill } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';
import { standing } from './figure.ts';
import { calm, fretting, weeping } from './moods.ts';

clip('J_normal04', { frames: 23, layers: standing(calm('atUs')) });
// The calm pose is spread first, so the drawn-in arms and the other body are laid over it. That
// body sits at -4.7, 150.1, the place of the one it replaces in figure.ts.
clip('J_watch_02', {
  frames: 23,
  layers: standing({ ...calm('roaming'), armsDrawnIn: ['left', 'right'], pieces: { body: part('Symbol37___1', -4.7, 150.1) } }),
});
clip('J_tencecopy', { frames: 25, layers: standing(fretting) });
// Twenty frames, as feelings.ts counts for weeping: its shrug has height 0.5 at key 0 and again at
// key 19.
clip('J_sobbingcopy', { frames: 20, layers: standing(weeping) });

const size = 1.17;
/**
 * All her moods share one place and size, so that changing page does not shift her.
 */
const there = (name: ClipName) => part(name, 14, 10, { scale: size });
/**
 * Shown on both the unnamed first page and 'normal'.
 */
const idle = there('J_normal04');

clip('Jasmine', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['watch', there('J_watch_02')],
    ['tense', there('J_tencecopy')],
    ['sobbing', there('J_sobbingcopy')],
    ['blank'],
  ],
  layers: part('_7', -54, 167, { scale: [0.35, 0.38] }).on([0, 4]),
  scripts: { 0: standStill, 1: standStill },
});

/** Lifted, with her legs dangling; she goes on blinking. */
clip('carriedJas', {
  layers: [
    part('Symbo988copy', 4, -91.4, { flip: true }),
    part('jaseye01_left_1', 7.7, -54.1, { scale: 1.064, turn: -5.5, flip: true }),
    part('Bitmap51', 0, 0, { scale: 1 / 1.2, about: [85, 160] }),
  ],
});
carried('mc_jasminedragobjectstep2', ['', part('carriedJas', 0, 0, { scale: 0.62, about: [4, 22] }), 0.72]);
