import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createEmitter } from '@/utils/createEmitter';
import { DOUBLE_TAP_MS, lastPress } from '../lastPress';

const shieldedPresses = createEmitter<number>();

/**
 * Call this when a press has opened a screen or uncovered one: the second tap of a double tap would
 * land there.
 */
export const ignoreSecondTap = (pressedAt = Date.now()): void => shieldedPresses.emit(pressedAt);

function notePress(): void {
  lastPress.at = Date.now();
}

/** The clock may have been set back since. */
const isRecent = (pressedAt: number) => Math.abs(Date.now() - pressedAt) < DOUBLE_TAP_MS;

/** Covers its children until a second tap can no longer follow the press. */
export function PressShield({ children }: { children: ReactNode }) {
  const [pressedAt, setPressedAt] = useState(0);
  useEffect(() => shieldedPresses.subscribe((at) => isRecent(at) && setPressedAt(at)), []);
  useEffect(() => {
    if (pressedAt === 0) return;
    const timer = setTimeout(() => setPressedAt(0), pressedAt + DOUBLE_TAP_MS - Date.now());
    return () => clearTimeout(timer);
  }, [pressedAt]);

  return (
    // Phones have touch events only, and a mouse has none.
    <View style={styles.app} onTouchStart={notePress} onPointerDown={notePress}>
      {children}
      {pressedAt > 0 && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
