import type { ViewStyle } from 'react-native';

/** For views that are dragged horizontally: stops the browser from scrolling or selecting text. */
export const draggable: ViewStyle & { touchAction: string; userSelect: string } = {
  touchAction: 'pan-y',
  userSelect: 'none',
};
