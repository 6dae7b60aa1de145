import { clip, named, part } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

/** The classroom, with nobody in it yet. */
clip('Level2', {
  layers: [
    named({ bigHand: part('handcursorcopy', 1169.8, 14.3, { scale: 0.689, turn: 14.8 }) }),
    linkBar(),
    part('level_002', -5.9, -2.5, { scale: 1.02, cached: true }),
  ],
});
