/** Liam laughs and claps. Each clip goes round until he is sent on. */
import { clip } from '../../../library/index.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { clapping, handsInFront, holdingBelly, quick, twice } from '../../cast/liam/joy.ts';
import { acts, stance } from './figure.ts';

/** He shakes with laughter down to his knees. */
clip('Mc_Liamlaugh_withoutbino_01', {
  frames: 13,
  layers: acts({ ...holdingBelly, body: twice(stance(0.5, 0.965), stance(1.5, 1.015)) }),
});

/** He bobs up as his hands meet. */
clip('Mc_Liamclap_02', {
  frames: 13,
  layers: handsInFront(
    acts({ ...clapping, eyes: eyes('liamEagerEyes'), mouth: mouth('laughing'), body: quick(stance(0, 0.97), stance(0, 1.025)) }),
  ),
});
