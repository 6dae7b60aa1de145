import { clip, rest } from '../../../library/index.ts';
import { eyes, mouth, standing } from './figure.ts';

/** A breath. */
export const inhaled = { scale: [1, 1.008] } as const;

/** Her head bobs with her breath. */
export const bobbing = { face: { 12: { y: -82.7 }, 24: rest }, body: { 12: inhaled, 24: rest } } as const;

/** Rilou looks about, smiling. */
clip('Babywatch', { frames: 25, layers: standing(bobbing, { ...eyes('Rilou3st4happy'), ...mouth(7) }) });
