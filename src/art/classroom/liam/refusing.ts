/** "No": Liam doesn't know the mouse either. */
import { backToFront, bone, clip, part, pictures, rest } from '../../../library/index.ts';
import { palm } from '../../cast/liam/arms.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { type Offsets, seated, slidingOn } from '../../cast/liam/poses.ts';
import { finish } from '../../shared/scripts.ts';
import { captioned, lifted, mirrored } from './figure.ts';

// His head in pieces, which slide over each other as it turns: hair, nose, face, and the ear on our left.
pictures({
  cdfdf_1: ['_222', -59.5, -63.5, { scale: 0.446 }],
  fdee: ['_223', -14.9, 34.2, { scale: 0.446 }],
  ffdfd: ['_221', -59.5, -63.5, { scale: 0.446 }],
  fe: ['_224', -58.2, 15.9, { scale: 0.446 }],
});

/** How far a piece is off its place as he shakes his head, twice; what is nearest to us goes furthest. */
const shaking = (far: number): Offsets => ({ 4: [far, 0], 9: [-far * 0.6, 0], 14: [far, 0], 19: [-far * 0.6, 0], 25: [0, 0] });

const emptyHanded = {
  5: { x: -43, y: 10, turn: -76 },
  9: { x: -45, y: 0, turn: -76 },
  20: { x: -45, y: 3, turn: -84 },
  26: { x: -39, y: 24, turn: -120 },
};
const shrug: Offsets = { 7: [0, -8], 19: [0, -7], 26: [0, -2] };

/** He shrugs, shows his empty hands and shakes his head. */
const acted = seated.acting({
  eyes: eyes('liamPuzzledEyes'),
  mouth: { 0: mouth('open'), 2: mouth('round'), 10: mouth('tense') },
  gaze: shaking(7),
  face: { 4: { x: 7, y: -15, turn: 4 }, 9: { x: 3, y: -13, turn: -3 }, 14: { x: 7, turn: 4 }, 19: { x: 3, turn: -3 }, 26: rest },
  left: { keys: emptyHanded, shoulder: shrug, tucked: true, shows: lifted(palm('open'), 2) },
  right: { keys: mirrored(emptyHanded), shoulder: shrug, tucked: true, shows: lifted(palm('open'), 2) },
});

const piece = (name: 'cdfdf_1' | 'fdee' | 'ffdfd' | 'fe', far: number) => slidingOn(acted.face, part(name), shaking(far));
const [ear, face, nose, hair] = [piece('fe', -0.5), piece('ffdfd', 1.5), piece('fdee', 8), piece('cdfdf_1', 2.5)];
bone('head', face, ear, nose, hair);

clip('Mc_Liamnomalsetcopy', {
  frames: 27,
  layers: [captioned(5, [0, 4, 21, 25]), { ...acted, face: backToFront(ear, face, nose, hair) }],
  scripts: { 26: finish('actionDoneL') },
});
