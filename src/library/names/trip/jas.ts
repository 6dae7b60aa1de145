/*
 * Registers the one clip listed under Jas for the trip.
 */
import type { ClipNames } from '../index.ts';

export const jas = {
  jhand01: {},
} as const satisfies ClipNames;
