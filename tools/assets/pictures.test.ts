/*
 * Gives pictureSources a folder with a single SVG and a size table of its own, and checks that it
 * returns the file or throws an error that tells what is wrong.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { pictureSources } from './pictures.ts';

const sizes = { ball: [40, 30] } as const;

// The second row passes because XML comments are cut out before the root is sought, and its
// numbers are parsed: 40.0 becomes 40, so both spellings yield 0 0 40 30.
test.each<[what: string, id: string, svg: string, error: RegExp | undefined]>([
  ['its size', 'ball', '<svg viewBox="0 0 40 30"/>', undefined],
  ['its size, written otherwise', 'ball', `<!-- <svg> --><svg\n viewBox='0,0, 40.0 30'/>`, undefined],
  ['another size', 'ball', '<svg viewBox="0 0 80 60"/>', /ball\.svg has viewBox="0 0 80 60".*should have viewBox="0 0 40 30"/],
  ['another origin', 'ball', '<svg viewBox="-5 0 40 30"/>', /has viewBox="-5 0 40 30"/],
  ['a viewBox only further in', 'ball', '<svg><symbol viewBox="0 0 40 30"/></svg>', /has no viewBox.*"0 0 40 30"/],
  ['an unknown id', 'bal', '<svg viewBox="0 0 40 30"/>', /bal\.svg.*add the id to src\/library\/pictures\.ts/],
])('an SVG with %s', (_, id, svg, error) => {
  const folder = mkdtempSync(join(tmpdir(), 'pictures-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const file = join(folder, `${id}.svg`);
  writeFileSync(file, svg);
  if (error) expect(() => pictureSources(folder, sizes)).toThrow(error);
  else expect([...pictureSources(folder, sizes)]).toEqual([[id, file]]);
});
