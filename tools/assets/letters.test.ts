/*
 * Draws each letter twice from the same origin, once from its font and once from the outline that
 * makeLetters gives, and lists those whose ink, compared pixel by pixel, differs by more than a
 * tenth in all.
 */
import { createCanvas, GlobalFonts, Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { outlineScale } from '../../src/stage/lettering.ts';
import { font, makeLetters } from './letters.ts';

/** How much ink is on each pixel, 0 to 255. */
function inkOf(draw: (context: SKRSContext2D) => void): Uint8ClampedArray {
  const context = createCanvas(160, 160).getContext('2d');
  context.translate(20, 110);
  draw(context);
  // Every fourth byte, from index 3 on, is a pixel's alpha, which tells the ink whatever its
  // colour.
  return context.getImageData(0, 0, 160, 160).data.filter((_, at) => at % 4 === 3);
}

const sum = (values: ArrayLike<number>) => Array.from(values).reduce((total, value) => total + value, 0);

test('every letter looks as in its font', () => {
  GlobalFonts.registerFromPath(font, 'letters');
  const wrong = Object.entries(makeLetters().glyphs).filter(([letter, [, outline]]) => {
    const expected = inkOf((context) => {
      context.font = '100px letters';
      context.fillText(letter, 0, 0);
    });
    // The outlines are stored enlarged by outlineScale, so the drawing is shrunk by as much.
    const drawn = inkOf((context) => {
      context.scale(1 / outlineScale, 1 / outlineScale);
      context.fill(new Path2D(outline));
    });
    // a letter that is moved by half a pixel has more than that on other pixels
    return sum(drawn.map((ink, at) => Math.abs(ink - (expected[at] ?? 0)))) > 0.1 * sum(expected);
  });
  expect(wrong).toEqual([]);
});
