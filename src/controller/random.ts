/** The game's only random number generator: the same seed gives the same game. */
export interface Random {
  /** from 0 up to, but not including, 1 */
  next(): number;
}

export function createRandom(seed: number): Random {
  let state = seed >>> 0;
  return {
    next() {
      state = (state + 0x6d2b79f5) >>> 0;
      let mixed = Math.imul(state ^ (state >>> 15), state | 1);
      mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
      return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
    },
  };
}

/** One of the list, each as likely as the others. */
export function pickRandom<Item>(random: Random, list: readonly Item[]): Item | undefined {
  return list[Math.floor(random.next() * list.length)];
}

/** One of a list that isn't empty, and the others. */
export function drawRandom<Item>(random: Random, list: readonly Item[]): [drawn: Item, others: Item[]] {
  const drawn = pickRandom(random, list) as Item;
  return [drawn, list.filter((other) => other !== drawn)];
}

/** The same items in another order, each order as likely as the others. */
export function shuffled<Item>(random: Random, list: readonly Item[]): Item[] {
  if (list.length === 0) return [];
  const [first, others] = drawRandom(random, list);
  return [first, ...shuffled(random, others)];
}
