import { clip, part, switching } from '../../../library/index.ts';

/** The mouth with which mom and Jas speak: nearly shut, then open. */
clip('mouthmlipssyn', {
  frames: 10,
  layers: switching({
    0: part('_447', 24.3, -6.3, { scale: 0.399, flip: true }),
    5: part('_448', 24.5, -6.3, { scale: 0.391, flip: true }),
  }),
});
