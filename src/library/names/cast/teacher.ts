/*
 * Gives the cast thirteen bare clip names; spelling counts to the last character, as in
 * `tulke_frient_hair_`.
 */
import type { ClipNames } from '../index.ts';

export const teacher = {
  fsfeer34: {},
  Symbol37: {},
  Symbol38: {},
  Symbol39: {},
  Symbol41: {},
  Symbol43: {},
  teacher_shock: {},
  TeacherEyeBall: {},
  teacherface: {},
  teacherhair01: {},
  teacherincar: {},
  teacherlips: {},
  tulke_frient_hair_: {},
} as const satisfies ClipNames;
