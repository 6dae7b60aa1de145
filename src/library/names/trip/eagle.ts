/*
 * Registers the eagle's clips, of which two name labels.
 */
import type { ClipNames } from '../index.ts';

/**
 * Keys are case-sensitive: `eagle` and `Eaglea` are different clips, and so are `Eaglesas` and
 * `Eaglesass`.
 */
export const eagle = {
  eagle: {},
  eagle_sit: { labels: ['blank'] },
  Eaglea: { labels: ['come_in', 'b1', 'go_out', 'b2', 'blank'] },
  eagleBlink: {},
  Eaglebody: {},
  Eaglehead: {},
  Eagles: {},
  Eaglesas: {},
  Eaglesas1: {},
  Eaglesass: {},
  Symbol73: {},
} as const satisfies ClipNames;
