/** Where Rilou looks on the trip, and the face that she pulls at the monkey. */
import { clip, part, pictures, poses, rest, smooth } from '../../../library/index.ts';
import { actor } from '../../cast/rig/actor.ts';
import { eyesOf } from '../../cast/rilou/expression.ts';
import { eyes } from '../../cast/rilou/eyes.ts';
import { rilou as onHerFeet } from '../../cast/rilou/person.ts';
import { softLips } from '../../shared/concern.ts';

/** Up into the trees at the right, and across at the teacher or the elephant. */
eyes('Rilou1momkey', { pupils: [-22.1, 27.6, 2.8] });
eyes('Rilou1Eyeelephant', { pupils: [-22.1, 27.6, 6.3], shutBrows: -19.5 });

/** Up at a friend who cries. */
eyes('rilouConcernedLeft', { pupils: [-33.8, 15.9, 6.4], worried: true });
eyes('rilouConcernedRight', { pupils: [-22.1, 27.6, 2.8], worried: true });

/** Her tongue, by its root. */
pictures({ tttt: ['_440', -18, -4, { scale: 0.3 }] });

/** It wags. */
clip('tankk', {
  frames: 9,
  layers: smooth(part('tttt', 0, 0, { skew: [24, 5] }), { 4: { scale: [1, 1.1], skew: [-24, -5] }, 8: rest }),
});

/** Her mouth, stretched wide, with the tongue out. */
poses('Babymouth_funy', 16, { 1: [part('tankk', 0, 0), part('_439', -36, -18, { scale: 0.3 })] });

/** Her layers on the trip, front to back. */
export const rilou = actor({
  ...onHerFeet,
  eyes: {
    ...onHerFeet.eyes,
    upLeft: eyesOf('Rilou4st4rtablebackl', 0),
    upRight: eyesOf('Rilou1momkey', 0),
    across: eyesOf('Rilou1Eyeelephant', 0),
    right: eyesOf('Rilou4st4rtable_side', 0),
    downRight: eyesOf('Rilou1Eyeegle', 0),
    down: eyesOf('Rilou4st4rtable', 0),
    concernedLeft: eyesOf('rilouConcernedLeft'),
    concernedRight: eyesOf('rilouConcernedRight'),
  },
  mouths: { ...onHerFeet.mouths, soft: softLips([-1, -4.3], 5.6, '#B0434E') },
});

export type Acting = Parameters<typeof rilou>[0];
export type Look = Acting['eyes'][number];
