/** The built game, played by real clicks from the first load to the win screen and on to the next game. */
import { execFileSync } from 'node:child_process';
import type { Browser } from 'playwright-core';
import { type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { launchBrowser } from '../../tools/browser.ts';
import { follow } from '../../tools/player/follow.ts';
import { errors, visitor } from './visitor.ts';

vi.setConfig({ testTimeout: 300_000 });

const outDir = '.cache/whole-game';
let server: PreviewServer;
let browser: Browser;

beforeAll(async () => {
  // in a process of its own: with a test's NODE_ENV it would become a development build; other tests build at the same time
  const env = { ...process.env, NODE_ENV: undefined };
  execFileSync('npx', ['vite', 'build', '--logLevel', 'warn', '--outDir', outDir, '--bypass-lock'], { env });
  server = await preview({ build: { outDir }, preview: { port: 0 } });
  browser = await launchBrowser();
}, 600_000);

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

test('a child who follows the hints, and presses anywhere else in between, plays all nine levels and wins', async () => {
  const { tab, opens, finds } = await visitor(browser, server.resolvedUrls?.local[0] ?? '', {
    viewport: { width: 800, height: 480 },
  });
  await opens('?console');
  await finds('BtnPlay');
  const { screens, answered } = await (await follow(tab, 20)).playGame();
  expect(screens.join(' ')).toMatch(
    /^Welcome LevelInstruction Level1 \w+ LevelInstruction Level2( Level[3-8] Level[3-8] Level2){3} \w+ LevelInstruction Level9 \w+ YouWinScreen Welcome$/,
  );
  expect(new Set(screens.filter((screen) => /^Level\d/.test(screen))).size).toBe(9);
  expect(answered.length).toBeGreaterThan(100);
  expect(errors).toEqual([]);
});
