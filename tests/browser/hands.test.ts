/** Small hands on the glass: fingers that slide, come together or rest there, and a mouse that leaves the stage. */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { launchBrowser } from '../../tools/browser.ts';
import { errors, type GameWindow, hide, isHeard, longWait, visitor } from './visitor.ts';

const outDir = '.cache/hands-test';
let server: PreviewServer;
let browser: Browser;

beforeAll(async () => {
  await build({ mode: 'development', logLevel: 'warn', build: { outDir, minify: false } });
  server = await preview({ build: { outDir }, preview: { port: 0 } });
  browser = await launchBrowser();
}, 600_000);

afterEach(() => expect(errors.splice(0)).toEqual([]));

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

interface Finger {
  id: number;
  x: number;
  y: number;
}

const phone = { viewport: { width: 844, height: 390 }, deviceScaleFactor: 3, hasTouch: true, userAgent: 'Android' };

/** The first level, as soon as Vivo asks for the ball. */
async function atTheBall(options: BrowserContextOptions) {
  const child = await visitor(browser, server.resolvedUrls?.local[0] ?? '', options);
  const { tab } = child;
  await child.opens();
  await tab.evaluate(() => (globalThis as GameWindow).game.goTo(1));
  await child.sees('Level1');
  await tab.waitForFunction(() => (globalThis as GameWindow).game.state.canActC);
  const devTools = await tab.context().newCDPSession(tab);
  return {
    ...child,
    /** The fingers that are on the glass from now on. */
    touch: (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Finger[]) =>
      devTools.send('Input.dispatchTouchEvent', { type, touchPoints }),
    ball: await placeOf(tab, 'ball'),
    carries: () => tab.evaluate(() => (globalThis as GameWindow).game.state.dragObject?.instanceName),
  };
}

/** Where on the page a thing's middle is. */
const placeOf = (tab: Page, name: string) =>
  tab.evaluate((wanted) => {
    const thing = (globalThis as GameWindow).game.find(wanted);
    const { x, y } = thing?.toStage({ x: 0, y: 0 }) ?? { x: 0, y: 0 };
    const box = (document.getElementById('canvas') as HTMLElement).getBoundingClientRect();
    return { x: box.left + (x * box.width) / 800, y: box.top + (y * box.height) / 480 };
  }, name);

test('any touch ends the pause, brings the sound back and presses nothing behind it', async () => {
  const { tab, touch, ball, carries } = await atTheBall(phone);
  const finger = { id: 1, ...ball };
  const palm = { id: 2, x: 600, y: 350 };
  const ways: Record<string, () => Promise<unknown>> = {
    async tap() {
      await touch('touchStart', finger);
      await touch('touchEnd');
    },
    async slide() {
      await touch('touchStart', finger);
      await touch('touchMove', { ...finger, x: finger.x + 18 });
      await touch('touchEnd');
    },
    async 'two fingers'() {
      await touch('touchStart', finger, palm);
      await touch('touchEnd');
    },
    async 'a finger beside a palm'() {
      await touch('touchStart', palm);
      await touch('touchStart', palm, finger);
      await touch('touchEnd', palm);
    },
    mouse: () => tab.mouse.click(ball.x, ball.y),
    Enter: () => tab.keyboard.press('Enter'),
    Space: () => tab.keyboard.press('Space'),
  };
  for (const [name, act] of Object.entries(ways)) {
    await hide(tab, true);
    await hide(tab, false);
    const patch = tab.getByText('Tap anywhere to start');
    await patch.waitFor();
    await tab.evaluate('ear.context.suspend()');
    await act();
    await expect.poll(() => patch.isVisible(), { ...longWait, message: name }).toBe(false);
    await expect.poll(() => tab.evaluate('ear.context.state'), { ...longWait, message: name }).toBe('running');
    expect(await carries(), name).toBeUndefined();
    if (name === 'a finger beside a palm') await touch('touchEnd');
  }
  await isHeard(tab);
  await tab.touchscreen.tap(ball.x, ball.y);
  expect(await carries()).toBe('Dball');
});

test('a thumb that rests on the logo leaves the other fingers free', async () => {
  const { tab, touch, ball, carries } = await atTheBall(phone);
  const thumb = { id: 1, ...(await placeOf(tab, 'BtnZTQ')) };
  await touch('touchStart', thumb);
  await touch('touchStart', thumb, { id: 2, ...ball });
  expect(await carries()).toBe('Dball');
});

/** What the child sees of the pointer: the system's, the big hand, or what it carries, with its edges on the stage. */
const pointerAt = (tab: Page, x: number, y: number) =>
  tab.evaluate(
    ([left, top]) => {
      const { game } = globalThis as GameWindow;
      const carried = game.state.dragObject;
      const box = carried?.bounds(carried.transform.matrix);
      return {
        system: getComputedStyle(document.elementFromPoint(left, top) as Element).cursor !== 'none',
        hand: game.find('bigHand')?.visible,
        carried: box && [box.left, box.top, box.right, box.bottom].map(Math.round),
      };
    },
    [x, y] as const,
  );

test('beside the stage of a wide window the system has its pointer, and what is carried waits whole at the edge', async () => {
  const { tab, ball, carries } = await atTheBall({ viewport: { width: 1600, height: 700 } });
  const pointTo = async (x: number, y: number) => {
    await tab.mouse.move(x, y);
    return pointerAt(tab, x, y);
  };
  expect(await tab.getByRole('img', { name: 'Baby Rilou Kivora' }).boundingBox()).toMatchObject({ width: 1166, height: 700 });
  expect(await pointTo(800, 300)).toEqual({ system: false, hand: true });
  expect(await pointTo(100, 300)).toEqual({ system: true, hand: false });
  await tab.mouse.click(ball.x, ball.y);
  expect(await carries()).toBe('Dball');
  expect(await pointTo(800, 300)).toMatchObject({ system: false, hand: false });
  // it has come to its size there, and sways a little
  await tab.waitForFunction(() => (globalThis as GameWindow).game.state.dragTime > 5);
  const left = await pointTo(100, 300);
  expect(left).toMatchObject({ system: true, hand: false });
  expect(left.carried?.[0]).toBeCloseTo(0, -1);
  const right = await pointTo(1500, 699);
  expect(right.carried?.[2]).toBeCloseTo(800, -1);
  expect(right.carried?.[3]).toBeCloseTo(480, -1);
});

test('on a laptop with a touch screen the big hand belongs to the mouse', async () => {
  const { tab, touch } = await atTheBall({ viewport: { width: 1000, height: 600 }, hasTouch: true });
  const finger = { id: 1, x: 500, y: 100 };
  const hand = async () => (await pointerAt(tab, 500, 100)).hand;
  await tab.mouse.move(400, 300);
  expect(await hand()).toBe(true);
  await touch('touchStart', finger);
  await touch('touchEnd');
  expect(await hand(), 'after a tap').toBe(false);
  await touch('touchStart', finger);
  await touch('touchMove', { ...finger, x: 560 });
  expect(await hand(), 'under a finger').toBe(false);
  await touch('touchEnd');
  await tab.mouse.move(420, 300);
  expect(await hand()).toBe(true);
});
