import type { ClipNames } from '../index.ts';

export const toys = {
  animalpp: {},
  brownclay_1: { labels: ['clay1', 'clay2', 'clay3', 'clay4', 'clay5', 'clay6', 'clay7', 'clay8', 'clay9', 'b1'] },
  cow1_1: {},
  dds: {},
  dds_01: {},
  dw: {},
  fdw: {},
  hen_01: {},
  horse1: {},
  loinpuzz_01: {},
  train_001: {},
  trainWheels: {},
} as const satisfies ClipNames;
