/** A real browser for the tests and measurements: the one that is installed, or else one that is fetched. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { accessSync, constants } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import { type Browser, chromium, type LaunchOptions } from 'playwright-core';
import { packagedChromium } from './packaged-chromium.ts';

const commands = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'microsoft-edge-stable',
];

const usualPaths: Partial<Record<NodeJS.Platform, string[]>> = {
  darwin: [
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
    '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  ],
  win32: [process.env.PROGRAMFILES, process.env['PROGRAMFILES(X86)'], process.env.LOCALAPPDATA].flatMap((folder) =>
    folder ? [`${folder}\\Google\\Chrome\\Application\\chrome.exe`, `${folder}\\Microsoft\\Edge\\Application\\msedge.exe`] : [],
  ),
};

function canRun(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function installedBrowser(): string | undefined {
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => commands.map((command) => join(folder, command)));
  return [...onPath, ...(usualPaths[process.platform] ?? [])].find(canRun);
}

/** Playwright's own Chromium; its installer keeps it in the user's cache for the next time. */
async function playwrightChromium(): Promise<string> {
  const path = chromium.executablePath();
  if (canRun(path)) return path;
  console.info('No browser is installed: trying to fetch Chromium …');
  const installer = join(dirname(createRequire(import.meta.url).resolve('playwright-core/package.json')), 'cli.js');
  await once(
    spawn(process.execPath, [installer, 'install', 'chromium', '--no-shell', '--no-remove'], { stdio: 'ignore' }),
    'exit',
  );
  if (!canRun(path)) throw new Error("Playwright's installer has left no browser.");
  return path;
}

type Found = Pick<LaunchOptions, 'executablePath' | 'env'>;

async function findBrowser(): Promise<Found> {
  const installed = installedBrowser();
  if (installed) return { executablePath: installed };
  try {
    const isLinuxX64 = process.platform === 'linux' && process.arch === 'x64';
    return isLinuxX64 ? packagedChromium() : { executablePath: await playwrightChromium() };
  } catch (cause) {
    throw new Error('No browser was found, and fetching one failed: please install Chrome, Chromium or Edge.', { cause });
  }
}

const maxStarts = 3;

/** Starts it headless and without background networking. Now and then a browser crashes as it starts: then it is started again. */
export async function launchBrowser(): Promise<Browser> {
  const found = await findBrowser();
  for (let start = 1; ; start++) {
    try {
      return await chromium.launch({
        ...found,
        args: [
          '--headless',
          '--disable-gpu',
          '--disable-quic',
          '--no-first-run',
          '--disable-background-networking',
          '--disable-component-update',
          '--disable-sync',
          // as root, as in a container, Chromium doesn't start with its sandbox
          ...(process.platform === 'linux' && process.getuid?.() === 0 ? ['--no-sandbox'] : []),
        ],
      });
    } catch (cause) {
      if (start === maxStarts)
        throw new Error(`${found.executablePath} was started ${start} times, and failed each time.`, { cause });
    }
  }
}
