/** Jas at the door, and on the way to her place. */
import { type ClipName, clip, part, standStill } from '../../../library/index.ts';
import { armsDrawnIn, jointed } from '../../cast/jas/rig.ts';
import { standing, swaying } from '../../cast/jas/standing.ts';
import { carried } from '../../shared/carried.ts';
import { fretting, weeping } from './feelings.ts';
import { sobbing, tense, watching } from './looks.ts';

const watcher = standing(watching).with({ fringe: part('Symbol70_1', -4, -91.4) });
clip('J_watch_02', swaying(armsDrawnIn(watcher, part('Symbol37___1', -4.7, 150.1))));
const [worried, sad] = [standing(tense), standing(sobbing)];
clip('J_tencecopy', { frames: 26, layers: jointed(worried, fretting(worried.parts), 0.6) });
clip('J_sobbingcopy', { frames: 20, layers: jointed(sad, weeping(sad.parts), 0.6) });

const size = 1.17;
const there = (name: ClipName) => part(name, 14, 10, { scale: size });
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
carried('mc_jasminedragobjectstep2', ['', part('carriedJas', 0, 0, { scale: 0.6, about: [4, 22] }), 0.7]);
