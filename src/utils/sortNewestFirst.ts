import { parseDate } from './dates';

/** A sorted copy. Records without a valid date come last. */
export const sortNewestFirst = <Item extends { createdAt?: unknown; timeStamp?: unknown }>(
  items: readonly Item[],
): Item[] =>
  items
    .map((item) => ({
      item,
      time: parseDate(item.createdAt ?? item.timeStamp, 'ISO')?.valueOf() ?? 0,
    }))
    .sort((a, b) => b.time - a.time)
    .map(({ item }) => item);
