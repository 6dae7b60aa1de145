/** The giraffe of the trip as a portrait, facing right. The origin is the middle of a card's window. */
import { clip, type Pair, type Part, type PartOptions, part, pictures, type SymbolName } from '../../../library/index.ts';
import { shadow } from '../animal/shadow.ts';

// Her body with its legs, her neck and her tail, each in one piece.
pictures({
  girabody: ['_338', -77.4, -122.6, { scale: 0.676 }],
  giranes: ['_337', -51.1, -105.4, { scale: 0.61 }],
  mhjjer: ['_339', -18.3, -15.4, { scale: 0.3 }],
});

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

/** Her own yellow would be faint on the sky blue of a card. */
const tint = { multiply: [1.08, 1.12, 1.1], add: [-20, -54, -70] } as const;

/** Puts parts on the card as they stand to one another: mirrored and scaled, with their point `from` at `to`. */
function group(from: Pair, to: Pair, scale: Pair) {
  return (name: SymbolName, { transform: own }: Part, options: PartOptions = {}): Part =>
    part(name, to[0] - (own.x - from[0]) * scale[0], to[1] + (own.y - from[1]) * scale[1], {
      about: [own.regX, own.regY],
      scale: [own.scaleX * scale[0], own.scaleY * scale[1]],
      flip: true,
      ...options,
    });
}

const body = part('girabody', 1.9, 112.1);
const tuft = part('girahair', -26.4, -212.8, { about: [12, -4] });
const leftEar = part('giraew', -46.4, -194.6, { about: [14.6, 9.3] });
const rightEar = part('dfwe_1', -4.6, -196.1, { about: [-16, 11.9] });
const neck = part('giranes', -21.8, 4.1, { about: [-2.7, 91.7] });

// At one scale she would be thin and her face too small to read, so the head is large, the body stout and the legs short.
const onHead = group([-30, -170], [15, -26.5], [0.65, 0.6]);
const onNeck = group([-22, 4], [-4, 18], [0.39, 0.26]);
const onBody = group([-22, 4], [-5, 13.5], [0.385, 0.206]);

clip('Symbol123', {
  layers: [
    onHead('Symbol45copy', part('Symbol45_1', -33.3, -178.1, { scale: [1.2, 1.6] })),
    onHead('Symbol48_1', part('Symbol48', -34.8, -178.3, { scale: [1.2, 1.6] })),
    onHead('Bitmap58', part('Bitmap58', -61.5, -189.8, { scale: [0.6, 0.8] })), // the whites of her eyes
    onHead('girahair_1', tuft, { tint }),
    onHead('_333', part('_333', -69.8, -233.8, { scale: 0.445 }), { tint }), // head
    onHead('giraew_1', leftEar, { turn: 14, tint }),
    onHead('dfwe', rightEar, { turn: -14, tint }),
    onBody('girabody_1', body, { tint }),
    part('mhjjer_1', -33, 19, { about: [-16, -10.7], scale: 0.42, turn: -28, flip: true, tint }), // tail
    onNeck('giranes_1', neck, { turn: 10, tint }),
    shadow(-11, 60, 72),
  ],
});
