import type { Column } from '@/components/common/lists/Table';

/** Whether the text of a column, which is centred, is cut at this point of the table, from 0 to 1. */
function isTextCut(columns: readonly Column[], point: number): boolean {
  let rest = point * columns.reduce((sum, { width = 1 }) => sum + width, 0);
  for (const { width = 1 } of columns) {
    if (rest < width) return rest > width / 3 && rest < (2 * width) / 3;
    rest -= width;
  }
  return false;
}

/**
 * The width of a table of which only a part is visible. It shrinks until the edge cuts through a column:
 * between two columns, the table would look complete.
 */
export function scrolledWidth(columns: readonly Column[], width: number, visible: number): number {
  let shrunk = width;
  while (shrunk > visible && !isTextCut(columns, visible / shrunk)) shrunk--;
  return shrunk;
}
