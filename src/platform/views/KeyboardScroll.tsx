import { type Ref, useState } from 'react';
import { Platform, type ScrollView, type ScrollViewProps, type ViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import { DragContext } from './draggable';

export {
  KeyboardProvider,
  /** Moves its children up with the keyboard. */
  KeyboardStickyView as AboveKeyboard,
} from 'react-native-keyboard-controller';

export interface KeyboardScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The gap between the focused field and the keyboard. */
  bottomOffset?: number;
  /** More room to scroll while the keyboard is open, for what lies on top of it. */
  extraKeyboardSpace?: number;
}

/** A scroll view that keeps the focused field above the keyboard. */
export function KeyboardScroll({ ref, ...props }: KeyboardScrollProps) {
  const [isDragging, setIsDragging] = useState(false);
  return (
    <DragContext value={setIsDragging}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        // iOS scrolls during a drag, too. The first stops that from beginning, the second what has begun.
        canCancelContentTouches={!isDragging}
        scrollEnabled={!isDragging}
        {...props}
        ref={ref as Ref<KeyboardAwareScrollViewRef>} // the library's ref extends ScrollView
      />
    </DragContext>
  );
}

export const useIsKeyboardShown = (): boolean => useKeyboardState(({ isVisible }) => isVisible);

/** Shrinks a web view in a modal by the keyboard's height. On iOS the web view does that itself. */
export const ClearOfKeyboard = (props: ClearOfKeyboardProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} {...props} />
);

interface ClearOfKeyboardProps extends Pick<ViewProps, 'style' | 'children'> {
  /** Set below the navigator's header, whose height the view's own layout doesn't include. */
  automaticOffset?: boolean;
}
