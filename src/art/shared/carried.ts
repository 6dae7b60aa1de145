import { type ClipName, clip, gone, type Part, type ScriptOf, smooth, still } from '../../library/index.ts';

/**
 * A thing as it stands in the level; its size and turn at the pointer, and how far above it, if a finger would hide it. Where
 * it would then lie on a face, it hangs so far to the right instead, or to the left if that is negative.
 */
type Taken = readonly [label: string, thing: Part, scale: number, turn?: number, above?: number, aside?: number];

const lifting = 4;
const swing = 16;

/** Something that hangs at the pointer: taken up, it comes to its size there, then it sways. Its first frames, one a thing, start it. */
export function carried(name: ClipName, ...things: readonly Taken[]): void {
  const scripts: Record<number, ScriptOf<ClipName>> = {};
  const length = lifting + 2.5 * swing + 1;
  const layers = things.map(([, thing, scale, turn = 0, above = 0, aside = 0], index) => {
    const start = things.length + index * length;
    const swaying = start + lifting + swing / 2;
    scripts[index] = (self) => self.playFrom(start);
    scripts[swaying + 2 * swing] = (self) => self.playFrom(swaying);
    return smooth(thing, {
      0: gone,
      [start]: still,
      [start + lifting]: { x: aside, y: -above, scale, turn, ease: 1 },
      [swaying]: { turn: turn + 3 },
      [swaying + swing]: { turn: turn - 3 },
      [swaying + 2 * swing]: { turn: turn + 3 },
      [start + length]: gone,
    });
  });
  const labels = Object.fromEntries(things.flatMap(([label], frame) => (label ? [[label, frame]] : [])));
  clip(name, { frames: things.length * (length + 1) + 1, labels, layers, scripts });
}
