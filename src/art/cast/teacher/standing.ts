/** The teacher on her feet. She is built as when she sits, with the floor at `feet`. */
import { type ClipName, part, pictures } from '../../../library/index.ts';
import { both } from '../rig/pose.ts';
import { type Drawings, type Hand, performer, teacher } from './person.ts';

export const feet = 232;

// her body without arms and legs
for (const name of ['Symbol35___', 'Symbol35____1', 'Symbol46'] as const)
  pictures({ [name]: ['_194', -63.3, -347, { scale: 0.38 }] });
pictures({
  shadowbbbb: ['_7', -63, -16.4, { scale: [0.354, 0.438] }],
});

export const atHerSide = [45.6, 55.6, 2, 'resting'] as const satisfies Hand;

/** Her legs hang from this height, under her skirt. */
const knees = 128;
const leg = (flip: boolean) => part('teacherLeg', 0, 0, { scale: 0.4, about: [40, 25], flip });

/** Gives the function for a scene's clips of her on her feet. */
export const standing = <Look extends string>(drawings: Drawings<Look>, body: ClipName) =>
  performer({
    ...teacher(drawings, { body: part(body, 0, feet), leftLeg: leg(false), rightLeg: leg(true) }),
    pivot: [0, feet],
    legs: { hip: [14, knees], length: feet - knees, underSkirt: true },
    hands: both(atHerSide),
  });
