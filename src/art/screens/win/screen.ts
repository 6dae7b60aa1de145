/** The game is won: everybody laughs in the jeep at the gate of the park. */
import { backToFront, clip, named, part, rest, shape, smooth, words } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

/** The title jumps on every beat. */
clip('partyTitle', {
  frames: 24,
  layers: smooth(part('you_winNew', 0, 0, { scale: 0.512, about: [225.5, 174.5] }), {
    5: { scale: 0.545, turn: -2 },
    12: rest,
    17: { scale: 0.545, turn: 2 },
    23: rest,
  }),
});

/** Fresh grass around the jeep. */
const grass = {
  radial: [0, 0, 0, 0, 0, 100],
  stops: [
    [0.4, 'rgba(76,178,76,0.302)'],
    [1, 'rgba(76,178,76,0)'],
  ],
} as const;
/**
 * A circle of radius 100, flattened to an ellipse 720 wide and 180 high about 420, 420. The green
 * keeps its full strength for the inner 40% and is gone at the rim, so no edge shows. The arc
 * stops 0.1 short of its start because an arc between two equal points draws nothing; Z closes the
 * gap.
 */
const ground = shape('M0-100A100 100 0 1 1-0.1-100Z', grass, 420, 420, { scale: [3.6, 0.9] });

/** The park and its road. */
clip('winPark', {
  layers: backToFront(
    part('Bitmap92', -23.3, 194.1),
    ground,
    part('Bitmap90', 181, 192.5, { scale: [1.3, 1] }),
    part('gytty', 81, 611.6, { scale: [1, 0.691], skew: [29.8, 0] }),
    part('gytty', 705.4, 608.9, { scale: [1, 0.691], skew: [-29.8, 180] }),
    part('Bitmap1copy', 846, 129, { scale: 0.353, flip: true }),
    part('Bitmap1copy', -96, 58, { scale: 0.5 }),
  ),
});

/** The sign at the gate, and its fence. */
clip('winGate', {
  layers: backToFront(
    part('parkFence', 1576.7, 404.7, { scale: 0.845, flip: true }),
    part('Bitmap88', 799.3, 248.4, { scale: 0.845, flip: true }),
    words('Wildlife Safari', 719, 298, { size: 17, colour: '#56271A', turn: -5 }),
    words('EXIT', 720, 323, { size: 26, colour: '#56271A', turn: -5 }),
  ),
});

// The outer list runs from front to back and the inner one from back to front. So the large
// confetti falls before the whole scene but behind title and button, while the small confetti
// falls before the park and behind animals, gate and jeep. The monkey follows the gate in order to
// stand in front of it, with the same turn of -5 as its words; whoever moves the sign has to move
// him too.
clip('YouWinScreen', {
  layers: [
    linkBar(),
    named({ BtnPlayAgain: part('Symbol116_1', 735.2, 417.9) }),
    part('partyTitle', 158, 157.5),
    part('partyConfettiNear'),
    backToFront(
      part('_408', -4, -2.4, { scale: 1.01 }),
      part('partyFlags', 0, 0),
      part('winPark', 0, 0),
      part('partyConfetti'),
      part('giraffeneckani_makesound_step3copy', 606, 226, { scale: 0.56 }),
      part('winGate', 0, 0),
      part('partyBalloons', 676, 256, { scale: 0.9, turn: -7 }),
      part('partyMonkey', 720, 273, { scale: 0.72, turn: -5 }),
      part('Elephant_puttrunkup_0youwincopy', 140, 446, { scale: 0.6 }),
      part('Symbol88copy', 418, 326, { scale: 0.9 }),
    ),
  ],
});
