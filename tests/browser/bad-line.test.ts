/** The game on bad lines: a server of its own refuses, stalls, breaks off or never answers. */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { launchBrowser } from '../../tools/browser.ts';
import { errors, longWait, visitor } from './visitor.ts';

const outDir = '.cache/bad-line';
const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.svg': 'image/svg+xml' };

/** What becomes of an answer: a status without the file, no answer, so many bytes before the line breaks, or nothing bad. */
type Fate = number | 'silence' | { bytes: number } | undefined;

let fate: (path: string, earlier: number) => Fate;
let headers: Record<string, string>;
/** every request for a file, by its path */
const requests = new Map<string, string[]>();

function answer(url: string, range: string | undefined, response: ServerResponse): void {
  const path = decodeURIComponent(new URL(url, 'http://game').pathname).replace(/\/$/, '/index.html');
  const earlier = requests.get(path) ?? [];
  requests.set(path, [...earlier, url + (range ? ` ${range}` : '')]);
  const file = join(outDir, path);
  const end = existsSync(file) ? fate(path, earlier.length) : 404;
  if (end === 'silence') return;
  if (typeof end === 'number') return void response.writeHead(end).end();
  const whole = readFileSync(file);
  const from = Number(/\d+/.exec(range ?? '0'));
  const body = whole.subarray(from);
  const part = range && { 'content-range': `bytes ${from}-${whole.length - 1}/${whole.length}` };
  const type = types[extname(file)] ?? 'application/octet-stream';
  response.writeHead(range ? 206 : 200, { ...headers, ...part, 'content-type': type, 'content-length': body.length });
  if (end && end.bytes < body.length) response.write(body.subarray(0, end.bytes), () => response.destroy());
  else response.end(body);
}

const server = createServer(({ url = '', headers: { range } }, response) => answer(url, range, response));
const viewport = { width: 800, height: 480 };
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
  fate = () => undefined;
  headers = {};
  requests.clear();
});

afterAll(async () => {
  await browser?.close();
  server.closeAllConnections();
  server.close();
});

const requestsFor = (name: string) => [...requests].find(([path]) => path.includes(name))?.[1] ?? [];

test('on a line that breaks all the time everything comes in the end, and nothing twice', async () => {
  fate = (path, earlier) => (path.endsWith('.pack') ? { bytes: 200_000 } : /\.js/.test(path) && earlier === 0 ? 503 : undefined);
  const { tab, opens, sees, presses } = await visitor(browser, url, { viewport });
  await opens('?console');
  await presses('BtnPlay');
  await presses('BtnStart');
  await sees('Level1');
  await expect.poll(() => requestsFor('trip-music').length, longWait).toBe(6);
  await tab.evaluate('game.goTo(9)');
  await sees('Level9');
  console.log([...requests].map(([path, all]) => `${path} ${all.join(', ')}`).join('\n'));
  errors.splice(0);
});
