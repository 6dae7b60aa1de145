/*
 * Names the cast's toys, of which only the two clay clips have labels.
 */
import type { ClipNames } from '../index.ts';

/**
 * Needs its own `as const`: the one below doesn't reach into a variable, and the labels would
 * widen to `string`.
 */
const clayTurtle = { labels: ['clay1', 'clay2', 'clay3', 'clay4', 'clay5', 'clay6', 'clay7', 'clay8', 'clay9', 'b1'] } as const;

export const toys = {
  animalpp: {},
  brownclay: clayTurtle,
  brownclay_1: clayTurtle,
  cow1: {},
  cow1_1: {},
  dds: {},
  dds_01: {},
  dw: {},
  elephantOnStick: {},
  Elephantpuzz: {},
  fdw: {},
  hen_01: {},
  horse1: {},
  lionOnStick: {},
  loinpuzz: {},
  loinpuzz_01: {},
  pigacopy: {},
  sheepcopy: {},
  tigerOnStick: {},
  tigerpuzz: {},
  train_001: {},
  trainWheels: {},
} as const satisfies ClipNames;
