/** How Jas acts in the quizzes. Her clips are seen mirrored: the cards lie on her left, towards −x. */
import { clip, type Layer, part, pictures } from '../../../library/index.ts';
import { down, limb, jas as onHerFeet } from '../../cast/jas/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { captionsFrom } from '../child/caption.ts';
import { looks, mouths } from './face.ts';

/** Her body in one piece, for clapping. */
pictures({ Symbol56_1: ['_379', 50.6, -168.3, { scale: 0.3, flip: true }] });
clip('Symbol62_1', { layers: part('Symbol56_1', -0.1, -83.3, { scale: 0.99, about: [-0.1, -84.2] }) });

const { pieces } = onHerFeet;

/** Her layers, front to back. Her head doesn't turn round, but its pieces slide. */
export const jas = actor({
  ...onHerFeet,
  axis: undefined,
  goes: [0, 5],
  pieces: {
    ...pieces,
    rightForearm: limb('jlhand_1'),
    leftForearm: limb('zorvahand1'),
    fringe: { shows: part('Symbol70_1', -4, -91.4), middle: -4, depth: 1.5 },
    mouth: { middle: -13.5, depth: 5 },
    nose: { ...pieces.nose, depth: 6, sided: false },
    eyes: { middle: -8.5, depth: 5 },
    face: { ...pieces.face, depth: 0, sided: false },
    rightUpperArm: limb('juhand_1'),
    leftUpperArm: limb('zorvahand'),
    backHair: { shows: part('jbackhair01_1', 5.4, -56.1), middle: 4, depth: -2 },
  },
  things: {},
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
