/**
 * What only a browser shows: the start, the sound's unlocking, turning the phone, leaving and coming back, and a walk through
 * all screens, which leaves a picture of each in .cache/screens.
 */
import type { Browser, Page } from 'playwright-core';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { launchBrowser } from '../../tools/browser.ts';
import {
  errors,
  freezeSound,
  type GameWindow,
  growEar,
  hide,
  isHeard,
  isSilent,
  longWait,
  newPage,
  paint,
  visitor,
} from './visitor.ts';

vi.setConfig({ testTimeout: 300_000 });

/**
 * The build writes into this folder and the preview server serves from it, so both calls in
 * beforeAll have to name the same one.
 */
const outDir = '.cache/browser-test';
let server: PreviewServer;
let browser: Browser;
/**
 * Several tests share this page and go on from where the one before left it: the first loads the
 * game, later ones resize, hide and click it without loading it again. Moving one of them, or
 * leaving the window at another size, changes what the next one starts with.
 */
let page: Page;

const url = () => server.resolvedUrls?.local[0] ?? '';

beforeAll(async () => {
  // a development build: its console has `game`
  await build({ mode: 'development', logLevel: 'warn', build: { outDir, minify: false } });
  // any free port: another checkout may be running its tests
  server = await preview({ build: { outDir }, preview: { port: 0 } });
  browser = await launchBrowser();
  page = await newPage(browser, { viewport: { width: 1000, height: 480 } });
}, 600_000);

// Taking the errors out with splice empties the shared list, so an error fails the test during
// which it was noted and not the following ones as well.
afterEach(() => expect(errors.splice(0)).toEqual([]));

afterAll(async () => {
  // If beforeAll fails halfway, the browser or the server was never set; the optional calls keep
  // that first failure from being joined by a second one here.
  await browser?.close();
  await server?.close();
});

test('the page shows how far it is, then the welcome screen', async () => {
  // Waiting for "commit" returns as soon as the page begins to arrive. By the load event the
  // percentage could be gone already, and the next line would wait for it in vain.
  await page.goto(url(), { waitUntil: 'commit' });
  await page.waitForFunction(() => /^\d+%$/.test(document.getElementById('progress_count')?.textContent ?? ''));
  await page.locator('#preloader_rilou').waitFor({ state: 'hidden' });
  expect(await page.title()).toBe('Baby Rilou Kivora');
  // The stage is 800 by 480. In a window of 1000 by 480 the height allows no enlargement, and the
  // 200 pixels left over are split into 100 on each side.
  expect(await page.locator('#canvas').boundingBox()).toEqual({ x: 100, y: 0, width: 800, height: 480 });
  expect((await paint(page)).colours).toBeGreaterThan(1000);
});

test('before the first touch nothing sounds; it brings the music that should be playing', async () => {
  // whatever else a test asks of a page counts as a touch
  const untouched = await browser.newPage();
  await growEar(untouched);
  const devTools = await untouched.context().newCDPSession(untouched);
  // Playwright's own evaluate runs as if the user had asked for it, which would unlock the sound.
  // The bare protocol call doesn't, unless told to.
  const ask = async (expression: string) => (await devTools.send('Runtime.evaluate', { expression })).result.value;
  await devTools.send('Page.navigate', { url: url() });
  await expect.poll(() => ask("performance.getEntriesByName('first screen').length"), longWait).toBe(1);
  await expect.poll(() => ask('globalThis.ear?.context.state'), longWait).toBe('suspended');
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 500, y: 20 }] });
  // Chromium counts a touch as a user's gesture when the finger lifts, so the touchStart alone
  // would leave the sound suspended.
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(() => ask('ear.context.state'), longWait).toBe('running');
  await isHeard(untouched);
  await untouched.close();
});

test('an old browser is told that it is too old, and nothing begins', async () => {
  const old = await newPage(browser, {});
  // Init scripts run before the page's own, so the page finds a browser without Object.hasOwn from
  // its first line on.
  await old.addInitScript(() => Reflect.deleteProperty(Object, 'hasOwn'));
  await old.goto(url());
  await old.getByText('This browser is too old').waitFor();
  expect(await old.evaluate(() => 'game' in globalThis)).toBe(false);
  await old.close();
});

test('a screen with three device pixels a point gets them all', async () => {
  const { tab } = await visitor(browser, url(), { viewport: { width: 400, height: 240 }, deviceScaleFactor: 3 });
  await tab.goto(url(), { waitUntil: 'commit' });
  // The canvas has two sizes: 400 points at 3 device pixels each need 1200 pixels in its bitmap,
  // while its size in the layout stays 400.
  await tab.waitForFunction(() => {
    const canvas = document.getElementById('canvas') as HTMLCanvasElement | null;
    return canvas?.width === 1200 && canvas.clientWidth === 400;
  });
});

test('in an iframe that is hidden for a while, the game fails nowhere and is seen again', async () => {
  const display = (value: string) => page.evaluate((to) => document.documentElement.style.setProperty('display', to), value);
  const canvasIsEmpty = (empty: boolean) =>
    page.waitForFunction((wanted) => ((document.getElementById('canvas') as HTMLCanvasElement).width === 0) === wanted, empty);
  await display('none');
  await canvasIsEmpty(true);
  // The game gets some time to run with a canvas of no width. An error that this causes is then
  // noted before the check after the test.
  await page.waitForTimeout(200);
  await display('');
  await canvasIsEmpty(false);
  await expect.poll(async () => (await paint(page)).holes, longWait).toBe(0);
});

test('upright, the game waits in silence and shows how to turn, also if it was turned while nobody looked', async () => {
  const hint = page.getByAltText('Play in landscape mode');
  await page.mouse.click(500, 20);
  await isHeard(page);
  // The turn happens while the page counts as hidden. The hint has to appear even so, and being
  // visible again must not bring the sound back while the window is still upright.
  await hide(page, true);
  await page.setViewportSize({ width: 400, height: 800 });
  await hint.waitFor();
  await hide(page, false);
  await isSilent(page);
  // a square window is landscape
  await page.setViewportSize({ width: 480, height: 480 });
  await hint.waitFor({ state: 'hidden' });
  // Besides bringing the sound back, this leaves the shared page at 800 by 480, the size at which
  // the next test starts.
  await page.setViewportSize({ width: 800, height: 480 });
  await isHeard(page);
});

test('back from elsewhere, a level waits for a tap, a menu goes on at once', async () => {
  const patch = page.getByText('Tap anywhere to start');
  await hide(page, true);
  await page.waitForFunction(() => (globalThis as GameWindow).ear?.context.state === 'suspended');
  await hide(page, false);
  // This looks once and doesn't wait, and no click follows, so the music has to come back without
  // one.
  expect(await patch.isVisible()).toBe(false);
  await isHeard(page);
  await page.waitForFunction(() => 'game' in globalThis);
  await page.evaluate(() => (globalThis as GameWindow).game.goTo(1));
  await hide(page, true);
  await hide(page, false);
  await patch.waitFor();
  await isSilent(page);
  // a phone that slept may have lost what was painted
  await page.evaluate(() => {
    const canvas = document.getElementById('canvas') as HTMLCanvasElement;
    // Resetting the context wipes the bitmap, and the event then tells the game what a browser
    // would tell it. The level is paused at this point, so the picture has to come back without
    // the game going on.
    canvas.getContext('2d')?.reset();
    canvas.dispatchEvent(new Event('contextrestored'));
  });
  expect((await paint(page)).holes).toBeLessThan(0.01);
  // turned upright meanwhile, it shows how to turn, and nothing lies over that
  await page.setViewportSize({ width: 400, height: 800 });
  const hint = page.getByAltText('Play in landscape mode');
  // Playwright clicks only if the element itself would receive the click at that point, so this
  // fails if the pause patch lies over the hint.
  await hint.click();
  await page.setViewportSize({ width: 800, height: 480 });
  await hint.waitFor({ state: 'hidden' });
  await page.mouse.click(200, 200);
  await patch.waitFor({ state: 'hidden' });
  await isHeard(page);
});

test.each(['running', 'interrupted'] as const)(
  'an audio device that is stuck, and says it is %s, restarts by itself',
  async (state) => {
    await freezeSound(page, state);
    await isHeard(page);
  },
);

test('who leaves while a level is still loading comes back to the pause patch, and a tap goes on', async () => {
  const parent = await visitor(browser, url(), { viewport: { width: 800, height: 480 } });
  // The promise's executor runs at once and puts the real resolver here. The empty function
  // satisfies TypeScript, which doesn't see that assignment.
  let letThrough = () => {};
  const held = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await parent.tab.route('**/packs/home-*', (route) => held.then(() => route.continue()));
  await parent.opens();
  await parent.presses('BtnPlay');
  await parent.presses('BtnStart');
  await parent.tab.waitForFunction(() => (globalThis as GameWindow).game.state.currentStep !== undefined);
  await parent.sees('loading');
  await hide(parent.tab, true);
  // The pack is let through between leaving and coming back, so the level can finish loading while
  // nobody looks, and must still wait for the tap.
  letThrough();
  await hide(parent.tab, false);
  await parent.tab.locator('#blackpatch').click();
  await parent.sees('Level1');
  expect(await parent.tab.locator('#blackpatch').isVisible()).toBe(false);
});

test('a walk through all screens, by clicks', async () => {
  const { tab, opens, presses, finds, sees, looksAt, finishesLevel } = await visitor(browser, url(), {
    viewport: { width: 1000, height: 540 },
  });
  await opens();
  await finds('BtnPlay');
  await looksAt('1-welcome');
  await presses('BtnSetting');
  await presses('BtnSound');
  await isSilent(tab);
  await looksAt('2-settings');
  await presses('BtnInstruction');
  await sees('InstructionScreen');
  await finds('BtnBack');
  await looksAt('3-how-to-play');
  await presses('BtnBack');
  await presses('BtnSetting');
  // The sound was switched off before the visit to the instructions, so this shows that the choice
  // outlasts a change of screen.
  await isSilent(tab);
  await presses('BtnSound');
  await isHeard(tab);
  await presses('BtnCredit');
  await sees('CreditScreen');
  await finds('BtnBack');
  await looksAt('4-credits');
  await presses('BtnBack');
  await presses('BtnPlay');
  await sees('LevelInstruction');
  await finds('BtnStart');
  await looksAt('5-before-level');
  await presses('BtnStart');
  await sees('Level1');
  await finds('BtnZTQ');
  await looksAt('6-level');
  await finishesLevel(1);
  await finds('BtnReplay');
  await looksAt('7-level-up');
  await presses('BtnReplay');
  await sees('Level1');
  await finishesLevel(1);
  await presses('BtnHome');
  await presses('BtnPlay');
  await presses('BtnStart');
  await sees('Level1');
  // Level 1 is on the screen, but level 9 is finished, which spares the walk the levels between:
  // Next leads from there to the win screen.
  await finishesLevel(9);
  // no ads in a browser, so no padlock
  await presses('BtnNext');
  await sees('YouWinScreen');
  await finds('BtnPlayAgain');
  await looksAt('8-win');
  await presses('BtnPlayAgain');
  await sees('Welcome');
  await isHeard(tab);
});
