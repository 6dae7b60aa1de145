/** Measures the built game's start in a browser with an empty cache: npm run measure */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build, preview } from 'vite';
import { launchBrowser } from './browser.ts';

const rounds = 5;

await build();
const server = await preview({ preview: { port: 0 } });
const browser = await launchBrowser();
const starts: number[] = [];
const tasks: number[] = [];
for (let round = 0; round < rounds; round++) {
  const context = await browser.newContext({ viewport: { width: 1280, height: 720 } });
  const page = await context.newPage();
  page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
  await page.addInitScript(() => {
    const long: number[] = [];
    Object.assign(window, { long });
    new PerformanceObserver((list) => long.push(...list.getEntries().map(({ duration }) => duration))).observe({
      type: 'longtask',
    });
  });
  await page.goto(server.resolvedUrls?.local[0] ?? '');
  await page.waitForFunction(() => performance.getEntriesByName('first screen').length > 0);
  await page.waitForTimeout(1500);
  const measured = await page.evaluate(() => ({
    start: performance.getEntriesByName('first screen')[0]?.startTime ?? 0,
    long: (window as unknown as { long: number[] }).long,
  }));
  starts.push(measured.start);
  tasks.push(Math.max(0, ...measured.long));
  await context.close();
}
await browser.close();
await server.close();

const files = [...readFileSync('dist/index.html', 'utf8').matchAll(/="\.\/([^"]+\.(?:js|css))"/g)];
const page = files.reduce((size, [, file]) => size + gzipSync(readFileSync(`dist/${file}`)).length, 0);
const median = (values: number[]) => Math.round(values.sort((one, other) => one - other)[values.length >> 1] as number);
console.log(`from the page's load to the first screen: ${median(starts)} ms (at most 2500)`);
console.log(`longest task: ${median(tasks)} ms, 0 if under 50 (at most 200)`);
console.log(`script and style of the page, compressed: ${Math.ceil(page / 1000)} kB (at most 150)`);
process.exit(0);
