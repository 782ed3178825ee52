/** Random numbers that are the same for the same seed. */
export function createRandom(seed: number) {
  let state = Math.imul(seed, 2654435761);
  function next(): number {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  return {
    next,
    chance: (share: number) => next() < share,
    /** A whole number. */
    between: (low: number, high: number) => Math.round(low + next() * (high - low)),
    pick<Item>(
      items: readonly [Item, ...Item[]] | readonly Item[],
      weightOf: (item: Item) => number = () => 1,
    ): Item {
      let left = next() * items.reduce((sum, item) => sum + weightOf(item), 0);
      const found = items.find((item) => {
        left -= weightOf(item);
        return left < 0;
      });
      return found ?? (items[0] as Item);
    },
  };
}

export type Random = ReturnType<typeof createRandom>;
