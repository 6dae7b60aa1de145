import { clip } from '../../../library/index.ts';
import { standingJas } from '../../cast/jas/figure.ts';

for (const name of [
  'J_normal04copy4',
  'J_clapp_giraf',
  'J_normal_lookelephant',
  'J_normal04copy2',
  'J_watch_01',
  'J_tence',
  'J_sobbing',
  'J_lookup',
  'mc_jasminesayheylookeagle_step3',
  'J_take_photo',
  'J_normal04copy',
  'mc_jasminesays_itsmonkey_step3',
  'Differentanimalslivesindifferentplace',
  'J_normal0lookatteacher',
  'mc_jasminesaytakeaphoto',
  'J_normal04copy3',
  'mc_jasminesaybye',
  'J_normal04_giraf',
  'J_normal04copy5',
  'mc_jasminesaybye_giraffestep3',
  'J_normal04_hurryanimation',
  'J_clapp',
  'J_clappcopy2',
  'J_normal_lookelephantcopy',
  'jasLookingAtRilou',
] as const)
  clip(name, { layers: standingJas.parts });
