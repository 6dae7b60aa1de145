/*
 * Plays the phone, the ad plugin and the game around Ads, and checks what Ads does with their
 * events. Both fakes write to one log, so a test sees the order of sounds, notices and ad requests
 * across them. A test calls loadAd and playAd as the game would, answers for the plugin through
 * ad(), and empties the log with seen(), so that the next expectation covers only what came after.
 * The values in state are read at the moment of each call, which lets a test change the level or
 * the connection halfway.
 */
import { expect, test, vi } from 'vitest';
import type { AdKind } from '../../controller/page.ts';
import type { AdEvent, AdRequest, Host, HostEvent, Notice } from '../host/host.ts';
import { Ads } from './ads.ts';

// The timeouts in Ads pass only when a test advances the clock.
vi.useFakeTimers();

/** A fake phone and a fake game that log the calls they get. */
function phone({ withAds = true, isReady = true } = {}) {
  const log: string[] = [];
  const state = { gameStarted: false, currentLevel: 1, isOffline: false, interstitialIsReady: true };
  const hostListeners = new Map<HostEvent, () => void>();
  const adListeners = new Map<AdEvent, (kind: string) => void>();
  let notice: Notice | undefined;
  let getsReady = () => {};
  // A request with the wrong unit or with autoShow set fails the test here, before it reaches the
  // log.
  const prepare = (kind: AdKind) => (request: AdRequest) => {
    expect(request).toEqual({ unit: `unit of ${kind}`, autoShow: false, childDirected: 'yes' });
    log.push(`prepare ${kind}`);
  };
  const host: Host = {
    whenReady: (ready) => {
      getsReady = ready;
    },
    on: (event, listener) => hostListeners.set(event, listener),
    get isOffline() {
      return state.isOffline;
    },
    ads: withAds
      ? {
          prepareInterstitial: prepare('interstitial'),
          prepareRewardVideo: prepare('rewardvideo'),
          // Answers before it returns, so the show request is already in the log when playAd comes
          // back.
          isInterstitialReady: (answer) => answer(state.interstitialIsReady),
          showInterstitial: () => log.push('show interstitial'),
          showRewardVideo: () => log.push('show rewardvideo'),
          onAd: (event, listener) => adListeners.set(event, listener),
        }
      : undefined,
    // Keeps the latest notice, which is the one that pressNotice presses.
    notice: (shown) => {
      notice = shown;
      log.push(shown.text);
    },
    alert: (text) => log.push(`alert: ${text}`),
  };
  const ads = new Ads(
    host,
    { interstitial: 'unit of interstitial', rewardvideo: 'unit of rewardvideo' },
    {
      get gameStarted() {
        return state.gameStarted;
      },
      get currentLevel() {
        return state.currentLevel;
      },
      silence: (wanted) => log.push(wanted ? 'silence' : 'sound'),
      unlock: () => log.push('unlock'),
    },
  );
  // The bridge gets ready while gameStarted is still false. In the other order initAd would ask
  // for a reward video by itself, and the log would start with that request.
  if (isReady) getsReady();
  state.gameStarted = true;
  return {
    ads,
    state,
    getsReady,
    /** The calls logged since the last time. */
    seen: () => log.splice(0),
    emit: (event: HostEvent) => hostListeners.get(event)?.(),
    ad: (event: AdEvent, kind: string) => adListeners.get(event)?.(kind),
    pressNotice: () => notice?.pressed?.(),
  };
}

test('a prepared reward video unlocks Next as it begins, and the next one is prepared as it closes', () => {
  const { ads, ad, seen } = phone();
  ads.loadAd('rewardvideo', false);
  // The first request has set the state to 'loading', so this one is dropped and a single
  // 'prepare' is logged.
  ads.loadAd('rewardvideo', false);
  ad('loaded', 'rewardvideo');
  expect(seen()).toEqual(['prepare rewardvideo']);
  ads.playAd('rewardvideo', 'levelup');
  expect(ads.isAdPlaying).toBe(true);
  // a double tap
  ads.playAd('rewardvideo', 'levelup');
  // Ads puts the name in lower case before comparing it, so this spelling counts as 'rewardvideo'
  // too.
  ad('willPresent', 'RewardVideo');
  ad('presented', 'RewardVideo');
  // Far beyond the 1000 ms that a show request may hold the game: 'presented' has cleared that
  // timer, so no 'sound' follows.
  vi.advanceTimersByTime(30_000);
  expect(seen()).toEqual(['silence', 'show rewardvideo', 'silence', 'silence', 'unlock']);
  ad('dismissed', 'RewardVideo');
  expect(ads.isAdPlaying).toBe(false);
  expect(seen()).toEqual(['sound', 'prepare rewardvideo']);
});

test('the last level-up is followed by an interstitial, which is shown without unlocking anything', () => {
  const { ads, ad, seen, state } = phone();
  // From level 4 on, closing a level-up's reward video prepares an interstitial in place of
  // another reward video.
  state.currentLevel = 9;
  ads.loadAd('rewardvideo', false);
  ad('loaded', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  seen();
  ad('dismissed', 'rewardvideo');
  // A loaded interstitial sets off the request for the next reward video, which is why both are
  // logged.
  ad('loaded', 'interstitial');
  expect(seen()).toEqual(['sound', 'prepare interstitial', 'prepare rewardvideo']);
  ads.playAd('interstitial', 'welcome');
  ad('presented', 'interstitial');
  // Closing asks for a reward video once more, but that one is still 'loading' from before, so
  // only 'sound' is added.
  ad('dismissed', 'interstitial');
  expect(seen()).toEqual(['silence', 'show interstitial', 'silence', 'sound']);
  state.interstitialIsReady = false;
  ads.playAd('interstitial', 'welcome');
  expect(ads.isAdPlaying).toBe(false);
  expect(seen()).toEqual([]);
});

test('without a reward video the player is told why, and one is prepared once there is a connection', () => {
  const { ads, ad, seen, state, pressNotice } = phone();
  const [offline, loading] = ['Internet is required to fetch you the reward', 'Reward is loading...'];
  state.isOffline = true;
  ads.playAd('rewardvideo', 'levelup');
  pressNotice();
  expect(seen()).toEqual([offline, offline]);
  state.isOffline = false;
  pressNotice();
  // The notice is shown again, but no second request goes out while the first is on its way.
  ads.playAd('rewardvideo', 'levelup');
  expect(seen()).toEqual([loading, 'prepare rewardvideo', loading]);
  // Sets the state back to 'idle'; without that, the next press could not ask again.
  ad('failed', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  expect(seen()).toEqual([loading, 'prepare rewardvideo']);
});

test('an ad that fails to show gives the game back', () => {
  const { ads, ad, seen } = phone();
  ads.loadAd('rewardvideo', false);
  ad('loaded', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  seen();
  ad('failed', 'rewardvideo');
  expect(ads.isAdPlaying).toBe(false);
  // The failure itself prepares nothing: the next reward video is asked for when the player
  // presses again.
  expect(seen()).toEqual(['sound']);
});

test('a show request without an answer gives the game back and can be repeated; an ad that comes late still counts', () => {
  const { ads, ad, seen } = phone();
  ads.loadAd('rewardvideo', false);
  ad('loaded', 'rewardvideo');
  seen();
  ads.playAd('rewardvideo', 'levelup');
  vi.advanceTimersByTime(500);
  ads.playAd('rewardvideo', 'levelup');
  // Now 1100 ms after the first press. The second press was ignored and did not restart the timer,
  // which would otherwise run until 1500 ms.
  vi.advanceTimersByTime(600);
  expect([ads.isAdPlaying, seen()]).toEqual([false, ['silence', 'show rewardvideo', 'sound']]);
  ads.playAd('rewardvideo', 'levelup');
  vi.advanceTimersByTime(3000);
  ad('presented', 'rewardvideo');
  expect([ads.isAdPlaying, seen()]).toEqual([true, ['silence', 'show rewardvideo', 'sound', 'silence', 'unlock']]);
  // the answer to the second request
  ad('failed', 'rewardvideo');
  expect([ads.isAdPlaying, seen()]).toEqual([true, []]);
});

test.each([true, false])('a while after the app is back, its ad is over, once (the plugin says so: %s)', (isReported) => {
  const { ads, ad, emit, seen } = phone();
  ads.loadAd('rewardvideo', false);
  ad('loaded', 'rewardvideo');
  ads.playAd('rewardvideo', 'levelup');
  ad('presented', 'rewardvideo');
  seen();
  // Starts the 5000 ms after which the ad counts as closed; until then it still covers the game.
  emit('resume');
  expect(ads.isAdPlaying).toBe(true);
  if (isReported) ad('dismissed', 'rewardvideo');
  // If 'dismissed' came first, it has cleared the timer, so 'sound' and 'prepare' are logged once
  // in both cases.
  vi.advanceTimersByTime(10_000);
  expect([ads.isAdPlaying, seen()]).toEqual([false, ['sound', 'prepare rewardvideo']]);
});

test('a notice shows when the connection is lost, and when it is back during play', () => {
  const { emit, seen, state } = phone();
  state.gameStarted = false;
  emit('offline');
  emit('online');
  expect(seen()).toEqual(['Turn on Data/Wi-Fi!']);
  state.gameStarted = true;
  emit('online');
  expect(seen()).toEqual(['Connected']);
});

test('a bridge that is ready later than the welcome screen is asked nothing before, and for the reward video then', () => {
  const { ads, seen, getsReady } = phone({ isReady: false });
  ads.loadAd('rewardvideo', false);
  expect([ads.areAvailable, seen()]).toEqual([false, []]);
  // The request made too early was dropped, not queued. It is made anew here because gameStarted
  // is true by now.
  getsReady();
  expect([ads.areAvailable, seen()]).toEqual([true, ['prepare rewardvideo']]);
});

test('an app without the plugin says so once, and asks for nothing', () => {
  const { ads, seen } = phone({ withAds: false });
  ads.loadAd('rewardvideo', false);
  ads.playAd('rewardvideo', 'levelup');
  expect(seen()).toEqual(['alert: admob plugin not ready']);
});
