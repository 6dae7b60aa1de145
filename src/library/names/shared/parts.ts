import type { ClipNames } from '../index.ts';

export const parts = {
  eyedropshspe01: {},
  hitForSoundBnMusiccopy: {},
  hitForSoundBnMusiccopy_1: {},
  mouthmlipssyn: {},
  shadow000: {},
  sobingdrop: {},
  teardrop: {},
} as const satisfies ClipNames;
