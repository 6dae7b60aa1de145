/** Jas at the door, and on the way to her place. */
import { type ClipName, clip, part, standStill } from '../../../library/index.ts';
import { standing, swaying } from '../../cast/jas/standing.ts';
import { carried } from '../../shared/carried.ts';
import { sobbing, tense, watching } from './looks.ts';

clip('J_watch_02', swaying(standing(watching).with({ fringe: part('Symbol70_1', -4, -91.4) }), 26, 3.7));
clip('J_tencecopy', swaying(standing(tense), 26, -2.5));
clip('J_sobbingcopy', swaying(standing(sobbing), 20, -3.5));

const SIZE = 1.17;
const there = (name: ClipName) => part(name, 14, 10, { scale: SIZE });
const idle = there('J_normal04');

clip('Jasmine', {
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
carried('mc_jasminedragobjectstep2', ['', part('carriedJas', 0, 0, { scale: 0.6, about: [4, 22] }), 0.7]);
