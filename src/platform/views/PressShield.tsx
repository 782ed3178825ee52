import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createEmitter } from '@/utils/createEmitter';

/** Most double taps are faster, and nobody finds the next button that quickly. */
const DOUBLE_TAP_MS = 500;

const replacements = createEmitter<number>();

/**
 * Call this when a press has opened a screen or uncovered one: the second tap of a double tap would
 * land there.
 */
export const ignoreSecondTap = (pressedAt = Date.now()): void => replacements.emit(pressedAt);

/** Covers the app for a moment after the press before `ignoreSecondTap`. */
export function PressShield() {
  const [pressedAt, setPressedAt] = useState(0);
  useEffect(
    () => replacements.subscribe((at) => Date.now() - at < DOUBLE_TAP_MS && setPressedAt(at)),
    [],
  );
  useEffect(() => {
    if (pressedAt === 0) return;
    const timer = setTimeout(() => setPressedAt(0), pressedAt + DOUBLE_TAP_MS - Date.now());
    return () => clearTimeout(timer);
  }, [pressedAt]);
  return pressedAt > 0 && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
