/** Jas's face in the quizzes: where she looks, and her mouth while her voice is heard. */
import { centred, clip, named, part, quizzes, shape } from '../../../library/index.ts';
import { eyes, irises } from '../../cast/jas/eyes.ts';
import { mouthStills } from '../../cast/jas/head.ts';
import { eyesAt, jas, mouthAt } from '../../cast/jas/person.ts';
import { questionsBy, speechClip } from '../child/speech.ts';

const sparkle = (x: number, y: number, scale: number) =>
  shape('M0-7Q1.2-1.2 6 0Q1.2 1.2 0 7Q-1.2 1.2-6 0Q-1.2-1.2 0-7Z', '#FFF3A8', x, y, { scale });

export const looks = {
  atPlayer: eyesAt('jaseye01_leftcopy_1'),
  atCards: eyesAt('jaseye_lookelephant_1'),
  watching: eyesAt(eyes('jasWatchingEyes', irises([-4.8, 0.2]))),
  pondering: eyesAt(eyes('jasPonderingEyes', irises([-2.4, -2.8]))),
  kind: eyesAt('jaseye01_tence_1'),
  starry: eyesAt(eyes('jasStarryEyes', [sparkle(-19.4, 10.2, 1), sparkle(17.4, 6.8, 1.15), irises([0.4, -0.6])])),
  laughing: jas.eyes.laughing,
};

clip('jasSorryMouth', { layers: shape('M-5.5 1.2Q0 .2 5.5 1.2', { stroke: { colour: '#B5405A', width: 1.8 } }) });

/** After a wrong answer her mouth stays round: a grin would gloat. */
const sorry = {
  '.': part('jasSorryMouth'),
  h: centred('_135', 0, 1.5, { scale: [0.3, 0.11] }),
  e: centred('_135', 0, 1.5, { scale: [0.38, 0.16] }),
  a: centred('_135', 0, 2, { scale: [0.42, 0.22] }),
  o: centred('_135', 0, 1.5, { scale: [0.29, 0.22] }),
};

speechClip(
  'jasSpeech',
  [
    'oddInWildSound',
    'habitatJasSound',
    ...questionsBy('Jas', quizzes.jas.answers),
    'superbJSound',
    'correctJSound',
    'awesomeJSound',
    'wrongJSound',
    'jasNoSound',
  ],
  {
    '.': part('j_lip_1'),
    h: centred('_133', 0, 0.5, { scale: [0.19, 0.2] }),
    e: centred('_134', 0, 1, { scale: [0.195, 0.15] }),
    a: centred('_134', 0, 2, { scale: [0.175, 0.215] }),
    o: centred('_135', 0, 1.5, { scale: [0.32, 0.24] }),
  },
  { jasNoSound: sorry, wrongJSound: sorry },
);

/** Her mouths. The script that starts a voice sends the child `lips` to that line. */
export const mouths = {
  speaking: named({ lips: mouthAt('jasSpeech') }).lips,
  sorry: mouthAt('jasSorryMouth'),
  smiling: mouthAt('j_lip_1'),
  grinning: mouthAt('j_lip_diloge_1', mouthStills.shut),
  laughing: mouthAt('j_lip_lough_1', 0),
};
