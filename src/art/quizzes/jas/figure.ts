/** How Jas acts in the quizzes. Her clips are seen mirrored: the cards lie on her far side, towards −x. */
import { bone, clip, type Layer, type Layers, type Part, part, pictures, switching } from '../../../library/index.ts';
import { down, type Posture, posing } from '../../cast/jas/posture.ts';
import { transformAt } from '../../shared/driven.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { blinkingOn } from '../../shared/turning-head.ts';
import { captionsFrom } from '../child/caption.ts';
import { eyesByLook, mouths } from './face.ts';

/** Her body in one piece, for clapping. */
pictures({ Symbol56_1: ['_379', 50.6, -168.3, { scale: 0.3, flip: true }] });
clip('Symbol62_1', { layers: part('Symbol56_1', -0.1, -83.3, { scale: 0.99, about: [-0.1, -84.2] }) });

export interface Acting extends Posture {
  eyes: Track<keyof typeof eyesByLook>;
  mouth: Track<keyof ReturnType<typeof mouths>>;
}

/** Things that take turns, each just where a layer has its part. */
function inPlaceOf(place: Layer, things: Track<Part>): Layer {
  const shown = switching(things);
  return {
    ...shown,
    list: (frame) => shown.list(frame).map((placed) => ({ ...placed, transform: transformAt(place, frame) ?? placed.transform })),
  };
}

/** Her layers while she acts. */
export function acts({ eyes, mouth, ...posture }: Acting): Layers {
  const { layers } = posing(posture);
  const lips = mouths();
  const face = {
    eyes: inPlaceOf(
      layers.eyes,
      blinkingOn(eyes, (look, inStep) => part(eyesByLook[look], 0, 0, { inStep })),
    ),
    mouth: inPlaceOf(
      layers.mouth,
      mapTrack(mouth, (name) => lips[name]),
    ),
  };
  const { skirt: hem, nearLeg, farLeg, nose, ...above } = { ...layers, ...face };
  bone('head', layers.face, face, nose);
  const { nearHand, farHand, nearForearm, farForearm, ...trunk } = above;
  return [nearHand, farHand, nearForearm, farForearm, nose, trunk, posture.drawings?.body ? [] : [hem, nearLeg, farLeg]];
}

/** The same from rest to rest, within so many frames. */
export function actsFor(frames: number, acting: Acting): Layers {
  const last = frames - 1;
  return acts({
    ...acting,
    body: { ...acting.body, [last]: {} },
    head: { ...acting.head, [last]: [0] },
    near: { ...acting.near, [last]: down },
    far: { ...acting.far, [last]: down },
    shoulders: { ...acting.shoulders, [last]: 0 },
  });
}

export const captioned = captionsFrom([-4, -125], 0.13, { x: -4, y: -172, scale: 0.88 });
