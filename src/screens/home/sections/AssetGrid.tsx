import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleFactor } from '@/constants/metrics';

interface Props {
  /** Between the rows, before scaling. */
  gap?: number;
  children: ReactNode;
}

/** Lays out `AssetTile`s in two columns. A full-width child gets a row of its own. */
export function AssetGrid({ gap = 12, children }: Props) {
  return <View style={[styles.grid, { rowGap: gap * scaleFactor }]}>{children}</View>;
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
});
