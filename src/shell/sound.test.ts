import { beforeEach, expect, test, vi } from 'vitest';
import { Sounds } from './sound.ts';

const { device, started } = vi.hoisted(() => ({
  device: { state: 'running', resume: async () => {} },
  started: [] as unknown[],
}));

vi.mock('howler', () => ({
  Howler: { ctx: device },
  Howl: class {
    on() {}
    loop() {}
    volume() {}
    play() {
      started.push(this);
    }
  },
}));

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('addEventListener', vi.fn());
  vi.spyOn(console, 'warn').mockReturnValue();
  started.length = 0;
});

test.each<[what: string, late: number, loop: boolean, heard: boolean]>([
  ['a click, a moment late', 100, false, true],
  ['a line that would be over', 3000, false, false],
  ['music', 3000, true, true],
])('with the audio device off, or before its file is there, %s', (_, late, loop, heard) => {
  const sounds = new Sounds();
  for (const missing of ['device', 'file']) {
    started.length = 0;
    device.state = missing === 'device' ? 'suspended' : 'running';
    const id = missing === 'device' ? 'yesSound' : 'noTSound';
    if (missing === 'device') sounds.add(id, new Uint8Array(1));
    sounds.play(id, loop);
    sounds.startWaiting();
    expect(started).toHaveLength(0);
    vi.advanceTimersByTime(late);
    device.state = 'running';
    sounds.add(id, new Uint8Array(1));
    sounds.startWaiting();
    sounds.startWaiting();
    expect(started).toHaveLength(heard ? 1 : 0);
  }
});
