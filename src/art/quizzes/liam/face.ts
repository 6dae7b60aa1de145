/** Liam's face in the quizzes: where he looks, and his mouth while his voice is heard. */
import { clip, masked, maskShape, named, part, rectangle } from '../../../library/index.ts';
import { eyes } from '../../cast/liam/eyes.ts';
import { lips } from '../../cast/liam/head.ts';
import { voices } from '../../shared/voices.ts';
import { speechClip } from '../child/speech.ts';

const set = 'copy';

/** At the player, all ears or with feeling, and across at the cards. */
eyes('liamEagerEyes', { set, at: [-21, 6.8], brows: 'high' });
eyes('liamKindEyes', { set, at: [-21, 6.8], brows: 'raised' });
eyes('liamSidewaysEyes', { set, at: [-25.6, 5.6], brows: 'high' });

/** One eye laughs, and the other stays open. */
clip('liamWinkingEyes', {
  layers: [
    masked(maskShape(rectangle(-50, -30, 49, 60)), part('liamEagerEyes', 0, 0, { pose: 0 })),
    masked(maskShape(rectangle(-1, -30, 51, 60)), part('liamLaughingEyes')),
  ],
});

speechClip('liamSpeech', voices.liamInQuiz, {
  '.': lips.calm,
  h: lips.open.at(-10.8, -4, { scale: [0.17, 0.115] }),
  e: lips.open.at(-14, -4.8, { scale: [0.22, 0.15] }),
  a: lips.open.at(-12.7, -6, { scale: [0.2, 0.225] }),
  o: lips.round,
});

/** His mouth as the child `lips`, which the script that starts a voice sends to that line. */
export const speakingMouth = () => named({ lips: part('liamSpeech') }).lips;
