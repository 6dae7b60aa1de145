import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Chapters } from './chapters.ts';

const text = (value: string) => new TextEncoder().encode(value);

/** A pack that holds the files "a" and "b". */
const list = text('[["a",3],["b",2]]');
const pack = new Uint8Array([0, 0, 0, list.length, ...list, ...text('onetw')]);
const page = '<!doctype html>'.repeat(9);

type Answer = (signal: AbortSignal) => Response;
const [busy, missing, offline] = [503, 404, 0].map(
  (status): Answer =>
    () => {
      if (status === 0) throw new TypeError('Failed to fetch');
      return new Response(page, { status });
    },
) as [Answer, Answer, Answer];

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockReturnValue();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** Sends the beginning of the pack, then nothing, and never ends. */
const stalls: Answer = (signal) =>
  new Response(
    new ReadableStream({
      start(stream) {
        stream.enqueue(pack.slice(0, 9));
        signal.addEventListener('abort', () => stream.error(signal.reason));
      },
    }),
  );

/** Loads one chapter from a server that gives these answers before the right one. */
async function load(answers: Answer[], importScript = async (_: string): Promise<unknown> => undefined) {
  const unpacked: string[] = [];
  const files = { pack: { url: 'packs/first.pack', size: pack.length }, scripts: ['clips.js'] };
  const chapters = new Chapters([files], {
    handleFileLoad: (name, file) => unpacked.push(`${name} ${new TextDecoder().decode(file)}`),
    importScript,
  });
  vi.stubGlobal(
    'fetch',
    async (_: string, { signal }: { signal: AbortSignal }) => answers.shift()?.(signal) ?? new Response(pack),
  );
  let done = false;
  let wasStuck = false;
  void Promise.all([chapters.loadFirst(), chapters.defineOthers()]).then(() => {
    done = true;
  });
  for (let second = 0; second < 300 && !done; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    wasStuck ||= chapters.isStuck;
    if (unpacked.length === 0) expect(chapters.ready(0)).toBeLessThan(1);
  }
  expect([done, chapters.ready(0), chapters.clipsDefined, chapters.isStuck]).toEqual([true, 1, 1, false]);
  return { unpacked, wasStuck };
}

test.each<[string, Answer[], wasStuck: boolean]>([
  ['there', [], false],
  ['there after a busy moment', [busy, busy], false],
  ['there after a long time offline', [...Array(20).fill(offline), busy], false],
  ['cut off once', [() => new Response(pack.slice(0, 9))], false],
  ['held up by a stalled connection', [stalls], false],
  ['missing for minutes', Array(20).fill(missing), true],
  ['a web page for minutes', Array(20).fill(() => new Response(page)), true],
])('a pack that is %s is retried until it loads', async (_, answers, wasStuck) => {
  expect(await load(answers)).toEqual({ unpacked: ['a one', 'b tw'], wasStuck });
});

test.each<[string, outcomes: ('fails' | 'hangs')[], onLine: boolean, wasStuck: boolean]>([
  ['fails once', ['fails'], true, false],
  ['is never answered', ['hangs', 'hangs'], true, false],
  ['keeps failing', Array(10).fill('fails'), true, true],
  ['keeps failing without a connection', Array(10).fill('fails'), false, false],
])('a script that %s is retried until it loads', async (_, outcomes, onLine, wasStuck) => {
  vi.stubGlobal('navigator', { onLine });
  // as browsers do, it remembers what became of each URL
  const imported = new Map<string, Promise<unknown>>();
  const loaded = await load([], (url) => {
    const outcome = outcomes.shift();
    const result = new Promise((resolve, reject) => {
      if (outcome === 'fails') reject(new TypeError('Failed to fetch'));
      else if (outcome !== 'hangs') resolve(undefined);
    });
    if (!imported.has(url)) imported.set(url, result);
    return imported.get(url) as Promise<unknown>;
  });
  expect(loaded.wasStuck).toBe(wasStuck);
});
