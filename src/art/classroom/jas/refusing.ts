/** "No": Jas doesn't know. */
import { clip, part, stepOf } from '../../../library/index.ts';
import { looseNose } from '../../cast/jas/head.ts';
import { jas } from '../../cast/jas/person.ts';
import type { Cue } from '../../shared/lip-sync.ts';
import { inTurn } from '../../shared/motions.ts';
import { lineScripts } from '../../shared/scripts.ts';
import { inLap, seated } from './figure.ts';
import { saying } from './looks.ts';
import { captioned } from './talking.ts';

/**
 * Her voice starts at frame 6. The lips and the scripts both take the cue from here, so they stay
 * together when it moves. The caption's timing, the shaking head and the wagging finger have
 * numbers of their own and don't follow, and `jas.test.ts` expects the sound at 6.
 */
const no: Cue = ['jasNoSound', 6];

/** She shakes her head and wags a finger. */
clip('zorvaino', {
  frames: 40,
  layers: [
    captioned('no', [0, 6, 32, 37]),
    seated({
      eyes: { 0: 'atTeacher' },
      mouth: { 0: 'shut', ...saying(no) },
      head: { 3: {}, ...inTurn(3, 5, 6, { turn: -0.6 }, { turn: 0.6 }), 39: {} },
      right: { 0: inLap.right, ...inTurn(3, 5, 6, [58, 26, -172], [66, 28, -215]), 39: inLap.right },
      pieces: { nose: looseNose(), face: jas.pieces.face.shows, rightHand: part('dert') },
    }),
  ],
  scripts: lineScripts(40, no, (game) => stepOf<'Level2'>(game)?.child('jas2').goTo('look_teacher')),
});
