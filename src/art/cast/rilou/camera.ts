import { pictures } from '../../../library/index.ts';

/** Rilou's camera, hanging at her chest. */
pictures({ he_cam: ['_433', -29.1, -54.3, { scale: 0.5 }] });
