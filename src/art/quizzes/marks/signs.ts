/** The tick and the cross that pop up over a card. */
import { clip, moving, part, pictures } from '../../../library/index.ts';
import { markScripts } from './scripts.ts';

pictures({
  Symbol2_1: ['Bitmap78', -43.1, -42.8, { scale: 0.5 }],
  fert4: ['Bitmap77', -34.2, -32, { scale: 0.5 }],
});

// It grows from 0.72 past its full size to 1.09 at frame 8, then settles at 1. The 13 given to
// `markScripts` must be the last of the 14 frames.
clip('ramarks1', {
  frames: 14,
  layers: moving(part('Symbol2_1', 0, 0, { scale: 0.72 }), { 8: { scale: 1.09 }, 13: { scale: 1 } }),
  scripts: markScripts(13),
});

clip('dwwr', {
  frames: 14,
  layers: moving(part('fert4', 0, 0, { scale: 0.662 }), { 7: { scale: 1.43 }, 13: { scale: 1.3 } }),
  scripts: markScripts(13),
});
