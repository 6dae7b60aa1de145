/*
 * Registers small shared pieces such as tears, shadows and sound hit areas.
 */
import type { ClipNames } from '../index.ts';

/**
 * Copies differ only in their endings, and each is a clip of its own. Only `tran_anime` names a
 * label.
 */
export const parts = {
  eyedropshspe01: {},
  eyedropshspe01_1: {},
  hitForSoundBnMusiccopy: {},
  hitForSoundBnMusiccopy_1: {},
  hitForSoundBnMusiccopy3: {},
  hitForSoundBnMusiccopy4: {},
  hitForSoundBnMusiccopy5: {},
  mouthmlipssyn: {},
  shadow000: {},
  shadow000_1: {},
  shadow000copy: {},
  sobingdrop: {},
  sobingdrop_1: {},
  teardrop: {},
  teardrop_1: {},
  tran_anime: { labels: ['ani1'] },
  tran_patch: {},
} as const satisfies ClipNames;
