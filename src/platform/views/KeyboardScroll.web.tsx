import { type PropsWithChildren, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import type { KeyboardScrollProps } from './KeyboardScroll';

const ROLES_BY_KEY: Partial<Record<string, string[]>> = {
  ' ': ['checkbox', 'radio', 'switch', 'tab', 'option', 'menuitem'],
  Enter: ['link'],
};

/** react-native-web supports keyboard activation for buttons only. */
function pressByKey(event: KeyboardEvent): void {
  const { key, target } = event;
  if (!(target instanceof HTMLElement) || target.hasAttribute('href')) return;
  if (!ROLES_BY_KEY[key]?.includes(target.role ?? '')) return;
  event.preventDefault(); // the page would scroll
  target.click();
}

export function KeyboardProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    document.addEventListener('keydown', pressByKey);
    return () => document.removeEventListener('keydown', pressByKey);
  }, []);
  return children;
}

/** Browsers keep the page above the keyboard. */
export const AboveKeyboard = View;
export const ClearOfKeyboard = View;
export const useIsKeyboardShown = () => false;

/** Browsers scroll the focused field into view themselves. A mouse wheel drags the page, too. */
export const KeyboardScroll = ({
  bottomOffset,
  extraKeyboardSpace,
  ...props
}: KeyboardScrollProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    {...{ onWheel: props.onScrollBeginDrag }}
    {...props}
  />
);
