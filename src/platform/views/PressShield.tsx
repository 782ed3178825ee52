import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createEmitter } from '@/utils/createEmitter';

/** Most double taps are faster, and nobody finds the next button that quickly. */
const DURATION_MS = 500;

const replacements = createEmitter<void>();

/**
 * Call this when a press has opened a screen or uncovered one: the second tap of a double tap would
 * land there.
 */
export const ignoreSecondTap = replacements.emit;

/** Covers the app for a moment after `ignoreSecondTap`. */
export function PressShield() {
  const [coveredAt, setCoveredAt] = useState<number>();
  useEffect(() => replacements.subscribe(() => setCoveredAt(Date.now())), []);
  useEffect(() => {
    if (coveredAt === undefined) return;
    const timer = setTimeout(() => setCoveredAt(undefined), DURATION_MS);
    return () => clearTimeout(timer);
  }, [coveredAt]);
  return coveredAt !== undefined && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
