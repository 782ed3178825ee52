import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';

export {
  KeyboardProvider,
  /** Moves its children up with the keyboard. */
  KeyboardStickyView as AboveKeyboard,
} from 'react-native-keyboard-controller';

export interface KeyboardScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The gap between the focused field and the keyboard. */
  bottomOffset?: number;
}

/** A scroll view that keeps the focused field above the keyboard. */
export const KeyboardScroll = ({ ref, ...props }: KeyboardScrollProps) => (
  <KeyboardAwareScrollView
    keyboardShouldPersistTaps="handled"
    {...props}
    ref={ref as Ref<KeyboardAwareScrollViewRef>} // the library's ref extends ScrollView
  />
);
