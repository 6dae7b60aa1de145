/** "No": Liam doesn't know the mouse either. */
import { clip, rest } from '../../../library/index.ts';
import { lifted, mirrored, palm } from '../../cast/liam/arms.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { shaking, shakingHead } from '../../cast/liam/head-shake.ts';
import { type Offsets, seated } from '../../cast/liam/poses.ts';
import { finish } from '../../shared/scripts.ts';
import { captioned } from './figure.ts';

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

const face = shakingHead(acted.face, { ear: 'fe', face: 'ffdfd', nose: 'fdee', hair: 'cdfdf_1' });

clip('Mc_Liamnomalsetcopy', {
  frames: 27,
  layers: [captioned(5, [0, 4, 21, 25]), { ...acted, face }],
  scripts: { 26: finish('actionDoneL') },
});
