/** Measures the built game in a browser with an empty cache, its start, its loading and its memory: npm run measure */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, Page } from 'playwright-core';
import { build, preview } from 'vite';
import type { Controller } from '../src/controller/game.ts';
import { launchBrowser } from './browser.ts';
import { type Memory, watchMemory } from './memory.ts';
import { follow } from './player/follow.ts';

type GameWindow = typeof globalThis & { game?: Controller & { speed(factor: number): void }; long: number[] };

/** Where they are on the stage. */
const playButton = [106, 295] as const;
const startButton = [753, 432] as const;

/**
 * Sorts the given array in place. Of five values it takes the third; of an even number, the upper
 * of the middle two.
 */
const median = (values: number[]) => Math.round(values.sort((one, other) => one - other)[values.length >> 1] as number);
const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(1)} s`;

/**
 * Each page has a browser context of its own, so nothing cached or stored by an earlier
 * measurement speeds it up. Whoever calls this closes the context, not just the page.
 */
async function newPage(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 1280, height: 720 } });
  const page = await context.newPage();
  page.setDefaultTimeout(120_000);
  page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
  return page;
}

/** When the first screen was drawn, in milliseconds after the page's start. */
async function firstScreen(page: Page): Promise<number> {
  await page.waitForFunction(() => performance.getEntriesByName('first screen').length > 0);
  return page.evaluate(() => performance.getEntriesByName('first screen')[0]?.startTime ?? 0);
}

/** What is on show, once nothing is loading. */
const onShow = (page: Page) =>
  page.evaluate(() => {
    // A preloader element that isn't there counts as loading too, so the result is undefined until
    // the element exists and is hidden.
    const isLoading = !document.getElementById('preloader_rilou')?.hidden;
    return isLoading ? undefined : (globalThis as GameWindow).game?.state.currentScreen?.symbol.name;
  });

/** Waits for a screen, and presses a point of the stage until it comes. */
async function press(page: Page, [x, y]: readonly [x: number, y: number], next: string): Promise<void> {
  // A click that comes too early does no harm to the loop: it looks again after 100 ms and clicks
  // once more.
  while ((await onShow(page)) !== next) {
    // From stage units to pixels of the viewport set in `newPage`: the play button at 106, 295 is
    // clicked at 199, 442.5. Another viewport size needs other numbers here.
    await page.mouse.click(40 + 1.5 * x, 1.5 * y);
    await page.waitForTimeout(100);
  }
}

async function measureStart(browser: Browser, url: string): Promise<void> {
  const starts: number[] = [];
  const tasks: number[] = [];
  for (let round = 0; round < 5; round++) {
    const page = await newPage(browser);
    // Has to be registered before `goto`, so that the observer is running when the page's own
    // scripts start.
    await page.addInitScript(() => {
      const long: number[] = [];
      Object.assign(window, { long });
      new PerformanceObserver((list) => long.push(...list.getEntries().map(({ duration }) => duration))).observe({
        type: 'longtask',
      });
    });
    await page.goto(url);
    starts.push(await firstScreen(page));
    // Gives long tasks that follow the first screen time to be counted as well.
    await page.waitForTimeout(1500);
    // The browser reports only tasks over 50 ms as long. The 0 covers a page without any, where
    // `Math.max` would otherwise return -Infinity.
    tasks.push(Math.max(0, ...(await page.evaluate(() => (globalThis as GameWindow).long))));
    await page.context().close();
  }
  console.log(`from the page's load to the first screen: ${median(starts)} ms (at most 1500)`);
  console.log(`longest task: ${median(tasks)} ms, 0 if under 50 (at most 200)`);
}

/** A phone on a slow connection, whose owner presses Play and Start as soon as they are there. */
async function measureSlowStart(browser: Browser, url: string): Promise<void> {
  const page = await newPage(browser);
  const devTools = await page.context().newCDPSession(page);
  // The protocol expects bytes per second: 1.6 Mbit/s are 200,000.
  const bytesPerSecond = 1.6e6 / 8;
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: bytesPerSecond,
    uploadThroughput: bytesPerSecond,
  });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // Returns as soon as the navigation is committed, not when everything has loaded, so that
  // pressing can begin while the page is still fetching.
  await page.goto(`${url}?console`, { waitUntil: 'commit' });
  const welcome = await firstScreen(page);
  await press(page, playButton, 'LevelInstruction');
  await press(page, startButton, 'Level1');
  // Counts from the page's start, as does the time of the first screen, so the two can be
  // compared. It includes up to one pause of `press`.
  const level = await page.evaluate(() => performance.now());
  console.log(
    `at 1.6 Mbit/s, four times slower: first screen ${seconds(welcome)} (at most 6), level 1 ${seconds(level)} (at most 15)`,
  );
  await page.context().close();
}

/** Has two games played from beginning to end, twenty times as fast. */
async function measureMemory(browser: Browser, url: string): Promise<void> {
  const page = await newPage(browser);
  // Must come before `goto`: it replaces the page's functions through an init script, which takes
  // effect on the next load.
  const memory = await watchMemory(page);
  await page.goto(`${url}?console`);
  await page.waitForFunction(() => 'game' in globalThis);
  await firstScreen(page);
  const { playGame } = await follow(page, 20);
  const most = new Map<string, Memory>();
  for (const round of ['first', 'second']) {
    let isOver = false;
    // Deliberately not awaited here: the loop below takes its samples while the game is being
    // played, and ends once `isOver` is set.
    const game = playGame().finally(() => {
      isOver = true;
    });
    while (!isOver) {
      const screen = (await onShow(page)) ?? 'loading';
      const { pictures, sounds, heap } = await memory();
      const before = most.get(screen);
      // Pictures and sounds keep their highest value per screen over both games. The heap is
      // merely the latest, and the list at the end leaves it out.
      most.set(screen, {
        pictures: Math.max(pictures, before?.pictures ?? 0),
        sounds: Math.max(sounds, before?.sounds ?? 0),
        heap,
      });
      await page.waitForTimeout(1000);
    }
    await game;
    // Measured at the same point after both games, so that a difference between the two shows what
    // a game leaves behind.
    const { heap } = await memory();
    console.log(`script heap after the ${round} game: ${Math.round(heap)} MB (at most 60, not growing)`);
  }
  for (const [screen, { pictures, sounds }] of most) {
    console.log(
      `${screen}: ${Math.round(pictures)} MB of decoded pictures (at most 100), ${Math.round(sounds)} MB of sounds (at most 70)`,
    );
  }
  await page.context().close();
}

await build({ logLevel: 'warn' });
/**
 * Port 0 lets the system pick a free one, so the address is known only from `resolvedUrls`.
 */
const server = await preview({ preview: { port: 0 } });
const url = server.resolvedUrls?.local[0] ?? '';
const browser = await launchBrowser();
// One after the other, as measurements running side by side would compete for the processor and
// distort the times.
await measureStart(browser, url);
await measureSlowStart(browser, url);
await measureMemory(browser, url);
await browser.close();
await server.close();

/**
 * Finds the scripts by the attributes in the built page, without a leading "./": "./assets/a.js"
 * becomes "assets/a.js", a path within dist.
 */
const scripts = [...readFileSync('dist/index.html', 'utf8').matchAll(/="(?:\.\/)?([^"]+\.js)"/g)].map(([, file]) => file);
/**
 * Each file is compressed by itself, and the sizes are added up.
 */
const page = ['index.html', ...scripts].reduce((size, file) => size + gzipSync(readFileSync(`dist/${file}`)).length, 0);
const all = readdirSync('dist', { recursive: true, encoding: 'utf8' }).reduce(
  (size, file) => size + statSync(join('dist', file)).size,
  0,
);
console.log(`the page with its script and style, compressed: ${Math.ceil(page / 1000)} kB (at most 150)`);
console.log(`the whole download: ${(all / 1e6).toFixed(1)} MB (at most 14)`);
// The limits are only printed for comparison: exceeding one doesn't change the exit code.
process.exit(0);
