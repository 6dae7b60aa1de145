import { clip } from '../../../library/index.ts';
import { standingLiam } from '../../cast/liam/figure.ts';

for (const name of [
  'Mc_Liamnomalcopy2',
  'Mc_Liam_lookatteacher',
  'Mc_Liamnomal',
  'Mc_Liamwatchcopy',
  'Mc_Liamtense',
  'Mc_Liamsobbing',
  'Mc_Liamclap',
  'Mc_LiamsayElephant',
  'Mc_Liamapple',
  'Mc_Liamshock',
  'Mc_Liam_throw_banana',
  'Mc_with_binocular',
  'Mc_Liamsay_isawleopard',
  'Mc_Therearedifferentkindsofanimals',
  'Mc_Liam_lookatteache_rilou',
  'Mc_Liamnomal_look_elephant',
  'Mc_LiamsayElephantbye',
  'Mc_Liamnomal_giraf',
  'Mc_Liamsaygiraffebyestep3',
  'Mc_Liamclapgiraf',
  'Mc_Liamclap_1',
  'Mc_Liamnomalcopy3',
  'Mc_Liamyeahh',
  'Mc_Liamnomal_look_elephantbb',
] as const)
  clip(name, { layers: standingLiam.parts });
