/*
 * Checks that Chapters gets a pack or a script in the end, whatever the server does before. load()
 * builds two chapters, lets the first arrive without trouble, and feeds a list of bad answers to
 * the requests for the second one's pack. Its result is the byte offset at which each request
 * started, which shows whether the bytes already received were kept or thrown away. Time is faked,
 * so minutes of retries pass at once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Chapters } from './chapters.ts';

const text = (value: string) => new TextEncoder().encode(value);

/** A pack that holds the files "a" and "b". */
const list = text('[["a",3],["b",2]]');
/**
 * Four bytes that end in the length of the list, the list itself, then the files back to back: 4 +
 * 17 + 5 = 26 bytes. "a" is the "one" from byte 21, "b" the "tw" from byte 24.
 */
const pack = new Uint8Array([0, 0, 0, list.length, ...list, ...text('onetw')]);

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockReturnValue();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

interface Asked {
  url: string;
  /** the first byte that is asked for, 0 for the whole file */
  from: number;
  signal: AbortSignal;
}

type Answer = (asked: Asked) => Response | Promise<Response>;

/**
 * Settles only when the signal aborts, as a fetch without an answer does.
 */
const never = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

/** Sends some bytes of the pack, then breaks off, or goes on for ever without sending any more. */
function sending(first: number, length: number, end: 'breaks' | 'stalls' | 'ends', headers?: HeadersInit): Answer {
  return ({ signal }) => {
    const body = new ReadableStream({
      async start(stream) {
        stream.enqueue(pack.slice(first, first + length));
        if (end === 'stalls') await never(signal).catch(() => {});
        // what was sent is read first
        if (end !== 'ends') setTimeout(() => stream.error(new TypeError('network error')));
        else stream.close();
      },
    });
    // Without headers the status is 200, even if a part was asked for: that is a server which
    // ignores ranges.
    return new Response(body, headers ? { status: 206, headers } : {});
  };
}
/**
 * For 9 this gives "bytes 9-25/26": the last position is inclusive.
 */
const partFrom = (first: number) => ({ 'content-range': `bytes ${first}-${pack.length - 1}/${pack.length}` });

const status =
  (code: number): Answer =>
  () =>
    new Response('', { status: code });
/**
 * Arrives with status 200, so only its content tells that it is no pack.
 */
const webPage: Answer = () => new Response('<!doctype html>');
const refused: Answer = () => Promise.reject(new TypeError('Failed to fetch'));
const silent: Answer = ({ signal }) => never(signal);

/** Keeps its promises: the rest, if that is asked for. */
const good: Answer = (asked) =>
  asked.from > 0 ? sending(asked.from, 99, 'ends', partFrom(asked.from))(asked) : new Response(pack);

/** Loads two chapters. For the second one's pack the server gives these answers before the right one. */
async function load(answers: Answer[], importScript = async (_: string): Promise<unknown> => undefined) {
  const unpacked: string[] = [];
  const asked: Asked[] = [];
  const chapters = new Chapters(
    [
      { pack: { url: 'first.pack', size: pack.length }, scripts: [] },
      { pack: { url: 'second.pack', size: pack.length }, scripts: ['clips.js'] },
    ],
    { handleFileLoad: (name, file) => unpacked.push(`${name} ${new TextDecoder().decode(file)}`), importScript },
  );
  vi.stubGlobal('fetch', async (url: string, { signal, headers }: { signal: AbortSignal; headers: { range?: string } }) => {
    if (url === 'first.pack') return new Response(pack);
    // The first number in the range header is the offset; a request without that header counts as
    // 0.
    const request = { url, signal, from: Number(/\d+/.exec(headers.range ?? '0')) };
    asked.push(request);
    return (answers.shift() ?? good)(request);
  });
  await chapters.loadFirst();
  // One of two chapters has its clips, hence 0.5. The splice also empties the list, so that later
  // it holds the second chapter's files alone.
  expect([chapters.ready(0), chapters.clipsReady(0), chapters.clipsReady(1), unpacked.splice(0).length]).toEqual([1, 1, 0.5, 2]);
  let done = false;
  void Promise.all([chapters.fetchOthers(), chapters.defineOthers()]).then(() => {
    done = true;
  });
  // Steps through up to 300 seconds. Twenty failures need about 136 of them: waits of 0.5, 1, 2
  // and 4 seconds, then sixteen of 8.
  for (let second = 0; second < 300 && !done; second++) await vi.advanceTimersByTimeAsync(1000);
  expect([done, chapters.ready(1), chapters.clipsReady(1)]).toEqual([true, 1, 1]);
  expect(unpacked).toEqual(['a one', 'b tw']);
  expect(new Set(asked.map(({ url }) => url)).size, 'each request has a URL of its own').toBe(asked.length);
  return asked.map(({ from }) => from);
}

// Each row gives the answers and the offsets then asked for. In "broken off again and again", 9
// bytes come, then 1 more, then none, so the requests start at 0, 9, 10 and 10. An offset that
// returns to 0 means the pack was started afresh, as after a 416 or a part that begins elsewhere.
test.each<[string, Answer[], askedFrom: number[]]>([
  ['there', [], [0]],
  ['missing for minutes', Array(20).fill(status(404)), Array(21).fill(0)],
  ['a web page for minutes', Array(20).fill(webPage), Array(21).fill(0)],
  ['out of reach, then never answered', [refused, silent], [0, 0, 0]],
  ['broken off again and again', [sending(0, 9, 'breaks'), sending(9, 1, 'stalls', partFrom(9)), refused], [0, 9, 10, 10]],
  ['cut short without an error', [sending(0, 22, 'ends')], [0, 22]],
  ['always sent whole', [sending(0, 9, 'breaks'), sending(0, 5, 'breaks'), sending(0, 99, 'ends')], [0, 9, 9]],
  ['refused in parts', [sending(0, 9, 'breaks'), status(416), sending(0, 12, 'breaks')], [0, 9, 0, 12]],
  ['sent in other parts', [sending(0, 9, 'breaks'), sending(12, 99, 'ends', partFrom(12))], [0, 9, 0]],
  ['compressed', [sending(0, 9, 'breaks'), sending(9, 99, 'ends', { ...partFrom(9), 'content-encoding': 'gzip' })], [0, 9, 0]],
  ['a web page in between', [sending(0, 9, 'breaks'), webPage], [0, 9, 9]],
])('a pack that is %s comes in the end; what has come is not asked for again', async (_, answers, askedFrom) => {
  expect(await load(answers)).toEqual(askedFrom);
});

test.each<[string, outcomes: ('fails' | 'hangs')[]]>([
  ['fails again and again', Array(10).fill('fails')],
  ['is never answered', ['hangs', 'hangs']],
])('a script that %s is retried until it loads', async (_, outcomes) => {
  // as browsers do, it remembers what became of each URL
  const imported = new Map<string, Promise<unknown>>();
  // Once the outcomes are used up, a script loads.
  await load([], (url) => {
    const outcome = outcomes.shift();
    const result = new Promise((resolve, reject) => {
      if (outcome === 'fails') reject(new TypeError('Failed to fetch'));
      else if (outcome !== 'hangs') resolve(undefined);
    });
    // A retry with an earlier URL would get that URL's old promise, failed or hanging, and never
    // succeed. So each try needs a new address.
    if (!imported.has(url)) imported.set(url, result);
    return imported.get(url) as Promise<unknown>;
  });
});
