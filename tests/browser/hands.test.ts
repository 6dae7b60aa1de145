/** Small hands on the glass, which slide, come together or rest there, on the keyboard, and on a mouse that leaves the stage. */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import type { Clip } from '../../src/stage/clip.ts';
import { launchBrowser } from '../../tools/browser.ts';
import { errors, type GameWindow, handOn, hide, isHeard, longWait, paint, visitor } from './visitor.ts';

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

const phone = { viewport: { width: 844, height: 390 }, deviceScaleFactor: 3, hasTouch: true, userAgent: 'Android' };

/** The first level, as soon as Vivo asks for the ball. */
async function atTheBall(options: BrowserContextOptions, before = () => {}) {
  const child = await visitor(browser, server.resolvedUrls?.local[0] ?? '', options);
  const { tab } = child;
  // Has to be in place before the page is opened: it runs ahead of the page's own scripts, so a
  // test can swap browser functions before the game takes hold of them.
  await tab.addInitScript(before);
  await child.opens();
  await tab.evaluate(() => (globalThis as GameWindow).game.goTo(1));
  await child.sees('Level1');
  await tab.waitForFunction(() => (globalThis as GameWindow).game.state.canActC);
  return {
    ...child,
    touch: await handOn(tab),
    ball: await placeOf(tab, 'ball'),
    carries: () => tab.evaluate(() => (globalThis as GameWindow).game.state.dragObject?.instanceName),
  };
}

/** Where on the page a thing's middle is. */
const placeOf = (tab: Page, name: string, inner?: string) =>
  tab.evaluate(
    ([outer, wanted]) => {
      // A name that isn't on the stage throws at the next step, so call this when the thing is
      // known to be there. An inner name is looked up within the outer thing.
      const found = (globalThis as GameWindow).game.find(outer) as Clip;
      const thing = wanted ? found.child(wanted) : found;
      // Bounds taken through the stage matrix are in stage units, 800 by 480. With a canvas 650
      // wide that begins at 97, a middle of 400 becomes 97 + 400 * 650 / 800 = 422.
      const { left, right, top, bottom } = thing.bounds(thing.stageMatrix);
      const [x, y] = [(left + right) / 2, (top + bottom) / 2];
      const box = (document.getElementById('canvas') as HTMLElement).getBoundingClientRect();
      return { x: box.left + (x * box.width) / 800, y: box.top + (y * box.height) / 480 };
    },
    [name, inner] as const,
  );

test('any touch ends the pause, brings the sound back and presses nothing behind it', async () => {
  const { tab, touch, ball, carries } = await atTheBall(phone);
  // The finger comes down right on the ball, so a touch that went through the pause patch would
  // show at once as a carried ball.
  const finger = { id: 1, ...ball };
  const palm = { id: 2, x: 600, y: 350 };
  const ways: Record<string, () => Promise<unknown>> = {
    async tap() {
      await touch('touchStart', finger);
      await touch('touchEnd');
    },
    async slide() {
      await touch('touchStart', finger);
      // Browsers give no click for a touch that slides, so here the pause has to end without one.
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
      // Only the palm is lifted; the finger is still down while the checks below run, and is
      // lifted after them.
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
    // Stops the sound by hand, so that 'running' further down shows a fresh start and not a sound
    // that had kept going.
    await tab.evaluate('ear.context.suspend()');
    await act();
    await expect.poll(() => patch.isVisible(), { ...longWait, message: name }).toBe(false);
    await expect.poll(() => tab.evaluate('ear.context.state'), { ...longWait, message: name }).toBe('running');
    expect(await carries(), name).toBeUndefined();
    if (name === 'a finger beside a palm') await touch('touchEnd');
  }
  await isHeard(tab);
  // The counter-check: at the same place, without the patch, the ball is taken, so the undefined
  // results above weren't near misses.
  await tab.touchscreen.tap(ball.x, ball.y);
  expect(await carries()).toBe('Dball');
});

test('thumbs and wrists on the glass leave the other fingers free', async () => {
  const { tab, touch, ball, carries, finds, sees } = await atTheBall(phone);
  const finger = async (name: string) => ({ id: 2, ...(await placeOf(tab, name)) });
  const thumb = { ...(await finger('BtnZTQ')), id: 1 };
  await touch('touchStart', thumb);
  await touch('touchStart', thumb, { id: 2, ...ball });
  expect(await carries()).toBe('Dball');
  await touch('touchEnd');
  const wrist = { id: 1, x: 500, y: 380 };
  await touch('touchStart', wrist);
  const slid = { ...wrist, x: 530 };
  await touch('touchMove', slid);
  const tapping = await finger('cat1');
  await touch('touchStart', slid, tapping);
  // The finger's tap on cat1 puts the ball down although the wrist was there first, has slid 30
  // pixels and is still lying.
  await touch('touchEnd', tapping);
  expect(await carries()).toBeUndefined();
  await touch('touchEnd');

  // The thumb rests on one button while the finger presses another. Only the finger's button may
  // act, also when the thumb is lifted last: from both screens it leads to LevelInstruction.
  for (const [screen, under, wanted] of [
    ['levelUp', 'BtnHome', 'BtnNext'],
    ['welcome', 'BtnSetting', 'BtnPlay'],
  ] as const) {
    await tab.evaluate((next) => (globalThis as GameWindow).game.goTo(next), screen);
    const resting = { ...(await finds(under)), id: 1 };
    const pressing = await finger(wanted);
    await touch('touchStart', resting);
    await touch('touchStart', resting, pressing);
    await touch('touchEnd', pressing);
    await touch('touchEnd', resting);
    await sees('LevelInstruction');
  }
});

/** In a quiz, as soon as cards can be taken: the place of one. */
async function placeOfCard(tab: Page) {
  await tab.evaluate(() => (globalThis as GameWindow).game.goTo(6));
  await tab.waitForFunction(() => {
    const { game } = globalThis as GameWindow;
    return game.find('opt')?.visible && game.state.canPick && game.state.currentChar?.currentLabel === 'normal';
  });
  return placeOf(tab, 'opt', 'option4');
}

test('a quiz card stays with a child who taps it twice, takes hold of it again or lays her wrist down', async () => {
  const { tab, touch, carries } = await atTheBall(phone);
  const card = await placeOfCard(tab);
  const [wrist, finger] = [
    { id: 1, x: 500, y: 380 },
    { id: 2, ...card },
  ];
  await tab.touchscreen.tap(card.x, card.y);
  // The first tap took the card. Another one soon after and one much later, 5 pixels aside, must
  // both leave it in hand.
  for (const pause of [400, 1500]) {
    await tab.waitForTimeout(pause);
    await tab.touchscreen.tap(card.x + 5, card.y);
  }
  await touch('touchStart', wrist);
  await touch('touchStart', wrist, finger);
  await touch('touchEnd');
  // A card that was wrongly put back might go a moment later, so give it time before asking.
  await tab.waitForTimeout(200);
  expect(await carries()).toBe('DoptionL');
  // A tap alone at the place where the wrist lay does put the card back, so it was the way of
  // touching, not the place, that spared it before.
  await tab.touchscreen.tap(wrist.x, wrist.y);
  await expect.poll(carries).toBeUndefined();
  await tab.touchscreen.tap(card.x, card.y);
  expect(await carries()).toBe('DoptionL');
  const slid = { ...wrist, x: 530 };
  const other = { id: 2, ...(await placeOf(tab, 'opt', 'option2')) };
  await touch('touchStart', wrist);
  await touch('touchMove', slid);
  await touch('touchStart', slid, other);
  await touch('touchEnd', other);
  await expect.poll(carries, { message: 'another card is tapped beside the wrist' }).toBeUndefined();
});

test('each button of a mouse counts, while another one is down, too', async () => {
  const { tab, ball, carries } = await atTheBall({ viewport: { width: 800, height: 480 } });
  await tab.mouse.move(700, 300);
  await tab.mouse.down({ button: 'right' });
  // While one button is down, a browser reports a second one as a pointermove and not as another
  // pointerdown, though mousedown comes for both.
  await tab.mouse.click(ball.x, ball.y);
  expect(await carries()).toBe('Dball');
  await tab.mouse.up({ button: 'right' });
  const { x, y } = await placeOf(tab, 'cat1');
  await tab.mouse.click(x, y, { button: 'middle' });
  expect(await carries()).toBeUndefined();
});

test('a hand on the keyboard, on the side of the mouse or on the touchpad changes nothing', async () => {
  const { tab, opens } = await visitor(browser, server.resolvedUrls?.local[0] ?? '', { viewport: { width: 800, height: 480 } });
  // Puts an entry into the history before the game's own, so that going back too far shows in the
  // address.
  await opens('?before');
  await opens();
  const left: string[] = [];
  await tab.exposeFunction('isLeftToBrowser', (key: string) => left.push(key));
  await tab.evaluate(() => {
    const { isLeftToBrowser } = globalThis as unknown as { isLeftToBrowser(key: string): void };
    // These listeners are added after the game has started, so they see whether it has already
    // kept a key from the browser, and pass on those it hasn't.
    for (const kind of ['keydown', 'keyup'] as const)
      addEventListener(kind, ({ defaultPrevented, key }) => defaultPrevented || isLeftToBrowser(key));
  });
  for (const key of ['F1', 'F5', 'F6', 'F7', 'F11', 'F12', '/', 'a', 'Tab', 'Backspace', 'Alt', 'Control+a'])
    await tab.keyboard.press(key);
  // F11 is left to the browser going down and coming up. A plain a is kept from it, but together
  // with Control it is let through, and both its events are listed.
  expect(left).toEqual(['F11', 'F11', 'Control', 'a', 'a']);
  const devTools = await tab.context().newCDPSession(tab);
  const place = { x: 400, y: 300 };
  await devTools.send('Input.synthesizePinchGesture', { ...place, scaleFactor: 2, gestureSourceType: 'mouse' });
  expect(await tab.evaluate(() => visualViewport?.scale)).toBe(1);
  const thumb = { ...place, button: 'back', clickCount: 1 } as const;
  await devTools.send('Input.dispatchMouseEvent', { ...thumb, type: 'mousePressed', buttons: 8 });
  await devTools.send('Input.dispatchMouseEvent', { ...thumb, type: 'mouseReleased', buttons: 0 });
  await tab.waitForTimeout(500);
  expect(tab.url()).not.toContain('before');
  await tab.mouse.click(place.x, place.y);
  // The click has given the history an entry with a state. The first goBack uses it up and stays
  // in the game; the second one leaves for the page before.
  await tab.waitForFunction('history.state');
  await tab.goBack();
  expect(tab.url(), 'once back').not.toContain('before');
  await tab.goBack();
  expect(tab.url(), 'twice back').toContain('before');
});

test('where a browser gives noise for pixels, a press still hits what it hits', async () => {
  const { tab, ball, carries } = await atTheBall({ viewport: { width: 800, height: 480 } }, () => {
    // What is read back no longer depends on what was painted, so a press can't be judged by the
    // pixels of the real canvas.
    CanvasRenderingContext2D.prototype.getImageData = (_x, _y, width, height) =>
      new ImageData(
        new Uint8ClampedArray(4 * width * height).map((_, at) => 37 * at + 99),
        width,
        height,
      );
  });
  // The miss comes first, while the hands are empty; after a hit the ball would be carried and
  // this click would test something else.
  await tab.mouse.click(ball.x, ball.y - 60);
  expect(await carries()).toBeUndefined();
  await tab.mouse.click(ball.x, ball.y);
  expect(await carries()).toBe('Dball');
});

test('pictures that a phone takes away in the background are seen again each time, and can be pressed', async () => {
  const { tab, ball, carries } = await atTheBall(phone, () => {
    // The originals are kept before they are replaced; otherwise the functions set below would
    // call themselves without end.
    const [{ drawImage }, { getContext }] = [CanvasRenderingContext2D.prototype, HTMLCanvasElement.prototype];
    const decode = createImageBitmap;
    const canvases = new Set<HTMLCanvasElement>();
    const bitmaps = new Set<unknown>();
    let lost = new Set<unknown>();
    HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...call: unknown[]) {
      canvases.add(this);
      return Reflect.apply(getContext, this, call);
    };
    CanvasRenderingContext2D.prototype.drawImage = function (this: unknown, ...call: unknown[]) {
      // A lost bitmap is quietly not drawn: its place stays blank, which paint counts as holes.
      if (!lost.has(call[0])) Reflect.apply(drawImage, this, call);
    };
    Object.assign(window, {
      async createImageBitmap(source: ImageBitmapSource) {
        // What is begun in the background fails, so the pictures can only be had again after the
        // return.
        if (document.hidden) throw new Error('refused');
        const bitmap = await decode(source);
        bitmaps.add(bitmap);
        return bitmap;
      },
      loseBitmaps() {
        // A copy of the set as it is now: bitmaps made later aren't in it and are drawn as usual.
        // The next call takes those away too.
        lost = new Set(bitmaps);
        for (const canvas of canvases) canvas.getContext('2d')?.reset();
      },
    });
  });
  for (let times = 0; times < 2; times++) {
    await hide(tab, true);
    await tab.evaluate('loseBitmaps()');
    // whatever was begun there has failed again and again
    await tab.waitForTimeout(2500);
    await hide(tab, false);
    await tab.locator('#blackpatch').click();
    await expect.poll(async () => (await paint(tab)).holes, longWait).toBe(0);
  }
  await tab.touchscreen.tap(ball.x, ball.y);
  expect(await carries()).toBe('Dball');
});

/** What the child sees of the pointer: the system's, the big hand, or what it carries, with its edges on the stage. */
const pointerAt = (tab: Page, x: number, y: number) =>
  tab.evaluate(
    ([left, top]) => {
      const { game } = globalThis as GameWindow;
      const carried = game.state.dragObject;
      const box = carried?.bounds(carried.transform.matrix);
      // The point has to lie within the window, as elementFromPoint finds nothing outside it. The
      // edges are whole stage units: left, top, right, bottom.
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
  // The stage is as high as the window: 700 * 800 / 480 gives 1166 and a bit. About 217 pixels
  // remain on either side, so x 100 and x 1500 lie beside it.
  expect(await tab.getByRole('img', { name: 'Baby Rilou Kivora' }).boundingBox()).toMatchObject({ width: 1166, height: 700 });
  expect(await pointTo(800, 300)).toEqual({ system: false, hand: true });
  expect(await pointTo(100, 300)).toEqual({ system: true, hand: false });
  await tab.mouse.click(ball.x, ball.y);
  expect(await carries()).toBe('Dball');
  expect(await pointTo(800, 300)).toMatchObject({ system: false, hand: false });
  // it has come to its size there, and sways a little
  await tab.waitForTimeout(300);
  const left = await pointTo(100, 300);
  expect(left).toMatchObject({ system: true, hand: false });
  // A precision of -1 allows a difference of less than 5 stage units, for the swaying: -4 passes,
  // 6 doesn't.
  expect(left.carried?.[0]).toBeCloseTo(0, -1);
  const right = await pointTo(1500, 699);
  expect(right.carried?.[2]).toBeCloseTo(800, -1);
  expect(right.carried?.[3]).toBeCloseTo(480, -1);
  const card = await placeOfCard(tab);
  await tab.mouse.click(card.x, card.y);
  await tab.mouse.click(1500, 300);
  await expect.poll(carries, { message: 'a press beside the stage puts a card back' }).toBeUndefined();
});

test('on a laptop with a touch screen the big hand belongs to the mouse', async () => {
  const { tab, touch } = await atTheBall({ viewport: { width: 1000, height: 600 }, hasTouch: true });
  const finger = { id: 1, x: 500, y: 100 };
  const hand = async () => (await pointerAt(tab, 500, 100)).hand;
  await tab.mouse.move(400, 300);
  expect(await hand()).toBe(true);
  await touch('touchStart', finger);
  // After a tap a browser also sends mouse events for pages that know no touch; they mustn't bring
  // the hand back.
  await touch('touchEnd');
  expect(await hand(), 'after a tap').toBe(false);
  await touch('touchStart', finger);
  await touch('touchMove', { ...finger, x: 560 });
  expect(await hand(), 'under a finger').toBe(false);
  await touch('touchEnd');
  await tab.mouse.move(420, 300);
  expect(await hand()).toBe(true);
});
