/** The cow of the lessons, in pieces that move. */
import { figure, part, rest, still } from '../../../library/index.ts';
import { inTurn } from '../../shared/motions.ts';
import { jointed, piece, squashed } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, blink, eyes, onFood } from '../eaters/drawing.ts';
import { act, call, calling, ground } from './giver.ts';

eyes('cowEyes', 'brown', [-9, -18.8], [-33, -18.8], 0.245, 0.8);

/**
 * Eyes and mouth hang on the head, and head, bell and tail on the body, so a nod carries the face
 * along while the bell swings by itself. The body's joint lies at `ground`, which keeps her feet
 * in place as she is squashed and stretched. The shadow hangs on nothing and doesn't sway with
 * her. The open mouth is seen only from 14 to 52, the span given to `calling`; the keys between
 * must stay inside it.
 */
const cow = figure(
  {
    eyes: part('cowEyes', 0, 0, ahead),
    mouth: jointed(piece('cowMouthOpen', -35.5, 3.5), -24.5, 5),
    head: jointed(piece('cowHead', -58, -50.5), -10, 4),
    bell: jointed(piece('cowBell', -26, 15.5), -17, 16),
    body: jointed(piece('cowBody', -32, -8.5), 8, ground),
    tail: jointed(piece('cowTail', 44.5, -3.5), 47, -1),
    shadow: shadow(7, ground, 115),
  },
  { eyes: 'head', mouth: 'head', head: 'body', bell: 'body', tail: 'body' },
);

/** She lifts her head to moo and nods, so that her bell swings. */
act(
  'cowNods',
  cow.smooth({
    body: { 6: still, 12: { scale: squashed(1.02, 0.96) }, 19: { scale: squashed(0.99, 1.03), skew: [-3, 0] }, 54: rest },
    head: {
      3: still,
      11: { y: 7, turn: -8 },
      18: { y: 1, turn: 13 },
      24: { turn: 15 },
      ...inTurn(24, 4, 6, { y: 9, turn: -11 }, { y: 2, turn: 10 }),
      56: rest,
    },
    mouth: calling(call, call + 38, {
      18: { scale: squashed(0.9, 1.05) },
      28: { scale: squashed(1, 1.1) },
      47: { scale: squashed(0.9, 0.9) },
    }),
    eyes: { 3: onFood, 14: ahead, ...blink(28), ...blink(40) },
    bell: { 12: still, ...inTurn(14, 6, 6, { turn: 22 }, { turn: -22 }), 57: rest },
    tail: { 6: still, ...inTurn(6, 6, 7, { turn: -13 }, { turn: 8 }), 56: rest },
  }),
);
