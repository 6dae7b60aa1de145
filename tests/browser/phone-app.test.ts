/** Runs `npm run phone` in a copy of the project, and plays the game that it has put into the Android project. */
import { spawnSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import app from '../../capacitor.config.json' with { type: 'json' };
import type { LevelNumber } from '../../src/controller/context.ts';
import { launchBrowser } from '../../tools/browser.ts';
import { Android, origin, serve } from './android.ts';
import { errors, type GameWindow, isHeard, isSilent, longWait, visitor } from './visitor.ts';

vi.setConfig({ testTimeout: 300_000 });

/**
 * Made-up ids in the two forms that the command tells apart: the app's has a tilde, those of the
 * units have a slash. Requests to the link site are answered by routes in the tests that open the
 * app.
 */
const settings = {
  VITE_AD_APP_ID: 'ca-app-pub-1111111111111111~2222222222',
  VITE_REWARD_UNIT: 'ca-app-pub-1111111111111111/3333333333',
  VITE_INTERSTITIAL_UNIT: 'ca-app-pub-1111111111111111/4444444444',
  VITE_LINK_SITE: 'https://links.example',
};

/**
 * The command writes an android folder and a web folder into the project it runs in, so it gets a
 * temporary copy and leaves the checkout's own alone.
 */
const project = mkdtempSync(join(tmpdir(), 'phone-app-'));
const main = join(project, 'android/app/src/main');
const files = join(main, 'assets/public');
const read = (path: string) => readFileSync(join(main, path), 'utf8');
let browser: Browser;

/** The command needs Node 22. If the tests run on an older one, npm fetches this, once: a package without install scripts. */
const hasOldNode = Number.parseInt(process.versions.node, 10) < 22;
/**
 * This builds the name of the npm package that holds Node for this machine: win32 on x64 gives
 * node-win-x64, linux on x64 gives node-linux-x64, and a Mac with an arm64 processor needs the
 * extra "bin-", as in node-bin-darwin-arm64.
 */
const platform = `${process.platform === 'win32' ? 'win' : process.platform}-${process.arch}`;
const newNode = `node-${platform === 'darwin-arm64' ? 'bin-' : ''}${platform}@22.23.3`;
const withNewNode = hasOldNode ? `npm exec --silent --yes --package=${newNode} -- ` : '';

function runPhone(changes: Record<string, string | undefined> = {}, node = withNewNode) {
  // Later entries win: the test's settings replace those of the surroundings, and the changes
  // replace both. Node leaves out variables whose value is undefined, so that is how a test makes
  // a setting missing, and how the NODE_ENV that Vitest sets is kept from the command.
  const env = { ...process.env, NODE_ENV: undefined, ...settings, ...changes };
  return spawnSync(`${node}npm run --silent phone`, { cwd: project, env, shell: true, encoding: 'utf8' });
}

function makeProject(changes?: Record<string, string>): void {
  const { status, stderr } = runPhone(changes);
  // The command's error output serves as the message, so a failed run shows its reason and not
  // just a status.
  expect(status, stderr).toBe(0);
}

/** Capacitor's blank project has only blue and white pictures. */
async function showsSkin(picture: string): Promise<boolean> {
  const pixels = await sharp(picture).flatten().raw().toBuffer();
  // After flatten a pixel is three bytes, so an index divisible by 3 is a red value and the blue
  // one comes two later. White has much red but also much blue, and plain blue has little red, so
  // neither passes; a warm light tone such as 250, 200, 170 does.
  return pixels.some((red, index) => index % 3 === 0 && red > 240 && (pixels[index + 2] as number) < 190);
}

beforeAll(async () => {
  // The pattern takes the settings files from the top folder, among them package.json, but no .env
  // file, so the owner's own ids can't slip into the copy.
  const settingsFiles = readdirSync('.').filter((name) => /\.(json|ts|html)$/.test(name));
  for (const name of ['src', 'pictures', 'sounds', 'tools', ...settingsFiles])
    cpSync(name, join(project, name), { recursive: true });
  mkdirSync(join(project, '.cache'));
  // These are linked, not copied, to save time and to share what is cached. The folders are made
  // first so that no link points nowhere, and resolve makes the targets absolute, since a relative
  // one would be looked up from the temporary folder. A junction is the kind of link that Windows
  // allows without special rights.
  for (const shared of ['node_modules', '.cache/pictures', '.cache/packs']) {
    mkdirSync(shared, { recursive: true });
    symlinkSync(resolve(shared), join(project, shared), 'junction');
  }
  browser = await launchBrowser();
});

afterEach(() => expect(errors.splice(0)).toEqual([]));

afterAll(async () => {
  await browser?.close();
  // Removing the tree takes away the links themselves, not the shared folders they point to.
  rmSync(project, { recursive: true });
});

test.runIf(hasOldNode)('an older Node is told so before anything else', () => {
  // The empty second argument keeps the old Node in use. A setting is missing too, so the single
  // line expected shows that the check of Node comes before that of the settings.
  const { status, stderr } = runPhone({ VITE_AD_APP_ID: undefined }, '');
  expect([status, stderr]).toEqual([1, expect.stringMatching(/^npm run phone needs Node.js 22 or later.*\n$/)]);
});

test('a setting that is missing or mistyped is named, and nothing is made', () => {
  // The app's id is given a unit's id, with a slash where the tilde belongs, and the
  // interstitial's is left out. Both have to be named in one run.
  const { status, stderr } = runPhone({ VITE_AD_APP_ID: settings.VITE_REWARD_UNIT, VITE_INTERSTITIAL_UNIT: undefined });
  expect(status).toBe(1);
  expect(stderr.trim().split('\n')).toEqual([
    expect.stringMatching(/^VITE_AD_APP_ID is ".*", but .* has the form/),
    expect.stringMatching(/^VITE_INTERSTITIAL_UNIT is missing/),
  ]);
  // This holds only while no run has succeeded in the copy, so the test has to stay ahead of the
  // group below, which makes the project.
  expect(['android', app.webDir].filter((folder) => existsSync(join(project, folder)))).toEqual([]);
});

/** The phone's notch and gesture bar cover so many pixels at its edges. */
async function cover(tab: Page, insets: { left?: number; right?: number; bottom?: number }): Promise<void> {
  const devTools = await tab.context().newCDPSession(tab);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets });
}

/** A child with the app on a phone, at its start. */
async function startApp(setUp: Partial<Android> = {}, viewport = { width: 844, height: 390 }) {
  const child = await visitor(browser, `${origin}/`, { viewport, hasTouch: true, userAgent: 'Android' });
  const { tab } = child;
  // Everything from here to the opening has to be in place before the page loads: the fake phone's
  // behaviour, the routes, the dialogs' handler and the script that notes notices. Set up later,
  // they would miss what the app does at its start.
  const android = Object.assign(new Android(tab), setUp);
  await android.install(files);
  const alerts: string[] = [];
  tab.on('dialog', (dialog) => {
    alerts.push(dialog.message());
    // Once a page has a dialog listener, Playwright no longer closes dialogs itself, and an alert
    // left open would block the page.
    void dialog.accept();
  });
  const linkRequests: string[] = [];
  await tab.route(`${settings.VITE_LINK_SITE}/**`, (route) => {
    linkRequests.push(route.request().url());
    return route.fulfill({ json: {}, headers: { 'access-control-allow-origin': origin } });
  });
  // notices go by themselves, so the page writes them down
  await tab.addInitScript(() => {
    const notices: unknown[] = [];
    Object.assign(window, { notices });
    // The script runs before the page has a body, so it watches the whole document. It sees a
    // notice when the element itself is added; one whose text changed in place would not be noted.
    new MutationObserver((changes) => {
      for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
        // The first child holds the message, so the label of a notice's button doesn't get into
        // the list.
        if ((node as Element).id === 'notice') notices.push(node.firstChild?.textContent);
      }
    }).observe(document, { childList: true, subtree: true });
  });
  await child.opens('?console');
  const notices = () => tab.evaluate<string[]>('notices');

  return {
    ...child,
    android,
    alerts,
    linkRequests,
    notices,
    // The list grows from the start of the app and is compared as a whole, so a test names all
    // notices so far, in order and with repeats.
    reads: (...texts: string[]) => expect.poll(notices, longWait).toEqual(texts),
    answers: (button: string) => tab.locator('#notice').getByRole('button', { name: button, exact: true }).tap(),
    // The poll ends as soon as the count fits and doesn't notice a further call that comes later.
    // A test that must rule one out counts again afterwards.
    asked: (method: Parameters<Android['count']>[0], times: number) =>
      expect.poll(() => android.count(method), longWait).toBe(times),
    seesAd: (ad: string) => expect.poll(() => android.ad, longWait).toBe(ad),
    async entersLevel() {
      await child.presses('BtnPlay');
      await child.presses('BtnStart');
      await child.sees('Level1');
    },
    async reachesLevelUp(level: LevelNumber) {
      // This needs the object it was called on, so tests call it as child.reachesLevelUp and don't
      // take it out by destructuring.
      await this.entersLevel();
      await child.finishesLevel(level);
      await child.finds('BtnNext');
    },
  };
}

describe('with its settings', () => {
  beforeAll(() => {
    // The first run gets another app id, and the interstitial's unit in place of the reward's, and
    // the empty keystore stands for a file of the owner's. After the second run, old ids, doubled
    // entries or a lost file would show in the tests below.
    makeProject({ VITE_AD_APP_ID: 'ca-app-pub-9999999999999999~9999999999', VITE_REWARD_UNIT: settings.VITE_INTERSTITIAL_UNIT });
    writeFileSync(join(project, 'android/release.keystore'), '');
    makeProject();
  }, 600_000);

  test('a second run refreshes the project: new settings, nothing twice, nothing of the owner lost', () => {
    const manifest = read('AndroidManifest.xml');
    expect(manifest.match(/screenOrientation="\w*"/g)).toEqual(['screenOrientation="sensorLandscape"']);
    expect(manifest.match(/<application\s[^>]*appCategory="\w*"/g)).toEqual([expect.stringMatching(/"game"$/)]);
    expect(manifest.match(/ads\.APPLICATION_ID" android:value="@string\/ad_app_id"/g)).toHaveLength(1);
    // A library can bring its own permissions into the merged manifest. An entry marked with
    // tools:node="remove" takes this one out again, so its presence here means that the app
    // doesn't ask for it.
    expect(manifest.match(/<uses-permission [^>]*AD_ID[^>]*>/g)).toEqual([expect.stringContaining(' tools:node="remove"')]);
    expect(manifest.match(/xmlns:tools=/g)).toHaveLength(1);
    expect(read('res/values/strings.xml').match(/ca-app-pub[^<]*/g)).toEqual([settings.VITE_AD_APP_ID]);
    expect(existsSync(join(project, 'android/release.keystore'))).toBe(true);
  });

  test('the app fills the screen, has our pictures, turns old phones away, and carries its licences', async () => {
    const activity = read(`java/${app.appId.replaceAll('.', '/')}/MainActivity.java`);
    expect(activity).toMatch(new RegExp(`^package ${app.appId};.*hide\\(WindowInsetsCompat`, 's'));
    expect(read('res/values/styles.xml')).toContain('"windowSplashScreenAnimatedIcon">@drawable/splash<');
    const pictures = readdirSync(join(main, 'res'), { recursive: true, encoding: 'utf8' }).filter((path) =>
      path.endsWith('.png'),
    );
    // Without this, a folder with no pictures at all would pass, as the loop below would have
    // nothing to check.
    expect(pictures.length).toBeGreaterThan(0);
    for (const path of pictures) expect(await showsSkin(join(main, 'res', path)), `Rilou is in ${path}`).toBe(true);
    // The path climbs from main through src and app to the android folder. With the m flag, $
    // matches at the end of a line, so 24 can't be the beginning of a longer number; with the s
    // flag, the dots run across the lines between the two settings.
    expect(read('../../../variables.gradle')).toMatch(/minSdkVersion = 24$.*targetSdkVersion = 36$/ms);
    expect(existsSync(join(files, app.server.errorPath))).toBe(true);
    const plugins: { pkg: string }[] = JSON.parse(read('assets/capacitor.plugins.json'));
    expect(plugins).toHaveLength(3);
    const licences = read('assets/public/licences.txt').split('\n');
    expect(licences).toEqual(expect.arrayContaining(['@capacitor/core', ...plugins.map(({ pkg }) => pkg)]));
  });

  test("a browser loads none of the app's code", async () => {
    const { tab, opens, finds } = await visitor(browser, `${origin}/`, {});
    // The built files are served without the fake phone, so the page finds itself in a plain
    // browser. The listener for scripts is added before the page opens, and each script's path is
    // then looked up among the files on disk.
    await serve(tab, files);
    await tab.route(`${settings.VITE_LINK_SITE}/**`, (route) => route.fulfill({ json: {} }));
    const scripts: string[] = [];
    tab.on('request', (request) => request.resourceType() === 'script' && scripts.push(new URL(request.url()).pathname));
    await opens('?console');
    await finds('BtnPlay');
    expect(scripts.length).toBeGreaterThan(0);
    expect(scripts.filter((path) => /registerPlugin|AdMob/.test(readFileSync(join(files, path), 'utf8')))).toEqual([]);
  });

  test('the game starts without waiting for the plugin, and asks for no ad before child-directed is set', async () => {
    let finish = () => {};
    const { tab, android, finds, asked, linkRequests, notices } = await startApp({
      onInitialize: () =>
        new Promise((resolve) => {
          finish = resolve;
        }),
    });
    await finds('BtnPlay');
    // In the app the stage takes the whole window, here 844 by 390, and leaves no bars at the
    // sides as it does in a wide browser window.
    expect(await tab.locator('#canvas').boundingBox()).toEqual({ x: 0, y: 0, ...tab.viewportSize() });
    // The plugin's promise is still pending here, so a request for an ad that didn't wait for it
    // would show up as a second entry.
    expect(android.adCalls).toEqual([['initialize', { tagForChildDirectedTreatment: true }]]);
    finish();
    await asked('prepareRewardVideoAd', 1);
    expect(android.adCalls.slice(1)).toEqual([
      ['prepareRewardVideoAd', { adId: settings.VITE_REWARD_UNIT, immersiveMode: true }],
    ]);
    expect(linkRequests[0]).toMatch(/\?domain_name=localhost$/);
    expect(await notices()).toEqual([]);
  });

  test('notch and gesture bar lie beside the stage, also when the phone is turned round, and presses hit what is seen', async () => {
    const { tab, presses, sees, looksAt } = await startApp();
    const canvas = () => tab.locator('#canvas').boundingBox();
    await cover(tab, { left: 44, bottom: 21 });
    // The insets are taken off the window: 844 - 44 leaves a width of 800, and 390 - 21 a height
    // of 369.
    await expect.poll(canvas, longWait).toEqual({ x: 44, y: 0, width: 800, height: 369 });
    await presses('BtnSetting');
    await presses('BtnInstruction');
    await sees('InstructionScreen');
    await looksAt('9-notch');
    // the picture goes on beside the notch
    const pixels = await sharp(await tab.screenshot())
      .removeAlpha()
      .raw()
      .toBuffer();
    // For each row this reads the pixel at x 2, under the notch, and the one at x 44, the stage's
    // first column, each as one number of three bytes. Row 1 at x 2 begins at byte (844 + 2) * 3 =
    // 2538. The two have to be equal in each row, and more than 50 different colours rule out a
    // plain bar that would match by chance.
    const rows = Array.from({ length: 369 }, (_, y) => [2, 44].map((x) => pixels.readUIntBE((y * 844 + x) * 3, 3)));
    expect(new Set(rows.map(([beside]) => beside)).size).toBeGreaterThan(50);
    expect(rows.filter(([beside, edge]) => beside !== edge)).toEqual([]);
    await cover(tab, { right: 44, bottom: 21 });
    await expect.poll(canvas, longWait).toEqual({ x: 0, y: 0, width: 800, height: 369 });
    await presses('BtnBack');
    await sees('Welcome');
  });

  test.each([
    ['before', 'resume', 'dismissAd'],
    ['after', 'dismissAd', 'resume'],
  ] as const)(
    'a reward video opens Next, and the game is silent until both are over: resume %s the dismissal',
    async (_, first, second) => {
      const child = await startApp();
      const { tab, android } = child;
      await child.reachesLevelUp(1);
      expect(await child.lock()).toBe('lock');
      await child.presses('BtnNext');
      await child.seesAd('onRewardedVideoAd');
      // Next is open already while the video is still on the screen; the dismissal and the resume
      // matter for the sound.
      expect(await child.lock()).toBe('unlock');
      // The silence is checked before each of the two events, so one of them alone, whichever
      // comes first, must not bring the music back.
      for (const end of [first, second]) {
        await isSilent(tab, `before ${end}`);
        await android[end]();
      }
      await isHeard(tab);
      await child.asked('prepareRewardVideoAd', 2);
      await child.presses('BtnNext');
      await child.sees('LevelInstruction');
      expect(await child.notices()).toEqual([]);
    },
  );

  test.each(['show', 'fail'] as const)(
    'Play Again asks once for the interstitial that follows the last video: it may %s',
    async (onShow) => {
      const child = await startApp();
      const { tab, android } = child;
      await child.reachesLevelUp(9);
      await child.presses('BtnNext');
      await child.seesAd('onRewardedVideoAd');
      await android.dismissAd();
      await android.resume();
      // The reward video is requested after the interstitial, so once its second request is in,
      // the one before it can be read with at(-2).
      await child.asked('prepareRewardVideoAd', 2);
      expect(android.adCalls.at(-2)).toEqual([
        'prepareInterstitial',
        { adId: settings.VITE_INTERSTITIAL_UNIT, immersiveMode: true },
      ]);
      await child.presses('BtnNext');
      // Changed only now, since the reward video before it had to be shown without trouble.
      android.onShow = onShow;
      await child.presses('BtnPlayAgain');
      await child.asked('showInterstitial', 1);
      await child.sees('Welcome');
      if (onShow === 'show') {
        await child.seesAd('interstitialAd');
        await android.dismissAd();
        await isSilent(tab);
        await android.resume();
      }
      await isHeard(tab);
      // Back on the win screen with no video in between, Play Again must not bring another
      // interstitial. Waiting for the welcome screen's button makes sure that the press has had
      // its effect before the calls are counted.
      await tab.evaluate(() => (globalThis as GameWindow).game.goTo('win'));
      await child.presses('BtnPlayAgain');
      await child.finds('BtnPlay');
      expect(android.count('showInterstitial')).toBe(1);
    },
  );

  test.each(['fail', 'reject'] as const)(
    'when showing a video ends in a %s, the sound is back and a new one is fetched',
    async (onShow) => {
      const child = await startApp({ onShow });
      await child.reachesLevelUp(1);
      await child.presses('BtnNext');
      await child.asked('showRewardVideoAd', 1);
      await isHeard(child.tab);
      expect(await child.lock()).toBe('lock');
      child.android.onShow = 'show';
      // The failed video isn't offered again: this press gets a notice, and once the second
      // request is in, the next press shows the ad.
      await child.presses('BtnNext');
      await child.reads('Reward is loading...');
      await child.asked('prepareRewardVideoAd', 2);
      await child.presses('BtnNext');
      await child.seesAd('onRewardedVideoAd');
    },
  );

  test('a double tap asks for one video; when the plugin never answers, the sound is back and Next asks again', async () => {
    const child = await startApp({ onShow: 'ignore' });
    await child.reachesLevelUp(1);
    // in one go, however busy the machine is
    await child.tab.evaluate(
      ({ x, y }) => {
        for (const type of ['pointerdown', 'pointerup', 'pointerdown', 'pointerup']) {
          // The events are sent to whatever element lies at the button's place, and they bubble,
          // so a listener further up gets them as it would from a finger.
          document.elementFromPoint(x, y)?.dispatchEvent(new PointerEvent(type, { clientX: x, clientY: y, bubbles: true }));
        }
      },
      await child.finds('BtnNext'),
    );
    await child.asked('showRewardVideoAd', 1);
    await isHeard(child.tab);
    // Counted again after the sound has returned, so a second request from the double tap would
    // have had time to arrive.
    expect(child.android.count('showRewardVideoAd')).toBe(1);
    child.android.onShow = 'show';
    await child.presses('BtnNext');
    await child.seesAd('onRewardedVideoAd');
    expect(await child.lock()).toBe('unlock');
  });

  test('with no ad to be had, Next says so and tries again at each press, and Replay still works', async () => {
    const child = await startApp({ onPrepare: 'reject' });
    await child.reachesLevelUp(1);
    // The first request was made at the start of the app, so the two presses bring the second and
    // the third.
    for (const requests of [2, 3]) {
      await child.presses('BtnNext');
      await child.asked('prepareRewardVideoAd', requests);
    }
    await child.reads('Reward is loading...', 'Reward is loading...');
    expect([await child.lock(), child.android.count('showRewardVideoAd')]).toEqual(['lock', 0]);
    await child.tab.locator('#notice').waitFor({ state: 'detached' });
    await child.presses('BtnReplay');
    await child.sees('Level1');
  });

  test('offline and back: each change is told once, and Next asks for a connection until there is one', async () => {
    const [turnOn, required] = ['Turn on Data/Wi-Fi!', 'Internet is required to fetch you the reward'];
    const child = await startApp({ connectionType: 'none' });
    const { android } = child;
    await child.reachesLevelUp(1);
    // The phone was offline from the start, so this repeats what the app knows and must add no
    // notice. Answering the next one with Ok while still offline asks once more, which is why that
    // text is expected twice.
    await android.connect('none');
    await child.answers('OK');
    await child.presses('BtnNext');
    await child.answers('Ok');
    await child.reads(turnOn, required, required);
    // Three reports, but a single "Connected" in the list below: the second wifi changes nothing,
    // and going over to cellular is no new connection.
    for (const type of ['wifi', 'wifi', 'cellular'] as const) await android.connect(type);
    await child.presses('BtnNext');
    await child.asked('prepareRewardVideoAd', 2);
    await child.presses('BtnNext');
    await child.seesAd('onRewardedVideoAd');
    await android.connect('none');
    await child.reads(turnOn, required, required, 'Connected', 'Reward is loading...', turnOn);
    expect(await child.tab.locator('#notice').count()).toBe(1);
  });

  test('on a small phone the longest notice covers no button of any screen', async () => {
    const child = await startApp({ connectionType: 'none' }, { width: 612, height: 320 });
    const { tab } = child;
    await cover(tab, { left: 44 });
    await child.reachesLevelUp(1);
    await child.presses('BtnNext');
    await tab.getByText('Internet is required').waitFor();
    const covered = () =>
      tab.evaluate(() => {
        // The level-up panel lies over the level, so its buttons count when it is there, and
        // otherwise those of the current screen.
        const { currentScreen, levelUp } = (globalThis as GameWindow).game.state;
        const { left, right, top, bottom } = (document.getElementById('notice') as HTMLElement).getBoundingClientRect();
        const canvas = (document.getElementById('canvas') as HTMLElement).getBoundingClientRect();
        const names = new Set<string | undefined>();
        for (let x = left; x <= right; x += 3) {
          for (let y = top; y <= bottom; y += 3) {
            // The notice is measured in the window's pixels, the buttons in the stage's 800 by
            // 480. With a stage 568 wide that begins at 44, a point at x 328 becomes 284 * 800 /
            // 568 = 400. Points without a button give undefined and are filtered out below.
            names.add(
              (levelUp ?? currentScreen)?.parent?.pointed(((x - canvas.left) * 800) / canvas.width, (y * 480) / canvas.height, 1)
                ?.name,
            );
          }
        }
        return [...names].filter(Boolean);
      });
    await tab.screenshot({ path: '.cache/screens/9-notice.png' });
    expect(await covered()).toEqual([]);
    const screens = {
      welcome: 'BtnPlay',
      howToPlay: 'BtnBack',
      credits: 'BtnBack',
      levelInstruction: 'BtnStart',
      win: 'BtnPlayAgain',
    };
    for (const [screen, button] of Object.entries(screens)) {
      // The notice has to stay up while the screens change beneath it, since each round measures
      // it anew. Finding the screen's button first makes sure that the screen is really there.
      await tab.evaluate(`game.goTo('${screen}')`);
      await child.finds(button);
      expect(await covered(), screen).toEqual([]);
    }
  });

  test('back from the background, a level waits in silence for a tap', async () => {
    const child = await startApp();
    const { tab, android } = child;
    const patch = tab.getByText('Tap anywhere to start');
    await child.entersLevel();
    await android.pause();
    await isSilent(tab);
    await android.resume();
    await patch.waitFor();
    // Still silent although the app is in front again: in a level the sound returns with the tap,
    // not with the resume.
    await isSilent(tab);
    await tab.touchscreen.tap(200, 200);
    await patch.waitFor({ state: 'hidden' });
    await isHeard(tab);
  });

  test.each([
    ['is missing', { hasAdPlugin: false }],
    ["doesn't start", { onInitialize: () => Promise.reject(new Error('no ad service')) }],
  ])('when the ad plugin %s, the app says so once and Next is open', async (_, setUp) => {
    const child = await startApp(setUp);
    await child.reachesLevelUp(1);
    await child.presses('BtnNext');
    await child.sees('LevelInstruction');
    // The notice about the connection still comes, so the rest of the app goes on without the ad
    // plugin. After it, one alert and no request for a video are expected in all.
    await child.android.connect('none');
    await child.reads('Turn on Data/Wi-Fi!');
    expect([child.alerts, child.android.count('prepareRewardVideoAd')]).toEqual([['admob plugin not ready'], 0]);
  });
});
