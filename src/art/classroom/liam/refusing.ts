/** "No": Liam doesn't know the mouse either. */
import { backToFront, clip, figure, part, pictures, rest } from '../../../library/index.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { offsets } from '../../cast/liam/poses.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { leftPalm, lifted, withFreeArms } from './figure.ts';

// His head in pieces, which slide over each other as it turns: hair, nose, face, and the ear on our left.
pictures({
  cdfdf_1: ['_222', -59.5, -63.5, { scale: 0.446 }],
  fdee: ['_223', -14.9, 34.2, { scale: 0.446 }],
  ffdfd: ['_221', -59.5, -63.5, { scale: 0.446 }],
  fe: ['_224', -58.2, 15.9, { scale: 0.446 }],
});

const piece = (name: 'cdfdf_1' | 'fdee' | 'ffdfd' | 'fe') => part(name, 10.6, -65.7, { scale: 0.808 });
const pieces = { hair: piece('cdfdf_1'), nose: piece('fdee'), face: piece('ffdfd'), ear: piece('fe') };

/** How far a piece is off its place as he shakes his head, twice; what is nearest to us goes furthest. */
const shaking = (far: number) => ({ 4: [far, 0], 9: [-far * 0.6, 0], 14: [far, 0], 19: [-far * 0.6, 0], 26: [0, 0] }) as const;

const turning = figure(pieces).smooth({
  hair: offsets(pieces.hair, shaking(2.5)),
  nose: offsets(pieces.nose, shaking(7.5)),
  face: offsets(pieces.face, shaking(1.5)),
  ear: offsets(pieces.ear, shaking(-0.5)),
});

clip('Mc_Liamnomalsetcopy', {
  frames: 27,
  layers: {
    ...withFreeArms.acting({
      eyes: eyes('Boy_eyenteacher'),
      mouth: { 0: mouth('open'), 2: mouth('round'), 10: mouth('calm') },
      gaze: shaking(6.5),
      left: {
        keys: {
          ...inTurn(1, 4, 4, { x: -47, y: -2, turn: -6 }, { x: -55, y: 2, turn: -44 }),
          20: { x: -48, y: 2, turn: -20 },
          26: rest,
        },
        shows: lifted(leftPalm('open'), 2, 24),
      },
    }),
    face: backToFront(turning.ear, turning.face, turning.nose, turning.hair),
  },
  scripts: { 26: finish('actionDoneL') },
});
