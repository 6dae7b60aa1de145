/*
 * Describes the pet wheel as nested clips, so that a path through its children stays typed down to
 * the labels of the innermost.
 */
import type { ClipNames } from '../index.ts';

/**
 * For example, `spinwheel` has `t1`, a `petspin01liam`, whose `mouse1` is an `fdfte`, whose `body`
 * is a `ridingMouse` with `hop` and `rock`.
 */
export const pets = {
  AEROW_001: {},
  bfg: {},
  ddsf: { children: { body: 'ridingDog' } },
  elephantdrag_object_2nd_stepcopy: {},
  fdfdr: {},
  fdfte: { children: { body: 'ridingMouse' } },
  petSeat: {},
  petspin01liam: {
    labels: ['liamRabbit', 'jasMouse', 'b2', 'babyParrot', 'b3'],
    children: {
      rabbit: 'hitForSoundBnMusiccopy3',
      mouse: 'hitForSoundBnMusiccopy4',
      dog: 'hitForSoundBnMusiccopy5',
      rabbit1: 'Rabbit_00SHADOW',
      mouse1: 'fdfte',
      dog1: 'ddsf',
    },
  },
  petspin01rilou: {},
  Rabbit_00SHADOW: { children: { body: 'ridingRabbit' } },
  ridingDog: { labels: ['hop', 'rock'] },
  ridingMouse: { labels: ['hop', 'rock'] },
  ridingRabbit: { labels: ['hop', 'rock'] },
  settlingArrow: {},
  spinwheel: { labels: ['start1', 'dwd', 'blank'], children: { t1: 'petspin01liam' } },
  stopLight: {},
  Symbol114: {},
  tigerdrag_object_2nd_stepcopy: {},
  vdfr: {},
} as const satisfies ClipNames;
