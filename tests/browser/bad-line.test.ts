/** The built game where little goes well: a server of its own refuses, stalls, breaks off, never answers or ignores ranges. */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import type { Browser, Locator, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { launchBrowser } from '../../tools/browser.ts';
import { errors, type GameWindow, handOn, visitor } from './visitor.ts';

vi.setConfig({ testTimeout: 300_000 });

const outDir = '.cache/bad-line';
/**
 * A browser refuses a module script that doesn't come as JavaScript, so that type has to be right.
 * Files with other endings, packs among them, go out as plain bytes.
 */
const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.svg': 'image/svg+xml' };
const viewport = { width: 800, height: 480 };

/** What becomes of an answer: a status without the file, none at all, so many bytes and then a broken line or silence. */
type Fate = number | 'silence' | { breaksAfter: number } | { stallsAfter: number };

/** Decides over a request for a file that has been asked for so many times before; undefined is good. */
type Line = (path: string, earlier: number) => Fate | undefined;

/** The one that the README promises the game runs under. */
const [, policy] = /Content-Security-Policy: (.+)/.exec(readFileSync('README.md', 'utf8')) as RegExpExecArray;

/**
 * Set by each test before its page asks for anything, and replaced halfway where the line is to
 * get better. Unlike ignoresRanges it isn't reset between tests.
 */
let line: Line;
let ignoresRanges: boolean;
const requests = new Map<string, number>();

function answer(url: string, asked: string | undefined, response: ServerResponse): void {
  const path = decodeURIComponent(new URL(url, 'http://game').pathname).replace(/\/$/, '/index.html');
  const earlier = requests.get(path) ?? 0;
  // Counted before the fate is known, so refused and unanswered requests count as well, and
  // earlier is 0 the first time.
  requests.set(path, earlier + 1);
  const file = join(outDir, path);
  const fate = existsSync(file) ? line(path, earlier) : 404;
  // The connection stays open and keeps hanging until the page gives up or afterAll cuts it.
  if (fate === 'silence') return;
  if (typeof fate === 'number') return void response.writeHead(fate).end();
  const whole = readFileSync(file);
  const range = ignoresRanges ? undefined : asked;
  // Takes the first number of the header and sends from there to the end: 'bytes=200000-' gives
  // 200000, and of a file of 500,000 bytes come 'bytes 200000-499999/500000'. Without a range it
  // is 0, the whole file.
  const from = Number(/\d+/.exec(range ?? '0'));
  const body = whole.subarray(from);
  response.writeHead(range ? 206 : 200, {
    'content-security-policy': policy,
    ...(range && { 'content-range': `bytes ${from}-${whole.length - 1}/${whole.length}` }),
    'content-type': types[extname(file)] ?? 'application/octet-stream',
    'content-length': body.length,
  });
  if (!fate) return void response.end(body);
  // content-length has promised the whole rest, so the page can tell that bytes are missing. The
  // limit counts from where the range begins: a page that asks for the remainder gets further with
  // each request. A shorter file goes out complete.
  response.write(body.subarray(0, 'breaksAfter' in fate ? fate.breaksAfter : fate.stallsAfter));
  // a browser drops what it hasn't handed to the page when the line breaks
  if ('breaksAfter' in fate) setTimeout(() => response.destroy(), 100);
}

const server = createServer(({ url = '', headers: { range } }, response) => answer(url, range, response));
let browser: Browser;
let url: string;

beforeAll(async () => {
  // in a process of its own: with a test's NODE_ENV it would become a development build; other tests build at the same time
  const env = { ...process.env, NODE_ENV: undefined };
  execFileSync('npx', ['vite', 'build', '--logLevel', 'warn', '--outDir', outDir, '--bypass-lock'], { env });
  // Port 0 lets the system choose a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  url = `http://localhost:${(server.address() as AddressInfo).port}/`;
  browser = await launchBrowser();
}, 600_000);

beforeEach(() => {
  ignoresRanges = false;
  requests.clear();
});

// a browser also tells of every request that failed
afterEach(() => expect(errors.splice(0).filter((error) => !/^Failed to load/.test(error))).toEqual([]));

afterAll(async () => {
  await browser?.close();
  // Requests left without an answer still hold their connections, and close alone would wait for
  // them.
  server.closeAllConnections();
  server.close();
});

/** A tap beside a thumb that rests on the glass: such a one brings no click. */
async function besideThumb(tab: Page, place: Locator): Promise<void> {
  const touch = await handOn(tab);
  const thumb = { id: 1, x: 10, y: 300 };
  const { x, y } = (await place.boundingBox()) as { x: number; y: number };
  const finger = { id: 2, x: x + 5, y: y + 5 };
  // The thumb is down before the finger comes and stays down after it has left, so the finger is
  // not the first touch.
  await touch('touchStart', thumb);
  await touch('touchStart', thumb, finger);
  await touch('touchEnd', finger);
}

const isPack = (path: string) => path.endsWith('.pack');
const isMain = (path: string) => /index.*js$/.test(path);
const isScript = (path: string) => path.endsWith('.js');

test('on a line that always breaks off, every scene comes in the end', async () => {
  // Breaks off at every attempt, whatever earlier is. A pack of 500,000 bytes comes through only
  // if the game asks on from where it stopped: 200,000, 200,000 and 100,000.
  line = (path) => (isPack(path) ? { breaksAfter: 200_000 } : undefined);
  const { tab, opens, sees } = await visitor(browser, url, { viewport });
  await opens('?console');
  await sees('Welcome');
  await tab.evaluate(() => (globalThis as GameWindow).game.goTo(9));
  await sees('Level9');
});

test.each<[string, Line, boolean?]>([
  ['every file is refused once', (path, earlier) => (earlier === 0 && !path.endsWith('.html') ? 503 : undefined)],
  ["the game's script breaks off", (path, earlier) => (earlier === 0 && isMain(path) ? { breaksAfter: 999 } : undefined)],
  ['the first pack is never answered', (path, earlier) => (earlier === 0 && /welcome/.test(path) ? 'silence' : undefined)],
  ['the first pack stalls', (path, earlier) => (earlier === 0 && /welcome/.test(path) ? { stallsAfter: 99_999 } : undefined)],
  ['ranges are ignored', (path, earlier) => (earlier === 0 && isPack(path) ? { breaksAfter: 99_999 } : undefined), true],
  ['the scripts of later scenes are missing', (path) => (/classroom|trip/.test(path) && isScript(path) ? 404 : undefined)],
])('a child gets in by herself where %s', async (_, bad, withoutRanges = false) => {
  // In the first five cases only the first request for a path fares badly; in the last the scripts
  // stay missing, and Level1 has to come without them.
  line = bad;
  // With ranges ignored, the second request brings the pack again from byte 0 with status 200,
  // though the page may have asked for the rest.
  ignoresRanges = withoutRanges;
  const { opens, presses, sees } = await visitor(browser, url, { viewport });
  await opens('?console');
  await presses('BtnPlay');
  await presses('BtnStart');
  await sees('Level1');
});

test.each<[string, Fate, (path: string) => boolean]>([
  ['every script is refused', 503, isScript],
  ['every pack is refused', 503, isPack],
  ['nothing but the page is answered', 'silence', (path) => !path.endsWith('.html')],
])('where %s for long, a tap tries again', async (_, fate, isBad) => {
  line = (path) => (isBad(path) ? fate : undefined);
  const { tab, sees } = await visitor(browser, url, { viewport });
  // game isn't waited for here, as it may not appear until the line is better.
  await tab.goto(`${url}?console`, { waitUntil: 'commit' });
  const tap = tab.getByText('Tap to try again');
  await tap.waitFor();
  line = () => undefined;
  await besideThumb(tab, tap);
  await tab.waitForFunction(() => 'game' in globalThis);
  await sees('Welcome');
});

test.each<[string, (path: string) => boolean, asked: string, times: number]>([
  ['script', isMain, 'index.html', 1],
  // and whether it is there at all
  ['pack', isPack, 'welcome', 2],
])('where the first %s is refused for long, a plain tap asks once', async (_, isBad, asked, times) => {
  line = (path) => (isBad(path) ? 503 : undefined);
  const { tab, sees } = await visitor(browser, url, { viewport, hasTouch: true });
  await tab.goto(`${url}?console`, { waitUntil: 'commit' });
  const tap = tab.getByText('Tap to try again');
  await tap.waitFor();
  line = () => undefined;
  // Forgets what was asked before the tap, so that the counts below are the tap's alone. The list
  // expected has one entry: a single path matches, and it is asked for that many times.
  requests.clear();
  await tap.tap();
  await tab.waitForFunction(() => 'game' in globalThis);
  await sees('Welcome');
  expect([...requests].filter(([path]) => path.includes(asked)).map(([, count]) => count)).toEqual([times]);
});

test('in the game a tap tries again, too, although requests that are never answered hold all connections', async () => {
  // Over HTTP/1.1 a browser opens just a few connections to one host, and an unanswered request
  // occupies one of them. A new attempt can't get through while the old ones hold them all.
  line = (path) => (/classroom.*js$/.test(path) ? 'silence' : undefined);
  const { tab, opens, sees } = await visitor(browser, url, { viewport });
  await opens('?console');
  await tab.evaluate(() => (globalThis as GameWindow).game.goTo(2));
  const tap = tab.getByText('Tap to try again');
  await tap.waitFor();
  line = () => undefined;
  await besideThumb(tab, tap);
  await sees('Level2');
});
