import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Chapters } from './chapters.ts';

const text = (value: string) => new TextEncoder().encode(value);

/** A pack that holds the files "a" and "b". */
const list = text('[["a",3],["b",2]]');
const pack = new Uint8Array([0, 0, 0, list.length, ...list, ...text('onetw')]);
const page = '<!doctype html>'.repeat(9);

type Answer = () => Response;
const [busy, missing, offline] = [503, 404, 0].map(
  (status): Answer =>
    () => {
      if (status === 0) throw new TypeError('Failed to fetch');
      return new Response(page, { status });
    },
) as [Answer, Answer, Answer];

beforeEach(() => {
  vi.useFakeTimers();
  for (const kind of ['info', 'error'] as const) vi.spyOn(console, kind).mockReturnValue();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test.each<[string, Answer[], files: string[], requests: number]>([
  ['there', [], ['a one', 'b tw'], 1],
  ['there after a busy moment', [busy, busy], ['a one', 'b tw'], 3],
  ['there after a long tunnel', [...Array(20).fill(offline), busy], ['a one', 'b tw'], 22],
  ['missing', Array(20).fill(missing), [], 1],
  ['never given out by a busy server', Array(20).fill(busy), [], 5],
  ['a web page', Array(20).fill(() => new Response(page)), [], 5],
  ['cut off once', [() => new Response(pack.slice(0, 9))], ['a one', 'b tw'], 2],
])('the game starts with a pack that is %s', async (_, answers, files, requests) => {
  const send = vi.fn(async () => (answers.shift() ?? (() => new Response(pack)))());
  vi.stubGlobal('fetch', send);
  const unpacked: string[] = [];
  const chapter = { address: 'packs/first.pack', size: pack.length, loadClips: async () => {} };
  const chapters = new Chapters([chapter], (name, file) => unpacked.push(`${name} ${new TextDecoder().decode(file)}`));
  expect(chapters.ready(0)).toBe(0);
  const start = chapters.loadFirst();
  await vi.runAllTimersAsync();
  await start;
  expect(unpacked).toEqual(files);
  expect(send).toHaveBeenCalledTimes(requests);
  expect(chapters.ready(0)).toBe(1);
});
