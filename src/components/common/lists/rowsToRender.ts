import type { Position } from './viewport';

/** In viewport heights. Their difference is the size of a batch: a larger one would drop frames. */
const TRIGGER_DISTANCE = 1;
const RENDER_DISTANCE = 1.5;

/** Row indexes, `end` excluded. */
export interface Range {
  start: number;
  end: number;
}

export interface Batch extends Range {
  /** The rows go above what the user sees, which a wrong height estimate would then move. */
  isAbove: boolean;
}

/** Whether a row is so far away that it needn't stay rendered. */
export const isFar = ({ top, bottom, viewportHeight }: Position) =>
  Math.max(-bottom, top - viewportHeight) > RENDER_DISTANCE * viewportHeight;

/** Which of the rows behind a spacer are near enough to render, if any. Heights include the gap. */
export function rowsToRender(
  first: number,
  heights: readonly number[],
  { top, bottom, viewportHeight }: Position,
): Batch | undefined {
  if (viewportHeight === 0 || bottom <= top) return undefined; // not laid out yet, or hidden
  const trigger = TRIGGER_DISTANCE * viewportHeight;
  if (bottom < -trigger || top > viewportHeight + trigger) return undefined;

  const reach = RENDER_DISTANCE * viewportHeight;
  let start = 0;
  let edge = top;
  for (; start < heights.length - 1; start++) {
    const below = edge + (heights[start] ?? 0);
    if (below > -reach) break;
    edge = below;
  }
  let end = start;
  for (; end < heights.length && edge < viewportHeight + reach; end++) edge += heights[end] ?? 0;
  return {
    start: first + start,
    end: first + Math.max(end, start + 1),
    isAbove: top < 0 && bottom <= viewportHeight,
  };
}
