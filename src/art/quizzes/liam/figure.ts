/** Liam's clips in the quizzes are seen mirrored: the cards lie on his `left`, towards −x. */
import { captionsFrom } from '../child/caption.ts';

export const captioned = captionsFrom([0, -120], 0.108, { x: 0, y: -152, scale: 0.7 });
