/** Liam shakes his head: it is in pieces then, which slide over each other as it turns. */
import { backToFront, bone, type ClipName, type Layer, part, pictures } from '../../../library/index.ts';
import { type Offsets, slidingOn } from './poses.ts';

/** How far a piece is off its place as he shakes his head, twice; what is nearest to us goes furthest. */
export const shaking = (far: number): Offsets => ({
  4: [far, 0],
  9: [-far * 0.6, 0],
  14: [far, 0],
  19: [-far * 0.6, 0],
  25: [0, 0],
});

/** Defines the pieces under the names that a scene has for them, and lays them on a head that moves. The ear is on our left. */
export function shakingHead(head: Layer, names: Record<'ear' | 'face' | 'nose' | 'hair', ClipName>): Layer {
  const piece = (name: ClipName, id: `_22${1 | 2 | 3 | 4}`, x: number, y: number, far: number) => {
    pictures({ [name]: [id, x, y, { scale: 0.446 }] });
    return slidingOn(head, part(name), shaking(far));
  };
  const ear = piece(names.ear, '_224', -58.2, 15.9, -0.5);
  const face = piece(names.face, '_221', -59.5, -63.5, 1.5);
  const nose = piece(names.nose, '_223', -14.9, 34.2, 8);
  const hair = piece(names.hair, '_222', -59.5, -63.5, 2.5);
  return backToFront(ear, bone('head', face, ear, nose, hair), nose, hair);
}
