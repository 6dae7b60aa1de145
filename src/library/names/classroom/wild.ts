/*
 * Names the wild animals' clips, with labels for the boards and puzzle.
 */
import type { ClipNames } from '../index.ts';

/**
 * The puzzle's children are clips from `cast/toys.ts`, so renaming one there, such as
 * `Elephantpuzz`, has to be followed here.
 */
export const wild = {
  board: {},
  elephantstick: {},
  elephntStick_drag_object_2nd_step: {},
  ffrr: { labels: ['blank'] },
  ffrrcopy: { labels: ['blank'] },
  lionStick_drag_object_2nd_step: {},
  loinstick: {},
  mc_wildanimalstoystep2: {},
  Symbol111: {},
  Symbol112: {},
  Symbol113: {},
  tigerstick: {},
  tigerStick_drag_object_2nd_step: {},
  wildAnimals: {},
  wildpuzzle: {
    labels: ['start1', 'start11', 'all_animals', 'blank'],
    children: { lion: 'loinpuzz', tiger: 'tigerpuzz', elephant: 'Elephantpuzz' },
  },
} as const satisfies ClipNames;
