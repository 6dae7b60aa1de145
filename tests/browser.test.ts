/**
 * What only a browser shows: the start, the sound's unlocking, turning the phone, leaving and coming back, and a walk through
 * all screens, which leaves a picture of each in .cache/screens.
 */
import type { HowlerGlobal } from 'howler';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, afterEach, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import type { Controller } from '../src/controller/game.ts';
import type { LevelNumber } from '../src/controller/levels.ts';
import { launchBrowser } from '../tools/browser.ts';

/**
 * The page's globals as the functions given to evaluate see them. Such a function runs in the
 * browser, not here, so it can use none of this file's variables: whatever it needs is handed over
 * as its argument.
 */
type GameWindow = typeof globalThis & { Howler: HowlerGlobal; game: Controller };

/** Every wait ends as soon as its condition holds; only a busy machine or a fault needs this long. */
const longWait = { timeout: 60_000 };
vi.setConfig({ testTimeout: 300_000 });

const outDir = '.cache/browser-test';
/**
 * Filled by the listeners that newPage sets on a page, and emptied by afterEach. A page opened
 * straight from the browser doesn't report here.
 */
const errors: string[] = [];
let server: PreviewServer;
let browser: Browser;
/**
 * Shared by the tests that open no page of their own, so their order counts: the first one loads
 * the game, and the later ones go on with whatever screen and window size they find.
 */
let page: Page;

/** How loud the game is right now, as its sound card would get it. */
const loudness = (listened = page) =>
  listened.evaluate(async () => {
    const { Howler } = globalThis as GameWindow;
    // The analyser is a side branch: it listens to the master gain but leads nowhere, so the
    // measurement adds nothing to what is heard.
    const meter = Howler.ctx.createAnalyser();
    Howler.masterGain.connect(meter);
    const samples = new Float32Array(meter.fftSize);
    let loudest = 0;
    // Twenty looks, 50 ms apart, cover about a second, so a short rest in the music isn't taken
    // for silence. A single look sees the last fftSize samples, by default 2048, which is about 46
    // ms at 44.1 kHz.
    for (let look = 0; look < 20; look++) {
      await new Promise((resolve) => setTimeout(resolve, 50));
      meter.getFloatTimeDomainData(samples);
      loudest = Math.max(loudest, ...samples.map(Math.abs));
    }
    // Takes off the meter alone. Without the argument the gain would lose its way to the
    // loudspeaker as well, and the game would stay silent.
    Howler.masterGain.disconnect(meter);
    return loudest;
  });

const isHeard = (listened = page) => expect.poll(() => loudness(listened), longWait).toBeGreaterThan(0.01);

/** The page goes to the background, or comes back. */
const hide = (hidden: boolean, tab = page) =>
  tab.evaluate((value) => {
    // The own property hides the document's built-in one. It has to be configurable, or the next
    // call with the other value would throw.
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

const url = (query = '') => `${server.resolvedUrls?.local[0]}${query}`;

async function newPage(options: BrowserContextOptions): Promise<Page> {
  const tab = await browser.newPage(options);
  tab.setDefaultTimeout(longWait.timeout);
  tab.on('pageerror', (error) => errors.push(String(error)));
  tab.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  return tab;
}

/** Somebody with a page of their own, who has a mouse or, on a phone, a finger. */
async function visitor(options: BrowserContextOptions) {
  const tab = await newPage(options);
  // Closes the page whether the test passes or fails. This works only while a test is running, so
  // a visitor can't be made in beforeAll.
  onTestFinished(() => tab.close());

  /** Where on the page the button's middle is, if it stands still and takes the pointer there. */
  const placeOf = (name: string) =>
    tab.evaluate(async (wanted) => {
      const button = (globalThis as GameWindow).game.find(wanted);
      let root = button?.parent;
      while (root?.parent) root = root.parent;
      if (!button || !root) return undefined;
      const before = button.toStage({ x: 0, y: 0 });
      // Two ticks lie between the two measurements; a button that has moved by more than one stage
      // unit meanwhile is still sliding, and a press aimed at it could miss.
      for (let tick = 0; tick < 2; tick++) {
        await new Promise<void>((resolve) => {
          const stop = root.onTick(() => {
            stop();
            resolve();
          });
        });
      }
      const { x, y } = button.toStage({ x: 0, y: 0 });
      if (Math.hypot(x - before.x, y - before.y) > 1 || root.pointed(x, y, 1)?.name !== wanted) return undefined;
      const box = (document.getElementById('canvas') as HTMLElement).getBoundingClientRect();
      // From stage units, 800 by 480, to page pixels: with a canvas 900 wide that begins at 50,
      // stage x 400 becomes 50 + 400 * 900 / 800 = 500.
      return { x: box.left + (x * box.width) / 800, y: box.top + (y * box.height) / 480 };
    }, name);
  // placeOf's undefined is turned into a throw, because waitFor tries again after a throw but
  // would accept undefined as an answer.
  const finds = (name: string) =>
    vi.waitFor(async () => (await placeOf(name)) ?? expect.unreachable(`${name} can't be pressed`), longWait);
  const onShow = () =>
    tab.evaluate(() => {
      // While there is a levelUp it wins over currentScreen. Both count only when the preloader is
      // hidden; until then the answer is 'loading', whatever the state says.
      const { levelUp, currentScreen } = (globalThis as GameWindow).game.state;
      return document.getElementById('preloader_rilou')?.hidden ? (levelUp ?? currentScreen)?.symbol.name : 'loading';
    });

  return {
    tab,
    finds,
    async opens(query = '') {
      await tab.goto(url(query), { waitUntil: 'commit' });
      await tab.waitForFunction(() => 'game' in globalThis);
    },
    async presses(name: string) {
      const { x, y } = await finds(name);
      await (options.hasTouch ? tab.touchscreen.tap(x, y) : tab.mouse.click(x, y));
    },
    sees: (screen: string) => expect.poll(onShow, longWait).toBe(screen),
    /** The screen is painted from edge to edge, in many colours. */
    async looksAt(name: string) {
      await expect.poll(async () => (await paint(tab)).holes, longWait).toBeLessThan(0.01);
      expect((await paint(tab)).colours, name).toBeGreaterThan(1000);
      await tab.screenshot({ path: `.cache/screens/${name}.png` });
    },
    /** The one step that isn't a press: other tests play the levels. */
    finishesLevel: (level: LevelNumber) =>
      tab.evaluate((finished) => {
        const { game } = globalThis as GameWindow;
        // The level claimed needn't be the one on show: the walk stays in Level1, passes 9, and
        // BtnNext then leads to YouWinScreen.
        game.state.currentLevel = finished;
        game.goTo('levelUp');
      }, level),
  };
}

/** How many colours the canvas shows, and what share of it is left blank. */
const paint = (tab: Page) =>
  tab.evaluate(() => {
    const canvas = document.getElementById('canvas') as HTMLCanvasElement;
    const { data } = (canvas.getContext('2d') as CanvasRenderingContext2D).getImageData(0, 0, canvas.width, canvas.height);
    // Reads the four bytes of a pixel as one number, so that equal colours are equal numbers and
    // an untouched, fully transparent pixel is 0. An empty canvas gives one colour and a share of
    // holes of 1.
    const pixels = new Uint32Array(data.buffer);
    return { colours: new Set(pixels).size, holes: pixels.filter((pixel) => pixel === 0).length / pixels.length };
  });

beforeAll(async () => {
  // a development build: its console has `game`
  await build({ mode: 'development', logLevel: 'warn', build: { outDir, minify: false } });
  // any free port: another checkout may be running its tests
  server = await preview({ build: { outDir }, preview: { port: 0 } });
  browser = await launchBrowser();
  page = await newPage({ viewport: { width: 1000, height: 480 } });
}, 600_000);

// splice(0) hands over the errors and empties the list in one go, so a failing test doesn't make
// the following ones fail too.
afterEach(() => expect(errors.splice(0)).toEqual([]));

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

test('the page shows how far it is, then the welcome screen', async () => {
  // Waiting for the whole page to load could let the percentage slip by unseen.
  await page.goto(url(), { waitUntil: 'commit' });
  await page.waitForFunction(() => /^\d+%$/.test(document.getElementById('progress_count')?.textContent ?? ''));
  await page.locator('#preloader_rilou').waitFor({ state: 'hidden' });
  expect(await page.title()).toBe('Baby Rilou Kivora');
  expect(await page.locator('#canvas').boundingBox()).toEqual({ x: 100, y: 0, width: 800, height: 480 });
  expect((await paint(page)).colours).toBeGreaterThan(1000);
});

test('before the first touch nothing sounds; it brings the music that should be playing', async () => {
  // whatever else a test asks of a page counts as a touch
  const untouched = await browser.newPage();
  const devTools = await untouched.context().newCDPSession(untouched);
  // Only a plain value comes back in result.value, so the expressions ask for a number or a
  // string, such as the length of a list and not the list.
  const ask = async (expression: string) => (await devTools.send('Runtime.evaluate', { expression })).result.value;
  await devTools.send('Page.navigate', { url: url() });
  await expect.poll(() => ask("performance.getEntriesByName('first screen').length"), longWait).toBe(1);
  expect(await ask('Howler.ctx.state')).toBe('suspended');
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 500, y: 20 }] });
  // A browser grants sound when a touch ends, not when it starts, so the lifting is what counts
  // here. isHeard runs evaluate, which counts as a touch itself, and so has to come after the
  // state was asked.
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(() => ask('Howler.ctx.state'), longWait).toBe('running');
  await isHeard(untouched);
  await untouched.close();
});

test('upright, the game waits in silence and shows how to turn', async () => {
  const hint = page.getByAltText('Play in landscape mode');
  await page.setViewportSize({ width: 400, height: 800 });
  await hint.waitFor();
  expect(await loudness()).toBeLessThan(0.001);
  await page.setViewportSize({ width: 800, height: 480 });
  await hint.waitFor({ state: 'hidden' });
  await isHeard();
});

test('back from elsewhere, a level waits for a tap, a menu goes on at once', async () => {
  const patch = page.getByText('Tap anywhere to start');
  await hide(true);
  expect(await loudness()).toBe(0);
  await hide(false);
  expect(await patch.isVisible()).toBe(false);
  await isHeard();
  await page.waitForFunction(() => 'game' in globalThis);
  await page.evaluate(() => (globalThis as GameWindow).game.goTo(1));
  await hide(true);
  await hide(false);
  await patch.waitFor();
  expect(await loudness()).toBeLessThan(0.001);
  await page.mouse.click(200, 200);
  await patch.waitFor({ state: 'hidden' });
  await isHeard();
});

test('who leaves while a level is still loading comes back to the pause patch, and a tap goes on', async () => {
  const parent = await visitor({ viewport: { width: 800, height: 480 } });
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
  await hide(true, parent.tab);
  // The pack is let go while the page is in the background, so the level can become ready with
  // nobody there; the patch has to be waiting on the return.
  letThrough();
  await hide(false, parent.tab);
  await parent.tab.locator('#blackpatch').click();
  await parent.sees('Level1');
  expect(await parent.tab.locator('#blackpatch').isVisible()).toBe(false);
});

test('a walk through all screens, by clicks', async () => {
  const { tab, opens, presses, finds, sees, looksAt, finishesLevel } = await visitor({ viewport: { width: 1000, height: 540 } });
  const volume = () => tab.evaluate(() => (globalThis as GameWindow).Howler.volume());
  await opens();
  await finds('BtnPlay');
  await looksAt('1-welcome');
  await presses('BtnSetting');
  await presses('BtnSound');
  await expect.poll(volume, longWait).toBe(0.0001);
  await looksAt('2-settings');
  await presses('BtnInstruction');
  await sees('InstructionScreen');
  // sees is content as soon as the screen is current; finds also waits until the button stands
  // still, so the picture isn't taken in the middle of a change.
  await finds('BtnBack');
  await looksAt('3-how-to-play');
  await presses('BtnBack');
  await presses('BtnSetting');
  expect(await volume()).toBe(0.0001);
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

test('in a phone app the stage fills the screen, and a reward video silences the game and opens Next', async () => {
  const viewport = { width: 844, height: 390 };
  const { tab, opens, presses, finds, sees, finishesLevel } = await visitor({ viewport, hasTouch: true, userAgent: 'Android' });
  const lock = () => tab.evaluate(() => (globalThis as GameWindow).game.state.levelUp?.child('mc').child('lockMC').currentLabel);
  const card = tab.getByText('An ad (rewardvideo)');
  await opens('?phone');
  await presses('BtnPlay');
  expect(await tab.locator('#canvas').boundingBox()).toEqual({ x: 0, y: 0, ...viewport });
  await presses('BtnStart');
  await sees('Level1');
  await finishesLevel(9);
  await finds('BtnNext');
  expect(await lock()).toBe('lock');
  // until the video is loaded, a press brings only a notice
  await vi.waitFor(async () => {
    // A press brings either the notice or the card. Once the card is up it may cover the button,
    // and presses would wait for it in vain, so look before pressing.
    if (!(await card.isVisible())) await presses('BtnNext');
    expect(await card.isVisible()).toBe(true);
  }, longWait);
  expect(await lock()).toBe('unlock');
  expect(await loudness(tab)).toBe(0);
  await tab.getByRole('button', { name: 'Close' }).tap();
  await isHeard(tab);
  await presses('BtnNext');
  await sees('YouWinScreen');
});
