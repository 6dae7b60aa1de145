/** Rilou on her feet in the quizzes, turned to the viewer's left, where the cards lie. */
import { type Layer, part, pictures } from '../../../library/index.ts';
import { actor } from '../../cast/rig/actor.ts';
import type { Pose as AnyPose } from '../../cast/rig/pose.ts';
import { rilou as onHerFeet } from '../../cast/rilou-side/person.ts';
import type { Cue } from '../../shared/lip-sync.ts';
import { captionsFrom } from '../child/caption.ts';
import { saying } from '../child/speech.ts';
import { looks, speaking } from './face.ts';

const inQuiz = { ...onHerFeet, eyes: { ...onHerFeet.eyes, ...looks }, mouths: { ...onHerFeet.mouths, speaking } };

/** Her layers, front to back. */
export const rilou = actor(inQuiz);

pictures({ rilouDress: ['rilou_dress', -82.5, -256.5, { scale: 0.5 }] });
const leg = () => part('rilou_leg', 0, 0, { scale: 0.71, about: [54, 20] });

/** The same with legs that move. */
export const onLooseLegs = actor({
  ...inQuiz,
  legs: { hip: [17.8, 153.5], length: 97 },
  pieces: { ...inQuiz.pieces, body: part('rilouDress', 0, 251), rightLeg: leg(), leftLeg: leg() },
});

type Acting = Parameters<typeof rilou>[0];
export type Pose = AnyPose<keyof typeof onHerFeet.shapes>;

interface Saying extends Acting {
  frames: number;
  says: Cue;
  caption: Layer;
  her?: typeof rilou | typeof onLooseLegs;
}

/** A short line: one gesture from rest to rest, one word, and its caption. */
export function speaks({ frames, says, caption, her = rilou, poses, mouth, ...acting }: Saying) {
  const acts = her({ ...acting, poses: { ...poses, [frames - 1]: {} }, mouth: saying(says, mouth) });
  return { frames, says, layers: [caption, acts] };
}

export const captioned = captionsFrom([-10, -180], 0.11, { x: 0, y: -275, scale: 1 });
