import type { LayoutRectangle } from 'react-native';

const MAX_HEIGHT = 200;

export interface Placement {
  opensUp: boolean;
  frame: { top: number; left: number; width: number; height: number };
}

/**
 * Puts a list under its field, or over it if it is short of room there and has more above. `bounds`
 * are the highest and the lowest point that the list may reach.
 */
export function placeList(
  field: LayoutRectangle,
  contentHeight: number,
  bounds: { top: number; bottom: number },
): Placement {
  const fieldBottom = field.y + field.height;
  const above = field.y - bounds.top;
  const below = bounds.bottom - fieldBottom;
  const opensUp = below < Math.min(MAX_HEIGHT, above);
  const height = Math.min(contentHeight, MAX_HEIGHT, opensUp ? above : below);
  const top = opensUp ? field.y - height : fieldBottom;
  return { opensUp, frame: { top, left: field.x, width: field.width, height } };
}
