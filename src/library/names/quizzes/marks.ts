/*
 * Names the marks and stars, two of which carry a points clip.
 */
import type { ClipNames } from '../index.ts';

/**
 * `Starmain33` leads through `pointText` to `pText`, which is lettering, not a clip.
 */
export const marks = {
  blackbatchbackside: {},
  dwwr: {},
  fert4: {},
  marks_001: {},
  Mc_point: { children: { pText: 'words' } },
  Mc_pointcopy: { children: { pText: 'words' } },
  ramarks1: {},
  redBurst: {},
  redStar: {},
  redStarTurning: {},
  Star11: {},
  Star11_1: {},
  Star12: {},
  Starmain33: { children: { pointText: 'Mc_point' } },
  Starmain33_2: { children: { pointText: 'Mc_pointcopy' } },
  Symbol2_1: {},
} as const satisfies ClipNames;
