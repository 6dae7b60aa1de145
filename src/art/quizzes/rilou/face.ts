/** Rilou's face in the quizzes: her mouth while her voice is heard, and the eyes that she has only here. */
import { centred, clip, named, part, switching } from '../../../library/index.ts';
import { type Expression, type Eyes, mouthOf } from '../../cast/rilou-side/expression.ts';
import { eye, near, quickBlink } from '../../cast/rilou-side/features.ts';
import { glad, laughing } from '../../cast/rilou-side/looks.ts';
import { mouthStills } from '../../cast/rilou-side/rig.ts';
import { type Cue, voices } from '../../shared/voices.ts';
import { speechClip } from '../child/speech.ts';

/** At us, with feeling. */
export const concerned: Eyes = ['EyebkinkConcerned', 'EyebkinkConcerned'];
eye(concerned[0], near(), { quick: true, pupil: [2.2, 0], worried: true });

/** Her far eye stays open while the near one winks, once. */
export const winking: Eyes = ['EyebkinkSteady', 'EyebkinkWinking'];
const [open, half] = [part(glad[1], 0, 0, { pose: 0 }), part(glad[1], 0, 0, { pose: quickBlink.half })];
clip(winking[0], { layers: open.at(5, 0.2, { about: [1.8, 0.5], scale: [0.747, 0.952] }) });
clip(winking[1], { frames: 55, layers: switching({ 0: open, 22: half, 23: part(laughing[1]), 38: half, 39: open }) });

const talking = part('leaps34lipsync_1');
/** She doesn't smile while she says that an answer is wrong. */
const sorry = {
  '.': part('leaps34_1', 0, 0, { pose: mouthStills.pouting }),
  h: centred('rilou_round_mouth', 2.5, 2, { scale: 0.2 }),
};

speechClip(
  'rilouSpeech',
  voices.rilouInQuiz,
  {
    '.': talking.at(0, 0, { pose: 0 }),
    h: talking.at(0, -1, { pose: 8, scale: [1, 0.8] }),
    a: talking.at(1.5, 0, { pose: 4, scale: [0.86, 1] }),
    e: part('leaps34_1', 1.5, 0, { pose: mouthStills.eager, scale: [1, 0.85] }),
    o: centred('rilou_round_mouth', 2.5, 3.5, { scale: 0.3 }),
  },
  { rilouNoSound: sorry, wrongHSound: sorry },
);

/** Her mouth as the child `lips` from one frame until another: the script that starts a voice sends it to that line. */
export const speaking = (from: number, until: number): Expression['speech'] => [
  named({ lips: mouthOf('rilouSpeech') }).lips,
  [[from, until]],
];

/** The same for as long as one line lasts. */
export const saying = ([voice, start]: Cue<'rilouInQuiz'>) => speaking(start, start + voices.rilouInQuiz[voice].length);
