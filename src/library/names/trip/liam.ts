/*
 * Registers Liam's eye clips for the trip, all without labels or children.
 */
import type { ClipNames } from '../index.ts';

export const liam = {
  Boy_eye_teache_rilou: {},
  Boy_eye_teacher: {},
  Boy_eyenbabyelel: {},
  Boy_eyenteacher_1: {},
  Boy_eyeso_1: {},
  Boy_eyetw_1: {},
  Boy_eyew_1: {},
  Boy_eyewgiraf: {},
} as const satisfies ClipNames;
