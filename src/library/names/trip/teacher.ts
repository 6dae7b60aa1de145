/*
 * Registers the teacher's clips for the trip, and `fdd`, which the car places as its wheel.
 */
import type { ClipNames } from '../index.ts';

export const teacher = {
  fdd: {},
  fsfeer_lookelephant: {},
  fsfeer_lookelephant_001: {},
  fsfeer3s: {},
  fsfeer34_JASMIN: {},
  fsfeer34_JIPMONKEY: {},
  fsfeer34_LOOKGIRAF: {},
  fsfeer34_LOOKMONKEY: {},
  fsfeer34_tense: {},
  teacherincar_: {},
  teacherincar_copy: {},
} as const satisfies ClipNames;
