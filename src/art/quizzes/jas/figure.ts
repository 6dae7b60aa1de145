/** How Jas acts in the quizzes. Her clips are seen mirrored: the cards lie on her left, towards −x. */
import type { Layer } from '../../../library/index.ts';
import { down, indoors, limb, slidingHair, slidingHead } from '../../cast/jas/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { captionsFrom } from '../child/caption.ts';
import { looks, mouths } from './face.ts';

/** Her layers, front to back. */
export const jas = actor({
  ...indoors,
  pieces: {
    ...indoors.pieces,
    ...slidingHead,
    rightForearm: limb('jlhand_1'),
    leftForearm: limb('zorvahand1'),
    rightUpperArm: limb('juhand_1'),
    leftUpperArm: limb('zorvahand'),
    backHair: slidingHair,
  },
  eyes: looks,
  mouths,
});

export type Acting = Parameters<typeof jas>[0];

/** The same from rest to rest, within so many frames. */
export function jasFor(frames: number, { body, head, left, right, shoulders, ...face }: Acting): Record<string, Layer> {
  const last = frames - 1;
  return jas({
    ...face,
    body: { ...body, [last]: {} },
    head: { ...head, [last]: {} },
    left: { ...left, [last]: down },
    right: { ...right, [last]: down },
    shoulders: { ...shoulders, [last]: 0 },
  });
}

export const captioned = captionsFrom([-4, -125], 0.13, { x: -4, y: -172, scale: 0.88 });
