import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS, isSamePlace, lastPress, notePress, type Place } from '../lastPress';

let ignoredUntil = Number.NEGATIVE_INFINITY;
let isIgnoredPlace = (_: Place) => false;
let isTouchIgnored = false;

/**
 * Call this when something else has appeared where the user has pressed: the second tap of a double
 * tap would land there. Presses elsewhere count.
 */
export function ignoreSecondTap(isPressedPlace?: (place: Place) => boolean): void {
  const pressed = lastPress.place;
  ignoredUntil = performance.now() + DOUBLE_TAP_MS;
  isIgnoredPlace = isPressedPlace ?? ((place) => isSamePlace(place, pressed));
}

const isIgnored = (place: Place) => performance.now() < ignoredUntil && isIgnoredPlace(place);

/** For native buttons, which the shield can't keep from being pressed. */
export const isPressIgnored = (): boolean => isIgnored(lastPress.place);

function filterStart(event: GestureResponderEvent): boolean {
  const { pageX, pageY } = event.nativeEvent;
  isTouchIgnored = isIgnored({ x: pageX, y: pageY });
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
