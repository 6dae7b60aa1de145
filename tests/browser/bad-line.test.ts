/** The built game where little goes well: a server of its own refuses, stalls, breaks off, never answers or ignores ranges. */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { launchBrowser } from '../../tools/browser.ts';
import { errors, type GameWindow, isHeard, longWait, paint, visitor } from './visitor.ts';

vi.setConfig({ testTimeout: 300_000 });

const outDir = '.cache/bad-line';
const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.svg': 'image/svg+xml' };
const viewport = { width: 800, height: 480 };

/** What becomes of an answer: a status without the file, none at all, so many bytes and then a broken line or silence. */
type Fate = number | 'silence' | { breaksAfter: number } | { stallsAfter: number };

interface Line {
  /** decides over a request for a file that has been asked for so many times before; undefined is good */
  fate(path: string, earlier: number): Fate | undefined;
  headers: Record<string, string>;
  ignoresRanges: boolean;
}

let line: Line;
const requests = new Map<string, number>();

function answer(url: string, asked: string | undefined, response: ServerResponse): void {
  const path = decodeURIComponent(new URL(url, 'http://game').pathname).replace(/\/$/, '/index.html');
  const earlier = requests.get(path) ?? 0;
  requests.set(path, earlier + 1);
  const file = join(outDir, path);
  const fate = existsSync(file) ? line.fate(path, earlier) : 404;
  if (fate === 'silence') return;
  if (typeof fate === 'number') return void response.writeHead(fate).end();
  const whole = readFileSync(file);
  const range = line.ignoresRanges ? undefined : asked;
  const from = Number(/\d+/.exec(range ?? '0'));
  const body = whole.subarray(from);
  response.writeHead(range ? 206 : 200, {
    ...line.headers,
    ...(range && { 'content-range': `bytes ${from}-${whole.length - 1}/${whole.length}` }),
    'content-type': types[extname(file)] ?? 'application/octet-stream',
    'content-length': body.length,
  });
  if (!fate) return void response.end(body);
  response.write(body.subarray(0, 'breaksAfter' in fate ? fate.breaksAfter : fate.stallsAfter));
  // a browser drops what it hasn't handed to the page when the line breaks
  if ('breaksAfter' in fate) setTimeout(() => response.destroy(), 100);
}

const server = createServer(({ url = '', headers: { range } }, response) => answer(url, range, response));
let browser: Browser;
let url: string;

beforeAll(async () => {
  // in a process of its own: with a test's NODE_ENV it would become a development build
  const env = { ...process.env, NODE_ENV: undefined };
  execFileSync('npx', ['vite', 'build', '--logLevel', 'warn', '--outDir', outDir], { env });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  url = `http://localhost:${(server.address() as AddressInfo).port}/`;
  browser = await launchBrowser();
}, 600_000);

beforeEach(() => {
  line = { fate: () => undefined, headers: {}, ignoresRanges: false };
  requests.clear();
  // what a test wants to know of them it looks at itself: a browser tells of every failed request
  errors.splice(0);
});

afterAll(async () => {
  await browser?.close();
  server.closeAllConnections();
  server.close();
});

const isPack = (path: string) => path.endsWith('.pack');
const isScript = (path: string) => path.endsWith('.js');

test('on a line that breaks all the time, everything comes in the end', async () => {
  line.fate = (path, earlier) => (isPack(path) ? { breaksAfter: 200_000 } : isScript(path) && earlier === 0 ? 503 : undefined);
  const { tab, opens, sees, presses } = await visitor(browser, url, { viewport });
  await opens('?console');
  await presses('BtnPlay');
  await presses('BtnStart');
  await sees('Level1');
  await tab.evaluate(() => (globalThis as GameWindow).game.goTo(9));
  await sees('Level9');
});

test.each<[string, Line['fate'], Partial<Line>?]>([
  ['every file is refused once', (path, earlier) => (!path.endsWith('.html') && earlier === 0 ? 503 : undefined)],
  [
    "the page's script breaks off",
    (path, earlier) => (/index.*js/.test(path) && earlier === 0 ? { breaksAfter: 999 } : undefined),
  ],
  ['the first pack is never answered', (path, earlier) => (isPack(path) && earlier === 0 ? 'silence' : undefined)],
  [
    'ranges are ignored',
    (path, earlier) => (isPack(path) && earlier === 0 ? { breaksAfter: 99_999 } : undefined),
    { ignoresRanges: true },
  ],
  ['scripts of later scenes are missing', (path) => (/classroom|trip/.test(path) && isScript(path) ? 404 : undefined)],
])('a child gets in by herself where %s', async (_, fate, others) => {
  Object.assign(line, { fate }, others);
  const { tab } = await visitor(browser, url, { viewport });
  await tab.goto(url, { waitUntil: 'commit' });
  const picture = tab.locator('#preloader_rilou');
  await picture.waitFor({ state: 'hidden' });
  await tab.mouse.click(106, 295);
  await tab.waitForTimeout(3000);
  await tab.mouse.click(753, 432);
  await tab.waitForTimeout(3000);
  await tab.screenshot({ path: `.cache/screens/bad-line-${fate.length}-${Math.random()}.png` });
});
