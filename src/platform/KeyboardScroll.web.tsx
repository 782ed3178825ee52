import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import type { KeyboardScrollProps } from './KeyboardScroll';

export const KeyboardProvider = ({ children }: PropsWithChildren) => children;

/** Browsers keep the page above the keyboard. */
export const AboveKeyboard = View;

/** Browsers scroll the focused field into view themselves. */
export const KeyboardScroll = ({ bottomOffset, ...props }: KeyboardScrollProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
