import { type Bone, type Layer, type Matrix, multiply, type Part, type Transform, transformFrom } from '../../library/index.ts';

/** A layer that is worked out from others, frame by frame: `place` gives the part as it stands then, or nothing. */
export function driven(part: Part, drivers: readonly Layer[], place: (frame: number) => Part | undefined): Layer {
  return {
    instances: part.instances,
    lastFrame: Math.max(...drivers.map(({ lastFrame }) => lastFrame)),
    list: (frame) => place(frame)?.list(frame) ?? [],
  };
}

/** The transform of a layer's part at a frame, if it is there. */
export const transformAt = (layer: Layer, frame: number): Transform | undefined => layer.list(frame)[0]?.transform;

/** A layer that is moved as a whole, by another matrix on each frame, and may be put on a bone: at once, as that is faster. */
export const carriedBy = (layer: Layer, matrixAt: (frame: number) => Matrix, onBone?: Bone): Layer => ({
  instances: layer.instances,
  lastFrame: layer.lastFrame,
  list: (frame, since) =>
    layer.list(frame, since).map((placed) => {
      const { matrix, alpha } = placed.transform;
      const transform = transformFrom(multiply(matrixAt(frame), matrix), alpha);
      return { ...placed, transform, bone: onBone ?? placed.bone };
    }),
});
