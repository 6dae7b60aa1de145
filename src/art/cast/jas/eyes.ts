/** Jas's eyes, turned a little to the left: how they look and blink. */
import {
  type ClipName,
  clip,
  gone,
  type Layers,
  masked,
  maskShape,
  moving,
  type Pair,
  type Part,
  type PartOptions,
  part,
  shape,
  switching,
} from '../../../library/index.ts';
import { calmingDown } from '../../shared/gestures.ts';

/** The pieces of her eyes, each under three names: on the trip, in class, and when the teacher carries her. */
const pieces = {
  brow: ['Symbol40_1', 'Symbol40copy2', 'Symbol40copy'],
  corner: ['Symbol2copy2', 'Symbol2copy3', 'Symbol2copy'],
  iris: ['Symbol1copy3', 'Symbol1copy5', 'Symbol1copy'],
  openLashes: ['Symbol8_1', 'Symbol8copy2', 'Symbol8copy'],
  halfLashes: ['Symbol9_1', 'Symbol9copy4', 'Symbol9copy'],
  shutLashes: ['Symbol10_1', 'Symbol10copy2', 'Symbol10copy'],
  openLids: ['Symbol3copy2', 'Symbol3copy6', 'Symbol3copy4'],
  halfLids: ['Symbol4copy2', 'Symbol4copy3', 'Symbol4copy_1'],
  shutLids: ['Symbol7copy', 'Symbol7copy3', 'Symbol7copy2'],
} as const;
type Piece = keyof typeof pieces;

const small = { scale: 0.2 } as const;
const drawings: Record<Piece, Layers> = {
  brow: part('_408_', -10.5, -4.9, { scale: 0.37, turn: 1.8 }),
  corner: part('j__3', 4.5, -2.8, { scale: 0.055, flip: true }),
  iris: part('_409_', -7.7, -7.7, { scale: 0.312 }),
  openLashes: [part('j____10', -40.1, -4.2, small), part('j______9', 5.3, -12.5, small)],
  halfLashes: [part('j____12', -40.1, -4.7, small), part('j_____11', 5.4, -8.3, small)],
  shutLashes: [part('j____14', -39.6, 0.2, small), part('j___13', 5.1, -7.2, small)],
  openLids: [part('j___5', -33.2, -6.1, small), part('j___4', 5.8, -9.1, small)],
  halfLids: [part('j__6', -33.2, -7.4, small), part('j__5', 5.8, -10.4, small)],
  shutLids: [part('j__8', -32.9, -9.4, small), part('j___7', 6.1, -12.4, small)],
};
for (const [piece, names] of Object.entries(pieces)) {
  for (const name of names) clip(name, { layers: drawings[piece as Piece] });
}

const openings = maskShape(
  'M-31.1 10a10.8 9.7 0 1 0 21.6 0a10.8 9.7 0 1 0 -21.6 0M5.3 6.6a12.7 11.2 0 1 0 25.4 0a12.7 11.2 0 1 0 -25.4 0',
);

/** Both irises, moved so far from looking ahead. */
export const irises = ([x, y]: Pair, iris: ClipName = pieces.iris[1]): Part[] => [
  part(iris, -19.6 + 0.85 * x, 10.6 + y, { scale: [1.06, 1.2] }),
  part(iris, 17 + x, 7.2 + y, { scale: [1.24, 1.36] }),
];

/** What is left of the openings below her half-shut lids. */
const slits = maskShape(
  'M-31.7 11.2C-29.6 1.6-14.4 1.6-12.5 10.8C-12 23-31 23-31.7 11.2M7.5 7C9.5-2.8 28.7-2.8 31.3 7.4C30 21.5 8 21.5 7.5 7',
);

interface Look {
  worried?: boolean;
  tears?: Layers;
  onTrip?: boolean;
  /** the set of pieces that they are made of, if not that of their scene */
  set?: 0 | 1 | 2;
}

/** Her eyes' loop: its length, and when her lids fall, are shut, rise and are open. In class she is the last to blink. */
const blinks = {
  inClass: { frames: 74, falls: 44, shuts: 45, rises: 47, opens: 48 },
  onTrip: { frames: 77, falls: 31, shuts: 32, rises: 34, opens: 35 },
} as const;

/** A frame at which her eyes are shut in class. */
export const shut = blinks.inClass.shuts;

const calmBrows = (brow: ClipName) => [
  part(brow, 13.2, -15.5),
  part(brow, -28.5, -9, { scale: [0.81, 1], skew: [-27.4, 150.1], about: [0.1, -0.3] }),
];

/** Both eyes with their brows; `looking` is what shows in their openings. Returns their name. */
export function eyes(name: ClipName, looking: Layers, { worried, tears = [], onTrip, set = onTrip ? 0 : 1 }: Look = {}) {
  const symbol = (which: Piece) => pieces[which][set];
  const piece = (which: Piece, x: number, y: number, options?: PartOptions) => part(symbol(which), x, y, options);
  const brows = worried
    ? [piece('brow', 14, -13.5, { skew: [193, 13] }), piece('brow', -24.5, -8, { scale: [0.81, 1], skew: [160, 160] })]
    : calmBrows(symbol('brow'));
  const lowered = (by: number) => brows.map((brow) => brow.by(0, worried ? 1.5 * by : by));
  const eyeballs = [piece('corner', -29.3, 17.8), masked(openings, looking), part('j__2', -31.4, -4.8, { scale: 0.199 })];
  const shade = part('j_1', -35, -18, { scale: [0.296, 0.3] });
  const open = [brows, piece('openLashes', -1.3, 4.6), piece('openLids', -1.4, 2.1), eyeballs, shade];
  const half = [lowered(0.6), piece('halfLashes', -1.1, 6.7), piece('halfLids', -1.4, 3.4), masked(slits, eyeballs)];
  const shut = [lowered(1.9), piece('shutLashes', -1, 13.5), piece('shutLids', -1.7, 5.4)];
  const { frames, falls, shuts, rises, opens } = blinks[onTrip ? 'onTrip' : 'inClass'];
  clip(name, { frames, layers: [tears, switching({ 0: open, [falls]: half, [shuts]: shut, [rises]: half, [opens]: open })] });
  return name;
}

/** Two arcs under lifted brows. */
clip('jasLaughingEyes', {
  layers: [
    calmBrows(pieces.brow[1]).map((brow) => brow.by(0, -0.5)),
    shape('M-11.5 13C-14 3.5-27 3.5-30.5 14l-3.2-1.6M7.5 10C10.5-1 26.5-1 30 10.5l3.4-1.8', {
      stroke: { colour: '#5A1E45', width: 3 },
    }),
  ],
});

/** A tear swells under her eye and runs down her cheek. */
clip('jasRunningTear', {
  frames: 30,
  layers: moving(part('eyedropshspe01_1', 0, 0, { scale: [0.1, 0.2] }), {
    8: { y: 3, scale: [0.26, 0.6] },
    20: { x: 2, y: 17, ease: -1 },
    24: { x: 5, y: 23, alpha: 0 },
    25: gone,
  }),
});

/** Straight ahead. */
eyes('jaseye01', irises([0, 0], 'Symbol1copy3'), { onTrip: true });
eyes('jaseye01_1', irises([0, 0], 'Symbol1copy'), { onTrip: true, set: 2 });
/** At the child who plays. */
eyes('jaseye01_leftcopy_1', irises([0.8, -0.6]));
/** Across: at Liam, or at the cards. */
eyes('jaseye_lookelephant_1', irises([-3.6, 0]));
calmingDown('jasCalmingEyes', 8, {
  0: part('jasLaughingEyes'),
  6: part('jaseye_lookelephant_1', 0, 0, { pose: blinks.inClass.falls }),
});
/** Worried, or full of sympathy. */
eyes('jaseye01_tence_1', irises([0, -0.2]), { worried: true });
