import { clip, named, part } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

/** The road through the wildlife park, with nobody on it yet. */
clip('Level9', {
  layers: [
    named({ bigHand: part('handcursorcopy', 1169.8, 14.3, { scale: 0.689, turn: 14.8 }) }),
    linkBar(),
    part('l3', -7.9, -2.5, { scale: 1.02, cached: true }),
  ],
});
