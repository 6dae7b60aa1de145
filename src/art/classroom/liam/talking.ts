/** Liam greets the teacher and answers her. */
import { type ClipName, clip, type Keys, rest } from '../../../library/index.ts';
import { eyes, saying } from '../../cast/liam/head.ts';
import { caption, inTurn } from '../../shared/motions.ts';
import { finish, lineScripts } from '../../shared/scripts.ts';
import { type Cue, GREETING_STARTS } from '../../shared/voices.ts';
import { bubble, leftPalm, lifted, withFreeArms } from './figure.ts';

/** Through a clip whose last frame is `end` he looks up at her, leans towards her on the word, and shows his open hand. */
function speaking(end: number, line: number, says: Cue<'liam'>, hand = answering(end)) {
  return [
    caption(bubble(line, 0.14), [1, 7, end - 7, end - 1], { scale: 0.5 }),
    withFreeArms.acting({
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
      left: { keys: hand, shows: lifted(leftPalm('open'), 3, end - 2) },
    }),
  ];
}

/** His hand offers the answer. */
function answering(end: number): Keys {
  return {
    7: { x: -46, y: 10, turn: -44 },
    12: { x: -43, y: 12, turn: -30 },
    18: { x: -58, y: -3, turn: -52 },
    [end - 9]: { x: -55, y: 2, turn: -56 },
    [end]: rest,
  };
}

/** He waves good morning; Rilou's clip starts the three voices. */
clip('Mc_Liamsaygoodmor', {
  frames: 73,
  layers: speaking(72, 0, ['kidsGoodMorningSound', GREETING_STARTS], {
    4: { x: -48, y: 14, turn: -70 },
    ...inTurn(3, 10, 6, { x: -52, y: -14, turn: -12 }, { x: -59, y: -9, turn: -44 }),
    72: rest,
  }),
  scripts: { 72: finish() },
});

for (const [name, line, says, ends] of [
  ['Mc_LiamsayPig', 1, ['liamPigSound', 14], 'liamSaidAnimal'],
  ['Mc_Liamsayok', 2, ['liamOKSound', 15], 'liamOK'],
  ['Mc_Liamsayrabbit', 3, ['liamRabbitSound', 15], 'liamSaidAnimal'],
  ['Mc_Liamsaylion_step2', 4, ['liamLionSound', 14], 'liamSaidAnimal'],
] as const) {
  clip<ClipName>(name, { frames: 48, layers: speaking(47, line, says), scripts: lineScripts(48, says, ends) });
}
