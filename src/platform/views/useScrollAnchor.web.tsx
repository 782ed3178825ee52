import type { RefObject } from 'react';
import type { ScrollView, ViewStyle } from 'react-native';
import type { ScrollAnchor } from './useScrollAnchor';

/** Some browsers anchor the scroll position themselves and would compensate a second time. */
const style: ViewStyle & { overflowAnchor: string } = { overflowAnchor: 'none' };
const scrollProps = { style };

export function useScrollAnchor(scrollView: RefObject<ScrollView | null>): ScrollAnchor {
  return {
    anchor: null,
    scrollProps,
    adjustOffset: (from, by) => scrollView.current?.scrollTo({ y: from + by, animated: false }),
  };
}
