/** Rilou's face in the quizzes: her mouth while her voice is heard, and the eyes that she has only here. */
import { centred, named, part } from '../../../library/index.ts';
import { type Expression, type Eyes, mouthOf } from '../../cast/rilou-side/expression.ts';
import { eye, near } from '../../cast/rilou-side/features.ts';
import { MOUTH } from '../../cast/rilou-side/rig.ts';
import { type Cue, voices } from '../../shared/voices.ts';
import { speechClip } from '../child/speech.ts';

/** At us, with feeling. */
export const concerned: Eyes = ['EyebkinkConcerned', 'EyebkinkConcerned'];
eye(concerned[0], near(), { quick: true, pupil: [2.2, 0], worried: true });

export const winking: Eyes = ['Eyebkink001_1', 'EyebkinkLaughing'];

const talking = part('leaps34lipsync_1');
speechClip('rilouSpeech', voices.rilouInQuiz, {
  '.': talking.at(0, 0, { pose: 0 }),
  h: talking.at(0, -1, { pose: 8, scale: [1, 0.8] }),
  a: talking.at(1.5, 0, { pose: 4, scale: [0.86, 1] }),
  e: part('leaps34_1', 1.5, 0, { pose: MOUTH.eager, scale: [1, 0.85] }),
  o: centred('rilou_round_mouth', 2.5, 3.5, { scale: 0.3 }),
});

/** Her mouth as the child `lips` from one frame until another: the script that starts a voice sends it to that line. */
export const speaking = (from: number, until: number): Expression['speech'] => [
  named({ lips: mouthOf('rilouSpeech') }).lips,
  [[from, until]],
];

/** The same for as long as one line lasts. */
export const saying = ([voice, start]: Cue<'rilouInQuiz'>) => speaking(start, start + voices.rilouInQuiz[voice].length);
