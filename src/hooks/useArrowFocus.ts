import { useState } from 'react';
import { Platform, type View } from 'react-native';

/** Only browsers send these, to views that are given `onKeyDown` or `onKeyUp`. */
export interface KeyPress {
  nativeEvent: { key: string };
  preventDefault(): void;
  stopPropagation(): void;
}

const focus = (view: View | null) => view?.focus();

/**
 * For a keyboard in front of many choices: Tab reaches one of them, arrow keys lead on from there.
 * The first choice, where one is given, gets the focus as soon as it is drawn.
 */
export function useArrowFocus<Choice extends string | number>(first?: Choice) {
  const [cursor, setCursor] = useState(
    first === undefined ? undefined : { choice: first, isNew: true },
  );
  return {
    /** The choice that last had the focus. */
    cursor: cursor?.choice,
    moveTo: (choice: Choice) => setCursor({ choice, isNew: true }),
    /** Props of the view that stands for a choice. */
    focusProps: (choice: Choice, isReachedByTab: boolean) =>
      Platform.OS === 'web' && {
        tabIndex: isReachedByTab ? (0 as const) : (-1 as const),
        ref: cursor?.isNew && cursor.choice === choice ? focus : undefined,
        onFocus: () => setCursor({ choice, isNew: false }),
      },
  };
}
