/** Has a page's game played by real clicks. */
import type { Page } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import type { playGame } from './follower.ts';

/** Puts the follower into a page that was opened with `?console` and shows the welcome screen. */
export async function follow(tab: Page, speed: number): Promise<{ playGame: typeof playGame }> {
  const bundles = await build({
    configFile: false,
    logLevel: 'warn',
    build: { write: false, lib: { entry: 'tests/browser/follower.ts', formats: ['iife'], name: 'follower' } },
  });
  const [{ output }] = bundles as [Rolldown.RolldownOutput];
  const {
    x: left,
    y: top,
    width,
    height,
  } = (await tab.locator('#canvas').boundingBox()) as Record<'x' | 'y' | 'width' | 'height', number>;
  await tab.exposeFunction('clickStage', ({ x, y }: { x: number; y: number }) =>
    tab.mouse.click(left + (x * width) / 800, top + (y * height) / 480),
  );
  await tab.addScriptTag({ content: output[0].code });
  await tab.evaluate(`game.speed(${speed})`);
  return { playGame: () => tab.evaluate('follower.playGame()') };
}
