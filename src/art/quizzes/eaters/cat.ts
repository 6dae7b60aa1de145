/** The grey tabby, and her bowl of milk with biscuits beside a ball of wool. */
import { centred, clip, figure, gone, named, part, pictures, poses, rest, still } from '../../../library/index.ts';
import { inTurn } from '../../shared/motions.ts';
import { cut, jointed, piece, squashed } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, closing, eyes, GROUND, onFood, shut } from './drawing.ts';
import { crumbs, dwindling, eater } from './eating.ts';

pictures({
  cat: cut('_406', -60, -59), // whole, on her card
  catffcopy: cut('Bitmap24566', -60, -59), // head
  caatewew: cut('_400', 19, -3.5), // tail
  fgr: cut('_401', -29, -26), // milk
});

eyes('tabbyEyes', 'green', [-3.2, -15], [-33.8, -14.5], 0.312, 0.84);

const [open, closed] = [{ pose: 0 }, { pose: 1 }];

/** Her mouth. */
poses('fdgge', 2, { 0: part('_402', -8, 0.3, { scale: [0.27, 0.4] }), 1: part('_403', -10.5, 0, { scale: 0.25 }) });

const biscuit = (x: number, y: number, turn: number) => centred('catBiscuit', x, y, { scale: 0.21, turn });
const biscuits = [biscuit(-16, -19.5, -14), biscuit(-1, -22, 6), biscuit(14, -19, 16)];

dwindling(
  'catFood',
  [biscuits, biscuits.slice(0, 2), biscuits.slice(0, 1)],
  [part('fgr'), piece('Bitmap73', -33, -28), shadow(0, 0, 66)],
);

const wool = () => jointed(piece('_393', -16, -31), 0, 0);

/** The cat's food as the question shows it. */
clip('Symbol118', { layers: [part('catFood', 8, 0, { pose: 0 }), wool().at(-25, -11)] });

const tabby = figure(
  {
    biscuit: biscuit(-19.5, 7.5, 180),
    tongue: jointed(piece('catTongue', -24, 3), -19.5, 4),
    mouth: part('fdgge', -19.5, 0, closed),
    eyes: part('tabbyEyes', 0, 0, ahead),
    head: jointed(part('catffcopy'), -12, 10),
    ...named({ food: part('catFood', -66, GROUND + 4) }),
    body: jointed(piece('_399', -33.5, -2), 0, GROUND),
    tail: jointed(part('caatewew'), 26, 48),
    shadow: shadow(4, GROUND - 1, 100),
    wool: wool().at(-102, GROUND - 13),
  },
  { biscuit: 'head', tongue: 'head', mouth: 'head', eyes: 'head', tail: 'body' },
);

const BITE = 15;

/** She crouches, fishes a biscuit out of the milk, munches it and licks her lips. */
eater('catcopy', {
  frames: 50,
  bite: BITE,
  munching: 'catEat',
  layers: [
    crumbs('#FFFFFF', -56, 40, BITE),
    tabby.smooth({
      head: {
        4: { x: -11, y: 8, turn: -5 },
        13: { x: -44, y: 27, turn: -17 },
        15: { y: 31, turn: -18.5 },
        18: { y: 27 },
        25: { x: -12, y: 8, turn: 4 },
        ...inTurn(25, 4, 4, { y: 11, turn: 0 }, { y: 9, turn: 5 }),
        45: { y: 9, turn: -3 },
        49: rest,
      },
      biscuit: {
        0: gone,
        [BITE]: { turn: 165 },
        26: { turn: 195 },
        30: { y: 6.5, scale: 0.17, turn: 170 },
        34: { y: 4.5, scale: 0.08 },
        35: gone,
      },
      mouth: { 8: open, 16: closed, ...inTurn(25, 4, 4, { scale: [1.12, 0.7] }, { scale: [0.85, 1.2] }), 43: { scale: 1 } },
      tongue: {
        0: gone,
        10: { scale: [0.25, 0.1] },
        13: { scale: 0.25 },
        15: gone,
        41: { scale: [0.22, 0.08], turn: 50 },
        44: { scale: [0.22, 0.17], turn: 0 },
        47: { scale: [0.22, 0.08], turn: -55 },
        48: gone,
      },
      eyes: { 2: onFood, 10: closing, 11: shut, 20: closing, 21: ahead, 28: shut, 46: closing, 47: ahead },
      body: {
        4: still,
        14: { scale: squashed(1.04, 0.86), skew: [-24, 0] },
        18: still,
        25: { scale: squashed(0.99, 1.02), skew: [1, 0] },
        30: rest,
      },
      tail: { 14: { turn: 4 }, 26: { turn: -12 }, 38: { turn: 8 }, 49: rest },
    }),
  ],
});
