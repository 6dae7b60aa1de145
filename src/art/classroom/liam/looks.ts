/** Where Liam looks in class, and his eyes in each mood. */
import { clip, moving, part } from '../../../library/index.ts';
import { eyes, roaming } from '../../cast/liam/eyes.ts';

const set = 'copy';

/** Up at the teacher, and across at Jas. */
eyes('Boy_eyenteacher', { set, at: [-24.6, 4.8] });
eyes('Boy_eyenteacher_lookatjasmin', { set, at: [-25.4, 8.4] });
/** About, and back. */
eyes('Boy_eyew', { set, frames: 84, at: [-21.6, 7.4], glances: roaming });
eyes('Boy_eyetw', { set, frames: 84, at: [-21.6, 7.4], glances: roaming, brows: 'worried' });
/** Worried, with a tear on each lid. */
eyes('Boy_eyeso', { set, at: [-21.6, 8], brows: 'worried', tears: 'liamTear' });

/** A drop gathers under the tear on the lid, and runs down his cheek. */
clip('liamTear', {
  frames: 40,
  layers: [
    part('sobingdrop_1'),
    moving(
      { drop: part('sobingdrop', -5, 2, { scale: [0.2, 0.4] }) },
      {
        drop: {
          10: { y: 11, scale: [0.36, 0.8] },
          28: { x: -3, y: 27, scale: [0.32, 0.95], ease: -1 },
          33: { x: -1, y: 33, alpha: 0 },
        },
      },
    ),
  ],
});
