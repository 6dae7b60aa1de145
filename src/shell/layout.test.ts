/*
 * Checks how the stage is fitted to a window, that the turning phone's picture is never cut off,
 * and which devices count as mobile. The layout and device cases are plain calls with numbers and
 * strings, without a page. The picture is read by a path relative to the working directory, so the
 * tests must run from the project's root.
 */
import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { isPhoneOrTablet } from './device.ts';
import { layoutOf } from './layout.ts';

test.each([
  // window, pixel ratio, stretched → canvas, box
  ['a desktop window wider than the stage', [1000, 480, 2], false, [1600, 960], [100, 0, 800, 480]],
  ['a large desktop', [1920, 1080, 1], false, [1800, 1080], [60, 0, 1800, 1080]],
  ['a phone, all of it', [640, 360, 3], true, [1920, 1080], [0, 0, 640, 360]],
  ['a phone with a fractional pixel ratio', [915, 412, 2.625], true, [2402, 1082], [0, 0, 915, 412]],
  ['a square window', [600, 600, 1], false, [600, 360], [0, 120, 600, 360]],
  ['a phone held upright', [390, 844, 3], true, [1170, 2532], [0, 0, 390, 844]],
] as const)('%s', (_, [width, height, ratio], stretch, canvas, box) => {
  // In the square window the width is the limit: 600 wide gives 360 high, and the 240 left over
  // are halved into a top margin of 120. Stretched sizes are rounded instead: 915 × 2.625 =
  // 2401.875 becomes 2402.
  const layout = layoutOf(width, height, ratio, stretch);
  expect([layout.canvas.width, layout.canvas.height]).toEqual(canvas);
  expect([layout.box.left, layout.box.top, layout.box.width, layout.box.height]).toEqual(box);
});

test('a fitted canvas lies on whole pixels of the device, whatever the window', () => {
  for (const ratio of [1, 1.25, 1.5, 2.625]) {
    for (const width of [801, 1003, 1366]) {
      const { canvas, box } = layoutOf(width, 655, ratio, false);
      expect(box.width * ratio).toBeCloseTo(canvas.width, 6);
      // At 1366 × 655 and ratio 1 the canvas is 1091 wide; half of the remaining 275 would be
      // 137.5, so the margin is floored to 137.
      expect(box.left * ratio).toBeCloseTo(Math.round(box.left * ratio), 6);
    }
  }
});

test('the phone that asks to be turned is whole at every angle', async () => {
  const picture = readFileSync('src/shell/look/portrait.svg', 'utf8');
  for (const angle of [-90, -60, -30, 0]) {
    // The angle is written into the picture itself, in place of the class, because no style sheet
    // of the page applies here.
    const turned = picture.replace('class="turning"', `transform="rotate(${angle} 280 300)"`);
    const { data, info } = await sharp(Buffer.from(turned)).extractChannel('alpha').raw().toBuffer({ resolveWithObject: true });
    // With alpha as the only channel, a byte's index is its pixel's: in a picture 100 wide, 299 is
    // row 2, column 99.
    const isAtEdge = (_: number, pixel: number) =>
      [0, info.height - 1].includes(Math.floor(pixel / info.width)) || [0, info.width - 1].includes(pixel % info.width);
    expect(Math.max(...data.filter(isAtEdge)), `at ${angle}°`).toBe(0);
  }
});

const mac =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.4 Safari/605.1.15';

test.each([
  [
    'Windows, with a touch screen',
    'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 Chrome/125.0 Safari/537.36',
    10,
    false,
  ],
  ['Android', 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/125.0 Mobile Safari/537.36', 5, true],
  ['a large Android tablet', 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 Chrome/125.0 Safari/537.36', 5, true, 'Android'],
  ['iPhone', 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) AppleWebKit/605.1.15 Safari/604.1', 5, true],
  ['iPad that calls itself a Mac', mac, 5, true],
  ['Mac', mac, 0, false],
] as const)('knows a phone or tablet: %s', (_, userAgent, touchPoints, isMobile, platform?: string) => {
  // Both Mac cases share one user agent, so only the touch points tell them apart.
  expect(isPhoneOrTablet(userAgent, touchPoints, platform)).toBe(isMobile);
});
