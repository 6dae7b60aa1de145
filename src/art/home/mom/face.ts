/** Mom's face: her head with the hair, her eyes and her mouth. */
import {
  type ClipName,
  clip,
  masked,
  maskShape,
  type Pair,
  type Part,
  part,
  pictures,
  poses,
  switching,
} from '../../../library/index.ts';

pictures({
  /** the hair behind her */
  mom_hair_01: ['_3', -103.5, -113, { scale: 0.76 }],
  motherfacecopy2: ['_2', -104, -113.5, { scale: 0.8 }],
  Symbol171: ['_72', 16.5, -6.1, { scale: [0.211, 0.255], flip: true }],
  Symbol167: ['_73', 11, -13.8, { scale: [0.229, 0.2875], flip: true }],
});

/** Her mouth: 0 smiles, 5 laughs. */
poses('mouthmcopy', 7, {
  0: part('_4', -22, -5.3, { scale: 0.3 }),
  5: part('_6', -21.8, -5.4, { scale: 0.3 }),
});

const lidShade = (x: number): Part => part('_71', x, -19.4, { scale: [0.31, 0.366], flip: true });

/** One eye without its pupil, nose at the left: open, half shut, shut. */
clip('Symbol168', { layers: [part('_68', 18.3, -16.4, { scale: [0.21, 0.46], flip: true }), lidShade(17.6)] });
clip('Symbol169', { layers: [part('_69', 18.3, -16.4, { scale: [0.23, 0.5], flip: true }), lidShade(17.8)] });
clip('Symbol170', { layers: [part('_70', 18.3, -8.6, { scale: [0.263, 0.35], flip: true }), lidShade(18.1)] });

/** Both eyes at one stage of a blink. */
const lids = (stage: 'Symbol168' | 'Symbol169' | 'Symbol170', right: Pair, left: Pair): Part[] => [
  part(stage, ...right),
  part(stage, ...left, { scale: [1.2, 1], flip: true }),
];
const open = lids('Symbol168', [31.6, 2], [-27.3, 1.2]);
const half = lids('Symbol169', [31.1, 2.2], [-27.6, 1.1]);
const shut = lids('Symbol170', [30.9, 2.3], [-27.3, 0.7]);
const [rightBrow, leftBrow] = [part('Symbol171', 29, -14), part('Symbol171', -25.2, -15.3, { scale: [1.202, 1], flip: true })];

const oval = (x: number, y: number, width: number, height: number): string =>
  `M${x} ${y}a${width / 2} ${height / 2} 0 1 0 ${width} 0a${width / 2} ${height / 2} 0 1 0 ${-width} 0Z`;

/** What is to be seen of the pupils between open lids, the upper ones sunk by so much, and between half shut ones. */
const betweenOpen = (sunk: number) =>
  maskShape(oval(16.4, sunk / 2, 25.2, 31 - sunk) + oval(-41.5, sunk / 2 - 0.8, 30.2, 31 - sunk), 1, 6.2);
const betweenHalf = maskShape(
  'M16.7-7.3C18.2 17.7 40 17.7 41.5-7.3 35.7-14.8 22.7-14.8 16.7-7.3ZM-11.2-8.4C-13 16.6-39.2 16.6-41-8.4-34-15.9-18.4-15.9-11.2-8.4Z',
  0.4,
  10.5,
);

/**
 * Both eyes with their brows, whose inner ends may be raised; she blinks once. The place is that of the left pupil; looking down, her
 * upper lids sink.
 */
function eyes(name: ClipName, x: number, y: number, sunk = 0, worried = 0): void {
  const brows = [rightBrow.by(0, 0, { turn: worried }), leftBrow.by(0, 0, { turn: -worried })];
  const lowered = brows.map((brow) => brow.by(0, 1.2));
  const pupils = [
    part('Symbol167', x + 55.5, y + 1.4, { scale: [1.094, 0.948] }),
    part('Symbol167', x, y, { scale: [1.188, 1] }),
  ];
  const opened = open.map((lid) => lid.by(0, 19.7, { about: [0, 19.7], scale: [lid.transform.scaleX, 1 - sunk / 34] }));
  clip(name, {
    frames: 35,
    layers: [
      switching({ 0: brows, 6: lowered, 9: brows }),
      masked({ 0: betweenOpen(sunk), 3: betweenHalf, 12: betweenOpen(sunk) }, switching({ 0: pupils, 6: [], 9: pupils })),
      switching({ 0: opened, 3: half, 6: shut, 9: half, 12: opened }),
    ],
  });
}

/** Ahead. */
eyes('mom_eye_01', -26, 5);
/** Down and to the right, at Rilou. */
eyes('mom_eye_rilou', -24.6, 9.4, 4);
/** The same while Rilou cries. */
eyes('momConcernedEyes', -24.6, 9.4, 4, 20);
