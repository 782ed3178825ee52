import type { View } from 'react-native';

/** Whether the focused control is in this view. */
export const hasFocus = (view: View): boolean =>
  (view as unknown as HTMLElement).contains(document.activeElement);
