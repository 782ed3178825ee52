import type { ViewStyle } from 'react-native';

/** For what is dragged sideways: browsers would scroll the page or mark text in the middle of it. */
export const draggable: ViewStyle & { touchAction: string; userSelect: string } = {
  touchAction: 'pan-y',
  userSelect: 'none',
};
