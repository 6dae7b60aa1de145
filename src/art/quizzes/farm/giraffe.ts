/** The giraffe of the trip as a portrait, facing right. The origin is the middle of a card's window. */
import { clip, type Pair, type Part, part, type SymbolName, shape } from '../../../library/index.ts';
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

/** Puts parts on the card as they stand to one another: mirrored and scaled, with their point `from` at `to`. */
function group(from: Pair, to: Pair, scale: Pair) {
  return (name: SymbolName, { transform: own }: Part, turn = 0): Part =>
    part(name, to[0] - (own.x - from[0]) * scale[0], to[1] + (own.y - from[1]) * scale[1], {
      about: [own.regX, own.regY],
      scale: [own.scaleX * scale[0], own.scaleY * scale[1]],
      turn,
      flip: true,
    });
}

const { body, tuft, leftEar, rightEar, neck } = standingGiraffe.parts;

// At one scale her face would be too small to read, so the head is large and the legs are short.
const onHead = group([-30, -170], [20, -33], [0.52, 0.52]);
const onNeck = group([-22, 4], [-3.2, 18.5], [0.29, 0.275]);
const onBody = group([-22, 4], [-3, 13], [0.29, 0.208]);

clip('Symbol123', {
  layers: [
    part('Symbol45copy', 21.7, -37.2, { scale: [0.62, 0.83], flip: true }),
    part('Symbol48_1', 22.5, -37.3, { scale: [0.62, 0.83], flip: true }),
    part('Bitmap58', 36.4, -43.3, { scale: [0.31, 0.415], flip: true }), // the whites of her eyes
    onBody('girabody_1', body),
    part('mhjjer_1', -23, 15.5, { about: [-16, -10.7], scale: 0.42, turn: -14, flip: true }), // tail
    onHead('girahair_1', tuft),
    part('_333', 40.7, -66.2, { scale: 0.231, flip: true }), // head
    onHead('giraew_1', leftEar, 14),
    onHead('dfwe', rightEar, -14),
    onNeck('giranes_1', neck, 14),
    shape('M-33 0a33 3.8 0 1 0 66 0a33 3.8 0 1 0 -66 0', 'rgba(59,42,85,0.18)', -9, 60), // shadow
  ],
});
