/** Liam on the trip, turned a little to the left: his parts, his eyes and mouths, and how he stands. */
import {
  clip,
  figure,
  gone,
  type Keys,
  masked,
  maskShape,
  moving,
  type Part,
  part,
  pictures,
  rest,
  switching,
} from '../../../library/index.ts';

pictures({
  Boy_face_1: ['_197', -59.5, -63.5, { scale: 0.446 }],
  Symbol45: ['_450', -47.2, -136, { scale: 0.297 }],
  binocular11: ['Bitmap34_1', -11.7, -17.5, { scale: 0.5 }],
  Symbol57: ['_361', 13.9, -11.1, { scale: 0.23, flip: true }],
  Symbol58: ['_362', 13.9, -10.1, { scale: 0.267, flip: true }],
  Symbol59: ['_363', 13.4, -10.1, { scale: 0.267, flip: true }],
  Symbol60: ['_365', -7, -7, { scale: 0.154 }],
  Symbol61: ['_367', -8.9, -2.8, { scale: 0.2 }],
});

/** His binoculars, hanging at his chest. */
clip('binoa', { layers: [part('_451', -18.2, -0.9, { scale: 0.3 }), part('binocular11', 6.1, -15)] });

const mouth = {
  calm: part('_198', -11.8, -5.1, { scale: 0.2 }),
  open: part('_200', -12.7, -6, { scale: 0.2 }),
  laughing: part('_204', -12.9, -6.4, { scale: 0.2 }),
  unhappy: part('_202', -9.4, -4.3, { scale: 0.2 }),
  startled: part('_453', -10.4, -6, { scale: 0.2 }),
  small: part('_217', -3.2, -4.6, { scale: 0.2 }),
};

/** His mouths: 0 calm, 2 open, 3 laughing, 4 and 5 unhappy, 7 startled. */
clip('Mc_boy1lip', {
  pages: [
    ['', mouth.calm],
    [''],
    ['', mouth.open],
    ['', mouth.laughing],
    ['', mouth.unhappy],
    ['', mouth.unhappy],
    [''],
    ['', mouth.startled],
    [''],
    [''],
  ],
});

/** His mouth while he speaks. */
clip('Mc_boy1lipsync', { frames: 12, layers: switching({ 0: mouth.calm, 4: mouth.open, 8: mouth.small }) });

const OPEN = 'M-35.1 7a10.6 10.8 0 1 0 21.2 0a10.6 10.8 0 1 0 -21.2 0M11.7 6.2a11.9 12.1 0 1 0 23.8 0a11.9 12.1 0 1 0 -23.8 0';
const HALF = 'M-35.3 7C-34 21-15 21-13.7 7C-18.5 1.2-30.5 1.2-35.3 7zM11.6 6.2C13 21.8 34.2 21.8 35.6 6.2C30.2 0 17 0 11.6 6.2z';

interface Look {
  frames?: number;
  /** where his left eyeball stands; the right one goes with it */
  at?: readonly [x: number, y: number];
  /** how far it has moved sideways from each frame on */
  glances?: Readonly<Record<number, number>>;
  worried?: boolean;
  tears?: boolean;
}

/** His eyes: half shut from frame 4, shut from 6, open again from 11. */
function eyes(name: Parameters<typeof clip>[0], look: Look = {}): void {
  const { frames = 50, at = [-22.9, 10.5], glances = {}, worried = false, tears = false } = look;
  const dip = (y: number, shut: number): Keys => ({
    4: { y: y + 1.4, jump: true },
    6: { y: y + shut, jump: true },
    9: { y: y + 1.4, jump: true },
    11: { y, jump: true },
  });
  const brows = worried
    ? moving(
        { left: part('Symbol61', -26.9, -12.4, { skew: [165.6, -14.4] }), right: part('Symbol61', 18.7, -16.6, { turn: 180.8 }) },
        { left: dip(-12.4, 3.2), right: dip(-16.6, 4.2) },
      )
    : moving(
        { left: part('Symbol61', -26.9, -12.5), right: part('Symbol61', 18.4, -16.5, { skew: [-16.2, 163.8] }) },
        { left: dip(-12.5, 3.4), right: dip(-16.5, 3.4) },
      );
  const [x, y] = at;
  const looking = (offset: number): Keys => ({
    6: gone,
    9: { x: x + offset, y },
    ...Object.fromEntries(Object.entries(glances).map(([frame, way]) => [frame, { x: x + offset + way, jump: true }])),
  });
  const pair = (symbol: 'Symbol57' | 'Symbol58' | 'Symbol59', size: number): Part[] => [
    part(symbol, -24.5, 7),
    part(symbol, 23.6, 6.2, { flip: true, scale: size }),
  ];
  const open = pair('Symbol57', 1.126);
  const half = pair('Symbol58', 1.106);
  clip(name, {
    frames,
    layers: [
      tears
        ? [
            part('sobingdrop', -22.8, 18, { scale: [0.533, 0.464] }),
            part('sobingdrop', 19.7, 17.8, { scale: [0.59, 0.511], flip: true }),
          ]
        : [],
      brows,
      masked(
        { 0: maskShape(OPEN), 4: maskShape(HALF), 11: maskShape(OPEN) },
        moving(
          { left: part('Symbol60', x, y, { scale: [1.28, 1.5] }), right: part('Symbol60', x + 41.2, y, { scale: [1.43, 1.68] }) },
          { left: looking(0), right: looking(41.2) },
        ),
      ),
      switching({ 0: open, 4: half, 6: pair('Symbol59', 1.111), 9: half, 11: open }),
      part('_364', -34.5, 15, { scale: 0.114 }),
      part('_364', 13.6, 15.4, { scale: 0.114 }),
      part('_366png', -38, -9, { scale: [0.291, 0.325] }),
      part('_366png', 6.8, -11.7, { scale: 0.358 }),
    ],
  });
}

const roaming = { 24: -1.6, 27: -3, 39: -1.4, 42: -0.4, 56: 0.6, 59: 2.6, 71: 0.6, 74: -0.2 };

eyes('Boy_eyen_1');
/** Up to the right. */
eyes('Boy_eyenfront_1', { at: [-18.6, 5.4] });
/** Up. */
eyes('Boy_eyenteacher_1', { at: [-24.1, 5] });
/** To the left. */
eyes('Boy_eyenbabyelel', { at: [-25.7, 10.5] });
/** Up to the left. */
eyes('Boy_eyewgiraf', { frames: 30, at: [-26.8, 7.4] });
/** To the right. */
eyes('Boy_eye_teacher', { at: [-19.8, 10.8] });
eyes('Boy_eye_teache_rilou', { at: [-17.6, 10.9] });
/** About, and back. */
eyes('Boy_eyew_1', { frames: 90, at: [-22.5, 10.5], glances: roaming });
eyes('Boy_eyetw_1', { frames: 90, at: [-22.5, 10.5], glances: roaming, worried: true });
/** Worried, with a tear on each lid. */
eyes('Boy_eyeso_1', { at: [-22.5, 10.5], worried: true, tears: true });

/** Standing with his arms down, front to back. */
export const standingLiam = figure(
  {
    eyes: part('Boy_eyenfront_1', 5.1, -50.3, { scale: 0.808 }),
    mouth: part('Mc_boy1lip', 2.9, -26.8, { scale: 0.808, skew: [-1.2, -1], pose: 0 }),
    face: part('Boy_face_1', 10.6, -65.7, { scale: 0.808 }),
    binoculars: part('binoa', 1.7, 14),
    body: part('Symbol45', -2.3, 109.4),
  },
  { eyes: 'face', mouth: 'face' },
);

export const laughingLiam = standingLiam.with({
  eyes: part('Boy_eyen_1', 5.1, -50.3, { scale: 0.808 }),
  mouth: part('Mc_boy1lip', 2.9, -26.8, { scale: 0.808, skew: [-1.2, -1], pose: 3 }),
});
/** He laughs, throwing his head back. */
clip('Mc_Liamlaugh', {
  frames: 13,
  layers: laughingLiam.smooth({
    face: { 6: { x: 15.1, y: -67.6, turn: 5.2 }, 12: rest },
    binoculars: { 6: { x: 2.7, y: 12.5 }, 12: rest },
  }),
});
