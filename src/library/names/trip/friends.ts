/*
 * Registers the friends' posing clips and text clips for the trip, without labels or children.
 */
import type { ClipNames } from '../index.ts';

export const friends = {
  jasCatchingCamera: {},
  jasPosing: {},
  liamPosing: {},
  rilouPosing: {},
  texb_Differentanimalslivesindifferentplace: {},
  texb_liam: {},
  Therearedifferentkindsofanimals: {},
} as const satisfies ClipNames;
