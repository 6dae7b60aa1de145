import { doubled, refuse } from './checks.ts';
import { type ClipDefinition, ClipSymbol } from './clip-symbol.ts';
import { pictureSize } from './picture.ts';

const clipDefinitions = new Map<string, ClipDefinition>();
const clipSymbols = new Map<string, ClipSymbol>();

/** Adds a clip to the symbol table, or refuses it by name and reason. */
export function defineClip(name: string, definition: ClipDefinition): void {
  const { frames, labels, content, scripts } = definition;
  if (clipDefinitions.has(name)) refuse(name, 'two clips have this name');
  if (pictureSize(name)) refuse(name, 'a picture has this name');
  if (!Number.isInteger(frames) || frames < 1) refuse(name, `cannot have ${frames} frames`);
  const inside = (frame: number) => Number.isInteger(frame) && frame >= 0 && frame < frames;
  const last = frames - 1;
  for (const [label, frame] of Object.entries(labels)) {
    if (!inside(frame)) refuse(name, `label ${label} stands at frame ${frame}, but the last is ${last}`);
  }
  for (const frame of Object.keys(scripts)) {
    if (!inside(Number(frame))) refuse(name, `a script stands at ${frame}: no label, and the last frame is ${last}`);
  }
  if (!(content.lastFrame < frames)) refuse(name, `something happens at frame ${content.lastFrame}, but the last is ${last}`);
  const sameName = doubled(content.instances.map((instance) => instance.name).filter(Boolean));
  if (sameName) refuse(name, `two children are named ${sameName}`);
  clipDefinitions.set(name, definition);
}

export function clipSymbol(name: string): ClipSymbol | undefined {
  let symbol = clipSymbols.get(name);
  const definition = clipDefinitions.get(name);
  if (!symbol && definition) {
    symbol = new ClipSymbol(name, definition);
    clipSymbols.set(name, symbol);
  }
  return symbol;
}

/** Frees the memory of all frames that have been worked out, some 100 MB after a long level. What is shown works its own out again. */
export function forgetFrames(): void {
  for (const symbol of clipSymbols.values()) symbol.forgetFrames();
}

export function clipNames(): string[] {
  return [...clipDefinitions.keys()];
}
