/** Liam's face in the quizzes: where he looks, and his mouth while his voice is heard. */
import { clip, masked, maskShape, named, part, quizzes, rectangle, shape } from '../../../library/index.ts';
import { eyes } from '../../cast/liam/eyes.ts';
import { eyesAt, lips, mouthAt, mouths as silent } from '../../cast/liam/head.ts';
import { questionsBy, speechClip } from '../child/speech.ts';

const inClass = true;

/** One eye laughs, and the other stays open. */
clip('liamWinkingEyes', {
  layers: [
    masked(maskShape(rectangle(-50, -30, 49, 60)), part('liamEagerEyes', 0, 0, { pose: 0 })),
    masked(maskShape(rectangle(-1, -30, 51, 60)), part('liamLaughingEyes')),
  ],
});

export const looks = {
  atPlayer: eyesAt('Boy_eyenfront'),
  // at the player as well: all ears, or with feeling
  eager: eyesAt(eyes('liamEagerEyes', { inClass, at: [-21, 6.8], brows: 'high' })),
  kind: eyesAt(eyes('liamKindEyes', { inClass, at: [-21, 6.8], brows: 'raised' })),
  atQuestion: eyesAt('Boy_eyenteacher_lookatrilou'),
  atCards: eyesAt(eyes('liamSidewaysEyes', { inClass, at: [-25.6, 5.6], brows: 'high' })),
  winking: eyesAt('liamWinkingEyes'),
  laughing: eyesAt('liamCalmingEyes', 0),
};

/** He doesn't smile while he says that an answer is wrong. */
clip('liamSorryMouth', { layers: shape('M-5.5 2Q0-1.2 5.5 1.6', { stroke: { colour: '#6E2E26', width: 2 } }) });
const sorry = {
  '.': part('liamSorryMouth'),
  h: lips.round.at(-4.8, -3, { scale: [0.3, 0.18] }),
  e: lips.round.at(-8, -3.8, { scale: [0.5, 0.2] }),
  a: lips.round.at(-8, -5.4, { scale: [0.5, 0.3] }),
  o: lips.round,
};

speechClip(
  'liamSpeech',
  [
    'oddInFarmSound',
    'productLiamSound',
    ...questionsBy('Liam', quizzes.liam.answers),
    'superbLSound',
    'correctLSound',
    'awesomeLSound',
    'noLiamSound',
    'wrongLSound',
  ],
  {
    '.': lips.smiling,
    h: lips.open.at(-10.8, -4, { scale: [0.17, 0.115] }),
    e: lips.open.at(-14, -4.8, { scale: [0.22, 0.15] }),
    a: lips.open.at(-12.7, -6, { scale: [0.2, 0.225] }),
    o: lips.round,
  },
  { noLiamSound: sorry, wrongLSound: sorry },
);

/** His mouths. The script that starts a voice sends the child `lips` to that line. */
export const mouths = { ...silent, speaking: named({ lips: mouthAt('liamSpeech') }).lips, sorry: mouthAt('liamSorryMouth') };
