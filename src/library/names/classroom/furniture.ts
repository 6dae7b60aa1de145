/*
 * Names four clips of the room, only `knock` having a label.
 */
import type { ClipNames } from '../index.ts';

export const furniture = {
  door011: {},
  knock: { labels: ['blank'] },
  shelljdjd: {},
  Symbol21: {},
} as const satisfies ClipNames;
