/** The grey tabby, and the bowl of milk with her face on it. */
import { clip, figure, gone, named, part, pictures, poses, rest, still } from '../../../library/index.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { again } from '../../shared/motions.ts';
import { cut, jointed, piece, squashed } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, closing, eyes, ground, onFood, shut } from './drawing.ts';
import { dwindling, eater } from './eating.ts';

pictures({
  cat: cut('_406', -60, -59), // whole, on her card
  catffcopy: cut('Bitmap24566', -60, -59), // head
  caatewew: cut('_400', 19, -3.5), // tail
  fgr: cut('_401', -30.5, -39), // milk
});

// The far eye is 0.312 × 0.84 ≈ 0.26 wide but as high as the near one. Both are turned along the
// line between the two centres, so shifting one centre tilts the pair.
eyes('tabbyEyes', 'green', [-3.2, -15], [-33.8, -14.5], 0.312, 0.84);

/**
 * These numbers pick the drawings of `fdgge` by its keys, so the two must change together.
 */
const [open, closed] = [{ pose: 0 }, { pose: 1 }];

/** Her mouth. */
poses('fdgge', 2, { 0: part('_402', -8, 0.3, { scale: [0.27, 0.4] }), 1: part('_403', -10.5, 0, { scale: 0.25 }) });

/** The milk sinks towards the bowl's near wall. */
const milk = (width: number, depth: number) => jointed(part('fgr'), 0, -26.8).at(0, -26.8, { scale: [width, depth] });

// Two passes need three stages: the bite of the first pass plays the food from frame 0 to 1, that
// of the second from 1 to 2.
dwindling('catFood', [milk(1, 1), milk(0.93, 0.8), milk(0.82, 0.6)], [piece('Bitmap73', -34.5, -41.5), shadow(0, 0, 70)]);

/**
 * The question's clip and the eating clip share this part, so the bowl does not jump when one
 * takes the place of the other.
 */
const food = part('catFood', -75, ground + 5, { scale: 1.25 });

const wool = jointed(piece('_393', -16, -31), 0, 0).at(-22, ground + 8, { scale: 0.21, flip: true });
const bottle = part('Mc_milkbottlecopy3', -101, 22, { scale: 0.62 });

/** The cat's food as the question shows it, where she will find it. */
clip('Symbol118', { layers: [wool, food, bottle] });

/**
 * Parts are listed from front to back: the head reaches over the bowl, and the body stays behind
 * it. The head is not glued to the body, so its own keys have to follow the crouch. The name
 * `food` is what `eater` looks up at the bite.
 */
const tabby = figure(
  {
    tongue: jointed(piece('catTongue', -24, 3), -19.5, 4),
    mouth: part('fdgge', -19.5, 0, closed),
    eyes: part('tabbyEyes', 0, 0, ahead),
    head: jointed(part('catffcopy'), -12, 10),
    ...named({ food }),
    body: jointed(piece('_399', -33.5, -2), 0, ground),
    tail: jointed(part('caatewew'), 26, 48),
    shadow: shadow(4, ground - 1, 100),
  },
  { tongue: 'head', mouth: 'head', eyes: 'head', tail: 'body' },
);

const bite = 15;

/**
 * The laps start at 13, 19 and 25. The tongue is longest two frames into each, so the first time
 * falls on the bite at 15, when the milk sinks. Its last key from a lap is 25 + 5 = 30, just
 * before it is hidden at 31; a later bite would run past that fixed frame.
 */
const laps = [bite - 2, bite + 4, bite + 10];

/** She crouches, laps her milk, sits up and licks her lips. */
eater('catcopy', {
  frames: 50,
  bite: bite,
  munching: 'catEat',
  layers: [
    wool,
    crumbs('#FFFFFF', -66, 20, bite),
    crumbs('#FFFFFF', -62, 20, bite + 12),
    tabby.smooth({
      head: {
        4: { x: -11, y: 8, turn: -4 },
        ...again(laps, { 0: { x: -50, y: 10, turn: -12 }, 2: { y: 15, turn: -13 } }),
        30: { y: 10 },
        37: { x: -12, y: 8, turn: 4 },
        44: { y: 10, turn: -3 },
        49: rest,
      },
      mouth: { 9: open, 31: closed },
      tongue: {
        0: gone,
        10: { scale: [0.25, 0.08] },
        ...again(laps, { 2: { scale: [0.27, 0.33] }, 5: { scale: [0.25, 0.1] } }),
        31: gone,
        39: { scale: [0.22, 0.08], turn: 50 },
        43: { scale: [0.22, 0.17], turn: 0 },
        47: { scale: [0.22, 0.08], turn: -55 },
        48: gone,
      },
      eyes: { 2: onFood, 10: closing, 11: shut, 34: closing, 35: ahead },
      body: {
        4: still,
        13: { scale: squashed(1.04, 0.93), skew: [-24, 0] },
        30: still,
        37: { scale: squashed(0.99, 1.02), skew: [1, 0] },
        42: rest,
      },
      tail: { 14: { turn: 4 }, 26: { turn: -12 }, 38: { turn: 8 }, 49: rest },
    }),
    bottle,
  ],
});
