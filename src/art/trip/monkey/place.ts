import { clip, named, standStill } from '../../../library/index.ts';
import { seated } from './seats.ts';

/** The monkey of the trip: each frame holds one thing that he does. */
clip('monkey', {
  blend: 5,
  pages: [
    [''],
    ['normal', seated('branch', 'monkeyInTree')],
    ['make_noise', seated('branch', 'monkey_normalstep_001')],
    ['come_in', named({ m1: seated('bonnet', 'monkey_jump') })],
    ['normal_car', named({ sitting: seated('bonnet', 'monkeyOnBonnet') })],
    ['take_banana', seated('bonnet', 'monkey_takebananan')],
    ['eat_banana', seated('bonnet', 'monkey_jumpcopy')],
    ['jump_out', seated('bonnet', 'monkey_jumpcopy2')],
    ['blank'],
    ['teased', seated('branch', 'monkeyTeased')],
    ['tempted', seated('branch', 'monkeyTempted')],
    ['watch_banana', seated('bonnet', 'monkeyHeadsBanana')],
  ],
  scripts: { 0: standStill },
});
