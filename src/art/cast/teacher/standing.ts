/** The teacher on her feet. She is built as when she sits, with the floor at `FEET`. */
import { type Layer, part, pictures } from '../../../library/index.ts';
import { animated, type Performance } from './seated.ts';

export const FEET = 232;

pictures({
  Symbol35____1: ['_194', -63.3, -347, { scale: 0.38 }],
  shadowbbbb: ['_7', -63, -16.4, { scale: [0.354, 0.438] }],
});

/** She stands with her arms down, front to back: her face, her body, the hair behind. */
export function standing(frames: number, performance: Performance): Layer[] {
  const { layer, face } = animated(frames, performance, part('Symbol35____1', 0, FEET));
  return [...face, layer('body'), layer('hair')];
}
