/** Has a page's game played by real clicks. */
import { basename } from 'node:path';
import type { Page } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import type { playGame } from './follower.ts';

/** A module and all that it imports, as a script for a page. What it exports is there under the module's name. */
export async function scriptOf(entry: string): Promise<string> {
  const bundles = await build({
    configFile: false,
    logLevel: 'warn',
    build: { write: false, lib: { entry, formats: ['iife'], name: basename(entry, '.ts') } },
  });
  const [{ output }] = bundles as [Rolldown.RolldownOutput];
  return output[0].code;
}

/** Puts the follower into a page that was opened with `?console` and shows the welcome screen. */
export async function follow(tab: Page, speed: number): Promise<{ playGame: typeof playGame }> {
  const {
    x: left,
    y: top,
    width,
    height,
  } = (await tab.locator('#canvas').boundingBox()) as Record<'x' | 'y' | 'width' | 'height', number>;
  await tab.exposeFunction('clickStage', ({ x, y }: { x: number; y: number }) =>
    tab.mouse.click(left + (x * width) / 800, top + (y * height) / 480),
  );
  await tab.addScriptTag({ content: await scriptOf('tools/player/follower.ts') });
  await tab.evaluate(`game.speed(${speed})`);
  return { playGame: () => tab.evaluate('follower.playGame()') };
}
