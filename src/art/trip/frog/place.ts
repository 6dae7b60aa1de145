import { centred, clip, named, part, pictures, standStill } from '../../../library/index.ts';
import { finish, passes } from '../../shared/scripts.ts';

pictures({ Symbol159: ['_455', -20, -20, { scale: 0.177 }] });

const sitting = centred('_455', 0, 0, { scale: 0.3 });

clip('frogjumpongrasscopy', { frames: 58, layers: sitting, scripts: { 57: passes(2, 'allExp') } });

/** The frog at the edge of the pond. */
clip('mc_frogpond_step3', {
  pages: [['', sitting], ['', named({ frog1: part('frogjumpongrasscopy') })], ['blank']],
  scripts: { 0: standStill },
});

/** He dives from the teacher's hand. */
clip('frogjumponpond', { frames: 29, layers: sitting, scripts: { 0: standStill, 28: finish('frogOnGround') } });
