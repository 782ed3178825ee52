import type { Position } from '@/components/common/lists/viewport';

/** Whether a marker at the end of a text is on the screen. Before the first layout it isn't. */
export const checkVisibility = ({ top, viewportHeight }: Position): boolean =>
  viewportHeight > 0 && Math.floor(top) <= viewportHeight;
