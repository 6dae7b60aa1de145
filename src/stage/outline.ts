import { Box } from './pose.ts';

/**
 * Outlines come in two writings: SVG path text for what is written by hand, and the compact form for what a tool
 * writes (letters). The compact form is base64 characters of 6 bits: a header (operation, width of the numbers), then
 * the numbers in tenths of a pixel, each relative to the one before.
 */
export type Outline = { svg: string } | { compact: string };

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const digits = new Map([...alphabet].map((character, value) => [character, value]));
const operations = ['M', 'L', 'Q', 'C', 'Z'] as const;
const numberCounts = [2, 2, 4, 6, 0];

/** Reads a compact outline as SVG path text. */
export function decodeOutline(compact: string): string {
  const digit = (at: number) => {
    const value = digits.get(compact[at] ?? '');
    if (value === undefined) throw new Error(`outline breaks off or has a strange character at ${at}: ${compact.slice(0, 20)}…`);
    return value;
  };
  let text = '';
  let at = 0;
  const running = [0, 0];
  while (at < compact.length) {
    const header = digit(at++);
    const operation = header >> 3;
    const count = numberCounts[operation];
    if (count === undefined || header & 3) throw new Error(`outline has an unknown operation at ${at - 1}`);
    if (operation === 0) running[0] = running[1] = 0;
    const characters = header & 4 ? 3 : 2;
    text += operations[operation];
    for (let index = 0; index < count; index++) {
      const first = digit(at++);
      let size = first & 31;
      for (let more = 1; more < characters; more++) size = (size << 6) | digit(at++);
      const axis = index % 2;
      running[axis] = (running[axis] as number) + (first & 32 ? -size : size) / 10;
      text += `${Math.round((running[axis] as number) * 10) / 10} `;
    }
  }
  return text;
}

type Command = { operation: (typeof operations)[number]; numbers: number[] };

/** Writes commands with absolute points in the compact form. */
export function encodeOutline(commands: Command[]): string {
  let text = '';
  const running = [0, 0];
  for (const { operation, numbers } of commands) {
    if (operation === 'M') running[0] = running[1] = 0;
    const tenths = numbers.map((number, index) => {
      const axis = index % 2;
      const difference = Math.round(number * 10) - (running[axis] as number);
      running[axis] = Math.round(number * 10);
      return difference;
    });
    const wide = tenths.some((number) => Math.abs(number) > 2047);
    text += alphabet[(operations.indexOf(operation) << 3) | (wide ? 4 : 0)];
    for (const number of tenths) {
      const size = Math.abs(number) | (number < 0 ? (wide ? 1 << 17 : 1 << 11) : 0);
      if (wide) text += alphabet[size >> 12];
      text += alphabet[(size >> 6) & 63] as string;
      text += alphabet[size & 63];
    }
  }
  return text;
}

export function outlineText(outline: Outline): string {
  return 'svg' in outline ? outline.svg : decodeOutline(outline.compact);
}

const parameterCounts: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 };

/** The box of an outline's points and control points: at most a little larger than what is drawn. */
export function outlineBox(outline: Outline): Box {
  const box = new Box();
  const text = outlineText(outline);
  let x = 0;
  let y = 0;
  for (const [, letter = '', rest = ''] of text.matchAll(/([a-z])([^a-z]*)/gi)) {
    const operation = letter.toUpperCase();
    const relative = letter !== operation;
    const numbers = (rest.match(/-?(\d*\.\d+|\d+)(e-?\d+)?/gi) ?? []).map(Number);
    const count = parameterCounts[operation] ?? 0;
    for (let at = 0; count > 0 && at + count <= numbers.length; at += count) {
      const originX = relative ? x : 0;
      const originY = relative ? y : 0;
      const given = numbers.slice(at, at + count);
      if (operation === 'H') x = originX + (given[0] as number);
      else if (operation === 'V') y = originY + (given[0] as number);
      else {
        const points = operation === 'A' ? given.slice(5) : given;
        for (let index = 0; index < points.length; index += 2) {
          x = originX + (points[index] as number);
          y = originY + (points[index + 1] as number);
          box.add({ x, y });
        }
        continue;
      }
      box.add({ x, y });
    }
  }
  return box;
}
