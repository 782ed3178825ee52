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

/** Which of the rows behind a spacer are near enough to render, if any. */
export function rowsToRender(
  { start, end }: Range,
  { top, bottom, viewportHeight }: Position,
): Batch | undefined {
  if (viewportHeight === 0 || bottom <= top) return undefined; // not laid out yet, or hidden
  const trigger = TRIGGER_DISTANCE * viewportHeight;
  if (bottom < -trigger || top > viewportHeight + trigger) return undefined;

  const rowHeight = (bottom - top) / (end - start);
  const reach = RENDER_DISTANCE * viewportHeight;
  return {
    start: Math.max(start, start + Math.floor((-reach - top) / rowHeight)),
    end: Math.min(end, start + Math.ceil((viewportHeight + reach - top) / rowHeight)),
    isAbove: top < 0 && bottom <= viewportHeight,
  };
}
