/** Liam greets the teacher and answers her. */
import { type ClipName, clip } from '../../../library/index.ts';
import type { Cue } from '../../shared/lip-sync.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish, lineScripts } from '../../shared/scripts.ts';
import { greeting, type liamSays } from '../captions/lines.ts';
import { captioned } from './figure.ts';
import { type Acting, liam, onKnee, saying } from './looks.ts';

const atHer = { turn: -0.3, nod: -0.3 };

/** Through a clip whose last frame is `end` he looks up at her, and leans towards her on the word. */
function speaking(end: number, line: keyof typeof liamSays, says: Cue, gesture: Partial<Acting>) {
  return [
    captioned(line, [1, 7, end - 7, end - 1]),
    liam({
      eyes: { 0: 'atTeacher' },
      mouth: saying(says),
      poses: {
        7: { ...atHer, tilt: 4, lean: -2, stretch: 1.02 },
        12: { ...atHer, tilt: 1, lean: -1.5 },
        18: { ...atHer, tilt: 9, lean: -3.5, stretch: 1.035 },
        [end - 9]: { ...atHer, tilt: 6, lean: -2.5, stretch: 1.02 },
        [end]: {},
      },
      ...gesture,
    }),
  ];
}

/** He waves good morning; Rilou's clip starts the three voices. */
clip('Mc_Liamsaygoodmor', {
  frames: 73,
  layers: speaking(72, 'goodMorning', greeting, {
    left: {
      4: [50, 14, 110, 'open'],
      ...inTurn(3, 10, 6, [52, -12, 168, 'open'], [59, -7, 136, 'open']),
      72: onKnee,
    },
  }),
  scripts: { 72: finish() },
});

/** He draws his hand back, and on the word he points at what she holds. */
const pointing: Partial<Acting> = {
  left: {
    7: [52, 3, 130, 'pointing'],
    12: [49, -2, 144, 'pointing'],
    16: [61, -25, 120, 'pointing', 1.15],
    21: [60, -22, 122, 'pointing', 1.15],
    38: [60, -21, 120, 'pointing', 1.15],
    47: onKnee,
  },
};

/** He nods twice, with his thumb up. */
const agreeing: Partial<Acting> = {
  head: {
    12: { tilt: 3, turn: -0.3, nod: -0.6 },
    19: { tilt: -2, turn: -0.3, nod: 0.9 },
    28: { tilt: 3, turn: -0.3, nod: -0.6 },
    36: { tilt: -1, turn: -0.3, nod: 0.7 },
    47: {},
  },
  left: {
    8: [46, 12, 88, 'thumbUp'],
    13: [49, -2, 108, 'thumbUp', 1.2],
    18: [52, 6, 94, 'thumbUp', 1.2],
    28: [50, 1, 102, 'thumbUp', 1.2],
    38: [52, 6, 94, 'thumbUp', 1.2],
    47: onKnee,
  },
};

for (const [name, line, says, gesture, ends] of [
  ['Mc_LiamsayPig', 'pig', ['liamPigSound', 14], pointing, 'liamSaidAnimal'],
  ['Mc_Liamsayok', 'ok', ['liamOKSound', 15], agreeing, 'liamOK'],
  ['Mc_Liamsayrabbit', 'rabbit', ['liamRabbitSound', 15], pointing, 'liamSaidAnimal'],
  ['Mc_Liamsaylion_step2', 'lion', ['liamLionSound', 14], pointing, 'liamSaidAnimal'],
] as const) {
  clip<ClipName>(name, { frames: 48, layers: speaking(47, line, says, gesture), scripts: lineScripts(48, says, ends) });
}
