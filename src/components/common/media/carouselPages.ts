/** Page numbers are unbounded in both directions and wrap around to a slide index. */
export const slideIndex = (page: number, count: number): number => ((page % count) + count) % count;

interface Movement {
  /** The current page, or the target of the transition. */
  page: number;
  /** The page the transition started from. */
  from: number;
}

/** The pages to render: all that the transition passes, plus a neighbour on each side. */
export function pagesToRender({ page, from }: Movement, count: number, loops: boolean): number[] {
  if (count === 0) return [];
  const firstOfCycle = page - slideIndex(page, count);
  const isEndless = loops && count > 1;
  const first = isEndless ? Number.NEGATIVE_INFINITY : firstOfCycle;
  const last = isEndless ? Number.POSITIVE_INFINITY : firstOfCycle + count - 1;
  const start = Math.max(first, Math.min(page, from) - 1);
  const end = Math.min(last, Math.max(page, from) + 1);
  return Array.from({ length: end - start + 1 }, (_, index) => start + index);
}

interface Swipe {
  /** Positive to the right. */
  distance: number;
  /** In milliseconds. */
  duration: number;
  width: number;
}

/** The page change a swipe causes. A short swipe only counts if it was fast. */
export function swipePageDelta({ distance, duration, width }: Swipe): -1 | 0 | 1 {
  const isFar = Math.abs(distance) > width / 3;
  const isQuick = Math.abs(distance) > 10 && Math.abs(distance) / duration > 0.3;
  if (!isFar && !isQuick) return 0;
  return distance < 0 ? 1 : -1;
}
