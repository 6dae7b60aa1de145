/*
 * Checks with a faked launch how launchBrowser retries and what it throws in the end.
 */
import { type Browser, chromium } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { launchBrowser } from './browser.ts';

// Without an installed browser, Linux on x64 would otherwise turn to the real package.
vi.mock('./packaged-chromium.ts', () => ({ packagedChromium: () => ({ executablePath: 'chromium' }) }));

test('a browser that crashes as it starts is started again; one that always does is named, with what it said', async () => {
  const browser = {} as Browser;
  const crash = new Error('signal=SIGSEGV');
  const launch = vi.spyOn(chromium, 'launch').mockRejectedValue(crash);
  await expect(launchBrowser()).rejects.toMatchObject({ message: expect.stringMatching(/chrom|edge/i), cause: crash });
  // The two single answers are used up before the standing rejection, so only a second start can
  // succeed.
  launch.mockRejectedValueOnce(crash).mockResolvedValueOnce(browser);
  expect(await launchBrowser()).toBe(browser);
});
