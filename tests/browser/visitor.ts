/** Somebody at the game in a real browser. */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { expect, onTestFinished, vi } from 'vitest';
import type { LevelNumber } from '../../src/controller/context.ts';
import type { Controller } from '../../src/controller/game.ts';
import type { Container } from '../../src/stage/container.ts';

export type GameWindow = typeof globalThis & { ear?: AnalyserNode; game: Controller };

/** Every wait ends as soon as its condition holds; only a busy machine or a fault needs this long. */
export const longWait = { timeout: 60_000 };

/** The errors of all pages, thrown or logged. */
export const errors: string[] = [];

/** Lets a page that is loaded afterwards be heard: an analyser beside whatever it connects to the loudspeakers. */
export const growEar = (tab: Page) =>
  tab.addInitScript(() => {
    const { connect } = AudioNode.prototype;
    AudioNode.prototype.connect = function (this: AudioNode, ...to: unknown[]) {
      if (to[0] instanceof AudioDestinationNode) {
        const ear = new AnalyserNode(this.context, { smoothingTimeConstant: 0 });
        this.connect(ear);
        Object.assign(window, { ear });
      }
      return Reflect.apply(connect, this, to);
    };
  });

/** A phone call takes the audio device away, and the page is told so in the iPhone's words. */
export const interruptSound = (tab: Page) =>
  tab.evaluate(async () => {
    const context = (globalThis as GameWindow).ear?.context as AudioContext;
    await context.suspend();
    const state = () => (Reflect.get(AudioContext.prototype, 'state', context) === 'running' ? 'running' : 'interrupted');
    Object.defineProperty(context, 'state', { get: state });
  });

/** After a call or a visit to another app an iPhone's audio device may stand still until it is suspended, whatever it says of itself. */
export const freezeSound = (tab: Page, saying: 'interrupted' | 'running') =>
  tab.evaluate(async (value) => {
    const context = (globalThis as GameWindow).ear?.context as AudioContext;
    await context.suspend();
    const suspend = async () => {
      for (const name of ['state', 'resume', 'suspend']) Reflect.deleteProperty(context, name);
    };
    Object.defineProperty(context, 'state', { value, configurable: true });
    Object.assign(context, { resume: async () => {}, suspend });
  }, saying);

/** How loud the game is within a second, as its sound card would get it. */
const loudness = (listened: Page) =>
  listened.evaluate(async () => {
    const { ear } = globalThis as GameWindow;
    const samples = new Float32Array(2048);
    let loudest = 0;
    let time = ear?.context.currentTime;
    for (let look = 0; look < 20; look++) {
      await new Promise((resolve) => setTimeout(resolve, 50));
      // with the device off it would go on hearing the last
      if (!ear || ear.context.currentTime === time) continue;
      time = ear.context.currentTime;
      ear.getFloatTimeDomainData(samples);
      loudest = Math.max(loudest, ...samples.map(Math.abs));
    }
    return loudest;
  });

export const isHeard = (listened: Page) => expect.poll(() => loudness(listened), longWait).toBeGreaterThan(0.01);

/** It soon falls silent: on a busy machine, what was already on its way still sounds for a moment. */
export const isSilent = (listened: Page, message?: string) =>
  expect.poll(() => loudness(listened), { ...longWait, message }).toBeLessThan(0.001);

/** The page goes to the background, or comes back. */
export const hide = (tab: Page, hidden: boolean) =>
  tab.evaluate((value) => {
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

interface Finger {
  id: number;
  x: number;
  y: number;
}

/** A hand on a tab's glass: the fingers that touch it from now on, or those that lift, of which none means all. */
export async function handOn(tab: Page) {
  const devTools = await tab.context().newCDPSession(tab);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Finger[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints });
}

export async function newPage(browser: Browser, options: BrowserContextOptions): Promise<Page> {
  const tab = await browser.newPage(options);
  tab.setDefaultTimeout(longWait.timeout);
  await growEar(tab);
  tab.on('pageerror', (error) => errors.push(String(error)));
  tab.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  return tab;
}

/** Somebody with a page of their own, who has a mouse or, on a phone, a finger. */
export async function visitor(browser: Browser, url: string, options: BrowserContextOptions) {
  const tab = await newPage(browser, options);
  onTestFinished(() => tab.close());

  /** Where on the page the button's middle is, if it stands still and takes the pointer there; late enough for no double tap. */
  const placeOf = (name: string) =>
    tab.evaluate(async (wanted) => {
      const button = (globalThis as GameWindow).game.find(wanted);
      let root = button?.parent;
      while (root?.parent) root = root.parent;
      if (!button || !root) return undefined;
      const before = button.toStage({ x: 0, y: 0 });
      for (let tick = 0; tick < 6; tick++) {
        await new Promise<void>((resolve) => {
          const stop = (root as Container).onTick(() => {
            stop();
            resolve();
          });
        });
      }
      const { x, y } = button.toStage({ x: 0, y: 0 });
      if (Math.hypot(x - before.x, y - before.y) > 1 || root.pointed(x, y, 1)?.name !== wanted) return undefined;
      const box = (document.getElementById('canvas') as HTMLElement).getBoundingClientRect();
      return { x: box.left + (x * box.width) / 800, y: box.top + (y * box.height) / 480 };
    }, name);
  const finds = (name: string) =>
    vi.waitFor(async () => (await placeOf(name)) ?? expect.unreachable(`${name} can't be pressed`), longWait);
  const onShow = () =>
    tab.evaluate(() => {
      const { levelUp, currentScreen } = (globalThis as GameWindow).game.state;
      return document.getElementById('preloader_rilou')?.hidden ? (levelUp ?? currentScreen)?.symbol.name : 'loading';
    });

  return {
    tab,
    finds,
    async opens(query = '') {
      await tab.goto(url + query, { waitUntil: 'commit' });
      await tab.waitForFunction(() => 'game' in globalThis);
    },
    async presses(name: string) {
      const { x, y } = await finds(name);
      await (options.hasTouch ? tab.touchscreen.tap(x, y) : tab.mouse.click(x, y));
    },
    sees: (screen: string) => expect.poll(onShow, longWait).toBe(screen),
    /** The screen is painted from edge to edge, in many colours. */
    async looksAt(name: string) {
      await expect.poll(async () => (await paint(tab)).holes, longWait).toBeLessThan(0.01);
      expect((await paint(tab)).colours, name).toBeGreaterThan(1000);
      await tab.screenshot({ path: `.cache/screens/${name}.png` });
    },
    /** The padlock on the level-up screen's Next button. */
    lock: () => tab.evaluate(() => (globalThis as GameWindow).game.state.levelUp?.child('mc').child('lockMC').currentLabel),
    /** The one step that isn't a press: other tests play the levels. */
    finishesLevel: (level: LevelNumber) =>
      tab.evaluate((finished) => {
        const { game } = globalThis as GameWindow;
        game.state.currentLevel = finished;
        game.goTo('levelUp');
      }, level),
  };
}

/** How many colours the canvas shows, and what share of it is left blank. */
export const paint = (tab: Page) =>
  tab.evaluate(() => {
    const canvas = document.getElementById('canvas') as HTMLCanvasElement;
    const { data } = (canvas.getContext('2d') as CanvasRenderingContext2D).getImageData(0, 0, canvas.width, canvas.height);
    const pixels = new Uint32Array(data.buffer);
    return { colours: new Set(pixels).size, holes: pixels.filter((pixel) => pixel === 0).length / pixels.length };
  });
