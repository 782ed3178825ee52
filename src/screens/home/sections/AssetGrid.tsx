import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleFactor } from '@/constants/metrics';

/** Lays out `AssetTile`s in two columns. A full-width child gets a row of its own. */
export function AssetGrid({ children }: { children: ReactNode }) {
  return <View style={styles.grid}>{children}</View>;
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12 * scaleFactor,
  },
});
