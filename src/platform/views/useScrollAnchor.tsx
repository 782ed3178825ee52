import { type ReactNode, type RefObject, useState } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

export interface ScrollAnchor {
  /** Must be the scroll view's first child. */
  anchor: ReactNode;
  scrollProps: Pick<ScrollViewProps, 'maintainVisibleContentPosition' | 'style'>;
  /** Call from a layout effect: the offset then changes in the same frame as the content. */
  adjustOffset(from: number, by: number): void;
}

/** Below any real content, so that the scroll view always picks the anchor as its reference. */
const ANCHOR_TOP = 1_000_000;
const scrollProps = { maintainVisibleContentPosition: { minIndexForVisible: 0 } };

/**
 * Compensates for content that changes its height above the viewport. `scrollTo` would stop a fling
 * and start from a stale offset, so this moves an empty child, which the scroll view follows natively.
 */
export function useScrollAnchor(_scrollView: RefObject<ScrollView | null>): ScrollAnchor {
  const [top, setTop] = useState(ANCHOR_TOP);
  return {
    anchor: <View collapsable={false} style={[styles.anchor, { top }]} />,
    scrollProps,
    adjustOffset: (_from, by) => setTop((previous) => previous + by),
  };
}

const styles = StyleSheet.create({
  anchor: { position: 'absolute' },
});
