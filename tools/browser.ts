/** A real browser for the tests and measurements: the one that is installed, or else one that is fetched. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { accessSync, constants } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const commands = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'microsoft-edge-stable',
];

const places: Partial<Record<NodeJS.Platform, string[]>> = {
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

function installed(): string | undefined {
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => commands.map((command) => join(folder, command)));
  return [...onPath, ...(places[process.platform] ?? [])].find(canRun);
}

/** Playwright's own Chromium; its installer keeps it in the user's cache for the next time. */
async function fetched(): Promise<string> {
  const path = chromium.executablePath();
  if (canRun(path)) return path;
  console.info('No browser is installed: trying to fetch Chromium …');
  const installer = join(dirname(createRequire(import.meta.url).resolve('playwright-core/package.json')), 'cli.js');
  await once(
    spawn(process.execPath, [installer, 'install', 'chromium', '--no-shell', '--no-remove'], { stdio: 'ignore' }),
    'exit',
  );
  return path;
}

/** Starts it without a window, and keeps it from anything but the page it is given. */
function launch(executablePath: string): Promise<Browser> {
  return chromium.launch({
    executablePath,
    args: [
      '--headless',
      '--disable-gpu',
      '--disable-quic',
      '--no-first-run',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      // a machine without users, as in a container, has no sandbox
      ...(process.platform === 'linux' && process.getuid?.() === 0 ? ['--no-sandbox'] : []),
    ],
  });
}

export async function launchBrowser(): Promise<Browser> {
  const own = installed();
  if (own) return launch(own);
  try {
    return await launch(await fetched());
  } catch {
    // there is no network, or the machine lacks the libraries that a browser's own package would bring
    throw new Error('No browser was found and none could be fetched: please install Chrome, Chromium or Edge.');
  }
}
