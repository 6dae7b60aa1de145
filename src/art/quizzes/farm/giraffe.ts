/** The giraffe of the trip as a portrait, facing right. The origin is the middle of a card's window. */
import { type ClipName, centred, clip, type Pair, type Part, part } from '../../../library/index.ts';
import { standingGiraffe } from '../../cast/animals/giraffe.ts';

/** Her parts under the names that they have on a card. */
const twins = [
  ['Symbol45copy', 'Symbol45_1'], // open lids
  ['Symbol48_1', 'Symbol48'], // pupils
  ['dfwe', 'dfwe_1'],
  ['giraew_1', 'giraew'],
  ['girahair_1', 'girahair'],
  ['giranes_1', 'giranes'],
  ['girabody_1', 'girabody'],
  ['mhjjer_1', 'mhjjer'],
] as const;
for (const [name, original] of twins) clip(name, { layers: part(original) });

/** Puts parts on the card as they stand in her figure: mirrored and scaled, with the point `from` of the figure at `to`. */
const group =
  (from: Pair, to: Pair, scale: Pair) =>
  (name: ClipName, { transform: { x, y, regX, regY } }: Part): Part =>
    part(name, to[0] - (x - from[0]) * scale[0], to[1] + (y - from[1]) * scale[1], { about: [regX, regY], scale, flip: true });

const { body, tail, tuft, leftEar, rightEar, neck } = standingGiraffe.parts;

// At one scale her face would be too small to read, so the head is large and the legs are short.
const onHead = group([-30, -170], [20, -37], [0.46, 0.46]);
const onNeck = group([-22, 4], [1, 13], [0.31, 0.26]);
const onBody = group([-22, 4], [1, 13], [0.31, 0.205]);

clip('Symbol123', {
  layers: [
    part('Symbol45copy', 21.5, -40.4, { scale: [0.55, 0.74], flip: true }),
    part('Symbol48_1', 22.2, -40.5, { scale: [0.55, 0.74], flip: true }),
    part('Bitmap58', 34.5, -45.8, { scale: [0.275, 0.37], flip: true }), // the whites of her eyes
    onBody('girabody_1', body),
    onBody('mhjjer_1', tail),
    onHead('girahair_1', tuft),
    part('_333', 38.3, -66.3, { scale: 0.205, flip: true }), // head
    onHead('giraew_1', leftEar),
    onHead('dfwe', rightEar),
    onNeck('giranes_1', neck),
    centred('_7', -5, 59.5, { scale: [0.2, 0.13] }),
  ],
});
