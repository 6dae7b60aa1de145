/** How Liam acts in the quizzes. His clips are seen mirrored: the cards lie on his `left`, towards −x. */
import { liamIndoors } from '../../cast/liam/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { captionsFrom } from '../child/caption.ts';
import { looks, mouths } from './face.ts';

export const inQuiz = { ...liamIndoors, eyes: looks, mouths };

/** His layers, front to back. */
export const liam = actor(inQuiz);

export type Acting = Parameters<typeof liam>[0];

export const captioned = captionsFrom([0, -120], 0.108, { x: 0, y: -152, scale: 0.7 });
