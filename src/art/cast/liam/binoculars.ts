import { clip, part, pictures } from '../../../library/index.ts';

/** The strap of Liam's binoculars. */
pictures({ binocular11: ['Bitmap34_1', -11.7, -17.5, { scale: 0.5 }] });

/** His binoculars, hanging at his chest. */
clip('binoa', { layers: [part('_451', -18.2, -0.9, { scale: 0.3 }), part('binocular11', -2.7, -13)] });
