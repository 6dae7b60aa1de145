/** The hen. */
import { clip, figure, gone, part, rest, still } from '../../../library/index.ts';
import { again, inTurn } from '../../shared/motions.ts';
import { jointed, piece, squashed } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, closing, eyes, onFood, shut } from '../eaters/drawing.ts';
import { act, call, ground } from './giver.ts';

eyes('henEyes', 'brown', [-12.5, -24.5], [-36.5, -24.5], 0.25);

/**
 * A function, since the figure needs two separate wings from one drawing: the near one, and a far
 * one shifted by (-6, -1).
 */
const wing = () => jointed(piece('henWing', -9, 3), 0, 14);

/**
 * Beak, jaw, eyes and lashes follow the head, and the head, wings and tail follow the body. The
 * legs hang on nothing, so that she can bob while her feet stand still; when she flutters up, the
 * act has to lift them with keys of their own.
 */
const hen = figure(
  {
    wing: wing(),
    lashes: piece('henLashes', -45, -34),
    eyes: part('henEyes', 0, 0, ahead),
    beak: jointed(piece('henBeak', -42.5, -20.5), -22, -14),
    jaw: jointed(piece('henJaw', -37.5, -17.5), -22, -12),
    head: jointed(piece('henHead', -47, -61), -18, 2),
    body: jointed(piece('_67', -45.5, -9.5), 0, 40),
    tail: jointed(piece('henTail', 16.5, -37.5), 24, 12),
    farWing: wing().by(-6, -1),
    legs: jointed(piece('henLegs', -22, 30), 0, ground),
    shadow: shadow(0, ground + 1, 90),
  },
  { lashes: 'head', eyes: 'head', beak: 'head', jaw: 'head', head: 'body', wing: 'body', farWing: 'body', tail: 'body' },
);

// Standing still, she is drawn without the far wing, which only the flapping needs.
clip('Symbol131', { layers: hen.without('farWing').parts });

/** Four clucks, and then a long cackle. */
const clucks = [call, call + 6, call + 12, call + 18];
/**
 * Frames 39 and 52. The last cluck starts at 32 and its keys end by 35, so it is over before the
 * beak begins to open at 38.
 */
const [cackle, quiet] = [call + 25, call + 38];

/**
 * Small flicks at the clucks, then wide beats with the wing lengthened to 1.25 or 1.15. The last
 * flick is keyed at 34 and the beats count from `cackle - 4`, which is 35, so the two don't
 * overlap. The near wing beats to -52 and the far one to -74, which keeps both in sight.
 */
const flap = (turn: number) => ({
  ...again(clucks, { [-1]: rest, 2: { turn: -16 } }),
  ...inTurn(cackle - 4, 8, 2, { turn, scale: squashed(1.25, 1) }, { turn: -5, scale: squashed(1.15, 1) }),
  56: rest,
});

/** She bobs at each cluck, and flutters off the ground as she cackles. */
act(
  'henFlaps',
  hen.smooth({
    body: {
      4: still,
      ...again(clucks, { [-2]: { y: 40, turn: 2 }, 1: { y: 43, turn: -7 } }),
      36: { y: 45, turn: -2 },
      42: { y: 34, turn: 6 },
      48: { y: 35, turn: 4 },
      53: { y: 43, turn: -2 },
      57: rest,
    },
    legs: { 38: still, 42: { y: ground - 6, turn: -6 }, 48: { y: ground - 5, turn: 5 }, 51: rest },
    head: {
      2: still,
      8: { turn: -7 },
      ...again(clucks, { [-2]: { x: -17, y: 2, turn: 3 }, 1: { x: -21, y: 4, turn: -6 } }),
      42: { x: -17, y: 3, turn: 8 },
      50: still,
      57: rest,
    },
    jaw: {
      ...again(clucks, { [-1]: rest, 1: { y: -9.5, turn: -8 }, 3: rest }),
      [cackle - 1]: rest,
      [cackle + 1]: { y: -8.5, turn: -10 },
      [quiet - 2]: still,
      [quiet]: rest,
    },
    beak: { [cackle - 1]: still, [cackle + 1]: { turn: 10 }, [quiet - 2]: still, [quiet]: rest },
    eyes: { 3: onFood, 19: ahead, [cackle]: closing, [cackle + 1]: shut, [quiet - 1]: closing, [quiet]: ahead },
    lashes: { [cackle]: gone, [quiet]: rest },
    wing: flap(-52),
    farWing: flap(-74),
    tail: { 12: still, ...inTurn(13, 13, 3, { turn: -7 }, { turn: 4 }), 57: rest },
  }),
);
