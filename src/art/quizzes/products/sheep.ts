/** The sheep of the lessons, out on the meadow. */
import { clip, figure, part, rest, still } from '../../../library/index.ts';
import { again, inTurn } from '../../shared/motions.ts';
import { jointed, piece, squashed } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, blink, closing, eyes, onFood, shut } from '../eaters/drawing.ts';
import { act, call, calling, ground } from './giver.ts';

eyes('sheepEyes', 'brown', [-13.7, -12.2], [-35, -12.2], 0.23, 0.8);

const legs = () => jointed(piece('sheepLegs', -23, 23.5), -11, 30);

/**
 * The second table hangs one piece on another: eyes and mouth go with the head, and the head with
 * the body. The shadow isn't in it, so it stays on the ground during a hop and needs its own
 * track.
 */
const sheep = figure(
  {
    eyes: part('sheepEyes', 0, 0, ahead),
    mouth: jointed(piece('sheepMouthOpen', -32, 4), -26, 5),
    head: jointed(piece('sheepHead', -58.5, -44), -16, 4),
    body: jointed(piece('_386__', -32, -19.5), 8, ground),
    forelegs: legs(),
    hindLegs: legs().by(39, 0),
    tail: jointed(piece('sheepTail', 45, -4.5), 44, 5),
    shadow: shadow(7, ground, 110),
  },
  { eyes: 'head', mouth: 'head', head: 'body', forelegs: 'body', hindLegs: 'body', tail: 'body' },
);

clip('sheep', { layers: sheep.without('mouth').parts });

/** The frames at which she crouches for a hop. */
const hops = [call - 2, call + 10, call + 22];
/**
 * The body's joint lies at `ground`, so squashing it keeps the feet down. A hop lands in this pose
 * 12 frames after it began, and the hops start 12 apart, so the first landing, at call - 2 + 12,
 * is also the second crouch, at call + 10.
 */
const crouched = { y: ground, turn: 0, scale: squashed(1.06, 0.9) };
/**
 * In the first hop the legs are at rest at call, fully turned at call + 4, when the body is
 * highest, and at rest again at call + 8, before she lands at call + 10.
 */
const kick = (turn: number) => again(hops, { 2: rest, 6: { turn }, 10: rest });

/** She hops three times, and her chin trembles as she bleats. */
act(
  'sheepHops',
  sheep.smooth({
    body: {
      7: still,
      ...again(hops, {
        0: crouched,
        2: { y: ground - 5, turn: 4, scale: squashed(0.97, 1.04) },
        6: { y: ground - 19, turn: 0, scale: squashed(1, 1) },
        10: { y: ground - 3, turn: -3 },
        12: crouched,
      }),
      53: rest,
    },
    head: { 7: still, ...again(hops, { 1: { turn: -5 }, 8: { turn: 9 } }), 49: { turn: -4 }, 55: rest },
    mouth: calling(call, call + 23, inTurn(call, 10, 2, { scale: squashed(1, 1.1) }, { scale: squashed(1.05, 0.8) })),
    eyes: { ...blink(3), 7: onFood, 13: ahead, 26: closing, 27: shut, 45: closing, 46: ahead },
    forelegs: kick(24),
    hindLegs: kick(-26),
    tail: { 11: still, ...inTurn(11, 13, 3, { turn: -25 }, { turn: 15 }), 55: rest },
    shadow: again(hops, { 1: rest, 6: { alpha: 0.4 }, 11: rest }),
  }),
);
