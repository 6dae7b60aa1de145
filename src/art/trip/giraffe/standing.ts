/** The giraffe beside the road. */

import { clip, rest } from '../../../library/index.ts';
import { giraffeHead, standingGiraffe } from '../../cast/animals/giraffe.ts';

/** Her head with its eyes closed, while she is stroked. */
clip('girahead', { layers: giraffeHead(7) });

/** She stands and nods. */
clip('giraffeneckanicopy', {
  frames: 20,
  layers: standingGiraffe.smooth({
    tuft: { 9: { x: -23.6, y: -217.7, turn: 13.1 }, 19: rest },
    head: { 9: { x: -4.3, y: -159.8, turn: 13.1 }, 19: rest },
    leftEar: { 9: { x: -47.4, y: -204.5, turn: 13.1 }, 19: rest },
    rightEar: { 9: { x: -6.1, y: -196.4, turn: 13.1 }, 19: rest },
    neck: { 9: { x: -21.5, y: 5.1, turn: -2.5 }, 19: rest },
  }),
});
