/** The teacher waits at the wheel. */

import { clip, pictures } from '../../../library/index.ts';
import { driving, eyesAtWheel, tilting } from '../../cast/teacher/driving.ts';

/** Her lap and skirt. */
pictures({
  fdd: ['sdrerereja', -25.2, -20.1, { scale: 0.208 }],
});

/** She looks ahead and sways. */
clip('teacherincar_', { frames: 25, layers: driving.smooth(tilting) });

/** The same, worried. */
clip('teacherincar_copy', {
  frames: 25,
  layers: driving.with({ eyes: eyesAtWheel('fsfeer34_tense') }).smooth(tilting),
});
