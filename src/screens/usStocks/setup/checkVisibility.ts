import type { Position } from '@/components/common/lists/viewport';

/** Browsers scroll a focused link into view without the whole of its line. */
const TOLERANCE = 4;

/** Whether the end of a text is on the screen. Before the first layout it isn't. */
export const checkVisibility = ({ top, viewportHeight }: Position): boolean =>
  viewportHeight > 0 && top <= viewportHeight + TOLERANCE;
