/** Has a page's game played by real clicks. */
import type { Page } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import type { playGame } from './follower.ts';

/** Puts the follower into a page that was opened with `?console`, whose canvas fills its viewport of 800 × 480. */
export async function follow(tab: Page, speed: number): Promise<{ playGame: typeof playGame }> {
  const bundles = await build({
    configFile: false,
    logLevel: 'warn',
    build: { write: false, lib: { entry: 'tests/browser/follower.ts', formats: ['iife'], name: 'follower' } },
  });
  const [{ output }] = bundles as [Rolldown.RolldownOutput];
  await tab.exposeFunction('clickStage', ({ x, y }: { x: number; y: number }) => tab.mouse.click(x, y));
  await tab.addScriptTag({ content: output[0].code });
  await tab.evaluate(`game.speed(${speed})`);
  return { playGame: () => tab.evaluate('follower.playGame()') };
}
