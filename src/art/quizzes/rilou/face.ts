/** Rilou's face in the quizzes: her mouth while her voice is heard, and the eyes that she has only here. */
import { centred, clip, named, part, quizzes, switching } from '../../../library/index.ts';
import { eye, near, quickBlink } from '../../cast/rilou-side/features.ts';
import { eyes } from '../../cast/rilou-side/head.ts';
import { mouthAt, mouthStills } from '../../cast/rilou-side/person.ts';
import { questionsBy, speechClip } from '../child/speech.ts';

eye('EyebkinkConcerned', near(), { quick: true, pupil: [2.2, 0], worried: true });

/** Her far eye stays open while the near one winks, once. */
const [open, half] = [part('Eyebkink002', 0, 0, { pose: 0 }), part('Eyebkink002', 0, 0, { pose: quickBlink.half })];
clip('EyebkinkSteady', { layers: open.at(5, 0.2, { about: [1.8, 0.5], scale: [0.747, 0.952] }) });
clip('EyebkinkWinking', {
  frames: 55,
  layers: switching({ 0: open, 22: half, 23: part('EyebkinkLaughing'), 38: half, 39: open }),
});

export const looks = {
  /** at us, with feeling */
  concerned: eyes('EyebkinkConcerned', 'EyebkinkConcerned'),
  winking: eyes('EyebkinkSteady', 'EyebkinkWinking'),
};

const mouth = (name: keyof typeof mouthStills) => part('leaps34_1', 0, 0, { pose: mouthStills[name] });
/** She doesn't smile while she says that an answer is wrong. */
const sorry = {
  '.': mouth('pouting'),
  h: centred('rilou_round_mouth', 2.5, 2, { scale: 0.2 }),
  e: centred('rilou_round_mouth', 2.5, 2, { scale: [0.36, 0.2] }),
  a: centred('rilou_round_mouth', 2.5, 3.5, { scale: [0.38, 0.32] }),
  o: mouth('round'),
};

speechClip(
  'rilouSpeech',
  [
    'oddInPetSound',
    'foodRilouSound',
    ...questionsBy('Rilou', quizzes.rilou.answers),
    'superbHSound',
    'awesomeHSound',
    'correctHSound',
    'wrongHSound',
    'comeonSound',
    'rilouNoSound',
  ],
  {
    '.': mouth('smiling'),
    h: mouth('halfOpen').at(-1, 0, { scale: [1, 0.8] }),
    a: mouth('open').at(1.5, 0, { scale: [0.86, 1] }),
    e: mouth('eager').at(1.5, 0, { scale: [1, 0.85] }),
    o: mouth('round'),
  },
  { rilouNoSound: sorry, wrongHSound: sorry },
);

/** The script that starts a voice sends the child `lips` to that line. */
export const speaking = named({ lips: mouthAt('rilouSpeech') }).lips;
