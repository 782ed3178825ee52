import { type PropsWithChildren, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import type { KeyboardScrollProps } from './KeyboardScroll';

const PRESSED_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab', 'option', 'menuitem'];

/** react-native-web lets Space press buttons only. */
function pressBySpace(event: KeyboardEvent): void {
  const { key, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!PRESSED_BY_SPACE.includes(target.role ?? '')) return;
  event.preventDefault(); // the page would scroll
  target.click();
}

export function KeyboardProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    document.addEventListener('keydown', pressBySpace);
    return () => document.removeEventListener('keydown', pressBySpace);
  }, []);
  return children;
}

/** Browsers keep the page above the keyboard. */
export const AboveKeyboard = View;

/** Browsers scroll the focused field into view themselves. */
export const KeyboardScroll = ({ bottomOffset, ...props }: KeyboardScrollProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
