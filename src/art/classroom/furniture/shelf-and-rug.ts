import { pictures } from '../../../library/index.ts';

pictures({
  /** the low shelf at the left wall */
  shelljdjd: ['_249', -92.6, -149.1, { scale: 0.78 }],
  /** the rug */
  Symbol21: ['Bitmap1_1', -351.5, -104.7, { scale: 0.667 }],
});
