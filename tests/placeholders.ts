import { home } from '../src/library/names/home.ts';
import type { ClipNames } from '../src/library/names/index.ts';
import { screens } from '../src/library/names/screens.ts';
import { shared } from '../src/library/names/shared.ts';
import { clip, named, type Part, part, rectangle, shape } from '../src/stage/notation.ts';
import { clipSymbol } from '../src/stage/symbols.ts';

const names: ClipNames = { ...home, ...screens, ...shared };

/**
 * Defines a clip, a square, and all that its names table says it holds: every child at a place of its own, every label a frame.
 * For tests of the rules, which don't care how anything looks.
 */
export function definePlaceholder(name: string): void {
  if (clipSymbol(name)) return;
  const { labels = [], children = {} } = names[name] ?? {};
  const parts: Record<string, Part> = {};
  Object.entries(children).forEach(([child, symbol], index) => {
    definePlaceholder(symbol);
    parts[child] = part(symbol, (index % 12) * 60 + 30, Math.floor(index / 12) * 60 + 30);
  });
  const square = shape(rectangle(-10, -10, 20, 20), '#cc6677');
  clip(name, {
    frames: labels.length + 1,
    labels: Object.fromEntries(labels.map((label, index) => [label, index + 1])),
    layers: [square, named(parts)],
    scripts: { 0: (self) => self.stop() },
  });
}
