import { useState } from 'react';
import { Platform, type View } from 'react-native';

/** Web only: sent to views with an `onKeyDown` or `onKeyUp` handler. */
export interface KeyPress {
  nativeEvent: { key: string };
  preventDefault(): void;
  stopPropagation(): void;
}

const focus = (view: View | null) => view?.focus();

/**
 * Roving focus for a group of choices: Tab reaches one of them, and arrow keys move between them.
 * `initial`, if set, is focused as soon as it renders.
 */
export function useArrowFocus<Choice extends string | number>(initial?: Choice) {
  const [cursor, setCursor] = useState(
    initial === undefined ? undefined : { choice: initial, needsFocus: true },
  );
  return {
    /** The choice that last had the focus. */
    cursor: cursor?.choice,
    moveTo: (choice: Choice) => setCursor({ choice, needsFocus: true }),
    /** Props to spread on a choice's view. */
    focusProps: (choice: Choice, isTabStop: boolean) =>
      Platform.OS === 'web' && {
        tabIndex: isTabStop ? (0 as const) : (-1 as const),
        ref: cursor?.needsFocus && cursor.choice === choice ? focus : undefined,
        onFocus: () => setCursor({ choice, needsFocus: false }),
      },
  };
}
