import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS, notePress } from '../lastPress';

let ignoredUntil = Number.NEGATIVE_INFINITY;
let isTouchIgnored = false;

/**
 * Call this when a press has opened a screen or uncovered one: the second tap of a double tap would
 * land there.
 */
export function ignoreSecondTap(): void {
  ignoredUntil = performance.now() + DOUBLE_TAP_MS;
}

/** For native buttons, which the shield can't keep from being pressed. */
export const ignoresTaps = (): boolean => performance.now() < ignoredUntil;

function filterStart(event: GestureResponderEvent): boolean {
  isTouchIgnored = ignoresTaps();
  return filterMove(event);
}

/**
 * Nothing below is offered an ignored touch. The shield doesn't take it either: native scroll views
 * stand still while a view around them has the touch.
 */
function filterMove(event: GestureResponderEvent): boolean {
  if (isTouchIgnored) event.stopPropagation();
  return false;
}

/** Keeps second taps from its children, modals included. Scrolling and typing go on. */
export function PressShield({ children }: { children: ReactNode }) {
  return (
    <View
      style={styles.app}
      onTouchStart={notePress}
      onStartShouldSetResponderCapture={filterStart}
      onMoveShouldSetResponderCapture={filterMove}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
