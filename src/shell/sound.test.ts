/*
 * Runs Sounds against a fake audio device whose state the tests switch by hand and whose decoding
 * takes a second of fake time. All fake nodes share one start mock, so its calls count the sounds
 * that have begun. The tests cover sounds that have to wait for the device or their file, a
 * refused decoding, a device that is slow to start and one that can't be had.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Sounds } from './sound.ts';

/** In milliseconds, as on a phone that is still busy with a minute of music: longer than a sound may be late. */
const decoding = 1000;

/**
 * Shared by all tests and not reset before each, as are the calls of start; a test that depends on
 * them sets or clears them first.
 */
let state = 'running';
const start = vi.fn();
const decode = vi.fn(() => new Promise((resolve) => setTimeout(resolve, decoding, {})));

class Device {
  get state() {
    return state;
  }
  decodeAudioData = decode;
}

/**
 * One class serves for gain, source and compressor. connect returns its argument, as in the
 * browser, so that calls can be chained.
 */
class Node {
  gain = {};
  connect = (next: Node) => next;
  start = start;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('addEventListener', vi.fn());
  vi.stubGlobal('navigator', {});
  vi.stubGlobal('document', {});
  // Also puts the ordinary device back after a test that has replaced it with its own.
  vi.stubGlobal('AudioContext', Device);
  vi.stubGlobal('GainNode', Node);
  vi.stubGlobal('AudioBufferSourceNode', Node);
  vi.stubGlobal('DynamicsCompressorNode', Node);
  vi.spyOn(console, 'warn').mockReturnValue();
});

test.each<[what: string, late: number, loop: boolean, heard: boolean]>([
  ['a click, a moment late', 100, false, true],
  ['a line that would be over', 3000, false, false],
  ['music', 3000, true, true],
])('with the audio device off, or before its file is there, %s', async (_, late, loop, heard) => {
  const sounds = new Sounds();
  sounds.prepare();
  for (const missing of ['device', 'file']) {
    start.mockClear();
    state = missing === 'device' ? 'suspended' : 'running';
    // Each round has its own sound, because the file of the first one is already there when the
    // second round begins.
    const id = missing === 'device' ? 'yesSound' : 'noTSound';
    if (missing === 'device') sounds.add(id, new Uint8Array(1));
    sounds.play(id, loop);
    sounds.startWaiting();
    await vi.advanceTimersByTimeAsync(late);
    // Nothing may start while the device is suspended or the file is missing, however often
    // waiting sounds are tried.
    expect(start).toHaveBeenCalledTimes(0);
    state = 'running';
    sounds.add(id, new Uint8Array(1));
    sounds.startWaiting();
    // In the round without a file, the click can start 100 + 1000 = 1100 milliseconds after play
    // at the earliest, and is still expected. The line, at 3000 or more, is dropped, while music
    // starts however late it is.
    await vi.advanceTimersByTimeAsync(decoding);
    sounds.startWaiting();
    expect(start).toHaveBeenCalledTimes(heard ? 1 : 0);
  }
});

test('a sound that a page which was left refused to decode is heard', async () => {
  start.mockClear();
  decode.mockRejectedValueOnce(new Error('refused'));
  const sounds = new Sounds();
  sounds.prepare();
  sounds.add('yesSound', new Uint8Array(1));
  sounds.play('yesSound');
  // The refusal applies to one call only. A second decoding takes one of these two seconds, which
  // leaves the other for the wait before it.
  await vi.advanceTimersByTimeAsync(2 * decoding);
  expect(start).toHaveBeenCalledTimes(1);
});

test('a device that takes 2.5 seconds to start is not disturbed', async () => {
  let starting: NodeJS.Timeout | undefined;
  vi.stubGlobal(
    'AudioContext',
    class extends Device {
      currentTime = 60;
      async resume() {
        // Further calls of resume don't prolong the start, but suspend cancels it, and the next
        // resume begins again at zero.
        starting ??= setTimeout(() => {
          state = 'running';
        }, 2500);
      }
      async suspend() {
        clearTimeout(starting);
        starting = undefined;
      }
    },
  );
  state = 'suspended';
  const sounds = new Sounds();
  sounds.prepare();
  sounds.resume();
  // Checks come at 0, 1000 and 2000 milliseconds. A restart at 1000 would put off the running
  // state to 3500, past the end of the loop at 3000, and the test would fail.
  for (let seconds = 0; seconds < 3; seconds++) {
    sounds.restartIfStuck();
    await vi.advanceTimersByTimeAsync(1000);
  }
  expect(state).toBe('running');
});

test('where the browser gives no audio device, the game plays in silence', () => {
  vi.spyOn(console, 'info').mockReturnValue();
  vi.stubGlobal(
    'AudioContext',
    class {
      constructor() {
        throw new Error('no device');
      }
    },
  );
  const sounds = new Sounds();
  sounds.prepare();
  sounds.add('yesSound', new Uint8Array(1));
  // There is nothing to compare here: the test passes if none of these calls throws, including
  // stop with whatever play returned without a device.
  sounds.stop(sounds.play('yesSound'));
  sounds.silence('pause', true);
  sounds.resume();
});
