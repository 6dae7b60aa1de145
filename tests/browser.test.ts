/** What only a browser shows: the start, the sound's unlocking, turning the phone, leaving and coming back. */
import type { HowlerGlobal } from 'howler';
import type { Browser, Page } from 'playwright-core';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { launchBrowser } from '../tools/browser.ts';

type GameWindow = typeof globalThis & { Howler: HowlerGlobal; game: { goTo(level: number): void } };

const outDir = '.cache/browser-test';
const errors: string[] = [];
let server: PreviewServer;
let browser: Browser;
let page: Page;

/** How loud the game is right now, as its sound card would get it. */
const loudness = (listened = page) =>
  listened.evaluate(async () => {
    const { Howler } = globalThis as GameWindow;
    const meter = Howler.ctx.createAnalyser();
    Howler.masterGain.connect(meter);
    const samples = new Float32Array(meter.fftSize);
    let loudest = 0;
    for (let look = 0; look < 20; look++) {
      await new Promise((resolve) => setTimeout(resolve, 50));
      meter.getFloatTimeDomainData(samples);
      loudest = Math.max(loudest, ...samples.map(Math.abs));
    }
    Howler.masterGain.disconnect(meter);
    return loudest;
  });

/** The page goes to the background, or comes back. */
const hide = (hidden: boolean) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

beforeAll(async () => {
  // a development build: its console has `game`
  await build({ mode: 'development', logLevel: 'warn', build: { outDir, minify: false } });
  server = await preview({ build: { outDir }, preview: { port: 4191 } });
  browser = await launchBrowser();
  page = await browser.newPage({ viewport: { width: 1000, height: 480 } });
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
}, 300_000);

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

test('the page shows how far it is, then the welcome screen', async () => {
  await page.goto(server.resolvedUrls?.local[0] ?? '', { waitUntil: 'commit' });
  await page.waitForFunction(() => /^\d+%$/.test(document.getElementById('progress_count')?.textContent ?? ''));
  await page.locator('#preloader_rilou').waitFor({ state: 'hidden' });
  expect(await page.title()).toBe('Baby Rilou Kivora');
  expect(await page.locator('#canvas').boundingBox()).toEqual({ x: 100, y: 0, width: 800, height: 480 });
  const colours = await page.evaluate(() => {
    const pixels = (document.getElementById('canvas') as HTMLCanvasElement).getContext('2d')?.getImageData(0, 0, 800, 480);
    return new Set(new Uint32Array(pixels?.data.buffer ?? new ArrayBuffer(0))).size;
  });
  expect(colours).toBeGreaterThan(1000);
  expect(errors).toEqual([]);
}, 30_000);

test('before the first touch nothing sounds; it brings the music that should be playing', async () => {
  // whatever else a test asks of a page counts as a touch
  const untouched = await browser.newPage();
  const asker = await untouched.context().newCDPSession(untouched);
  const ask = async (expression: string) => (await asker.send('Runtime.evaluate', { expression })).result.value;
  await asker.send('Page.navigate', { url: server.resolvedUrls?.local[0] ?? '' });
  await expect.poll(() => ask("performance.getEntriesByName('first screen').length"), { timeout: 20_000 }).toBe(1);
  expect(await ask('Howler.ctx.state')).toBe('suspended');
  await asker.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 500, y: 20 }] });
  await asker.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(() => ask('Howler.ctx.state')).toBe('running');
  expect(await loudness(untouched)).toBeGreaterThan(0.01);
  await untouched.close();
}, 30_000);

test('upright, the game waits in silence and shows how to turn', async () => {
  const hint = page.getByAltText('Play in landscape mode');
  await page.setViewportSize({ width: 400, height: 800 });
  await hint.waitFor();
  expect(await loudness()).toBeLessThan(0.001);
  await page.setViewportSize({ width: 800, height: 480 });
  await hint.waitFor({ state: 'hidden' });
  expect(await loudness()).toBeGreaterThan(0.01);
});

test('back from elsewhere, a level waits for a tap, a menu goes on at once', async () => {
  const patch = page.getByText('Tap anywhere to start');
  await hide(true);
  expect(await loudness()).toBe(0);
  await hide(false);
  expect(await patch.isVisible()).toBe(false);
  expect(await loudness()).toBeGreaterThan(0.01);
  await page.evaluate(() => (globalThis as GameWindow).game.goTo(1));
  await hide(true);
  await hide(false);
  await patch.waitFor();
  expect(await loudness()).toBeLessThan(0.001);
  await page.mouse.click(200, 200);
  await patch.waitFor({ state: 'hidden' });
  expect(await loudness()).toBeGreaterThan(0.01);
}, 15_000);
