/** The parts of the giraffe, who faces left. */
import { clip, type Layers, masked, maskShape, part, pictures, switching } from '../../../library/index.ts';

pictures({
  /** her torso, in the coordinates of the whole giraffe */
  giraf_body: ['_485', -70, 8, { scale: 0.5 }],
  // her legs from shoulder or hip to the knee, near and far
  giraf_frint_leg_01: ['_488', -23, -22, { scale: 0.5 }],
  giraf_frint_leg_02: ['_489', -23, -22, { scale: 0.5 }],
  giraf_back_leg_01: ['_486', -27, -22, { scale: 0.5 }],
  giraf_back_leg_02: ['_487', -27, -22, { scale: 0.5 }],
  // her forelock and ears
  girahair: ['_336', -16.3, -24.3, { scale: 0.3 }],
  giraew: ['_335', -16.4, -21, { scale: 0.3 }],
  dfwe_1: ['_334', -20.1, -19, { scale: 0.3 }],
  // her lids: open, half shut, shut
  Symbol45_1: ['Bitmap55', -27, -8.7, { scale: 0.5 }],
  Symbol46_1: ['Bitmap56', -27, -9.5, { scale: 0.5 }],
  Symbol47_1: ['Bitmap57', -26.5, -10, { scale: 0.5 }],
  // her pupils, looking at us and ahead
  Symbol48: ['Bitmap54', -22, -7.7, { scale: 0.5 }],
  Symbol50: ['Bitmap53_1', -23.4, -7.4, { scale: 0.5 }],
});

const openings = maskShape('M-21 0.9a6.3 7 0 1 0 12.6 0a6.3 7 0 1 0 -12.6 0M4 0.9a8.3 7.1 0 1 0 16.6 0a8.3 7.1 0 1 0 -16.6 0');

/** Eyes that begin to close at one frame, and to open at another. */
function eyes(pupils: 'Symbol48' | 'Symbol50', closing: number, opening: number): Layers {
  const [open, half, shut] = [part('Symbol45_1', -0.1, 0.9), part('Symbol46_1', 0, -0.1), part('Symbol47_1', -0.4, 0.5)];
  return [
    switching({ 0: open, [closing]: half, [closing + 1]: shut, [opening]: half, [opening + 1]: open }),
    masked(openings, part(pupils, -1.3, 0.8)),
    part('Bitmap58', -23.7, -6.4, { scale: 0.5 }),
  ];
}

/** Her eyes as stills: open at 0, half shut at 4, shut at 7. */
clip('eyejiraf', { frames: 29, layers: eyes('Symbol48', 4, 9) });

/** Her eyes look ahead, and blink. */
clip('eyejirafcopydvsjhk', { frames: 77, layers: eyes('Symbol50', 41, 44) });

/** The eyes are drawn low and wide; on her head they stand tall. */
const head = (name: 'eyejiraf' | 'eyejirafcopydvsjhk', pose?: number): Layers => [
  part(name, -3.4, -7.5, { scale: [1.2, 1.6], pose }),
  part('_333', -39.9, -62.4, { scale: 0.445 }),
];

// Her head with its eyes open, blinking and shut.
clip('girahead_ON', { layers: head('eyejiraf', 0) });
clip('girahead_frient', { layers: head('eyejirafcopydvsjhk') });
clip('girahead', { layers: head('eyejiraf', 7) });

/** Her brows are drawn up, and she doesn't smile. */
clip('giraffeConcernedHead', {
  layers: [part('giraffeConcernedFace', -39.9, -30.8, { scale: 0.445 }), head('eyejirafcopydvsjhk')],
});
