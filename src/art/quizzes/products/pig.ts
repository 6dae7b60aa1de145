/** The pig of the lessons, out on the meadow. */
import { clip, figure, part, rest, still } from '../../../library/index.ts';
import { again, inTurn } from '../../shared/motions.ts';
import { jointed, piece, squashed } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, blink, eyes } from '../eaters/drawing.ts';
import { act, call, ground } from './giver.ts';

eyes('pigEyes', 'brown', [-16.7, -15.3], [-43.3, -15.3], 0.242, 0.8);

/**
 * The whole face, ears included, hangs on the head, and head and tail on the body, so his sway
 * moves everything but the shadow. The body's joint is at `ground`: the skew leans him over his
 * feet instead of sliding them.
 */
const pig = figure(
  {
    eyes: part('pigEyes', 0, 0, ahead),
    snout: jointed(piece('pigSnout', -50.5, -10.5), -34, 0),
    mouth: jointed(piece('pigMouth', -39, 8), -30, 9),
    head: jointed(piece('pigHead', -56.5, -34), -20, 6),
    nearEar: jointed(piece('pigNearEar', -20, -44.5), -12, -26),
    farEar: jointed(piece('pigFarEar', -57.5, -43.5), -40, -24),
    body: jointed(piece('_384__', -41, -11.5), 0, ground),
    tail: jointed(piece('pigTail', 36, -1.5), 39, 14),
    shadow: shadow(5, ground, 115),
  },
  { eyes: 'head', snout: 'head', mouth: 'head', nearEar: 'head', farEar: 'head', head: 'body', tail: 'body' },
);

// The still picture uses the same parts as the act, so he doesn't jump when `pigWiggles` takes its
// place.
clip('Symbol130', { layers: pig.parts });

/** Two short grunts and a long one. */
const grunts = [call, call + 7, call + 17];
/**
 * The ear swings evenly to both sides, for 13 between 13 and -13, and comes to rest at 54. Both
 * ears keep the same time, the far one with a smaller swing of 10. As they hang on the head, this
 * comes on top of its own rocking by 3 either way.
 */
const flop = (turn: number) => ({ 16: still, ...inTurn(16, 8, 4, { turn }, { turn: -turn }), 54: rest });

/** He grunts and sways a little, looking at the child and not at the plate. */
act(
  'pigWiggles',
  pig.smooth({
    body: {
      7: still,
      12: { scale: squashed(1.02, 0.97) },
      ...inTurn(12, 4, 9, { scale: squashed(1, 1), skew: [3, 0] }, { skew: [-3, 0] }),
      54: rest,
    },
    head: { 2: still, 9: { turn: -3 }, 12: still, ...inTurn(13, 4, 9, { turn: 3 }, { turn: -3 }), 55: rest },
    snout: again(grunts, { [-1]: rest, 1: { y: -2, scale: squashed(1.1, 0.9) }, 5: rest }),
    eyes: { ...blink(3), ...blink(32) },
    nearEar: flop(13),
    farEar: flop(10),
    tail: { 8: still, ...inTurn(8, 14, 3, { turn: -28 }, { turn: 12 }), 55: rest },
  }),
);
