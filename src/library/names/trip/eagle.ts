import type { ClipNames } from '../index.ts';

export const eagle = {
  eagle_sit: { labels: ['blank'] },
  Eaglea: { labels: ['come_in', 'b1', 'go_out', 'b2', 'blank'] },
} as const satisfies ClipNames;
