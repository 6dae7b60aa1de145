import { pictures } from '../../../library/index.ts';

/** Rilou's camera, hanging at her chest. */
export const hangingCamera = ['_433', -29.1, -54.3, { scale: 0.5 }] as const;
pictures({ he_cam: hangingCamera });
