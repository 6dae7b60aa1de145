/** What the browser's audio makes of the game's calls, heard in a page where each sound is a tone of its own. */
import type { Browser, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import type { SoundId } from '../../src/library/sounds.ts';
import { launchBrowser } from '../../tools/browser.ts';
import { scriptOf } from '../../tools/player/follow.ts';
import type * as tones from './tones.ts';
import { errors, type GameWindow, interruptSound, longWait, newPage } from './visitor.ts';

type TonesWindow = GameWindow & { tones: typeof tones };

let browser: Browser;
let script: string;
let tab: Page;

beforeAll(async () => {
  // Both are needed by each test but don't change, so they are made once.
  [browser, script] = await Promise.all([launchBrowser(), scriptOf('tests/browser/tones.ts')]);
});

beforeEach(async () => {
  tab = await newPage(browser, {});
  // Any request gets the same page with the script in it, so no server has to run behind the
  // address.
  await tab.route('**/*', (route) => route.fulfill({ contentType: 'text/html', body: `<script>${script}</script>` }));
  await tab.goto('http://tones.example');
  // Browsers hold audio back until somebody has touched the page.
  await tab.mouse.click(10, 10);
});

afterEach(async () => {
  await tab.close();
  // Emptying the shared list keeps one test's errors from failing the next. A test that expects an
  // error has to take it out itself.
  expect(errors.splice(0)).toEqual([]);
});

afterAll(() => browser?.close());

/**
 * What is played lives in the page, so a handle to it comes back, which stop can pass in again.
 */
const play = (id: SoundId, loop = false) =>
  tab.evaluateHandle(([wanted, loops]) => (globalThis as TonesWindow).tones.sounds.play(wanted, loops), [id, loop] as const);
const stop = (sound: Awaited<ReturnType<typeof play>>) =>
  tab.evaluate((playing) => (globalThis as TonesWindow).tones.sounds.stop(playing), sound);
const listen = (milliseconds = 100) => tab.evaluate((time) => (globalThis as TonesWindow).tones.listen(time), milliseconds);
/**
 * A window in which a sound begins or ends has a least level of 0. Polling goes on until a whole
 * window fits, so [1, 1] means steady sound from start to end.
 */
const hears = (what: Awaited<ReturnType<typeof listen>>) => expect.poll(listen, longWait).toEqual(what);

test('a loop goes on without a gap, also while other sounds begin and end, and can still be stopped', async () => {
  const music = await play('ingameSound1', true);
  const jeep = await play('jeepSound', true);
  await hears({ ingameSound1: [1, 1], jeepSound: [1, 1] });
  await play('talkSound');
  // Long enough for the loop to come round about three times. A gap would pull its least level
  // below 1.
  const heard = await listen(2500);
  expect(heard).toEqual({ ingameSound1: [1, 1], jeepSound: [1, 1], talkSound: [0, 1] });
  await stop(jeep);
  await hears({ ingameSound1: [1, 1] });
  await stop(music);
  await hears({});
});

test('what is played again before it is decoded is heard once, at the volume that was last set', async () => {
  // Not awaited yet, so that listening covers the moment the sounds begin: hence the 0 as least
  // level.
  const heard = listen(1500);
  // One call for all three, so that no frame of the page comes in between. Two copies of talkSound
  // at once would be measured as 2, not 1.
  await tab.evaluate(() => {
    const { sounds } = (globalThis as TonesWindow).tones;
    sounds.play('talkSound');
    sounds.play('talkSound');
    sounds.play('jeepSound', true).volume = 0.3;
  });
  expect(await heard).toEqual({ talkSound: [0, 1], jeepSound: [0, 0.3] });
});

test('a sound that is stopped ends without a click, and loud ones at once stay within full scale', async () => {
  const noise = (time: number) =>
    tab.evaluate((milliseconds) => (globalThis as TonesWindow).tones.listenForNoise(milliseconds), time);
  // wherever in its wave it is cut off
  for (let time = 0; time < 5; time++) {
    const music = await play('ingameSound1', true);
    await hears({ ingameSound1: [1, 1] });
    // Listening has to be under way before the stop, or the cut would be missed.
    const heard = noise(200);
    await stop(music);
    // The tone's own greatest step is about 0.1 * 2π * 20 / 2048 = 0.006, while a cut at its crest
    // would leap by 0.1.
    expect((await heard).step).toBeLessThan(0.01);
    await hears({});
  }
  await tab.evaluate(() => {
    const { sounds } = (globalThis as TonesWindow).tones;
    // Unrestrained, four tones of 0.1 at volume 5 could add up to 2, twice full scale.
    for (const id of ['ingameSound1', 'jeepSound', 'talkSound', 'clickSound'] as const) sounds.play(id, true).volume = 5;
  });
  // Silence would pass the upper limit too, so first they must be loud.
  await expect.poll(async () => (await noise(500)).peak, longWait).toBeGreaterThan(0.4);
  expect((await noise(500)).peak).toBeLessThan(0.9);
});

test('a broken file stays silent and disturbs no other; a new screen frees only what is idle', async () => {
  const music = await play('ingameSound1', true);
  await play('noTSound');
  await play('clickSound');
  await hears({ ingameSound1: [1, 1], clickSound: [1, 1] });
  await hears({ ingameSound1: [1, 1] });
  await tab.evaluate(() => (globalThis as TonesWindow).tones.sounds.unloadIdle());
  expect(await listen(1000)).toEqual({ ingameSound1: [1, 1] });
  await stop(music);
  await hears({});
  // Now the music is idle as well, and playing it once more must still work.
  await tab.evaluate(() => (globalThis as TonesWindow).tones.sounds.unloadIdle());
  await play('ingameSound1', true);
  await hears({ ingameSound1: [1, 1] });
  // Exactly one error is expected, and taking it out lets afterEach find the list empty.
  expect(errors.splice(0)).toEqual([expect.stringContaining('sound noTSound')]);
});

// an iPhone takes only some of them for a touch
test.each(['touchend', 'click', 'keydown'])('after a phone call a %s brings the sound back', async (event) => {
  await play('ingameSound1', true);
  await hears({ ingameSound1: [1, 1] });
  await interruptSound(tab);
  await hears({});
  await tab.evaluate((type) => document.dispatchEvent(new Event(type)), event);
  await hears({ ingameSound1: [1, 1] });
});
