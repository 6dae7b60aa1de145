/** What Rilou does with the things that she is given: she puts an animal on its board, waves the elephant stick, twirls the book. */
import { type ClipName, clip, type Game, gone, type Pair, type Part, part, stepOf } from '../../../library/index.ts';
import { idleEyes, type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { down, glad, sideways } from './eyes.ts';
import { book, HAND, MOUTH, withBook } from './poses.ts';

for (const n of [
  'baby34sitting_normalcopy2',
  'baby34sitting_normalcopy4',
  'baby34sitting_normaldog',
  'baby34sitting_normalcopy5',
  'baby34sitting_normalcopy6',
] as const)
  clip(n, { frames: 41, layers: seated({ 0: {}, 20: { lean: 30 } }, { body: 'ID' }) });
