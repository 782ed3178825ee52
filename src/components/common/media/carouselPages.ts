/** Pages go on for ever in both directions; each shows one of the slides. */
export const slideOf = (page: number, count: number): number => ((page % count) + count) % count;

interface Movement {
  /** The page now shown, or moved to. */
  page: number;
  /** Where the movement began. */
  from: number;
}

/** The pages to draw: all that a movement passes, and one more on both sides where there is one. */
export function pagesInReach({ page, from }: Movement, count: number, loops: boolean): number[] {
  if (count === 0) return [];
  const firstOfRound = page - slideOf(page, count);
  const isEndless = loops && count > 1;
  const first = isEndless ? Number.NEGATIVE_INFINITY : firstOfRound;
  const last = isEndless ? Number.POSITIVE_INFINITY : firstOfRound + count - 1;
  const start = Math.max(first, Math.min(page, from) - 1);
  const end = Math.min(last, Math.max(page, from) + 1);
  return Array.from({ length: end - start + 1 }, (_, place) => start + place);
}

interface Swipe {
  /** To the right. */
  distance: number;
  /** In milliseconds. */
  duration: number;
  width: number;
}

/** How many pages a swipe turns: a short one only when it was quick. */
export function pagesTurned({ distance, duration, width }: Swipe): -1 | 0 | 1 {
  const isFar = Math.abs(distance) > width / 3;
  const isQuick = Math.abs(distance) > 10 && Math.abs(distance) / duration > 0.3;
  if (!isFar && !isQuick) return 0;
  return distance < 0 ? 1 : -1;
}
