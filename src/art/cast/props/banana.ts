import { pictures } from '../../../library/index.ts';

/** What is given to the animals on the way. */
pictures({ Mc_Banana_1: ['_416', -63.6, -47.7, { scale: 0.5 }] });
