/** Liam greets the teacher and answers her. */
import { type ClipName, clip, part, rest } from '../../../library/index.ts';
import { leftPalm, lifted } from '../../cast/liam/arms.ts';
import { eyes, saying } from '../../cast/liam/head.ts';
import { type Acting, seated } from '../../cast/liam/poses.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish, lineScripts } from '../../shared/scripts.ts';
import { type Cue, greetingStarts } from '../../shared/voices.ts';
import { captioned } from './figure.ts';

/** Through a clip whose last frame is `end` he looks up at her, and leans towards her on the word. */
function speaking(end: number, line: number, says: Cue<'liam'>, gesture: Acting) {
  return [
    captioned(line, [1, 7, end - 7, end - 1]),
    seated.acting({
      eyes: eyes('Boy_eyenteacher'),
      mouth: saying(says),
      gaze: { 7: [-1, -1], [end - 7]: [-1, -1], [end]: [0, 0] },
      face: { 7: { turn: 4 }, 12: { turn: 1 }, 18: { turn: 9 }, [end - 9]: { turn: 6 }, [end]: rest },
      body: {
        7: { scale: [1, 1.02], skew: [-2, 0] },
        12: { scale: [1, 1], skew: [-1.5, 0] },
        18: { scale: [1, 1.035], skew: [-3.5, 0] },
        [end - 9]: { scale: [1, 1.02], skew: [-2.5, 0] },
        [end]: rest,
      },
      ...gesture,
    }),
  ];
}

const waving: Acting = {
  left: {
    keys: {
      4: { x: -48, y: 14, turn: -70 },
      ...inTurn(3, 10, 6, { x: -52, y: -14, turn: -12 }, { x: -59, y: -9, turn: -44 }),
      72: rest,
    },
    shows: lifted(leftPalm('open'), 3, 70),
  },
};

/** He waves good morning; Rilou's clip starts the three voices. */
clip('Mc_Liamsaygoodmor', {
  frames: 73,
  layers: speaking(72, 0, ['kidsGoodMorningSound', greetingStarts], waving),
  scripts: { 72: finish() },
});

/** He draws his hand back, and on the word he points at what she holds. */
const pointing: Acting = {
  left: {
    keys: {
      7: { x: -50, y: 2, turn: -50 },
      12: { x: -47, y: -2, turn: -36 },
      16: { x: -63, y: -27, turn: -60, scale: 1.15 },
      21: { x: -62, y: -24, turn: -58 },
      38: { x: -61, y: -23, turn: -60 },
      47: rest,
    },
    shows: lifted(leftPalm('pointing'), 3, 45),
  },
};

/** He nods twice, with his thumb up. */
const agreeing: Acting = {
  gaze: { 12: [-1, -2], 19: [-1, 3], 28: [-1, -2], 36: [-1, 2.5], 47: [0, 0] },
  face: { 12: { y: -20, turn: 3 }, 19: { y: -14, turn: -2 }, 28: { y: -19, turn: 3 }, 36: { y: -15, turn: -1 }, 47: rest },
  left: {
    keys: {
      8: { x: -44, y: 12, turn: -92 },
      13: { x: -47, y: -2, turn: -72, scale: 1.2 },
      18: { x: -52, y: 5, turn: -86 },
      28: { x: -50, y: 0, turn: -78 },
      38: { x: -51, y: 5, turn: -86 },
      47: rest,
    },
    shows: lifted(part('liamThumbUp'), 3, 45),
  },
};

for (const [name, line, says, gesture, ends] of [
  ['Mc_LiamsayPig', 1, ['liamPigSound', 14], pointing, 'liamSaidAnimal'],
  ['Mc_Liamsayok', 2, ['liamOKSound', 15], agreeing, 'liamOK'],
  ['Mc_Liamsayrabbit', 3, ['liamRabbitSound', 15], pointing, 'liamSaidAnimal'],
  ['Mc_Liamsaylion_step2', 4, ['liamLionSound', 14], pointing, 'liamSaidAnimal'],
] as const) {
  clip<ClipName>(name, { frames: 48, layers: speaking(47, line, says, gesture), scripts: lineScripts(48, says, ends) });
}
