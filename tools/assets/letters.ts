/** Makes the table of letter outlines that all words in the game are set from. */
import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { type Letters, outlineScale } from '../../src/stage/lettering.ts';

export const font = 'node_modules/@fontsource/fredoka/files/fredoka-latin-600-normal.woff';
/** From word to word. The font's own 24 is hardly seen between letters as heavy as these. */
const wordSpace = 32;
const characters = [...Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index)), ...'’‘“”…–é©'];

/** The kerning API of opentype.js, which its types leave out. */
interface Positioning {
  getKerningTables(script: string): unknown[];
  getKerningValue(tables: unknown[], left: number, right: number): number;
}

/** SVG path text in whole numbers, each point relative to where the command before it ended: so the table packs small. */
function pathText(commands: readonly opentype.PathCommand[]): string {
  let text = '';
  let [x, y] = [0, 0];
  for (const command of commands) {
    // what is filled closes by itself
    if (command.type === 'Z') continue;
    const points = 'x1' in command ? [command.x1, command.y1, command.x, command.y] : [command.x, command.y];
    const rounded = points.map((value) => Math.round(value * outlineScale));
    const moves = rounded.map((value, index) => value - (index % 2 ? y : x));
    if (moves.some(Boolean)) text += command.type.toLowerCase() + moves.join(' ').replaceAll(' -', '-');
    [x = 0, y = 0] = rounded.slice(-2);
  }
  return text;
}

export function makeLetters(): Letters {
  const file = readFileSync(font);
  const face = opentype.parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength));
  const perUnit = 100 / face.unitsPerEm;
  const letters: Letters = { capital: 0, glyphs: {}, kerning: {} };
  for (const character of characters) {
    const glyph = face.charToGlyph(character);
    const advance = character === ' ' ? wordSpace : (glyph.advanceWidth ?? 0) * perUnit;
    letters.glyphs[character] = [Math.round(advance * 10) / 10, pathText(glyph.getPath(0, 0, 100).commands)];
  }
  letters.capital = Math.round(face.charToGlyph('H').getBoundingBox().y2 * perUnit * 10) / 10;
  // the font's own getKerningValue finds nothing: its kerning tables are read one by one and summed
  const { position } = face as unknown as { position: Positioning };
  const tables = position.getKerningTables('latn');
  // no letter moves into the space beside it: the font would all but close the one before a V
  const visible = characters.filter((character) => character !== ' ');
  for (const first of visible) {
    for (const second of visible) {
      const [left, right] = [face.charToGlyphIndex(first), face.charToGlyphIndex(second)];
      const kerning = tables.reduce<number>((sum, table) => sum + position.getKerningValue([table], left, right), 0) * perUnit;
      if (Math.abs(kerning) >= 0.5) letters.kerning[first + second] = Math.round(kerning * 10) / 10;
    }
  }
  return letters;
}
